using System.Runtime;
using System.Runtime.InteropServices;
using Velmora.Engine.Desktop;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>
/// What it costs the main thread to open windows of the late game for the first time, in its own processor time: that can be compared on a
/// busy computer, too, where of a few runs the least counts.
/// </summary>
internal static class OpeningReport
{
    /// <summary>The number of the clock that counts the processor time of the thread which reads it.</summary>
    private const int ThreadTime = 3;

    private const int FramesAhead = 300, FramesOpening = 10, FramesOpen = 15, FramesClosed = 45;

    /// <param name="names">All windows when there is none.</param>
    public static void Write(string[] names)
    {
        var data = Directory.CreateTempSubdirectory("velmora-openings-");
        BudgetTable.RunApart(BudgetTable.Preparation, data.FullName);
        using (var game = ShownGame.Settled(data.FullName, ShownGame.Small))
        {
            game.Watch(FramesAhead);
            var windows = game.Get<PanelHolder>().Panels.ToDictionary(static window => window.GetType().Name);
            if (names.FirstOrDefault(name => !windows.ContainsKey(name)) is { } unknown) throw new StartException($"There is no window {unknown}.");
            Console.WriteLine($"The start has compiled {JitInfo.GetCompiledMethodCount(currentThread: true)} methods on the main thread.");
            // The first of all pays for what every window needs.
            Open(windows[nameof(NoticeWindow)], game);
            Console.WriteLine($"{"",-44}{"opening",9}{"frame",9}{"compiled",10}");
            foreach (string name in names.Length == 0 ? [.. windows.Keys] : names)
            {
                var (opening, frame, compiled) = Open(windows[name], game);
                Console.WriteLine($"{name,-44}{opening,9:f1}{frame,9:f1}{compiled,10}");
            }
        }
        data.Delete(recursive: true);
    }

    /// <summary>Milliseconds of its longest frame beyond those that follow, and of those; and methods that were compiled for it.</summary>
    private static (double Opening, double Frame, long Compiled) Open(PanelBase window, ShownGame game)
    {
        long before = JitInfo.GetCompiledMethodCount(currentThread: true);
        window.ForbidOpen(false);
        double opening = Time(() =>
        {
            window.Activate();
            game.Frame();
        });
        long compiled = JitInfo.GetCompiledMethodCount(currentThread: true) - before;
        for (int i = 0; i < FramesOpening; i++) opening = Math.Max(opening, Time(() => game.Frame()));
        double frame = new Samples([.. Enumerable.Range(0, FramesOpen).Select(_ => Time(() => game.Frame()))]).Usual;
        window.ForbidClose(false);
        window.CloseInstant(replaced: false, mute: true, skipIntersTrigger: true);
        window.ForbidOpen(true);
        game.Watch(FramesClosed);
        return (opening - frame, frame, compiled);
    }

    private static double Time(Action work)
    {
        double start = Now();
        work();
        return Now() - start;

        static double Now()
        {
            long[] time = new long[2];
            return ReadClock(ThreadTime, time) == 0
                ? time[0] * 1e3 + time[1] / 1e6 : throw new StartException("This system does not tell the time of a thread.");
        }
    }

    [DllImport("libc", EntryPoint = "clock_gettime")]
    private static extern int ReadClock(int clock, [Out] long[] secondsAndNanoseconds);
}
