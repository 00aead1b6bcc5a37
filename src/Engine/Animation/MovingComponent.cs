namespace Velmora.Engine;

/// <summary>A component that moves by itself, by the scaled clock, after all frame hooks and routines.</summary>
public abstract class MovingComponent : Component
{
    private double _moment;

    protected internal override void OnEnable()
    {
        StartNow();
        Moving.Add(this);
    }

    protected internal override void OnDisable() => Moving.Remove(this);

    /// <summary>What begins in a frame shows its first moment in that frame.</summary>
    private protected void StartNow() => _moment = Clock.Time;

    internal void Advance()
    {
        double passed = Clock.Time - _moment;
        _moment = Clock.Time;
        Advance(passed);
    }

    private protected abstract void Advance(double seconds);
}
