namespace Velmora.Game;

/// <summary>Times the adverts that come between two things the player does.</summary>
public interface IInterstitialAd;
