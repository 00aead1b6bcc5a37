namespace Velmora.Game;

/// <summary>The views of events in this scene. One that the scene does not have is silent.</summary>
internal sealed class CityEventViews
{
    public ICityEventsWindow Window { get; } = Find<ICityEventsWindow>();

    public ICityEventButton Button { get; } = Find<ICityEventButton>();

    public ICityEventsProgressBar ProgressBar { get; } = Find<ICityEventsProgressBar>();

    public ICityEventsRewardsWindow Goals { get; } = Find<ICityEventsRewardsWindow>();

    public ICityEventRewardsReveal Reveal { get; } = Find<ICityEventRewardsReveal>();

    private static T Find<T>() where T : class => ViewHolder.FindView<T>() ?? (T)(object)new Silent();

    private sealed class Silent : ICityEventsWindow, ICityEventButton, ICityEventsProgressBar, ICityEventsRewardsWindow, ICityEventRewardsReveal
    {
        public CityEventType EventType { get; private set; }

        public bool Activated => false;

        public void SetEventType(CityEventType eventType) => EventType = eventType;

        public void Reset() => EventType = CityEventType.None;

        public void ActivateWithAutoDisplay(IReadOnlyList<(string Key, double Amount)> rewards, float delay, Action onClosed) => onClosed();

        public void SetActionButtonCallback(Action action) { }

        public void SetEventState(CityEventState eventState, bool hasPlayerParticipated) { }

        public void SetEventRewards(
            IManager? managerReward, IReadOnlyList<EventRewards> eventRewards, IReadOnlyList<EventLeaderboardRewardsItem> leaderboardRewards, int playerRank) { }

        public void SetTimeText(CityEventState eventState, Phrase text, bool hasPlayerParticipated) { }

        public void Activate() { }

        public void Close() { }

        public void AddSingleOnClose(Action listener) { }

        public void SetButtonCallback(Action action) { }

        public void SetRemainingTime(Phrase text) { }

        public void SetRewardButtonCallback(Action action) { }

        public void SetProgression(string rewardType, double current, double goal, int rewardIndex, int maximumRewardIndex) { }

        public void Init(CityEventType eventType, EventRewards[] rewards) { }

        public void RefreshRewards(int eventProgressStage, double accumulatedSoft) { }

        public void SetOnOpenCallBack(Action listener) { }

        public void SetType(CityEventType type) { }
    }
}
