namespace Velmora.Game;

/// <summary>Opens and closes the cities that are there for a while.</summary>
[Pending]
public sealed class CityEventsController(CityEventType currentCityEvent) :
    IInit, IPause, IExit, IDatabaseUser, IGameDataConsumer, ISavable, ICityEvents, ICityEventsAds, ICityEventNotifications
{
    public Type ContainerType => typeof(EventDataContainer);

    public bool IsCurrentEventStartTutorialCompleted => true;

    public ICityEvent? GetRunningEvent => null;

    public int FinishedEvents => 0;

    public int EventNumber => 0;

    public CityEventType CurrentCityEvent => currentCityEvent;

    public void Init() { }

    public void Pause(bool pauseStatus, GamePauseReason reason) { }

    public void OnExit() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void Save() { }

    public void Reset() { }

    public CityEventType LastCompletedEventType => CityEventType.None;

    public ICityEvent? GetEventByType(CityEventType type) => null;

    public CityEventType LastSavedCityEvent => CityEventType.None;
    public ICityEvent? GetAvailableEvent => null;
    public ICityEvent? GetCompletedEvent => null;
    public int WatchedRewardedAdsCount { get; set; }
    public (int Min, int Max) GetMinAndMaxRewardedCohortsRange() => (-1, -1);
    public void SetOnEventStart(Action<ICityEvent> callback) { }
    public void SetOnEventEnd(Action<ICityEvent> callback) { }
    public void SetOnClaimRewards(Action<ICityEvent> callback) { }
    public void SetOnEventEnter(Action<ICityEvent> callback) { }
    public bool InTestAndBlockedState(string version, string fieldName) => false;
}
