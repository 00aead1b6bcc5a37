namespace Velmora.Game;

/// <summary>Finds the managers of the vehicles; each may be missing.</summary>
public interface ITransportationManagers
{
    ITransportationManager? GetBerryTruckManager { get; }
    ITransportationManager? GetWarehouseLoaderManager { get; }
    ITransportationManager? GetWorkshopLoaderManager { get; }

    /// <summary>Those who are unlocked, without the workshop's.</summary>
    ITransportationManager[] GetActiveTransportationManagers { get; }

    string[] GetAllTransportationManagers { get; }
}
