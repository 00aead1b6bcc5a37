/*
 * Builds playground pieces, camping and beach things and café tables, and enters them in the
 * Catalogue through Register. Small models are written in place as chains, while those that need a
 * loop or many parts have their own method. No state is kept; the colours come from the Palette
 * given to each builder.
 */
using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>What people enjoy on a free day.</summary>
internal static class Leisure
{
    public static void Register()
    {
        Catalogue.Add("place/table", Table);
        Catalogue.Add("place/slide", Slide);
        Catalogue.Add("place/swing", Swing);
        Catalogue.Add("place/sand_pit", p => new Clay().Box(2.6, .2, 2.6, p.Wood, default, .05).Box(2.3, .05, 2.3, "FFE3AE", (0, .18, 0), 0)
            .Cone(.36, .42, "F5D38E", (.4, .2, .3), 7).Cylinder(.16, .12, .24, p.RoofA, (-.5, .2, .5), 8).Ball(.2, p.RoofB, (-.3, .4, -.5)));
        Catalogue.Add("place/boat", p => new Clay().Box(2.2, .5, 1, p.RoofA, default, .2).Box(1.8, .1, .72, p.Wood, (0, .42, 0), .02)
            .Box(.24, .12, .9, p.Cream, (-.3, .5, 0), .03).Box(.24, .12, .9, p.Cream, (.5, .5, 0), .03));
        Catalogue.Add("place/picnic", p => new Clay().Box(1.8, .05, 1.8, p.RoofA, default, 0).Box(.5, .3, .36, p.Wood, (-.4, .05, -.4), .05)
            .Ball(.13, p.Berry, (.3, .15, .1), 0)
            .Ball(.13, p.Berry, (.5, .15, .3), 0).Cylinder(.12, .1, .2, p.RoofB, (.1, .05, .5), 8).Box(.1, .06, 1.8, p.Cream, (0, .02, 0), 0)
            .Box(1.8, .06, .1, p.Cream, (0, .02, 0), 0));
        // Huts and tents share these three colourings. The plain key stands for RoofC here, and
        // red has an ending of its own, so the endings do not match those of the houses.
        foreach (var (name, colour) in new (string, Func<Palette, Paint>)[] { ("", p => p.RoofC), (".red", p => p.RoofA), (".blue", p => p.RoofB) })
        {
            Catalogue.Add("place/hut" + name, p => new Clay().Box(1.7, 1.2, 1.5, colour(p).Shaded(.86), default, .06)
                .Extrude([(1.1, -.1), (1.1, 0), (0, .6), (-1.1, 0), (-1.1, -.1)], 1.8, .04, p.Cream, (0, 1.25, 0), (0, 90, 0))
                .Box(.6, .95, .1, p.Cream, (0, 0, .76), .03).Box(.1, .4, .5, p.Glass, (.84, .5, 0), .03));
            Catalogue.Add("place/tent" + name, p => new Clay().Extrude([(1, 0), (0, 1.5), (-1, 0)], 2.2, .04, colour(p), default, (0, 90, 0))
                .Extrude([(.5, 0), (0, 1.1), (-.5, 0)], .1, .02, p.Dark, (1.1, 0, 0), (0, 90, 0)));
        }
        // The inner flame is smaller than the outer one and would be hidden at the same spot.
        // Moved by .1 in x and z it lies .14 off the middle, and .14 + .14 = .28 breaks through
        // the outer radius of .26.
        Catalogue.Add("place/camp_fire", p => new Clay().Disc(.1, 1, p.Trunk, (0, .1, 0), (0, 0, 90), 6)
            .Disc(.1, 1, p.Trunk, (0, .1, 0), (90, 0, 0), 6).Cone(.26, .7, new Paint("FF9A2E").Lit("FF7A00", .6), (0, .1, 0), 6)
            .Cone(.14, .45, new Paint("FFE36B").Lit("FFB000", .6), (.1, .1, .1), 5));
        Catalogue.Add("place/lounger", p => new Clay().Box(1.4, .1, .6, p.RoofB, (0, .24, 0), .03)
            .Box(.6, .1, .6, p.RoofB, (-.85, .4, 0), .03, (0, 0, -40)).Box(1.2, .2, .1, p.Cream, (0, .04, .22), .02)
            .Box(1.2, .2, .1, p.Cream, (0, .04, -.22), .02));
        // The heart is a square standing on its corner, with sides of about 1, and a disc of
        // radius .5 on each upper side. The discs sit at the middle of those sides: halfway from
        // (0, .47) to (.71, -.24) is (.355, .115), and 2.1 + .115 = 2.215. Change the square and
        // all of these must be worked out again.
        Catalogue.Add("place/heart", p => new Clay().Cylinder(.06, .08, 1.4, p.Wood, default, 6)
            .Extrude([(.71, -.24), (0, .47), (-.71, -.24), (0, -.95)], .4, .03, p.RoofA, (0, 2.1, 0))
            .Disc(.5, .4, p.RoofA, (.355, 2.215, 0), (90, 0, 0)).Disc(.5, .4, p.RoofA, (-.355, 2.215, 0), (90, 0, 0)));
        // The bar is 2.86 long for posts 2.8 apart, so that it covers their tops. The two pipes
        // run down to x = -.8, which makes that the back of the goal.
        Catalogue.Add("place/goal", p => new Clay().Cylinder(.06, .06, 1.4, "FFFFFF", (0, 0, -1.4), 6)
            .Cylinder(.06, .06, 1.4, "FFFFFF", (0, 0, 1.4), 6).Disc(.06, 2.86, "FFFFFF", (0, 1.4, 0), (90, 0, 0), 6)
            .Pipe((0, 1.4, -1.4), (-.8, 0, -1.4), .03, p.Metal, 4).Pipe((0, 1.4, 1.4), (-.8, 0, 1.4), .03, p.Metal, 4));
    }

