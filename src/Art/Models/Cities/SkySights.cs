/*
 * Registers the landmarks of the sky city with Catalogue.AddOnly, each under a "sky/" name with a
 * builder that takes the palette, and finally the city's ground. Larger sights are put together
 * from small builders: Tower makes the castle and the twin towers, Basin the pond and the
 * fountain. Clouds and striped balloons come from SkyMachines. The mill alone has a moving part,
 * whose seat must agree with the place where Sails draws it.
 */
using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>The landmarks of the sky city and the clouds they stand on.</summary>
internal static class SkySights
{
    public static void Register()
    {
        Catalogue.AddOnly("sky", "sky/castle", Castle);
        // The seat repeats the point used at the end of Sails; if only one of them changes, the
        // sails no longer lie around their seat.
        Catalogue.AddOnly("sky", "sky/mill", Mill, new Part("sails", (.78, 3.9, .78), Sails));
        Catalogue.AddOnly("sky", "sky/airship", p => Airship(p, p.RoofA));
        Catalogue.AddOnly("sky", "sky/airship.blue", p => Airship(p, p.RoofB));
        Catalogue.AddOnly("sky", "sky/airship.pink", p => Airship(p, p.RoofC));
        Catalogue.AddOnly("sky", "sky/plane", Plane);
        Catalogue.AddOnly("sky", "sky/balloon", Balloon);
        Catalogue.AddOnly("sky", "sky/cloud", _ => new Clay().Ball(1, SkyMachines.White, (0, .9, 0), 2)
            .Ball(.78, SkyMachines.White, (.95, .7, .2), 2)
            .Ball(.7, SkyMachines.White, (-.95, .65, .15), 2).Ball(.6, SkyMachines.White, (.2, .6, .75), 2));
        // Both towers overlap in plan, so the small one looks grown onto the large one.
        Catalogue.AddOnly("sky", "sky/tower", p => new Clay().Add(Tower(p, 1.2, 4.6, p.RoofB)).Add(Tower(p, .75, 2.8, p.RoofC), .6, 0, 1.7));
        Catalogue.AddOnly("sky", "sky/pavilion", Pavilion);
        Catalogue.AddOnly("sky", "sky/pond", p => Basin(p, 1.8));
        // Two basins, one above the other: the shaft rises from .3 to 1.4 and so reaches into the
        // upper basin, which starts at 1.3.
        Catalogue.AddOnly("sky", "sky/fountain", p => Basin(p, 1.3).Cylinder(.18, .28, 1.1, p.Cream, (0, .3, 0), 10)
            .Add(Basin(p, .7), 0, 1.3, 0).Ball(.3, p.RoofA, (0, 2, 0)));
        Catalogue.AddOnly("sky", "sky/pennant", p => new Clay()
            .Cylinder(.6, .8, .25, p.Cream, default, 12).Cylinder(.06, .06, 3.6, p.Wood, default, 6)
            .Cone(.5, 1.7, p.RoofB, (0, 3, 0), 4, (0, 45, -90)).Ball(.16, p.RoofA, (0, 3.7, 0)));
        Catalogue.AddOnly("sky", "sky/balloons", Balloons);
        Catalogue.AddOnly("sky", "sky/terrace", Terrace);
        Catalogue.AddOnly("sky", "sky/rainbow", _ => Rainbow());
        new SkyGround().Register();
    }

    /// <summary>
    /// All measures follow from radius and height, with the foot at zero. The roof starts on top of
    /// the collar (height - .1 + .4): for radius 1 and height 5.2 it goes from 5.5 to 7.9, and the
    /// ball sits at 7.95. Windows are only on the +z and +x walls, the two towards the viewer.
    /// </summary>
    private static Clay Tower(Palette p, double radius, double height, Paint roof) => new Clay()
        .Cylinder(radius, radius * 1.08, height, p.Cream.Shaded(.86), default, 18)
        .Cylinder(radius * 1.2, radius * 1.05, .4, p.Cream, (0, height - .1, 0), 18)
        .Cone(radius * 1.32, radius * 2.4, roof.Shaded(.86), (0, height + .3, 0), 18)
        .Ball(.14, p.RoofA, (0, height + .35 + radius * 2.4, 0), 0)
        .Window(.5, .8, p, (0, height * .55, radius)).Window(.5, .8, p, (radius, height * .55, 0), 90);

