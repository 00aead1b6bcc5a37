namespace Velmora.Game;

/// <summary>
/// The end of work that is under way. It is known as uptime, so a clock that is set right meanwhile neither holds the work up nor ends it.
/// </summary>
public readonly struct Deadline
{
    private readonly long _end;

    private Deadline(long end) => _end = end;

    public bool IsOver => TicksLeft < 0;

    /// <summary>Negative afterwards.</summary>
    public float SecondsLeft => (float)TicksLeft / TimeSpan.TicksPerSecond;

    private long TicksLeft => _end - GameTime.Now.TargetOSStartTime;

    public static Deadline In(float seconds) => new(GameTime.Now.AddSeconds(seconds).TargetOSStartTime);
}