    private static Clay Table(Palette p)
    {
        var table = new Clay().Cylinder(.6, .6, .08, p.Cream, (0, .62, 0), 12).Cylinder(.05, .05, 2, p.Dark, default, 6);
        // The parasol is made of eight wedges of 45 degrees, 360 in all, each turned on by its
        // number. The count has to be even, or two wedges of one colour would meet where the
        // circle closes.
        for (int i = 0; i < 8; i++) table.Lathe([(1.15, 0), (0, .5)], 16, i % 2 > 0 ? p.Cream : p.RoofA, (0, 1.75, 0), from: i * 45, sweep: 45);
        foreach (int side in Sides) table.Cylinder(.2, .2, .36, p.RoofB, (side * .8, 0, 0), 8).Cylinder(.2, .2, .36, p.RoofB, (0, 0, side * .8), 8);
        return table;
    }

    /// <summary>
    /// The chute turns about its middle at (.55, .67). With half its length, .95, and 38 degrees,
    /// its upper end comes to about (-.2, 1.25), beside the platform, and its lower end to about
    /// (1.3, .09), just above the ground. The side rails need the same angle and x to stay with it.
    /// </summary>
    private static Clay Slide(Palette p) => new Clay()
        .Box(.8, .1, .9, p.RoofC, (-.7, 1.3, 0), .03).Box(1.9, .1, .7, p.RoofB, (.55, .62, 0), .03, (0, 0, -38))
        .Box(1.9, .24, .08, p.RoofC, (.55, .66, .36), .03, (0, 0, -38)).Box(1.9, .24, .08, p.RoofC, (.55, .66, -.36), .03, (0, 0, -38))
        .Box(.1, 1.9, .1, p.RoofA, (-1.05, 0, .4), .02).Box(.1, 1.9, .1, p.RoofA, (-1.05, 0, -.4), .02).Box(.1, 1.3, .1, p.RoofA, (-.35, 0, .4), .02)
        .Box(.1, 1.3, .1, p.RoofA, (-.35, 0, -.4), .02)
        .Cone(.75, .6, p.RoofA, (-.7, 1.9, 0), 4, (0, 45, 0)).Box(.06, .06, .8, p.Cream, (-1.1, .4, 0), 0)
        .Box(.06, .06, .8, p.Cream, (-1.1, .8, 0), 0);

    private static Clay Swing(Palette p)
    {
        var swing = new Clay().Disc(.07, 2.6, p.RoofB, (0, 1.8, 0), (0, 0, 90), 6);
        // Each pass makes one end frame and one seat. The legs lean in from z = .6 and -.6 to meet
        // at the bar, 1.8 high, and the ropes hang .2 to either side of the seat's middle, inside
        // its width of .44.
        foreach (int end in Sides)
            swing.Pipe((end * 1.2, 0, .6), (end * 1.2, 1.8, 0), .06, p.RoofA, 5).Pipe((end * 1.2, 0, -.6), (end * 1.2, 1.8, 0), .06, p.RoofA, 5)
                .Box(.44, .06, .24, p.RoofC, (end * .55, .5, 0), .02).Pipe((end * .55 - .2, .55, 0), (end * .55 - .2, 1.8, 0), .02, p.Dark, 4)
                .Pipe((end * .55 + .2, .55, 0), (end * .55 + .2, 1.8, 0), .02, p.Dark, 4);
        return swing;
    }
}
