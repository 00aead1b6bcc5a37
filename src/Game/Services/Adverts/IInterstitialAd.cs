namespace Velmora.Game;

/// <summary>Times the adverts that come between two things the player does.</summary>
public interface IInterstitialAd
{
    void PauseInterstitialTimer();

    /// <param name="fromTutorial">After a lesson, a least time is left.</param>
    void ResumeInterstitialTimer(bool fromTutorial);
}
