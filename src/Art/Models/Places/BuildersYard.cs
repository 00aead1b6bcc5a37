/*
 * Registers building materials, a barrier and cone, a crane, a marked-out site and a helipad.
 * Simple things are built in place inside Register, while the others have a builder that returns
 * fresh clay on each call, which is why the loaded pallets can call Pallet and stack goods on the
 * result. The crane is a fixed Mast with two parts, Jib and Load, drawn at their place in the
 * finished model. Heights are stacked by hand, so raising a lower piece means raising what rests
 * on it.
 */
using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>Materials, and places where something is about to stand or to land.</summary>
internal static class BuildersYard
{
    public static void Register()
    {
        Catalogue.Add("place/barrier", p => Barrier(p));
        Catalogue.Add("place/cone", p => new Clay().Box(.5, .08, .5, p.Dark, default, .02).Cone(.2, .62, "FF7A2E", (0, .06, 0), 8)
            .Cylinder(.13, .16, .14, "FFFFFF", (0, .24, 0), 8));
        Catalogue.Add("place/pallet", p => Pallet(p));
        // Goods start at y .2, the top of the pallet. Three planks make the lower layer, and two
        // more start at .4, exactly one plank higher, lying across the gaps.
        Catalogue.Add("place/pallet.planks", p => Pallet(p).Box(2, .2, .36, p.Wood, (0, .2, -.42), .03).Box(2, .2, .36, p.Wood, (0, .2, 0), .03)
            .Box(2, .2, .36, p.Wood, (0, .2, .42), .03)
            .Box(1.9, .2, .36, "E8B070", (0, .4, -.2), .03).Box(1.9, .2, .36, "E8B070", (0, .4, .24), .03));
        // The pale bands are .02 wider than the stack, so they stand out .01 on each side and read
        // as seams.
        Catalogue.Add("place/pallet.bricks", p => Pallet(p).Box(1.5, .62, 1.1, "D9684A", (0, .2, 0), .04)
            .Box(1.52, .06, 1.12, "F2B79A", (0, .38, 0), 0).Box(1.52, .06, 1.12, "F2B79A", (0, .6, 0), 0));
        // The third sack starts at .32 while the two below end at .34, so it sinks in a little and
        // bridges them at z .3.
        Catalogue.Add("place/sacks", p => new Clay().Box(.9, .34, .56, "F3E2C4", default, .12).Box(.9, .34, .56, "EBD6B0", (.1, 0, .62), .12)
            .Box(.9, .34, .56, "F7EAD2", (.04, .32, .3), .12));
        Catalogue.Add("place/sand", _ => new Clay().Cone(1.3, .9, "F0CF8E", default, 9));
        Catalogue.Add("place/builders_site", Site);
        // The points match the builders' own numbers: 7.2 is the foot of the jib's cone, and 2.88
        // is the x around which the load is drawn. Changing one without the other would part the
        // point from its shape.
        Catalogue.Add("place/builders_crane", Mast, new Part("jib", (0, 7.2, 0), Jib), new Part("load", (2.88, 6.6, 0), Load));
        // The layers meet but do not share a surface: the base ends at .3, the dark top at .34,
        // and the paint lies above that. Two long bars and a cross bar form an H.
        Catalogue.Add("place/helipad", p => new Clay().Cylinder(2.9, 3, .3, p.Cream, default, 28).Cylinder(2.6, 2.6, .04, p.Road.Even, (0, .3, 0), 28)
            .Ring(2.2, .05, "FFFFFF", (0, .34, 0), steps: 28).Box(.34, .03, 1.9, "FFFFFF", (-.6, .34, 0), 0)
            .Box(.34, .03, 1.9, "FFFFFF", (.6, .34, 0), 0).Box(1.2, .03, .34, "FFFFFF", (0, .34, 0), 0));
    }

    private static Clay Barrier(Palette p)
    {
        var barrier = new Clay().Box(2.2, .3, .12, "FFFFFF", (0, .5, 0), .04);
        // Stripes stand .55 apart, from -.82 to .83. They are .14 thick on a board of .12 and
        // slightly taller, so they wrap around it and show on both faces.
        for (int i = 0; i < 4; i++) barrier.Box(.28, .32, .14, "FF5A4D", (-.82 + i * .55, .49, 0), .02);
        foreach (int end in Sides) barrier.Box(.1, .6, .5, p.Dark, (end * .8, 0, 0), .02).Ball(.1, p.Lamp, (end * .9, .92, 0), 0);
        return barrier;
    }

