namespace Velmora.Game;

/// <summary>One vehicle: how much it carries, and what it is doing.</summary>
public class TransportController(TransportsController fleet, TransportViewBase view, RoadPath path, int id, TransportSnapshot? snapshot)
    : MovingEntityController(view, path, snapshot?.Data?.Copy() ?? new MovingEntityData())
{
    /// <summary>Its place in the fleet.</summary>
    public int Id => id;

    public TransportsController Fleet => fleet;

    public bool IsActive => fleet.IsActive;

    public int Capacity { get; set; }

    public virtual int CurrentLoad { get; set; } = snapshot?.CurrentLoad ?? 0;

    public int AvailableSpace => Capacity - CurrentLoad;

    /// <summary>Set right after the vehicle was made.</summary>
    public TransportStateMachine StateMachine { get; set; } = null!;

    public IState? CurrentState => StateMachine.CurrentState;

    public bool IsIdle => CurrentState is IdleState;

    public void SetState(Type state)
    {
        Data.StateName = state.Name;
        Stop();
        StateMachine.SetCurrentState(state);
    }

    /// <summary>Takes up the saved state and place.</summary>
    public void Restore(TransportSnapshot saved)
    {
        var state = StateMachine.GetState(saved.Data?.StateName ?? "") ?? throw new InvalidDataException($"No state {saved.Data?.StateName}");
        SetState(state.GetType());
        RestorePosition(saved.Data!, saved.Rotation);
    }

    public void Tick()
    {
        StateMachine.Tick();
        Move();
    }

    public virtual TransportSnapshot GetSnapshot() =>
        new() { ID = id, Data = Data.Copy(), CurrentLoad = CurrentLoad, Rotation = View.Pose.Angles };
}
