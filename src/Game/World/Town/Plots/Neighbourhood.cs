/*
 * Fills a Gardener's plot with houses, shops, play places or the railway station, one public
 * method for each kind of plot. Positions count east and north from the plot's middle, so negative
 * numbers lie west and south. Cottages and Terraces work out from the plot's size how many houses
 * fit and finish with Lively, while the other methods rely mostly on fixed tables and numbers. No
 * state is kept between calls: all results go into the Gardener. Within a method the order is the
 * same throughout: KeepFree or FreeRailway first where there is one, then things with a fixed
 * place, and Scatter last.
 */
using System.Numerics;

namespace Velmora.Game;

/// <summary>Where people live, shop, learn and play.</summary>
internal static class Neighbourhood
{
    private const string Trees = "place/tree place/blossom place/birch place/tree.light", Low = "place/flowers place/bush place/tuft place/flowers";

    /// <summary>
    /// Shop reads both arrays with the same number, 0 to 3, so entries at one index belong
    /// together. The houses pick a colour with % 4, so a shorter Colours would fail and a fifth
    /// entry would never be reached.
    /// </summary>
    private static readonly string[] Colours = ["", ".blue", ".gold", ".teal"], Goods = ["flower", "donut", "cup", "berry"];

    /// <summary>Houses with a garden each, their doors to the east.</summary>
    public static void Cottages(Gardener plot)
    {
        // The casts round down, and Max keeps at least one garden on a small plot. A plot of 60 by
        // 40 gives 2 rows of 2, each garden 30 by 20, so what is left over widens the gardens.
        int rows = Math.Max(1, (int)(plot.Size.X / 27)), along = Math.Max(1, (int)(plot.Size.Y / 18));
        var garden = plot.Size / new Vector2(rows, along);
        for (int row = 0; row < rows; row++)
            for (int i = 0; i < along; i++)
            {
                // The house stands 9.5 from its garden's west edge and halfway along it. On the
                // plot of 60 by 40 that gives east -20.5 and 9.5, north -10 and 10.
                var (east, north) = (garden.X * row + 9.5f - plot.Size.X / 2, garden.Y * (i + .5f) - plot.Size.Y / 2);
                // The fence runs 1.3 inside the garden's northern border, so it does not fall on
                // the line shared with the next garden.
                float hedge = north + garden.Y / 2 - 1.3f;
                // Rows are two colours apart: with two houses each, row 0 takes colours 0 and 1,
                // row 1 takes 2 and 3.
                plot.Put("home/cottage" + Colours[(row * 2 + i) % 4], east, north, room: 8.5f)
                    .Pave("ground/path", east + 9, north - 2.5f, 8, 2.6f).Put("place/post_box", east + 12.5f, north + .5f)
                    .Line("place/fence", new(east - 6, hedge), new(east + 11, hedge), 9, 90, .9f, 4.5f)
                    .Put(i % 2 > 0 ? "farm/fruit_tree" : "place/blossom", east + 9, north + 5.5f, i * 70, .9f, 3);
            }
        // Only the first cottage smokes. The point is 2.7 west and 3 south of that house, so 6.8
        // has to move along with the 9.5 above.
        plot.Emit("smoke", 6.8f - plot.Size.X / 2, garden.Y / 2 - plot.Size.Y / 2 - 3, 14);
        Lively(plot);
    }

    /// <summary>Narrow houses wall to wall, with a row of trees before them.</summary>
    public static void Terraces(Gardener plot)
    {
        const float House = 11.2f;
        // Unlike rows, along has no lower limit: a plot less than 15.2 deep gets trees but no
        // houses. A depth of 40 gives 36 / 11.2, so 3 houses.
        int rows = Math.Max(1, (int)(plot.Size.X / 28)), along = (int)((plot.Size.Y - 4) / House);
        for (int row = 0; row < rows; row++)
        {
            float east = plot.Size.X / rows * row + 8.5f - plot.Size.X / 2, end = plot.Size.Y / 2 - 6;
            for (int i = 0; i < along; i++)
            {
                // Centres the row on the plot: 3 houses stand at -11.2, 0 and 11.2, and 2 at -5.6
                // and 5.6. Dividing by 2f matters, as whole-number division would push an even
                // count off the middle.
                float north = (i - (along - 1) / 2f) * House;
                // Steps of 3 through 4 colours give 0, 3, 2, 1, so all four appear before one
                // repeats. The next row starts one further on, so houses side by side across rows
                // differ too.
                plot.Put("home/terrace" + Colours[(row + i * 3) % 4], east, north, room: 7)
                    .Put("place/planter", east + 7.4f, north + 2.5f, 0, .8f, 1.5f);
            }
            plot.Line(row % 2 > 0 ? "place/tree.light" : "place/birch", new(east + 13, -end), new(east + 13, end), 13, 30, room: 3);
        }
        Lively(plot);
    }

