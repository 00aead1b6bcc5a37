using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Knows when somebody last touched the game. Who has not for five minutes has left it, as if his phone had gone dark.</summary>
public static class Presence
{
    private const long Patience = 5 * TimeSpan.TicksPerMinute;

    private static GameTimestamp? _lastTouch;

    static Presence() => Host.AddReset(nameof(Presence), static () => (_lastTouch, Returned) = (null, null));

    /// <summary>Somebody who had left touches the game again; tells when he left.</summary>
    public static event Action<GameTimestamp>? Returned;

    /// <summary>Whoever starts the game touches it.</summary>
    public static GameTimestamp LastTouch => _lastTouch ??= GameTime.Now;

    /// <summary>By uptime: no clock that is set meanwhile sends anybody away.</summary>
    public static bool IsAway => GameTime.Now.OSStartCreationTime - LastTouch.OSStartCreationTime >= Patience;

    /// <summary>Somebody touches the game now: with a finger, the mouse or a key, or by showing its window again.</summary>
    public static void Touch()
    {
        GameTime.Cache();
        var (isBack, leftAt) = (IsAway, LastTouch);
        _lastTouch = GameTime.Now;
        if (isBack) Isolated.Run(leftAt, static leftAt => Returned?.Invoke(leftAt));
    }
}
