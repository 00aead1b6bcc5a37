/*
 * Makes the shops of the park, the building site that can stand in their place, and the berry that
 * also crowns the fountain. Each shop is built around the origin on a base .3 high, which is why
 * so many pieces start at height .3. Small helpers for base, door and awning are shared, and
 * larger ornaments such as the donut and the teddy are shaped around their own origin first, then
 * added with a turn or a scale. Doors and windows are set on the front at positive z, and some
 * windows are turned by 90 degrees for the side at positive x.
 */
using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>The shops and rides of the park.</summary>
internal static class TradePosts
{
    public static void Register()
    {
        Catalogue.AddOnly("park", "park/snack_bar", SnackBar);
        Catalogue.AddOnly("park", "park/ice_cream_bar", IceCreamBar);
        Catalogue.AddOnly("park", "park/donut_shop", DonutShop);
        Catalogue.AddOnly("park", "park/juice_bar", JuiceBar);
        Catalogue.AddOnly("park", "park/toy_shop", ToyShop);
        Catalogue.AddOnly("park", "park/site", p => new Clay().Cylinder(2.6, 2.7, .3, p.Cream, default, 28)
            .Cylinder(2.3, 2.3, .04, p.Soil.Even, (0, .3, 0), 28)
            .Box(1.6, .5, .9, "C9573B", (.5, .34, .4), .05).Box(2.2, .16, .5, p.Wood, (-.5, .34, -.9), .04, (0, 20, 0))
            .Box(2.2, .16, .5, p.Wood, (-.5, .5, -.8), .04, (0, 35, 0))
            .Add(Barrier(p), 1.9, .3, -.2, 90).Add(Barrier(p), -.4, .3, 1.9).Cone(.55, .7, "FFE3AE", (-1.3, .3, .5), 8)
            .Cone(.22, .6, p.RoofB, (1.4, .3, 1.4), 8).Cone(.22, .6, p.RoofB, (.9, .3, -1.7), 8));
    }

    private static Clay Barrier(Palette p)
    {
        var barrier = new Clay();
        foreach (int side in Sides) barrier.Box(.1, .8, .1, p.Dark, (side * .6, 0, 0), .02);
        // Five boards of .32 are centred by i - 2, from -.64 to .64, and touch without a gap.
        // Starting and ending on an even number gives both ends the red.
        for (int i = 0; i < 5; i++) barrier.Box(.32, .3, .14, i % 2 > 0 ? p.Cream : "F4577F", ((i - 2) * .32, .45, 0), 0);
        return barrier;
    }

    /// <summary>
    /// The first radius of Cylinder is the upper one, so the base spreads by .1 towards the ground.
    /// </summary>
    private static Clay RoundBase(Palette p, double radius) => new Clay().Cylinder(radius, radius + .1, .3, p.Cream, default, 28);

    /// <summary>The berry that the whole park is named after.</summary>
    public static Clay Berry(Palette p)
    {
        var berry = new Clay();
        // The balls overlap into one lumpy fruit. Its origin lies below it, so callers give the
        // height of the surface on which it stands.
        foreach (var at in new Point[] { (-.3, .84, 0), (.3, .84, 0), (0, .84, .3), (0, .84, -.3), (-.18, .46, .16), (.2, .46, .16),
            (0, .3, .05), (0, .96, 0) })
            berry.Ball(.36, "FA3A78", at);
        return berry.Cone(.4, .3, "4DB23F", (0, 1.2, 0), 6);
    }

    /// <summary>
    /// The panel is .28 deep and the frame .2, so it stands out by .04 on each face. The origin is
    /// at the foot, which lets callers place a door at floor height.
    /// </summary>
    private static Clay Door(Paint colour, Palette p) => new Clay().Box(.95, 1.5, .2, p.Cream, default, .06)
        .Box(.72, 1.34, .28, colour, default, .08);

    /// <summary>A striped awning that slopes to the right.</summary>
    private static Clay Awning(this Clay clay, double width, double depth, Paint one, Paint other, Point at, double yaw = 0, double slope = 17)
    {
        // Stripes are about .5 wide, but their number is whole and they share the width evenly:
        // 3.8 gives 8 stripes of .475, and 2.6 gives 5 of .52. A width of .25 or less rounds to
        // none, and the awning stays empty.
        int stripes = (int)Math.Round(width / .5);
        var awning = new Clay();
        for (int i = 0; i < stripes; i++)
            awning.Box(width / stripes, .12, depth, i % 2 > 0 ? other : one, (-width / 2 + (i + .5) * width / stripes, 0, 0), .03, (slope, 0, 0));
        return clay.Add(awning, at, (0, yaw, 0));
    }