    /// <summary>Shops around a place with tables and stalls.</summary>
    public static void Shops(Gardener plot)
    {
        var reach = plot.Reach(10);
        // Shops 0 to 2 form the west side at north -17, 0 and 17, and shop 3 closes the south
        // side.
        for (int i = 0; i < 3; i++) Shop(plot, i, -reach.X, (i - 1) * 17);
        Shop(plot, 3, 1, -reach.Y);
        // Columns follow Put's arguments: model, east, north, then optional angle, scale and room;
        // ground rows carry their size after the name. These are fixed numbers, while the shops'
        // distance comes from reach.
        plot.Arrange("""
            ground/grass 14x9      18     -2
            place/tree.light       15     -2      0  1     3
            place/blossom          21     -2     40  1     3
            place/table            -2      4      0  1     4
            place/table             3     12     30  1     4
            place/table             9      4     60  1     4
            place/stall            19     14      0  1     6
            place/stall            19     25      0  1     6
            place/planter           6     -5
            place/planter         -11     27
            place/bicycle          -4     20     80
            place/bicycle          -4     23     85
            place/bin              13      8
            place/bench             3     24     90
            place/balloons         13     19
            people/visitor.1       -4     11     90
            people/visitor.6       12     11    200
            people/visitor.3        6     -1     30
            people/visitor.8       14     25    -20
            people/visitor.9       -8     13    110
            people/visitor.2       10     20    250
            place/tree              9     28      0  1     3
            """).Scatter("place/flowers place/planter", 8, 2.5f);
    }

    /// <summary>What it sells can be seen on its roof, from wherever one looks.</summary>
    private static void Shop(Gardener plot, int number, float east, float north) => plot.Put("home/shop" + Colours[number], east, north, room: 9)
        .Moving("home/shop_sign." + Goods[number], new(east + 3, 14.2f, north + 3), new Billboard());

    /// <summary>Stalls in rows around a fountain.</summary>
    public static void Market(Gardener plot)
    {
        float row = plot.Reach(8).X * .72f;
        // Three pairs of stalls, at north -14, 0 and 14, each with a box and a keg. Only the
        // northern pair gets gold kegs, and i * 13 turns the boxes differently from pair to pair.
        for (int i = -1; i <= 1; i++)
            foreach (float east in (float[])[-row, row])
                plot.Put("place/stall", east, i * 14, room: 6).Put("produce/box", east + 5.5f, i * 14 - 3, i * 13)
                    .Put(i > 0 ? "place/keg.gold" : "place/keg", east + 5, i * 14 + 3);
        // The water and the fountain model are placed separately, both at 0, 0, and have to be
        // moved together.
        plot.Emit("fountain", 0, 0, 9.8f).Arrange("""
            place/fountain      0     0      0  1.15  11
            place/bench         0   -12     90
            place/bench        -1    12     90
            place/balloons      5    13
            park/gate           0    25      0  1      8
            """);
        for (int i = 0; i < 10; i++) plot.Scatter($"people/visitor.{i}", 1, 2, 8);
        plot.Scatter("place/planter place/flowers", 10, 2.5f, 4).Scatter("place/tree place/blossom", 6, 4, 5);
    }

    /// <summary>
    /// A scale of .8 makes the visitors child-sized.
    /// </summary>
    public static void School(Gardener plot) => plot.Arrange("""
        ground/path 10x48       2     0
        home/school           -12     0      0  1.1  17
        place/slide            15   -14      0  1     5
        place/swing            15    12      0  1     6
        place/sand_pit         15     0      0  1     6
        people/visitor.2       10     6     40   .8
        people/visitor.7       18     5    200   .8
        people/visitor.0       11    -9     90   .8
        people/visitor.5        4     1     90   .8
        people/visitor.9        5     4    200   .8
        place/bicycle           1   -20
        place/bicycle           1   -17
        place/banner            3    20
        place/banner            3   -23
        """).Scatter(Trees, 9, 3.5f, 4, 1.15f).Scatter(Low, 14, 2);

    /// <summary>
    /// The tiles reach from -13 to 21 east, so the picnic at -18 lies beside them. The visitor next
    /// to the bench has no .8 and stays full-sized, as the grown-up among children.
    /// </summary>
    public static void Playground(Gardener plot) => plot.Arrange("""
        ground/tiles 34x30      4     0
        place/slide            -4    -6      0  1.2   5
        place/swing             8     8      0  1.2   6
        place/sand_pit         10    -7      0  1.2   6
        place/picnic          -18    12     20  1.1   4
        place/bench            -7     8     90
        people/visitor.3       -7     4     90
        people/visitor.7        3    -1     10   .8
        people/visitor.9       13     1    250   .8
        place/balloons        -10     1
        """).Scatter(Trees, 12, 3.5f, 4, 1.2f).Scatter(Low, 16, 2);

