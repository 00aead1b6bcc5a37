namespace Velmora.Game;

/// <summary>Carries boxes from the depot to the tanks.</summary>
[Pending]
public sealed class TankStorageLoaderController : TransportsController, ISyrupTankStoragesLoader;
