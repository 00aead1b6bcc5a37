/*
 * Sets up the fleet that brings products from the warehouse to the order trucks, and that sleeps
 * unless woken or automated by its manager. The base classes run shifts, saving and upgrades; the
 * overrides here supply conditions, multipliers and the parts for each vehicle.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Carries products from the warehouse to the trucks.</summary>
public sealed class OrderLoaderController : AwakeableTransportsController, IOrderLoader
{
    [Inject] private IWarehouse _storageController = null!;
    [Inject] private IPrestige _prestige = null!;
    [Inject] private IOrders _orderController = null!;
    [Inject] private IOrderTruck _orderTruckController = null!;
    [Inject] private ISuddenSale _suddenSale = null!;
    [Inject] private IGetPath _getPath = null!;
    [Inject] private IGetOrderLoaderView _getOrderLoaderView = null!;

    protected override float Boost => base.Boost * (_suddenSale.IsSuddenSaleActive ? 2 : 1);

    /// <summary>
    /// The manager's modifier is already in base.Speed, so the two multiply: 1.5 from the manager
    /// and 1.2 from the office give 1.8 times the fleet's speed.
    /// </summary>
    public override float Speed => base.Speed * PlayerOfficeMod;

    public override TransportType Type => TransportType.WarehouseToExitTransport;

    protected override string SnapshotKey => "order_loader.snapshots";

    protected override ITransportationManager? Manager => Managers.GetWarehouseLoaderManager;

    protected override bool StartsAwake => _prestige.CurrentTier > 1;

    /// <summary>
    /// Until that step is done, HasIdleAndInactiveEntities stays false and GetIdleEntities empty,
    /// even while loaders sleep.
    /// </summary>
    protected override bool ShowsIdleEntities => Tutorial.IsTutorialStepCompleted(TutorialStep.Orders);

    protected override bool Teaches(TutorialStep step) => step == TutorialStep.OrderLoader;

    protected override RoadPath? FindPath() => _getPath.GetOrderLoaderPath();

    protected override SceneObject? FindTemplate() => _getOrderLoaderView.GetOrderLoaderView();

    protected override TransportController CreateVehicle(TransportViewBase view, RoadPath path, int id) =>
        new FinishedProductLoader(this, view, path, id);

    protected override TransportStateMachine CreateStateMachine(TransportController vehicle) =>
        new OrderLoaderStateMachine((FinishedProductLoader)vehicle, Type, _storageController, _orderController, _orderTruckController);
}
