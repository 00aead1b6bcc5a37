namespace Velmora.Engine;

/// <summary>The times of the current frame; each has one value for the whole frame. Sums are double, or play would freeze after three days.</summary>
public static class Clock
{
    /// <summary>The longest frame that is counted: after a hitch the game goes on where it was.</summary>
    public const double LongestFrame = 1 / 3d;

    /// <summary>One physics step, in scaled time.</summary>
    public const double StepLength = .02;

    /// <summary>Times are sums of fractions: what is due may come this much early.</summary>
    internal const double Tolerance = 1e-6;

    private static Func<double> _uptime = SystemUptime.Read;
    private static Func<DateTime> _deviceTime = () => DateTime.UtcNow;

    /// <summary>What the main thread sees of the machine's clocks while it is told about a pause that has long begun.</summary>
    [ThreadStatic]
    private static (double Uptime, DateTime DeviceTime)? _past;

    /// <summary>Scaled seconds since start.</summary>
    public static double Time { get; private set; }

    /// <summary>Scaled seconds of this frame.</summary>
    public static float Delta { get; private set; }

    /// <summary>Unscaled seconds since start, long frames counted short.</summary>
    public static double RealTime { get; private set; }

    /// <summary>Unscaled seconds of this frame.</summary>
    public static float RealDelta { get; private set; }

    public static double Scale { get; set; } = 1;

    /// <summary>Frames since start.</summary>
    public static long Frame { get; private set; }

    /// <summary>Seconds since the machine started, its sleep included. May be read from any thread.</summary>
    public static double Uptime => _past?.Uptime ?? _uptime();

    /// <summary>What the device takes for the time, in UTC; players set it as they like. May be read from any thread.</summary>
    public static DateTime DeviceTime => _past?.DeviceTime ?? _deviceTime();

    /// <summary>Takes the machine's clocks from the options, where they name any.</summary>
    public static void Start(HostOptions options)
    {
        if (options.Uptime is not null) _uptime = options.Uptime;
        if (options.DeviceTime is not null) _deviceTime = options.DeviceTime;
    }

    internal static void Advance(double seconds)
    {
        double counted = Math.Clamp(seconds, 0, LongestFrame);
        RealDelta = (float)counted;
        RealTime += counted;
        Delta = (float)(counted * Scale);
        Time += counted * Scale;
        Frame++;
    }

    /// <summary>Shows the machine's clocks as they were at some moment while something runs.</summary>
    internal static void InThePast((double Uptime, DateTime DeviceTime) moment, Action action)
    {
        _past = moment;
        action();
        _past = null;
    }

    internal static void Reset()
    {
        Time = 0;
        RealTime = 0;
        Delta = 0;
        RealDelta = 0;
        Scale = 1;
        Frame = 0;
        _uptime = SystemUptime.Read;
        _deviceTime = () => DateTime.UtcNow;
    }
}
