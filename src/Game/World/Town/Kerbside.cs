using System.Numerics;

namespace Velmora.Game;

/// <summary>What runs through the whole town: the railway, and the cars of its people, parked along the smaller streets.</summary>
internal static class Kerbside
{
    /// <summary>Room for one car, and what stays free before crossings.</summary>
    private const float Place = 13, FreeAtCrossings = 9;

    /// <summary>From a street's middle line to that of its parked cars, which stand in marked places, half on the kerb.</summary>
    private const float Aside = 3.3f;

    /// <summary>No car parks so near to where the factory's vehicles drive, or to where people stroll.</summary>
    private const float FreeForFleets = 9, FreeForPassers = 4;

    private static readonly string[] Cars =
        ["transport/car.red", "transport/car.blue", "transport/car.teal", "transport/taxi", "transport/car.violet", "transport/car.orange"];

    public static void LayRails(Gardener town)
    {
        const float Rail = 33.3f, Bed = .25f;
        var railway = TownPlan.Railway;
        for (float east = TownPlan.Seen.West; east < TownPlan.Seen.East; east += Rail) town.Put("park/rails", east, railway.Middle.Y, 90, up: Bed);
    }

    /// <summary>Railings where streets cross the river.</summary>
    public static void Bridge(Gardener town)
    {
        const float Rail = 10;
        var river = TownPlan.River;
        foreach (var street in TownPlan.Streets.Where(street => street.Runs == Runs.North && street.From < river.South))
            foreach (float side in (float[])[street.Patch.West + 1, street.Patch.East - 1])
                town.Line("place/fence.wood", new(side, river.South + Rail / 2 - 1), new(side, river.North - Rail / 2 + 1), Rail, up: Street.Height);
    }

    public static void Park(Gardener town)
    {
        // No truck of the factory comes this far along Berry Lane.
        Park(town, "farm/tractor", new(-198, -73.4f), 90);
        Park(town, "farm/wagon", new(-208.5f, -73.4f), 90);
        Park(town, "transport/car.blue", new(-224, -73.4f), 270);
        int number = 0;
        foreach (var street in TownPlan.Streets.Where(street => street.Width == Street.Lane))
        {
            Patch[] crossings =
                [TownPlan.Railway, TownPlan.River, .. TownPlan.Streets.Where(other => other.Runs != street.Runs).Select(other => other.Patch)];
            for (float along = street.From + Place; along < street.To - Place; along += Place)
            {
                var at = street.Place(along);
                // Every few places one is taken, never two in the same way.
                if (++number * 7 % 5 > 1 || !TownPlan.Seen.Holds(at) || Array.Exists(crossings, other => other.Grown(FreeAtCrossings).Holds(at)))
                    continue;
                int side = number % 2 * 2 - 1;
                var (aside, yaw) = street.Runs == Runs.East ? (Vector2.UnitY, side > 0 ? 270 : 90) : (Vector2.UnitX, side > 0 ? 0 : 180);
                at += aside * side * Aside;
                if (!FactoryRoads.IsNear(at, FreeForFleets) && !Passers.StrollNear(at, FreeForPassers))
                    Park(town, Cars[number * 5 % Cars.Length], at, yaw);
            }
        }
    }

    private static void Park(Gardener town, string car, Vector2 at, float yaw) =>
        town.Put("place/parking", at.X, at.Y, yaw, up: Street.Height).Put(car, at.X, at.Y, yaw, up: Street.Height);
}
