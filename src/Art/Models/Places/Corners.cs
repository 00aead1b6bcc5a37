using Velmora.Engine;
using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>What people leave standing around: fences and signs, seats and toys, bicycles and boats.</summary>
internal static class Corners
{
    public static void Register()
    {
        Catalogue.Add("place/fence", p => Fence(p.Cream, 3));
        Catalogue.Add("place/fence.wood", p => Rails(p, 3));
        Catalogue.Add("place/barrier", p => Barrier(p));
        Catalogue.Add("place/cone", p => new Clay().Box(.5, .08, .5, p.Dark, default, .02).Cone(.2, .62, "FF7A2E", (0, .06, 0), 8).Cylinder(.13, .16, .14, "FFFFFF", (0, .24, 0), 8));
        Catalogue.Add("place/sign", Sign);
        Catalogue.Add("place/billboard", Billboard);
        Catalogue.Add("place/banner", p => new Clay().Cylinder(.07, .09, 3.4, p.Dark, default, 7).Box(.1, 1.7, .8, p.RoofA, (0, 1.5, .5), .03)
            .Box(.12, .5, .5, p.Cream, (0, 2.1, .5), .1).Ball(.14, p.RoofC, (0, 3.45, 0)));
        Catalogue.Add("park/gate", Arch);
        Catalogue.Add("place/table", Table);
        Catalogue.Add("place/planter", p => new Clay().Box(1.5, .45, .7, p.Wood, default, .06).Ball(.3, p.Leaf, (-.4, .6, 0)).Ball(.28, p.LightLeaf, (.1, .6, .05))
            .Ball(.13, "FF6FA5", (-.3, .85, .15), 0).Ball(.13, "FFD23F", (.2, .82, .15), 0).Ball(.13, "FFFFFF", (.5, .68, 0), 0).Ball(.24, p.Leaf, (.45, .55, -.05)));
        Catalogue.Add("place/post_box", p => new Clay().Cylinder(.08, .08, .5, p.Dark, default, 6).Box(.5, .6, .5, p.RoofA, (0, .45, 0), .1).Box(.08, .08, .34, p.Cream, (.25, .8, 0), .02));
        Catalogue.Add("place/bin", p => new Clay().Cylinder(.26, .22, .62, p.Slicing, default, 10).Cylinder(.3, .3, .1, p.Dark, (0, .6, 0), 10));
        Catalogue.Add("place/bicycle", Bicycle);
        Catalogue.Add("place/bus_stop", BusStop);
        Catalogue.Add("place/slide", Slide);
        Catalogue.Add("place/swing", Swing);
        Catalogue.Add("place/sand_pit", p => new Clay().Box(2.6, .2, 2.6, p.Wood, default, .05).Box(2.3, .05, 2.3, "FFE3AE", (0, .18, 0), 0)
            .Cone(.36, .42, "F5D38E", (.4, .2, .3), 7).Cylinder(.16, .12, .24, p.RoofA, (-.5, .2, .5), 8).Ball(.2, p.RoofB, (-.3, .4, -.5)));
        Catalogue.Add("place/boat", p => new Clay().Box(2.2, .5, 1, p.RoofA, default, .2).Box(1.8, .1, .72, p.Wood, (0, .42, 0), .02).Box(.24, .12, .9, p.Cream, (-.3, .5, 0), .03)
            .Box(.24, .12, .9, p.Cream, (.5, .5, 0), .03));
        Catalogue.Add("place/duck", p => new Clay().Ball(.2, "FFFFFF", (0, .14, 0), 1, (1.35, .8, 1)).Ball(.12, "3F9F5A", (.2, .36, 0)).Cone(.05, .13, p.RoofC, (.3, .36, 0), 4, (0, 0, -90)));
        Catalogue.Add("place/reeds", p => Reeds(p));
        Catalogue.Add("place/rock", p => new Clay().Ball(.5, "C9C3D6", (0, .2, 0), 0, (1.2, .8, 1)).Ball(.3, "B9B2CA", (.55, .1, .25), 0));
        Catalogue.Add("place/bush", p => new Clay().Ball(.5, p.Leaf, (0, .3, 0)).Ball(.38, p.LightLeaf, (.42, .26, .22)).Ball(.34, p.LightLeaf, (-.3, .3, .3)));
        Catalogue.Add("place/birch", Birch);
        Catalogue.Add("place/blossom", p => new Clay().Cylinder(.14, .2, 1, p.Trunk, default, 7).Ball(.9, "FFB3CF", (0, 1.7, 0)).Ball(.62, "FFC9DC", (.5, 1.5, .35))
            .Ball(.56, "FFC9DC", (-.4, 1.6, .35)).Ball(.6, "FFA3C4", (.02, 2.3, 0)));
        Catalogue.Add("place/picnic", p => new Clay().Box(1.8, .05, 1.8, p.RoofA, default, 0).Box(.5, .3, .36, p.Wood, (-.4, .05, -.4), .05).Ball(.13, p.Berry, (.3, .15, .1), 0)
            .Ball(.13, p.Berry, (.5, .15, .3), 0).Cylinder(.12, .1, .2, p.RoofB, (.1, .05, .5), 8).Box(.1, .06, 1.8, p.Cream, (0, .02, 0), 0).Box(1.8, .06, .1, p.Cream, (0, .02, 0), 0));

        foreach (var (name, colour) in new (string, Func<Palette, Paint>)[] { ("", p => p.RoofC), (".red", p => p.RoofA), (".blue", p => p.RoofB) })
            Catalogue.Add("place/tent" + name, p => new Clay().Extrude([(1, 0), (0, 1.5), (-1, 0)], 2.2, .04, colour(p), default, (0, 90, 0))
                .Extrude([(.5, 0), (0, 1.1), (-.5, 0)], .1, .02, p.Dark, (1.1, 0, 0), (0, 90, 0)));
        Catalogue.Add("place/camp_fire", p => new Clay().Disc(.1, 1, p.Trunk, (0, .1, 0), (0, 0, 90), 6).Disc(.1, 1, p.Trunk, (0, .1, 0), (90, 0, 0), 6)
            .Cone(.26, .7, new Paint("FF9A2E").Lit("FF7A00", .6), (0, .1, 0), 6).Cone(.14, .45, new Paint("FFE36B").Lit("FFB000", .6), (.1, .1, .1), 5));
        Catalogue.Add("place/lounger", p => new Clay().Box(1.4, .1, .6, p.RoofB, (0, .24, 0), .03).Box(.6, .1, .6, p.RoofB, (-.85, .4, 0), .03, (0, 0, -40)).Box(1.2, .2, .1, p.Cream, (0, .04, .22), .02)
            .Box(1.2, .2, .1, p.Cream, (0, .04, -.22), .02));
        Catalogue.Add("place/goal", p => new Clay().Cylinder(.06, .06, 1.4, "FFFFFF", (0, 0, -1.4), 6).Cylinder(.06, .06, 1.4, "FFFFFF", (0, 0, 1.4), 6).Disc(.06, 2.86, "FFFFFF", (0, 1.4, 0), (90, 0, 0), 6)
            .Pipe((0, 1.4, -1.4), (-.8, 0, -1.4), .03, p.Metal, 4).Pipe((0, 1.4, 1.4), (-.8, 0, 1.4), .03, p.Metal, 4));

        Catalogue.Add("place/pallet", p => Pallet(p));
        Catalogue.Add("place/pallet.planks", p => Pallet(p).Box(2, .2, .36, p.Wood, (0, .2, -.42), .03).Box(2, .2, .36, p.Wood, (0, .2, 0), .03).Box(2, .2, .36, p.Wood, (0, .2, .42), .03)
            .Box(1.9, .2, .36, "E8B070", (0, .4, -.2), .03).Box(1.9, .2, .36, "E8B070", (0, .4, .24), .03));
        Catalogue.Add("place/pallet.bricks", p => Pallet(p).Box(1.5, .62, 1.1, "D9684A", (0, .2, 0), .04).Box(1.52, .06, 1.12, "F2B79A", (0, .38, 0), 0).Box(1.52, .06, 1.12, "F2B79A", (0, .6, 0), 0));
        Catalogue.Add("place/sacks", p => new Clay().Box(.9, .34, .56, "F3E2C4", default, .12).Box(.9, .34, .56, "EBD6B0", (.1, 0, .62), .12).Box(.9, .34, .56, "F7EAD2", (.04, .32, .3), .12));
        Catalogue.Add("place/sand", _ => new Clay().Cone(1.3, .9, "F0CF8E", default, 9));
        Catalogue.Add("place/builders_site", Site);
        Catalogue.Add("place/helipad", p => new Clay().Cylinder(2.9, 3, .3, p.Cream, default, 28).Cylinder(2.6, 2.6, .04, p.Road.Even, (0, .3, 0), 28)
            .Ring(2.2, .05, "FFFFFF", (0, .34, 0), steps: 28).Box(.34, .03, 1.9, "FFFFFF", (-.6, .34, 0), 0).Box(.34, .03, 1.9, "FFFFFF", (.6, .34, 0), 0).Box(1.2, .03, .34, "FFFFFF", (0, .34, 0), 0));
    }

