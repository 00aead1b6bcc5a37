using System.Runtime.InteropServices;

namespace Velmora.Engine;

/// <summary>Work on threads of its own that gives way to the frame under way.</summary>
public static class Background
{
    /// <summary>From 0, as all threads are, to 19.</summary>
    private const int Niceness = 10;

    public static Task Run(Action work) => Run(() => { work(); return true; });

    public static Task<T> Run<T>(Func<T> work) => Task.Factory.StartNew(() =>
    {
        GiveWay();
        return work();
    }, CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default);

    /// <summary>Holds for the calling thread until it ends.</summary>
    public static void GiveWay()
    {
        // On Linux the runtime treats all priorities alike.
        if (OperatingSystem.IsLinux()) _ = SetPriority(0, 0, Niceness);
        else Thread.CurrentThread.Priority = ThreadPriority.BelowNormal;
    }

    [DllImport("libc", EntryPoint = "setpriority")]
    [DefaultDllImportSearchPaths(DllImportSearchPath.System32)]
    private static extern int SetPriority(int kind, int thread, int niceness);
}
