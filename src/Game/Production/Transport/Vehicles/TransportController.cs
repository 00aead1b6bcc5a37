using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One vehicle: how much it carries, and what it is doing.</summary>
public class TransportController(TransportsController fleet, TransportViewBase view, RoadPath path, int id) : MovingEntityController(view, path)
{
    /// <summary>Its place in the fleet.</summary>
    public int Id => id;

    public TransportsController Fleet => fleet;

    public bool IsActive => fleet.IsActive;

    public int Capacity { get; set; }

    public virtual int CurrentLoad { get; set; }

    public int AvailableSpace => Capacity - CurrentLoad;

    /// <summary>Set right after the vehicle was made.</summary>
    public TransportStateMachine StateMachine { get; set; } = null!;

    public IState? CurrentState => StateMachine.CurrentState;

    public bool IsIdle => CurrentState is IdleState;

    /// <summary>A vehicle that leaves its parking place starts its engine.</summary>
    public void SetState(Type state)
    {
        if (CurrentState is null or IdleState) StateMachine.GetState(typeof(IdleState))!.Exit();
        Data.StateName = state.Name;
        Stop();
        View.SetAnimationIsMoving(StateMachine.GetState(state) is not (IdleState or OpenDoorsState));
        StateMachine.SetCurrentState(state);
    }

    /// <summary>Takes up the saved load, place and state. With a trip that makes no sense it keeps its load and begins anew where it parks.</summary>
    public void Restore(TransportSnapshot saved)
    {
        RestoreLoad(saved);
        if (saved.Data is { } trip && StateMachine.GetState(trip.StateName ?? "") is { } state
            && IsOnRoad(trip) && StateMachine.CanResume(state, trip))
        {
            Resume(trip, () => SetState(state.GetType()));
            return;
        }
        Journal.Error($"Error while setting state\n{fleet.Type} {id} cannot go on as \"{saved.Data?.StateName}\" and was put where it parks.");
        StateMachine.Rest();
    }

    public void Tick()
    {
        StateMachine.Tick();
        Move();
    }

    public virtual TransportSnapshot GetSnapshot() =>
        new() { ID = id, Data = Data.Copy(), CurrentLoad = CurrentLoad, Rotation = View.Pose.Angles };

    protected virtual void RestoreLoad(TransportSnapshot saved)
    {
        CurrentLoad = Math.Clamp(saved.CurrentLoad, 0, fleet.MaxCapacity);
        if (CurrentLoad != saved.CurrentLoad) Journal.Warning($"{fleet.Type} {id} cannot carry {saved.CurrentLoad}.");
        View.SetLoadCount(CurrentLoad);
    }
}
