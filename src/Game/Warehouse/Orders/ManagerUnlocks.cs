namespace Velmora.Game;

/// <summary>Two managers join through orders: that of the loaders after so many pieces, that of the warehouse after so many claims.</summary>
internal sealed class ManagerUnlocks(
    IManager warehouseManager, ITransportationManagers fleetManagers, IManagersSaveOnUnlocked saver, IAnalyticsController analytics)
{
    public void CountSoldPiece() => Count(fleetManagers.GetWarehouseLoaderManager);

    public void CountClaim() => Count(warehouseManager);

    private void Count(IManager? manager)
    {
        if (manager is null || manager.IsUnlocked) return;
        manager.IncrementUnlockCondition();
        if (!manager.IsUnlocked) return;
        saver.SaveOnUnlocked();
        if (manager.Level > 0) analytics.OnManagerAction(manager.ID, manager.AnalyticsId, manager.Level);
    }
}
