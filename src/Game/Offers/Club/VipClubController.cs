/*
 * Holds the club membership in three saved values and derives from them the advert switch, the
 * income factors, the daily limits and the coupons. AcquireDatabase has to run before
 * AcquireGameData, because ReconcileType reads the snapshot, and both before Init. Init checks for
 * a new game version, listens for payer changes and starts polling for coupons; later changes of
 * membership arrive through SetPurchased. Methods change the fields of State in place and then
 * call _saved.Save() to write them.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Knows whether the player is in the club and in which kind, and switches adverts off or brings coupons every day.</summary>
public sealed class VipClubController : IInit, ILateInit, IDatabaseUser, IGameDataConsumer, IVipClub, IVipClubLimits
{
    private const int LastDay = 2;

    [Inject] private IPayer _payer = null!;
    [Inject] private IAdSkipTickets _tickets = null!;
    [Inject] private IShopController _shop = null!;
    [Inject] private IWelcomeReward _welcome = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IUpdateSubscription _updates = null!;
    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private CurrencyPanelView _currencyPanel = null!;
    [Inject] private RewardEffectContainer _rewardEffects = null!;
    [Inject] private VipClubOfferWindow _window = null!;

    private readonly Listeners _purchasedStateChanged = new();
    private VipClubDataContainer _data = null!;
    private DbValue<bool> _purchased = null!, _cardClaimed = null!;
    private DbValue<VipCLubSnapshot> _saved = null!;
    /// <summary>
    /// Null until CalculateDay first runs. It is not saved, so a new controller works out the day
    /// afresh.
    /// </summary>
    private int? _currentDay;

    public Type ContainerType => typeof(VipClubDataContainer);

    public VipClubType Type => State.GDType;

    public GameTimestamp? DayToAddCoupons => State.DayToAddCoupons;

    public bool Purchased => _purchased.Value;

    /// <summary>
    /// A tickets club never has these limits. Otherwise a payer in group C gets them with a limited
    /// club even without being a member, and a member gets them when the sheets force them.
    /// </summary>
    public bool AdRestrictionsState =>
        Type != VipClubType.Tickets
            && ((_data.IsGDGroupC && Type == VipClubType.Limited && _payer.IsPayer) || (Purchased && Version.ForceAdRestrictions));

    public bool ManagerCardClaimed => _cardClaimed.Value;

    public float OfflineIncomeModifier => Purchased ? Settings.OfflineIncomeModifier : 1;

    /// <summary>
    /// Unlike the income of an absence, this leaves out the members of a tickets club, who still
    /// see adverts.
    /// </summary>
    public float OrderRewardModifier => IsFreeOfAdverts ? Settings.OrderRewardModifier : 1;

    /// <summary>From 0 to 2. A scene keeps its day, also past midnight.</summary>
    public int CurrentDay => _currentDay ?? CalculateDay();

    public (int AfterDecline, int AfterAccept, int TimeOnScreen, int Duration) SpeedBoosterLimits =>
        (Limit("TimerSpeedBoost.cooldown"), Limit("TimerSpeedBoost.cooldown", 1),
            Limit("TimerSpeedBoost.timescreen"), Limit("TimerSpeedBoost.duration"));

    public (int AfterDecline, int AfterAccept, int TimeOnScreen) BerryBoosterLimits =>
        (Limit("ExtraBerryBoost.cooldown"), Limit("ExtraBerryBoost.cooldown", 1), Limit("ExtraBerryBoost.timescreen"));

    public (int AfterDecline, int AfterAccept, int Duration) SuddenSaleBoosterLimits =>
        (Limit("SuddenSaleBoost.cooldown"), Limit("SuddenSaleBoost.cooldown", 1), Limit("SuddenSaleBoost.duration"));

    public (int AfterDecline, int AfterAccept) InvestorLimits => (Limit("Investor.cooldown"), Limit("Investor.cooldown", 1));

    public int VipOfferPercent => Limit("VIPOrder.percent");

    public int DailyLootboxesCount => Limit("FreeLootboxReward");

    public int AdsCampaignMaxDuration => Limit("AdsCampaign");

    private VipCLubSnapshot State => _saved.Value;

    private BasicGameData.VipClubOffer Settings => _data.Default.VipClubOfferData;

    private BasicGameData.VipVersion Version => _data.Default.VipClubVersionData;

    private bool IsFreeOfAdverts => Purchased && Type != VipClubType.Tickets;

    /// <summary>The column of the limits: the day, or the last one when the sale was let pass.</summary>
    private int LimitsColumn => _data.IsGDGroupC && State.VipSaleEndDate is { } end && GameTime.Now.IsAfter(end) ? LastDay + 1 : CurrentDay;

    public void AcquireDatabase(IDataBase db)
    {
        _purchased = new(db, "vipClub.purchased", false, SaveType.CityIndependent);
        _cardClaimed = new(db, "vipClub.cardClaimed", false, SaveType.CityIndependent);
        _saved = new(db, "vipClub.snapshot", new(), SaveType.CityIndependent);
    }

    public void AcquireGameData(IPartialGameDataContainer container)
    {
        _data = (VipClubDataContainer)container;
        ReconcileType();
    }

    public void Init()
    {
        AddCheats();
        UpdateCheck();
        AdController.AdsEnabled = !IsFreeOfAdverts;
        RewardAdButton.SetVipClub(this);
        // A membership without a start date gets one now, so that a later restore is not taken for
        // a new membership.
        if (Purchased) State.StartDate ??= GameTime.Now;
        _saved.Save();
        // The player can become a payer during play, so the check is repeated then and not just
        // after an update.
        _payer.SubscribeToStatusChange(isPayer =>
        {
            if (isPayer) AdsRestrictionsCheck();
        });
        _welcome.SetOnTakenOrSkipped(SessionSlot.VipClubNotice, TellOfNewType);
        _window.ShowPerks(Settings);
        _updates.Every(1, TryAddVipCoupons);
        TryAddVipCoupons();
        if (State.ForceSetVip != VipClubForceType.None) LogForcedState();
    }

    public void LateInit()
    {
        RewardAdButton.UpdateAdsEnabled();
        EntryPoint.DirectInject(_currencyPanel).Init(this);
        _workshop.OnBehaviourChange += () => _currencyPanel.Init(this);
    }

    /// <summary>
    /// A restore keeps the running membership: BeginMembership then runs only if no start date is
    /// saved. The advert switch is set after it, because the kind of club may change there, and the
    /// listeners are told after both, so they read the new state.
    /// </summary>
    public void SetPurchased(bool value, bool restore)
    {
        if (Version.GetVipClubType == VipClubType.Tickets) TryAddVipCoupons();
        // A tester's choice beats the value passed in: with Disabled, true is saved as false; with
        // None, the value goes through unchanged.
        _purchased.Save(State.ForceSetVip == VipClubForceType.None ? value : State.ForceSetVip == VipClubForceType.Enabled);
        if (value && (!restore || State.StartDate is null)) BeginMembership();
        if (value && !restore) AudioController.CallTrigger(AudioController.ClubJoinTrigger);
        AdController.AdsEnabled = !IsFreeOfAdverts;
        _purchasedStateChanged.Raise();
        if (!value) _cardClaimed.Save(false);
    }

    public void ClaimCard() => _cardClaimed.Save(true);

    public void SetOnPurchasedStateChangedCallback(Action callback) => _purchasedStateChanged.Add(callback);

    /// <summary>The sheets decide on the kind of club, but one that was bought without adverts stays so.</summary>
    private void ReconcileType()
    {
        // Both kinds are read before anything changes, because the last check below needs the old
        // one.
        var (saved, wanted) = (Type, Version.GetVipClubType);
        bool hadTickets = saved == VipClubType.Tickets, getsTickets = wanted == VipClubType.Tickets;
        // A member whose sheets now ask for tickets skips this block. For everyone else the sheets
        // win: saved Tickets and wanted Limited gives Limited and sets the flag that lets
        // TellOfNewType speak. The flag is or-ed in, so a later start does not clear it.
        if (!(getsTickets && Purchased))
        {
            if (hadTickets != getsTickets) Journal.Milestone($"$$$ VIP CLUB TYPE RESETTING. WAS {saved}, NEW {wanted} $$$");
            State.VipClubTypeShouldReset |= hadTickets && !getsTickets;
            State.GDType = wanted;
        }
        // Tests the kind that was saved, not the one just set, and so also reaches members who
        // skipped the block above.
        if (saved == VipClubType.Permanent && Version.ForceAdRestrictions) State.GDType = VipClubType.Limited;
        _saved.Save();
    }

    private void UpdateCheck()
    {
        // Decided once and then kept: without a saved answer, any session but number 0 means an
        // old player.
        State.OldPlayer ??= _analytics.SessionNumber != 0;
        if (State.InstallData.Value == Host.Version) return;
        State.InstallData = new(GameTime.Now, Host.Version);
        AdsRestrictionsCheck();
    }

    /// <summary>A player who pays for something else gets the limits of the club, and once a sale of it.</summary>
    private void AdsRestrictionsCheck()
    {
        // The last flag is saved with the rest, so the sale is forced once per snapshot. When the
        // end date that the shop returns has passed, LimitsColumn moves on to column 3.
        if (_payer.IsPayer && !Purchased && _data.IsGDGroupC && Version.GetVipClubType == VipClubType.Limited && !State.VipClubSaleOfferForced)
        {
            State.StartDate = GameTime.Now;
            State.VipClubSaleOfferForced = true;
            State.VipSaleEndDate = _shop.ForceStartVipClubSaleOffer();
            CalculateDay();
        }
        _saved.Save();
    }

    private void BeginMembership()
    {
        Journal.Log($"PURCHASING VIP CLUB. PREVIOUS START DATE: {State.StartDate}");
        State.GDType = Version.GetVipClubType;
        State.StartDate = GameTime.Now;
        // Without an end date the limits go by the day again instead of staying in column 3.
        State.VipSaleEndDate = null;
        // Outside group C the three days start over, so CalculateDay sets day 0. Group C keeps the
        // dates it has.
        if (!_data.IsGDGroupC)
        {
            State.VipDays = null;
            CalculateDay();
        }
        _saved.Save();
    }

    /// <summary>However long the player was away, the day moves on by one at most.</summary>
    private int CalculateDay()
    {
        if (State.VipDays is null)
        {
            // Each date is the end of a day: the next midnight for day 0, then 24 and 48 hours
            // later for days 1 and 2.
            var midnight = DayChecker.GetNextDayTimestamp();
            State.VipDays = [midnight, midnight.AddHours(24), midnight.AddHours(48)];
            State.DayCounter = 0;
        }
        else if (GameTime.Now.IsAfter(State.VipDays[State.DayCounter]))
        {
            // One step and no loop: with counter 0, a return five days later gives 1, and the next
            // calculation gives 2. The cap at 2 keeps the index within the three dates.
            State.DayCounter = Math.Min(State.DayCounter + 1, LastDay);
        }
        _saved.Save();
        _currentDay = State.DayCounter;
        return State.DayCounter;
    }

    /// <summary>
    /// Picks the row, then the column of the day, then one number in that cell. The cooldown rows
    /// use place 0 for the wait after declining and place 1 for that after accepting. Reading a
    /// limit can calculate and save the day, through LimitsColumn and CurrentDay.
    /// </summary>
    private int Limit(string row, int place = 0) => _data.VipClubLimits[row].Column(LimitsColumn)[place];

    private void TryAddVipCoupons()
    {
        // A missing due date counts as due, so the first coupons need not wait for midnight.
        if (!Purchased || Type != VipClubType.Tickets || (DayToAddCoupons is { } due && GameTime.Now.IsBefore(due))) return;
        // Returns before the due date is moved, so a later poll tries again.
        if (_rewardEffects.Showing || !_welcome.IsWelcomeDialogTakenOrSkipped) return;
        State.DayToAddCoupons = DayChecker.GetNextDayTimestamp();
        _saved.Save();
        _tickets.SetVipTickets(Settings.VipAdTicketsDailyLimit);
        // The tickets are already handed over above; just the effect waits for a quiet moment, and
        // it plays once.
        _updates.On(() => QuietMoment.HasCome(_tutorial, _welcome), ShowVipCoupons, once: true);
    }

    private void ShowVipCoupons() =>
        _rewardEffects.EnableRewardEffect(Settings.VipAdTicketsDailyLimit, TaskRewardType.AdSkipTicket);

    /// <summary>
    /// Runs as a slot of the welcome sequence, so each path has to reach onContinue: at once when
    /// there is nothing to tell or the window did not open, otherwise when it is closed.
    /// </summary>
    private void TellOfNewType(bool onLaunch, Action onContinue)
    {
        if (!State.VipClubTypeShouldReset || State.VipClubWindowShown)
        {
            onContinue();
            return;
        }
        _window.Activate();
        // VipClubWindowShown stays unset here, so the notice can still come another time.
        if (!_window.Activated)
        {
            onContinue();
            return;
        }
        State.VipClubWindowShown = true;
        _saved.Save();
        _window.SetDescLocaleAndBuyButtonState("VIP.without.tickets", false);
        // Takes back what the notice changed, so the window offers the club as usual when it is
        // next opened.
        _window.AddSingleOnClose(() =>
        {
            _window.SetDescLocaleAndBuyButtonState("vip.permanent", true);
            onContinue();
        });
    }

    // ---------- the debug menu ----------

    private void AddCheats() => _cheats.RegisterTab(new CheatTab("VipClub",
        new ButtonCheatItem("Log data", LogData),
        new ButtonCheatItem("Reset", ResetByCheat),
        new ButtonCheatItem("Switch payer", () => _payer.IsPayer = !_payer.IsPayer),
        new SelectorCheatItem("Force vip state", Enum.GetNames<VipClubForceType>(), ProcessForceVipStateChange, $"{State.ForceSetVip}")));

    /// <summary>
    /// The dates are numbered from 1 but DayCounter from 0: counter 0 belongs to Day1, whose date
    /// is the end of that day.
    /// </summary>
    private void LogData() => Journal.Milestone(string.Join('\n', [
        $"StartDate: {State.StartDate}",
        .. (State.VipDays ?? []).Select(static (day, index) => $"Day{index + 1}: {day}"),
        $"InstallData: {State.InstallData.Key} :: {State.InstallData.Value}",
        $"DayToAddCoupons: {State.DayToAddCoupons}",
        $"VipSaleEndDate: {State.VipSaleEndDate}",
        $"GDTypeSaved: {Type}",
        $"GDTypeCurrent: {Version.GetVipClubType}",
        $"DayCounter: {State.DayCounter}",
        $"C GD Group: {_data.IsGDGroupC}",
        $"Purchased: {Purchased}",
        $"OldPlayer: {State.OldPlayer}",
        $"Payer: {_payer.IsPayer}",
        $"AdRestrictions: {AdRestrictionsState}",
        $"Day: {(Type == VipClubType.Limited ? $"D{LimitsColumn}" : "")}",
    ]));

    /// <summary>
    /// Clears what is saved but leaves _currentDay and the advert switch as they are, which is why
    /// the log asks for a restart.
    /// </summary>
    private void ResetByCheat()
    {
        _purchased.Save(false);
        _cardClaimed.Save(false);
        _payer.IsPayer = false;
        _saved.Save(new());
        _tickets.SetVipTickets(0);
        Journal.Log("VIP CLUB DATA AND PAYER STATE NOW RESET. RESTART THE APP");
    }

    private void ProcessForceVipStateChange(string choice)
    {
        // The choice comes from the enum's own names, so it parses. None clears the payer state
        // just as Disabled does. Membership is not touched here; SetPurchased applies the forced
        // state when it is next called.
        State.ForceSetVip = Enum.Parse<VipClubForceType>(choice);
        _payer.IsPayer = State.ForceSetVip == VipClubForceType.Enabled;
        _saved.Save();
        LogForcedState();
    }

    private void LogForcedState() => Journal.Milestone($"$$$ VIP CLUB FORCED STATE: {State.ForceSetVip}, PAYER: {_payer.IsPayer} $$$");
}
