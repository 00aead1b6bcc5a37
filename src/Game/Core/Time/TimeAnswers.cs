namespace Velmora.Game;

/// <summary>
/// Chooses among the answers of several time servers. One that lies days off the device's clock counts only when another server agrees, or
/// when there is no better one: either of the two may be wrong.
/// </summary>
internal sealed class TimeAnswers(DateTime deviceTime)
{
    /// <summary>An earlier year comes from a server that does not know the time.</summary>
    private const int FirstCredibleYear = 2023;

    private readonly List<DateTime> _known = [deviceTime];

    /// <summary>Null while there is none.</summary>
    public DateTime? Best { get; private set; }

    /// <summary>Two have told the best one, so no other server needs to be asked.</summary>
    public bool IsConfirmed { get; private set; }

    public void Add(DateTime time)
    {
        if (time.Year < FirstCredibleYear) return;
        IsConfirmed = _known.Exists(other => (time - other).Duration() < TimeSpan.FromDays(1));
        _known.Add(time);
        Best = IsConfirmed ? time : Best ?? time;
    }
}
