/*
 * Registers the sky city's machines through CityLine, which takes a fixed body, a moving part and
 * any further parts, and derives the finer grades from them. The depot and the warehouse hall are
 * replaced directly. Striped, Puffs and White are also the cloud and balloon kit for the city's
 * other models, so a change to them shows well beyond the machines.
 */
using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>The sky city's line: a small sun that bakes, a harp that cuts, a cloud tower that hardens.</summary>
internal static class SkyMachines
{
    public static void Register()
    {
        // The part names are the factory's, not descriptions: what moves as "door" is the ring of
        // rays, while the visible door is fixed into the body. Its seat (0, 2, 0) is the centre of
        // both the oven's ball and the rays.
        new CityLine("sky", Balloons).AddSite()
            .Add("production/oven", p => Oven(p).Add(Door(p)), new Part("door", (0, 2, 0), Rays))
            .Add("production/slicer", Slicer, new Part("blade", default, Strings), ("pieces", Pieces))
            .Add("production/temperer", Temperer, new Part("lid", default, Halo))
            .Add("production/tank", Tank, new Part("valve", default, Balloon), ("syrup", Syrup));
        Stores.ReplaceDepot("sky", p => new Clay().Box(5.8, .2, 4.8, p.RoofB, default, .08).Add(new Clay()
            .Puffs((0, .45, 0), (.75, .3, .45), (-.75, .3, .45), (.75, .3, -.45), (-.75, .3, -.45)), 0, 0, 0, scale: 2.2));
        Catalogue.Replace("sky", "warehouse/hall", p => Store(p).Goods(p, -2, .35, 3.2));
        Catalogue.Replace("sky", "warehouse/hall.empty", Store);
    }

    /// <summary>A balloon in stripes around a point.</summary>
    public static Clay Striped(this Clay clay, double radius, Paint[] colours, Point centre)
    {
        // Thirteen points draw a half circle from bottom to top: (0, -radius), then (radius, 0) at
        // i = 6, then (0, radius).
        var angles = Enumerable.Range(0, 13).Select(i => Math.SinCos(i * Math.PI / 12));
        (double, double)[] outline = [.. angles.Select(a => (a.Sin * radius, -a.Cos * radius))];
        // Twelve slices of 30 degrees close the ball. Colours repeat in turn, so two colours give
        // six stripes each and four give three each; an empty array would fail on the remainder.
        for (int i = 0; i < 12; i++) clay.Lathe(outline, 36, colours[i % colours.Length].Shaded(.84), centre, from: i * 30, sweep: 30);
        return clay;
    }

    /// <summary>White balls that make a cloud.</summary>
    public static Clay Puffs(this Clay clay, params Point[] centres)
    {
        // Each ball is .05 smaller than the one before, so the thirteenth has only .02 left and a
        // fourteenth would be negative.
        foreach (var (i, at) in centres.Index()) clay.Ball(.62 - i * .05, White, at, smooth: true);
        return clay;
    }

    public static readonly Paint White = new Paint("FFFFFF").Shaded(.92, 1.04).Lit("B9D6FF", .12);

    private static Clay Balloons(Palette p) => new Clay().Ball(.24, White, (0, .18, 0)).Cylinder(.025, .025, 1.2, p.Dark, default, 4)
        .Ball(.3, p.RoofC, (0, 1.6, 0), 1, (1, 1.2, 1)).Ball(.22, p.RoofB, (.1, 1.2, .24), 1, (1, 1.2, 1));

    private static Clay Oven(Palette p) => RoundFoot(p).Cylinder(1.2, 1.4, .8, p.Cream, (0, .3, 0))
        .Ball(1.35, p.Oven.Shaded(.86), (0, 2, 0), 3);

    /// <summary>
    /// The disc's centre lies about 1.22 from the axis; half its thickness of .3 brings its face to
    /// 1.37, just outside the oven's ball of 1.35.
    /// </summary>
    private static Clay Door(Palette p) => new Clay().Disc(.62, .3, new Paint("FFF0A0").Lit("FF9A00", .7), (.86, 1.9, .86), ToViewer, 18)
        .Ring(.66, .12, p.Cream, (.95, 1.9, .95), ToViewer);

