/*
 * Builds the space city's landmarks, small decorations and floating island, and registers them by
 * name. Register is the entry point; it also registers the city's ground and puts crystals in
 * place of trees. Variants such as the coloured saucers share one builder and differ in the paint
 * or flag passed to it. Tilted or turned models are first built straight around the origin and
 * then added to another Clay, so that their pieces turn as one. The greenhouse also draws on a
 * field model from the catalogue, which has to be known by the time it is built.
 */
using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>The landmarks of the space city and the rocks it floats on.</summary>
internal static class SpaceSights
{
    public static void Register()
    {
        Catalogue.AddOnly("space", "space/rocket", Rocket);
        Catalogue.AddOnly("space", "space/greenhouse", p => Greenhouse(p, true));
        Catalogue.AddOnly("space", "space/greenhouse.empty", p => Greenhouse(p, false));
        Catalogue.AddOnly("space", "space/dish", Dish);
        Catalogue.AddOnly("space", "space/station", Station);
        Catalogue.AddOnly("space", "space/saucer", p => Saucer(p, p.RoofC));
        Catalogue.AddOnly("space", "space/saucer.teal", p => Saucer(p, p.Slicing));
        Catalogue.AddOnly("space", "space/saucer.pink", p => Saucer(p, p.RoofA));
        Catalogue.AddOnly("space", "space/crystal", p => Crystal(p.LightLeaf));
        Catalogue.AddOnly("space", "space/crystal.pink", p => Crystal(p.RoofA));
        Catalogue.AddOnly("space", "space/crystal.gold", p => Crystal(p.RoofC));
        Catalogue.AddOnly("space", "space/crater", p => new Clay().Ring(1, .3, p.Lawn, (0, .02, 0), steps: 18)
            .Cylinder(.95, .95, .04, new Paint("7A62CF").Even, (0, .02, 0), 18));
        Catalogue.AddOnly("space", "space/rock", _ => new Clay().Ball(1, "8C74E0", (0, .9, 0)).Ball(.6, "7B63D6", (.7, 1.1, 0)));
        Catalogue.AddOnly("space", "space/star", _ => new Clay().Ball(.13, new Paint("FFFFFF").Even.Lit("CFE8FF", .8), (0, .13, 0), 0));
        Catalogue.AddOnly("space", "space/planet", _ => Planet());
        Catalogue.AddOnly("space", "space/beacon", p => new Clay().Cylinder(.25, .35, .2, p.Cream, default, 10)
            .Cylinder(.05, .07, 1.3, p.Cream, (0, .2, 0), 6).Ball(.24, new Paint("8FF3FF").Lit("20C8FF", .7), (0, 1.6, 0)));
        Catalogue.AddOnly("space", "space/telescope", Telescope);
        Catalogue.AddOnly("space", "space/solar_panel", SolarPanel);
        // The cloth is 1.6 wide and turned by 45 degrees. Its middle lies .58 * 1.41 = .82 from
        // the pole, so its near edge just meets the pole.
        Catalogue.AddOnly("space", "space/flag", p => new Clay()
            .Cylinder(.6, .8, .25, p.Cream, default, 12).Cylinder(.06, .06, 3.4, p.Metal, default, 6)
            .Box(1.6, 1, .08, p.RoofA, (.58, 2.3, -.58), .02, (0, 45, 0)).Ball(.26, p.RoofC, (.6, 2.8, -.54)));
        Catalogue.AddOnly("space", "space/robot", Robot);
        Catalogue.AddOnly("space", "space/island", Island);
        Catalogue.AddOnlyToMeasure("space/stars", SpaceGround.Stars);
        new SpaceGround().Register();
        // Trees don't grow here; crystals do.
        Catalogue.Replace("space", "place/tree", p => new Clay().Add(Crystal(p.LightLeaf), 0, 0, 0, scale: 1.5));
        Catalogue.Replace("space", "place/tree.light", p => new Clay().Add(Crystal(p.RoofA), 0, 0, 0, scale: 1.5));
        Catalogue.Replace("space", "place/pine", p => new Clay().Add(Crystal(p.RoofC), 0, 0, 0, scale: 1.7));
    }

    /// <summary>
    /// Shared by the crystal decorations and the replaced trees, which scale it up: the tallest
    /// shard is 1.5 high, or 2.25 at scale 1.5.
    /// </summary>
    private static Clay Crystal(Paint colour)
    {
        var cluster = new Clay();
        // Lean is in radians, and -57 turns it into degrees with the sign that tips a shard
        // outwards: the shard at x = .4 with lean .35 gets about -20.
        foreach (var (x, z, height, lean) in new[] { (0, 0, 1.5, 0.0), (.4, .15, 1, .35), (-.38, .1, .9, -.4), (.05, .42, .8, .1) })
            cluster.Cylinder(.02, .26, height, colour.Shining(.45), (x, 0, z), 5, (6, 0, lean * -57));
        return cluster;
    }

