namespace Velmora.Game;

/// <summary>Counts the adverts that the player watches while an event runs.</summary>
public interface ICityEventsAds
{
    int WatchedRewardedAdsCount { get; set; }

    /// <summary>The counts at which rivals grow stronger; both are -1 while no event runs.</summary>
    (int Min, int Max) GetMinAndMaxRewardedCohortsRange();
}
