/*
 * Builds the survivor's camp: tent and fire, log table, lifebuoy with paddles, off-road car and
 * compass. OfficeRoom uses it through OfficeSet like the other sets. Furniture, Wall and Car do
 * without Desk, Frame and Chassis, so the heights in them are their own and do not follow changes
 * to those helpers.
 */
namespace Velmora.Art;

/// <summary>Logs, rope and a camp fire.</summary>
internal sealed class SurvivorSet() : OfficeSet("Survivor")
{
    private static readonly Paint Olive = "6E9A3E", Khaki = "D9BC7C", Flame = new Paint("FF8A2E").Lit("FF5A00", .8);

    public override Paint Wallpaper => "C9DC96";

    public override (Paint Rim, Paint Middle) Rug => (Olive, "E8CF9A");

    public override Figure Character => new(Olive)
    {
        Hair = "8A4A2A", Legs = Khaki, Holds = p => new Clay().Pipe((0, -.1, 0), (.1, .45, 0), .04, p.Trunk).Cone(.12, .3, Flame, (.11, .42, 0), 6),
        Dress = (body, _) => body.Disc(.5, .05, Khaki, (0, 1.42, 0))
            .Cylinder(.24, .3, .26, Khaki, (0, 1.43, 0), 12).Ball(.17, "8A4A2A", (.2, 1.02, 0))
            .Box(.34, .6, .5, "E0702E", (-.42, .4, 0), .12),
    };

    /// <summary>
    /// The dark triangle is smaller than the tent but 1.5 long against 1.4, so it stands out .05 at
    /// each end and looks like an opening.
    /// </summary>
    public override Clay Garden(Palette p) => Bed(p.Trunk, Olive)
        .Extrude([(-1, 0), (1, 0), (0, 1.6)], 1.4, .04, "FF9A45", (-1.05, .56, 0))
        .Extrude([(-.4, 0), (.4, 0), (0, 1)], 1.5, .02, Night, (-1.05, .56, 0))
        .Ring(.4, .12, p.Metal, (.6, .62, .2), default, 8).Cone(.3, .8, Flame, (.6, .56, .2), 6).Add(p.Make("place/pine"), 1.55, .5, -.2, 0, .6);

    public override Clay Furniture(Palette p)
    {
        var table = new Clay().Cylinder(.55, .62, .9, p.Trunk, (0, 0, -1.7), 9).Disc(.48, .04, Khaki, (0, .91, -1.7))
            .Cylinder(.22, .22, .5, p.Lamp, (-1.2, 1.42, 0), 8).Cone(.32, .3, p.RoofA, (-1.2, 1.9, 0), 8)
            .Box(1.2, .06, .9, p.Cream, (.2, 1.42, .1), .01, (0, 12, 0))
            .Cylinder(.26, .26, .4, Olive, (1.4, 1.42, 0), 10);
        // The logs are centred at 1.16 and their crests reach 1.44, so the things on the table
        // start at 1.42 to sink in slightly. Spaced .52 apart, the logs leave no gaps.
        foreach (double z in new[] { -.52, 0, .52 }) table.Pipe((-2, 1.16, z), (2, 1.16, z), .28, p.Wood);
        foreach (double side in Both) table.Cylinder(.55, .68, 1, p.Trunk, (side * 1.3, 0, 0), 9);
        return table;
    }

    public override Clay Wall(Palette p)
    {
        var wall = new Clay().Ring(.72, .25, White, (0, 1.05, .22), Upright, 16);
        // One pass makes a paddle and two opposite marks on the ring, whose radius is .72 around a
        // height of 1.05. The blade's 35 degrees match the shaft, which rises 1.7 over 2.4.
        foreach (double side in Both)
        {
            wall.Pipe((side * -1.3, .1, 0), (side * 1.1, 1.8, 0), .08, p.Trunk)
                .Box(.9, .5, .14, "FF9A45", (side * 1.2, 1.62, 0), .07, (0, 0, side * 35))
                .Ball(.29, p.RoofA, (side * .72, 1.05, .22)).Ball(.29, p.RoofA, (0, 1.05 + side * .72, .22));
        }
        return wall;
    }

    /// <summary>
    /// The body ends at .6 + .75 = 1.35, which is .3 above a Chassis, so the Cabin is lifted by .3.
    /// Upright lays the spare wheel flat on the bonnet.
    /// </summary>
    public override Clay Car(Palette p) => Wheels(p, .55, 1.05, .88)
        .Box(3.2, .75, 1.6, Olive, (0, .6, 0), .12).Add(Cabin(p, Khaki, 1.9, -.5), 0, .3, 0)
        .Box(.16, .4, 1.5, p.Dark, (1.62, .6, 0), .04).Ball(.17, p.Lamp, (1.6, 1.15, .5)).Ball(.17, p.Lamp, (1.6, 1.15, -.5))
        .Ball(.4, "FF9A45", (-.4, 2.25, 0), 1, (3.6, .6, 1)).Add(Vehicles.Wheel(p, .4), (1, 1.45, 0), Upright);

    /// <summary>
    /// The second cone is turned over about its own middle, so the two bases meet at 0 and form a
    /// needle; the gold ball covers the joint.
    /// </summary>
    public override Clay Logo(Palette p) => Badge(Olive, White)
        .Cone(.26, .78, p.RoofA, (0, 0, .06), 4).Cone(.26, .78, p.RoofB, (0, -.78, .06), 4, (180, 0, 0))
        .Ball(.15, Gold, (0, 0, .26)).Ball(.09, Night, (.68, 0, .06)).Ball(.09, Night, (-.68, 0, .06));
}
