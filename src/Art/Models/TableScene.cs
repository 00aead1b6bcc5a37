/*
 * Describes a small factory town as a list of models with place, heading and scale. Spots joins
 * three sources: single things read from a text table, rows of machines and beds of bushes worked
 * out in loops. They stay in the artist's units there, and TierViews cuts its views from them.
 * Placements holds the same things converted to world units, each marked as travelling or
 * standing. Nothing is random, so the town comes out the same each time.
 */
using System.Globalization;
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>One thing of a scene, in world units; yaw in degrees as an object's pose takes it.</summary>
public sealed record Placement(string Model, Vector3 Position, float Yaw, float Scale, ModelUse Use);

/// <summary>The factory as a model on a table: a whole small town around its middle, dressed for every theme.</summary>
public static class TableScene
{
    /// <summary>In an artist's units.</summary>
    internal readonly record struct Spot(string Model, Point At, double Heading, double Scale);

    /// <summary>
    /// Filled once, when the type is initialised, in the order of Spots. Layout is a constant and
    /// therefore ready by then; a static field declared further down would not be. An entry that
    /// can't be read makes the initialisation of the whole type fail.
    /// </summary>
    public static IReadOnlyList<Placement> Placements { get; } = [.. Spots.Select(Place)];

    /// <summary>
    /// Builds a new list on each access, reading the table again, so a caller that needs it
    /// repeatedly should keep the result. The order is table, machines, bushes.
    /// </summary>
    internal static IEnumerable<Spot> Spots => [.. Read(), .. Lines(), .. Fields()];

