using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The machine's uptime, its sleep included, in ticks of 100 ns. May be read from any thread.</summary>
public static class OSTime
{
    public static long Ticks => (long)(Clock.Uptime * 1000) * TimeSpan.TicksPerMillisecond;
}
