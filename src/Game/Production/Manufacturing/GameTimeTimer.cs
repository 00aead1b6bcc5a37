namespace Velmora.Game;

/// <summary>Times one production by the game's clock, which also runs while the game is paused.</summary>
public sealed class GameTimeTimer(Action onFinish)
{
    private GameTimestamp _targetTime;
    private float _duration;

    public bool IsRunning { get; private set; }

    /// <summary>From 0 to 1; 0 while it does not run.</summary>
    public float Progress => IsRunning ? Math.Clamp(1 - RemainingTime / _duration, 0, 1) : 0;

    private float RemainingTime => (float)GameTime.Now.TicksUntil(_targetTime) / TimeSpan.TicksPerSecond;

    public void Reset(float seconds)
    {
        _duration = seconds;
        _targetTime = GameTime.Now.AddSeconds(seconds);
        IsRunning = true;
    }

    /// <summary>Finishes once, in the first frame after its time.</summary>
    public void Tick()
    {
        if (!IsRunning || !GameTime.Now.IsAfter(_targetTime)) return;
        IsRunning = false;
        onFinish();
    }
}
