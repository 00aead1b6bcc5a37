namespace Velmora.Game;

/// <summary>Waits, and looks in every frame whether there is something to do.</summary>
public sealed class IdleState(Action? exitCheck = null, Action? onEnter = null, Action? onExit = null) : EmptyState
{
    public override void Tick() => exitCheck?.Invoke();

    public override void Enter() => onEnter?.Invoke();

    public override void Exit() => onExit?.Invoke();
}
