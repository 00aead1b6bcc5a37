/*
 * Lays out the plots where something is grown or kept, each method placing things on a Gardener by
 * numbers counted from the plot's middle. Fixed things come first and Scatter last, because
 * Scatter alone looks at the places already taken; Put, Line, Grid and Arrange place without
 * asking. Bed is shared by the crop plots, the mill and the nursery. The scattering on a plot
 * draws on one random sequence, so a changed Scatter also shifts the ones after it.
 */
using System.Numerics;

namespace Velmora.Game;

/// <summary>What farmers make of a plot.</summary>
internal static class Farmland
{
    /// <summary>
    /// Scatter goes through the names in turn, so a name given twice comes twice as often: six
    /// things are at most two flowers and four tufts.
    /// </summary>
    private const string Wild = "place/flowers place/tuft place/tuft";

    /// <summary>Fruit trees in rows with bees for them, and the press house in the corner that is nearest to the camera.</summary>
    public static void Orchard(Gardener plot)
    {
        var reach = plot.Reach(4);
        // 29 by 32 units in the north-east corner, one more on each side than the paving laid in
        // it. Part keeps this room free on the plot; what Arrange then puts there is noted only by
        // the part's own Gardener.
        var yard = new Patch(reach.X - 26, reach.Y - 29, reach.X + 3, reach.Y + 3);
        plot.Line("place/fence.wood", new(5 - reach.X, -reach.Y - 1), new(reach.X - 5, -reach.Y - 1), 10, 90)
            .Put("farm/hive", -reach.X + 2, reach.Y - 2).Put("farm/hive", -reach.X + 6, reach.Y - 3).Put("farm/hive", -reach.X + 3, reach.Y - 7)
            .Part("press yard", yard.Middle.X, yard.Middle.Y, yard.Size).Arrange("""
                ground/path 27x30     0     0
                home/press_house     -3     0
                produce/box           9.5  -9      12
                produce/box           9.5  -5      -8
                place/table           9     7.5
                place/keg.gold        2    13.5
                place/keg.gold       -7    13.5
                people/visitor.4      9.5   0     270
                """);
        // Put does not ask whether a place is taken, so the loops themselves leave out the yard.
        // Only the first column lies west of 12 - reach.X (the next is at 15 - reach.X); it stops
        // 10 short of the northern reach, clear of the hives, which come down to 7 short of it.
        for (float east = 4 - reach.X; east <= reach.X; east += 11)
            for (float north = 4 - reach.Y; north <= reach.Y - (east < 12 - reach.X ? 10 : 1); north += 10.5f)
                if (!yard.Grown(2).Holds(new(east, north)))
                    plot.Put((int)(east + north) % 2 == 0 ? "farm/fruit_tree" : "farm/fruit_tree.gold",
                        east, north, east * 37 + north * 11, 1.2f, 3.5f);
        plot.Scatter(Wild, 6, 2.5f);
    }

    public static void Sunflowers(Gardener plot) => Crops(plot, "farm/sunflowers", "farm/sunflowers");

    public static void Wheat(Gardener plot) => Crops(plot, "farm/wheat", "farm/wheat");

    public static void Lavender(Gardener plot) => Crops(plot, "farm/lavender", "farm/lavender");

    public static void Vegetables(Gardener plot) => Crops(plot, "farm/cabbages", "farm/pumpkins");

    public static void Pasture(Gardener plot)
    {
        Fence(plot);
        var reach = plot.Reach(3);
        // The fence stands 3 inside the plot's edge, so a margin of 8 holds sheep and cows 5
        // inside the rails. Their counts are upper limits: one that finds no room in twelve tries
        // is left out.
        plot.Put("place/tree", 7 - reach.X, 7 - reach.Y, 0, 1.3f, 4).Put("place/tree.light", reach.X - 8, 6 - reach.Y, 40, 1.15f, 4)
            .Put("farm/hay", -2, reach.Y - 6, 20, 1, 3).Put("farm/hay", 3, reach.Y - 7, 80, 1, 3).Put("farm/well", reach.X - 7, reach.Y - 8, 0, 1, 4)
            .Scatter("farm/sheep", 4, 4, 8).Scatter("farm/cow", 3, 5, 8).Scatter("place/bush place/tree.light place/bush", 6, 3, 6)
            .Scatter(Wild, 16, 2.5f);
    }

    /// <summary>Farmhouse, barn and silo around a yard.</summary>
    public static void Farmyard(Gardener plot) => plot.Arrange("""
        ground/path 26x47         2      2
        ground/path 18x6        -10     -8
        farm/barn               -13    -13      0  1    13
        farm/silo               -15      3      0  1     5
        home/farmhouse           15     13      0  1    12
        farm/tractor              3     -8     35  1     5
        farm/well                 4      7      0  1     4
        farm/hay                 -1    -21     15  1     3
        farm/hay                  4    -20    -10  1     3
        produce/box               9    -14      8
        produce/box               9    -18     -6
        produce/box.empty        13    -17     20
        place/sacks              13    -12     60
        place/planter             3.5   15
        place/bicycle            13.5   -1     70
        farm/wagon               20    -18      0  1     6
        place/tree              -18     20      0  1.3   4
        place/tree.light         20     -6     50  1.2   4
        place/bush               21     -1
        farm/fruit_tree          -8     20      0  1     3.5
        farm/fruit_tree.gold     -1     21     80  1     3.5
        people/worker             6      2    120
        office/DogPet             9.5   -2.5  200   .6
        """).Emit("smoke", 12.7f, 7.7f, 16.9f).Scatter("farm/hen", 7, 1.5f, new Patch(-6, -4, 10, 8)).Scatter(Wild, 10, 2);

