namespace Velmora.Game;

/// <summary>Keeps the states and the current one; a derived machine decides what follows what.</summary>
public class StateMachine : IStateMachine
{
    private readonly Dictionary<Type, IState> _states = [];

    public IState? CurrentState { get; private set; }

    public Action? OnStateChanged { get; set; }

    public void SetStates(params ReadOnlySpan<IState> states)
    {
        _states.Clear();
        foreach (var state in states) _states.Add(state.GetType(), state);
    }

    public void SetCurrentState(Type state)
    {
        CurrentState = GetState(state) ?? throw new ArgumentException($"{state.Name} not found in state machine");
        CurrentState.Enter();
    }

    public virtual void ProcessStateCompleted(Type state) { }

    public IState? GetState(Type state) => _states.GetValueOrDefault(state);

    public IState? GetState(string name)
    {
        foreach (var (type, state) in _states)
            if (type.Name.Equals(name, StringComparison.OrdinalIgnoreCase)) return state;
        return null;
    }

    public void Tick() => CurrentState?.Tick();

    public void LateTick() => CurrentState?.LateTick();
}
