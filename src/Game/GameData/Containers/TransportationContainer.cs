namespace Velmora.Game;

/// <summary>The data of fleets.</summary>
public sealed class TransportationContainer : IPartialGameDataContainer
{
    public readonly StringKeyArray<LoadersData> Loaders = new([]);
    public readonly StringKeyArray<LoadersPriceData> LoadersPriceData = new([]);

    /// <summary>The rows of each fleet. Both fleets of trucks that leave the factory share one.</summary>
    private readonly Dictionary<TransportType, string> _loaderNames = new()
    {
        [TransportType.FieldToBoxesDepotTransport] = "BerryTruck",
        [TransportType.BoxesDepotToTankTransport] = "BoxinSyrup",
        [TransportType.TankToPitTransport] = "SyrupinStorage",
        [TransportType.PitToOvenTransport] = "StorageinFurnace",
        [TransportType.ProductToWarehouseTransport] = "FinishProductinStorage",
        [TransportType.WarehouseToWorkshopTransport] = "LoaderOrdersWorkshop",
        [TransportType.WarehouseToExitTransport] = "LoaderOrders",
        [TransportType.WarehouseExitTransport] = "OrdersTruck",
        [TransportType.WorkshopExitTransport] = "OrdersTruck",
    };

    public LoadersData GetData(TransportType type) => Loaders[_loaderNames[type]];

    /// <param name="type">The fleet.</param>
    /// <param name="count">Which vehicle of the fleet, from 1.</param>
    /// <param name="eventType">The city.</param>
    public double GetPrice(TransportType type, int count, CityEventType eventType) => LoadersPriceData[_loaderNames[type]].GetPrice(count, eventType);
}
