namespace Velmora.Game;

/// <summary>
/// Remembers when the game clock was set back, and when it leapt ahead. While no time server answers, it follows the device's own, which may
/// be weeks ahead in one start and right in the next. What was noted meanwhile must not lock anything up for as long as the clock was wrong.
/// </summary>
/// <param name="latest">The last reading of the last run.</param>
public sealed class ClockMemory(GameTimestamp? latest)
{
    /// <summary>Ticks by which clocks may differ without one of them being wrong.</summary>
    private const long Tolerance = 5 * TimeSpan.TicksPerMinute;

    private GameTimestamp? _latest = latest;

    /// <summary>Where the clock stood when it had last been set back.</summary>
    public GameTimestamp? SetBackTo { get; set; }

    /// <summary>The last time that the device's clock alone told of an absence of more than a day: from here, and to <see cref="LeapTo"/>.</summary>
    public GameTimestamp? LeapFrom { get; set; }

    /// <inheritdoc cref="LeapFrom"/>
    public GameTimestamp? LeapTo { get; set; }

    /// <summary>The first reading of a run.</summary>
    public void Begin(GameTimestamp now)
    {
        if (_latest is { } last && now.NetworkTime - last.NetworkTime > TimeSpan.TicksPerDay) (LeapFrom, LeapTo) = (last, now);
        Follow(now);
    }

    public void Follow(GameTimestamp now)
    {
        if (_latest is { } last && now.NetworkTime >= last.NetworkTime - Tolerance)
        {
            if (now.NetworkTime > last.NetworkTime) _latest = now;
            return;
        }
        _latest = SetBackTo = now;
        BelieveLeap();
    }

    /// <summary>Nobody doubts any more that the time has passed.</summary>
    public void BelieveLeap() => LeapFrom = LeapTo = null;

    /// <summary>
    /// The network time of a moment as it counts now. One that was noted later than it is now dates from a clock that was ahead: it keeps its
    /// distance from when it was noted, and that counts from when the clock was set back.
    /// </summary>
    public long Correct(GameTimestamp moment)
    {
        long distance = moment.TargetOSStartTime - moment.OSStartCreationTime, noted = moment.NetworkTime - distance;
        return SetBackTo is { } back && noted > _latest!.Value.NetworkTime + Tolerance ? back.NetworkTime + distance : moment.NetworkTime;
    }

    /// <inheritdoc cref="GameTimestamp.WithGrace"/>
    public GameTimestamp Spare(GameTimestamp end)
    {
        if (LeapFrom is not { } from || LeapTo is not { } to) return end;
        bool isLeaptOver = end.NetworkTime > from.NetworkTime && end.NetworkTime <= to.NetworkTime;
        return isLeaptOver ? to.AddTicks(TimeSpan.TicksPerDay) : end;
    }
}
