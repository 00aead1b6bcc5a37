namespace Velmora.Engine.Desktop;

/// <summary>Something that another thread does for the picture.</summary>
internal abstract class Job
{
    /// <summary>
    /// The distance of what is done in a moment and lets a place be seen, and that of what lets something be seen in it. A thread of its
    /// own waits for both.
    /// </summary>
    public const float Quick = -2, Small = -1;

    /// <summary>The distance of what is in view and only gets better: it waits for what is missing there.</summary>
    public const float Refining = .01f;

    private volatile bool _done, _dropped;

    /// <summary>The nearest job is done first; 0 and below lie in view.</summary>
    public float Distance { get; set; }

    public bool IsDone => _done;

    /// <summary>The result is not needed any more.</summary>
    public void Drop() => _dropped = true;

    public void Run()
    {
        if (_dropped) return;
        try
        {
            Work();
        }
        catch (Exception error)
        {
            Journal.Unhandled(error);
        }
        _done = true;
    }

    protected abstract void Work();
}

/// <summary>A job with a result, to be looked for again in later frames. It stays null when the work failed.</summary>
internal sealed class Job<T>(Func<T?> work) : Job where T : class
{
    public T? Result { get; private set; }

    protected override void Work() => Result = work();
}
