/*
 * Builds the vehicles with moving parts, and the rope, and lists them in the Catalogue. Vans take
 * their cab, wheels and colours from Vehicles, so a colour added there also adds a van. What moves
 * is left out of the body and given as a Part with a point and a builder of its own. Those
 * builders count in the coordinates of the whole vehicle, so a part that is moved needs its
 * builder and its point changed together.
 */
namespace Velmora.Art;

/// <summary>Vehicles with a trick: vans whose doors open, and the loader that tips its barrel.</summary>
internal static class Specials
{
    public static void Register()
    {
        // Body and doors call the same colour with the palette they get, so they match in every
        // place. A name ending brings its own dot: ".blue" gives "transport/van.blue", the empty
        // one "transport/van".
        foreach (var (name, colour) in Vehicles.TruckColours)
            Catalogue.Add("transport/van" + name, p => Vehicles.CabOnWheels(p, colour(p)).Add(Hold(p, colour(p))),
                new Part("left_door", (-1.92, .66, -.8), p => Door(p, colour(p), -1)),
                new Part("right_door", (-1.92, .66, .8), p => Door(p, colour(p), 1)));
        Catalogue.Add("transport/barrel_loader", BarrelLoader, new Part("barrel", (.95, .9, 0), Barrel));
        Catalogue.Add("transport/helicopter", Helicopter, new Part("rotor", (0, 2.75, 0), Rotor));
        Catalogue.AddHanging("transport/rope", p => new Clay().Pipe((0, .17, 0), (0, 4.37, 0), .05, p.Dark, 6).Ball(.17, p.RoofC, (0, .17, 0)));
    }

    private static readonly double[] Both = [-1, 1];

    /// <summary>The box is open behind, so that the load can be seen when the doors are.</summary>
    public static Clay Hold(Palette p, Paint colour)
    {
        // The floor runs back to -.74 - 2.35 / 2 = -1.915, just before the doors at -1.93. Of the
        // end walls only the front one, at .4, is built.
        var van = new Clay()
            .Box(2.35, .12, 1.66, p.Wood, (-.74, .6, 0), .03)
            .Box(.1, 1.5, 1.6, p.Cream, (.4, .66, 0), .03)
            .Box(2.4, .14, 1.72, colour, (-.74, 2.12, 0), .07);
        // The walls reach out to .85 and the coloured stripes to .89, so the stripes lie visibly
        // on them.
        foreach (double side in Both)
            van.Box(2.35, 1.5, .1, p.Cream, (-.74, .66, side * .8), .03).Box(2.2, .26, .12, colour, (-.74, 1.2, side * .83), .04);
        return van;
    }

    /// <summary>
    /// Side is -1 for left and 1 for right, and mirrors every z. A leaf .8 wide around .41 spans
    /// .01 to .81, which leaves a gap of .02 between the two; the dark handle sits near that gap.
    /// </summary>
    public static Clay Door(Palette p, Paint colour, int side) => new Clay()
        .Box(.08, 1.46, .8, p.Cream, (-1.93, .68, side * .41), .03)
        .Box(.1, .26, .74, colour, (-1.96, 1.2, side * .41), .03)
        .Box(.08, .3, .08, p.Dark, (-1.98, 1.55, side * .1), .02);

    private static Clay BarrelLoader(Palette p)
    {
        var loader = new Clay()
            .Box(2.6, .3, 1, p.Dark, (.2, .3, 0), .08).Box(1, .7, 1.1, p.RoofA, (-.55, .45, 0), .18)
            .Box(.8, .1, 1, p.Cream, (-.55, 1.85, 0), .05).Ball(.22, "FFCFA3", (-.55, 1.5, 0))
            .Box(.34, .4, .4, "2E9BF0", (-.55, 1.05, 0), .1);
        foreach (double side in Both)
        {
            // These posts share the barrel's x of .95 and end at 1.0, a little above the .9 of its
            // part's point.
            loader.Box(.14, .5, .14, p.RoofC, (.95, .5, side * .62), .04);
            foreach (double x in new[] { -.9, -.22 }) loader.Box(.08, .85, .08, p.Dark, (x, 1.05, side * .42), .02);
            foreach (double x in new[] { -.75, 1.15 }) loader.Add(Vehicles.Wheel(p, .3), x, .3, side * .5);
        }
        return loader;
    }

    /// <summary>
    /// The profile runs in pairs of radius and height: up the outside, over the rim at .8 and down
    /// the inside to a floor at .16. The violet disc, at .8 - .62 = .18, lies just above that
    /// floor.
    /// </summary>
    public static Clay Barrel(Palette p) => new Clay()
        .Lathe([(.42, 0), (.52, .1), (.6, .8), (.52, .8), (.46, .16), (0, .16)], 16, p.Metal, (.95, .62, 0), hollow: true)
        .Disc(.47, .02, "6A3F73", (.95, .8, 0), sides: 16)
        .Ring(.58, .05, p.RoofC, (.95, 1.4, 0), steps: 16);

    private static Clay Helicopter(Palette p)
    {
        // The last cylinder is the mast: it starts at 2.35 and is .4 high, so it ends at 2.75,
        // where the rotor's ball sits.
        var helicopter = new Clay()
            .Dome(1.05, p.RoofA.Shaded(.84), (-.4, 1.45, 0), 0, 180, 18, (1.15, .95, 1))
            .Dome(.88, p.RoofA.Shaded(.84), (.75, 1.4, 0), 90, 180, 18).Disc(.8, .06, p.Dark, (.75, 1.42, 0), sides: 18)
            .Ring(.84, .09, p.Cream, (.75, 1.42, 0), steps: 18)
            .Lathe([(.84, 0), (.8, .26), (.72, .42)], 18, p.Glass, (.75, 1.46, 0), hollow: true, from: 20, sweep: 140)
            .Cylinder(.14, .26, 2.2, p.RoofA, (-2, .45, 0), 10, (0, 0, 90)).Box(.5, .8, .1, p.RoofC, (-3, 1.5, 0), .04)
            .Box(.4, .08, 1.1, p.RoofC, (-2.9, 1.6, 0), .03)
            .Cylinder(.1, .16, .4, p.Dark, (0, 2.35, 0), 8);
        foreach (double side in Both)
        {
            helicopter.Pipe((-1, .08, side * .7), (1.2, .08, side * .7), .07, p.Dark);
            // Struts lean inwards, from the skid at .7 to the hull at .4.
            foreach (double x in new[] { -.5, .6 }) helicopter.Pipe((x, .08, side * .7), (x, .8, side * .4), .05, p.Dark, 6);
        }
        return helicopter;
    }

    private static Clay Rotor(Palette p) => new Clay().Ball(.18, p.RoofC, (0, 2.75, 0)).Box(5, .05, .28, p.Cream, (0, 2.74, 0), .02)
        .Box(.28, .05, 5, p.Cream, (0, 2.74, 0), .02);
}
