namespace Velmora.Game;

/// <summary>Calculates what an absence is worth, and how much of it is paid. Minutes come from single-precision seconds.</summary>
internal sealed class OfflineReward(
    BasicGameData.OfflineIncome settings, IOfflineManagerOffer manager, IShopController shop, IParkCityTradePosts tradePosts, IParkCityState park,
    IPlayerOfficeModifiers officeModifiers, IVipManagers vipManagers, IVipClub vipClub, IAdCampaign adCampaign)
{
    /// <summary>After a campaign has ended, this share of the plain income is paid.</summary>
    private const double ShareAfterCampaign = .5;

    public float TimeLimitMinutes
    {
        get
        {
            float limit = manager.IsManagerActive ? settings.OfflineIncomeMaximumTimeWithManager : settings.OfflineIncomeMaximumTime;
            limit += shop.GetEventStartOfferOfflineMod;
            limit += tradePosts.GetTradePostEffectValue(ParkTradePostEffectType.Time, "offline");
            return limit + officeModifiers.GetOfficeEffectByType(
                park.IsParkActive ? PlayerOfficeItemEffectType.TimeOfflinePark : PlayerOfficeItemEffectType.TimeOfflineFactory);
        }
    }

    public long TimeLimitInSeconds => float.IsInfinity(TimeLimitMinutes) ? 0 : (long)TimeLimitMinutes * 60;

    public double PassiveIncomeMod1 => settings.OfflineIncomeCalcMod;

    /// <param name="income">Of a minute, when the player left.</param>
    /// <param name="time">It has just ended.</param>
    public double Calculate(double income, TimeSpan time)
    {
        long absence = (long)time.TotalSeconds;
        if (!adCampaign.Active)
            return WithBonuses(income / PassiveIncomeMod1 * GetTimeInMinutes(Math.Min((float)TimeLimitInSeconds, absence)));

        float effect = officeModifiers.GetOfficeEffectByType(PlayerOfficeItemEffectType.IncomeADS);
        double raised = adCampaign.OfflineIncomeMod * effect * income / PassiveIncomeMod1;
        var (now, end) = (GameTime.Now, adCampaign.CampaignEndTime);
        if (now.IsBeforeOrConst(end)) return WithBonuses(GetTimeInMinutes(absence) * raised);

        long during = Math.Max(now.AddTicks(-time.Ticks).MinutesUntilOrConst(end), 0);
        float after = absence < TimeLimitInSeconds
            ? Math.Min(Math.Abs(end.MinutesUntilOrConst(now)), GetTimeInMinutes(absence))
            : Math.Max(TimeLimitMinutes - during, 0);
        return raised * during + WithBonuses(income / PassiveIncomeMod1 * ShareAfterCampaign * after);
    }

    /// <summary>Whole minutes.</summary>
    private static int GetTimeInMinutes(float seconds) => (int)(seconds / 60);

    private double WithBonuses(double reward) => reward
        * vipClub.OfflineIncomeModifier
        * tradePosts.GetTradePostEffectValue(ParkTradePostEffectType.Income, "incomeoffline")
        * vipManagers.GetVipMangerEffect1ByType(VipManagerType.Offline);
}
