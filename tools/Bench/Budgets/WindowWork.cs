using System.Diagnostics;
using Velmora.Engine;
using Velmora.Engine.Desktop;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>What windows cost: always the dearest of them, at its best of several games.</summary>
internal static class WindowWork
{
    private const int Games = 5, FramesAhead = 300, FramesOpening = 15, FramesOpen = 30;

    private static readonly Lazy<ILookup<Type, Cost>> Costs =
        new(static () => Enumerable.Range(0, Games).SelectMany(static _ => PictureWork.Play(OpenAll)).ToLookup(static cost => cost.Window));

    /// <summary>Milliseconds by which the longest frame of a window's first opening is longer than those that follow.</summary>
    public static double Open() => Dearest(static cost => cost.Opening - cost.Frame);

    public static double Frame() => Dearest(static cost => cost.Frame);

    /// <summary>Kilobytes a frame.</summary>
    public static double Garbage() => Dearest(static cost => cost.Garbage);

    private sealed record Cost(Type Window, double Opening, double Frame, double Garbage);

    private static double Dearest(Func<Cost, double> figure) => Costs.Value.Max(games => games.Min(figure));

    private static List<Cost> OpenAll(DesktopHost game)
    {
        // Icons and characters of hidden windows are drawn ahead, a few in a frame.
        for (int i = 0; i < FramesAhead; i++) game.Frame(TestHost.FrameLength);
        return [.. Scenes.Active.All<PanelHolder>().Single().Panels.Select(window => Open(window, game))];
    }

    private static Cost Open(PanelBase window, DesktopHost game)
    {
        double opening = Time(game, window.Activate);
        for (int i = 1; i < FramesOpening; i++) opening = Math.Max(opening, Time(game));

        double usual = Enumerable.Range(0, FramesOpen).Select(_ => Time(game)).Order().ElementAt(FramesOpen / 2);
        double garbage = PictureWork.Garbage(game, rounds: 3, FramesOpen);
        window.CloseInstant(replaced: false, mute: true, skipIntersTrigger: true);
        return new Cost(window.GetType(), opening, usual, garbage);
    }

    /// <summary>Milliseconds of one frame, and of what is done before it.</summary>
    private static double Time(DesktopHost game, Action? before = null)
    {
        long start = Stopwatch.GetTimestamp();
        before?.Invoke();
        game.Frame(TestHost.FrameLength);
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
