/*
 * Builds the space city's production machines, tank, depot and warehouse from simple solids.
 * Register hands over functions that turn a palette into a Clay, so the colours follow the palette
 * passed in. A machine is split into a fixed body and a separate part, both modelled around the
 * same origin, so moving one means moving the other by the same amount. Clay calls change the
 * object they are called on and return it, which is why loops here can drop the result.
 */
using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>The space city's line: a lit planet that bakes, a laser that cuts, crystals that harden.</summary>
internal static class SpaceMachines
{
    public static void Register()
    {
        new CityLine("space", Beacon).AddSite()
            .Add("production/oven", p => Oven(p).Add(Antenna(p)), new Part("door", default, Lights))
            .Add("production/slicer", Slicer, new Part("blade", default, Laser), ("pieces", Pieces))
            .Add("production/temperer", Temperer, new Part("lid", default, Crystals))
            .Add("production/tank", Tank,
                new Part("valve", default, p => new Clay().Ring(2.15, .14, p.RoofC, (0, 2.9, 0), (-13, 0, 0))), ("syrup", Syrup));
        // The cream bands are slightly wider and higher than the barrel; with equal sizes they
        // would vanish into its surface.
        Stores.ReplaceDepot("space", p => new Clay().Barrel(5.2, 1.7, 6, p.RoofA, default, 90).Barrel(5.3, 1.78, .4, p.Cream, (-1.8, 0, 0), 90)
            .Barrel(5.3, 1.78, .4, p.Cream, (1.8, 0, 0), 90));
        Catalogue.Replace("space", "warehouse/hall", p => Hangar(p).Goods(p, -2.2, .35, 3.65));
        Catalogue.Replace("space", "warehouse/hall.empty", Hangar);
    }

    private static Clay Beacon(Palette p) => new Clay().Cylinder(.08, .24, 1.3, p.Cream, default, 6)
        .Ball(.26, p.Syrup.Shining(.6), (0, 1.55, 0)).Disc(.42, .04, p.RoofC, (0, 1.55, 0), (16, 0, 0), 12);

    private static Clay Oven(Palette p) => RoundFoot(p)
        .Cylinder(1, 1.3, .9, p.Metal, (0, .3, 0), 18)
        .Dome(1.8, p.Oven.Shaded(.84), (0, 1.75, 0), 0, 180, 22);

    private static Clay Lights(Palette p) => new Clay()
        .Ring(1.78, .2, p.Cream, (0, 1.75, 0))
        .Around(10, 1.86, (c, _, x, z) => c.Ball(.2, new Paint("FFE27A").Lit("FFB020", .8), (x, 1.75, z)));

    /// <summary>
    /// The mast starts at 3.4, just inside the oven's ball, whose top is at 1.75 + 1.8 = 3.55, so
    /// no gap shows.
    /// </summary>
    private static Clay Antenna(Palette p) => new Clay().Cylinder(.06, .06, .8, p.Metal, (0, 3.4, 0), 6)
        .Ball(.22, p.RoofA.Lit("AA0050"), (0, 4.3, 0));

    private static Clay Slicer(Palette p) => RoundFoot(p).Table(p.Metal)
        .Ring(1.5, .3, p.Slicing, (0, 1.75, 0), (0, 0, 90))
        .Ring(1.5, .1, p.Cream, (.26, 1.75, 0), (0, 0, 90));

    private static Clay Laser(Palette p) => new Clay()
        .Pipe((0, 3.1, 0), (0, 1.05, 0), .09, new Paint("FF7AB8").Lit("FF2A80", 1))
        .Ball(.3, p.Cream, (0, 3.15, 0))
        .Ball(.2, new Paint("FFD0E6").Lit("FF60A0", 1), (0, 1.15, 0));

    /// <summary>
    /// The last argument, 30, is half the 60 degrees between panels and sets them on the faces of
    /// the six-sided body, not on its corners.
    /// </summary>
    private static Clay Temperer(Palette p) => RoundFoot(p)
        .Cylinder(1.25, 1.5, 1.5, p.Tempering, (0, .3, 0), 6)
        .Cylinder(1.4, 1.4, .22, p.Cream, (0, 1.8, 0), 6)
        .Around(6, 1.22, (c, yaw, x, z) => c.Box(.12, .8, .5, new Paint("FFD95E").Lit("FF9A00", .5), (x, .6, z), .04, (0, yaw, 0)), 30);

    private static Clay Crystals(Palette p)
    {
        Paint ice = new Paint("8FF3FF").Lit("20C0FF", .6), pale = new Paint("C9FAFF").Lit("20C0FF", .6);
        return new Clay()
            .Cylinder(.02, .62, 1.9, ice, (0, 2, 0), 6)
            .Cylinder(.02, .34, 1.1, pale, (.72, 1.95, .2), 6, (0, 0, -20))
            .Cylinder(.02, .34, 1.1, pale, (-.6, 1.95, .35), 6, (11, 0, 20));
    }

    /// <summary>
    /// Around gets radius 1, so x and z are a bare direction that the legs scale themselves: 1.5 at
    /// the foot, .9 where they end inside the ball.
    /// </summary>
    private static Clay Tank(Palette p) => new Clay()
        .Cylinder(1.7, 1.9, .35, p.Cream, default, 24)
        .Around(3, 1, (c, _, x, z) => c.Pipe((x * 1.5, .2, z * 1.5), (x * .9, 1.9, z * .9), .13, p.Metal), 34)
        .Dome(1.66, p.Glass.Shaded(.95), (0, 2.9, 0), 0, 180, 22)
        .Cylinder(.5, .7, .4, p.RoofA, (0, 4.45, 0), 14)
        .Ball(.2, p.RoofC, (0, 5, 0));

    /// <summary>
    /// Shares its centre with the tank's glass but is .06 larger, so it lies just outside the
    /// glass. Change both together.
    /// </summary>
    private static Clay Syrup(Palette p) => new Clay().Dome(1.72, p.Syrup.Shaded(.86).Shining(.2), (0, 2.9, 0), 72, 180, 22);

    private static Clay Hangar(Palette p)
    {
        // Eleven points from angle 0 to pi trace half an ellipse: (2.1, 0), then (0, 2.5) at i =
        // 5, then (-2.1, 0).
        var arch = Enumerable.Range(0, 11).Select(i => (Math.Cos(Math.PI * i / 10) * 2.1, Math.Sin(Math.PI * i / 10) * 2.5));
        var hangar = new Clay().Box(7.2, .35, 6.2, p.Cream, default, .1).Barrel(6, 3.5, 5.4, p.RoofB, (0, .35, 0))
            .Extrude([.. arch], .2, 0, p.Dark, (0, .38, 2.8)).Box(3, 1.1, .3, p.RoofC.Lit("FF9A00", .25), (0, .38, 2.85), .06);
        foreach (double z in new[] { -2.2, -.7, .8, 2.3 }) hangar.Barrel(6.2, 3.62, .34, p.Cream, (0, .35, z));
        return hangar;
    }
}
