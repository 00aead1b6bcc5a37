/*
 * Takes a truck through the warehouse: it drives to the entrance, reverses into the bay and loads
 * with open doors until isWanted turns false. The states report their end through CompleteState,
 * and ProcessStateCompleted picks the next by type, leaving the others to the base class.
 */
namespace Velmora.Game;

/// <summary>Backs into the bay of the warehouse, and stays there until the order is no longer worked on.</summary>
public sealed class OrderTruckStateMachine : TruckStateMachine
{
    public OrderTruckStateMachine(TransportController truck, Func<bool> isWanted) : base(truck, isWanted) => SetStates(
        CreateIdleState(),
        new HeadingToWarehouseState(truck, CompleteState),
        new ParkingInWarehouseState(truck, CompleteState),
        new LoadingState(truck, isWanted, CompleteState),
        new LeavingState(truck, CompleteState));

    public override int ParkingPlace => CommonData.OrderTruckLeaving;

    protected override int Entrance => CommonData.OrderTruckWarehouseEntrance;

    public override void ProcessStateCompleted(Type state)
    {
        if (state == typeof(HeadingToWarehouseState)) Drive<ParkingInWarehouseState>(CommonData.OrderTruckWarehouseParking);
        else if (state == typeof(ParkingInWarehouseState)) Become<LoadingState>();
        else base.ProcessStateCompleted(state);
    }

    /// <summary>
    /// Adds no behaviour, only a type of its own for Become.
    /// </summary>
    private sealed class LoadingState(TransportController truck, Func<bool> isWanted, Action onFinish) : OpenDoorsState(truck, isWanted, onFinish);
}
