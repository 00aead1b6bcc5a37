namespace Velmora.Game;

/// <summary>One city that opens for a while. Whatever changes it is saved at once, earnings within a second.</summary>
public interface ICityEvent
{
    /// <summary>The saved record itself.</summary>
    BaseEventSnapshot Snapshot { get; }

    CityEventType Type { get; }

    CityEventState State { get; }

    /// <summary>When this city is announced again; only known while its rewards wait.</summary>
    GameTimestamp? GetNextPreviewTime { get; }

    GameTimestamp? GetPreviewTime { get; }

    GameTimestamp? GetStartTime { get; }

    GameTimestamp? GetEndTime { get; }

    /// <summary>The goals as they were when the event was announced; missing before that.</summary>
    EventRewards[]? EventRewards { get; }

    EventLeaderboardRewardsItem[]? EventLeaderboardRewards { get; }

    DiceGameRewardDataItem[]? DiceGameRewards { get; }

    bool PlayerParticipated { get; }

    /// <summary>The depot of the city has had its gift.</summary>
    bool StartBerryBoxesAcquired { get; }

    /// <summary>All money that the player has earned in the city.</summary>
    double AccumulatedSoft { get; }

    /// <summary>The number of goals that are reached.</summary>
    int CurrentRewardsStage { get; }

    /// <summary>Hours.</summary>
    int EventDuration { get; }

    /// <summary>The day of the event on which the player joined, from 1.</summary>
    int GetPlayerStartDay { get; }

    /// <summary>What the sheets call it: "EventSpace".</summary>
    string StringType { get; }

    /// <summary>The version of the game with which the player first entered.</summary>
    string? StartedOnVersion { get; }

    void AddOnEventStateChangeCallback(Action<CityEventType, CityEventState> callback);

    /// <summary>A sum that is not finite is not kept.</summary>
    void AccumulateSoft(double amount);

    void SetAccumulateSoft(double amount);

    /// <summary>An event that is no longer completed forgets what the player did in it.</summary>
    void ChangeEventState(CityEventState state);

    /// <summary>A player who has not taken part before begins at nothing.</summary>
    void SetParticipationState(bool isParticipating);

    void IncrementRewardsStage();

    void AcquireStartBerryBoxes(bool isAcquired);

    void SetCurrentVersion();

    void CacheEventRewards(EventRewards[]? rewards);

    void CacheEventLeaderboardRewards(EventLeaderboardRewards? rewards);

    void CacheEventDiceGameRewards(DiceGameRewardDataItem[]? rewards);

    /// <summary>The goals that were reached go with the money.</summary>
    void ResetAccumulatedSoft();

    /// <summary>Forgets everything, also the dates.</summary>
    void Reset();
}
