/*
 * Runs the event side of one scene, either the factory or the city of an event. AcquireDatabase,
 * AcquireGameData and Init have to come in this order, as each builds on what the one before has
 * filled; Init then creates the rules and either _factory or _visit. From there EverySecond moves
 * schedule and clock on through Advance and serves whichever of the two exists. Starts, ends and
 * claims reach listeners through the three Listeners fields. Travel both ways ends in GoTo, which
 * saves before it loads the other scene.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Opens and closes the cities that are there for a while, and takes the player there and back. Rewards are only ever paid in the
/// factory, where they belong.
/// </summary>
public sealed class CityEventsController(CityEventType currentCityEvent) :
    IInit, IPause, IExit, IDatabaseUser, IGameDataConsumer, ISavable, ICityEvents, ICityEventsAds, ICityEventNotifications
{
    [Inject] private IWelcomeReward _welcomeReward = null!;
    [Inject] private IPrestige _prestige = null!;
    [Inject] private IUpdateSubscription _updates = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private ILeaderboard _leaderboard = null!;
    [Inject] private IAdController _adverts = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private IGameSaver _gameSaver = null!;
    [Inject] private ICloudSave _cloudSave = null!;
    [Inject] private IResetEventData[] _cityData = [];
    [Inject] private ActivateButtonsHolder _hud = null!;

    private readonly EventOffers _offers = EntryPoint.DirectInject<EventOffers>();
    private readonly Listeners<ICityEvent> _onEventStart = new(), _onEventEnd = new(), _onClaimRewards = new();
    private EventRecords _records = null!;
    private EventTables _tables = null!;
    private UpdateBlock _updateBlock = null!;
    /// <summary>
    /// Filled only in InitRules, so this and the three fields below stay null in a factory below
    /// the required tier.
    /// </summary>
    private EventSchedule _schedule = null!;
    private EventClock _clock = null!;
    private EventClaims _claims = null!;
    private EventGreeting _greeting = null!;

    /// <summary>A scene has one of the two; below the tier at which events begin, neither.</summary>
    private FactoryEventScreens? _factory;
    private CityVisit? _visit;

    public Type ContainerType => typeof(EventDataContainer);

    public CityEventType CurrentCityEvent => currentCityEvent;

    public CityEventType LastCompletedEventType => _records.LastCompleted.Value;

    public ICityEvent? GetAvailableEvent => _records.First(CityEventState.Available);

    public ICityEvent? GetRunningEvent => _records.First(CityEventState.Running);

    public ICityEvent? GetCompletedEvent => _records.First(CityEventState.Completed);

    public bool IsCurrentEventStartTutorialCompleted =>
        currentCityEvent == CityEventType.None || _tutorial.IsTutorialStepCompleted(CityLessons.Of(currentCityEvent).Start);

    public int FinishedEvents => _records.FinishedEvents;

    public int EventNumber => _records.EventNumber.Value;

    /// <summary>
    /// The setter saves, so the ++ in CountAdvert goes straight into the records.
    /// </summary>
    public int WatchedRewardedAdsCount { get => _records.WatchedAdverts.Value; set => _records.WatchedAdverts.Save(value); }

    public void SetOnEventStart(Action<ICityEvent> callback) => _onEventStart.Add(callback);

    public void SetOnEventEnd(Action<ICityEvent> callback) => _onEventEnd.Add(callback);

    public void SetOnClaimRewards(Action<ICityEvent> callback) => _onClaimRewards.Add(callback);

    public ICityEvent? GetEventByType(CityEventType type) => _records[type];

    public bool InTestAndBlockedState(string version, string fieldName) => _updateBlock.IsOnAndFree(version, fieldName);

    public (int Min, int Max) GetMinAndMaxRewardedCohortsRange()
    {
        if (GetRunningEvent is not { } running) return (-1, -1);
        var settings = _tables.SettingsOf(running);
        return (settings.MinRewardedAdCounter, settings.MaxRewardedAdCounter);
    }

    // ---------- the life of a scene ----------

    public void AcquireDatabase(IDataBase db)
    {
        _records = new EventRecords(db);
        _offers.Bind(_records.Offers);
    }

    public void AcquireGameData(IPartialGameDataContainer container)
    {
        _tables = new EventTables((EventDataContainer)container);
        _updateBlock = new UpdateBlock(_records, _tables.Data);
        // An announced or running event may have no rewards yet; they are cached here, before
        // CityVisit.Init hands them to the goals window, where null would become an empty list.
        foreach (var cityEvent in _records.Events)
            if (cityEvent is { State: CityEventState.Available or CityEventState.Running, EventRewards: null })
                _tables.CacheEventRewardsData(cityEvent, trySetOld: true);
    }

    public void Init()
    {
        bool isFactory = currentCityEvent == CityEventType.None;
        var season = isFactory ? SeasonCalendar.On(DayChecker.GetNowTime(), _tables.Data.EnvironmentData) : CityEnvironmentType.None;
        ViewHolder.GetView<LocationView>()?.SetEventOrEnvironment(currentCityEvent, season);
        // Below the tier only the look of the location is set: with 3 required, tier 2 stops here
        // and tier 3 goes on. The check is for the factory alone, so a city scene gets its rules
        // at any tier.
        if (isFactory && _prestige.CurrentTier < _tables.PrestigeRequired) return;

        var views = new CityEventViews();
        var goals = EntryPoint.DirectInject(new EventGoals(_records, views.ProgressBar));
        // InitFactory needs the _claims made here, and the callbacks further down need the
        // schedule, clock and greeting.
        InitRules(views);
        _hud.SetCurrentCityEvent(currentCityEvent);
        _hud.SetLocation(GameLocation.Factory);
        if (isFactory) InitFactory(views);
        else InitCity(views, goals);
        _offers.Init(_tables.Data);

        _welcomeReward.SetOnTakenOrSkipped(SessionSlot.EventGreeting, Greet);
        _welcomeReward.SetOnTakenOrSkipped(SessionSlot.EventStartOffer, (_, next) => _greeting.ShowStartOffer(next));
        _updates.Every(1, EverySecond);
        _adverts.OnRewardShowed += CountAdvert;
        EntryPoint.DirectInject(new CityEventsCheats(_records, _tables, _schedule, goals, _updateBlock)).Register(ResetSnapshot);
    }

    public void Pause(bool pauseStatus, GamePauseReason reason)
    {
        // Saved on pause and on resume alike. The greeting is used only behind HasEvents, since it
        // is null when Init has stopped early.
        _records.LastSavedCity.Save(currentCityEvent);
        if (!pauseStatus && reason == GamePauseReason.LeaveApp && HasEvents) _greeting.OnReturn();
    }

    /// <summary>
    /// _records is null until AcquireDatabase has run, hence the null check.
    /// </summary>
    public void OnExit() => _records?.LastSavedCity.Save(currentCityEvent);

    public void Save() => _visit?.Event.SaveEarnings();

    /// <summary>Events go on through all tiers.</summary>
    public void Reset() { }

    private bool HasEvents => _factory is not null || _visit is not null;

    private void InitRules(CityEventViews views)
    {
        _schedule = new EventSchedule(_records, _tables, EventSchedule.LoadStarts());
        _clock = new EventClock(_records, _tables);
        _clock.Starting += _onEventStart.Raise;
        _clock.Completed += OnCompleted;
        _claims = EntryPoint.DirectInject(new EventClaims(_records, _tables, _schedule, views, _offers));
        _claims.Claimed += _onClaimRewards.Raise;
        _greeting = EntryPoint.DirectInject(new EventGreeting(_records, _claims, _offers, views));
        SetOnEventStart(ResetSnapshot);
        SetOnEventStart(_ => WatchedRewardedAdsCount = 0);
    }

    private void InitFactory(CityEventViews views)
    {
        _factory = EntryPoint.DirectInject(new FactoryEventScreens(_records, views, _claims));
        _factory.Init(OnEventEnter);
    }

    private void InitCity(CityEventViews views, EventGoals goals)
    {
        _visit = EntryPoint.DirectInject(new CityVisit(_records[currentCityEvent]!, _records, goals, views));
        _visit.Init();
        ViewHolder.GetView<LeaveEventButton>()?.SetButtonCallback(LeaveEvent);
    }

    private void Greet(bool isLaunch, Action next)
    {
        // The queue goes on through next, so a return that is no launch calls it at once; at a
        // launch the greeting takes it over.
        if (!isLaunch)
        {
            EventGreeting.Pass();
            next();
            return;
        }
        // Join accepts only an event in state Running, so states are brought up to date first, and
        // the factory's timers are refreshed after that.
        Advance();
        _visit?.Join();
        _factory?.UpdateTimers();
        if (_factory is not null) _greeting.InFactory(_factory, next);
        else _greeting.InCity(next);
    }

    // ---------- the life of an event ----------

    private void EverySecond()
    {
        if (GameController.ReloadingGame) return;
        Advance();
        if (_factory is not null)
        {
            // Overdue rewards are tried again each second until no greeting is ahead and the
            // factory may show them.
            if (!EventGreeting.IsAhead && _claims.AreOverdue && _factory.MayShowRewards) _claims.ClaimCompletedEventsRewards();
            _offers.EverySecond();
            _factory.UpdateTimers();
            return;
        }
        Save();
        // Not null here: EverySecond is subscribed only after Init has made one of the two, and a
        // factory has returned above.
        _visit!.UpdateTimers();

        // An advert that loses its scene would leave the game paused.
        if (_visit.HasEnded && !_adverts.WatchingAd) LeaveEvent();
    }

    private void Advance()
    {
        // Ended events are checked before UpdateEventsData brings in new data; states are checked
        // on every call, after any such update.
        if (_schedule.IsDue)
        {
            _clock.CheckCompletedEvents();
            _schedule.UpdateEventsData();
        }
        _clock.CheckEventsStates();
    }

    /// <summary>The city of an event that starts is an empty one.</summary>
    private void ResetSnapshot(ICityEvent startedEvent)
    {
        EventGreeting.BeginEvent();
        _offers.SetStartOfferSnapshotValue();
        // CityVisit.FillDepot passes over a running event whose flag is set, so clearing it lets
        // the depot be filled once more.
        startedEvent.AcquireStartBerryBoxes(false);
        foreach (var owner in _cityData) Isolated.Run(() => owner.ResetEventData(startedEvent));
    }

    private void OnCompleted(ICityEvent cityEvent)
    {
        // Rank and analytics come before the listeners, so that what these change at the end
        // cannot alter the report.
        int rank = _leaderboard.PlayerRating(withUpdate: true, cityEvent);
        _analytics.OnEventFinish(cityEvent.Type, EventNumber, cityEvent.CurrentRewardsStage, rank, cityEvent.AccumulatedSoft);
        _onEventEnd.Raise(cityEvent);
    }

    /// <summary>Adverts make the rivals stronger, but only of a player who has never paid.</summary>
    private void CountAdvert(bool isEarned)
    {
        if (!_tables.Data.IsAdDependentCohortActiveInTest || _leaderboard.GetTotalUsdSpent > 0) return;
        // A count of 4 becomes 5 only if the advert was earned while an event runs; otherwise the
        // log repeats 4.
        if (isEarned && GetRunningEvent is not null) WatchedRewardedAdsCount++;
        Journal.Milestone($"Current rewarded ads watched: {WatchedRewardedAdsCount}");
    }

    // ---------- there and back ----------

    /// <summary>The event may have ended while the player chose a name.</summary>
    private void OnEventEnter(CityEventType city)
    {
        if (_records[city] is not { State: CityEventState.Running } cityEvent) return;
        // Coming back to a joined event keeps the version it already has. Joining itself follows
        // in the city, in CityVisit.Join.
        if (!cityEvent.PlayerParticipated) cityEvent.SetCurrentVersion();
        GoTo(city);
    }

    private void LeaveEvent() => GoTo(CityEventType.None);

    private void GoTo(CityEventType city)
    {
        // The leave button and EverySecond can both ask to go, so a call during a reload is
        // dropped.
        if (GameController.ReloadingGame) return;
        // Saving precedes the upload so that the cloud gets the latest state, and both precede the
        // load, which ends this scene.
        _gameSaver.SaveAll();
        _cloudSave.SaveOnCloud();
        GameController.LoadEventScene(city);
    }
}
