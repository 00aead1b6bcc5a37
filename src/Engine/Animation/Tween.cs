namespace Velmora.Engine;

/// <summary>
/// A change that runs from the moment it is made, by the scaled clock, also on hidden objects. What it starts from is read when it begins.
/// When its object is destroyed, it ends without a word.
/// </summary>
public abstract class Tween : IOperation
{
    private Action? _ended;
    private double _passed;
    private bool _begun;

    protected Tween() => Play();

    /// <summary>In seconds.</summary>
    public double Length { get; protected set; }

    public Ease Ease { get; set; } = Ease.OutQuad;

    /// <summary>It came to its end, or was killed.</summary>
    public bool IsDone { get; private set; }

    internal bool IsPlaying { get; private set; }
    internal bool IsKilled { get; private set; }

    /// <summary>The moment it started, by the scaled clock; pauses move it on.</summary>
    internal double Started { get; set; }

    /// <summary>Goes on after a pause.</summary>
    public void Play()
    {
        if (IsDone || IsPlaying) return;
        IsPlaying = true;
        Started = Tweens.Now - _passed;
        Tweens.Add(this);
    }

    public void Pause()
    {
        if (!IsPlaying) return;
        IsPlaying = false;
        _passed = Tweens.Now - Started;
    }

    /// <summary>Jumps to its end, and tells its listeners.</summary>
    public void Complete()
    {
        Started = Tweens.Now - Length;
        Advance(Tweens.Now);
    }

    /// <summary>Ends it where it is, without telling its listeners.</summary>
    public void Kill() => (IsDone, IsKilled, IsPlaying) = (true, true, false);

    internal void AddEnd(Action action) => _ended += action;

    internal void Advance(double now)
    {
        if (IsDone) return;
        if (!TargetExists)
        {
            Kill();
            return;
        }
        if (!_begun) Begin();
        _begun = true;
        bool over = now - Started >= Length - Clock.Tolerance;
        Show(now, over ? 1 : Ease.At((now - Started) / Length));
        if (!over || IsDone) return;
        IsDone = true;
        IsPlaying = false;
        if (_ended is { } action) Tweens.Call(action, Started + Length);
    }

    protected virtual bool TargetExists => true;

    protected virtual void Begin() { }

    /// <summary>Shows a moment; the share of the change runs from 0 to 1 and may overshoot on the way.</summary>
    protected abstract void Show(double now, float share);
}
