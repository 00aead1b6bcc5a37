namespace Velmora.Engine;

/// <summary>Work on files that no frame waits for. It is done on another thread, one piece after the other, in the order in which it came.</summary>
public static class DiskWork
{
    private static readonly Lock Turn = new();
    private static Task _last = Task.CompletedTask, _lastAnswer = Task.CompletedTask;

    public static void Add(Action work)
    {
        lock (Turn) _last = _last.ContinueWith(_ => Isolated.Run(work), TaskScheduler.Default);
    }

    /// <summary>Adds work whose caller goes on when it is done, in a later frame, and hears of a failure.</summary>
    public static Task Do(Action work)
    {
        lock (Turn) return _last = _lastAnswer = _last.ContinueWith(_ => work(), TaskScheduler.Default);
    }

    /// <summary>Returns when all that was added so far is done.</summary>
    public static void Await() => Await(ref _last);

    /// <summary>Returns when all that a caller waits for is done: tests count frames, not the time that a disk takes.</summary>
    internal static void AwaitAnswers() => Await(ref _lastAnswer);

    private static void Await(ref Task work)
    {
        Task awaited;
        lock (Turn) awaited = work;
        if (!awaited.IsCompleted) Task.WhenAny(awaited).Wait();
    }
}
