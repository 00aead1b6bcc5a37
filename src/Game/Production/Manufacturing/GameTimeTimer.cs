namespace Velmora.Game;

/// <summary>Times one production by the game's clock, which also runs while the game is paused.</summary>
public sealed class GameTimeTimer(Action onFinish)
{
    private Deadline _end;
    private float _duration;

    public bool IsRunning { get; private set; }

    /// <summary>From 0 to 1; 0 while it does not run.</summary>
    public float Progress => IsRunning ? Math.Clamp(1 - _end.SecondsLeft / _duration, 0, 1) : 0;

    public void Reset(float seconds)
    {
        _duration = seconds;
        _end = Deadline.In(seconds);
        IsRunning = true;
    }

    /// <summary>Finishes once, in the first frame after its time.</summary>
    public void Tick()
    {
        if (!IsRunning || !_end.IsOver) return;
        IsRunning = false;
        onFinish();
    }
}