    private static Clay Castle(Palette p)
    {
        var castle = new Clay().Cylinder(3.4, 3.6, .4, p.Cream, default, 28).Box(3.6, 2.4, 3.6, p.Cream.Shaded(.86), (0, .3, 0), .12);
        // Battlements stand on the two front edges only, .8 apart from -1.6 to 1.6.
        for (int i = 0; i < 5; i++)
            castle.Box(.4, .4, .3, p.Cream, (-1.6 + i * .8, 2.7, 1.75), .04).Box(.3, .4, .4, p.Cream, (1.75, 2.7, -1.6 + i * .8), .04);
        // The keep is in the middle and taller than the corner towers, and the corner nearest the
        // viewer gets one of the lowest (3.6), so it hides less of the keep.
        return castle
            .Add(Tower(p, 1, 5.2, p.RoofA), 0, .3, 0)
            .Add(Tower(p, .72, 3.6, p.RoofB), 1.8, .3, 1.8).Add(Tower(p, .72, 3.9, p.RoofC), 1.8, .3, -1.8)
            .Add(Tower(p, .72, 3.9, p.RoofC), -1.8, .3, 1.8).Add(Tower(p, .72, 4.2, p.RoofB), -1.8, .3, -1.8)
            .Box(1.1, 1.7, .3, p.Wood, (0, .3, 1.72), .08).Box(.3, 1.7, 1.1, p.Wood, (1.72, .3, 0), .08);
    }

    private static Clay Mill(Palette p) => new Clay()
        .Cylinder(1.3, 1.5, .35, p.Cream, default)
        .Cylinder(.78, 1.15, 3.6, new Paint("FFFFFF").Shaded(.86), (0, .3, 0), 18)
        .Cone(1.05, 1.2, p.RoofC.Shaded(.86), (0, 3.85, 0), 18)
        .Box(.7, 1.1, .3, p.RoofA, (.72, .3, .72), .08, (0, 45, 0));

    /// <summary>
    /// Each arm starts at the hub and points up, and has a Clay of its own so that it turns about
    /// the hub. The angles are 23, 113, 203 and 293, which leaves the cross tilted at rest. The
    /// finished cross is then turned 45 degrees and set about 1.1 from the mill's axis, just
    /// outside the cap's radius of 1.05.
    /// </summary>
    private static Clay Sails(Palette p)
    {
        var sails = new Clay().Ball(.24, p.RoofA, (0, 0, .1));
        for (int i = 0; i < 4; i++)
            sails.Add(new Clay().Box(.14, 2.6, .08, p.Wood, default, .02)
                .Box(.66, 1.9, .05, "FFE9A8", (.28, .6, 0), .02), default, (0, 0, 23 + i * 90));
        return new Clay().Add(sails, .78, 3.9, .78, 45);
    }

    /// <summary>
    /// The gondola stands on zero and the envelope is a closed ball stretched 1.75 along x. The
    /// ring is .02 wider than the envelope, so it shows as a band.
    /// </summary>
    private static Clay Airship(Palette p, Paint colour)
    {
        var ship = new Clay()
            .Dome(1.25, colour.Shaded(.82), (0, 2.2, 0), 0, 180, 20, (1.75, 1, 1))
            .Ring(1.27, .1, p.Cream, (0, 2.2, 0), (0, 0, 90))
            .Box(1.9, .6, 1, p.Wood, (0, 0, 0), .16).Box(2, .12, 1.1, p.Cream, (0, .52, 0), .05)
            .Box(.8, .9, .1, p.RoofC, (-2.1, 1.8, 0), .04).Box(.8, .1, 1.5, p.RoofC, (-2.1, 2.15, 0), .04);
        // The four ropes reach up to 1.3, past the envelope's underside at about 1.12 there, so
        // they end hidden in it.
        foreach (int side in Sides)
            foreach (int end in Sides) ship.Cylinder(.03, .03, .8, p.Dark, (end * .8, .5, side * .42), 5);
        return ship;
    }

    /// <summary>
    /// The propeller stands from 0 to 1.5, so its middle is at .75, the axis of the body and of the
    /// ball in front of it.
    /// </summary>
    private static Clay Plane(Palette p) => new Clay()
        .Capsule(.46, 1.7, p.RoofC, (0, .75, 0), (0, 0, 90), 14)
        .Box(.9, .1, 3.6, p.Cream, (.2, .87, 0), .04).Box(.5, .1, 1.4, p.Cream, (-1.2, .85, 0), .04)
        .Box(.5, .7, .1, p.RoofA, (-1.25, .85, 0), .04)
        .Ball(.32, p.Glass, (.1, 1.17, 0), 2).Ball(.16, p.RoofA, (1.35, .75, 0)).Box(.06, 1.5, .18, p.Dark, (1.42, 0, 0), .02);

    public static Clay Balloon(Palette p)
    {
        var balloon = new Clay().Box(1.2, .8, 1.2, p.Wood, default, .14).Box(1.3, .16, 1.3, p.Cream, (0, .7, 0), .05);
        // The ropes end at 2.3, inside the balloon, whose skin is at about 2.04 above the basket's
        // corners.
        foreach (int side in Sides)
            foreach (int end in Sides) balloon.Cylinder(.04, .04, 1.5, p.Dark, (end * .5, .8, side * .5), 6);
        // Cream is listed twice because Striped takes the colours in turn: this way it parts the
        // two others all round.
        return balloon.Striped(1.9, [p.RoofA, p.Cream, p.RoofC, p.Cream], (0, 3.8, 0)).Cylinder(.5, .42, .4, p.RoofA, (0, 1.9, 0), 12);
    }

