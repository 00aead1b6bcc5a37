/*
 * Builds the water city's production machines, tank, depot and warehouse. Register is the entry
 * point and pairs each machine's fixed body with a part that is built by a function of its own.
 * Body and part are modelled in the same coordinates, so that joints such as the crab's shoulders
 * or the clam's hinge match only while both keep their numbers. The two shells of the clam come
 * from one fan builder, tilted differently.
 */
using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>The water city's line: a snail shell that bakes, a crab that cuts, a clam that hardens.</summary>
internal static class WaterMachines
{
    /// <summary>Of the crab.</summary>
    private static readonly Paint Shell = new Paint("F2503C").Shaded(.84), Pincer = new Paint("FF8A5E").Shaded(.84);

    public static void Register()
    {
        new CityLine("water", Buoy).AddSite()
            .Add("production/oven", p => Oven(p).Add(Door(p)), new Part("door", default, p => new Clay().Cone(.36, .8, p.Oven, (.36, 2.85, 0))))
            .Add("production/slicer", Slicer, new Part("blade", default, Claws), ("pieces", Pieces))
            .Add("production/temperer", Temperer, new Part("lid", (-.75, 1, -.75), UpperShell))
            .Add("production/tank", Tank, new Part("valve", default, Tap), ("syrup", Syrup));
        Stores.ReplaceDepot("water", p => new Clay().Cone(3.9, 1.9, new Paint("E9B44C").Shaded(.8), default, 14)
            .Cone(2, 1.2, new Paint("F7CF6E").Shaded(.84), (0, 1.15, 0), 14).Ball(.24, p.RoofA, (0, 2.4, 0)));
        // Both halls use the same House; this one adds the goods in front, so a change to the
        // building shows in both.
        Catalogue.Replace("water", "warehouse/hall", p => House(p).Goods(p, -2.2, .35, 2.85));
        Catalogue.Replace("water", "warehouse/hall.empty", House);
    }

    /// <summary>
    /// Each drum's top radius is the bottom radius of the next, .2 and then .13, so the sides run
    /// on without a step.
    /// </summary>
    private static Clay Buoy(Palette p) => new Clay().Cylinder(.2, .32, .5, p.RoofA, default, 8).Cylinder(.13, .2, .45, "FFFFFF", (0, .5, 0), 8)
        .Cylinder(.08, .13, .4, p.RoofA, (0, .95, 0), 8).Ball(.22, p.Lamp, (0, 1.5, 0));

    private static Clay Oven(Palette p)
    {
        var shell = RoundFoot(p);
        double y = .3;
        // The whorls shrink and move .07 along x each time, which makes the shell lean.
        foreach (var (i, radius) in new[] { 1.35, 1.15, .9, .62, .34 }.Index())
        {
            // Nine points trace a bulge from -.08 to .92 of the radius in height, and out to 1.22
            // of it at the middle.
            var whorl = Enumerable.Range(0, 9).Select(k => k * Math.PI / 8)
                .Select(a => (radius * (.72 + .5 * Math.Sin(a)), radius * (.42 - .5 * Math.Cos(a))));
            shell.Lathe([.. whorl], 20, (i % 2 > 0 ? "FFB56A" : p.Oven).Shaded(.84), (i * .07, y, 0));
            // The step of .58 is less than a whorl's height, so the next one sinks into it. The
            // last whorl starts at about 2.63 and ends near 2.94, which is why the separate tip in
            // Register stands at 2.85.
            y += radius * .58;
        }
        return shell;
    }

    /// <summary>
    /// A fixed piece of the oven, although the line's part called "door" is the tip of the shell.
    /// The frame lies slightly further out than the glowing disc.
    /// </summary>
    private static Clay Door(Palette p) => new Clay().Disc(.5, .3, new Paint("FFD23A").Lit("FF7A00", .7), (1.02, .95, 1.02), ToViewer, 18)
        .Ring(.55, .13, p.Cream, (1.06, .95, 1.06), ToViewer, 20);

    private static Clay Slicer(Palette p)
    {
        var crab = RoundFoot(p).Table(p.Wood).Dome(.95, Shell, (-.35, 2.1, 0), 0, 180, 18, (.85, .66, 1.08));
        foreach (int side in Sides)
        {
            // The pupils' offset of .1 is not multiplied by side, so both eyes look the same way
            // instead of apart.
            crab.Pipe((0, 2.5, side * .34), (.1, 3.3, side * .42), .1, Shell, 6).Ball(.28, "FFFFFF", (.13, 3.45, side * .42), 2)
                .Ball(.15, "4A2A3C", (.33, 3.5, side * .42 + .1), 1);
            // The two pipes of a leg share the knee at (x, 2.1, side * 1.25); move it in both.
            foreach (double x in new[] { -.95, -.3 })
                crab.Pipe((x, 2.05, side * .7), (x, 2.1, side * 1.25), .15, Shell, 6)
                    .Pipe((x, 2.1, side * 1.25), (x, .3, side * 1.35), .13, Shell, 6);
        }
        return crab;
    }