    private static Clay Fence(Paint paint, double length)
    {
        var fence = new Clay().Box(length, .1, .06, paint, (0, .22, 0), 0).Box(length, .1, .06, paint, (0, .54, 0), 0);
        for (int i = 0; i < 6; i++) fence.Box(.16, .78, .09, paint, ((i + .5) * length / 6 - length / 2, 0, 0), .03);
        return fence;
    }

    private static Clay Rails(Palette p, double length)
    {
        var fence = new Clay().Box(length, .12, .08, p.Wood, (0, .3, 0), .02).Box(length, .12, .08, p.Wood, (0, .62, 0), .02);
        foreach (int end in Sides) fence.Box(.16, .85, .16, p.Wood, (end * (length / 2 - .08), 0, 0), .04);
        return fence;
    }

    private static Clay Barrier(Palette p)
    {
        var barrier = new Clay().Box(2.2, .3, .12, "FFFFFF", (0, .5, 0), .04);
        for (int i = 0; i < 4; i++) barrier.Box(.28, .32, .14, "FF5A4D", (-.82 + i * .55, .49, 0), .02);
        foreach (int end in Sides) barrier.Box(.1, .6, .5, p.Dark, (end * .8, 0, 0), .02).Ball(.1, p.Lamp, (end * .9, .92, 0), 0);
        return barrier;
    }