    private static Clay Rays(Palette p)
    {
        var ring = new Clay();
        for (int i = 0; i < 10; i++)
        {
            var (sin, cos) = Math.SinCos(i * Math.PI / 5);
            // A cone is placed by its foot, so taking off half its height (.375) puts its middle
            // on the circle of 1.65. The turn of -36 degrees a step makes each ray point outwards.
            ring.Cone(.26, .75, p.RoofC, (sin * 1.65, cos * 1.65 - .375, 0), 6, (0, 0, i * -36));
        }
        // The ring is drawn upright around zero first, then turned 45 degrees towards the viewer
        // and lifted to the oven's centre.
        return new Clay().Add(ring, (0, 2, 0), (0, 45, 0));
    }

    private static Clay Slicer(Palette p) => RoundFoot(p).Table(p.Wood)
        .Pipe((0, .3, 1.3), (0, 3.4, 1), .2, p.Slicing).Pipe((0, .3, -1.3), (0, 2.5, -1.2), .2, p.Slicing)
        .Pipe((0, 3.4, 1), (0, 2.5, -1.2), .2, p.Slicing)
        .Ball(.32, p.RoofC, (0, 3.45, 1.05)).Ball(.26, p.RoofC, (0, 2.5, -1.25));

    private static Clay Strings(Palette p)
    {
        var strings = new Clay();
        // The strings follow the slanting bar of Slicer: their tops go from 2.62 to 3.26, where
        // the bar is at about 2.66 and 3.29. Moving the bar means changing the .16 as well.
        for (int i = 0; i < 5; i++)
            strings.Pipe((0, 1, -.8 + i * .38), (0, 2.62 + i * .16, -.8 + i * .38), .035, new Paint("FFF0A0").Lit("FFB020", .4), 5);
        return strings;
    }

    private static Clay Temperer(Palette p) => RoundFoot(p)
        .Cylinder(1.15, 1.35, 2.3, p.Tempering, (0, .3, 0))
        .Around(8, 1.15, (c, _, x, z) => c.Ball(.5, White, (x, 1.35, z), 2));

    /// <summary>
    /// The lid starts at 2.6, where the body ends (.3 + 2.3). The ring's lower edge at 3.93 meets
    /// the top of the dome at 3.95.
    /// </summary>
    private static Clay Halo(Palette p) => new Clay()
        .Cylinder(1.3, 1.3, .2, p.Cream, (0, 2.6, 0)).Dome(1.15, p.Tempering.Shaded(.88), (0, 2.8, 0))
        .Ring(.42, .15, new Paint("FFE27A").Lit("FFB020", .4), (0, 4.35, 0), ToViewer, 18);

    private static Clay Tank(Palette p) => new Clay()
        .Cylinder(1.6, 1.8, .35, p.Cream, default, 24)
        .Cylinder(1.08, .94, 1.7, p.Glass, (0, .5, 0))
        .Cylinder(1.25, 1.25, .2, p.Cream, (0, 2.1, 0)).Cylinder(1.25, 1.25, .2, p.Cream, (0, .4, 0));

    /// <summary>
    /// Fills the space between the tank's two rings exactly, from .6 to 2.1, and is slightly wider
    /// than the glass so that it covers it.
    /// </summary>
    private static Clay Syrup(Palette p) => new Clay().Cylinder(1.15, 1, 1.5, p.Syrup.Shaded(.86).Shining(.2), (0, .6, 0));

    /// <summary>
    /// The ropes start within the tank's upper ring and end at radius 1.3, inside the balloon,
    /// which is about 1.54 wide at that height.
    /// </summary>
    private static Clay Balloon(Palette p) => new Clay()
        .Around(4, 1, (c, _, x, z) => c.Pipe((x * 1.15, 2.2, z * 1.15), (x * 1.3, 3.5, z * 1.3), .04, p.Dark, 5), 45)
        .Striped(1.95, [p.Syrup, p.Cream], (0, 4.7, 0)).Cylinder(.6, .5, .3, p.RoofA, (0, 2.65, 0), 12);

    private static Clay Store(Palette p)
    {
        var store = new Clay().Box(7, .35, 6, p.Cream, default, .1).Box(5.8, 2.4, 4.8, new Paint("FFF3DC").Shaded(.86), (0, .35, 0), .14)
            .Barrel(5.9, 1.9, 5, p.RoofB, (0, 2.7, 0));
        // One number serves twice: as the z of a roof rib and, times .9, as the x of a door in the
        // front wall.
        foreach (double at in new[] { -2.0, 0, 2 })
            store.Barrel(6.05, 2, .3, p.Cream, (0, 2.72, at)).Box(1.3, 1.7, .26, p.RoofC, (at * .9, .38, 2.35), .1);
        foreach (double z in new[] { -1.4, 0, 1.4 }) store.Window(.9, 1, p, (2.95, 1.2, z), 90);
        return store;
    }
}
