namespace Velmora.Game;

/// <summary>The tanks as places to bring boxes to and to fetch capsules from; each tank is a zone.</summary>
public interface ISyrupTankStorages : IAddStorageBehaviour<TankStorageLoaderView>, ITakeStorageBehaviour<TankToPitLoaderView>;
