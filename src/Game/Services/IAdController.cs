namespace Velmora.Game;

/// <summary>Shows adverts.</summary>
public interface IAdController : IInterstitialAd, IPayer
{
    /// <summary>An advert covers the screen.</summary>
    bool WatchingAd { get; }
}
