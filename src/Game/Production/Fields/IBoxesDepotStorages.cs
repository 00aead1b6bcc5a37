namespace Velmora.Game;

/// <summary>The depot for boxes of berries, between the fields and the tanks.</summary>
public interface IBoxesDepotStorages : IAddStorageBehaviour<BerryTruckView>, ITakeStorageBehaviour<TankStorageLoaderView>;
