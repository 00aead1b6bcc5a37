/*
 * Builds the landmarks, boats and small decorations of the asia city and registers them by name,
 * together with the city's ground pieces. The builders return new Clay and keep no state; heights
 * are stacked by hand, with parts sunk slightly into one another so that joints stay closed.
 * Bridge is also called by AsiaGround for bridges made to measure, so its shape must hold for
 * other lengths than the one registered here.
 */
using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>The landmarks of the asia city.</summary>
internal static class AsiaSights
{
    public static void Register()
    {
        new AsiaGround().Register();
        Catalogue.AddOnly("asia", "asia/pagoda", Pagoda);
        Catalogue.AddOnly("asia", "asia/tea_house", TeaHouse);
        Catalogue.AddOnly("asia", "asia/gate", Gate);
        Catalogue.AddOnly("asia", "asia/lantern", Lantern);
        Catalogue.AddOnly("asia", "asia/bridge", p => Bridge(p, 6.2));
        // The four berries lie behind the canopy, around x = -1.1. Their lowest centres at .85,
        // less the radius .28, put them on the deck, whose top is at .56.
        Catalogue.AddOnly("asia", "asia/boat", p => Boat(p).Berries(p, 2, 2, .85, -1.1));
        Catalogue.AddOnly("asia", "asia/boat.empty", Boat);
        Catalogue.AddOnly("asia", "asia/koi", _ => new Clay().Capsule(.16, .5, "FF6A3D", (0, .16, 0), (0, 0, 90), 8)
            .Cone(.16, .3, "FFFFFF", (-.5, 0, 0), 6, (0, 0, -90)));
        Catalogue.AddOnly("asia", "asia/lily", _ => new Clay().Cylinder(.4, .4, .05, "4FB35A", default, 10)
            .Ball(.17, "FF9CC6", (0, .15, 0)));
        Catalogue.AddOnly("asia", "asia/bamboo", _ => Bamboo());
        Catalogue.Replace("asia", "place/lamp", Lantern);
    }

    private static Clay Pagoda(Palette p)
    {
        var pagoda = new Clay().Cylinder(3.3, 3.5, .4, p.Cream, default, 8);
        var light = new Paint("FFE08A").Lit("FF9A00", .4);
        double y = .4;
        // A storey's walls are 1.25 high and its roof .85, which makes 2.1, but y grows by 1.85
        // only: the next storey starts .25 deep in the roof below. After four storeys y is 7.8,
        // and the spire starts there, inside the last roof.
        foreach (double width in new[] { 3.6, 3, 2.4, 1.8 })
        {
            pagoda.Box(width, 1.25, width, p.Cream.Shaded(.86), (0, y, 0), .06).Box(width + .08, .3, width + .08, p.RoofA, (0, y, 0), .04);
            // Windows go on the front and right faces only; the other two stay plain.
            foreach (double at in new[] { -.3 * width, .3 * width })
                pagoda.Box(.42, .72, .12, light, (at, y + .42, width / 2), .03).Box(.12, .72, .42, light, (width / 2, y + .42, at), .03);
            pagoda.Tent(width + 1.5, .85, p.RoofA, p.RoofC, (0, y + 1.25, 0), .46);
            y += 1.85;
        }
        return pagoda.Cylinder(.08, .14, 1.1, p.RoofC, (0, y, 0), 8).Ball(.28, p.RoofC, (0, y + .3, 0)).Ball(.18, p.RoofC, (0, y + .8, 0));
    }

    private static Clay TeaHouse(Palette p) => new Clay()
        .Cylinder(2.3, 2.4, .4, p.Cream, default, 8)
        .Around(6, 1.8, (c, _, x, z) => c.Cylinder(.12, .12, 2, p.RoofA, (x, .4, z), 8))
        .Cylinder(.5, 2.8, 1.2, p.RoofB.Shaded(.84), (0, 2.35, 0), 6).Cylinder(2.86, 2.74, .16, p.RoofC, (0, 2.28, 0), 6)
        .Ball(.28, p.RoofC, (0, 3.7, 0))
        .Cylinder(.8, .8, .5, p.Wood, (0, .4, 0), 14).Dome(.36, "7CC6A0", (0, .9, 0), sides: 12).Ball(.1, "7CC6A0", (0, 1.3, 0), 0);

    private static Clay Gate(Palette p)
    {
        // The tablet spans 2.9 to 3.6, so it bites .1 into both the lower beam, which ends at 3,
        // and the upper one, which begins at 3.5.
        var gate = new Clay().Box(5.4, .36, .6, p.RoofA, (0, 3.5, 0), .1).Box(5.9, .24, .8, p.Dark, (0, 3.82, 0), .08)
            .Box(4.3, .3, .4, p.RoofA, (0, 2.7, 0), .08)
            .Box(.8, .7, .2, p.RoofC, (0, 2.9, 0), .05);
        foreach (int side in Sides)
            gate.Cylinder(.24, .28, 3.6, p.RoofA, (side * 1.9, 0, 0), 12).Cylinder(.34, .36, .4, p.Dark, (side * 1.9, 0, 0), 12);
        return gate;
    }

