using System.Diagnostics;

namespace Velmora.Bench;

/// <summary>
/// The late game in a window that can be seen and is in use, for an hour by the clock; then
/// the budgets of its busiest view once more.
/// </summary>
internal static class RealHour
{
    private const int Minutes = 60;

    public static IEnumerable<Figure> Measure(string data)
    {
        using var game = ShownGame.Settled(data, ShownGame.Large, visible: true);
        var (name, enter) = Views.All[0];
        enter(game);
        var passer = new Passer(game);
        double half = Play(game, passer, Minutes / 2), whole = Play(game, passer, Minutes / 2);
        yield return new Figure("Memory after an hour by the clock", whole, "MB", 700);
        yield return new Figure("Memory, growth in its second half", whole - half, "MB", 20);
        yield return new Figure("Processor after that hour", MachineWork.Cores(game), "cores", 1);
        foreach (var figure in PictureWork.SteadyFrames(game, $"{name} after that hour", Floor.Measure(game.Desktop, ShownGame.Large)))
            yield return figure;
    }

    /// <summary>Answers the megabytes that the process holds afterwards.</summary>
    private static double Play(ShownGame game, Passer passer, int minutes)
    {
        for (int minute = 0; minute < minutes; minute++)
        {
            var watch = Stopwatch.StartNew();
            LateGame.KeepBusy();
            passer.LookIn();
            game.Await(() => watch.Elapsed.TotalMinutes >= 1);
        }
        return MachineWork.Megabytes;
    }
}
