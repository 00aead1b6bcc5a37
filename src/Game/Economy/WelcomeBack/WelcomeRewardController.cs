using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Pays for the time away from the factory, or from the city of an event, and queues the windows that a session begins with.
/// </summary>
public sealed class WelcomeRewardController : AbsenceReward,
    IInit, IPause, IReturn, IDatabaseUser, IGameDataConsumer, ISavable, IResetEventData, IWelcomeReward, IOfflineManagerOffer
{
    /// <summary>Seconds of play between two notes of the last visit.</summary>
    private const float VisitInterval = 30;

    /// <summary>How the reports call the ways to take the reward, by <see cref="IncreaseType"/>.</summary>
    private static readonly string[] ActionNames = ["simple", "by adv", "by gold"];

    [Inject] private IGetProductionIncome _productionIncome = null!;
    [Inject] private IUpdateSubscription _updates = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IPrestige _prestige = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private ICloudSave _cloudSave = null!;
    [Inject] private IDiceGame _diceGame = null!;
    [Inject] private IMiniGameController _miniGame = null!;
    [Inject] private ISoftCurrency _softCurrency = null!;
    [Inject] private IParkOfflineManager _parkManager = null!;
    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private IShopController _shop = null!;
    [Inject] private IParkCityState _park = null!;
    [Inject] private IParkCityTradePosts _tradePosts = null!;
    [Inject] private IPlayerOfficeModifiers _officeModifiers = null!;
    [Inject] private IVipManagers _vipManagers = null!;
    [Inject] private IVipClub _vipClub = null!;
    [Inject] private IAdCampaign _adCampaign = null!;
    [Inject] private WelcomeDialogViewBase _dialog = null!;

    private readonly PopupQueue _popups = new();
    private readonly Listeners _onNewSessionReturned = new();
    private OfflineReward _reward = null!;
    private BasicGameDataContainer _data = null!;
    private DbValue<GameTimestamp?> _lastVisit = null!;
    private DbValue<double> _currentMaxIncome = null!, _earnedMeanwhile = null!;
    private DbValue<bool> _isManagerBought = null!, _noCooldown = null!, _forceSkip = null!;
    private IUpdateCoroutine? _visits;

    static WelcomeRewardController() => Host.AddReset(nameof(WelcomeRewardController), static () => FirstTimeShow = true);

    public Type ContainerType => typeof(BasicGameDataContainer);

    public float TimeLimitMinutes => _reward.TimeLimitMinutes;

    public long TimeLimitInSeconds => _reward.TimeLimitInSeconds;

    public double PassiveIncomeMod1 => _reward.PassiveIncomeMod1;

    private BasicGameData.OfflineIncome Settings => _data.Default.OfflineIncomeData;

    public void AcquireDatabase(IDataBase db)
    {
        _lastVisit = new DbValue<GameTimestamp?>(db, "rewardTimeCounter-1", null, SaveType.CityDependent);
        _currentMaxIncome = new DbValue<double>(db, "currentMaxIncome-1", 0, SaveType.CityDependent);
        _earnedMeanwhile = new DbValue<double>(db, "earnedMeanwhile-1", 0, SaveType.CityDependent);
        _isManagerBought = new DbValue<bool>(db, "isManagerBought-1", false, SaveType.CityDependent);
        _noCooldown = new DbValue<bool>(db, "cheat.welcomeRewardNoCd", false, SaveType.CityIndependent);
        _forceSkip = new DbValue<bool>(db, "cheat.welcomeRewardForceSkip", false, SaveType.CityIndependent);
    }

    public void AcquireGameData(IPartialGameDataContainer container)
    {
        _data = (BasicGameDataContainer)container;
        _reward = new OfflineReward(Settings, this, _shop, _tradePosts, _park, _officeModifiers, _vipManagers, _vipClub, _adCampaign);
    }

    public void Init()
    {
        AddCheats();
        PrepareDialog();
        CountVisits();
        _softCurrency.AddEarningsListener(Earn);
    }

    public void Pause(bool pauseStatus, GamePauseReason reason)
    {
        if (reason != GamePauseReason.LeaveApp) return;
        if (pauseStatus) Save();
        else CountVisits();
        IsAway = true;
    }

    /// <summary>The time comes first: should the game end between the two, no income can be paid for an old absence.</summary>
    public void Save()
    {
        if (IsAway) return;
        var (lastVisit, earned) = Note();
        _lastVisit.Save(lastVisit);
        _earnedMeanwhile.SaveWithNext(earned);
        if (!IsOwed && (!Presence.IsAway || _currentMaxIncome.Value == 0)) _currentMaxIncome.Value = _productionIncome.ProductionIncome;
        _currentMaxIncome.Save();
    }

    /// <summary>A new factory has earned nothing yet.</summary>
    public void Reset()
    {
        Settle();
        _earnedMeanwhile.SaveWithNext(0);
        _currentMaxIncome.Save(0);
        _lastVisit.Save(GameTime.Now);
    }

    public void ResetEventData(ICityEvent startedEvent)
    {
        _lastVisit.SaveIn(startedEvent.Type, null);
        _earnedMeanwhile.SaveIn(startedEvent.Type, 0);
        _currentMaxIncome.SaveIn(startedEvent.Type, 0);
    }

    /// <summary>
    /// Begins anew with every return: the absence has to be judged before the next note, also where no reward is proposed, as during a lesson.
    /// </summary>
    private void CountVisits()
    {
        _visits?.Dispose();
        _visits = _updates.Every(VisitInterval, () =>
        {
            if (GameController.ReloadingGame) return;
            if (IsAway)
            {
                Judge();
                Offer();
            }
            Save();
        });
    }

    // ---------- the reward ----------

    public event Action? OnNewSessionReturned { add => _onNewSessionReturned.Add(value!); remove => _onNewSessionReturned.Remove(value!); }

    /// <summary>In the park, or during a lesson, what the factory owes keeps nothing back.</summary>
    public bool IsRewardTaken => !IsOwed || _park.IsParkActive || _tutorial.IsShowingTutorial;

    public bool IsWindowActive => _dialog.Activated;

    protected override GameLocation Place => GameLocation.Factory;

    protected override WelcomeDialogViewBase Dialog => _dialog;

    protected override string Name => "Propose welcome reward";

    protected override (GameTimestamp?, double) Saved => (_lastVisit.Value, _earnedMeanwhile.Value);

    protected override int ShortestAbsence => Settings.LeaveAppMaxAbsentTime + 1;

    protected override long Limit => TimeLimitInSeconds;

    protected override int HardPrice => _data.Default.OfflineMultPriceData.HardPrice;

    protected override bool PaysAnyAbsence => _noCooldown.Value && !_forceSkip.Value;

    /// <summary>Nothing is paid for a new factory, during the first lessons, or in a city whose event the player has not joined.</summary>
    protected override bool IsBlocked => _forceSkip.Value
        || _prestige.PrestigeWasPerformed
        || !_tutorial.IsTutorialStepCompleted(TutorialStep.HireBerryTruck)
        || !_cityEvents.IsCurrentEventStartTutorialCompleted
        || (_cityEvents.InEventCity && _cityEvents.GetRunningEvent is not { PlayerParticipated: true });

    /// <summary>A lesson goes first.</summary>
    protected override bool CanOpen => base.CanOpen && !_park.IsParkActive && !_park.IsParkLoading && !_tutorial.IsShowingTutorial;

    protected override double WorthOf(TimeSpan time) => _reward.Calculate(_currentMaxIncome.Value, time);

    protected override void Show()
    {
        if (DiceGameController.IsGameActive) _diceGame.HideGame();
        if (MiniGameController.IsGameActive) _miniGame.CloseMiniGame();
        UpdateManagerBoughtUI();
        base.Show();
    }

    /// <summary>One write of the file brings the money and takes the income that it was paid for.</summary>
    protected override void Pay(double amount, IncreaseType increase)
    {
        _currentMaxIncome.SaveWithNext(0);
        if (amount > 0) _softCurrency.AddSoftCurrency("comeback", ActionNames[(int)increase], amount);
        Save();
        if (FirstTimeShow) _onNewSessionReturned.Raise();
    }

    protected override void GoOn() => ShowPopups();

    // ---------- how a session begins ----------

    /// <summary>The windows that a scene begins with have not all been seen.</summary>
    public static bool FirstTimeShow { get; set; } = true;

    public bool IsWelcomeDialogTakenOrSkipped { get; private set; }

    public void OnGameLaunch() => FirstTimeShow = true;

    public void SetOnTakenOrSkipped(SessionSlot slot, Action<bool, Action> callback) => _popups.Add(slot, callback);

    public void Propose(bool resumeFromPause)
    {
        Judge();
        bool isLongAway = AbsentTimeSeconds >= Settings.ResetOnLeaveAppMaxAbsentTime;
        if (resumeFromPause && isLongAway && _cityEvents.InEventCity && !IsWindowActive)
        {
            _cloudSave.SaveOnCloud();
            GameController.LoadEventScene(CityEventType.None);
            return;
        }
        // A lesson that was broken off goes on first.
        if (Offer() && !_tutorial.IsShowingTutorial) return;
        if (!_park.IsParkActive) ShowPopups();
        Save();
    }

    private void ShowPopups() => _popups.Run(static () => FirstTimeShow, () => (FirstTimeShow, IsWelcomeDialogTakenOrSkipped) = (false, true));

    // ---------- the manager who lets more of an absence be paid ----------

    public bool IsManagerActive => _isManagerBought.Value;

    /// <summary>The cities of events have an offer of their own instead.</summary>
    public void EnableManager()
    {
        _isManagerBought.Save(!_cityEvents.InEventCity);
        UpdateManagerBoughtUI();
    }

    public void CancelManager()
    {
        _isManagerBought.Save(false);
        UpdateManagerBoughtUI();
    }

    /// <summary>An open window pays for the new limit at once.</summary>
    public void UpdateManagerBoughtUI()
    {
        _parkManager.UpdateManagerBoughtUI();
        bool isHired = _cityEvents.InEventCity ? _shop.GetEventStartOfferOfflineMod > 0 : IsManagerActive;
        var offer = _data.EventStartOfferData;
        _dialog.SetManagerBought(isHired, _cityEvents.InEventCity, _vipClub.Purchased ? offer.OfflineIncomeModVip : offer.OfflineIncomeModNoVip);
        ShowReward();
    }

    private void AddCheats()
    {
        _cheats.RegisterTab(new CheatTab("Shop",
            new ButtonCheatItem("Buy Manager", EnableManager, Colour.White),
            new ButtonCheatItem("Fire Manager", CancelManager, Colour.White)));
        _cheats.RegisterTab(new CheatTab("Extras",
            new ToggleCheatItem("Welcome reward no cd", SwitchCooldown, Colour.White, _noCooldown.Value),
            new ToggleCheatItem("Welcome reward force skip", _forceSkip.Save, Colour.White, _forceSkip.Value),
            new ButtonCheatItem("Unlock FPS", static () => Host.TargetRate = 0, Colour.White)));
    }

    private void SwitchCooldown(bool isOff)
    {
        _noCooldown.Save(isOff);
        _park.WelcomeRewardCheatCdToggle(isOff);
    }
}
