/*
 * Furnishes the office in a space theme through the members OfficeSet asks for, with its own
 * paints for red parts, dust and glowing screens. Most pieces start from an inherited helper such
 * as Bed, Desk, Frame or Badge and add to it; the car does without Chassis and is a saucer built
 * from bare clay.
 */
namespace Velmora.Art;

/// <summary>Rockets, planets and moon dust.</summary>
internal sealed class AstronautSet() : OfficeSet("Astronaut")
{
    private static readonly Paint Red = "F0455A", Dust = "CBC8DA", Screen = new Paint("5FE0F0").Shining(.5);

    public override Paint Wallpaper => "4A55A8";

    public override (Paint Rim, Paint Middle) Rug => ("FF8A2E", "E6E8F7");

    /// <summary>
    /// A ring lies flat unless it is turned; 90 degrees about z makes it face along x, as the rim
    /// in front of the white ball.
    /// </summary>
    public override Figure Character => new(White)
    {
        Sleeves = White, Legs = White,
        Holds = p => new Clay().Pipe((0, -.2, 0), (.05, .9, 0), .03, p.Metal).Box(.04, .28, .4, Red, (.05, .6, .2), .01),
        Dress = (body, p) => body.Ball(.42, White, (-.1, 1.25, 0), 2).Ring(.25, .05, Gold, (.25, 1.22, 0), (0, 0, 90), 14)
            .Box(.3, .62, .56, p.Metal, (-.42, .42, 0), .08).Box(.1, .2, .3, Screen, (.28, .6, 0), .03),
    };

    public override Clay Garden(Palette p)
    {
        var moon = Bed(p.Metal, Dust).Ring(.36, .1, Dust, (1.4, .58, .1), default, 10).Ring(.2, .07, Dust, (.6, .58, -.3), default, 8)
            .Cylinder(.48, .42, 1.5, White, (-.9, .8, 0), 12).Cone(.48, .8, Red, (-.9, 2.3, 0), 12).Ball(.24, p.Glass, (-.9, 1.8, .36));
        // The side's sign also turns the tilt round, so the fins mirror each other about the
        // rocket at x -.9.
        foreach (double side in Both) moon.Box(.4, .8, .14, Red, (-.9 + side * .55, .56, 0), .05, (0, 0, side * 14));
        return moon.Pipe((1.9, .5, -.4), (1.9, 1.7, -.4), .04, p.Metal).Box(.7, .45, .06, p.RoofB, (1.55, 1.25, -.4), .02);
    }

    public override Clay Furniture(Palette p)
    {
        var console = Desk(White, p.Metal).Add(Chair("FF8A2E", p.Metal, 2)).Ball(.24, Red, (0, 1.42, .3));
        // The screen is .2 smaller than its case both ways and starts .1 higher, which leaves an
        // even frame. It is thicker, .2 against .14, and so comes out through the case.
        foreach (double side in Both) console.Box(1.3, .9, .14, Night, (side * 1.1, 1.4, 0), .05).Box(1.1, .7, .2, Screen, (side * 1.1, 1.5, 0), .03);
        return console;
    }

    /// <summary>
    /// The patches of land are thicker than the planet's disc, so they stand out of it at the same
    /// depth.
    /// </summary>
    public override Clay Wall(Palette p) => Frame(White, Night)
        .Disc(.62, .12, p.RoofB.Shining(.2), (-.4, 1, .12), Upright, 20)
        .Disc(.26, .18, p.Lawn, (-.55, 1.15, .12), Upright, 7).Disc(.18, .18, p.Lawn, (-.15, .75, .12), Upright, 6)
        .Add(Star(.22, p.Lamp), (.8, 1.5, .1)).Disc(.2, .12, Dust, (.75, .65, .12), Upright);

    public override Clay Car(Palette p)
    {
        var saucer = new Clay().Ball(1.5, p.Metal, (0, .9, 0), 2, (1, .26, 1)).Dome(.8, p.Glass, (0, 1.1, 0)).Ring(1.42, .1, Red, (0, .9, 0));
        for (int i = 0; i < 6; i++)
        {
            // Six lamps stand 60 degrees apart, and the even ones, at 0, 120 and 240, also get a
            // leg. A leg starts at y .7 inside the hull and ends on the ground at 0.
            var (sin, cos) = Math.SinCos(i * Math.Tau / 6);
            saucer.Ball(.14, p.Lamp, (cos * 1.1, 1.16, sin * 1.1));
            if (i % 2 == 0) saucer.Pipe((cos * .7, .7, sin * .7), (cos * 1.1, 0, sin * 1.1), .08, Night);
        }
        return saucer;
    }

    /// <summary>
    /// The ring's radius of .74 leaves a gap around the planet's .5, and its tilt on three axes
    /// shows it as an orbit.
    /// </summary>
    public override Clay Logo(Palette p) => Badge(White, Night)
        .Ball(.5, "FF8A2E", default, 2, (1, 1, .6)).Ring(.74, .06, Screen, (0, 0, .15), (25, 20, 18))
        .Add(Star(.16, p.Lamp), (-.45, .58, .05));
}