    /// <summary>Everything one by one: model, forward, right, then heading in degrees, scale and height where they are not 0, 1 and .4.</summary>
    private const string Layout = """
        ground/factory             0      0       0  1     0
        production/depot         -14     -3.6
        production/tank           -5.5  -13.5     0  .92
        production/tank           -1.3  -14.4     0  .92
        production/pit             3.9  -13.2     0  .9
        warehouse/hall            15      2.9     0  .86
        workshop/hall              3     15
        office/house              14.6   14.6
        place/fountain            20.2   20.2

        produce/box              -18    -11.9    11
        produce/box              -11.8  -18
        produce/box              -13.4     .9    17
        produce/box              -12.1     .6
        produce/box              -12.7     .7     6  .96   1.05
        place/keg                  1.3  -11.9
        place/keg                   .4  -11.8
        place/keg.blue            -3.4  -11.8
        place/keg.gold            11.9    5.4
        place/lamp                -6.2   -6.2     0  1.1
        place/lamp                -6.2   11.8     0  1.1
        place/lamp                11.8   -6.2     0  1.1
        place/lamp               -11.8   -6.2     0  1.1
        place/lamp                -6.2  -11.8     0  1.1
        place/lamp                11.8   11.8     0  1.1

        place/hedge.long         -17.4    6.1
        place/hedge.long           6.1  -19      90
        place/hedge                6.1   17.5    90
        place/hedge               17.8    6.1
        place/hedge               11.9   17.2    90
        place/hedge               17.2   11.9
        place/tree               -15.6    3.6     0  1.1
        place/tree.light         -12.4    4.4    57  1.2
        place/pine               -16       .8     0  1.1
        place/tree                 5.4   20.2     0  1.1
        place/tree.light           2.6   21.4     0  1.2
        place/tree                20.5    3.8     0  1.15
        place/pine                21.4    1.2     0  1.2
        place/tree                13     20.5     0  1.25
        place/tree.light          20.5   13       0  1.25
        place/tree.light          12.6   17.8
        place/tree                17.8   12.6
        place/pine                23     17       0  1.2
        place/pine                17     23       0  1.2
        place/pine                32.8   13.4    57  1.24
        place/tree.light          19.3   32.2    75  1.28
        place/tree               -18.3  -37.6   115  1.2
        place/pine               -31.3  -22.1    86  1.2
        place/tree.light          20.1   31.1   155  1.28
        place/pine               -31.8  -18.7    80  1.2
        place/pine                39.6   18.6    92  1.1
        place/tree.light          16     37.6    63
        place/tree               -16    -32.3     0  1.1
        place/pine               -33    -19.6    97  1.1
        place/pine                34.5   18.4   143  1.2
        place/tree               -16.8  -36.5   143  1.1
        place/pine               -34.2  -22.2    52  1.3

        place/flowers             17.6   19.2
        place/flowers            -18.3  -33.8    75
        place/flowers             16.8   14.9   149
        place/flowers             18.8   18.5   223
        place/flowers            -35.5  -17.8   298
        place/flowers             20.1   18.4    12
        place/flowers            -19.5  -31.8    87
        place/flowers            -31.8  -15     161
        place/flowers             17.4   14.4   236
        place/flowers             15.8   17.5   310
        place/flowers            -11.9    5.9    25
        place/flowers              5.9  -11.9    99
        place/flowers              5.9   11.9   174
        place/flowers             11.8    6     248
        place/flowers             17.4   17.4   323  1.4
        place/flowers             19     15.4    37  1.4
        place/flowers             15.4   19     112  1.4
        place/tuft                23.9   13.6
        place/tuft                21     19.6
        place/tuft                32.6   23.9
        place/tuft               -21.1  -31
        place/tuft                12.7   21.4
        place/tuft                17.8   21.5
        place/tuft               -18.5  -36
        place/tuft               -31.2  -17.8
        place/tuft                21.8   15.3
        place/tuft                30.6   18.1
        place/tuft               -23.2  -33.3
        place/tuft                24     15.4
        place/tuft                33     12.3
        place/tuft               -22.7  -30.3
        place/tuft                12.9   33.5
        place/tuft                33.1   21.6
        place/tuft                23.8   21.4
        place/tuft                31.8   13.5
        place/tuft                22.5   33.9
        place/tuft                12.5   13.8
        place/tuft                15.3   23.2
        place/tuft                13.4   20.8
        place/tuft                18.3   33.3
        place/tuft               -33.7  -14.6

        people/worker            -18    -13.4   -56  1.12  .43
        people/worker.orange     -18    -16.6   -38  1.12  .43
        people/worker            -13.6  -18     -61  1.12  .43
        people/worker.teal       -19.5  -18     -33  1.12  .43
        people/worker.orange     -12.2    -.6   -44  1.12  .43
        people/worker             -6.5   -1.2   -56  1.12  .43
        people/worker.orange      -2.2    6.4   -38  1.12  .43
        people/worker              2.3    6.5   -73  1.12  .43
        people/worker.teal         6.5    2.2   -50  1.12  .43
        people/worker.orange       6.5   -2.4   -38  1.12  .43
        people/worker              4.9   11.9   -44  1.12  .43
        people/worker.orange      12.1    6     -67  1.12  .43
        people/worker             18.9    6.4   -50  1.12  .43
        people/worker            -12     -6.3   -56  1.12  .43
        people/visitor.0          17.9   16.6   -50  1.1
        people/visitor.1          16.2   18.9   -50  1.1
        people/visitor.2          18.4   18.2   -50  1.1

        transport/truck.full      -3.5   -9.8   180  1.06  .13
        transport/truck.blue.full  9.8    3.2   -90  1.06  .13
        transport/truck.gold      -9.8  -13.2    90  1.06  .13
        transport/truck.full       2.2    9.8     0  1.06  .13
        transport/truck.teal       9.9   19     -90  1.06  .13
        transport/truck.full      -8.2   -3.4   -90  1.06  .13
        transport/loader.full      5.6   -8.2     0  1.15  .13
        transport/loader.full      8.2   -4.2    90  1.15  .13
        transport/loader.blue.full -7.9   7.2   -90  1.15  .13
        transport/loader.full     18.5    8.1   180  1.15  .13
        """;

