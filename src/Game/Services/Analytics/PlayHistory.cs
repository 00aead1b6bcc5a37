/*
 * Keeps the session number, the time of the first start and the names of events already sent as
 * three saved values; WasSent asks whether a name is among them, and NoteSent adds it.
 */
namespace Velmora.Game;

/// <summary>What the reports remember of an installation, in all cities alike. Every change is saved at once.</summary>
internal sealed class PlayHistory(IDataBase db)
{
    public const string FirstStartKey = "analytics.first.start.time";

    private readonly DbValue<AnalyticsSnapshot> _snapshot = new(db, "analytics.snapshot", new AnalyticsSnapshot(), SaveType.CityIndependent);
    private readonly DbValue<int> _currentSession = new(db, "analytics.session.number", 0, SaveType.CityIndependent);
    private readonly DbValue<GameTimestamp?> _firstStartTime = new(db, FirstStartKey, null, SaveType.CityIndependent);

    public int SessionNumber { get => _currentSession.Value; set => _currentSession.Save(value); }

    public GameTimestamp? FirstStart { get => _firstStartTime.Value; set => _firstStartTime.Save(value); }

    /// <summary>
    /// Null until a first start is set, which is not the same as 0 minutes.
    /// </summary>
    public long? MinutesFromStart => FirstStart?.MinutesUntil(GameTime.Now);

    public bool WasSent(string name) => _snapshot.Value.IsEventSent(name);

    public void NoteSent(string name)
    {
        if (WasSent(name)) return;
        (_snapshot.Value.SentEvents ??= []).Add(name);
        // The name went into the list in place, which alone saves nothing.
        _snapshot.Save();
    }
}
