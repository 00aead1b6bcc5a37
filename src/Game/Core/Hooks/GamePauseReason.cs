namespace Velmora.Game;

/// <summary>Why the game pauses.</summary>
public enum GamePauseReason
{
    /// <summary>The window was hidden, or the machine slept.</summary>
    LeaveApp,

    /// <summary>An advert covers the screen.</summary>
    Rewarded,

    /// <summary>The store is open.</summary>
    Shopping,
}
