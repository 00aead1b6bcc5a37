namespace Velmora.Engine;

/// <summary>Work on files that no frame waits for. It is done on another thread, one piece after the other, in the order in which it came.</summary>
public static class DiskWork
{
    private static readonly Lock Turn = new();
    private static Task last = Task.CompletedTask;

    public static void Add(Action work)
    {
        lock (Turn) last = last.ContinueWith(_ => Isolated.Run(work), TaskScheduler.Default);
    }

    /// <summary>Returns when all that was added so far is done.</summary>
    public static void Await()
    {
        Task awaited;
        lock (Turn) awaited = last;
        awaited.Wait();
    }
}
