using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Knows when the player last touched the game. After five minutes without a touch the player has left.</summary>
public static class Presence
{
    private const long Patience = 5 * TimeSpan.TicksPerMinute;

    private static GameTimestamp? _lastTouch;

    static Presence() => Host.AddReset(nameof(Presence), static () => (_lastTouch, Returned) = (null, null));

    /// <summary>The player had left, and touches the game again; tells when the player left.</summary>
    public static event Action<GameTimestamp>? Returned;

    /// <summary>Starting the game is a touch.</summary>
    public static GameTimestamp LastTouch => _lastTouch ??= GameTime.Now;

    /// <summary>By uptime: no clock that is set meanwhile sends the player away.</summary>
    public static bool IsAway => GameTime.Now.OSStartCreationTime - LastTouch.OSStartCreationTime >= Patience;

    /// <summary>The player touches the game now: with a finger, the mouse or a key, or by showing its window again.</summary>
    public static void Touch()
    {
        GameTime.Cache();
        var (isBack, leftAt) = (IsAway, LastTouch);
        _lastTouch = GameTime.Now;
        if (isBack) Isolated.Run(leftAt, static leftAt => Returned?.Invoke(leftAt));
    }
}
