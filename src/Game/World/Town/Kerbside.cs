namespace Velmora.Game;

/// <summary>The cars of the town's people, parked along its smaller streets.</summary>
internal static class Kerbside
{
    /// <summary>Room for one car, and what stays free before crossings.</summary>
    private const float Place = 13, FreeAtCrossings = 9;

    /// <summary>From a street's middle line to that of its parked cars.</summary>
    private const float Aside = 2.1f;

    private const float OnStreet = .43f;

    private static readonly string[] Cars =
        ["transport/car.red", "transport/car.blue", "transport/car.teal", "transport/taxi", "transport/car.violet", "transport/car.orange"];

    public static void Park(Gardener town)
    {
        int number = 0;
        foreach (var street in TownPlan.Streets.Where(street => street.Width == Street.Lane))
        {
            var crossings = TownPlan.Streets.Where(other => other.Runs != street.Runs).ToArray();
            for (float at = street.From + Place; at < street.To - Place; at += Place)
            {
                // Every few places one is taken, never two in the same way.
                if (++number * 7 % 5 > 1 || crossings.Any(other => MathF.Abs(other.At - at) < other.Width / 2 + FreeAtCrossings)) continue;
                int side = number % 2 * 2 - 1;
                float yaw = (street.Runs == Runs.East ? 90 : 0) + (side > 0 ? 180 : 0);
                string car = Cars[number * 5 % Cars.Length];
                if (street.Runs == Runs.East) town.Put(car, at, street.At + side * Aside, yaw, up: OnStreet);
                else town.Put(car, street.At + side * Aside, at, yaw + 180, up: OnStreet);
            }
        }
    }
}
