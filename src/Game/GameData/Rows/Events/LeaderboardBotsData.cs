namespace Velmora.Game;

/// <summary>How rivals of the leaderboard follow the gain of one kind of player in the last hours.</summary>
public abstract class LeaderboardBotsData : IGDDDataTypeString
{
    /// <summary>What the player has paid or watched.</summary>
    public string Cohort = "";
    public LeaderboardBotsMods[] Mods = [];

    public string ID => Cohort;

    /// <summary>Searched from the end, where the best ranks stand.</summary>
    public LeaderboardBotsMods PlayerRankDependentMods(int playerRank) =>
        Array.FindLast(Mods, part => part.PlayerRankRange[1] >= playerRank)
            ?? throw new InvalidDataException("Leaderboard target mod is null for some reason");
}

/// <summary>The part for players of some ranks.</summary>
public sealed class LeaderboardBotsMods
{
    /// <summary>The first and the last rank.</summary>
    public ObjectArray<int> PlayerRankRange = new();
    public RankRangeDependentMods[] DependentMods = [];

    /// <inheritdoc cref="LeaderboardBotsData.PlayerRankDependentMods"/>
    public RankRangeDependentMods BotRankDependentMods(int botRank) =>
        Array.FindLast(DependentMods, part => part.BotRankRange[1] >= botRank)
            ?? throw new InvalidDataException("Leaderboard dependent mod is null for some reason");
}

/// <summary>The part for rivals of some ranks.</summary>
public sealed class RankRangeDependentMods
{
    /// <summary>The first and the last rank.</summary>
    public ObjectArray<int> BotRankRange = new();

    /// <summary>For rivals behind the player, then for those ahead.</summary>
    public PositionDependentMods[] Positions = [];

    public (float Min, float Max) GetMods(int playerRank, int botRank)
    {
        var position = Positions[botRank >= playerRank ? 0 : 1];
        return (position.MinMod, position.MaxMod);
    }
}

/// <summary>The share of the player's gain that a rival gets.</summary>
public sealed class PositionDependentMods
{
    public string Position = "";
    public float MinMod, MaxMod;
}

public sealed class SpaceLeaderboardBotsData : LeaderboardBotsData;

public sealed class SkyLeaderboardBotsData : LeaderboardBotsData;

public sealed class AsiaLeaderboardBotsData : LeaderboardBotsData;

public sealed class WaterLeaderboardBotsData : LeaderboardBotsData;
