namespace Velmora.Engine.Desktop;

/// <summary>
/// Threads that work on jobs, the nearest first. All of them help while something in view is missing; what can wait is left to a few,
/// so that the game runs smoothly meanwhile, and one never begins what only gets better, so that what is missing need not wait for that.
/// One more does nothing but what is done quickly.
/// </summary>
internal sealed class Workers : IDisposable
{
    private readonly object _turn = new();
    private readonly List<Job> _waiting = [];
    private readonly List<Thread> _threads = [];
    private bool _ended;

    public Workers()
    {
        int count = Math.Max(1, Environment.ProcessorCount - 1), steady = Math.Max(1, count / 4);
        for (int i = 0; i <= count; i++)
        {
            float reach = i == count ? Job.Small : i < steady ? float.MaxValue : i < count - 1 ? Job.Refining : 0;
            _threads.Add(new Thread(() => Run(reach)) { IsBackground = true, Name = "world", Priority = ThreadPriority.BelowNormal });
            _threads[i].Start();
        }
    }

    /// <summary>No job waits for a thread.</summary>
    public bool AreIdle
    {
        get
        {
            lock (_turn) return _waiting.Count == 0;
        }
    }

    public Job<T> Begin<T>(Func<T?> work, float distance = 0) where T : class
    {
        var job = new Job<T>(work) { Distance = distance };
        lock (_turn)
        {
            _waiting.Add(job);
            Monitor.PulseAll(_turn);
        }
        return job;
    }

    /// <summary>Tells the threads that distances have changed.</summary>
    public void Reorder()
    {
        lock (_turn) Monitor.PulseAll(_turn);
    }

    /// <summary>Waits for the jobs that were begun; the others are never done.</summary>
    public void Dispose()
    {
        lock (_turn)
        {
            _ended = true;
            Monitor.PulseAll(_turn);
        }
        foreach (var thread in _threads) thread.Join();
    }

    /// <param name="reach">The distance of the farthest jobs that the thread takes.</param>
    private void Run(float reach)
    {
        while (Take(reach) is { } job) job.Run();
    }

    private Job? Take(float reach)
    {
        lock (_turn)
            while (!_ended)
            {
                var nearest = _waiting.MinBy(job => job.Distance);
                if (nearest?.Distance <= reach)
                {
                    _waiting.Remove(nearest);
                    return nearest;
                }
                Monitor.Wait(_turn);
            }
        return null;
    }
}