    private static Clay Lantern(Palette p) => new Clay()
        .Cylinder(.05, .07, 1.9, p.Trunk, default, 6).Box(.7, .08, .08, p.Trunk, (.28, 1.85, 0), .02)
        .Dome(.32, new Paint("FF4A3D").Lit("FF3010", .4), (.56, 1.42, 0), 0, 180, 12, (1, 1.2, 1))
        .Cylinder(.16, .16, .08, p.RoofC, (.56, 1.77, 0), 8).Cylinder(.16, .16, .08, p.RoofC, (.56, 1, 0), 8);

    public static Clay Bridge(Palette p, double length)
    {
        // Doubling after rounding keeps the count even, so the two plank colours come out equal in
        // number. A length of 6.2 gives 12 planks; one that rounds to 0 gives an empty model, as
        // the loop never runs.
        int planks = (int)Math.Round(length) * 2;
        var bridge = new Clay();
        for (int i = 0; i < planks; i++)
        {
            // t is the middle of a plank as a share of the length. For the first of 12 at length
            // 6.2 it is .042, which gives x = -2.84 and y = .16.
            double t = (i + .5) / planks, x = (t - .5) * length, y = Math.Sin(t * Math.PI) * 1.25;
            // The cosine tilts planks up before the crown and down after it, and dividing by the
            // length flattens longer bridges. The first plank of that example leans 30.7 degrees,
            // close to the arch's own 32.
            Point slope = (0, 0, Math.Cos(t * Math.PI) * 192 / length);
            bridge.Box(length / planks + .06, .2, 2.2, i % 2 > 0 ? p.Wood : "B85A34", (x, y, 0), .03, slope);
            foreach (int side in Sides)
            {
                bridge.Box(length / planks + .1, .12, .14, p.RoofA, (x, y + .66, side * 1.05), .03, slope);
                if (i % 2 == 0)
                    bridge.Cylinder(.09, .09, .75, p.RoofA, (x, y + .1, side * 1.05), 7).Ball(.12, p.RoofC, (x, y + .9, side * 1.05), 0);
            }
        }
        return bridge;
    }

    /// <summary>A hull with its deck at a height: pointed ahead, cut off at a share of its width behind.</summary>
    public static Clay Hull(this Clay clay, double back, double front, double width, double height, Paint paint, double stern)
    {
        const int Steps = 14;
        // Half the breadth at x. Both branches give the full width at 0, so the sides join there;
        // ahead it falls to 0 at front, behind to width * stern at back. Neither end may be 0, and
        // back is negative.
        double Half(double x) => width * (x > 0 ? 1 - Math.Pow(x / front, 2) : 1 - Math.Pow(x / back, 2) * (1 - stern));
        (double X, double Z)[] right = [.. Enumerable.Range(0, Steps + 1).Select(i => front + (back - front) * i / Steps).Select(x => (x, Half(x)))];
        // The bow point is skipped since right already holds it; reversing then runs the outline
        // from stern to bow, once around.
        var left = right.Skip(1).Reverse().Select(p => (p.X, -p.Z));
        // Top and thickness are both the height, so the hull reaches down to 0.
        return clay.Plate([.. right, .. left], height, height, paint, .08);
    }

    private static Clay Boat(Palette p)
    {
        // The deck's corners, at 1.1 and .5, stay inside the hull, which is about .54 to either
        // side there.
        var boat = new Clay().Hull(-1.9, 2.1, .75, .5, p.RoofA, .15).Box(2.2, .1, 1, p.Wood, (0, .46, 0), .03)
            .Barrel(1.5, .8, 1.2, p.RoofC, (0, 1, 0))
            .Ball(.18, new Paint("FF4A3D").Lit("FF3010", .5), (1.7, 1, 0)).Cylinder(.03, .03, .5, p.Trunk, (1.7, .45, 0), 5);
        foreach (int x in Sides)
            foreach (int z in Sides) boat.Cylinder(.04, .04, .5, p.Trunk, (x * .7, .55, z * .5), 5);
        return boat;
    }

    private static Clay Bamboo()
    {
        var bamboo = new Clay().Ball(.5, "B9B2BE", (0, .4, 0)).Ball(.34, "CFC8D2", (.5, .28, .2));
        // The stalks grow taller as they step back from the stones: 1.6, 1.9 and 2.2.
        for (int i = 0; i < 3; i++) bamboo.Cylinder(.05, .06, 1.6 + i * .3, "6FBF4A", (-.5 - .16 * i, 0, .1 * i), 6);
        return bamboo;
    }
}
