using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Pays what the park's managers have earned since the player was last there, or since he last touched the game there, less what they have
/// collected meanwhile.
/// </summary>
internal sealed class ParkReturnReward(
    ParkCityDataContainer data, ParkTradePostsSnapshot saved,
    DbValue<double> earnedMeanwhile, DbValue<double> earnedBeyond, Func<bool> paysAnyAbsence,
    Action save)
{
    private const string Label = "comeback park";

    /// <summary>Seconds between two tries to open the window, and that it shows a raised reward before it closes.</summary>
    private const float Delay = 1;

    [Inject] private IParkIncome _income = null!;
    [Inject] private IParkOfflineManager _manager = null!;
    [Inject] private IParkCityTradePosts _tradePosts = null!;
    [Inject] private IParkSoftCurrency _parkSoftCurrency = null!;
    [Inject] private IHardCurrency _hardCurrency = null!;
    [Inject] private IWelcomeReward _factoryReward = null!;
    [Inject] private IVipClub _vipClub = null!;
    [Inject] private IVipManagers _vipManagers = null!;
    [Inject] private IPlayerOfficeModifiers _playerOfficeModifiers = null!;
    [Inject] private IAdCampaignsHolder _adCampaigns = null!;
    [Inject] private IShopController _shopController = null!;
    [Inject] private IUpdateSubscription _subscription = null!;
    [Inject] private ParkWelcomeDialogView _welcomeDialog = null!;

    private UnpaidAbsence _absence = null!;
    private IUpdateCoroutine? _opening;

    /// <summary>The player is not in the park, or has come back to an absence that nobody has judged yet.</summary>
    private bool _isAway = true;

    /// <summary>A reward is offered, or will be as soon as nothing keeps its window from opening.</summary>
    private bool _isOwed;
    private bool _parkCampaignOfferShowedThisSession;

    /// <summary>What a minute away brings, as a share of the usual.</summary>
    public double Share => Bonus / Settings.ParkOfflineIncomeCoefficient;

    public void Init(Listeners<double> earned)
    {
        _absence = new UnpaidAbsence(CalculateOfflineReward);
        earned.Add(_absence.Earn);
        _welcomeDialog.SetParkSpecificOfflineManagerOfferActive(data.IsParkOfflineManagerOfferActive);
        _welcomeDialog.SetAcceptCallBack(() => AcceptBonus(IncreaseType.Simple, times: 1));
        _welcomeDialog.SetMultiplyCallBacks(isPark: true, () => AcceptBonus(IncreaseType.Double, times: 2), HardMultiply);
        _welcomeDialog.SetOnCloseCallBack(OnDialogClosed);
        _vipClub.SetOnPurchasedStateChangedCallback(ShowVipClub);
        ShowVipClub();
        ShowManager();
    }

    /// <summary>Brings what is saved up to date.</summary>
    public void NoteVisit()
    {
        if (_isAway) return;

        (saved.LastVisit, var earned) = _absence.Note();
        earnedMeanwhile.SaveWithNext(earned.OffPlain);
        earnedBeyond.Save(earned.Beyond);
        if (!_isOwed && !Presence.IsAway) SaveAdState();
    }

    public void SaveAdState()
    {
        saved.AdState = Campaign is { Active: true };
        saved.AdCampaignEndTime = Campaign?.CampaignEndTime;
    }

    public void Enter()
    {
        Judge();
        Open();
    }

    /// <summary>The player goes home to the factory. What is still owed waits for his next visit.</summary>
    public void Leave()
    {
        NoteVisit();
        (_isAway, _isOwed) = (true, false);
        _opening?.Dispose();
    }

    /// <summary>The game pauses while the player is in the park.</summary>
    public void StepAway()
    {
        save();
        _isAway = true;
    }

    public void ComeBack(GamePauseReason reason)
    {
        GameTime.Cache();
        if (reason == GamePauseReason.LeaveApp) Judge();
        _isAway = false;
    }

    public void OnReturn(GameTimestamp leftAt)
    {
        if (_isAway) return;

        _absence.ComeBack(leftAt);
        Offer();
        Open();
    }

    /// <summary>An open window pays for the new limit at once.</summary>
    public void ShowManager()
    {
        _welcomeDialog.SetManagerBought(_manager.IsManagerActive, isInEventCity: false, 0);
        ShowReward();
    }

    private void Judge()
    {
        _isAway = false;
        if (saved.LastVisit is not { } lastVisit || _income.ParkIncomePerMinute <= 0)
        {
            Settle();
            return;
        }

        _absence.ComeBack(lastVisit, new Earnings(earnedMeanwhile.Value, earnedBeyond.Value));
        Offer();
    }

    /// <summary>What is owed already stays owed, and an open window pays for all.</summary>
    private void Offer()
    {
        if (!_isOwed && _absence.Seconds < Settings.ParkOfflineIncomeActivationSeconds && !paysAnyAbsence())
        {
            Log.EmptyTraceLog($"  Park return reward skipped\n  Absent time (sec): {_absence.Seconds}");
            Settle();
            return;
        }

        Log.EmptyTraceLog($"Park return reward check\n  Absent time (sec): {_absence.Seconds}\n  Reward: {_absence.Reward()}");
        if (!_isOwed && !_absence.IsWorthAGreeting(Settings.ParkOfflineIncomeActivationSeconds) && !paysAnyAbsence())
        {
            // Too short an absence grows until it is worth something.
            if (_absence.Worth >= 1) Settle();
            return;
        }

        Log.EmptyTraceLog("Welcome reward approved");
        // A window whose reward is taken only has to close.
        if (!_isOwed && _welcomeDialog.Activated) _welcomeDialog.CloseInstant();
        _isOwed = true;
        _welcomeDialog.SetButtonsActive(true);
        _welcomeDialog.SetX3Price(HardPrice, _hardCurrency.HardCurrencyAvailable(HardPrice));
        ShowReward();
        _opening?.Dispose();
        _opening = _subscription.Every(Delay, Open);
    }

    /// <summary>Tries again while something else keeps the window from opening.</summary>
    private void Open()
    {
        if (!_isOwed || _isAway || ViewHolder.AdActive) return;

        _welcomeDialog.Activate();
        if (_welcomeDialog.Activated) _opening!.Dispose();
    }

    /// <summary>Nothing is owed.</summary>
    private void Settle()
    {
        _isOwed = false;
        _absence.Settle();
        _opening?.Dispose();
    }

    private BasicGameData.OfflineIncome Settings => data.Basic.OfflineIncomeData;

    private int HardPrice => data.Basic.OfflineMultPriceData.HardPrice;

    private IAdCampaign? Campaign => _adCampaigns.AdCampaignAt(GameLocation.Park);

    private float LimitMinutes => data.IsParkOfflineManagerOfferActive || _manager.IsManagerActive
        ? OfflineTimeLimitMinutes : _factoryReward.TimeLimitMinutes;

    private float OfflineTimeLimitMinutes =>
        (_manager.IsManagerActive ? Settings.ParkOfflineIncomeMaximumTimeWithManager : Settings.ParkOfflineIncomeMaximumTime)
        + _shopController.GetEventStartOfferOfflineMod
        + _tradePosts.GetTradePostEffectValue(ParkTradePostEffectType.Time, "offline")
        + _playerOfficeModifiers.GetOfficeEffectByType(PlayerOfficeItemEffectType.TimeOfflinePark);

    /// <summary>Of the club and of managers.</summary>
    private double Bonus => (double)_vipClub.OfflineIncomeModifier * _vipManagers.GetVipMangerEffect1ByType(VipManagerType.Offline);

    private double CalculateOfflineReward(TimeSpan time)
    {
        var absence = new ParkAbsence((long)time.TotalSeconds, LimitMinutes);
        double perMinute = _income.ParkIncomePerMinute / Settings.ParkOfflineIncomeCoefficient;
        var campaignEnd = Campaign is { Active: true } running ? running.CampaignEndTime : saved.AdState ? saved.AdCampaignEndTime : null;
        if (campaignEnd is not { } end || Campaign is not { } campaign) return absence.Plain(perMinute, Bonus);

        var now = GameTime.Now;
        return now.IsBefore(end)
            ? absence.DuringCampaign(perMinute, Bonus, campaign.OfflineIncomeMod)
            : absence.AfterCampaign(perMinute, Bonus, campaign.OfflineIncomeMod, now.AddTicks(-time.Ticks).MinutesUntil(end), end.MinutesUntil(now));
    }

    private void ShowReward()
    {
        if (!_isOwed) return;

        _welcomeDialog.SetTime(_absence.Seconds, (long)LimitMinutes * 60, Share);
        _welcomeDialog.ShowOffer(_absence.Reward);
    }

    private void ShowVipClub()
    {
        _welcomeDialog.SetVipClubBought(_vipClub.Purchased, isEventCityOrPark: true, _vipClub.Type);
        ShowReward();
    }

    private void HardMultiply()
    {
        if (_isOwed && _hardCurrency.HardCurrencyPurchase(Label, Label, Label, HardPrice)) AcceptBonus(IncreaseType.Triple, times: 3);
    }

    private void AcceptBonus(IncreaseType increaseType, int times)
    {
        if (!_isOwed) return;

        double amount = _absence.Reward(times);
        Settle();
        if (amount > 0) _parkSoftCurrency.AddParkSoftCurrency(amount);
        save();
        AutoSaver.SaveSoon();
        if (increaseType == IncreaseType.Simple) return;

        _welcomeDialog.SetButtonsActive(false);
        _welcomeDialog.SetReceivedCurrency(amount);
        _welcomeDialog.RewardIncrease(true, increaseType);
        _subscription.OnceAfter(Delay, _welcomeDialog.Close);
    }

    /// <summary>Whoever closes the window in another way takes the reward as it is.</summary>
    private void OnDialogClosed()
    {
        AcceptBonus(IncreaseType.Simple, times: 1);
        if (_parkCampaignOfferShowedThisSession || ViewHolder.CurrentPanel is not null) return;

        _parkCampaignOfferShowedThisSession = true;
        NaturalBreak.Begin();
        _shopController.TryShowParkCampaignOfferWindow();
    }
}
