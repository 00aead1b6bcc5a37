using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A call that comes back while the game runs; its kinds know when it is due.</summary>
internal abstract class UpdateCoroutine(Action action, bool once) : IUpdateCoroutine
{
    public CoroutineState State { get; private set; }

    public bool Pause() => Become(CoroutineState.PAUSED, "pause");

    public bool Resume() => Become(CoroutineState.ACTIVE, "resume");

    public void Dispose() => State = CoroutineState.DISPOSED;

    /// <summary>Called every frame.</summary>
    public abstract void TryCall();

    protected void Call()
    {
        if (State != CoroutineState.ACTIVE) return;
        action();
        if (once) Dispose();
    }

    private bool Become(CoroutineState state, string verb)
    {
        if (State == CoroutineState.DISPOSED)
        {
            Journal.Error($"Cannot {verb} coroutine when it is disposed", stack: true);
            return false;
        }
        State = state;
        return true;
    }
}

/// <summary>Due at equal distances from the moment it was made.</summary>
internal sealed class TimeUpdatedCoroutine(float seconds, Action action, bool once) : UpdateCoroutine(action, once)
{
    /// <summary>However short a period is asked for, time has to pass before the next call.</summary>
    private const double ShortestDelay = .001;

    private readonly double _delay = Math.Max(seconds, ShortestDelay);
    private double _lastCall = Clock.Time;

    public override void TryCall()
    {
        if (State != CoroutineState.ACTIVE) return;
        while (Clock.Time >= _lastCall + _delay)
        {
            Call();
            if (State == CoroutineState.DISPOSED) return;
            _lastCall += _delay;
        }
    }
}

/// <summary>Due in every frame in which a condition holds.</summary>
internal sealed class ConditionUpdatedCoroutine(Func<bool> condition, Action action, bool once) : UpdateCoroutine(action, once)
{
    public override void TryCall()
    {
        if (State == CoroutineState.ACTIVE && condition()) Call();
    }
}
