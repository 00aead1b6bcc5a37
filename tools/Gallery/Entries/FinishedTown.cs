using System.Numerics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The factory's town when everything is bought, with a vehicle on each of its rounds: it shows whether there is room for all.</summary>
internal static class FinishedTown
{
    /// <summary>From the middle of a way to that of its right lane.</summary>
    private const float Lane = 2.6f;

    /// <summary>Vehicles of a fleet, or a few more.</summary>
    private const int Most = 6;

    /// <summary>The first at which the factory has its full size.</summary>
    private const int Tier = 6;

    private static readonly Dictionary<string, string[]> Fleets = new()
    {
        ["berry truck"] = ["transport/truck.full", "transport/truck.blue", "transport/truck.gold.full", "transport/truck.teal"],
        ["tank loader"] = ["transport/loader.full", "transport/loader.blue"],
        ["pit loader"] = ["transport/barrel_loader"],
        ["oven loader"] = ["transport/loader.red.full", "transport/loader.red"],
        ["warehouse loader"] = ["transport/loader.orange.full", "transport/loader.orange"],
        ["order loader"] = ["transport/loader.teal.full"],
    };

    public static SceneObject Build()
    {
        var location = FactoryTown.Build();
        location.Get<LocationView>()!.SetLocationTier(Tier);
        location.Get<LocationView>()!.SetIsSecondTankBuilt(true);
        Finish(location);
        Improve(location);
        int number = 0;
        foreach (var fleet in Rounds.All.GroupBy(round => round.Fleet))
            foreach (var round in fleet.Where((_, i) => i % (fleet.Count() / Most + 1) == 0)) Drive(round, number++, location.Children[0]);
        return location;
    }

    private static void Finish(SceneObject thing)
    {
        if (thing.Name is "site" or "built") thing.SetActive(thing.Name == "built");
        foreach (var part in thing.Children) Finish(part);
    }

    /// <summary>The first line has the best machines, and all have managers.</summary>
    private static void Improve(SceneObject location)
    {
        foreach (var machine in location.GetAllBelow<ManufacturerView>())
        {
            machine.UpdateGrade(Machines.Grades - 1 - machine.Id, playAnimation: false, currentProgress: 0);
            machine.SetActiveManager(machine.Id + 1);
            machine.BuyManufacture(playAnimation: false);
        }
    }

    /// <summary>Each somewhere else on its way, every second one on its way back.</summary>
    private static void Drive(Round round, int number, SceneObject town)
    {
        const int Places = 11;
        Vector2[] way = number % 2 > 0 ? [.. round.Way.Reverse()] : round.Way;
        float left = round.Length / 2 * (number * 4 % Places + .5f) / Places;
        int leg = 1;
        for (; left > Vector2.Distance(way[leg - 1], way[leg]); leg++) left -= Vector2.Distance(way[leg - 1], way[leg]);

        var ahead = Vector2.Normalize(way[leg] - way[leg - 1]);
        var at = way[leg - 1] + ahead * left + new Vector2(ahead.Y, -ahead.X) * Lane;
        string[] fleet = Fleets[round.Fleet];
        var vehicle = new SceneObject(round.Fleet, town);
        vehicle.Pose.LocalPosition = new Vector3(at.X, TownPlan.HeightAt(at), at.Y);
        vehicle.Pose.LocalAngles = new Vector3(0, MathF.Atan2(ahead.X, ahead.Y) * 180 / MathF.PI, 0);
        vehicle.Add(new ModelView { Model = fleet[number % fleet.Length], Use = ModelUse.Travelling });
    }
}