    /// <summary>
    /// The porthole has to follow the hull. At height 3 the hull's radius is about 1.14, and (.82,
    /// .82) lies 1.16 from the axis, so the frame sits right on the skin.
    /// </summary>
    private static Clay Rocket(Palette p)
    {
        var rocket = new Clay()
            .Cylinder(2.4, 2.6, .35, "6A5AA8", default, 24)
            .Ring(2.1, .1, new Paint("FFD95E").Lit("FF9A00", .5), (0, .37, 0))
            .Cylinder(.8, 1.1, .5, p.Metal, (0, .5, 0), 16)
            .Cylinder(1.25, 1, 3.6, p.Cream.Shaded(.86), (0, 1, 0))
            .Cylinder(1.27, 1.27, .34, p.RoofA, (0, 3.6, 0))
            .Cylinder(1.16, 1.12, .3, p.RoofB, (0, 1.5, 0))
            .Cone(1.25, 2.3, p.RoofA.Shaded(.86), (0, 4.6, 0), 20)
            .Ball(.17, p.RoofC, (0, 6.95, 0))
            .Ring(.5, .12, p.RoofC, (.82, 3, .82), ToViewer).Disc(.42, .2, p.Glass, (.8, 3, .8), ToViewer, 18)
            .Around(4, 1.35, (c, yaw, x, z) => c.Box(1.1, 1.7, .2, p.RoofA, (x, .3, z), .08, (0, yaw, 0)), 45);
        foreach (double z in new[] { .4, -.9 }) rocket.Box(.18, 6.2, .18, p.RoofC, (-2.1, .3, z), .03);
        // Each brace climbs by 1 from the front post to the back one, and the next starts at the
        // height where it ended, from .5 up to 6.5. The rungs are centred at z = -.25, midway
        // between the posts at .4 and -.9.
        for (int i = 0; i < 6; i++)
            rocket.Pipe((-2.1, .5 + i, .4), (-2.1, 1.5 + i, -.9), .06, p.RoofC, 5).Box(.12, .12, 1.4, p.RoofC, (-2.1, 1.3 + i, -.25), .02);
        // The arm spans x from -2.2 to -.8, so it starts at the posts and ends inside the hull.
        return rocket.Box(1.4, .2, .5, p.Cream, (-1.5, 4.2, -.2), .05);
    }

    /// <summary>Bushes under ribs; the glass between them is too clear to be seen.</summary>
    private static Clay Greenhouse(Palette p, bool planted)
    {
        const double Radius = 2.9;
        var house = new Clay().Cylinder(Radius, Radius + .14, .45, p.Cream, default, 28)
            .Cylinder(Radius - .3, Radius - .3, .1, p.Soil, (0, .42, 0), 28);
        // When planted is false the loop never starts, and the house keeps its soil and ribs.
        for (int i = 0; planted && i < 10; i++)
        {
            // A step of 2.4 radians is about 137 degrees, and the root keeps the spacing even as
            // the spiral grows. The last bush, i = 9, stands at .65 * 3 = 1.95, within the soil's
            // radius of 2.6.
            double a = i * 2.4, r = i > 0 ? .65 * Math.Sqrt(i) : 0;
            house.Add(p.Make("field/Base_Tree.ripe"), Math.Cos(a) * r, .5, Math.Sin(a) * r, i * 137, .78);
        }
        // Four half hoops, 45 degrees apart, cross at the top and so come down as eight ribs. They
        // stand on the foot at .45, which is also added to the height of the ball on top.
        for (int i = 0; i < 4; i++)
            house.Add(new Clay().Ring(Radius - .06, .06, p.Cream, default, (0, 0, -90), 30, 180), (0, .45, 0), (180, i * 45, 0));
        return house.Ball(.22, p.RoofC, (0, Radius + .45, 0));
    }

    private static Clay Dish(Palette p)
    {
        // The outline runs along the outside from the centre to the rim and back along the inside,
        // which gives the bowl a wall .14 thick in the middle. The bowl is built level, with its
        // feed on the axis, and tilted only when it is added to the stand.
        var bowl = new Clay()
            .Lathe([(0, -.3), (.9, -.18), (1.6, .35), (1.66, .42), (1.5, .42), (.85, -.05), (0, -.16)], 22, p.Cream.Shaded(.9), default, hollow: true)
            .Pipe((0, -.1, 0), (0, 1.1, 0), .06, p.Metal).Ball(.2, p.RoofA.Lit("AA0050"), (0, 1.15, 0));
        return new Clay().Cylinder(1.2, 1.4, .4, p.Cream, default, 18).Cylinder(.3, .5, 1.8, p.Metal, (0, .4, 0), 12)
            .Add(bowl, (.1, 2.6, .1), (38, 0, -38));
    }

    /// <summary>
    /// The windows are balls sunk into the dome. Their centres lie about 1.79 from the dome's
    /// centre, inside its radius of 1.9, so only their outer caps show.
    /// </summary>
    private static Clay Station(Palette p) => new Clay()
        .Cylinder(2, 2.2, .4, p.Cream, default, 24)
        .Dome(1.9, p.Cream.Shaded(.88), (0, .4, 0))
        .Around(6, 1.6, (c, _, x, z) => c.Ball(.36, p.Glass.Lit("2A6A88"), (x, 1.2, z), 2), 12)
        .Cylinder(.7, .8, .3, p.RoofA, (0, 2.2, 0), 16)
        .Cylinder(.04, .04, 1, p.Metal, (0, 2.5, 0), 5).Box(.8, .45, .05, p.RoofC, (.42, 3, 0), .02);