    private static Clay Pallet(Palette p)
    {
        var pallet = new Clay();
        // Four slats at z -.48, -.16, .16 and .48 rest on feet .13 high. Their top, .13 + .07 =
        // .2, is the height the loads in Register count on.
        for (int i = 0; i < 4; i++) pallet.Box(2, .07, .26, p.Wood, (0, .13, -.48 + i * .32), 0);
        foreach (int end in Sides) pallet.Box(.14, .13, 1.3, p.Trunk, (end * .85, 0, 0), 0);
        return pallet;
    }

    private static Clay Mast(Palette p)
    {
        var mast = new Clay().Box(1.1, .24, 1.1, p.Dark, default, .06)
            .Box(.7, .6, .7, p.RoofB, (0, 6.6, 0), .1).Box(.1, .34, .5, p.Glass, (.34, 6.74, 0), .02);
        foreach (int x in Sides)
            foreach (int z in Sides) mast.Box(.1, 6.5, .1, p.RoofC, (x * .2, .2, z * .2), .02);
        // Nine frames climb from .6 to 6.2 in steps of .7 and end below the cab at 6.6. A tenth
        // would land at 6.9, inside the cab.
        for (int i = 0; i < 9; i++) mast.Box(.44, .08, .44, p.RoofC, (0, .6 + i * .7, 0), .02);
        return mast;
    }

    private static Clay Jib(Palette p)
    {
        var jib = new Clay().Cone(.26, .9, p.RoofC, (0, 7.2, 0), 4).Box(.8, .56, .6, p.Dark, (-1.3, 6.98, 0), .08)
            .Pipe((0, 8.05, 0), (2.9, 7.4, 0), .035, p.Dark, 4).Pipe((0, 8.05, 0), (-1.3, 7.4, 0), .035, p.Dark, 4);
        foreach (int side in Sides) jib.Box(4.9, .1, .1, p.RoofC, (.95, 7.22, side * .16), .02);
        // Cross bars run from x -1 to 3.06, inside the two beams, which reach from -1.5 to 3.4.
        // The load at 2.88 therefore hangs below the beams.
        for (int i = 0; i < 8; i++) jib.Box(.08, .08, .4, p.RoofC, (-1 + i * .58, 7.23, 0), .02);
        return jib;
    }

    /// <summary>
    /// The slings drop from 6.4 to .68 on either side of 2.88, inside the .75 half width of the
    /// wooden base, so they end on it and not in the air.
    /// </summary>
    private static Clay Load(Palette p) => new Clay()
        .Pipe((2.88, 7.2, 0), (2.88, 6.3, 0), .03, p.Dark, 4).Box(1.5, .12, .9, p.Wood, (2.88, 5.6, 0), .03)
        .Box(1.3, .5, .7, "D9684A", (2.88, 5.72, 0), .05).Pipe((2.88, 6.4, 0), (2.2, 5.7, 0), .02, p.Dark, 4)
        .Pipe((2.88, 6.4, 0), (3.56, 5.7, 0), .02, p.Dark, 4);

    /// <summary>Where a machine will stand one day: its foot is marked out, and everything waits for the builders.</summary>
    private static Clay Site(Palette p)
    {
        var site = new Clay().Box(3.6, .14, 3.6, p.Cream, default, .05).Box(3.2, .04, 3.2, new Paint("8FD0FF").Even, (0, .13, 0), 0);
        // Lines at -.8, 0 and .8 cut the sheet of 3.2 into four equal strips each way. They lie at
        // .16 and end at .19, above the sheet's top at .17; any lower and they would be hidden.
        for (int i = 0; i < 3; i++)
            site.Box(3.2, .03, .07, "FFFFFF", (0, .16, (i - 1) * .8), 0).Box(.07, .03, 3.2, "FFFFFF", ((i - 1) * .8, .16, 0), 0);
        foreach (int x in Sides)
            foreach (int z in Sides) site.Cylinder(.07, .07, .7, p.RoofC, (x * 1.65, .1, z * 1.65), 6)
                .Ball(.11, p.RoofA, (x * 1.65, .84, z * 1.65), 0);
        // Ropes join the posts along two sides, z 1.65 and x 1.65; the other two stay open.
        return site.Pipe((-1.65, .6, 1.65), (1.65, .6, 1.65), .03, p.RoofA, 4).Pipe((1.65, .6, -1.65), (1.65, .6, 1.65), .03, p.RoofA, 4);
    }
}
