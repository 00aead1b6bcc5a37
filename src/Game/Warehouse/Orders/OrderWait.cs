namespace Velmora.Game;

/// <summary>The pause between two orders of a kind. It stands still while the game is closed.</summary>
internal sealed class OrderWait
{
    private Deadline? _end;

    public bool IsRunning => SecondsLeft > 0;

    public float SecondsLeft => _end is { } end ? Math.Max(0, end.SecondsLeft) : 0;

    /// <summary>As it is saved: -1 when none runs.</summary>
    public float Remaining => IsRunning ? SecondsLeft : -1;

    public void Start(float seconds) => _end = seconds > 0 ? Deadline.In(seconds) : null;

    /// <param name="longest">What a whole pause lasts today.</param>
    public void Restore(float remaining, float longest) => Start(Math.Min(remaining, longest));

    public void Clear() => _end = null;
}
