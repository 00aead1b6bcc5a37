namespace Velmora.Game;

/// <summary>All that is saved of city events: the record of each, and the counts that outlast them.</summary>
public sealed class EventRecords(IDataBase db)
{
    /// <summary>Of several events in one state, the first in this order counts.</summary>
    public static IReadOnlyList<CityEventType> Cities { get; } = [CityEventType.Space, CityEventType.Sky, CityEventType.Asia, CityEventType.Water];

    public CityEvent[] Events { get; } = [.. Cities.Select(city => new CityEvent(db, city))];

    public DbValue<EventSnapshots> Offers { get; } = new(db, "eventsOfferSnapshot", new EventSnapshots(), SaveType.CityIndependent);

    /// <summary>A tester has set the dates, and the schedule leaves them alone.</summary>
    public DbValue<bool> HasForcedTimes { get; } = new(db, "cityEventsController.cheatSettings", false, SaveType.CityIndependent);

    public DbValue<CityEventType> ForcedEvent { get; } = City(db, "cityEventsController.cheatSettings.eventType");

    public DbValue<CityEventType> LastSavedCity { get; } = City(db, "cityEventController.lastSavedCity");

    public DbValue<CityEventType> LastCompleted { get; } = City(db, "cityEventController.lastCompletedEvent");

    public DbValue<int> WatchedAdverts { get; } = new(db, "cityEventsController.rewardedAdsCount", 0, SaveType.CityIndependent);

    public DbValue<int> EventNumber { get; } = new(db, "cityEventsController.eventNumber", 0, SaveType.CityIndependent);

    public int FinishedEvents => Offers.Value.FinishedEvents;

    /// <summary>The event that the factory tells of.</summary>
    public CityEvent? Pending => First(CityEventState.Available) ?? First(CityEventState.Running) ?? First(CityEventState.Completed);

    /// <summary>Null for the factory.</summary>
    public CityEvent? this[CityEventType city] => city == CityEventType.None ? null : Events[city - CityEventType.Space];

    public CityEvent? First(CityEventState state)
    {
        foreach (var cityEvent in Events)
            if (cityEvent.State == state) return cityEvent;
        return null;
    }

    public void CountFinished(CityEventType city)
    {
        Offers.Value.FinishedEvents++;
        Offers.Save();
        LastCompleted.Save(city);
    }

    private static DbValue<CityEventType> City(IDataBase db, string key) => new(db, key, CityEventType.None, SaveType.CityIndependent);
}
