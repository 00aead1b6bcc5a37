using System.Diagnostics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Tour;

/// <summary>
/// The machine's clocks as the game sees them on a tour. They go on from where the save was made, and only once the game has loaded: so
/// every tour has the same date, and a slow start is no absence.
/// </summary>
internal static class TourClock
{
    /// <summary>Seconds that a frame is at most: a machine that is busy for longer has not slept.</summary>
    private const double LongestGap = 2;

    private static readonly Lock Guard = new();
    private static readonly Stopwatch SinceLastLook = new();
    private static Moment _now;

    public static Moment Now
    {
        get
        {
            lock (Guard)
            {
                _now = _now.After(Math.Min(SinceLastLook.Elapsed.TotalSeconds * Math.Max(Clock.Scale, 1), LongestGap));
                if (SinceLastLook.IsRunning || EntryPoint.GameLoaded) SinceLastLook.Restart();
                return _now;
            }
        }
    }

    public static void Begin(Moment start)
    {
        _now = start;
        Clock.Start(new HostOptions { Uptime = static () => Now.Uptime, DeviceTime = static () => Now.DeviceTime });
    }

    /// <summary>As if the machine had slept.</summary>
    public static void Jump(double seconds)
    {
        lock (Guard) _now = _now.After(seconds);
    }

    /// <summary>As if the player had set the date; the game follows it as it does for testers.</summary>
    public static void SetForward(double seconds)
    {
        DayChecker.Cheat = true;
        lock (Guard) _now = _now with { DeviceTime = _now.DeviceTime.AddSeconds(seconds) };
    }
}
