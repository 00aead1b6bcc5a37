namespace Velmora.Game;

/// <summary>What runs through the whole town: the railway, and the cars of its people, parked along the smaller streets.</summary>
internal static class Kerbside
{
    /// <summary>Room for one car, and what stays free before crossings.</summary>
    private const float Place = 13, FreeAtCrossings = 9;

    /// <summary>From a street's middle line to that of its parked cars.</summary>
    private const float Aside = 2.1f;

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
        town.Put("farm/tractor", -198, -75.6f, 90, up: Street.Height).Put("farm/wagon", -208.5f, -75.6f, 90, up: Street.Height)
            .Put("transport/car.blue", -222, -82.8f, 270, up: Street.Height);
        int number = 0;
        foreach (var street in TownPlan.Streets.Where(street => street.Width == Street.Lane))
        {
            Patch[] crossings =
                [TownPlan.Railway, TownPlan.River, .. TownPlan.Streets.Where(other => other.Runs != street.Runs).Select(other => other.Patch)];
            for (float along = street.From + Place; along < street.To - Place; along += Place)
            {
                var at = street.Place(along);
                // Every few places one is taken, never two in the same way.
                if (++number * 7 % 5 > 1 || !TownPlan.Seen.Holds(at) || Array.Exists(crossings, other => other.Grown(FreeAtCrossings).Holds(at))) continue;
                int side = number % 2 * 2 - 1;
                string car = Cars[number * 5 % Cars.Length];
                if (street.Runs == Runs.East) town.Put(car, at.X, at.Y + side * Aside, side > 0 ? 270 : 90, up: Street.Height);
                else town.Put(car, at.X + side * Aside, at.Y, side > 0 ? 0 : 180, up: Street.Height);
            }
        }
    }
}
