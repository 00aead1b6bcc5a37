namespace Velmora.Game;

/// <summary>The kinds of players, by what they have paid or watched in an event.</summary>
public enum PayerType
{
    NotPayer,
    MinPayer,
    MaxPayer,
    MinRewarded,
    MaxRewarded,
}

/// <summary>Counts what the player pays during an event, and tells which kind of payer that makes.</summary>
internal sealed class PlayerCohort(DbValue<LeaderboardSnapshot> saved, LeaderboardDataContainer data, IPayer payer, ICityEventsAds ads)
{
    /// <summary>Dollars. The first marks a player who has only paid before this event.</summary>
    private const double PaidBefore = .01, MostOfMinPayer = 20;

    public PayerType GetPlayerCohort()
    {
        if (saved.Value.TotalUsdSpent > MostOfMinPayer) return PayerType.MaxPayer;
        if (saved.Value.TotalUsdSpent != 0) return PayerType.MinPayer;
        if (!data.IsAdDependentCohortActiveInTest) return PayerType.NotPayer;
        var (min, max) = ads.GetMinAndMaxRewardedCohortsRange();
        if (min == -1 || max == -1) return PayerType.NotPayer;
        if (ads.WatchedRewardedAdsCount >= max) return PayerType.MaxRewarded;
        return ads.WatchedRewardedAdsCount >= min ? PayerType.MinRewarded : PayerType.NotPayer;
    }

    public void NotePayer()
    {
        if (payer.IsPayer && saved.Value.TotalUsdSpent == 0) AddRevenue(PaidBefore);
    }

    public void AddRevenue(double dollars)
    {
        saved.Value.TotalUsdSpent += dollars;
        saved.Save();
    }

    public void StartAfresh() => saved.Value.TotalUsdSpent = payer.IsPayer ? PaidBefore : 0;
}
