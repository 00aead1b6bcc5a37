namespace Velmora.Game;

/// <summary>Times the adverts that come between two things the player does.</summary>
public interface IInterstitialAd
{
    /// <summary>Begins the wait for the next one, if this player gets any.</summary>
    void SetInterstitialTimer();

    void PauseInterstitialTimer();

    /// <param name="fromTutorial">After a lesson, a least time is left.</param>
    void ResumeInterstitialTimer(bool fromTutorial);
}
