/*
 * Builds the water city's landmarks, boats, plants and animals and registers them by name.
 * Register is the entry point; it registers the city's ground first and replaces the usual trees
 * with palms and corals. Builders with a paint parameter serve several names that differ in
 * colour. Long shapes such as towers, trunks and piers are stacked in loops whose step and piece
 * size belong together, so changing one without the other opens gaps or moves the fittings off the
 * surface.
 */
using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>The landmarks of the water city and what swims and grows around them.</summary>
internal static class WaterSights
{
    public static void Register()
    {
        new WaterGround().Register();
        Catalogue.AddOnly("water", "water/lighthouse", Lighthouse);
        Catalogue.AddOnly("water", "water/ship", Ship);
        Catalogue.AddOnly("water", "water/submarine", p => Submarine(p, p.RoofC));
        Catalogue.AddOnly("water", "water/submarine.pink", p => Submarine(p, "FF8FC0"));
        Catalogue.AddOnly("water", "water/hut", p => Hut(p, "E9B44C"));
        Catalogue.AddOnly("water", "water/hut.coral", p => Hut(p, "FF8F6B"));
        // The water farm builds on the model of this name, so renaming it or changing its size
        // affects the farm too.
        Catalogue.AddOnly("water", "water/float", Float);
        Catalogue.AddOnly("water", "water/pier", Pier);
        Catalogue.AddOnly("water", "water/umbrella", p => Umbrella(p.RoofA));
        Catalogue.AddOnly("water", "water/umbrella.blue", p => Umbrella(p.RoofB));
        Catalogue.AddOnly("water", "water/whale", _ => Whale("5A9BEA"));
        Catalogue.AddOnly("water", "water/coral", p => Coral(p.Leaf));
        Catalogue.AddOnly("water", "water/coral.gold", _ => Coral("FFB23F"));
        Catalogue.AddOnly("water", "water/coral.pink", _ => Coral("FF8FC0"));
        Catalogue.AddOnly("water", "water/rock", _ => new Clay().Ball(.7, "B9B2BE", (0, .5, 0)).Ball(.5, "CFC8D2", (.7, .35, .2)));
        Catalogue.AddOnly("water", "water/palm", Palm);
        Catalogue.Replace("water", "place/tree", Palm);
        Catalogue.Replace("water", "place/tree.light", Palm);
        Catalogue.Replace("water", "place/pine", p => new Clay().Add(Coral(p.Leaf), 0, 0, 0, scale: 1.5));
    }

    private static Clay Lighthouse(Palette p)
    {
        var tower = new Clay().Cylinder(2.4, 2.7, .6, "B9B2BE", default, 9).Cylinder(1.8, 2.1, .5, "CFC8D2", (.1, .5, 0), 9);
        // A drum is as high as the step, .92, and its foot is only .01 wider than the head of the
        // one below, so the tower tapers smoothly. The sixth ends at 1 + 6 * .92 = 6.52, just
        // above the underside of the gallery at 6.5.
        for (int i = 0; i < 6; i++)
            tower.Cylinder(1.14 - i * .09, 1.24 - i * .09, .92, (i % 2 > 0 ? p.RoofA : "FFFFFF").Shaded(.9), (0, 1 + i * .92, 0));
        // The windows follow the taper: the tower's radius is about 1.02 at height 3.2 and .9 at
        // 4.4, which gives their distances of 1 and .92.
        return tower
            .Cylinder(1, .9, .22, p.Dark, (0, 6.5, 0), 18).Ring(.98, .05, "FFFFFF", (0, 7, 0))
            .Cylinder(.5, .5, .85, new Paint("FFE27A").Lit("FFB020", .8), (0, 6.7, 0), 14)
            .Cone(.85, .85, p.RoofA, (0, 7.5, 0)).Ball(.14, p.RoofC, (0, 8.45, 0), 0)
            .Box(.8, 1.3, .3, p.RoofB, (.78, 1, .78), .08, (0, 45, 0)).Window(.45, .6, p, (0, 3.2, 1))
            .Window(.45, .6, p, (.92, 4.4, 0), 90);
    }

