/*
 * Sets up the fleet between tanks and pit on top of the shared fleet logic, and lets a sudden sale
 * speed it up besides the boosters of the whole game.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Carries capsules from the tanks to the pit.</summary>
public sealed class TankToPitLoaderController : TransportsController, ITransportsController
{
    [Inject] private ISyrupTankStorages _syrupStorage = null!;
    [Inject] private IPitStorage _pitStorage = null!;
    [Inject] private ISuddenSale _suddenSale = null!;
    [Inject] private IGetTankLoaderView _getTankLoaderView = null!;
    [Inject] private IGetPath _getPath = null!;

    /// <summary>
    /// The base Speed multiplies by this, so the sale stacks with the game's booster: 2 from the
    /// booster and 2 from the sale make 4, before level and office are counted.
    /// </summary>
    protected override float Boost => base.Boost * (_suddenSale.IsSuddenSaleActive ? 2 : 1);

    public override float Speed => base.Speed * PlayerOfficeMod;

    public override TransportType Type => TransportType.TankToPitTransport;

    protected override string SnapshotKey => "capsule_loader.snapshots";

    protected override RoadPath? FindPath() => _getPath.GetTankToPitPath();

    protected override SceneObject? FindTemplate() => _getTankLoaderView.GetTankLoaderView();

    protected override TransportStateMachine CreateStateMachine(TransportController vehicle) =>
        new TankToPitLoaderStateManager(vehicle, _syrupStorage, _pitStorage);
}
