namespace Velmora.Game;

/// <summary>What is saved of one city event: its times, and how far the player has come.</summary>
public sealed class BaseEventSnapshot
{
    public CityEventState State;
    public GameTimestamp? NextPreviewTime, PreviewTime, StartTime, EndTime, ParticipationDate;
    public bool PlayerParticipated, StartBerryBoxesAcquired;
    public double AccumulatedSoft;
    public int RewardsStage;

    /// <summary>Hours.</summary>
    public int EventDuration;
    public string? StartedOnVersion;

    /// <summary>The rewards as they were when this event began.</summary>
    public EventRewards[]? EventRewards;
    public EventLeaderboardRewards? EventLeaderboardRewards;
    public DiceGameRewardDataItem[]? EventDiceGameRewards;
}
