namespace Velmora.Game;

/// <summary>The depot for boxes of berries, between the fields and the tanks.</summary>
public interface IBoxesDepotStorages : IAddStorageBehaviour<BerryTruckView>, ITakeStorageBehaviour<TankStorageLoaderView>
{
    int TotalCapacity { get; }

    int TotalStoredItems { get; }

    /// <summary>The helicopter brings boxes; it takes away again those that find no room.</summary>
    /// <param name="callback">Called when it has flown off.</param>
    void FillStorages(int count, Action? callback);

    /// <summary>Gives the few boxes that an event city begins with.</summary>
    void FillStorageAtEventStart();
}