    /// <summary>The open-air bath.</summary>
    public static void Bath(Gardener plot) => plot.KeepFree(new(-18, -14, 10, 10)).Arrange("""
        ground/tiles 40x34     -2     0
        ground/water 24x20     -4    -2
        place/lounger          13   -10     90
        place/lounger          13    -4     90
        place/lounger          13     2     90
        place/lounger          13     8     90
        place/table             6    13      0  1     4
        place/table            -6    13     30  1     4
        place/stall           -17    13      0  1     6
        people/visitor.3        9.5  -1    260
        people/visitor.7        0    11    180   .8
        """).Scatter(Trees, 12, 3.5f, 4, 1.2f).Scatter(Low, 14, 2);

    /// <summary>
    /// The area kept free is exactly the grass, 42 by 28 around the middle. It is set before
    /// Scatter runs, so that trees stay off the pitch; the bench and banners at north 17 are 3
    /// outside it.
    /// </summary>
    public static void Pitch(Gardener plot) => plot.KeepFree(new(-21, -14, 21, 14)).Arrange("""
        ground/grass 42x28      0     0
        place/goal             19     0    -90  1.3
        place/goal            -19     0     90  1.3
        people/visitor.0        6     3     90
        people/visitor.3       -5    -4    270
        people/visitor.7       11    -6    290
        people/visitor.4      -12     5     80
        place/bench             0    17
        place/banner           20    17
        place/banner          -20    17
        """).Scatter(Trees, 12, 3.5f, 3, 1.2f).Scatter(Low, 14, 2);

    /// <summary>Where the train waits.</summary>
    public static void Station(Gardener plot)
    {
        const float OnRails = .9f, First = 21.5f, Every = 11.4f;
        string[] coaches = ["park/coach", "park/coach.teal", "park/coach.violet"];
        Nature.FreeRailway(plot).Put("park/engine", First + 12.5f, 0, 90, up: OnRails);
        // Coaches stand at 21.5, 10.1, -1.3, -12.7 and -24.1, westward behind the engine at 34,
        // and the three colours start again at the fourth.
        for (int i = 0; i < 5; i++) plot.Put(coaches[i % 3], First - i * Every, 0, 90, up: OnRails);
        // Everything listed lies south of the train, which stands along north 0. The two paths
        // overlap between north -20 and -18.5, so no gap shows where they meet.
        plot.Arrange("""
            ground/path 44x12        0  -14
            ground/path 10x9        16  -23
            park/station             0  -12     90  1    16
            people/visitor.2         8   -6
            people/visitor.8        -6   -6     20
            people/visitor.5        16   -6.5
            place/bench             19  -11     90
            place/bus_stop          28  -20     90  1     6
            transport/taxi         -30  -20     90  1     5
            place/sacks            -20   -8     20
            place/hedge.long       -36  -10     90  1     6
            """).Scatter(Trees, 34, 3.5f, 3, 1.25f).Scatter(Low, 44, 2);
    }

    /// <summary>Small gardens along the railway, each with a hut and a bed.</summary>
    public static void Allotments(Gardener plot)
    {
        // Garden i takes plants[i] and huts[i], so both arrays need as many entries as the loop
        // below has steps.
        string[] plants = ["farm/cabbages", "farm/pumpkins", "farm/sunflowers"], huts = ["place/hut.red", "place/hut.blue", "place/hut"];
        Nature.FreeRailway(plot);
        for (int i = 0; i < 3; i++)
            foreach (float north in (float[])[-17, 17])
            {
                float east = (i - 1) * 19;
                // The bed is 16 deep around north 17 or -17, so it ends 9 from the middle line
                // where the railway runs.
                Farmland.Bed(plot, plants[i], east - 3, north, 10, 16);
                // Fences stand 9.5 east of a garden's middle, half the spacing of 19, and so mark
                // the border with the next garden.
                plot.Put(huts[i], east + 6, north - 3, room: 4).Put("place/lounger", east + 6, north + 4, 40)
                    .Put("place/fence", east + 9.5f, north - 4).Put("place/fence", east + 9.5f, north + 5);
            }
        plot.Put("people/visitor.8", -7, 26, 40).Put("people/visitor.4", 10, -8, 250).Scatter(Low, 16, 1.5f, 2)
            .Scatter("farm/fruit_tree place/blossom", 5, 3);
    }

    /// <summary>Neighbours, and what lies around between houses.</summary>
    private static void Lively(Gardener plot)
    {
        // Counted from the eastern edge, so these neighbours keep their distance to it on a plot
        // of any width: 60 across puts them at 24 and 25.
        float east = plot.Size.X / 2 - 2;
        plot.Put("people/visitor.5", east - 4, 3, 100).Put("people/visitor.8", east - 3, -13.5f, 10).Put("place/bicycle", east - 3, -6, 20)
            .Scatter("place/flowers place/bush place/tuft place/flowers", 20, 1.6f, 2);
    }
}
