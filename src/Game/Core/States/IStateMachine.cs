namespace Velmora.Game;

/// <summary>What a vehicle or a machine is busy with, out of all that it can be.</summary>
public interface IStateMachine : ITickBehaviour, ILateTickBehaviour
{
    IState? CurrentState { get; }

    /// <summary>For the states to call when they are done.</summary>
    Action? OnStateChanged { get; set; }

    /// <summary>Replaces all states; each class may come once.</summary>
    void SetStates(params ReadOnlySpan<IState> states);

    /// <summary>Enters a state. Leaving the last one is up to whoever decides.</summary>
    void SetCurrentState(Type state);

    /// <summary>The state of that class has finished: decides what comes next.</summary>
    void ProcessStateCompleted(Type state);

    IState? GetState(Type state);

    /// <summary>By the name of the class, as saves keep it; capitals do not count.</summary>
    IState? GetState(string name);
}
