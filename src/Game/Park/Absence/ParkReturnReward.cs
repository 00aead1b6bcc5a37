namespace Velmora.Game;

/// <summary>
/// Pays what the park's managers have earned since the player was last there. While something is owed, the last visit stays where it
/// was, so that every absence is paid once, however the game ends.
/// </summary>
internal sealed class ParkReturnReward(ParkCityDataContainer data, ParkTradePostsSnapshot saved, Func<bool> paysAnyAbsence, Action save)
{
    private const string Label = "comeback park";

    /// <summary>Seconds that the window shows a raised reward before it closes.</summary>
    private const float Delay = 1;

    [Inject] private IParkCityState _park = null!;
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

    private GameTimestamp? _lastVisit = saved.LastVisit;
    private bool _isRewardTaken, _isPaused, _parkCampaignOfferShowedThisSession;
    private long _absentTimeSeconds;
    private double _currentReward;

    public void Init()
    {
        _welcomeDialog.SetParkSpecificOfflineManagerOfferActive(data.IsParkOfflineManagerOfferActive);
        _welcomeDialog.SetAcceptCallBack(() => AcceptBonus(IncreaseType.Simple, times: 1));
        _welcomeDialog.SetMultiplyCallBacks(isPark: true, () => AcceptBonus(IncreaseType.Double, times: 2), HardMultiply);
        _welcomeDialog.SetOnCloseCallBack(OnDialogClosed);
        _vipClub.SetOnPurchasedStateChangedCallback(ShowVipClub);
        ShowVipClub();
        ShowManager();
    }

    /// <summary>Brings what is saved up to date, unless something is owed.</summary>
    public void NoteVisit()
    {
        if (!_isRewardTaken) return;

        if (_park.IsParkActive && !_isPaused)
        {
            _lastVisit = GameTime.Now;
            SaveAdState();
        }

        saved.LastVisit = _lastVisit;
    }

    public void SaveAdState()
    {
        saved.AdState = Campaign is { Active: true };
        saved.AdCampaignEndTime = Campaign?.CampaignEndTime;
    }

    /// <summary>The player goes home to the factory.</summary>
    public void Leave()
    {
        _lastVisit = GameTime.Now;
        SaveAdState();
    }

    /// <summary>The game pauses while the player is in the park.</summary>
    public void StepAway()
    {
        save();
        _isPaused = true;
    }

    public void ComeBack(GamePauseReason reason)
    {
        GameTime.Cache();
        if (reason == GamePauseReason.LeaveApp && !_welcomeDialog.Activated) CheckOfflineIncome();
        _isPaused = false;
    }

    public void CheckOfflineIncome()
    {
        if (_lastVisit is not { } lastVisit || _income.ParkIncomePerMinute <= 0)
        {
            _isRewardTaken = true;
            return;
        }

        _absentTimeSeconds = GameTime.SecondsSince(lastVisit);
        Log.EmptyTraceLog($"Updated park absent time: {TimeFormatter.CreateTimeText(_absentTimeSeconds, TimeFormatter.TimeType.Hours)}");
        if (_absentTimeSeconds < Settings.ParkOfflineIncomeActivationSeconds && !paysAnyAbsence())
        {
            Log.EmptyTraceLog($"  Park return reward skipped\n  Absent time (sec): {_absentTimeSeconds}");
            _isRewardTaken = true;
            return;
        }

        _currentReward = CalculateOfflineReward(lastVisit);
        Log.EmptyTraceLog($"Park return reward check\n  Absent time (sec): {_absentTimeSeconds}\n  Reward: {_currentReward}");
        if (_currentReward < 1 && !paysAnyAbsence()) return;

        Log.EmptyTraceLog("Welcome reward approved");
        _isRewardTaken = false;
        _welcomeDialog.SetButtonsActive(true);
        _welcomeDialog.SetX3Price(HardPrice, _hardCurrency.HardCurrencyAvailable(HardPrice));
        ShowReward();
        _welcomeDialog.Activate();
    }

    /// <summary>An open window pays for the new limit at once.</summary>
    public void ShowManager()
    {
        _welcomeDialog.SetManagerBought(_manager.IsManagerActive, isInEventCity: false, 0);
        if (!_welcomeDialog.Activated || _isRewardTaken || _lastVisit is not { } lastVisit) return;

        _currentReward = CalculateOfflineReward(lastVisit);
        ShowReward();
    }

    private BasicGameData.OfflineIncome Settings => data.Basic.OfflineIncomeData;

    private int HardPrice => data.Basic.OfflineMultPriceData.HardPrice;

    private IAdCampaign? Campaign => _adCampaigns.AdCampaignAt(GameLocation.Park);

    private float LimitMinutes => data.IsParkOfflineManagerOfferActive || _manager.IsManagerActive ? OfflineTimeLimitMinutes : _factoryReward.TimeLimitMinutes;

    private float OfflineTimeLimitMinutes =>
        (_manager.IsManagerActive ? Settings.ParkOfflineIncomeMaximumTimeWithManager : Settings.ParkOfflineIncomeMaximumTime)
        + _shopController.GetEventStartOfferOfflineMod
        + _tradePosts.GetTradePostEffectValue(ParkTradePostEffectType.Time, "offline")
        + _playerOfficeModifiers.GetOfficeEffectByType(PlayerOfficeItemEffectType.TimeOfflinePark);

    private double CalculateOfflineReward(GameTimestamp lastVisit)
    {
        var absence = new ParkAbsence(_absentTimeSeconds, LimitMinutes);
        double perMinute = _income.ParkIncomePerMinute / Settings.ParkOfflineIncomeCoefficient;
        double bonus = (double)_vipClub.OfflineIncomeModifier * _vipManagers.GetVipMangerEffect1ByType(VipManagerType.Offline);
        var campaignEnd = Campaign is { Active: true } running ? running.CampaignEndTime : saved.AdState ? saved.AdCampaignEndTime : null;
        if (campaignEnd is not { } end || Campaign is not { } campaign) return absence.Plain(perMinute, bonus);

        var now = GameTime.Now;
        return now.IsBefore(end)
            ? absence.DuringCampaign(perMinute, bonus, campaign.OfflineIncomeMod)
            : absence.AfterCampaign(perMinute, bonus, campaign.OfflineIncomeMod, lastVisit.MinutesUntil(end), end.MinutesUntil(now));
    }

    private void ShowReward()
    {
        _welcomeDialog.SetTime(_absentTimeSeconds, (long)LimitMinutes * 60);
        _welcomeDialog.SetReceivedCurrency(_currentReward);
    }

    private void ShowVipClub() => _welcomeDialog.SetVipClubBought(_vipClub.Purchased, isEventCityOrPark: true, _vipClub.Type);

    private void HardMultiply()
    {
        if (!_isRewardTaken && _hardCurrency.HardCurrencyPurchase(Label, Label, Label, HardPrice)) AcceptBonus(IncreaseType.Triple, times: 3);
    }

    private void AcceptBonus(IncreaseType increaseType, int times)
    {
        if (_isRewardTaken) return;

        double amount = times * _currentReward;
        _isRewardTaken = true;
        _lastVisit = GameTime.Now;
        _parkSoftCurrency.AddParkSoftCurrency("", "", amount);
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
        if (_parkCampaignOfferShowedThisSession) return;

        _parkCampaignOfferShowedThisSession = true;
        _shopController.TryShowParkCampaignOfferWindow();
    }
}
