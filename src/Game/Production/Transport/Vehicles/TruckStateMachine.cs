namespace Velmora.Game;

/// <summary>The round of a truck that comes when it is wanted, is loaded by others and drives away.</summary>
public abstract class TruckStateMachine(TransportController truck, Func<bool> isWanted) : TransportStateMachine(truck)
{
    /// <summary>Where the truck drives to when it is wanted.</summary>
    protected abstract int Entrance { get; }

    public override void ProcessStateCompleted(Type state)
    {
        if (state == typeof(IdleState)) OnIdle();
        else if (state == typeof(LeavingState)) Become<IdleState>();
        else if (state.IsSubclassOf(typeof(OpenDoorsState))) Drive<LeavingState>(ParkingPlace);
    }

    protected IdleState CreateIdleState() => new(OnIdle, Vehicle.View.TruckSoundsOnIdleEnter, Vehicle.View.TruckSoundsOnIdleExit);

    private void OnIdle()
    {
        if (isWanted()) Drive<HeadingToWarehouseState>(Entrance);
    }
}
