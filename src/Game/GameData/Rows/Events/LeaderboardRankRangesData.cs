namespace Velmora.Game;

/// <summary>What it takes to reach each range of ranks in one event.</summary>
public sealed class LeaderboardRankRangesData : IGDDDataTypeString
{
    public string EventId = "";
    public LeaderboardRankRangeData[] Datas = [];

    public string ID => EventId;
}

/// <summary>One range of ranks.</summary>
public sealed class LeaderboardRankRangeData
{
    public int RankMin, RankMax;
    public double SoftGoal;
}
