using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The game clock: a network time carried on by the machine's uptime, so that nothing moves when the device's date is changed.</summary>
public static class GameTime
{
    /// <summary>Minutes that are taken to lie between two moments which cannot be compared.</summary>
    public const int CpuTime = 5;

    /// <summary>Seconds after a success before the servers are asked again.</summary>
    private const long MinTimeSyncDelay = 15;

    /// <summary>Seconds by which an answer that took long can mislead the clock until the next one.</summary>
    private const long LargestCorrection = 5;

    /// <summary>A moment of the network's clock and the uptime that belongs to it; the device's own clock until a server has answered.</summary>
    private static (DateTime Network, long Uptime)? _networkTimeInfo;

    private static GameTimestamp? _cachedNow;

    /// <summary>Two clocks have agreed on the time.</summary>
    private static bool _isCertain;

    static GameTime() => Host.AddReset(nameof(GameTime), static () =>
    {
        (_networkTimeInfo, _cachedNow, Memory) = (null, null, null);
        TimeSynced = _isCertain = false;
    });

    /// <summary>A time server has answered since the start.</summary>
    public static bool TimeSynced { get; private set; }

    /// <summary>Null until there is a save.</summary>
    public static ClockMemory? Memory { get; private set; }

    /// <summary>The same value throughout a frame. While testers move days, it follows the device's clock.</summary>
    public static GameTimestamp Now
    {
        get
        {
            var now = _cachedNow ?? Cache();
            return DayChecker.Cheat ? now.ShiftTo(Clock.DeviceTime) : now;
        }
    }

    /// <summary>
    /// Ticks since an earlier moment. One that cannot be compared, or that seems to be still to come, counts as a few minutes ago;
    /// one that lies ahead only because the clock was set right since then counts as now.
    /// </summary>
    public static long TicksSince(GameTimestamp earlier)
    {
        long ticksAhead = Now.TicksUntilOrConst(earlier);
        if (ticksAhead <= 0) return earlier.TicksUntil(Now);
        return ticksAhead < LargestCorrection * TimeSpan.TicksPerSecond ? 0 : CpuTime * TimeSpan.TicksPerMinute;
    }

    /// <summary>Reads the clocks; called before the ticks of every frame and every physics step.</summary>
    public static GameTimestamp Cache()
    {
        var now = Read();
        now = Memory?.Follow(now) ?? now;
        _cachedNow = now;
        return now;
    }

    /// <summary>Goes on from what an earlier run has left.</summary>
    public static void Remember(ClockMemory memory)
    {
        Memory = memory;
        TellMemory();
        Cache();
    }

    /// <summary>
    /// Asks the time servers, for at most so many seconds. Then, in a later frame, calls back, whatever came of it; at once when there is
    /// no need or no way to ask.
    /// </summary>
    public static async void TrySyncTime(float syncTimeLimit, Action? onSync = null)
    {
        long start = OSTime.Ticks;
        if (!Platform.Network.IsReachable || (TimeSynced && SecondsSinceSync(start) < MinTimeSyncDelay))
        {
            onSync?.Invoke();
            return;
        }

        int singleTimeout = Math.Max((int)(syncTimeLimit / 3 * 1000), 1000);
        var query = NTPUtilities.GetNtpNow(singleTimeout);
        try
        {
            bool inTime = await Task.WhenAny(query, Host.Delay((int)(syncTimeLimit * 1000))) == query;
            if (!inTime) NTPUtilities.ShutdownSocket();
            Adopt(inTime ? await query : new NetworkTimeAnswer(NetworkTimeStatus.SocketException, default, start));
        }
        finally
        {
            onSync?.Invoke();
        }
    }

    private static GameTimestamp Read()
    {
        long uptime = OSTime.Ticks;
        var (network, since) = _networkTimeInfo ??= (Clock.DeviceTime, uptime);
        return new GameTimestamp(uptime, Clock.DeviceTime.Ticks, network.Ticks + uptime - since, TimeSynced);
    }

    private static void TellMemory()
    {
        Memory?.Hear(Read());
        if (_isCertain) Memory?.BelieveLeaps();
    }

    private static long SecondsSinceSync(long uptime) => (uptime - _networkTimeInfo!.Value.Uptime) / TimeSpan.TicksPerSecond;

    /// <summary>Once two clocks have agreed, a single one that contradicts them does not count.</summary>
    private static void Adopt(NetworkTimeAnswer answer)
    {
        if (answer.IsGuess && _isCertain) return;
        if (answer.Status == NetworkTimeStatus.Success)
        {
            Log.EmptyTraceLog($"Time synchronized to {answer.Time} UTC / {answer.Time.ToLocalTime()} local");
            _networkTimeInfo = (answer.Time, answer.Asked);
            TimeSynced = true;
            _isCertain = !answer.IsGuess;
            TellMemory();
        }
        else if (!TimeSynced)
        {
            Log.EmptyTraceLog($"Error synchronizing time: {answer.Status} {answer.Time:d}");
        }
    }
}
