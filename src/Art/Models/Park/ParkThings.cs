/*
 * Supplies the models of the station, its track, a bench, a bunch of balloons and the fountain in
 * three sizes. Register gives the catalogue functions rather than finished models; each takes a
 * Palette when it is called and shapes a Clay from it. The builder calls change the Clay they are
 * made on, so the loops can drop their result and return the same variable. The fountain starts
 * from the model place/fountain and borrows its berry from TradePosts.
 */
using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>The station of the park and what stands along its ways.</summary>
internal static class ParkThings
{
    private static readonly Paint StationGreen = "2FB67C";

    public static void Register()
    {
        Catalogue.AddOnly("park", "park/station", Station,
            new Part("door", (0, 2, 0), _ => new Clay().Box(.8, 1.5, .2, StationGreen, (0, .5, .46), .05)));
        Catalogue.AddOnly("park", "park/rails", Rails);
        Catalogue.Add("place/bench", Bench);
        Catalogue.Add("place/balloons", p => Balloons(p));
        for (int level = 1; level <= 3; level++)
        {
            // A for loop has one variable for all its turns, so a lambda holding level itself
            // would read 4 once the loop is over. The copy keeps 1, 2 or 3.
            int grown = level;
            Catalogue.AddOnly("park", $"park/fountain.{level}", p => Fountain(p, grown));
        }
    }

    private static Clay Station(Palette p)
    {
        var station = new Clay()
            .Box(9, .5, 2.8, p.Cream, default, .1).Box(9, .1, .3, "FFC03A", (0, .45, 1.1), .02)
            .Box(3.4, 2.3, 1.7, "FFE0B0", (0, .5, -.4), .12)
            .Window(.8, .9, p, (-.95, 1.2, .46)).Window(.8, .9, p, (.95, 1.2, .46)).Box(.72, 1.45, .06, p.Dark, (0, .5, .46), .01)
            .Box(9.4, .24, 2.9, StationGreen, (0, 2.9, .1), .08).Box(9.4, .14, .2, p.Cream, (0, 2.86, 1.5), .04)
            .Box(3.7, .9, 2, StationGreen, (0, 3.1, -.4), .2)
            .Disc(.62, .2, p.Cream, (0, 3.9, .75), (90, 0, 0), 20).Disc(.5, .24, "FFFFFF", (0, 3.9, .75), (90, 0, 0), 20)
            .Box(.07, .4, .06, p.Dark, (0, 3.9, .9), .01).Box(.3, .07, .06, p.Dark, (.12, 3.88, .9), .01);
        // The posts start on the platform at .5 and are 2.4 high, so they end at 2.9, where the
        // roof begins.
        foreach (double x in new[] { -4, -2.4, 2.4, 4 }) station.Cylinder(.1, .1, 2.4, p.Dark, (x, .5, .5), 8);
        return station;
    }

    /// <summary>Ten steps of straight track.</summary>
    private static Clay Rails(Palette p)
    {
        var rails = new Clay().Slab(0, 0, 10, 2.5, .07, "D9C2A4");
        // Sixteen sleepers at .625 fill the ten steps exactly: the last lies at 4.685 and the
        // first of an adjoining piece at 5.31, so the spacing runs on across the joint.
        for (int i = 0; i < 16; i++) rails.Box(.26, .1, 1.9, "9A6240", (-4.69 + i * .625, .07, 0), 0);
        foreach (int side in Sides) rails.Box(10, .12, .13, "8C86A8", (0, .15, side * .6), 0);
        return rails;
    }

    private static Clay Bench(Palette p)
    {
        var bench = new Clay().Box(1.6, .12, .5, p.Wood, (0, .36, 0), .04).Box(1.6, .5, .1, p.Wood, (0, .5, -.24), .04);
        foreach (int side in Sides) bench.Box(.1, .36, .46, p.Dark, (side * .6, 0, 0), .02);
        return bench;
    }

    private static Clay Balloons(Palette p)
    {
        var balloons = new Clay();
        foreach (var (x, y, z, colour) in new (double, double, double, Paint)[] { (0, 2.1, -.05, "F4577F"), (.2, 1.8, .3, "FFC03A"),
            (.3, 1.75, -.25, "45A8F2"), (.1, 2.5, .1, "38C7B8") })
            balloons.Pipe(default, (x, y, z), .02, p.Cream, 4).Ball(.27, colour, (x, y, z), 2);
        return balloons;
    }

    /// <summary>The fountain grows: first the basin, then drops all around, then the golden rim.</summary>
    private static Clay Fountain(Palette p, int level)
    {
        var drop = new Paint("D6F5FF").Lit("3AA0CC");
        // The berry grows with the level: .7, .8, then .9 of its size.
        var fountain = p.Make("place/fountain").Add(TradePosts.Berry(p), 0, 2.1, 0, 0, .6 + .1 * level);
        for (int i = 0; level > 1 && i < 10; i++)
            for (int k = 0; k < 6; k++)
            {
                // Dividing by 5.0 keeps the fraction, so t runs from 0 to 1. The first drop of a
                // jet is at radius .85 and height 1.95, the last at 1.7 and about .86.
                double a = i * Math.PI / 5 + .2, t = k / 5.0, r = .85 + t * .85;
                fountain.Ball(.085 + .02 * (k % 2), drop, (Math.Cos(a) * r, 1.95 + Math.Sin(t * 2.6) * .5 - t * 1.35, Math.Sin(a) * r), 0);
            }
        return level > 2 ? fountain.Ring(2.2, .12, p.RoofC, (0, .5, 0)).Ring(.92, .07, p.RoofC, (0, 1.92, 0), steps: 20) : fountain;
    }
}