    private static Clay Sign(Palette p) => new Clay().Box(.12, 1, .12, p.Wood, (0, 0, -.5), .02).Box(.12, 1, .12, p.Wood, (0, 0, .5), .02)
        .Box(.14, .8, 1.6, p.Cream, (0, .75, 0), .06).Box(.18, .6, 1.36, p.Slicing, (0, .85, 0), .06).Ball(.2, p.Berry, (.1, 1.14, 0));

    /// <summary>A large picture of a berry beside the road.</summary>
    private static Clay Billboard(Palette p) => new Clay()
        .Cylinder(.12, .14, 2.2, p.Dark, (0, 0, -1.5), 7).Cylinder(.12, .14, 2.2, p.Dark, (0, 0, 1.5), 7)
        .Box(.24, 2.2, 4.6, p.Cream, (0, 1.9, 0), .08).Box(.3, 1.9, 4.3, p.RoofB, (0, 2.05, 0), .06)
        .Disc(.62, .36, p.RoofC, (0, 3, -1.2), (0, 0, 90), 16).Add(TradePosts.Berry(p), .2, 2.4, -1.2, 0, .66)
        .Box(.34, .3, 1.9, "FFFFFF", (.02, 3.2, .9), .06).Box(.34, .3, 1.3, "FFFFFF", (.02, 2.6, .6), .06);

