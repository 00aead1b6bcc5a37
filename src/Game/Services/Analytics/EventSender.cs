using System.Globalization;

namespace Velmora.Game;

/// <summary>
/// Decides whether an event goes out, and when. One that a gate holds back is not noted, so it may go another time; one that is blocked
/// for this player is noted as sent. A parameter without a value is left out.
/// </summary>
internal sealed class EventSender(PlayHistory history, IBlockedAdjustTokens blocked, IPayer payer, ICityEvents cityEvents)
{
    private readonly Queue<AttributionEvent> _delayedEvents = new();
    private bool _lateInitWas;

    public void SendAdjustEvent(string name, params ReadOnlySpan<(string Name, object? Value)> parameters)
    {
        if (string.IsNullOrEmpty(name) || !AttributionEvents.Table.TryGetValue(name, out var row)) return;
        if (cityEvents.InEventCity && AttributionEvents.IgnoreInEvents.Contains(name)) return;
        if (row.Once && history.WasSent(name)) return;
        if (ComesTooEarly(name)) return;

        var built = Build(name, parameters);
        if (_lateInitWas) Track(built);
        else _delayedEvents.Enqueue(built);
    }

    /// <summary>A purchase passes no gate and never waits.</summary>
    public void SendPurchase(double revenue, string currencyCode, params ReadOnlySpan<(string Name, object? Value)> parameters)
    {
        var built = Build("purchase", parameters);
        built.Revenue = (revenue, currencyCode);
        Track(built);
    }

    /// <summary>The scene has started: what has waited goes out, and nothing waits any more.</summary>
    public void ReleaseDelayed()
    {
        _lateInitWas = true;
        Log.EmptyTraceLog($"ANALYTICS LATE INIT COMPLETED. DELAYED EVENTS COUNT IS {_delayedEvents.Count}");
        while (_delayedEvents.TryDequeue(out var delayed)) Track(delayed);
    }

    private bool ComesTooEarly(string name) =>
        AttributionEvents.EventExtraCheck.TryGetValue(name, out var least)
        && !payer.IsPayer
        && history.MinutesFromStart is { } minutes
        && (history.SessionNumber <= least.Sessions || minutes <= least.Minutes);

    private AttributionEvent Build(string name, ReadOnlySpan<(string Name, object? Value)> parameters)
    {
        history.NoteSent(name);
        var built = new AttributionEvent(AttributionEvents.Table[name].Token);
        foreach (var (parameter, value) in parameters)
            if (value is not null) built[parameter] = Convert.ToString(value, CultureInfo.InvariantCulture)!;
        return built;
    }

    private void Track(AttributionEvent built)
    {
        if (blocked.GetBlockedTokens().Contains(built.Token)) return;
        EventJournal.Write(built);
        Platform.Attribution.Track(built);
    }
}
