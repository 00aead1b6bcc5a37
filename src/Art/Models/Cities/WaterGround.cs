using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>The sea with its shallows, beaches, wooden rounds on posts, piers, and the rings in which the berries grow.</summary>
internal sealed class WaterGround() : CityGround("water")
{
    /// <summary>Top of the open sea; the shallows lie a little above.</summary>
    private const double Sea = -.6;

    private static readonly Paint Deep = new Paint("20AFCC").Even, Shallow = new Paint("35C4D6").Even, Surf = new Paint("62DEDE").Even;

    protected override IEnumerable<(string Name, Func<double, double, Clay> Build)> OwnPieces =>
        [("sea", Open), ("shallows", Shallows), ("wharf", Wharf), ("ring", Ring), ("channel", Channel), ("dock", Dock), ("beach", Beach)];

    protected override Clay Island(double length, double width) => Shallows(length + 4.4, width + 4.4)
        .Plate(Oval(length + 1.8, width + 1.8, .07, 1), Sea + .1, 0, Surf, 0)
        .Plate(Oval(length, width, .04), Bare, Bare - Sea, new Paint("FFF3D2").Shaded(.84, 1), .2)
        .Plate(Oval(length - 1.2, width - 1.2, .05), -.04, .12, new Paint("FFE3AE").Even, .08);

    /// <summary>Planks on posts.</summary>
    protected override Clay Way(double length, double width)
    {
        var pier = new Clay();
        int planks = (int)(length / .62);
        for (int i = 0; i < planks; i++)
        {
            double x = ((i + .5) / planks - .5) * length;
            pier.Slab(x, 0, length / planks - .06, width, Road + .14, i % 2 > 0 ? P.Wood : "E3A867", thick: .18);
            if (i % 4 == 2)
                foreach (int side in Sides) Post(pier, x, side * width / 2);
        }
        return pier;
    }

    protected override Clay Bend(double length, double width) => new Clay().Plate(Oval(length * 1.2, width * 1.2), Road + .17, .2, P.Wood.Even, .04);

    /// <summary>Where a tug is loaded, two rows of floats mark its berth.</summary>
    protected override Clay Bay(double length, double width)
    {
        var berth = new Clay();
        for (int i = -3; i <= 3; i++)
            foreach (int side in Sides) berth.Ball(.14, i % 2 == 0 ? P.RoofC : P.Cream, (i * length / 9, OnPlot, side * width / 2), 0);
        return berth;
    }

    private static Clay Open(double length, double width) => new Clay().Slab(0, 0, length, width, Sea, Deep, thick: .1);

    private static Clay Shallows(double length, double width) => new Clay().Plate(Oval(length, width, .08), Sea + .04, 0, Shallow, 0);

    /// <summary>The way of tugs over the open sea.</summary>
    private static Clay Channel(double length, double width) => new Clay().Plate(Reach(length, width + 1), Sea + .04, 0, Shallow, 0);

    /// <summary>The way of tugs where it is cut into a wharf.</summary>
    private static Clay Dock(double length, double width) => new Clay().Plate(Reach(length, width), .04, .02, Shallow, 0);

    /// <summary>An island that vehicles drive on.</summary>
    private Clay Beach(double length, double width) => Island(length, width).Plate(Oval(length * .78, width * .78, .06), 0, .04, P.Floor.Even, 0);

    private Clay Wharf(double length, double width)
    {
        var outline = Oval(length - .6, width - .6);
        var wharf = Shallows(length + 2.6, width + 2.6)
            .Plate(Oval(length, width), -.08, .3, P.Trunk.Shaded(.7), .06).Plate(outline, -.02, .08, P.Wood.Even, .04);
        for (double z = .9 - width / 2; z < width / 2 - .6; z += .78)
            wharf.Slab(0, z, 2 * HalfChord(length - 1, width - 1, z), .07, 0, "C98E4E", thick: .02);
        foreach (var (x, z, _) in new Curve(Oval(length, width), closed: true).Middles(3)) Post(wharf, x, z);
        return wharf;
    }

    /// <summary>Floats on a rope around still water; it is open to the lane at both ends.</summary>
    private Clay Ring(double length, double width)
    {
        var outline = new Curve(Oval(length - 1.6, width - 1.6), closed: true);
        var ring = Shallows(length + 2, width + 2).Plate(Oval(length - 1.6, width - 1.6), Sea + .1, 0, Surf, 0);
        var floats = outline.Middles(1.3).ToArray();
        foreach (var (i, (x, z, _)) in floats.Index())
        {
            var next = floats[(i + 1) % floats.Length];
            if (Math.Abs(x) > length * .31) continue;
            ring.Pipe((x, Sea + .3, z), (next.X, Sea + .3, next.Z), .2, "FFFFFF", 6).Ball(.32, i % 2 > 0 ? P.RoofA : P.RoofC, (x, Sea + .34, z));
        }
        return ring;
    }

    private void Post(Clay pier, double x, double z) =>
        pier.Cylinder(.15, .17, .95, P.Trunk, (x, Sea, z), 7).Cylinder(.18, .18, .14, "FFFFFF", (x, Sea + .95, z), 7);
}
