namespace Velmora.Game;

/// <summary>A controller that ticks from its start on.</summary>
public abstract class ControllerBase : ITick, IInit
{
    protected bool _canTick;

    public virtual void Tick() { }

    public virtual void Init() => _canTick = true;
}
