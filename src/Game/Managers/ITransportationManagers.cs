namespace Velmora.Game;

/// <summary>Finds the managers of the vehicles; each may be missing.</summary>
public interface ITransportationManagers
{
    ITransportationManager? GetBerryTruckManager { get; }

    ITransportationManager? GetWarehouseLoaderManager { get; }

    ITransportationManager? GetWorkshopLoaderManager { get; }
}
