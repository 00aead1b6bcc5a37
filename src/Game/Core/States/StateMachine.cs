namespace Velmora.Game;

/// <summary>Keeps the states and the current one; a derived machine decides what follows what.</summary>
public class StateMachine
{
    private readonly Dictionary<Type, IState> _states = [];

    public IState? CurrentState { get; private set; }

    /// <summary>Replaces all states; each class may come once.</summary>
    public void SetStates(params ReadOnlySpan<IState> states)
    {
        _states.Clear();
        foreach (var state in states) _states.Add(state.GetType(), state);
    }

    /// <summary>Enters a state. Leaving the last one is up to the caller.</summary>
    public void SetCurrentState(Type state)
    {
        CurrentState = GetState(state) ?? throw new ArgumentException($"{state.Name} not found in state machine");
        CurrentState.Enter();
    }

    /// <summary>The state of that class has finished: decides what comes next.</summary>
    public virtual void ProcessStateCompleted(Type state) { }

    public IState? GetState(Type state) => _states.GetValueOrDefault(state);

    /// <summary>By the name of the class, as saves keep it; capitals do not count.</summary>
    public IState? GetState(string name)
    {
        foreach (var (type, state) in _states)
            if (type.Name.Equals(name, StringComparison.OrdinalIgnoreCase)) return state;
        return null;
    }

    public void Tick() => CurrentState?.Tick();
}
