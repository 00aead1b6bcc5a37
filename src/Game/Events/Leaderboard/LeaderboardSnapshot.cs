namespace Velmora.Game;

/// <summary>What is saved of the leaderboard, with all its players.</summary>
public sealed class LeaderboardSnapshot
{
    /// <summary>The start of the event that the participants were made for.</summary>
    public GameTimestamp? PreviousEventStartTime;
    public CityEventType BotsCreatedFor;
    public LeaderboardLogic CurrentLogic;

    /// <summary>By name.</summary>
    public Dictionary<string, LeaderboardBot>? Bots = [];
    public List<Participant>? Participants = [];

    /// <summary>0.01 for a player who has paid, but not in this event.</summary>
    public double TotalUsdSpent;
    public string? PlayerNickname, PlayerAvatarId;

    /// <summary>A tester's choice; 0 for none.</summary>
    public int ForcePlayerRank;
    public bool CohortCheating, MathFormulaRecalculationState;
    public double LastAccumulatedSoft;
    public int LastPlayerRank;
    public int CurrentBotsDifficulty, NextBotsDifficulty;
}

/// <summary>The rule by which simulated players score.</summary>
public enum LeaderboardLogic
{
    GD,
    AD,
}
