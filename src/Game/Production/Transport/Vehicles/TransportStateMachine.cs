namespace Velmora.Game;

/// <summary>What a vehicle does one after the other. Each state calls <see cref="CompleteState"/> when it is done.</summary>
public abstract class TransportStateMachine(TransportController vehicle) : StateMachine
{
    /// <summary>Where the vehicle waits for work.</summary>
    public abstract int ParkingPlace { get; }

    protected TransportController Vehicle => vehicle;

    /// <summary>Puts the vehicle where it parks, whatever it was doing. It keeps its load.</summary>
    public void Rest()
    {
        vehicle.TeleportTo(ParkingPlace);
        if (CurrentState is not IdleState) Become<IdleState>();
    }

    /// <summary>False when a saved trip leads to a store that does not exist.</summary>
    public virtual bool CanResume(IState state, MovingEntityData trip) => true;

    protected virtual void CompleteState() => ProcessStateCompleted(CurrentState!.GetType());

    protected void Drive<TState>(int waypoint) where TState : MovingState
    {
        vehicle.Data.StartIndex = vehicle.Data.CurrentIndex;
        vehicle.Data.DestinationIndex = waypoint;
        Become<TState>();
    }

    protected void Become<TState>() where TState : IState => vehicle.SetState(typeof(TState));
}
