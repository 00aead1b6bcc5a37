using System.Diagnostics;
using Velmora.Driver;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>An event city with everything built: the way there, its busiest views, and what going there and back leaves behind.</summary>
internal static class CityWork
{
    private const int Trips = 25, TripsToWarmUp = 3, Goals = 20;

    /// <summary>The first way there finds nothing of the city in the caches.</summary>
    public static IEnumerable<Figure> Measure(string data, CityEventType city)
    {
        string folder = Path.Combine(data, city.LowerName());
        LateGame.PrepareCity(folder, city);
        using (var game = ShownGame.Settled(folder, ShownGame.Small))
        {
            var watch = Stopwatch.StartNew();
            yield return new Figure($"The way to {city}, the first time", Go(game, city), "ms", 3000);
            game.Await(() => game.IsWhole);
            yield return new Figure($"The way to {city}, the first time, until its light is final", watch.Elapsed.TotalMilliseconds, "ms");
            Go(game, CityEventType.None);
            yield return new Figure($"The way to {city}, again", Go(game, city), "ms", 3000);
        }
        (string, Action<ShownGame>)[] views =
        [
            ($"{city}, machines", game => Arrive(game, city)),
            ($"{city}, fields", static game => Aim.LookAt(Scenes.Active.All<FieldView>().Last().Object)),
        ];
        foreach (var figure in PictureWork.Small(folder, views).Concat(PictureWork.Large(folder, views))) yield return figure;
    }

    public static IEnumerable<Figure> Memory(string data)
    {
        string folder = Path.Combine(data, "trips");
        LateGame.PrepareCity(folder, CityEventType.Sky);
        using var game = ShownGame.Settled(folder, ShownGame.Small);
        var (before, half, whole) = (Travel(game, TripsToWarmUp), Travel(game, Trips), Travel(game, Trips));
        yield return new Figure($"Memory, growth in {Trips} trips to a city", half.Objects - before.Objects, "MB");
        yield return new Figure($"Memory, growth in {Trips} more", whole.Objects - half.Objects, "MB", 2);
        yield return new Figure("Memory of all else in the process, growth in those", whole.Others - half.Others, "MB", 20);
    }

    /// <summary>Answers the milliseconds until the loading screen has gone and nothing is missing in the town.</summary>
    private static double Go(ShownGame game, CityEventType city)
    {
        var watch = Stopwatch.StartNew();
        PreparedEvent.SetOutFor(city);
        game.Frame();
        game.Await(() => game.IsPlayable && !Host.IsWorldUnfinished);
        if (game.Get<ICityEvents>().CurrentCityEvent != city) throw new InvalidOperationException($"The way to {city} led elsewhere.");
        return watch.Elapsed.TotalMilliseconds;
    }

    private static void Arrive(ShownGame game, CityEventType city)
    {
        Go(game, city);
        game.CloseWindows();
        game.Get<LocationView>().SetEventProgressView(Goals);
    }

    /// <summary>Answers megabytes afterwards: of the objects that are alive, and of all that the process holds beside them.</summary>
    private static (double Objects, double Others) Travel(ShownGame game, int trips)
    {
        for (int trip = 0; trip < trips; trip++)
        {
            Go(game, CityEventType.Sky);
            Go(game, CityEventType.None);
        }
        game.Settle();
        double objects = GC.GetTotalMemory(forceFullCollection: true) / 1e6;
        return (objects, (Environment.WorkingSet - GC.GetGCMemoryInfo().TotalCommittedBytes) / 1e6);
    }
}
