/*
 * Gives the shared fleet logic what is particular to the vehicles that feed the ovens: road,
 * model, save key, speed and state machine. Init asks for the road and then the model, and without
 * either the fleet stays empty.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Carries capsules from the pit to the ovens.</summary>
public sealed class OvenLoaderController : TransportsController, ICapsuleStorageLoader
{
    [Inject] private IPitStorage _capsuleStorage = null!;
    [Inject] private IOven _oven = null!;
    [Inject] private IGetPath _getPath = null!;
    [Inject] private IGetCapsuleStorageLoaderView _storageLoader = null!;

    public override float Speed => base.Speed * PlayerOfficeMod;

    public override TransportType Type => TransportType.PitToOvenTransport;

    protected override string SnapshotKey => "oven_loader.snapshots";

    /// <summary>
    /// Holds for the first vehicle too, as Load adds it through AddTransport: a new fleet is saved
    /// at once.
    /// </summary>
    protected override bool SavesNewVehicles => true;

    protected override RoadPath? FindPath() => _getPath.GetOvenToStoragePath();

    protected override SceneObject? FindTemplate() => _storageLoader.GetStorageLoaderView();

    protected override TransportStateMachine CreateStateMachine(TransportController vehicle) =>
        new OvenLoaderStateMachine(vehicle, _capsuleStorage, _oven);
}
