namespace Velmora.Game;

/// <summary>Pays for the time away, and queues the windows that a session begins with.</summary>
public interface IWelcomeReward
{
    /// <summary>A reward was taken at the beginning of a session.</summary>
    event Action? OnNewSessionReturned;

    /// <summary>The longest absence that is paid.</summary>
    float TimeLimitMinutes { get; }

    /// <summary>Whole minutes, in seconds.</summary>
    long TimeLimitInSeconds { get; }

    /// <summary>The income of an absence is divided by it.</summary>
    double PassiveIncomeMod1 { get; }

    bool IsRewardTaken { get; }

    /// <summary>The window with the reward is open.</summary>
    bool IsWindowActive { get; }

    /// <summary>All windows that the session began with have been seen.</summary>
    bool IsWelcomeDialogTakenOrSkipped { get; }

    /// <summary>The next proposal is the first of a session.</summary>
    void OnGameLaunch();

    /// <param name="resumeFromPause">The player comes back to a game that has been running.</param>
    void Propose(bool resumeFromPause);

    /// <summary>
    /// Adds something that a session may begin with. It is told whether this is the first time since the scene began, and calls back when
    /// the next may come: at once when it has nothing to show.
    /// </summary>
    void SetOnTakenOrSkipped(SessionSlot slot, Action<bool, Action> callback);
}
