namespace Velmora.Game;

/// <summary>Finds the roads of each fleet; null where the city has none.</summary>
public interface IGetPath
{
    RoadPath? GetTransportPath();

    RoadPath? GetTankStorageLoaderPath();

    RoadPath? GetTankToPitPath();

    RoadPath? GetOvenToStoragePath();

    /// <param name="locationTier">The warehouse moves as the factory grows.</param>
    RoadPath? GetWarehouseLoaderPath(int locationTier);

    RoadPath? GetOrderLoaderPath();

    RoadPath? GetOrderTruckPath();

    RoadPath? GetWorkshopLoaderPath();

    RoadPath? GetWorkshopTruckPath();
}
