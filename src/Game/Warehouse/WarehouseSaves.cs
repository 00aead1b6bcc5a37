namespace Velmora.Game;

/// <summary>The saved values of the warehouse. Every city has its own, but for the chances of building materials.</summary>
internal sealed class WarehouseSaves(IDataBase db)
{
    public DbValue<WarehouseControllerSnapshot?> Snapshot { get; } = new(db, "warehouse.snapshot", null, SaveType.CityDependent);

    public DbValue<GameTimestamp?> SuddenSaleEnd { get; } = new(db, "warehouse.suddensale", null, SaveType.CityDependent);

    /// <summary>Until then no advert skips the wait for offers.</summary>
    public DbValue<GameTimestamp?> SkipTimeoutEnd { get; } = new(db, "warehouse.ordersTimerSkipTimeout", null, SaveType.CityDependent);

    /// <summary>Waits that adverts have skipped in this sitting.</summary>
    public DbValue<int> AdCounter { get; } = new(db, "warehouse.rewardButton.adCounter", 0, SaveType.CityDependent);

    public DbValue<WorkshopDynamicWeights?> MaterialWeights { get; } = new(db, "workshop.dynamic.weights", new(), SaveType.CityIndependent);

    /// <summary>The city of an event begins with an empty warehouse.</summary>
    public void ResetCity(CityEventType city)
    {
        Snapshot.SaveIn(city, null);
        SuddenSaleEnd.SaveIn(city, null);
        SkipTimeoutEnd.SaveIn(city, null);
    }
}
