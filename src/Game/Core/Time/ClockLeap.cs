namespace Velmora.Game;

/// <summary>
/// An absence of more than an hour that one clock alone has told of, so it may have been ahead. Ticks of network time. What is noted from then on
/// names the leap (<see cref="GameTimestamp.Leap"/>).
/// </summary>
/// <param name="From">The last reading before it.</param>
/// <param name="To">The first reading after it.</param>
/// <param name="TakenBackTo">Where the clock stood when it was set right; null while nothing speaks against the leap.</param>
public readonly record struct ClockLeap(long From, long To, long? TakenBackTo = null)
{
    public bool IsLong => To - From > TimeSpan.TicksPerDay;
}
