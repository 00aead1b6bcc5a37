namespace Velmora.Game;

/// <summary>Counts the adverts of an installation, and tells the reports.</summary>
internal sealed class AdCounters(IDataBase db, IAnalyticsController analytics)
{
    /// <summary>Adverts for a reward that make the first round, and every later one.</summary>
    private const int MaxAdNumberFirst = 5, MaxAdNumber = 10;

    private readonly DbValue<int> _viewsInRound = new(db, "adsRewardedViewsCount", 0, SaveType.CityIndependent);
    private readonly DbValue<bool> _firstRoundOver = new(db, "FirstNoAdsShowed", false, SaveType.CityIndependent);
    private readonly DbValue<int> _watched = new(db, "RewardsTotalShowed", 0, SaveType.CityIndependent);
    private readonly DbValue<int> _rewarded = new(db, "RewardedAdsTotalShowed", 0, SaveType.CityIndependent);

    public void CountRewardedStart()
    {
        _viewsInRound.Save(_viewsInRound.Value + 1);
        if (_viewsInRound.Value != (_firstRoundOver.Value ? MaxAdNumber : MaxAdNumberFirst)) return;
        _viewsInRound.Save(0);
        _firstRoundOver.Save(true);
    }

    /// <summary>An advert of either kind was watched to its end.</summary>
    public void CountWatched()
    {
        _watched.Save(_watched.Value + 1);
        Log.EmptyTraceLog($"Ads total showed {_watched.Value}");
        analytics.AnyAdShown(_watched.Value);
    }

    public void CountRewarded()
    {
        CountWatched();
        _rewarded.Save(_rewarded.Value + 1);
        Log.EmptyTraceLog($"Rewarded ads showed {_rewarded.Value}");
        analytics.RewardedAdShown(_rewarded.Value);
    }
}
