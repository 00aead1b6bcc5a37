namespace Velmora.Game;

/// <summary>Two managers join through orders: that of the loaders after so many pieces, that of the warehouse after so many claims.</summary>
internal sealed class ManagerUnlocks(IManager warehouseManager, ITransportationManagers fleetManagers, IManagersSaveOnUnlocked managers)
{
    public void CountSoldPiece() => managers.CountTowardsUnlock(fleetManagers.GetWarehouseLoaderManager);

    public void CountClaim() => managers.CountTowardsUnlock(warehouseManager);
}