    /// <summary>Two pincers, held up high.</summary>
    private static Clay Claws(Palette _)
    {
        var claws = new Clay();
        // Upper arm and forearm share the elbow at (.75, 2.15, side * 1.24). The tilts of the
        // cones are multiplied by side too, so that the left claw mirrors the right and both open
        // outwards.
        foreach (int side in Sides)
            claws.Pipe((.1, 2, side * .7), (.75, 2.15, side * 1.24), .17, Shell).Pipe((.75, 2.15, side * 1.24), (.75, 2.7, side * 1.27), .17, Shell)
                .Ball(.43, Pincer, (.75, 2.9, side * 1.27), 2)
                .Cone(.32, .9, Pincer, (.75, 3, side * 1.52), 8, (side * 8, 0, 0))
                .Cone(.22, .7, Pincer, (.75, 3.05, side * .98), 8, (side * -12, 0, 0));
        return claws;
    }

    /// <summary>Nine ribs spread like a fan that stands upright.</summary>
    private static Clay Fan(double radius, Paint colour)
    {
        var fan = new Clay();
        for (int i = 0; i < 9; i++)
        {
            // A rib is stretched to a half length of .97 of the radius around a middle at .85, so
            // its foot lies just below the origin, the point around which the ribs are spread.
            var rib = new Clay().Dome(radius * .36, (i % 2 > 0 ? colour : "C3A0FF").Shaded(.84), (0, radius * .85, 0), 0, 180, 8, (1, 2.7, .8));
            // The nine ribs go from -68 to 68 degrees, with i = 4 upright.
            fan.Add(rib, default, (0, 0, (i - 4) * 17));
        }
        return fan;
    }

    /// <summary>
    /// The fan is tipped by 66 degrees in an inner Clay and then turned by 45 in the outer one. The
    /// nesting fixes that order, so the shell tips along the direction it faces.
    /// </summary>
    private static Clay Temperer(Palette p) => RoundFoot(p)
        .Cylinder(1.35, 1.5, .7, p.Tempering, (0, .3, 0))
        .Add(new Clay().Add(Fan(1.5, p.Tempering), default, (66, 0, 0)), .1, 1.1, .1, 45)
        .Ball(.62, new Paint("FFF4FB").Shaded(.92).Lit("FFD0F0", .25), (.05, 1.75, .05), 3);

    /// <summary>
    /// The fan's foot is at the point given with the "lid" in Register; change both together.
    /// </summary>
    private static Clay UpperShell(Palette p) => new Clay()
        .Add(new Clay().Add(Fan(1.55, p.Tempering), default, (-14, 0, 0)), -.75, 1, -.75, 45);

    private static Clay Tank(Palette p) => new Clay()
        .Cylinder(1.7, 1.9, .35, p.Cream, default, 24).Cylinder(1.2, 1.4, .4, p.RoofA, (0, .35, 0))
        .Dome(1.72, p.Glass.Shaded(.95), (0, 2.25, 0), 0, 180, 22)
        .Cylinder(1, 1.12, .35, p.Cream, (0, 3.75, 0))
        .Ring(1, .2, "FF6F61", (0, 4.15, 0))
        .Around(4, 1, (c, yaw, x, z) => c.Box(.3, .44, .42, "FFFFFF", (x, 3.93, z), .08, (0, yaw, 0)), 45);

    /// <summary>
    /// Has the glass's centre and .06 more radius. It stops at 165 degrees because the rest would
    /// lie below .53, hidden in the foot that reaches up to .75.
    /// </summary>
    private static Clay Syrup(Palette p) => new Clay().Dome(1.78, p.Syrup.Shaded(.86).Shining(.2), (0, 2.25, 0), 77, 165, 22);

    private static Clay Tap(Palette p) => new Clay().Pipe((0, 4, 0), (0, 5, 0), .14, p.RoofC).Pipe((0, 5, 0), (.5, 5.1, 0), .18, p.RoofC);

    private static Clay House(Palette p)
    {
        // The gable is drawn across the house and turned by 90 degrees, so that the ridge runs
        // along x. Its length of 6.5 against the walls' 5.6 leaves an overhang of .45 at each end.
        var house = new Clay().Box(7.2, .35, 6, p.Wood, default, .08).Box(5.6, 2.5, 4.4, new Paint("FFFBEF").Shaded(.88), (0, .35, 0), .12)
            .Box(5.7, .5, 4.5, p.RoofA, (0, .35, 0), .1)
            .Extrude([(2.65, -.28), (2.65, 0), (0, 1.9), (-2.65, 0), (-2.65, -.28)], 6.5, .08, p.RoofB, (0, 3, 0), (0, 90, 0));
        foreach (double x in new[] { -1.6, 0, 1.6 }) house.Box(1.2, 1.7, .26, p.RoofC, (x, .4, 2.15), .08);
        foreach (double z in new[] { -1.3, 0, 1.3 })
            house.Disc(.42, .2, p.Glass, (2.85, 1.9, z), (0, 0, 90), 16).Ring(.46, .09, p.Cream, (2.88, 1.9, z), (0, 0, 90), 18);
        return house;
    }
}