    /// <summary>A gate to walk through, with a berry on top.</summary>
    private static Clay Arch(Palette p)
    {
        var arch = new Clay().Box(.5, .9, 5.4, p.RoofA, (0, 3.5, 0), .14).Box(.56, .5, 3.6, p.Cream, (0, 3.7, 0), .1).Add(TradePosts.Berry(p), 0, 4.2, 0, 0, .9);
        foreach (int side in Sides)
            arch.Box(.8, .4, .8, p.Cream, (0, 0, side * 2.3), .08).Box(.5, 3.2, .5, p.RoofB, (0, .3, side * 2.3), .08)
                .Ball(.24, p.RoofC, (0, 4.6, side * 2.4)).Ball(.24, "38C7B8", (.1, 4.9, side * 2)).Ball(.24, "A478F0", (-.1, 4.65, side * 1.6));
        return arch;
    }

    private static Clay Table(Palette p)
    {
        var table = new Clay().Cylinder(.6, .6, .08, p.Cream, (0, .62, 0), 12).Cylinder(.05, .05, 2, p.Dark, default, 6);
        for (int i = 0; i < 8; i++) table.Lathe([(1.15, 0), (0, .5)], 16, i % 2 > 0 ? p.Cream : p.RoofA, (0, 1.75, 0), from: i * 45, sweep: 45);
        foreach (int side in Sides) table.Cylinder(.2, .2, .36, p.RoofB, (side * .8, 0, 0), 8).Cylinder(.2, .2, .36, p.RoofB, (0, 0, side * .8), 8);
        return table;
    }

    private static Clay Bicycle(Palette p)
    {
        var bicycle = new Clay();
        foreach (int end in Sides) bicycle.Ring(.26, .035, p.Dark, (end * .42, .28, 0), (90, 0, 0), 12);
        return bicycle.Pipe((-.42, .28, 0), (-.1, .62, 0), .03, p.RoofA, 4).Pipe((-.1, .62, 0), (.34, .62, 0), .03, p.RoofA, 4).Pipe((.42, .28, 0), (.3, .8, 0), .03, p.RoofA, 4)
            .Pipe((-.1, .62, 0), (.05, .28, 0), .03, p.RoofA, 4).Pipe((.05, .28, 0), (.34, .62, 0), .03, p.RoofA, 4).Box(.24, .06, .14, p.Dark, (-.12, .66, 0), .02).Box(.06, .05, .4, p.Dark, (.28, .8, 0), .02);
    }

    private static Clay BusStop(Palette p) => new Clay()
        .Box(3.2, .14, 1.3, p.Cream, default, .04).Box(3, 1.7, .08, p.Glass, (0, .14, -.5), .02).Box(3.2, .14, 1.4, p.RoofB, (0, 1.95, 0), .05)
        .Box(.1, 1.85, .1, p.Dark, (-1.4, .14, .4), .02).Box(.1, 1.85, .1, p.Dark, (1.4, .14, .4), .02).Box(1.8, .1, .4, p.Wood, (-.2, .5, -.25), .03)
        .Box(.08, .4, .08, p.Dark, (-.9, .14, -.25), .01).Box(.08, .4, .08, p.Dark, (.5, .14, -.25), .01).Cylinder(.05, .05, 2.4, p.Dark, (1.9, 0, .4), 6).Disc(.34, .1, p.RoofC, (1.9, 2.3, .4), (90, 0, 0), 12);

    private static Clay Slide(Palette p) => new Clay()
        .Box(.8, .1, .9, p.RoofC, (-.7, 1.3, 0), .03).Box(1.9, .1, .7, p.RoofB, (.55, .62, 0), .03, (0, 0, -38))
        .Box(1.9, .24, .08, p.RoofC, (.55, .66, .36), .03, (0, 0, -38)).Box(1.9, .24, .08, p.RoofC, (.55, .66, -.36), .03, (0, 0, -38))
        .Box(.1, 1.9, .1, p.RoofA, (-1.05, 0, .4), .02).Box(.1, 1.9, .1, p.RoofA, (-1.05, 0, -.4), .02).Box(.1, 1.3, .1, p.RoofA, (-.35, 0, .4), .02).Box(.1, 1.3, .1, p.RoofA, (-.35, 0, -.4), .02)
        .Cone(.75, .6, p.RoofA, (-.7, 1.9, 0), 4, (0, 45, 0)).Box(.06, .06, .8, p.Cream, (-1.1, .4, 0), 0).Box(.06, .06, .8, p.Cream, (-1.1, .8, 0), 0);

