using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// A moment on three clocks: network time, the machine's uptime and the device's own clock. Two moments are compared by the best clock
/// that both know. All values are ticks of 100 ns. Equal are those of one network time.
/// </summary>
public readonly struct GameTimestamp : IEquatable<GameTimestamp>
{
    /// <summary>Stamps made within so much uptime of each other belong to the same run of the machine.</summary>
    private const long CpuTicksDelta = 10_000 * TimeSpan.TicksPerSecond;

    public GameTimestamp(long targetOSStartTime, long targetLocalOSTime, long networkTime, bool isNetworkTimeSynced)
    {
        OSStartCreationTime = OSTime.Ticks;
        LocalOSCreationTime = Clock.DeviceTime.Ticks;
        (TargetOSStartTime, TargetLocalOSTime) = (targetOSStartTime, targetLocalOSTime);
        (NetworkTime, IsNetworkTimeSynced) = (networkTime, isNetworkTimeSynced);
    }

    /// <summary>Uptime when the stamp was made.</summary>
    public long OSStartCreationTime { get; init; }

    /// <summary>The moment as uptime.</summary>
    public long TargetOSStartTime { get; init; }

    /// <summary>The device's clock when the stamp was made, in UTC.</summary>
    public long LocalOSCreationTime { get; init; }

    /// <summary>The moment on the device's clock, in UTC.</summary>
    public long TargetLocalOSTime { get; init; }

    /// <summary>The moment on the network's clock, in UTC.</summary>
    public long NetworkTime { get; init; }

    /// <summary>A time server had answered when the stamp was made.</summary>
    public bool IsNetworkTimeSynced { get; init; }

    /// <summary>The <see cref="ClockLeap.To"/> of a leap by which the clock may have been ahead when the stamp was made; 0 for none.</summary>
    public long Leap { get; init; }

    /// <summary>A moment that is saved as ticks of the network's clock alone.</summary>
    /// <param name="noted">When it was saved, or a moment before.</param>
    public static GameTimestamp At(long networkTime, long noted)
    {
        var moment = GameTime.Now.ShiftTo(new DateTime(Math.Clamp(networkTime, 0, DateTime.MaxValue.Ticks)));
        return moment with { OSStartCreationTime = moment.TargetOSStartTime - (moment.NetworkTime - noted) };
    }

    // ---------- other moments ----------

    /// <summary>It counts as noted when the first one was.</summary>
    public GameTimestamp AddTicks(long ticks) => this with
    {
        TargetOSStartTime = TargetOSStartTime + ticks,
        TargetLocalOSTime = TargetLocalOSTime + ticks,
        NetworkTime = NetworkTime + ticks,
    };

    public GameTimestamp AddSeconds(float seconds) => AddTicks((long)(seconds * TimeSpan.TicksPerSecond));

    public GameTimestamp AddMinutes(float minutes) => AddTicks((long)(minutes * TimeSpan.TicksPerMinute));

    public GameTimestamp AddHours(float hours) => AddTicks((long)(hours * TimeSpan.TicksPerHour));

    public GameTimestamp SubtractSeconds(float seconds) => AddSeconds(-seconds);

    public GameTimestamp SubtractMinutes(float minutes) => AddMinutes(-minutes);

    public GameTimestamp SubtractHours(float hours) => AddHours(-hours);

    /// <summary>The moment whose network time is the given one; the other clocks move along.</summary>
    public GameTimestamp ShiftTo(DateTime target) => AddTicks(target.Ticks - NetworkTime);

    /// <summary>
    /// For an end that takes something from the player for good. One that the clock has leapt over, while only the device told the time, comes a
    /// day later, unless the clock is set right before.
    /// </summary>
    public GameTimestamp WithGrace() => GameTime.Memory?.Spare(this) ?? this;

    /// <summary>This moment, but never more than so many seconds from now.</summary>
    public GameTimestamp ClampFromNow(long maxSeconds)
    {
        var now = GameTime.Now;
        return now.SecondsUntil(this) > maxSeconds ? now.AddSeconds(maxSeconds) : this;
    }

    // ---------- what lies between; positive when the other moment is later, cut to whole units ----------

    public long TicksUntil(GameTimestamp other) => IsNetworkTimeSynced && other.IsNetworkTimeSynced
        ? other.PresentTime - PresentTime
        : ComparableTicksUntil(other) ?? other.TargetLocalOSTime - TargetLocalOSTime;

    public long SecondsUntil(GameTimestamp other) => TicksUntil(other) / TimeSpan.TicksPerSecond;

    public long MinutesUntil(GameTimestamp other) => TicksUntil(other) / TimeSpan.TicksPerMinute;

    public long HoursUntil(GameTimestamp other) => TicksUntil(other) / TimeSpan.TicksPerHour;

    public bool IsBefore(GameTimestamp other) => TicksUntil(other) > 0;

    public bool IsAfter(GameTimestamp other) => other.IsBefore(this);

    // ---------- the same without trust in the device's clock: what cannot be compared lies five minutes ahead ----------

    public long TicksUntilOrConst(GameTimestamp other) => ComparableTicksUntil(other) ?? GameTime.CpuTime * TimeSpan.TicksPerMinute;

    public long MinutesUntilOrConst(GameTimestamp other) => TicksUntilOrConst(other) / TimeSpan.TicksPerMinute;

    public bool IsBeforeOrConst(GameTimestamp other) => TicksUntilOrConst(other) > 0;

    // ---------- network time alone ----------

    public static bool operator ==(GameTimestamp left, GameTimestamp right) => left.NetworkTime == right.NetworkTime;

    public static bool operator !=(GameTimestamp left, GameTimestamp right) => left.NetworkTime != right.NetworkTime;

    public bool Equals(GameTimestamp other) => this == other;

    public override bool Equals(object? obj) => obj is GameTimestamp other && this == other;

    public override int GetHashCode() => NetworkTime.GetHashCode();

    public DateTime ToDateTime() => new(NetworkTime);

    /// <summary>Its date does not count as it stands, because a clock that was ahead has noted it.</summary>
    public bool IsByWrongClock => PresentTime != NetworkTime;

    /// <summary>The date that lies as far from today as the moment now does, even if it was noted by a wrong clock.</summary>
    public DateTime ToPresentDateTime() => new(PresentTime);

    /// <summary>Both fall on the same day.</summary>
    public bool CompareToDateTime(DateTime date) => ToDateTime().Date == date.Date;

    // ---------- for people who look for faults ----------

    public string ShortString => $"GameTimestamp (\"{NetworkText}\"net)";

    public override string ToString() =>
        $"GameTimestamp (\"{NetworkText}\"net/\"{new DateTime(TargetLocalOSTime)}\"loc/\"{UptimeText(TargetOSStartTime)}\"cpu"
        + $", created at: \"{new DateTime(LocalOSCreationTime)}\"loc/\"{UptimeText(OSStartCreationTime)}\"cpu)";

    private string NetworkText => IsNetworkTimeSynced ? ToDateTime().ToString() : "---";

    private static string UptimeText(long ticks) => new TimeSpan(ticks).ToString(@"dd\d\ hh\:mm\:ss");

    private long PresentTime => GameTime.Memory?.Correct(this) ?? NetworkTime;

    /// <summary>By network time or else by uptime; null when the two stamps share neither.</summary>
    private long? ComparableTicksUntil(GameTimestamp other)
    {
        if (IsNetworkTimeSynced && other.IsNetworkTimeSynced) return other.NetworkTime - NetworkTime;
        bool sameRun = Math.Abs(other.OSStartCreationTime - OSStartCreationTime) < CpuTicksDelta;
        return sameRun ? other.TargetOSStartTime - TargetOSStartTime : null;
    }
}