    /// <summary>
    /// The scale of .34 flattens the ball to a half height of .54, so with its middle at .5 the
    /// hull almost touches the ground.
    /// </summary>
    private static Clay Saucer(Palette p, Paint colour) => new Clay()
        .Dome(1.6, colour.Shaded(.8), (0, .5, 0), 0, 180, 24, (1, .34, 1))
        .Dome(.78, p.Glass, (0, .76, 0))
        .Around(8, 1.42, (c, _, x, z) => c.Ball(.14, new Paint("FFE27A").Lit("FFB020", .8), (x, .46, z), 0));

    private static Clay Planet()
    {
        (double, double)[] band = [(4.4, -.05), (5.4, -.05), (5.4, .05), (4.4, .05), (4.4, -.05)];
        // The band's outline ends on its first point, which closes the ring's inner edge.
        var ring = new Clay().Lathe(band, 50, new Paint("FFE27A").Shaded(.95).Shining(.3), default, hollow: true);
        // The stripes have a radius of 3.13 against the ball's 3.1; at the same radius the two
        // surfaces would fight for the same place.
        return new Clay()
            .Ball(3.1, new Paint("FF9BC8").Shaded(.8).Shining(.12), (0, 3, 0), 3)
            .Dome(3.13, "FFC4DE", (0, 3, 0), 69, 86, 24)
            .Dome(3.13, "F47BB4", (0, 3, 0), 103, 117, 24)
            .Add(ring, (0, 3, 0), (19, 0, 17));
    }

    /// <summary>
    /// The second pipe lies on the line of the first, around its upper end, and is thicker, so it
    /// reads as a hood. Aim both together.
    /// </summary>
    private static Clay Telescope(Palette p) => new Clay()
        .Cylinder(2.2, 2.4, 1.6, p.Cream.Shaded(.86), default, 24).Cylinder(2.3, 2.3, .25, p.RoofA, (0, 1.5, 0), 24)
        .Dome(2.1, p.RoofB.Shaded(.88), (0, 1.7, 0))
        .Pipe((0, 2.2, 0), (-.6, 4.6, 2.2), .55, p.Cream, 12).Pipe((-.55, 4.4, 2), (-.65, 4.8, 2.4), .68, p.RoofC, 12)
        .Box(.3, 1.1, .9, p.Dark, (2.2, 0, 0), .08);

    private static Clay SolarPanel(Palette p)
    {
        var cells = new Clay().Box(2, .1, 2.6, p.Cream, default, .03);
        // The integer division i / 3 picks the column and i % 3 the row: i = 4 gives x = .47 and z
        // = 0. With a fractional division the cells would no longer line up.
        for (int i = 0; i < 6; i++) cells.Box(.85, .04, .74, p.RoofB.Shining(.2), (i / 3 * .94 - .47, .1, (i % 3 - 1) * .83), 0);
        return new Clay().Cylinder(.5, .7, .25, p.Cream, default, 12)
            .Cylinder(.12, .12, 1.3, p.Metal, default, 6).Add(cells, (0, 1.3, 0), (0, 0, -25));
    }

    private static Clay Robot(Palette p)
    {
        var robot = new Clay().Box(1, .4, 1.3, p.Dark, default, .15).Box(.9, 1, 1.1, p.RoofC, (0, .4, 0), .2)
            .Box(.8, .7, 1, p.Cream, (0, 1.5, 0), .2).Cylinder(.03, .03, .5, p.Metal, (0, 2.2, 0), 5).Ball(.13, p.RoofA, (0, 2.75, 0));
        foreach (int side in Sides)
            robot.Ball(.14, p.Glass.Lit("20C8FF", .6), (.38, 1.88, side * .24)).Pipe((0, 1.2, side * .55), (.3, .7, side * .85), .1, p.Metal);
        // The robot is built facing along x, with its eyes at x = .38, and is turned here as a
        // whole.
        return new Clay().Add(robot, 0, 0, 0, -45);
    }

    /// <summary>
    /// Each plate is given by its top and its thickness, and each begins above the underside of the
    /// one before: the grass ends at 4 - 1 = 3 while the rock starts at 3.15. Keep that overlap, or
    /// a gap opens between the layers. The lowest ends at 0.
    /// </summary>
    private static Clay Island(Palette p) => new Clay()
        .Plate(Curve.Round(0, 0, 5.7, 48, .06, 1), 4, 1, p.Grass.Shaded(.9), .26)
        .Plate(Curve.Round(0, 0, 5.4, 48, .09, 2), 3.15, 1.6, new Paint("7B63D6").Shaded(.8), .3)
        .Plate(Curve.Round(0, 0, 4.2, 40, .1, 3), 1.8, 1.4, new Paint("6650BE").Shaded(.78), .4)
        .Plate(Curve.Round(0, 0, 2.6, 36, .12, 4), .6, .6, new Paint("7B63D6").Shaded(.76), .3);
}