    private static Clay Swing(Palette p)
    {
        var swing = new Clay().Disc(.07, 2.6, p.RoofB, (0, 1.8, 0), (0, 0, 90), 6);
        foreach (int end in Sides)
            swing.Pipe((end * 1.2, 0, .6), (end * 1.2, 1.8, 0), .06, p.RoofA, 5).Pipe((end * 1.2, 0, -.6), (end * 1.2, 1.8, 0), .06, p.RoofA, 5)
                .Box(.44, .06, .24, p.RoofC, (end * .55, .5, 0), .02).Pipe((end * .55 - .2, .55, 0), (end * .55 - .2, 1.8, 0), .02, p.Dark, 4).Pipe((end * .55 + .2, .55, 0), (end * .55 + .2, 1.8, 0), .02, p.Dark, 4);
        return swing;
    }

    private static Clay Reeds(Palette p)
    {
        var reeds = new Clay();
        foreach (var (i, (x, z)) in new[] { (0.0, 0.0), (.3, .2), (-.25, .25), (.1, -.3), (-.3, -.15) }.Index())
            reeds.Cone(.09, .9 + i % 3 * .2, i % 2 > 0 ? p.Leaf : p.LightLeaf, (x, 0, z), 4);
        return reeds.Capsule(.07, .2, "9A6240", (.1, 1.15, .1), sides: 5);
    }

    private static Clay Birch(Palette p) => new Clay()
        .Cylinder(.1, .14, 2, "FFF6EC", default, 7).Cylinder(.125, .13, .1, p.Dark, (0, .6, 0), 7).Cylinder(.12, .125, .08, p.Dark, (0, 1.1, 0), 7)
        .Ball(.62, "A6DB55", (0, 2.2, 0), 1, (1, 1.3, 1)).Ball(.48, "C2E66B", (.28, 1.8, .25), 1, (1, 1.2, 1)).Ball(.42, "B4E05E", (-.25, 2.9, 0), 1, (1, 1.2, 1));

    private static Clay Pallet(Palette p)
    {
        var pallet = new Clay();
        for (int i = 0; i < 4; i++) pallet.Box(2, .07, .26, p.Wood, (0, .13, -.48 + i * .32), 0);
        foreach (int end in Sides) pallet.Box(.14, .13, 1.3, p.Trunk, (end * .85, 0, 0), 0);
        return pallet;
    }

    /// <summary>Where a machine will stand one day: its foot is marked out, and everything waits for the builders.</summary>
    private static Clay Site(Palette p)
    {
        var site = new Clay().Box(3.6, .14, 3.6, p.Cream, default, .05).Box(3.2, .04, 3.2, new Paint("8FD0FF").Even, (0, .13, 0), 0);
        for (int i = 0; i < 3; i++)
            site.Box(3.2, .03, .07, "FFFFFF", (0, .16, (i - 1) * .8), 0).Box(.07, .03, 3.2, "FFFFFF", ((i - 1) * .8, .16, 0), 0);
        foreach (int x in Sides)
            foreach (int z in Sides) site.Cylinder(.07, .07, .7, p.RoofC, (x * 1.65, .1, z * 1.65), 6).Ball(.11, p.RoofA, (x * 1.65, .84, z * 1.65), 0);
        return site.Pipe((-1.65, .6, 1.65), (1.65, .6, 1.65), .03, p.RoofA, 4).Pipe((1.65, .6, -1.65), (1.65, .6, 1.65), .03, p.RoofA, 4);
    }
}
