/*
 * Fills in the shared fleet logic for the loaders between depot and tanks; creating, saving and
 * upgrading vehicles is left to the base class.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Carries boxes from the depot to the tanks.</summary>
public sealed class TankStorageLoaderController : TransportsController, ISyrupTankStoragesLoader
{
    [Inject] private ISyrupTankStorages _tankStorage = null!;
    [Inject] private IBoxesDepotStorages _transportStorage = null!;
    [Inject] private IGetTankStorageLoaderView _storageLoader = null!;
    [Inject] private IGetPath _getPath = null!;

    /// <summary>
    /// Vehicles hold a copy of this value, handed over by SetData, so a changed office effect
    /// reaches them with the next UpdateAllTransport.
    /// </summary>
    public override float Speed => base.Speed * PlayerOfficeMod;

    public override TransportType Type => TransportType.BoxesDepotToTankTransport;

    /// <summary>
    /// With another key a saved fleet is not found, and Load starts again at level 1 with one
    /// vehicle.
    /// </summary>
    protected override string SnapshotKey => "tank_loader.snapshots";

    protected override RoadPath? FindPath() => _getPath.GetTankStorageLoaderPath();

    protected override SceneObject? FindTemplate() => _storageLoader.GetTankStorageLoaderView();

    protected override TransportStateMachine CreateStateMachine(TransportController vehicle) =>
        new TankStorageLoaderStateMachine(vehicle, _transportStorage, _tankStorage);
}
