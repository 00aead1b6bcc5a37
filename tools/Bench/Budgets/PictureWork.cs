/*
 * Takes one settled game through the given views in turn and yields, for each, the floor and then
 * whatever the measuring function passed to InEachView answers. At the small size that is
 * SteadyFrames, which sets the frame time against the floor; at the large size the view is timed
 * at rest and then while dragged. The game starts with the first figure asked for and is disposed
 * when the enumeration ends, so what one view leaves behind is where the next begins.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Bench;

/// <summary>What the frames of the busiest views cost, drawn as fast as this computer can.</summary>
internal static class PictureWork
{
    private const int Frames = 120;

    /// <summary>A folder that gets a picture of each view, to see what was measured.</summary>
    private static readonly string? PictureFolder = Environment.GetEnvironmentVariable("VELMORA_BENCH_PICTURES");

    public static IEnumerable<Figure> Small(string data, (string, Action<ShownGame>)[] views) =>
        InEachView(data, views, ShownGame.Small, SteadyFrames);

    public static Figure[] SteadyFrames(ShownGame game, string view, double floor)
    {
        // The median passes over a few costly frames, while the mean takes them in; hence garbage
        // is reported both ways.
        var (times, garbage) = game.Watch(Frames);
        return
        [
            new($"{view}, frame", times.Usual, "ms"),
            new($"{view}, against the floor", times.Usual / floor, "times", 8),
            new($"{view}, garbage of a steady frame", garbage.Usual, "KB", 1),
            new($"{view}, garbage with payments and saves", garbage.Mean, "KB"),
        ];
    }

    public static IEnumerable<Figure> Large(string data, (string, Action<ShownGame>)[] views) =>
        InEachView(data, views, ShownGame.Large, static (game, view, _) =>
        {
            // Evaluated from left to right: the frames at rest must be timed before the drag moves
            // the view.
            var (atRest, dragged) = (game.Watch(Frames).Milliseconds, Drag(game));
            return
            [
                new($"{view}, frame", atRest.Usual, "ms"),
                new($"{view}, slowest in twenty", atRest.WorstInTwenty, "ms", 33),
                new($"{view}, slowest in twenty while dragged", dragged.WorstInTwenty, "ms", 33),
            ];
        });

    private static IEnumerable<Figure> InEachView(
        string data, (string, Action<ShownGame>)[] views, (int Width, int Height) size, Func<ShownGame, string, double, Figure[]> measure)
    {
        using var game = ShownGame.Settled(data, size);
        foreach (var (name, enter) in views)
        {
            // This also forbids every window to open, so a view that needs one has to allow it
            // again in its own action.
            game.CloseWindows();
            enter(game);
            game.Settle();
            if (PictureFolder is not null) game.Desktop.SavePicture(Path.Combine(PictureFolder, $"{name}-{size.Width}.png"));
            game.Frame();
            string view = $"{name}, {size.Width} x {size.Height}";
            double floor = Floor.Measure(game.Desktop, size);
            yield return new Figure($"{view}, floor", floor, "ms");
            foreach (var figure in measure(game, view, floor)) yield return figure;
        }
    }

    /// <summary>The town is dragged back and forth.</summary>
    private static Samples Drag(ShownGame game)
    {
        // Swings about the middle of the screen, up to 300 across and 400 down; a full swing takes
        // about 94 frames, so 120 frames make one and a quarter.
        Vector2 At(int frame) => Screen.Size / 2 + new Vector2(300, 400) * MathF.Sin(frame / 15f);
        InputFeed.Press(At(0));
        var times = game.Watch(Frames, frame => InputFeed.Move(At(frame))).Milliseconds;
        InputFeed.Release(At(Frames));
        return times;
    }
}
