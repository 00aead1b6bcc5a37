namespace Velmora.Game;

/// <summary>The saved values of the warehouse. Every city has its own, but for the chances of building materials.</summary>
internal sealed class WarehouseSaves(IDataBase db)
{
    private const string SnapshotKey = "warehouse.snapshot";
    private const string SuddenSaleKey = "warehouse.suddensale";
    private const string SkipTimeoutKey = "warehouse.ordersTimerSkipTimeout";

    public DbValue<WarehouseControllerSnapshot?> Snapshot { get; } = new(db, SnapshotKey, null, SaveType.CityDependent);

    public DbValue<GameTimestamp?> SuddenSaleEnd { get; } = new(db, SuddenSaleKey, null, SaveType.CityDependent);

    /// <summary>Until then no advert skips the wait for offers.</summary>
    public DbValue<GameTimestamp?> SkipTimeoutEnd { get; } = new(db, SkipTimeoutKey, null, SaveType.CityDependent);

    /// <summary>Waits that adverts have skipped in this sitting.</summary>
    public DbValue<int> AdCounter { get; } = new(db, "warehouse.rewardButton.adCounter", 0, SaveType.CityDependent);

    public DbValue<WorkshopDynamicWeights?> MaterialWeights { get; } = new(db, "workshop.dynamic.weights", new(), SaveType.CityIndependent);

    /// <summary>The city of an event begins with an empty warehouse.</summary>
    public void ResetCity(CityEventType city)
    {
        new DbValue<WarehouseControllerSnapshot?>(db, SnapshotKey, null, city).Reset();
        new DbValue<GameTimestamp?>(db, SuddenSaleKey, null, city).Reset();
        new DbValue<GameTimestamp?>(db, SkipTimeoutKey, null, city).Reset();
    }
}
