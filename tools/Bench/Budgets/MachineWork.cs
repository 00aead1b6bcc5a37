using System.Diagnostics;
using Velmora.Engine;

namespace Velmora.Bench;

/// <summary>What a game that stays open takes from the computer.</summary>
internal static class MachineWork
{
    /// <summary>Of the long frames of a simulated hour, at least one in so many is drawn.</summary>
    private const int DrawnEvery = 12;

    /// <summary>Long frames from one look at the game to the next.</summary>
    private const int FramesBetweenLooks = 180;

    /// <summary>Seconds of each look at the processor, and before it.</summary>
    private const double Look = 3;

    /// <summary>All that the process holds.</summary>
    public static double Megabytes => Environment.WorkingSet / 1024d / 1024;

    /// <summary>In a large window that is in use; the software renderer keeps its pictures in the same memory.</summary>
    public static IEnumerable<Figure> Memory(string data)
    {
        using var game = ShownGame.Settled(data, ShownGame.Large);
        Views.All[0].Enter(game);
        var passer = new Passer(game);
        double half = PlayHalfAnHour(game, passer), whole = PlayHalfAnHour(game, passer);
        yield return new Figure("Memory after an hour in the late game", whole, "MB", 700);
        yield return new Figure("Memory, growth in the second half of that hour", whole - half, "MB", 20);
    }

    public static IEnumerable<Figure> Processor(string data)
    {
        using var game = ShownGame.Settled(data, ShownGame.Small);
        Views.All[0].Enter(game);
        game.Settle();
        yield return new Figure("Processor, late game untouched", Cores(game), "cores", 1);
    }

    /// <summary>The first window of a new player.</summary>
    public static IEnumerable<Figure> ProcessorAtRest(string data)
    {
        using var game = new ShownGame(Path.Combine(data, "new player"), ShownGame.Small);
        yield return new Figure("Processor, nothing moves", Cores(game), "cores", .1);
    }

    /// <summary>Answers the megabytes that the process holds afterwards.</summary>
    private static double PlayHalfAnHour(ShownGame game, Passer passer)
    {
        for (int frame = 0; frame * Clock.LongestFrame < 30 * 60; frame++)
        {
            if (frame % 100 == 0) LateGame.KeepBusy();
            if (frame % FramesBetweenLooks == 0) passer.LookIn();
            Host.Hurries = frame % DrawnEvery != 0;
            game.Frame(Clock.LongestFrame);
        }
        Host.Hurries = false;
        return Megabytes;
    }

    /// <summary>Lets work that was begun ahead come to its end first.</summary>
    public static double Cores(ShownGame game)
    {
        Wait(game);
        var before = Environment.CpuUsage.TotalTime;
        Wait(game);
        return (Environment.CpuUsage.TotalTime - before).TotalSeconds / Look;
    }

    private static void Wait(ShownGame game)
    {
        var watch = Stopwatch.StartNew();
        game.Await(() => watch.Elapsed.TotalSeconds >= Look);
    }
}
