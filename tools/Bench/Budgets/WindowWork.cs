using System.Diagnostics;
using Velmora.Driver;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>
/// What windows cost in the late game: always the dearest of them. Among a thousand frames one always stumbles over something else, so each
/// window counts at its best of a few games. Each game is a new process on a copy of the same data folder.
/// </summary>
internal static class WindowWork
{
    public const string OneGame = "windows.once";

    private const int Games = 5, FramesAhead = 300, FramesOpening = 10, FramesOpen = 15, FramesClosed = 45, OpeningLimit = 8;

    /// <summary>Milliseconds by which the longest frame of a window's first opening is longer than those that follow.</summary>
    private const string Opening = "opening";

    private const string Frame = "frame", Garbage = "garbage";

    public static IEnumerable<Figure> Measure(string data)
    {
        var all = Enumerable.Range(0, Games).SelectMany(_ => PlayApart(data)).ToLookup(static cost => cost.Unit);
        var openings = Best(Opening);
        return
        [
            Dearest("Opening a window for the first time", openings, "ms", OpeningLimit),
            new("Opening a window for the first time, the usual one", new Samples(openings.Select(static cost => cost.Value)).Usual, "ms"),
            new("Opening a window for the first time, how many take longer",
                openings.Count(static cost => cost.Value > OpeningLimit), $"of {openings.Length}"),
            Dearest("Opening a window for the first time, the worst of all games", all[Opening], "ms", null),
            Dearest("Frame with a window open", Best(Frame), "ms", 33),
            Dearest("Garbage of a frame with a window open", Best(Garbage), "KB", 1),
        ];

        Figure[] Best(string kind) => [.. all[kind].GroupBy(static cost => cost.What, static (_, games) => games.MinBy(static cost => cost.Value)!)];
    }

    /// <summary>Three costs of each window, told apart by their unit.</summary>
    public static IEnumerable<Figure> OpenAll(string data)
    {
        using var game = ShownGame.Settled(data, ShownGame.Small);
        // Icons and characters of hidden windows are drawn ahead, a few in a frame.
        game.Watch(FramesAhead);
        return [.. game.Get<PanelHolder>().Panels.SelectMany(window => Open(window, game))];
    }

    private static Figure[] PlayApart(string data)
    {
        var copy = Directory.CreateTempSubdirectory("velmora-windows-");
        KeptSave.Copy(data, copy.FullName);
        var costs = BudgetTable.RunApart(OneGame, copy.FullName);
        copy.Delete(recursive: true);
        return costs ?? throw new InvalidOperationException("The windows could not be opened.");
    }

    private static Figure Dearest(string what, IEnumerable<Figure> costs, string unit, double? limit)
    {
        var dearest = costs.MaxBy(static cost => cost.Value)!;
        return new Figure(what, dearest.Value, $"{unit} ({dearest.What})", limit);
    }

    private static Figure[] Open(PanelBase window, ShownGame game)
    {
        window.ForbidOpen(false);
        long start = Stopwatch.GetTimestamp();
        window.Activate();
        double first = Stopwatch.GetElapsedTime(start).TotalMilliseconds + game.Frame();
        double opening = Math.Max(first, game.Watch(FramesOpening).Milliseconds.Worst);
        var (times, garbage) = game.Watch(FramesOpen);
        window.ForbidClose(false);
        window.CloseInstant(replaced: false, mute: true, skipIntersTrigger: true);
        window.ForbidOpen(true);
        // The view that it had moved goes back, and is no cost of the next window.
        game.Watch(FramesClosed);
        string name = window.GetType().Name;
        return [new(name, opening - times.Usual, Opening), new(name, times.Usual, Frame), new(name, garbage.Usual, Garbage)];
    }
}