    private static Clay SnackBar(Palette p)
    {
        Paint red = "F4577F";
        // The roof is an awning without slope, and the two narrow ones at its edges take 32 and
        // -32 so that they mirror each other.
        var bar = new Clay().Box(4.2, .3, 3.6, p.Cream, default, .1).Box(3.4, 1.2, 2.6, red, (0, .3, 0), .1)
            .Box(3.6, .16, 2.8, p.Cream, (0, 1.5, 0), .05)
            .Box(3.3, 1.3, .12, "FFD08F", (0, 1.6, -1.15), .04)
            .Awning(4, 3.5, red, p.Cream, (0, 3, 0), slope: 0).Awning(4, .9, red, p.Cream, (0, 2.78, 1.98), slope: 32)
            .Awning(4, .9, red, p.Cream, (0, 2.78, -1.98), slope: -32);
        // The posts rise from the counter at 1.5 by 1.5, up to the roof at 3.
        foreach (int x in Sides)
            foreach (int z in Sides) bar.Cylinder(.08, .08, 1.5, p.Cream, (x * 1.55, 1.5, z * 1.1), 8);
        for (int i = 0; i < 5; i++) bar.Ball(.22, p.Berry, (-1.2 + i * .42, 1.8, .9));
        return bar.Cylinder(.25, .18, .5, "7CD6FF", (1.1, 1.66, .8), 10).Add(Berry(p), 0, 3, 0, 0, 1.15);
    }

    private static Clay IceCreamBar(Palette p)
    {
        Paint mint = "8CEBDD";
        var bar = RoundBase(p, 2.3).Cylinder(1.75, 1.85, 2.1, "FFE3EC", (0, .3, 0)).Cylinder(1.95, 1.95, .24, "F4577F", (0, 2.7, 0))
            .Cylinder(1.9, 1.9, .34, mint, (0, .32, 0));
        for (int i = 0; i < 14; i++)
        {
            var stripe = i % 2 > 0 ? p.Cream : "38C7B8";
            // The .0 matters: with whole numbers 360 / 14 would be 25, and fourteen such slices
            // would leave 10 degrees of the roof open.
            bar.Lathe([(1.8, 0), (2.45, 0), (1.9, .6)], 28, stripe.Shaded(.95), (0, 2.15, 0), from: i * 360.0 / 14, sweep: 360.0 / 14);
        }
        // The lower radius of 0 makes a cone standing on its tip. It ends at 4.6, and each scoop
        // above is set low enough to sink into the one beneath.
        return bar.Cylinder(1, 0, 2.1, "E9A860", (0, 2.5, 0), 12).Ball(1, "FF9CC2", (0, 4.9, 0), 2).Ball(.82, "FFF3DC", (.1, 5.85, 0), 2)
            .Ball(.62, mint, (-.05, 6.6, 0), 2).Ball(.2, p.Berry, (0, 7.2, 0))
            .Add(Door("9B5A3C", p), 1.25, .3, 1.25, 45).Window(.7, .8, p, (-.25, 1.1, 1.84)).Window(.7, .8, p, (1.84, 1.1, -.25), 90);
    }

    private static Clay DonutShop(Palette p)
    {
        Paint violet = "A478F0";
        Paint[] sugar = ["FFE27A", "7CD6FF", "FFFFFF", "8CEBDD"];
        var donut = new Clay().Ring(1.25, .56, "E2A35E", default, (90, 0, 0)).Ring(1.25, .5, "FF7FB2", (0, 0, .16), (90, 0, 0));
        for (int i = 0; i < 16; i++)
        {
            // Steps of 2.4 radians scatter the sugar instead of lining it up, and i % 3 moves it
            // between the radii 1.01, 1.25 and 1.49.
            double a = i * 2.4, r = 1.25 + (i % 3 - 1) * .24;
            // Cos and Sin take radians while turns are given in degrees, hence the 180 / Math.PI.
            // For i = 1 the piece lies at (-.92, .84) and is turned by 275 degrees.
            donut.Box(.3, .1, .1, sugar[i % 4], (Math.Cos(a) * r, Math.Sin(a) * r, .64), .03, (0, 0, a * 2 * 180 / Math.PI));
        }
        return new Clay().Box(4.6, .3, 4.4, p.Cream, default, .1).Box(3.9, 2.3, 3.6, "FFF0D2", (0, .3, 0), .16)
            .Box(4.1, .3, 3.8, violet, (0, 2.6, 0), .1).Box(3.95, .5, 3.65, violet, (0, .3, 0), .1)
            .Add(Door("8F5CF2", p), 1.1, .3, 1.82).Window(1.3, 1, p, (-.8, 1, 1.82)).Window(1, 1, p, (1.97, 1, .7), 90)
            .Window(1, 1, p, (1.97, 1, -.8), 90)
            .Awning(3.8, 1, violet, p.Cream, (0, 2.25, 2.2)).Cylinder(.14, .14, .5, p.Cream, (0, 2.8, 0), 8).Add(donut, 0, 4.55, 0, 45);
    }

