using System.Numerics;

namespace Velmora.Game;

/// <summary>A piece of ground that is made to measure: across and along its own heading, which is turned by a multiple of 90 degrees.</summary>
internal readonly record struct Paving(string Kind, Vector2 Middle, Vector2 Size, int Yaw = 0)
{
    public string Model => FormattableString.Invariant($"{Kind} {Size.X:0.##}x{Size.Y:0.##}");

    /// <summary>A piece that covers an area and runs north, or east.</summary>
    public static Paving Over(string kind, Patch patch, Runs runs = Runs.North) =>
        runs == Runs.North ? new(kind, patch.Middle, patch.Size) : new(kind, patch.Middle, new Vector2(patch.Size.Y, patch.Size.X), 90);
}

/// <summary>Cuts streets into the pieces they are built of: straight ones with crossings between them.</summary>
internal static class Roadworks
{
    /// <summary>Kerb on either side of a road.</summary>
    private const float Kerb = 1.8f;

    /// <summary>Stripes for people on foot: how long they are, and how far their middle lies from the crossing.</summary>
    private const float Stripes = 2.7f, StripesFrom = 2.2f;

    public static IEnumerable<Paving> Pave(IReadOnlyList<Street> streets)
    {
        foreach (var street in streets)
        {
            var crossings = streets.Where(other => Meet(street, other)).OrderBy(other => other.At).ToArray();
            if (street.Runs == Runs.East)
                foreach (var other in crossings) yield return Crossing(street, other);

            float from = street.From;
            bool fromCrossing = false;
            foreach (var other in crossings)
            {
                foreach (var piece in Straight(street, from, other.At - other.Width / 2, fromCrossing, true)) yield return piece;
                from = other.At + other.Width / 2;
                fromCrossing = true;
            }
            foreach (var piece in Straight(street, from, street.To, fromCrossing, false)) yield return piece;
        }
    }

    private static bool Meet(Street one, Street other) => one.Runs != other.Runs && Reaches(one, other) && Reaches(other, one);

    private static bool Reaches(Street street, Street other) => street.From <= other.At + other.Width / 2 && street.To >= other.At - other.Width / 2;

    private static IEnumerable<Paving> Straight(Street street, float from, float to, bool fromCrossing, bool toCrossing)
    {
        if (to - from < 1) yield break;
        yield return Paving.Over("ground/street", (street with { From = from, To = to }).Patch, street.Runs);
        if (fromCrossing) yield return StripesAt(street, from + StripesFrom);
        if (toCrossing) yield return StripesAt(street, to - StripesFrom);
    }

    private static Paving StripesAt(Street street, float at)
    {
        var road = street with { From = at - Stripes / 2, To = at + Stripes / 2, Width = street.Width - 2 * Kerb };
        return Paving.Over("ground/stripes", road.Patch, street.Runs);
    }

    private static Paving Crossing(Street east, Street north)
    {
        var patch = new Patch(north.Patch.West, east.Patch.South, north.Patch.East, east.Patch.North);
        bool[] closed = [north.To <= patch.North + 1, east.To <= patch.East + 1, north.From >= patch.South - 1, east.From >= patch.West - 1];
        string kind = closed.Count(way => way) switch { 0 => "ground/crossing", 1 => "ground/junction", _ => "ground/bend" };
        // The piece is made with its front closed, a bend also to its right.
        int turns = kind == "ground/bend"
            ? Enumerable.Range(0, 4).First(i => closed[i] && closed[(i + 1) % 4])
            : Math.Max(0, Array.IndexOf(closed, true));
        var size = turns % 2 == 0 ? patch.Size : new Vector2(patch.Size.Y, patch.Size.X);
        return new Paving(kind, patch.Middle, size, turns * 90);
    }
}
