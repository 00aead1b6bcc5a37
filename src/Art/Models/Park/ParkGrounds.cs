using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>The ground of the park: its ring road, paved places, paths, track, and the hills in which the ways end.</summary>
internal static class ParkGrounds
{
    private const double RoadWidth = 3.6, Kerb = .55;

    public static void Register()
    {
        Catalogue.AddToMeasure("ground/ring", (p, across, _) => Ring(p, across / 2));
        Catalogue.AddToMeasure("ground/round", (p, across, _) => new Clay().Plate(Circle(across / 2), .17, .17, p.Kerb.Even, .05)
            .Plate(Circle(across / 2 - .28), .195, .03, p.Floor.Even, 0).Plate(Circle(across * .37), .205, .02, p.Tile.Even, 0));
        Catalogue.AddToMeasure("ground/glade",
            (p, across, _) => new Clay().Plate(Curve.Round(0, 0, across / 2, wander: .2, kind: across), .035, .02, p.Lawn.Even, 0));
        Catalogue.AddToMeasure("ground/footpath", (p, length, width) => new Clay().Slab(0, 0, length, width, .06, p.Plaza));
        Catalogue.AddOnly("park", "park/sleepers", Sleepers);
        Catalogue.AddOnly("park", "park/platform",
            p => new Clay().Box(15.4, .5, 1.9, p.Cream, default, .1).Box(15.4, .06, .24, p.RoofC, (0, .47, .7), .02));
        Catalogue.AddOnly("park", "park/tunnel", Tunnel);
    }

    private static (double X, double Z)[] Circle(double radius) => Curve.Round(0, 0, radius, 44);

    private static Clay Ring(Palette p, double radius)
    {
        var ring = new Clay().Plate(Circle(radius), .105, .1, p.Kerb.Even, 0).Plate(Circle(radius - Kerb), .135, .03, p.Road.Even, 0);
        foreach (var (x, z, yaw) in new Curve(Circle(radius - RoadWidth / 2), closed: true).Middles(1.8))
            ring.Box(.9, .015, .16, p.Dash.Even, (x, .13, z), 0, (0, yaw, 0));
        return ring;
    }

    /// <summary>A piece of track short enough to lay a bend with.</summary>
    private static Clay Sleepers(Palette p)
    {
        var track = new Clay().Slab(0, 0, 1.36, 2.5, .07, "D9C2A4");
        foreach (int side in Sides) track.Box(.26, .08, 1.9, p.Trunk, (side * .31, .07, 0), 0).Box(1.3, .09, .13, "8C86A8", (0, .14, side * .66), 0);
        return track;
    }

    /// <summary>
    /// Its mouth looks forward and a little up, to where the camera is, and is hollow: whatever drives in goes behind the arch. A car or a
    /// coach at its origin is out of sight.
    /// </summary>
    public static Clay Tunnel(Palette p)
    {
        const double Foot = 4.6, Top = 3.5, Lean = 2.5 / Top, Arch = 1.65, Wall = .65, High = 2.95, Deep = Foot - High * Lean;
        double slope = Math.Atan(Lean), spring = High - Arch * Math.Cos(slope);
        Paint stone = "D9C2A4", dark = p.Dark.Shaded(.5, .5);
        var tunnel = new Clay()
            .Dome(4.2, p.Lawn, (-1.8, 0, 0), sides: 12, stretch: (1, .95, 1))
            .Extrude([(0, 0), (Deep, 0), (Deep, High), (Foot - Top * Lean, Top), (0, Top)], 2 * Arch, 0, stone, default)
            .Lathe([(Arch + Wall, 0), (Arch + Wall, .1), (Arch, .1), (Arch, 0)], 28, stone.Even, (Foot - spring * Lean, spring, 0),
                (0, 0, double.RadiansToDegrees(slope) - 90), from: 180, sweep: 180)
            .Box(Foot - Deep, .16, 2 * Arch, dark, ((Foot + Deep) / 2, 0, 0), 0);
        foreach (int side in Sides)
            tunnel.Extrude([(0, 0), (Foot, 0), (Foot - Top * Lean, Top), (0, Top)], Wall - .1, .1, stone, (0, 0, side * (Arch + Wall / 2 + .05)))
                .Extrude([(Deep, 0), (Foot, 0), (Deep, High)], .04, 0, dark, (0, 0, side * Arch));
        return tunnel.Add(p.Make("place/pine"), -1.6, 3.6, .8).Add(p.Make("place/bush"), 1, 3.4, -1);
    }
}
