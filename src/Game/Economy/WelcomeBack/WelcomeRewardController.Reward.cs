using Velmora.Engine;

namespace Velmora.Game;

/// <summary>How long the player was away, and what that is worth. Minutes come from single-precision seconds.</summary>
public sealed partial class WelcomeRewardController
{
    /// <summary>A campaign's end leaves so much of the plain income.</summary>
    private const double ShareAfterCampaign = .5;

    [Inject] private IShopController _shop = null!;
    [Inject] private IParkCityTradePosts _tradePosts = null!;
    [Inject] private IParkCityState _park = null!;
    [Inject] private IPlayerOfficeModifiers _officeModifiers = null!;
    [Inject] private IVipManagers _vipManagers = null!;
    [Inject] private IVipClub _vipClub = null!;
    [Inject] private IAdCampaign _adCampaign = null!;

    /// <summary>0 until it is measured; then it stays until the reward is taken.</summary>
    private long _absentSeconds;

    public long AbsentTimeSeconds
    {
        get
        {
            if (_lastVisit.Value is not { } lastVisit) return _absentSeconds;
            if (_absentSeconds == 0)
            {
                _absentSeconds = lastVisit.SecondsUntil(GameTime.Now);
                Log.EmptyTraceLog($"Updated absent time: {TimeFormatter.CreateTimeText(_absentSeconds, TimeFormatter.TimeType.Hours)}");
            }
            if (lastVisit.IsAfterOrConst(GameTime.Now)) _absentSeconds = GameTime.CpuTime * 60;
            return _absentSeconds;
        }
    }

    public float TimeLimitMinutes
    {
        get
        {
            float limit = IsManagerActive ? Settings.OfflineIncomeMaximumTimeWithManager : Settings.OfflineIncomeMaximumTime;
            limit += _shop.GetEventStartOfferOfflineMod;
            limit += _tradePosts.GetTradePostEffectValue(ParkTradePostEffectType.Time, "offline");
            return limit + _officeModifiers.GetOfficeEffectByType(
                _park.IsParkActive ? PlayerOfficeItemEffectType.TimeOfflinePark : PlayerOfficeItemEffectType.TimeOfflineFactory);
        }
    }

    public long TimeLimitInSeconds => float.IsInfinity(TimeLimitMinutes) ? 0 : (long)TimeLimitMinutes * 60;

    public double PassiveIncomeMod1 => Settings.OfflineIncomeCalcMod;

    private double Reward
    {
        get
        {
            double income = _currentMaxIncome.Value;
            long absence = AbsentTimeSeconds;
            if (!_adCampaign.Active)
                return WithBonuses(income / PassiveIncomeMod1 * GetTimeInMinutes(Math.Min((float)TimeLimitInSeconds, absence)));

            float effect = _officeModifiers.GetOfficeEffectByType(PlayerOfficeItemEffectType.IncomeADS);
            double raised = _adCampaign.OfflineIncomeMod * effect * income / PassiveIncomeMod1;
            var (now, end) = (GameTime.Now, _adCampaign.CampaignEndTime);
            if (now.IsBeforeOrConst(end)) return WithBonuses(GetTimeInMinutes(absence) * raised);

            long during = Math.Max((_lastVisit.Value ?? now).MinutesUntilOrConst(end), 0);
            float after = absence < TimeLimitInSeconds
                ? Math.Min(Math.Abs(end.MinutesUntilOrConst(now)), GetTimeInMinutes(absence))
                : Math.Max(TimeLimitMinutes - during, 0);
            return raised * during + WithBonuses(income / PassiveIncomeMod1 * ShareAfterCampaign * after);
        }
    }

    /// <summary>Whole minutes.</summary>
    public static int GetTimeInMinutes(float seconds) => (int)(seconds / 60);

    private double WithBonuses(double reward) => reward
        * _vipClub.OfflineIncomeModifier
        * _tradePosts.GetTradePostEffectValue(ParkTradePostEffectType.Income, "incomeoffline")
        * _vipManagers.GetVipMangerEffect1ByType(VipManagerType.Offline);
}
