using System.Diagnostics;
using Velmora.Engine;
using Velmora.Engine.Desktop;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>What the player waits for when a window opens for the first time.</summary>
internal static class WindowWork
{
    private const int Games = 5, FramesOpen = 20;

    /// <summary>Milliseconds by which the slowest window's first frame is longer than its later ones: each window's best of several games.</summary>
    public static double Open() => Enumerable.Range(0, Games).SelectMany(static _ => PictureWork.Play(OpenAll)).GroupBy(static window => window.Type)
        .Max(static times => times.Min(static window => window.Delay));

    private static List<(Type Type, double Delay)> OpenAll(DesktopHost game)
    {
        // Icons of hidden windows are drawn ahead, one in a frame.
        for (int i = 0; i < 100; i++) game.Frame(TestHost.FrameLength);
        var delays = new List<(Type, double)>();
        foreach (var window in Scenes.Active.All<PanelHolder>().Single().Panels)
        {
            double first = Time(() =>
            {
                window.Activate();
                game.Frame(TestHost.FrameLength);
            });
            double later = Enumerable.Range(0, FramesOpen).Min(_ => Time(() => game.Frame(TestHost.FrameLength)));
            delays.Add((window.GetType(), first - later));
            window.CloseInstant(replaced: false, mute: true, skipIntersTrigger: true);
        }
        return delays;
    }

    private static double Time(Action work)
    {
        var watch = Stopwatch.StartNew();
        work();
        return watch.Elapsed.TotalMilliseconds;
    }
}