    /// <summary>
    /// Turns each line of the table into a spot, taking the columns by position. The line for
    /// warehouse/hall with 15, 2.9, 0 and .86 gives x 15, z 2.9, heading 0 and scale .86, and the
    /// height falls back to .4.
    /// </summary>
    private static IEnumerable<Spot> Read()
    {
        foreach (var line in Layout.Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            // Runs of spaces count as one separator, so the columns can be aligned freely.
            var cells = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            // Only columns at the end can be left out: whoever wants to give a height has to write
            // heading and scale too. The invariant culture makes the point the decimal sign on
            // every system. Text that is not a number throws a FormatException.
            double Cell(int i, double otherwise) => i < cells.Length ? double.Parse(cells[i], CultureInfo.InvariantCulture) : otherwise;
            // A line of nothing but spaces has no cells and is passed over. Cells after the sixth
            // are ignored.
            if (cells.Length > 0) yield return Place(cells[0], Cell(1, 0), Cell(2, 0), Cell(3, 0), Cell(4, 1), Cell(5, .4));
        }
    }

    /// <summary>Three lines of machines side by side.</summary>
    private static IEnumerable<Spot> Lines()
    {
        // Runs for z = -4.4, 0 and 4.4. The limit of 5 lies well between the last value and the
        // next, 8.8, so rounding can't add or drop a line.
        for (double z = -4.4; z < 5; z += 4.4)
        {
            // The belt keeps its full size and the machines shrink to .88. The slicer shares the
            // belt's middle, with the others 4.4 before and behind it.
            yield return Place("production/belt.full", 0, z);
            yield return Place("production/oven", -4.4, z, 0, .88);
            yield return Place("production/slicer", 0, z, 0, .88);
            yield return Place("production/temperer", 4.4, z, 0, .88);
        }
    }

    /// <summary>Four beds of sixteen bushes, a few of them still young.</summary>
    private static IEnumerable<Spot> Fields()
    {
        // The index of the bed is needed only to choose the young bushes; the pair is the bed's
        // middle, from which the bushes are counted.
        foreach (var (bed, (x, z)) in new[] { (-14.8, -14.8), (-21.2, -14.8), (-14.8, -21.2), (-21.2, -21.2) }.Index())
        {
            yield return Place("field/bed", x, z);
            for (int i = 0; i < 16; i++)
            {
                // The && binds before the ||, so this reads as bushes 1, 2 and 5 of bed 1, or 3
                // and 6 of bed 2. That makes 5 young ones among 64.
                bool young = bed == 1 && i is 1 or 2 or 5 || bed == 2 && i is 3 or 6;
                // The whole-number division i / 4 gives the row and i % 4 the place in it. Bush 6
                // has row 1 and place 2, so it stands at x - .66 and z + .7 from the bed's middle.
                yield return Place(young ? "field/Base_Tree.bare" : "field/Base_Tree.ripe", x - 2 + i / 4 * 1.34, z - 2 + i % 4 * 1.35,
                    i * 131 % 31 - 15, .92 + i * 53 % 13 * .01 - .06, .62);
            }
        }
    }

    /// <summary>
    /// The defaults are the same as those Read uses for missing columns, so change them in both
    /// places. The height goes in as the middle value of the point.
    /// </summary>
    private static Spot Place(string model, double x, double z, double heading = 0, double scale = 1, double height = .4) =>
        new(model, (x, height, z), heading, scale);

    /// <summary>
    /// Converts one spot for Placements; the scale is a plain factor and needs no conversion.
    /// </summary>
    private static Placement Place(Spot spot)
    {
        // The name alone decides, by its exact beginning with case respected. A new kind of moving
        // thing has to be named under one of these two groups or be added here, or it counts as
        // standing.
        bool travels = spot.Model.StartsWith("people/", StringComparison.Ordinal) || spot.Model.StartsWith("transport/", StringComparison.Ordinal);
        // Position and heading are converted together, since the yaw of a pose isn't the artist's
        // heading taken over as it is.
        var (position, yaw) = Units.OnTheMap(spot.At, spot.Heading);
        return new Placement(spot.Model, position, yaw, (float)spot.Scale, travels ? ModelUse.Travelling : ModelUse.Standing);
    }
}