    /// <summary>
    /// The columns end at 2.8, exactly where the golden ring begins, and the dome starts on top of
    /// that ring at 3.1.
    /// </summary>
    private static Clay Pavilion(Palette p) => new Clay()
        .Cylinder(2.2, 2.4, .4, p.Cream, default, 24)
        .Around(8, 1.8, (c, _, x, z) => c.Cylinder(.16, .19, 2.4, p.Cream.Shaded(.86), (x, .4, z), 8))
        .Cylinder(2.2, 2.1, .3, p.RoofA, (0, 2.8, 0), 24).Dome(1.95, p.RoofB.Shaded(.88), (0, 3.1, 0)).Ball(.26, p.RoofA, (0, 5.2, 0));

    /// <summary>
    /// The water is a thin disc lying on the stone, not a filled hollow, which is why it starts at
    /// .3, the height of the basin.
    /// </summary>
    private static Clay Basin(Palette p, double radius) => new Clay()
        .Cylinder(radius, radius + .1, .3, p.Cream, default, 24)
        .Cylinder(radius * .82, radius * .82, .04, new Paint("7CD6FF").Even.Lit("0A4A66"), (0, .3, 0), 24);

    private static Clay Balloons(Palette p)
    {
        var bunch = new Clay().Box(.8, .5, .8, p.Wood, default, .1);
        (Point At, Paint Paint)[] balloons = [((0, 3.4, 0), p.RoofA), ((.7, 2.6, -.5), p.RoofB), ((-.5, 2.7, .7), p.RoofC), ((.5, 2.2, .5), p.Syrup)];
        // Each point is both the end of the string and the centre of the balloon, so the string
        // always ends inside it.
        foreach (var (at, paint) in balloons) bunch.Pipe((0, .5, 0), at, .025, p.Dark, 4).Ball(.55, paint, at, 2);
        return bunch;
    }

    private static Clay Terrace(Palette p)
    {
        const double Radius = 4.7, Top = 3.2;
        var terrace = new Clay();
        for (int i = 0; i < 16; i++)
        {
            // The remainders shift the angle by up to .16 and vary the size from .85 to 1.33
            // without chance, so the terrace is the same on each build.
            double a = i * Math.Tau / 16 + i * 7 % 5 * .04, size = .85 + i * 5 % 4 * .16;
            // The upper balls reach between about 3.24 and 3.37: above the cloud plate at 3.2, but
            // below the top of the rim disc at 3.4, so none breaks through the floor.
            terrace.Ball(size, SkyMachines.White, (Math.Cos(a) * Radius, Top - .2 - size * .72, Math.Sin(a) * Radius), 2);
            // The lower balls are as high as their radius and so rest on zero.
            terrace.Ball(size + .3, SkyMachines.White, (Math.Cos(a) * Radius * .74, size + .3, Math.Sin(a) * Radius * .74), 2);
        }
        // The discs are stacked without gaps: the rim ends at 3.4, the floor at 3.47 and the tile
        // at 3.5.
        return terrace
            .Cylinder(Radius, Radius * .9, 1.4, SkyMachines.White, (0, Top - 1.4, 0), 32)
            .Cylinder(Radius - .75, Radius - .75, .2, p.RoofC, (0, Top, 0), 32)
            .Cylinder(Radius - .95, Radius - .95, .07, p.Floor.Even, (0, Top + .2, 0), 32)
            .Cylinder(Radius * .58, Radius * .58, .03, p.Tile.Even, (0, Top + .27, 0), 32);
    }

    /// <summary>A bridge of light, 10 steps long and 2.4 high in its middle.</summary>
    private static Clay Rainbow()
    {
        const int Steps = 24;
        Paint[] colours = ["FF6F8E", "FFA94D", "FFE066", "7BDC7A", "5AB8FF", "B08CFF"];
        var rainbow = new Clay();
        for (int band = 0; band < colours.Length; band++)
            for (int i = 0; i < Steps; i++)
            {
                // The cast and the 1.0 keep the division from dropping its fraction. One plank
                // ends where the next begins, and the six bands lie from z -1.05 to 1.05.
                double from = (double)i / Steps, to = (i + 1.0) / Steps, z = (band - 2.5) * .42;
                Point A(double t) => ((t - .5) * 10, Math.Sin(t * Math.PI) * 2.4, z);
                // The plank is .43 wide for bands .42 apart, so no slit shows between colours.
                rainbow.Plank(A(from), A(to), .43, colours[band].Even.Shining(.12));
            }
        return rainbow;
    }
}
