/*
 * Registers street and garden furniture: fences, signs, a gate, a planter, a bicycle, a bus stop
 * and the like. Small things are put together inside Register, larger ones in a builder that
 * receives the palette when the model is made. Signs, billboard and gate reuse the berry from
 * TradePosts or a plain berry-coloured ball. Sides from CityKit mirrors paired pieces, and thin
 * layers are made a little thicker than what they lie on, so that they show.
 */
using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>What stands at the corners of streets and between gardens.</summary>
internal static class Corners
{
    public static void Register()
    {
        // Both fences are 3 long, given here and not fixed in the builders, which spread their
        // pickets or posts to fit the length.
        Catalogue.Add("place/fence", p => Fence(p.Cream, 3));
        Catalogue.Add("place/fence.wood", p => Rails(p, 3));
        Catalogue.Add("place/sign", Sign);
        Catalogue.Add("place/billboard", Billboard);
        // The cloth is .8 wide around z .5, so it covers .1 to .9 and flies on one side of the
        // pole.
        Catalogue.Add("place/banner", p => new Clay().Cylinder(.07, .09, 3.4, p.Dark, default, 7).Box(.1, 1.7, .8, p.RoofA, (0, 1.5, .5), .03)
            .Box(.12, .5, .5, p.Cream, (0, 2.1, .5), .1).Ball(.14, p.RoofC, (0, 3.45, 0)));
        Catalogue.Add("park/gate", Arch);
        Catalogue.Add("place/planter", p => new Clay().Box(1.5, .45, .7, p.Wood, default, .06).Ball(.3, p.Leaf, (-.4, .6, 0))
            .Ball(.28, p.LightLeaf, (.1, .6, .05))
            .Ball(.13, "FF6FA5", (-.3, .85, .15), 0).Ball(.13, "FFD23F", (.2, .82, .15), 0).Ball(.13, "FFFFFF", (.5, .68, 0), 0)
            .Ball(.24, p.Leaf, (.45, .55, -.05)));
        Catalogue.Add("place/post_box", p => new Clay().Cylinder(.08, .08, .5, p.Dark, default, 6).Box(.5, .6, .5, p.RoofA, (0, .45, 0), .1)
            .Box(.08, .08, .34, p.Cream, (.25, .8, 0), .02));
        Catalogue.Add("place/bin", p => new Clay().Cylinder(.26, .22, .62, p.Slicing, default, 10).Cylinder(.3, .3, .1, p.Dark, (0, .6, 0), 10));
        Catalogue.Add("place/bicycle", Bicycle);
        Catalogue.Add("place/bus_stop", BusStop);
    }

    private static Clay Fence(Paint paint, double length)
    {
        var fence = new Clay().Box(length, .1, .06, paint, (0, .22, 0), 0).Box(length, .1, .06, paint, (0, .54, 0), 0);
        // Each picket stands in the middle of its sixth of the length. At length 3 they go from
        // -1.25 to 1.25 in steps of .5, leaving .25 at both ends, so fences set end to end keep
        // the same step across the join.
        for (int i = 0; i < 6; i++) fence.Box(.16, .78, .09, paint, ((i + .5) * length / 6 - length / 2, 0, 0), .03);
        return fence;
    }

    private static Clay Rails(Palette p, double length)
    {
        var fence = new Clay().Box(length, .12, .08, p.Wood, (0, .3, 0), .02).Box(length, .12, .08, p.Wood, (0, .62, 0), .02);
        // Posts move in by .08, half their width, so their outer faces end exactly with the rails.
        // At length 3 they stand at 1.42 and end at 1.5.
        foreach (int end in Sides) fence.Box(.16, .85, .16, p.Wood, (end * (length / 2 - .08), 0, 0), .04);
        return fence;
    }

    /// <summary>
    /// The coloured panel is .18 deep on a board of .14, so it stands out .02 on both faces and the
    /// sign can be seen from either side.
    /// </summary>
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
        var arch = new Clay().Box(.5, .9, 5.4, p.RoofA, (0, 3.5, 0), .14).Box(.56, .5, 3.6, p.Cream, (0, 3.7, 0), .1)
            .Add(TradePosts.Berry(p), 0, 4.2, 0, 0, .9);
        // The posts end at .3 + 3.2 = 3.5, where the beam begins. Their feet leave 3.8 free
        // between them (2.3 - .4 on each side); widen the beam too if they move apart.
        foreach (int side in Sides)
            arch.Box(.8, .4, .8, p.Cream, (0, 0, side * 2.3), .08).Box(.5, 3.2, .5, p.RoofB, (0, .3, side * 2.3), .08)
                .Ball(.24, p.RoofC, (0, 4.6, side * 2.4)).Ball(.24, "38C7B8", (.1, 4.9, side * 2)).Ball(.24, "A478F0", (-.1, 4.65, side * 1.6));
        return arch;
    }

    private static Clay Bicycle(Palette p)
    {
        var bicycle = new Clay();
        // A quarter turn about x stands the wheels up along the riding direction, with hubs at x
        // -.42 and .42.
        foreach (int end in Sides) bicycle.Ring(.26, .035, p.Dark, (end * .42, .28, 0), (90, 0, 0), 12);
        // The tubes join because they repeat the same points, so a joint must be changed in each
        // tube that uses it: (-.1, .62) below the saddle appears three times. The fork from the
        // front hub passes x .34 at height .62, where the frame meets it.
        return bicycle.Pipe((-.42, .28, 0), (-.1, .62, 0), .03, p.RoofA, 4).Pipe((-.1, .62, 0), (.34, .62, 0), .03, p.RoofA, 4)
            .Pipe((.42, .28, 0), (.3, .8, 0), .03, p.RoofA, 4)
            .Pipe((-.1, .62, 0), (.05, .28, 0), .03, p.RoofA, 4).Pipe((.05, .28, 0), (.34, .62, 0), .03, p.RoofA, 4)
            .Box(.24, .06, .14, p.Dark, (-.12, .66, 0), .02).Box(.06, .05, .4, p.Dark, (.28, .8, 0), .02);
    }

    /// <summary>
    /// What stands on the floor starts at .14, its thickness. The corner posts reach 1.99 and the
    /// roof starts at 1.95, so they end inside it. The stop's own pole is at x 1.9, beyond the
    /// floor's edge at 1.6, and so starts from the ground at 0.
    /// </summary>
    private static Clay BusStop(Palette p) => new Clay()
        .Box(3.2, .14, 1.3, p.Cream, default, .04).Box(3, 1.7, .08, p.Glass, (0, .14, -.5), .02).Box(3.2, .14, 1.4, p.RoofB, (0, 1.95, 0), .05)
        .Box(.1, 1.85, .1, p.Dark, (-1.4, .14, .4), .02).Box(.1, 1.85, .1, p.Dark, (1.4, .14, .4), .02).Box(1.8, .1, .4, p.Wood, (-.2, .5, -.25), .03)
        .Box(.08, .4, .08, p.Dark, (-.9, .14, -.25), .01).Box(.08, .4, .08, p.Dark, (.5, .14, -.25), .01)
        .Cylinder(.05, .05, 2.4, p.Dark, (1.9, 0, .4), 6).Disc(.34, .1, p.RoofC, (1.9, 2.3, .4), (90, 0, 0), 12);
}
