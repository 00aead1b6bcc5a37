using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Pays for the time away, and queues the windows that a session begins with. Whoever leaves the window open without touching it is paid like
/// somebody who has minimised it, less what the factory has earned meanwhile.
/// </summary>
public sealed class WelcomeRewardController :
    IInit, IPause, IReturn, IDatabaseUser, IGameDataConsumer, ISavable, IResetEventData, IWelcomeReward, IOfflineManagerOffer
{
    /// <summary>Seconds of play between two notes of the last visit.</summary>
    private const float VisitInterval = 30;

    /// <summary>Seconds until the window opens, and that it shows a raised reward before it closes.</summary>
    private const float Delay = 1;

    private const string ActionGroup = "comeback";

    /// <summary>How often the reward is paid, and how the reports call it, by <see cref="IncreaseType"/>.</summary>
    private static readonly (int Times, string ActionName)[] Increases = [(1, "simple"), (2, "by adv"), (3, "by gold")];

    [Inject] private IGetProductionIncome _productionIncome = null!;
    [Inject] private IUpdateSubscription _updates = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IPrestige _prestige = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private ICloudSave _cloudSave = null!;
    [Inject] private IDiceGame _diceGame = null!;
    [Inject] private IMiniGameController _miniGame = null!;
    [Inject] private ISoftCurrency _softCurrency = null!;
    [Inject] private IHardCurrency _hardCurrency = null!;
    [Inject] private IParkOfflineManager _parkManager = null!;
    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private IShopController _shop = null!;
    [Inject] private IParkCityState _park = null!;
    [Inject] private IParkCityTradePosts _tradePosts = null!;
    [Inject] private IPlayerOfficeModifiers _officeModifiers = null!;
    [Inject] private IVipManagers _vipManagers = null!;
    [Inject] private IVipClub _vipClub = null!;
    [Inject] private IAdCampaign _adCampaign = null!;
    [Inject] private WelcomeDialogViewBase? _dialog = null;

    private OfflineReward _reward = null!;
    private BasicGameDataContainer _data = null!;
    private DbValue<GameTimestamp?> _lastVisit = null!;
    private DbValue<double> _currentMaxIncome = null!, _earnedMeanwhile = null!, _earnedBeyond = null!;
    private readonly UnpaidAbsence _absence;
    private IUpdateCoroutine? _visits;

    /// <summary>The player has left, or has come back to an absence that nobody has judged yet.</summary>
    private bool _isAway = true;

    /// <summary>A reward is offered, or will be as soon as nothing keeps its window from opening.</summary>
    private bool _isOwed;

    /// <summary>A lesson came before the greeting, which now waits until the player has closed what that has opened.</summary>
    private bool _followsLesson;

    private readonly PopupQueue _popups = new();
    private IUpdateCoroutine? _opening;
    private readonly Listeners _onNewSessionReturned = new();
    private DbValue<bool> _isManagerBought = null!, _noCooldown = null!, _forceSkip = null!;

    static WelcomeRewardController() => Host.AddReset(nameof(WelcomeRewardController), static () => FirstTimeShow = true);

    public WelcomeRewardController() => _absence = new UnpaidAbsence(time => _reward.Calculate(_currentMaxIncome.Value, time));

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
        _earnedBeyond = new DbValue<double>(db, "earnedBeyond-1", 0, SaveType.CityDependent);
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
        _softCurrency.AddEarningsListener(_absence.Earn);
    }

    public void Pause(bool pauseStatus, GamePauseReason reason)
    {
        if (reason != GamePauseReason.LeaveApp) return;
        if (pauseStatus) Save();
        else CountVisits();
        _isAway = true;
    }

    /// <summary>The time comes first: should the game end between the two, no income can be paid for an old absence.</summary>
    public void Save()
    {
        if (_isAway) return;
        var (lastVisit, earned) = _absence.Note();
        _lastVisit.Save(lastVisit);
        _earnedMeanwhile.SaveWithNext(earned.OffPlain);
        _earnedBeyond.SaveWithNext(earned.Beyond);
        if (!_isOwed && (!Presence.IsAway || _currentMaxIncome.Value == 0)) _currentMaxIncome.Value = _productionIncome.ProductionIncome;
        _currentMaxIncome.Save();
    }

    /// <summary>A new factory has earned nothing yet.</summary>
    public void Reset()
    {
        _absence.Settle();
        _earnedMeanwhile.SaveWithNext(0);
        _earnedBeyond.SaveWithNext(0);
        _currentMaxIncome.Save(0);
        _lastVisit.Save(GameTime.Now);
    }

    public void ResetEventData(ICityEvent startedEvent)
    {
        _lastVisit.SaveIn(startedEvent.Type, null);
        _earnedMeanwhile.SaveIn(startedEvent.Type, 0);
        _earnedBeyond.SaveIn(startedEvent.Type, 0);
        _currentMaxIncome.SaveIn(startedEvent.Type, 0);
    }

    /// <summary>
    /// Begins anew with every return: the absence has to be judged before the next note, also where nobody proposes a reward, as during a lesson.
    /// </summary>
    private void CountVisits()
    {
        _visits?.Dispose();
        _visits = _updates.Every(VisitInterval, () =>
        {
            if (GameController.ReloadingGame) return;
            if (_isAway && _dialog is not null)
            {
                Judge();
                TryOffer();
            }
            _isAway = false;
            Save();
        });
    }

    // ---------- offering the reward ----------

    /// <summary>The windows that a scene begins with have not all been seen.</summary>
    public static bool FirstTimeShow { get; set; } = true;

    /// <summary>In the park, or during a lesson, nobody is in anybody's way with what the factory owes.</summary>
    public bool IsRewardTaken => !_isOwed || _park.IsParkActive || _tutorial.IsShowingTutorial;

    public bool IsWindowActive => _dialog is { Activated: true };

    public bool IsWelcomeDialogTakenOrSkipped { get; private set; }

    /// <summary>Nobody is paid for a new factory, during the first lessons, or in a city whose event he has not joined.</summary>
    private bool IsBlocked => _prestige.PrestigeWasPerformed
        || !_tutorial.IsTutorialStepCompleted(TutorialStep.HireBerryTruck)
        || !_cityEvents.IsCurrentEventStartTutorialCompleted
        || (_cityEvents.InEventCity && _cityEvents.GetRunningEvent is not { PlayerParticipated: true });

    public void OnGameLaunch() => FirstTimeShow = true;

    public void SetOnTakenOrSkipped(SessionSlot slot, Action<bool, Action> callback) => _popups.Add(slot, callback);

    public void Propose(bool resumeFromPause)
    {
        if (_dialog is null) return;
        // A window whose reward is taken only has to close.
        if (IsWindowActive && IsRewardTaken) _dialog.CloseInstant();
        Judge();
        if ((FirstTimeShow || resumeFromPause) && !_forceSkip.Value)
        {
            if (resumeFromPause && !IsWindowActive && _absence.Seconds >= Settings.ResetOnLeaveAppMaxAbsentTime && _cityEvents.InEventCity)
            {
                _cloudSave.SaveOnCloud();
                GameController.LoadEventScene(CityEventType.None);
                return;
            }
            // A lesson that was broken off goes on first.
            if (TryOffer() && !_tutorial.IsShowingTutorial) return;
        }
        else
        {
            Settle();
        }
        if (!_park.IsParkActive) ShowPopups();
        Save();
    }

    public void OnReturn(GameTimestamp leftAt)
    {
        if (_isAway || _dialog is null || _forceSkip.Value) return;
        _absence.ComeBack(leftAt);
        if (TryOffer()) Open();
        AutoSaver.SaveSoon();
    }

    private void Judge()
    {
        _isAway = false;
        if (_lastVisit.Value is { } lastVisit) _absence.ComeBack(lastVisit, new Earnings(_earnedMeanwhile.Value, _earnedBeyond.Value));
    }

    /// <summary>What is owed already stays owed, and an open window pays for all.</summary>
    private bool TryOffer()
    {
        if (!IsDue())
        {
            Settle();
            return false;
        }
        Log.EmptyTraceLog("Welcome reward approved");
        _isOwed = true;
        FillDialog();
        _opening?.Dispose();
        if (!IsWindowActive) _opening = _updates.Every(Delay, Open);
        return true;
    }

    private bool IsDue()
    {
        bool isWanted = _isOwed || _noCooldown.Value;
        if (!isWanted && (IsBlocked || _absence.Seconds <= Settings.LeaveAppMaxAbsentTime))
        {
            Log.EmptyTraceLog($"  Propose welcome reward skipped\n  Absent time (sec): {_absence.Seconds}");
            return false;
        }

        Log.EmptyTraceLog($"""
            Propose welcome reward check
              Taken: {IsRewardTaken}
              Absent time (sec): {_absence.Seconds}
              Income: {(long)_currentMaxIncome.Value}
              Reward: {_absence.Reward()}
              No cooldown: {_noCooldown.Value}
            """);
        return isWanted || _absence.IsWorthAGreeting(Settings.LeaveAppMaxAbsentTime + 1);
    }

    /// <summary>Tries again while something else keeps the window from opening. Who has left meanwhile gets another offer.</summary>
    private void Open()
    {
        _followsLesson |= _tutorial.IsShowingTutorial;
        if (_isAway || IsWindowActive || _park.IsParkActive || _tutorial.IsShowingTutorial || ViewHolder.AdActive) return;
        if (_followsLesson && QuietMoment.IsPlayerBusy) return;
        if (DiceGameController.IsGameActive) _diceGame.HideGame();
        if (MiniGameController.IsGameActive) _miniGame.CloseMiniGame();
        _dialog!.Activate();
        if (IsWindowActive) _opening!.Dispose();
    }

    /// <summary>Nothing is owed.</summary>
    private void Settle()
    {
        _isOwed = _followsLesson = false;
        _absence.Settle();
        _opening?.Dispose();
    }

    private void ShowPopups() => _popups.Run(static () => FirstTimeShow, () => (FirstTimeShow, IsWelcomeDialogTakenOrSkipped) = (false, true));

    // ---------- the window, and the three ways to take the reward ----------

    public event Action? OnNewSessionReturned { add => _onNewSessionReturned.Add(value!); remove => _onNewSessionReturned.Remove(value!); }

    private int HardPrice => _data.Default.OfflineMultPriceData.HardPrice;

    private void PrepareDialog()
    {
        if (_dialog is null) return;
        _dialog.SetAcceptCallBack(() => Accept(IncreaseType.Simple));
        _dialog.SetMultiplyCallBacks(isPark: false, () => Accept(IncreaseType.Double), AcceptForCrystals);
        _dialog.SetOnCloseCallBack(OnDialogClosed);
        _vipClub.SetOnPurchasedStateChangedCallback(ShowVipClub);
        ShowVipClub();
    }

    private void FillDialog()
    {
        UpdateManagerBoughtUI();
        _dialog!.SetButtonsActive(true);
        _dialog.SetX3Price(HardPrice, _hardCurrency.HardCurrencyAvailable(HardPrice));
    }

    private void ShowVipClub()
    {
        _dialog!.SetVipClubBought(_vipClub.Purchased, _cityEvents.InEventCity, _vipClub.Type);
        ShowOffer();
    }

    private void ShowOffer()
    {
        if (!_isOwed) return;
        _dialog!.SetTime(_absence.Seconds, TimeLimitInSeconds, _reward.EarnedShare);
        _dialog.ShowOffer(_absence.Reward);
    }

    /// <summary>One write of the file brings the money and takes the income that it was paid for.</summary>
    private void Accept(IncreaseType increaseType)
    {
        if (!_isOwed) return;
        if (_isAway) Judge();
        var (times, actionName) = Increases[(int)increaseType];
        double amount = _absence.Reward(times);
        Settle();
        _currentMaxIncome.SaveWithNext(0);
        if (amount > 0) _softCurrency.AddSoftCurrency(ActionGroup, actionName, amount);
        Save();
        AutoSaver.SaveSoon();
        if (FirstTimeShow) _onNewSessionReturned.Raise();
        if (increaseType != IncreaseType.Simple) ShowIncrease(amount, increaseType);
    }

    private void AcceptForCrystals()
    {
        if (_isOwed && _hardCurrency.HardCurrencyPurchase(ActionGroup, ActionGroup, ActionGroup, HardPrice)) Accept(IncreaseType.Triple);
    }

    private void ShowIncrease(double amount, IncreaseType increaseType)
    {
        _dialog!.SetButtonsActive(false);
        _dialog.SetReceivedCurrency(amount);
        _dialog.RewardIncrease(true, increaseType);
        _updates.OnceAfter(Delay, _dialog.Close);
    }

    /// <summary>Whoever closes the window in another way takes the reward as it is.</summary>
    private void OnDialogClosed()
    {
        Accept(IncreaseType.Simple);
        ShowPopups();
    }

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
        if (_dialog is null) return;
        bool isHired = _cityEvents.InEventCity ? _shop.GetEventStartOfferOfflineMod > 0 : IsManagerActive;
        var offer = _data.EventStartOfferData;
        _dialog.SetManagerBought(isHired, _cityEvents.InEventCity, _vipClub.Purchased ? offer.OfflineIncomeModVip : offer.OfflineIncomeModNoVip);
        ShowOffer();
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