    /// <summary>The old mill on its meadow, with wheat around it.</summary>
    public static void Mill(Gardener plot)
    {
        var reach = plot.Reach(4);
        // From here the chain runs on the part, so body and sails are counted from the mill's
        // middle and move with it.
        plot.Part("mill", -4, -4, new(16, 16)).Put("farm/mill.body", 0, 0)
            .Moving("farm/mill.sails", new(5.8f, 17.7f, 0), new Rotate { X = 22 }, throwsShadow: true);
        plot.Part("fire", 10, 10, new(5, 5)).Home(Fireplace.Build);
        Bed(plot, "farm/wheat", reach.X - 6, 0, 12, reach.Y * 2);
        // Runs from -reach.X to reach.X - 18, which leaves 6 units to the eastern bed, whose near
        // edge is at reach.X - 12.
        Bed(plot, "farm/wheat", -9, reach.Y - 5, reach.X * 2 - 18, 10);
        plot.Arrange("""
            place/sacks             6    3    20
            place/sacks             8   -2    80
            place/fence.wood       11.5 -8
            place/fence.wood       11.5  2
            place/hedge            -8  -21    90  1     8
            place/bench             5    9    90
            people/visitor.8        6   -8   150
            """).Scatter("place/tree place/pine place/birch place/tree.light", 7, 3.5f, 3, 1.2f).Scatter(Wild, 14, 2);
    }

    /// <summary>Greenhouses and flower beds.</summary>
    public static void Nursery(Gardener plot)
    {
        var reach = plot.Reach(4);
        // One greenhouse with its two beds spans from 5.5 west of east to 19 east of it, so a step
        // of 27 leaves 2.5 between groups. With a reach of 30 they stand at -22 and 5.
        for (float east = 8 - reach.X; east < reach.X - 4; east += 27)
        {
            plot.Put("farm/greenhouse", east, 7 - reach.Y, 0, .9f, 11).Put("place/planter", east + 7.5f, 1 - reach.Y)
                .Put("place/planter", east + 7.5f, 7 - reach.Y)
                .Put("produce/box.empty", east + 8, 13 - reach.Y, 20);
            Bed(plot, "farm/lavender", east + 1, reach.Y - 7, 13, 15);
            Bed(plot, "farm/cabbages", east + 14, reach.Y - 7, 10, 15);
        }
        // This is the middle of the first lavender bed. Part gets no room and so keeps nothing
        // free, but the bed has already done that.
        plot.Part("sprinkler", 9 - reach.X, reach.Y - 7).Home(Sprinkler.Build);
        plot.Put("people/worker.teal", reach.X - 4, -2, 60).Scatter("place/bush place/flowers place/tuft", 18, 2);
    }

    /// <summary>A bed of plants that run in rows to the north.</summary>
    public static void Bed(Gardener plot, string plant, float east, float north, float width, float length)
    {
        const float Row = 4.5f, Clump = 7;
        // Whole clumps only: a bed of 13 by 15 gets 2 by 2, from 12 / 4.5 and 14 / 7. Under 5.5
        // wide or 8 long it stays bare soil.
        var count = ((int)((width - 1) / Row), (int)((length - 1) / Clump));
        plot.Pave("ground/soil", east, north, width, length)
            .KeepFree(new Patch(east - width / 2, north - length / 2, east + width / 2, north + length / 2).Grown(-1))
            .Grid(plant, new(east, north), count, new(Row, Clump), 2.5f);
    }

    /// <summary>Rails all around a plot.</summary>
    public static void Fence(Gardener plot)
    {
        const float Half = 5;
        // The outermost rails have their middles half a length, 5, before the corners. Line rounds
        // the number of steps and stretches the spacing to fit: a plot 60 wide has 44 between
        // those middles, so five rails stand 11 apart.
        var (east, north) = (plot.Size.X / 2 - 3, plot.Size.Y / 2 - 3);
        foreach (int side in (int[])[-1, 1])
            plot.Line("place/fence.wood", new(Half - east, north * side), new(east - Half, north * side), Half * 2, 90)
                .Line("place/fence.wood", new(east * side, Half - north), new(east * side, north - Half), Half * 2);
    }

    private static void Crops(Gardener plot, string west, string east)
    {
        const float Way = 4;
        var reach = plot.Reach(4);
        // Each bed reaches from Way / 2 to reach.X, so a path of 4 stays open along the middle for
        // the scarecrow and the box.
        float width = reach.X - Way / 2, length = reach.Y * 2 - 2;
        Bed(plot, west, -width / 2 - Way / 2, 0, width, length);
        Bed(plot, east, width / 2 + Way / 2, 0, width, length);
        plot.Put("farm/scarecrow", 0, 3, 100, 1.15f).Put("produce/box", .5f, 4 - reach.Y, 10).Scatter("place/flowers place/tuft", 12, 1, .5f);
    }
}
