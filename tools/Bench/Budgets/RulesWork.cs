/*
 * Measures the rules in a single GameDriver that gets a copy of the kept save while it is killed.
 * The steps build on each other: a busy hour, single frames, frames that save, and last the
 * factory left alone. Figures are yielded lazily, so each step runs only when the next figure is
 * asked for.
 */
using System.Diagnostics;
using Velmora.Driver;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>What the rules of the late game cost, without window and sound.</summary>
internal static class RulesWork
{
    private const int Minutes = 60, Frames = 900, Saves = 20, MinutesToSleep = 10;

    public static IEnumerable<Figure> Measure(string data)
    {
        using var game = new GameDriver();
        game.Kill(meanwhile: () => KeptSave.Copy(Path.Combine(data, Path.GetFileName(SaveSystem.Folder)), SaveSystem.Folder));
        game.CloseWindows();

        double hour = Time(() =>
        {
            for (int minute = 0; minute < Minutes; minute++)
            {
                LateGame.KeepBusy();
                game.Skip(60);
            }
        });
        yield return new Figure("One hour of the late game in frames of 1/3 s", hour / 1000, "s", 10);

        LateGame.KeepBusy();
        // Samples sorts its values when it is constructed, so all 900 steps run here, once.
        var frames = new Samples(Enumerable.Range(0, Frames).Select(_ => Time(() => game.Host.Step())));
        yield return new Figure("Game logic, one frame of a finished factory", frames.Mean, "ms", 1);
        yield return new Figure("Game logic, a frame that saves everything",
            new Samples(Enumerable.Range(0, Saves).Select(_ => Save(game))).Usual, "ms");

        // KeepBusy is not called from here on, and these ten minutes pass before the counting
        // begins.
        game.Skip(MinutesToSleep * 60);
        yield return new Figure("Flushes to the disk a minute while the factory sleeps", CountFlushes(game) / (double)Minutes, "", 2);
    }

    private static int CountFlushes(GameDriver game)
    {
        var (count, last) = (0, LastFlush.Time);
        for (int frame = 0; frame * Clock.LongestFrame < Minutes * 60; frame++)
        {
            game.Host.Step(1, Clock.LongestFrame);
            // Looks once a frame, so several flushes within one frame count as one.
            if (LastFlush.Time is var now && now != last) (count, last) = (count + 1, now);
        }
        return count;
    }

    private static double Save(GameDriver game)
    {
        // Only the step below is timed, not this pass or the request to save.
        game.Pass(1.1);
        AutoSaver.SaveSoon();
        return Time(() => game.Host.Step());
    }

    /// <summary>Milliseconds.</summary>
    private static double Time(Action work)
    {
        long start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
