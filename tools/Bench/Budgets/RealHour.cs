using System.Diagnostics;

namespace Velmora.Bench;

/// <summary>The late game in a window that can be seen, for an hour by the clock; then the budgets of its busiest view once more.</summary>
internal static class RealHour
{
    private const int Minutes = 60;

    public static IEnumerable<Figure> Measure(string data)
    {
        using var game = ShownGame.Settled(data, ShownGame.Small, visible: true);
        var (name, enter) = Views.All[0];
        enter(game);
        double half = Play(game, Minutes / 2), whole = Play(game, Minutes / 2);
        yield return new Figure("Memory after an hour by the clock", whole, "MB", 700);
        yield return new Figure("Memory, growth in its second half", whole - half, "MB", 20);
        yield return new Figure("Processor after that hour", MachineWork.Cores(game), "cores", 1);
        foreach (var figure in PictureWork.SteadyFrames(game, $"{name} after that hour", Floor.Measure(game.Desktop, ShownGame.Small))) yield return figure;
    }

    /// <summary>Answers the megabytes that the process holds afterwards.</summary>
    private static double Play(ShownGame game, int minutes)
    {
        for (int minute = 0; minute < minutes; minute++)
        {
            LateGame.KeepBusy();
            var watch = Stopwatch.StartNew();
            game.Await(() => watch.Elapsed.TotalMinutes >= 1);
        }
        return MachineWork.Megabytes;
    }
}
