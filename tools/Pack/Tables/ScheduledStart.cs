namespace Velmora.Pack;

/// <summary>A line of the schedule: something starts on a day, and then again and again.</summary>
internal sealed class ScheduledStart
{
    /// <summary>A city event, or the number of an offer of the week.</summary>
    public string Name { get; init; } = "";

    public DateTime First { get; init; }

    public int EveryDays { get; init; }

    public int Times { get; init; }

    public IEnumerable<DateTime> Dates => Enumerable.Range(0, Times).Select(time => First.AddDays(time * EveryDays));
}
