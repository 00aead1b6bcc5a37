namespace Velmora.Game;

// What the rules of events ask of their views. A view implements its contract and adds itself to the ViewHolder as every view does.

/// <summary>Tells of one event, and lets the player join it or take its rewards.</summary>
public interface ICityEventsWindow
{
    CityEventType EventType { get; }

    bool Activated { get; }

    void SetActionButtonCallback(Action action);

    void SetEventType(CityEventType eventType);

    void SetEventState(CityEventState eventState, bool hasPlayerParticipated);

    /// <param name="playerRank">0 when it does not matter yet.</param>
    void SetEventRewards(
        IManager? managerReward, IReadOnlyList<EventRewards> eventRewards,
        IReadOnlyList<EventLeaderboardRewardsItem> leaderboardRewards, int playerRank);

    void SetTimeText(CityEventState eventState, Phrase text, bool hasPlayerParticipated);

    void Activate();

    void Close();

    void AddSingleOnClose(Action listener);
}

/// <summary>The button of the factory's HUD that leads to an event.</summary>
public interface ICityEventButton
{
    CityEventType EventType { get; }

    void SetButtonCallback(Action action);

    void SetEventType(CityEventType eventType);

    /// <param name="text">Empty when rewards wait.</param>
    void SetRemainingTime(Phrase text);

    void Reset();
}

/// <summary>Shows in a city how far the next goal is.</summary>
public interface ICityEventsProgressBar
{
    void SetRewardButtonCallback(Action action);

    void SetProgression(string rewardType, double current, double goal, int rewardIndex, int maximumRewardIndex);

    void SetRemainingTime(Phrase text);
}

/// <summary>Lists the goals of a city.</summary>
public interface ICityEventsRewardsWindow
{
    void Init(CityEventType eventType, EventRewards[] rewards);

    void RefreshRewards(int eventProgressStage, double accumulatedSoft);

    void SetOnOpenCallBack(Action listener);

    void Activate();
}

/// <summary>Reveals what an event has paid.</summary>
public interface ICityEventRewardsReveal
{
    void SetType(CityEventType type);

    /// <param name="delay">Seconds until the first reward.</param>
    /// <param name="onClosed">Called once, when the player has seen them.</param>
    void ActivateWithAutoDisplay(IReadOnlyList<(Reward Reward, double Amount)> rewards, float delay, Action onClosed);
}
