using System.Diagnostics;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>How long the way to the park takes, from the click until nothing is missing there, and what going there and back leaves behind.</summary>
internal static class ParkWork
{
    private const int Trips = 100, FramesOfAStay = 3;

    /// <summary>After so many, light of cars and citizens that was not asked for lately has been let go: it makes up tens of megabytes.</summary>
    private const int FramesUntilTidy = 2000;

    public static IEnumerable<Figure> Measure(string data)
    {
        using var game = ShownGame.Settled(data, ShownGame.Small);
        yield return new Figure("The way to the park, the first time", GoThere(game), "ms");
        game.Await(() => game.IsWhole);
        GoHome(game);
        yield return new Figure("The way to the park, again", GoThere(game), "ms", 1000);
        GoHome(game);
        StayAway(game);
        var watch = Stopwatch.StartNew();
        yield return new Figure("The way to the park after its scene was unloaded", GoThere(game), "ms", 1000);
        game.Await(() => game.IsWhole);
        yield return new Figure("The same until its loading screen has faded away", watch.Elapsed.TotalMilliseconds, "ms");

        double before = Travel(game, Trips), after = Travel(game, Trips);
        yield return new Figure("Memory, growth in a hundred trips to the park", after - before, "MB", 1);
    }

    private static double GoThere(ShownGame game)
    {
        var watch = Stopwatch.StartNew();
        game.Get<IParkCityState>().GoToPark();
        game.Frame();
        game.Await(() => game.Get<IParkCityState>().IsParkActive && game.IsUncovered);
        return watch.Elapsed.TotalMilliseconds;
    }

    private static void GoHome(ShownGame game)
    {
        game.Watch(FramesOfAStay);
        ViewHolder.GetView<GoHomeButton>()!.Object.GetAllBelow<Engine.Button>(inactiveToo: true)[0].Clicked.Raise();
        if (game.Get<IParkCityState>().IsParkActive) throw new InvalidOperationException("The park cannot be left.");
        game.Watch(FramesOfAStay);
    }

    /// <summary>Until the park's scene has gone.</summary>
    private static void StayAway(ShownGame game)
    {
        while (ParkLocationView.TryGetFountainView(out _) || game.Get<IParkCityState>().IsParkLoading) game.Frame(Engine.Clock.LongestFrame);
        game.Settle();
    }

    /// <summary>From the park home and back; answers the megabytes of objects that are alive afterwards.</summary>
    private static double Travel(ShownGame game, int trips)
    {
        for (int trip = 0; trip < trips; trip++)
        {
            GoHome(game);
            game.Get<IParkCityState>().GoToPark();
        }

        game.Settle();
        game.Watch(FramesUntilTidy);
        return GC.GetTotalMemory(forceFullCollection: true) / 1e6;
    }
}
