/*
 * Decides on requests for rewarded and interstitial adverts, passes the permitted ones to
 * RewardedAds and InterstitialAds, and counts skip tickets in the database. AcquireDatabase builds
 * the helpers that Init uses, so it must run first; Init then starts the service and sets _inited.
 * Static callers reach the live controller through instance. Reports from the service arrive in
 * Hear, which hands them to the helper for their kind, and NoteAdEnd sets the interstitial timer
 * anew.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The one way to an advert: decides whether one may be shown, and keeps the tickets that stand in for them.</summary>
public sealed class AdController : IInit, IPause, IDestroy, IInternetUser, IDatabaseUser, IGameDataConsumer, IAdController, IAdSkipTickets
{
    private static AdController? instance;

    [Inject] private IPauseBehavior _pause = null!;
    [Inject] private IUpdateSubscription _updates = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IShopController _shop = null!;
    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private IWelcomeReward _welcomeReward = null!;
    [Inject] private ErrorPanel _errorPanel = null!;
    [Inject] private RewardEffectContainer _rewardEffects = null!;

    private readonly Listeners _onTicketsCountChanged = new(), _onVipTicketsCountChanged = new();
    private readonly Listeners<bool> _onStatusChange = new();
    private AdvertisementDataContainer _data = null!;
    private DbValue<int> _tickets = null!, _vipTickets = null!;
    private DbValue<bool> _isPayer = null!;
    private AdStage _stage = null!;
    private RewardedAds _rewarded = null!;
    private InterstitialAds _interstitials = null!;
    private InterstitialTimer _timer = null!;
    private bool _interstitialsEnabledForAttribution, _inited;

    static AdController() => Host.AddReset(nameof(AdController), static () =>
    {
        instance = null;
        AdsEnabled = true;
    });

    public AdController()
    {
        // The earlier controller goes first, which takes its Hear off the service; otherwise two
        // controllers would act on the same reports. Its OnDestroy also clears instance, so the
        // assignment has to follow.
        instance?.OnDestroy();
        instance = this;
    }

    public event Action<bool>? OnRewardShowed;

    public event Action? OnAdFail;

    /// <summary>Off for members of the club, who get their rewards without adverts.</summary>
    public static bool AdsEnabled { get; set; } = true;

    public Type ContainerType => typeof(AdvertisementDataContainer);

    public GameTimestamp LastAdShown { get; set; }

    /// <summary>
    /// _inited is tested first because the helpers are null until AcquireDatabase has run.
    /// </summary>
    public bool WatchingAd => _inited && (_rewarded.IsShowing || _interstitials.IsShowing);

    public int TicketCount => _vipTickets.Value + _tickets.Value;

    public bool IsPayer
    {
        get => _isPayer.Value;
        // Listeners are told on each assignment, also when the value stays the same.
        set
        {
            _isPayer.Save(value);
            _onStatusChange.Raise(value);
        }
    }

    /// <summary>
    /// The lasting conditions, which the timer also asks for. The attribution flag starts as false,
    /// so no interstitial passes here before CheckAttribution has run.
    /// </summary>
    private bool InterstitialsEnabled =>
        _data.InterstitialsActiveInTest
        && !IsPayer
        && _tutorial.IsTutorialStepCompleted(TutorialStep.TruckCycleSecond)
        && _interstitialsEnabledForAttribution;

    /// <summary>
    /// Adds the conditions of the moment: no tutorial, open panel, reward effect or shop in the
    /// way, and the wait is over.
    /// </summary>
    private bool CanShowInterstitial =>
        InterstitialsEnabled
        && !_tutorial.IsShowingTutorial
        && ViewHolder.CurrentPanel is null
        && !_rewardEffects.Showing
        && !_shop.IsBlockingInterstitials
        && _timer.IsOver;

    /// <summary>Starts the service that brings the adverts, and has it load one of each kind.</summary>
    public static void InitializeMaxSdk()
    {
        var service = Platform.AdMediation;
        bool consent = Platform.Consent.CanRequestAds;
        // Consent is handed over before Start and before the first adverts are loaded, so neither
        // runs without it. A service that is already running skips OnServiceStarted and only
        // loads.
        service.Configure(Platform.Keys.Adverts.MainKey, consent);
        Journal.Milestone($"ADVERT CONSENT IS SET: {consent}");
        if (service.IsStarted) LoadFirstAds();
        else service.Start(OnServiceStarted);
    }

    /// <summary>Calls back when the advert is over, or at once when none is shown.</summary>
    public static void ShowInterstitialAd(AdInfo info, Action callback)
    {
        // Before Init has finished the caller simply goes on. The last argument keeps all show
        // conditions in force.
        if (instance is { _inited: true }) instance.ShowInterstitialAd(info, callback, null, false);
        else callback();
    }

    public void AcquireDatabase(IDataBase db)
    {
        _tickets = new DbValue<int>(db, "adTicketsCount", 0, SaveType.CityIndependent);
        _vipTickets = new DbValue<int>(db, "vipAdTicketsCount", 0, SaveType.CityIndependent);
        _isPayer = new DbValue<bool>(db, "IsPlayerPayerAds", false, SaveType.CityIndependent);
        // The timer gets functions instead of values, because _data comes through a separate call
        // and the conditions change during play.
        _timer = new InterstitialTimer(db, () => _data.Default.InterstitialsData, () => InterstitialsEnabled);
        _stage = new AdStage((IPause)_pause, _errorPanel, _analytics, new AdCounters(db, _analytics), NoteAdEnd, () => OnAdFail?.Invoke());
        _interstitials = new InterstitialAds(_stage);
        _rewarded = new RewardedAds(_stage, _updates);
        _rewarded.Ended += watched => OnRewardShowed?.Invoke(watched);
    }

    public void AcquireGameData(IPartialGameDataContainer container) => _data = (AdvertisementDataContainer)container;

    public void Init()
    {
        _welcomeReward.SetOnTakenOrSkipped(SessionSlot.Interstitials, (firstTimeShow, next) =>
        {
            // Only a first showing starts the wait, and only when none is set, so a wait already
            // under way is not begun again. next is called in either case.
            if (firstTimeShow && !_timer.IsSet) _timer.Set();
            next();
        });
        RegisterCheats();
        InitializeMaxSdk();
        // Subscribed before the high-revenue units load, so that their reports are heard.
        // OnDestroy must undo it, or the service would keep this controller alive and go on
        // calling it.
        Platform.AdMediation.Reported += Hear;
        _rewarded.Units.LoadHighRevenue();
        _interstitials.Units.LoadHighRevenue();
        RewardAdButton.SetAdSkipTicketsData(this);
        _onTicketsCountChanged.Raise();
        // Set only after the steps above, since static calls, network changes and WatchingAd take
        // it to mean that the helpers can be used.
        _inited = true;
        // The check needs both network and campaign. While either is blank it waits for the
        // updates, and then runs once.
        if (IsOriginKnown()) CheckAttribution();
        else _updates.On(IsOriginKnown, CheckAttribution, once: true);
    }

    public void OnDestroy()
    {
        Platform.AdMediation.Reported -= Hear;
        // A controller destroyed after its successor was made must not clear the successor's
        // entry.
        if (instance == this) instance = null;
    }

    /// <summary>The wait for the next advert stands still while the player is buying.</summary>
    public void Pause(bool pauseStatus, GamePauseReason reason)
    {
        // Relies on the order of GamePauseReason: values below Shopping leave the timer running.
        if (reason < GamePauseReason.Shopping) return;
        if (pauseStatus) _timer.Pause();
        else _timer.Resume(fromTutorial: false);
    }

    public void OnNetworkStateChanged(bool available)
    {
        // A second chance for a service that had not started. Configure is not repeated, because
        // _inited means that Init has already done it.
        if (_inited && available && !Platform.AdMediation.IsStarted) Platform.AdMediation.Start(OnServiceStarted);
    }

    // ---------- adverts ----------

    public void ShowRewardedAd(AdInfo adInfo, Action<AdWatchResult> callback)
    {
        if (MayRequestRewarded()) _rewarded.Request(adInfo, callback, _data.Default.AdsSettingsData.SlowConnectionTimer);
        else callback(AdWatchResult.NotWatched);
    }

    public void ShowInterstitialAd(AdInfo? info, Action? callback, Action? invokeOnStart, bool overrideShowCondition)
    {
        // The override passes over every condition, even that for payers, but not the check for a
        // pending rewarded advert below.
        bool allowed = overrideShowCondition || CanShowInterstitial;
        if (!allowed) LastAdShown = GameTime.Now;
        // Once TryShow accepts, the callback is in its hands; otherwise it is called here, so that
        // the caller can go on.
        if (allowed && !_rewarded.IsPending && _interstitials.TryShow(info ?? AdInfo.AfterWindow, callback)) invokeOnStart?.Invoke();
        else callback?.Invoke();
    }

    public void PauseInterstitialTimer() => _timer.Pause();

    public void ResumeInterstitialTimer(bool fromTutorial) => _timer.Resume(fromTutorial);

    public void SubscribeToStatusChange(Action<bool> listener) => _onStatusChange.Add(listener);

    // ---------- tickets ----------

    public void AddTickets(int count)
    {
        // RemoveTickets passes negative counts, so the sum is kept from falling below zero: 2
        // tickets and -5 give 0.
        _tickets.Save(Math.Max(0, _tickets.Value + count));
        _onTicketsCountChanged.Raise();
    }

    public void SetVipTickets(int count)
    {
        // Replaces the number instead of adding to it. Both groups of listeners are told, because
        // TicketCount includes these tickets.
        _vipTickets.Save(count);
        _onTicketsCountChanged.Raise();
        _onVipTicketsCountChanged.Raise();
        _analytics.OnCouponGet("cash", "noads", count);
    }

    public void RemoveTickets(int count)
    {
        // VIP tickets are used up first, and the rest is worked out before their number changes.
        // With 3 VIP and 5 usual tickets, removing 4 leaves 1 uncovered, so 0 VIP and 4 usual
        // remain.
        int uncovered = Math.Max(0, count - _vipTickets.Value);
        _vipTickets.SaveWithNext(Math.Max(0, _vipTickets.Value - count));
        AddTickets(-uncovered);
    }

    public void AddOnTicketsCountChanged(Action listener) => _onTicketsCountChanged.Add(listener);

    public void AddOnVipTicketsCountChanged(Action listener) => _onVipTicketsCountChanged.Add(listener);

    // ---------- steps ----------

    private static void OnServiceStarted()
    {
        // Removed before it is added, so that a repeated start does not report the same revenue
        // twice.
        Platform.AdMediation.RevenuePaid -= RevenueReporter.ReportAdvert;
        Platform.AdMediation.RevenuePaid += RevenueReporter.ReportAdvert;
        Journal.Milestone("ADVERTS ARE READY");
        LoadFirstAds();
    }

    private static void LoadFirstAds()
    {
        AdUnits.Interstitial().LoadUsual();
        AdUnits.Rewarded().LoadUsual();
    }

    private static bool IsOriginKnown() =>
        !string.IsNullOrWhiteSpace(AnalyticsController.Network) && !string.IsNullOrWhiteSpace(AnalyticsController.Campaign);

    private void CheckAttribution() => _analytics.GetInterstitialsIsEnabledForAttribution(ref _interstitialsEnabledForAttribution);

    private void RegisterCheats()
    {
        var yellow = new Colour(255, 235, 4);
        _cheats.RegisterTab(new CheatTab("Shop",
            new ButtonCheatItem("Add 1 ad coupon", () => AddTickets(1), yellow),
            new ButtonCheatItem("Clear ad coupons", () => RemoveTickets(TicketCount), yellow)));
    }

    /// <summary>Where the player can do something about a refusal, a window tells why.</summary>
    private bool MayRequestRewarded()
    {
        if (!AdsEnabled)
        {
            LastAdShown = GameTime.Now;
            return false;
        }
        // Asked before the service is, so that a player who is offline reads about the network and
        // not about a missing advert.
        if (!Platform.Network.IsReachable)
        {
            _stage.Explain(ErrorPanel.ErrorType.NoNetwork);
            return false;
        }
        // Covers a request still waiting for its advert as well as an advert of either kind on the
        // screen.
        if (_rewarded.IsPending || WatchingAd)
        {
            Journal.Error("Rewarded already activated");
            return false;
        }
        if (!Platform.AdMediation.IsStarted)
        {
            Journal.Error("The advert service has not started yet");
            _stage.Explain(ErrorPanel.ErrorType.NoAd);
            return false;
        }
        return true;
    }

    private void Hear(AdReport report)
    {
        if (report.Type == AdInfo.AdType.Rewarded) _rewarded.Hear(report);
        else _interstitials.Hear(report);
    }

    private void NoteAdEnd()
    {
        // Both kinds share the stage that was given this method, so a rewarded advert also puts
        // off the next interstitial.
        LastAdShown = GameTime.Now;
        _timer.SetAfterAd();
    }
}
