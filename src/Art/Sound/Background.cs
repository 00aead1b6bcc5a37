namespace Velmora.Art;

/// <summary>Work on a thread of its own that gives way to the game.</summary>
internal static class Background
{
    public static Task Run(Action work) => Run(() => { work(); return true; });

    public static Task<T> Run<T>(Func<T> work) => Task.Factory.StartNew(() =>
    {
        Thread.CurrentThread.Priority = ThreadPriority.Lowest;
        return work();
    }, CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default);
}
