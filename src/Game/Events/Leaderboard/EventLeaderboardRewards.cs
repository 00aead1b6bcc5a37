namespace Velmora.Game;

/// <summary>A row of game data: what the ranks of the leaderboard pay.</summary>
public sealed class EventLeaderboardRewards : IGDDDataTypeString
{
    public string VersionID { get; init; } = "";

    public EventLeaderboardRewardsItem[] Items { get; init; } = [];

    public string ID => VersionID;
}

/// <summary>The rewards from one rank to another.</summary>
public sealed class EventLeaderboardRewardsItem
{
    /// <summary>The lowest place: the larger number.</summary>
    public int RankMin { get; init; }

    /// <summary>The best place: the smaller number.</summary>
    public int RankMax { get; init; }

    public string? Reward1 { get; init; }

    public int Reward1Value { get; init; }

    public string? Reward2 { get; init; }

    public int Reward2Value { get; init; }

    public string? Reward3 { get; init; }

    public int Reward3Value { get; init; }

    public string? Reward4 { get; init; }

    public int Reward4Value { get; init; }

    public string? Reward5 { get; init; }

    public int Reward5Value { get; init; }

    public string? Reward6 { get; init; }

    public int Reward6Value { get; init; }

    /// <summary>All six, the empty ones too.</summary>
    public LeaderboardReward[] RewardsArray =>
    [
        new(Reward1 ?? "", Reward1Value), new(Reward2 ?? "", Reward2Value), new(Reward3 ?? "", Reward3Value),
        new(Reward4 ?? "", Reward4Value), new(Reward5 ?? "", Reward5Value), new(Reward6 ?? "", Reward6Value),
    ];

    public bool Holds(int rank) => rank >= RankMax && rank <= RankMin;
}
