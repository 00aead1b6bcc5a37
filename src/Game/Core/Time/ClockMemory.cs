namespace Velmora.Game;

/// <summary>
/// Remembers when the game clock leapt ahead, and when it was set back. While no time server answers, it follows the device's own, which may
/// be weeks ahead in one start and right in the next. What was noted meanwhile must not lock anything up for as long as the clock was wrong.
/// </summary>
/// <param name="latest">The last reading of the last run.</param>
/// <param name="leaps">The latest comes last.</param>
public sealed class ClockMemory(GameTimestamp? latest, List<ClockLeap> leaps)
{
    /// <summary>Ticks by which clocks may differ without one of them being wrong.</summary>
    private const long Tolerance = 5 * TimeSpan.TicksPerMinute;

    /// <summary>So many ticks after a leap it is believed, and nothing that was noted then is still to come.</summary>
    private const long LongestDoubt = 30 * TimeSpan.TicksPerDay;

    private GameTimestamp? _latest = latest;

    public List<ClockLeap> Leaps => leaps;

    /// <summary>Where the clock stood when it had last been set back.</summary>
    public GameTimestamp? SetBackTo { get; set; }

    /// <summary>Goes on with what one clock alone has told: the device's when a run begins, or that of a server which contradicts it.</summary>
    public void Hear(GameTimestamp now)
    {
        if (_latest is { } last) Leap(last.NetworkTime, now.NetworkTime);
        Follow(now);
    }

    /// <summary>The next reading; it is returned with the leap to which it may owe its date.</summary>
    public GameTimestamp Follow(GameTimestamp now)
    {
        if (_latest is not { } last || now.NetworkTime < last.NetworkTime - Tolerance) SetBack(now);
        else if (now.NetworkTime > last.NetworkTime) _latest = now;
        return now with { Leap = leaps.FindLast(static leap => leap.TakenBackTo is null).To };
    }

    /// <summary>The time has passed indeed.</summary>
    public void BelieveLeaps() => leaps.RemoveAll(static leap => leap.TakenBackTo is null);

    /// <summary>
    /// The network time of a moment as it counts now. One that was noted by a clock which was ahead keeps its distance from then, and that counts
    /// from when the clock was set right. So does one that was noted later than it is now, for as long as it is so: then either clock may be wrong.
    /// </summary>
    public long Correct(GameTimestamp moment)
    {
        long distance = moment.TargetOSStartTime - moment.OSStartCreationTime, noted = moment.NetworkTime - distance;
        foreach (var leap in leaps)
            if (leap.To == moment.Leap) noted = leap.TakenBackTo ?? noted;
        if (SetBackTo is { } back && noted > _latest!.Value.NetworkTime + Tolerance) noted = back.NetworkTime;
        return noted + distance;
    }

    /// <inheritdoc cref="GameTimestamp.WithGrace"/>
    public GameTimestamp Spare(GameTimestamp end)
    {
        long time = Correct(end);
        foreach (var leap in leaps)
        {
            bool isLeaptOver = leap is { IsLong: true, TakenBackTo: null } && leap.From < time && time <= leap.To;
            if (isLeaptOver) return end.AddTicks(leap.To + TimeSpan.TicksPerDay - time);
        }
        return end;
    }

    /// <summary>A short leap, such as a night, is forgotten with the next one.</summary>
    private void Leap(long from, long to)
    {
        if (to - from < TimeSpan.TicksPerHour) return;
        leaps.RemoveAll(leap => from - leap.To > LongestDoubt || leap is { IsLong: false, TakenBackTo: null });
        leaps.Add(new(from, to));
    }

    /// <summary>A clock that is set back into a leap had been ahead since then. Any other may as well be behind now.</summary>
    private void SetBack(GameTimestamp now)
    {
        _latest = SetBackTo = now;
        long time = now.NetworkTime;
        var wrong = leaps.Find(leap => leap.TakenBackTo is null && leap.From - Tolerance <= time && time < leap.To);
        if (wrong == default) return;
        for (int i = 0; i < leaps.Count; i++)
            if (time < leaps[i].To && time < (leaps[i].TakenBackTo ?? long.MaxValue)) leaps[i] = leaps[i] with { TakenBackTo = time };
        Leap(wrong.From, time);
    }
}
