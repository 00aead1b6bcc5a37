using System.Diagnostics;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>What windows cost in the late game: always the dearest of them.</summary>
internal static class WindowWork
{
    private const int FramesAhead = 300, FramesOpening = 10, FramesOpen = 15, OpeningLimit = 8;

    /// <param name="Opening">Milliseconds by which the longest frame of the window's first opening is longer than those that follow.</param>
    private sealed record Cost(string Window, double Opening, double Frame, double Garbage);

    public static IEnumerable<Figure> Measure(string data)
    {
        using var game = ShownGame.Settled(data, ShownGame.Small);
        // Icons and characters of hidden windows are drawn ahead, a few in a frame.
        game.Watch(FramesAhead);
        Cost[] costs = [.. game.Get<PanelHolder>().Panels.Select(window => Open(window, game))];
        return
        [
            Dearest("Opening a window for the first time", static cost => cost.Opening, "ms", OpeningLimit),
            new("Opening a window for the first time, the usual one", new Samples(costs.Select(static cost => cost.Opening)).Usual, "ms"),
            new("Opening a window for the first time, how many take longer", costs.Count(static cost => cost.Opening > OpeningLimit), $"of {costs.Length}"),
            Dearest("Frame with a window open", static cost => cost.Frame, "ms", 33),
            Dearest("Garbage of a frame with a window open", static cost => cost.Garbage, "KB", 1),
        ];

        Figure Dearest(string what, Func<Cost, double> figure, string unit, double limit) =>
            new(what, costs.Max(figure), $"{unit} ({costs.MaxBy(figure)!.Window})", limit);
    }

    private static Cost Open(PanelBase window, ShownGame game)
    {
        window.ForbidOpen(false);
        long start = Stopwatch.GetTimestamp();
        window.Activate();
        double first = Stopwatch.GetElapsedTime(start).TotalMilliseconds + game.Frame();
        double opening = Math.Max(first, game.Watch(FramesOpening).Milliseconds.Worst);
        var (times, garbage) = game.Watch(FramesOpen);
        window.CloseInstant(replaced: false, mute: true, skipIntersTrigger: true);
        window.ForbidOpen(true);
        return new Cost(window.GetType().Name, opening - times.Usual, times.Usual, garbage.Usual);
    }
}
