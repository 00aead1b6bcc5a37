/*
 * Stands in for an attribution service without any waiting: its tasks are already complete, and
 * the origin is whatever Origin was set to. Track and TrackAdRevenue write to Record if there is
 * one, and Track also raises Tracked, with or without a record.
 */
namespace Velmora.Game;

/// <summary>Sends nothing, but keeps a record for testers. They choose where the player came from.</summary>
public sealed class LocalAttribution : IAttribution
{
    private readonly Dictionary<string, string> _session = [];

    /// <summary>For tests, which like to know.</summary>
    public event Action<AttributionEvent>? Tracked;

    public Attribution? Origin { get; init; } = new("Organic", "");

    public EventFile? Record { get; init; }

    /// <summary>
    /// This is a view of the live dictionary, so it changes with every later call that adds or
    /// removes a parameter.
    /// </summary>
    public IReadOnlyDictionary<string, string> SessionParameters => _session;

    public void Start(AttributionOptions options, Action? onChanged) { }

    public void ShareData(DataSharing sharing) { }

    public Task<Attribution?> GetAttribution() => Task.FromResult(Origin);

    public Task<string> GetAdvertisingId() => Task.FromResult("");

    /// <summary>
    /// A name that is already there gets the new value.
    /// </summary>
    public void AddSessionParameter(string name, string value) => _session[name] = value;

    public void RemoveSessionParameter(string name) => _session.Remove(name);

    public void RemoveSessionParameters() => _session.Clear();

    public void Track(AttributionEvent sent)
    {
        (string, object)[] revenue = sent.Revenue is var (amount, currency) ? [("revenue", amount), ("currency", currency)] : [];
        // The session values are read at this moment, so later changes do not touch what was
        // recorded. A name used by both the event and the session is listed twice, and an event
        // without revenue simply lacks those two entries.
        Record?.Add(AttributionEvents.NameOfToken(sent.Token), [("token", sent.Token), .. Parts(sent), .. revenue, .. Parts(_session)]);
        Tracked?.Invoke(sent);
    }

    public void TrackAdRevenue(string source, AdRevenue paid, string currency) => Record?.Add("ad revenue",
        [
            ("source", source), ("revenue", paid.Revenue), ("currency", currency), ("network", paid.Network), ("unit", paid.Unit),
            ("placement", paid.Placement),
        ]);

    private static IEnumerable<(string, object)> Parts(Dictionary<string, string> values) =>
        values.Select(static part => (part.Key, (object)part.Value));
}
