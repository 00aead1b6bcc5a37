namespace Velmora.Game;

/// <summary>To the store that the vehicle loads from.</summary>
public sealed class HeadingToLoadingState(IMovingEntity vehicle, Action onArrival) : MovingState(vehicle, onArrival, backward: false);

/// <summary>To the store that the vehicle delivers to.</summary>
public sealed class HeadingToUnloadingState(IMovingEntity vehicle, Action onArrival) : MovingState(vehicle, onArrival, backward: false);

/// <summary>To where the vehicle either turns to its next trip or goes on to park.</summary>
public sealed class HeadingToDecisionPointState(IMovingEntity vehicle, Action onArrival) : MovingState(vehicle, onArrival, backward: false);

/// <summary>To where the vehicle waits for work.</summary>
public sealed class HeadingToParkingState(IMovingEntity vehicle, Action onArrival) : MovingState(vehicle, onArrival, backward: false);

/// <summary>In reverse, away from a place too narrow to turn.</summary>
public sealed class TurningFromUnloadingState(IMovingEntity vehicle, Action onArrival) : MovingState(vehicle, onArrival, backward: true);

/// <summary>A truck comes to fetch something.</summary>
public sealed class HeadingToWarehouseState(IMovingEntity vehicle, Action onArrival) : MovingState(vehicle, onArrival, backward: false);

/// <summary>A truck backs into its bay.</summary>
public sealed class ParkingInWarehouseState(IMovingEntity vehicle, Action onArrival) : MovingState(vehicle, onArrival, backward: true);

/// <summary>A truck drives away with what it has got.</summary>
public sealed class LeavingState(TransportController truck, Action onArrival) : MovingState(truck, onArrival, backward: false)
{
    public override void Enter()
    {
        base.Enter();
        ((OrderTruckView)truck.View).CloseDoors();
    }
}
