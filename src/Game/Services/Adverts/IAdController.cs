namespace Velmora.Game;

/// <summary>Shows adverts.</summary>
public interface IAdController : IInterstitialAd, IPayer
{
    /// <summary>An advert for a reward is over; tells whether it was watched to its end.</summary>
    event Action<bool>? OnRewardShowed;

    /// <summary>An advert for a reward could not be loaded, or one between windows could not be shown.</summary>
    event Action? OnAdFail;

    /// <summary>When the last advert ended or was refused.</summary>
    GameTimestamp LastAdShown { get; set; }

    /// <summary>An advert covers the screen, and the game is paused.</summary>
    bool WatchingAd { get; }

    /// <param name="callback">Called when the advert is over, or at once when none is shown.</param>
    /// <param name="overrideShowCondition">Shows one also where the rules would not.</param>
    void ShowInterstitialAd(AdInfo? info, Action? callback, Action? invokeOnStart, bool overrideShowCondition);

    /// <param name="callback">Called exactly once, with what became of the advert.</param>
    void ShowRewardedAd(AdInfo adInfo, Action<AdWatchResult> callback);
}
