/*
 * Fills woods, open country, a pond, a river bank, a green, a camp and the ground along the
 * railway, each on a Gardener that counts from the plot's middle. Water, ways and rails have to be
 * kept free before anything is scattered, because Pave notes no place as taken, and the river and
 * the rails are not laid here at all. Camp and AtRailway free the railway first and end in Wood,
 * so a change to Wood shows on them too.
 */
namespace Velmora.Game;

/// <summary>Plots without buildings.</summary>
internal static class Nature
{
    /// <summary>
    /// One blank parts the names, as Scatter splits at each and a second would yield an empty name.
    /// Flowers stand twice in Low and so make up half of its turns.
    /// </summary>
    private const string Trees = "place/tree place/birch place/tree.light place/pine", Low = "place/flowers place/bush place/tuft place/flowers";

    /// <summary>
    /// The number of trees follows the area, one for 95 square units: 60 by 50 asks for 31, fewer
    /// if room runs out.
    /// </summary>
    public static void Wood(Gardener plot) => plot
        .Scatter("place/pine place/tree place/pine place/birch place/tree.light", (int)(plot.Size.X * plot.Size.Y / 95), 3.2f, 4, 1.25f)
        .Scatter("place/bush place/rock place/flowers place/tuft", 16, 2);

    /// <summary>Woods here, a clearing there.</summary>
    public static void Country(Gardener plot) => plot
        .Scatter("place/pine place/tree place/pine place/birch place/tree.light place/pine", (int)(plot.Size.X * plot.Size.Y / 190), 4, 4, 1.35f)
        .Scatter("place/bush place/rock place/flowers place/tuft place/bush", (int)(plot.Size.X * plot.Size.Y / 300), 3, 3, 1.2f);

    /// <summary>A pond with ducks, reeds and a boat.</summary>
    public static void Pond(Gardener plot)
    {
        var reach = plot.Reach(13);
        // On a plot of 60 by 50 the water runs from -17 to 13 and from -12 to 12. The 4 units left
        // in the east are for the bench at reach.X. Boats and ducks have fixed places, so a much
        // smaller plot would leave them ashore.
        var water = new Patch(-reach.X, -reach.Y, reach.X - 4, reach.Y);
        plot.Pave("ground/water", water.Middle.X, 0, water.Size.X, water.Size.Y).KeepFree(water).Arrange("""
            place/boat   -4   6    60
            place/boat    6 -10   150
            place/duck   -8  -3   200
            place/duck   -5  -5   220
            place/duck  -10  -6   190
            place/rock  -11   9    20
            place/reeds -12   7
            place/reeds  -9  11    60
            place/reeds   9  12    30
            """)
            .Put("place/reeds", 2 - reach.X, 3 - reach.Y).Put("place/reeds", 4 - reach.X, 2 - reach.Y, 90)
            .Put("place/reeds", reach.X - 6, reach.Y - 2, 40)
            .Put("place/rock", reach.X - 5, 2 - reach.Y, 30).Put("place/bench", reach.X, 2, 90).Put("people/visitor.2", reach.X + 3, -4, -80)
            .Scatter(Trees, 22, 3.2f, 4, 1.2f).Scatter(Low, 24, 2);
    }

    /// <summary>A bank of the river with boats, ducks and reeds.</summary>
    public static void Bank(Gardener plot)
    {
        // Nothing is paved here: the band only keeps trees out of a river that must run east along
        // the plot's middle. KeepFree marks rows from -11 to 9 in steps of 4, each with a radius
        // of 3.
        var river = new Patch(-plot.Size.X / 2, -11, plot.Size.X / 2, 11);
        plot.KeepFree(river).Arrange("""
            place/boat        -12    3    95
            place/duck          5   -3    80
            place/duck          8   -5   100
            place/duck          2   -5    60
            place/reeds        -8   -9
            place/reeds        -5   -8    60
            place/reeds        14    8    30
            place/rock         10    8    10
            place/rock        -14    9    70
            place/bench         2   14
            people/visitor.6    6   14   180
            """).Scatter(Trees, 14, 3.5f, 3, 1.25f).Scatter(Low, 18, 2);
    }

    /// <summary>Lawn, trees and benches where two ways cross.</summary>
    public static void Green(Gardener plot)
    {
        var reach = plot.Reach(2);
        // The freed strips are 4 wide against 6 for the ways, yet they cover them: marks at -2 and
        // 2 with a radius of 3 reach out to 5.
        plot.Pave("ground/path", 0, 0, plot.Size.X - 3, 6).Pave("ground/path", 0, 0, 6, plot.Size.Y - 3)
            .KeepFree(new(-reach.X, -2, reach.X, 2)).KeepFree(new(-2, -reach.Y, 2, reach.Y)).Arrange("""
                place/bench         8    6   90
                place/bench        -8    6   90
                place/lamp          5    5
                place/lamp         -5   -5
                place/picnic       14  -12   20  1    4
                people/visitor.0   10  -12   80
                people/visitor.4    1   12   10
                """).Scatter("place/blossom place/tree place/birch place/tree.light", 15, 3.5f, 5, 1.2f).Scatter(Low, 20, 2);
    }

    /// <summary>A small garden between workshops.</summary>
    public static void Corner(Gardener plot) => plot.Put("place/bench", 0, 0).Put("place/lamp", plot.Size.X / 2 - 2, plot.Size.Y / 2 - 2)
        .Scatter("place/tree place/tree.light place/pine", (int)(plot.Size.X * plot.Size.Y / 110), 3.5f, 3, 1.1f).Scatter(Low, 12, 1.7f, 2);

    /// <summary>Tents around a fire, as far from the railway as can be.</summary>
    public static void Camp(Gardener plot)
    {
        // The rectangle holds tents, fire and people alike, so the fire's part needs no room of
        // its own. Part leaves the chain on the fire, which is why the next statement starts again
        // from plot.
        FreeRailway(plot).KeepFree(new(-26, -28, 10, -6)).Part("fire", -8, -15).Home(Fireplace.Build);
        Wood(plot.Arrange("""
            place/tent         -22  -19   20  1.3
            place/tent.red     -11  -23.5 90  1.3
            place/tent.blue      2  -22  110  1.2
            people/visitor.3    -4  -11.5  220
            people/visitor.1   -12.5 -12  140
            people/visitor.9    -3  -16  270
            place/picnic         4  -12   30
            place/bicycle      -21  -10   50
            """));
    }

    /// <summary>A wood that the railway runs through.</summary>
    public static void AtRailway(Gardener plot) => Wood(FreeRailway(plot));

    /// <summary>
    /// Call it before scattering, since it cannot clear what already stands. The band crosses the
    /// whole plot along its middle, where the rails must run.
    /// </summary>
    public static Gardener FreeRailway(Gardener plot) => plot.KeepFree(new(-plot.Size.X / 2, -6, plot.Size.X / 2, 6));
}