    private static Clay JuiceBar(Palette p)
    {
        Paint teal = "38C7B8";
        var cup = RoundBase(p, 2.3)
            .Cylinder(1.5, 1.25, 3.6, new Paint("FF8A4C").Lit("FF6A20", .14), (0, .3, 0), 22)
            .Cylinder(1.62, 1.5, .9, p.Glass, (0, 3.9, 0), 22).Cylinder(1.74, 1.74, .2, p.Cream, (0, 4.7, 0), 22)
            .Pipe((.2, 3.6, 0), (1.1, 7, -.5), .17, "F4577F").Pipe((1.1, 7, -.5), (1.9, 7.3, -.2), .17, "F4577F")
            .Disc(.9, .2, "FFC03A", (-1.2, 5, .6), (69, 0, 23), 18).Disc(.72, .24, "FFE79C", (-1.2, 5, .6), (69, 0, 23), 18);
        foreach (var at in new Point[] { (.8, 1.5, 1.1), (1.35, 2.6, .2), (-.3, 3.2, 1.36), (1.2, 3.3, .7) }) cup.Ball(.15, "FFD9A0", at);
        return cup.Box(2.4, .9, .8, teal, (.95, .3, .95), .1, (0, 45, 0)).Box(2.6, .14, 1, p.Cream, (.95, 1.2, .95), .05, (0, 45, 0))
            .Awning(2.6, 1.2, teal, p.Cream, (1.2, 2.6, 1.2), 45);
    }

    private static Clay ToyShop(Palette p)
    {
        Paint blue = "2FA2F3", bear = "C98A5C";
        var shop = new Clay().Box(4.8, .3, 4.6, p.Cream, default, .1).Box(4, 2.6, 3.8, "FFD95E", (0, .3, 0), .16)
            .Box(4.05, .44, 3.85, blue, (0, .3, 0), .1)
            .Extrude([(2.25, -.28), (2.25, 0), (0, 1.9), (-2.25, 0), (-2.25, -.28)], 4.7, .08, blue, (0, 3.1, 0))
            .Add(Door("F4577F", p), 0, .3, 1.92).Window(.8, .9, p, (-1.25, 1.1, 1.92)).Window(.8, .9, p, (1.25, 1.1, 1.92))
            .Window(1, 1, p, (2.02, 1.1, .8), 90).Window(1, 1, p, (2.02, 1.1, -.8), 90)
            .Disc(.5, .2, "FFFFFF", (0, 3.8, 2.4), (90, 0, 0), 18).Disc(.36, .26, "F4577F", (0, 3.8, 2.42), (90, 0, 0), 16);
        // The third block starts at 1.05, a little below the tops of the other two at 1.06, and so
        // rests on both.
        foreach (var (x, y, z, colour) in new (double, double, double, Paint)[] { (2, .3, 2.6, "F4577F"), (1.1, .3, 2.7, "38C7B8"),
            (1.55, 1.05, 2.65, "FFB629") })
            shop.Box(.76, .76, .76, colour, (x, y, z), .1);
        // The teddy is shaped upright at the origin, looking along positive z, and only then
        // turned, shrunk and set before the shop.
        var teddy = new Clay().Ball(.5, bear, (0, .5, 0), 2).Ball(.42, bear, (0, 1.2, 0), 2).Ball(.17, "FFF3DC", (0, 1.12, .36));
        foreach (int side in Sides) teddy.Ball(.17, bear, (side * .3, 1.55, 0)).Ball(.05, "4A2A3C", (side * .15, 1.3, .38), 0);
        return shop.Add(teddy, -1.6, .3, 2.7, 17, .95);
    }
}
