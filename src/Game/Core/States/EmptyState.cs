namespace Velmora.Game;

/// <summary>Does nothing; the base of all states.</summary>
public abstract class EmptyState : IState
{
    public virtual void Enter() { }

    public virtual void Exit() { }

    public virtual void Tick() { }
}
