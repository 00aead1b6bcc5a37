/*
 * Sets up the trucks that take orders away; each one's state machine drives it, and other fleets
 * can ask whether one stands with open doors.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Drives orders away.</summary>
public sealed class OrderTruckController : TransportsController, IOrderTruck
{
    [Inject] private IOrders _orderController = null!;
    [Inject] private IGetPath _getPath = null!;
    [Inject] private IGetOrderTruckView _getOrderTruckView = null!;

    public bool IsAnyTruckWaitingLoad => IsAny<OpenDoorsState>();

    public override TransportType Type => TransportType.WarehouseExitTransport;

    protected override string SnapshotKey => "order_truck.snapshots";

    protected override RoadPath? FindPath() => _getPath.GetOrderTruckPath();

    protected override SceneObject? FindTemplate() => _getOrderTruckView.GetOrderTruckView();

    /// <summary>
    /// The check is a delegate, so it reads the orders anew at each call. It asks with the loaders'
    /// transport type, not this fleet's own.
    /// </summary>
    protected override TransportStateMachine CreateStateMachine(TransportController vehicle) =>
        new OrderTruckStateMachine(vehicle, () => _orderController.GetAcceptedOrderFor(TransportType.WarehouseToExitTransport) is not null);
}
