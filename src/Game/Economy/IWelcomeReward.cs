namespace Velmora.Game;

/// <summary>Pays for the time away, and queues the windows that a session begins with.</summary>
public interface IWelcomeReward
{
    /// <summary>The next proposal is the first of a session.</summary>
    void OnGameLaunch();

    /// <param name="resumeFromPause">The player comes back to a game that has been running.</param>
    void Propose(bool resumeFromPause);
}