    private static Clay Ship(Palette p)
    {
        var ship = new Clay()
            .Hull(-3.5, 4.4, 1.35, 1.4, new Paint("B5683A").Shaded(.78), .9)
            .Box(5.6, .16, 2.3, p.Wood, (-.5, 1.3, 0), .04).Box(2, 1.2, 2.5, "C97A4A", (-2.5, 1.3, 0), .1)
            .Box(2.2, .16, 2.7, p.RoofC, (-2.5, 2.5, 0), .05)
            .Pipe((3.6, 1.5, 0), (5.4, 2.2, 0), .1, p.Trunk)
            .Cylinder(.14, .17, 6.4, p.Trunk, (.7, 1.3, 0), 10).Cylinder(.12, .15, 5.2, p.Trunk, (-1.5, 2.5, 0), 10);
        // The tuple type is spelled out so that the colour strings turn into Paint beside the
        // palette's paints. The sails hang .25 and .2 in front of their masts at x = .7 and -1.5.
        foreach (var (x, y, width, height, colour) in new (double, double, double, double, Paint)[]
                 { (.95, 6.3, 2.9, 1.9, "FFFFFF"), (.95, 4, 3.5, 2.2, p.RoofA), (-1.3, 6.5, 2.4, 1.6, "FFFFFF"), (-1.3, 4.6, 2.9, 1.8, p.RoofA) })
            ship.Add(Sail(p, width, height, colour), x, y, 0);
        return ship.Box(.8, .5, .05, p.RoofC, (1.1, 7.5, 0), .02).Ball(.16, p.RoofC, (.7, 7.8, 0), 0).Berries(p, 3, 4, 1.65);
    }

    /// <summary>Cloth between two yards, full of wind from behind.</summary>
    private static Clay Sail(Palette p, double width, double height, Paint colour)
    {
        const double Cloth = .04;
        // The cloth is an arc of 72 degrees, and .62 radians is about half of that, so its chord
        // equals the width: a width of 2.9 gives a radius of 2.5.
        double radius = width / 2 / Math.Sin(.62), yard = height / 2;
        // The smaller radius at the top makes the sail narrower there.
        double below = radius, above = radius * .94;
        (double, double)[] outline = [(below - Cloth, -yard), (below, -yard), (above, yard), (above - Cloth, yard), (below - Cloth, -yard)];
        // Moving the arc back by .8 of its radius brings its side edges to about x = 0, where the
        // yards are, and lets the middle belly forward by a fifth of the radius, .5 for a width of
        // 2.9. The sweep is centred on 90 degrees; changing it means changing .62 and .8 as well.
        return new Clay()
            .Lathe(outline, 40, colour.Shaded(.9).Shining(.2), (-radius * .8, 0, 0), from: 54, sweep: 72)
            .Pipe((0, yard, -width * .5), (0, yard, width * .5), .07, p.Trunk, 6)
            .Pipe((0, -yard, -width * .52), (0, -yard, width * .52), .07, p.Trunk, 6);
    }

    private static Clay Submarine(Palette p, Paint colour)
    {
        var submarine = new Clay()
            .Dome(1, colour.Shaded(.82), (0, .9, 0), 0, 180, 20, (1.9, .95, .95))
            .Cylinder(.42, .5, .6, colour, (0, 1.65, 0), 14).Cylinder(.46, .46, .12, p.Cream, (0, 2.2, 0), 14)
            .Pipe((0, 2.3, 0), (0, 2.9, 0), .07, p.Dark).Pipe((0, 2.9, 0), (.35, 2.95, 0), .1, p.Dark)
            .Ring(.4, .1, p.RoofA, (-1.95, .9, 0), (0, 0, 90), 16);
        foreach (int side in Sides)
            foreach (double x in new[] { -.8, 0, .8 })
                submarine.Disc(.25, .14, p.Glass, (x, 1.1, side * .86), (side * 78, 0, 0))
                    .Ring(.27, .06, p.Cream, (x, 1.12, side * .9), (side * 78, 0, 0), 14);
        return submarine;
    }

    private static Clay Hut(Palette p, Paint thatch)
    {
        // The second, smaller cone starts at 3.05, below the tip of the first at 3.7, so the roof
        // shows two layers.
        var hut = new Clay().Box(4.2, .3, 4.2, p.Wood, default, .08).Cylinder(1.5, 1.6, 1.6, "FFE9BC", (0, .3, 0), 16)
            .Cone(2.35, 1.9, thatch.Shaded(.8), (0, 1.8, 0), 14).Cone(1.3, 1.1, new Paint("F7CF6E").Shaded(.84), (0, 3.05, 0), 14)
            .Ball(.18, p.RoofA, (0, 4.2, 0));
        return hut.Box(.8, 1.2, .3, p.RoofB, (1.05, .3, 1.05), .08, (0, 45, 0));
    }

    /// <summary>Holds a field above the water.</summary>
    private static Clay Float(Palette p) => new Clay()
        .Ring(2.6, .2, "FFFFFF", (0, .2, 0)).Cylinder(2.4, 2.4, .1, new Paint("2A9FB0").Even, default, 22)
        .Around(10, 2.6, (c, yaw, x, z) => c.Ball(.27, (int)Math.Round(yaw / -36) % 2 > 0 ? p.RoofA : p.RoofC, (x, .26, z), 2));

    private static Clay Pier(Palette p)
    {
        var pier = new Clay();
        // Planks of .56 at steps of .62 leave gaps of .06. The start of -2.79 is -4.5 steps, which
        // centres the ten on the origin.
        for (int i = 0; i < 10; i++) pier.Box(.56, .2, 2.4, i % 2 > 0 ? p.Wood : "E3A867", (-2.79 + i * .62, .86, 0), .03);
        foreach (int side in Sides)
            foreach (double x in new[] { -2.48, 0, 2.48 })
                pier.Cylinder(.14, .16, 1.4, p.Trunk, (x, 0, side * 1.2), 7).Cylinder(.17, .17, .14, "FFFFFF", (x, 1.4, side * 1.2), 7);
        return pier;
    }

    private static Clay Umbrella(Paint colour)
    {
        var umbrella = new Clay().Cylinder(.06, .06, 1.9, "FFFFFF", default, 6).Box(1.7, .14, .66, colour, (.5, 0, 1), .05);
        // Ten wedges of 36 degrees close the circle, each a Clay shape of its own because it has
        // its own paint. The count must be even, or two wedges of one colour would meet.
        for (int i = 0; i < 10; i++)
        {
            var stripe = i % 2 > 0 ? "FFFFFF" : colour;
            umbrella.Lathe([(1.26, 0), (1.3, 0), (0, .7), (0, .64), (1.26, 0)], 20, stripe.Shaded(.92), (0, 1.65, 0), from: i * 36, sweep: 36);
        }
        return umbrella;
    }

    private static Clay Whale(Paint colour)
    {
        // The body stops at 140 degrees and is open below; that edge lies at about -.13, under the
        // disc of water.
        var whale = new Clay().Dome(1, colour.Shaded(.84), (0, .6, 0), 0, 140, 18, (1.7, .95, 1.15))
            .Pipe((-1.2, .5, 0), (-1.85, 1.1, 0), .22, colour)
            .Cylinder(2.1, 2.1, .04, new Paint("D6FBF8").Even, default, 22);
        foreach (int side in Sides)
            whale.Ball(.5, colour, (-2, 1.15, side * .36), 2, (1, .24, .8), turn: (side * 29, 0, -29))
                .Ball(.1, "3A2A4C", (1.2, .85, side * .78));
        // The spout is a widening spiral: the drops rise from 1.6 to 2.72, and the last is up to
        // .4 away in x but .8 in z.
        for (int i = 0; i < 9; i++)
            whale.Ball(.13, "FFFFFF", (.5 + Math.Cos(i * 2.4) * .05 * i, 1.6 + .14 * i, Math.Sin(i * 2.4) * .1 * i), 0);
        return whale;
    }

    private static Clay Coral(Paint colour)
    {
        var coral = new Clay();
        for (int i = 0; i < 5; i++)
        {
            // A step of 1.26 radians is about a fifth of a turn, so the five branches spread
            // evenly. Their heights alternate between 1 and 1.2.
            double x = Math.Cos(i * 1.26) * .5, y = 1 + .2 * (i % 2), z = Math.Sin(i * 1.26) * .5;
            coral.Pipe((0, 0, 0), (x, y, z), .14, colour, 6).Ball(.19, colour, (x, y + .05, z));
        }
        return coral;
    }

    private static Clay Palm(Palette p)
    {
        var palm = new Clay();
        // The square of i bends the trunk more the higher it gets, from x = 0 to .56 at the last
        // piece. Pieces of .52 at steps of .48 overlap, which hides the joints.
        for (int i = 0; i < 5; i++)
            palm.Cylinder(.15 - .01 * i, .19 - .01 * i, .52, i % 2 > 0 ? p.Trunk : p.Wood, (i * i * .035, i * .48, 0), 8);
        for (int i = 0; i < 7; i++)
        {
            double a = i * .9;
            // The crown is centred on x = .56, where the trunk ends. The angle a is in radians for
            // the position and becomes degrees for the turn, negated because yaw runs the other
            // way round.
            palm.Cone(.3, 1.7, i % 2 > 0 ? "3DBB62" : "62CF6A", (.56 + Math.Cos(a) * .68, 1.6, Math.Sin(a) * .68), 5, (0, -a * 180 / Math.PI, -115));
        }
        return palm.Ball(.17, p.Trunk, (.62, 2.2, .2)).Ball(.17, p.Trunk, (.45, 2.2, -.14));
    }
}
