using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>The sea with its shallows, beaches, wooden rounds on posts, piers, and the rings in which the berries grow.</summary>
internal sealed class WaterGround() : CityGround("water")
{
    /// <summary>Top of the open sea; the shallows lie a little above.</summary>
    private const double Sea = -.6;

    private static readonly Paint Deep = new Paint("20AFCC").Even, Shallow = new Paint("35C4D6").Even, Surf = new Paint("62DEDE").Even;

    /// <summary>What is cut out of the warehouse's wharf: the lane in which its boat turns, and in the middle the boat's berth.</summary>
    private static readonly Strip[] Basin = [new(-5.4, 5.85), new(-.6, .4), new(2.7, 5.85)];

    protected override IEnumerable<(string Name, Func<double, double, Clay> Build)> OwnPieces =>
    [
        ("sea", Open), ("shallows", Shallows), ("wharf", (length, width) => Wharf(length, width)), ("landing", Landing),
        ("dock", (length, width) => Wharf(length, width, Basin)), ("ring", Ring), ("channel", Channel), ("beach", Beach),
    ];

    /// <summary>Where other places have frames painted on the ground, boats lie between floats here.</summary>
    public override void Register()
    {
        base.Register();
        foreach (string frame in (string[])["loading", "parking"])
            Catalogue.AddOnlyToMeasure($"ground/{frame}@water", (length, width) => Floats(length, width, OnPlot + Sea + .1));
    }

    protected override Clay Island(double length, double width) => Shallows(length + 4.4, width + 4.4)
        .Plate(Oval(length + 1.8, width + 1.8, .07, 1), Sea + .1, 0, Surf, 0)
        .Plate(Oval(length, width, .04), Bare, Bare - Sea, new Paint("FFF3D2").Shaded(.84, 1), .2)
        .Plate(Oval(length - 1.2, width - 1.2, .05), -.04, .12, new Paint("FFE3AE").Even, .08);

    /// <summary>Planks on posts.</summary>
    protected override Clay Way(double length, double width)
    {
        var pier = Landing(length, width);
        int planks = PlanksOf(length);
        for (int i = 2; i < planks; i += 4)
            foreach (int side in Sides) Post(pier, PlankAt(i, length), side * width / 2);
        return pier;
    }

    protected override Clay Bend(double length, double width) => new Clay().Plate(Oval(length * 1.2, width * 1.2), Road + .17, .2, P.Wood.Even, .04);

    /// <summary>Where a tug is loaded, two rows of floats mark its berth.</summary>
    protected override Clay Bay(double length, double width) => Floats(length, width, OnPlot);

    /// <summary>Planks that lie on a wharf, without posts.</summary>
    private Clay Landing(double length, double width)
    {
        var landing = new Clay();
        int planks = PlanksOf(length);
        for (int i = 0; i < planks; i++)
            landing.Slab(PlankAt(i, length), 0, length / planks - .06, width, Road + .14, i % 2 > 0 ? P.Wood : "E3A867", thick: .18);
        return landing;
    }

    private static int PlanksOf(double length) => (int)(length / .62);

    private static double PlankAt(int i, double length) => ((i + .5) / PlanksOf(length) - .5) * length;

    private Clay Floats(double length, double width, double height)
    {
        var floats = new Clay();
        for (int i = -3; i <= 3; i++)
            foreach (int side in Sides) floats.Ball(.14, i % 2 == 0 ? P.RoofC : P.Cream, (i * length / 9, height, side * width / 2), 0);
        return floats;
    }

    private static Clay Open(double length, double width) => new Clay().Slab(0, 0, length, width, Sea, Deep, thick: .1);

    private static Clay Shallows(double length, double width) => new Clay().Plate(Oval(length, width, .08), Sea + .04, 0, Shallow, 0);

    /// <summary>The way of tugs over the open sea.</summary>
    private static Clay Channel(double length, double width) => new Clay().Plate(Reach(length, width + 1), Sea + .04, 0, Shallow, 0);

    /// <summary>An island that vehicles drive on.</summary>
    private Clay Beach(double length, double width) => Island(length, width).Plate(Oval(length * .78, width * .78, .06), 0, .04, P.Floor.Even, 0);

    /// <summary>A round of planks on posts, laid in strips from left to right.</summary>
    /// <param name="cuts">The strips after the first, if any falls short of the round.</param>
    private Clay Wharf(double length, double width, params Strip[] cuts)
    {
        const double Rim = .3;
        Strip[] strips = [new(-width / 2, length), .. cuts];
        var wharf = Shallows(length + 2.6, width + 2.6);
        foreach (var (i, (from, reach)) in strips.Index())
        {
            var next = i + 1 < strips.Length ? strips[i + 1] : new(width / 2, reach);
            // Beside a neighbour that falls short of it, a strip has a rim.
            double left = i > 0 ? from + Rim * Math.Sign(reach - strips[i - 1].Reach) : from, right = next.From + Rim * Math.Sign(next.Reach - reach);
            wharf.Plate(Planks(length, width, from, next.From, reach), -.08, .3, P.Trunk.Shaded(.7), .06)
                .Plate(Planks(length - 2 * Rim, width - 2 * Rim, left, right, reach - Rim), -.02, .08, P.Wood.Even, .04);
        }
        double ReachAt(double z) => strips.Last(strip => strip.From <= z).Reach;
        for (double z = .9 - width / 2; z < width / 2 - .6; z += .78)
        {
            double back = HalfChord(length - 1, width - 1, z), front = Math.Min(back, ReachAt(z) - .5);
            wharf.Slab((front - back) / 2, z, front + back, .07, 0, "C98E4E", thick: .02);
        }
        foreach (var (x, z, _) in new Curve(Oval(length, width), closed: true).Middles(3))
            if (x < ReachAt(z)) Post(wharf, x, z);
        // And where the basin has a corner.
        for (int i = 1; i < strips.Length; i++)
            Post(wharf, Math.Min(HalfChord(length, width, strips[i].From), Math.Max(strips[i - 1].Reach, strips[i].Reach)), strips[i].From);
        return wharf;
    }

    /// <summary>The outline of a strip of a wharf.</summary>
    private static (double X, double Z)[] Planks(double length, double width, double left, double right, double reach)
    {
        // At its very ends a round has no depth, and an outline no direction.
        const double End = .01;
        const int Steps = 24;
        double from = Math.Max(left, End - width / 2), to = Math.Min(right, width / 2 - End);
        var across = Enumerable.Range(0, Steps + 1).Select(i => double.Lerp(from, to, (1 - Math.Cos(i * Math.PI / Steps)) / 2))
            .Select(z => (Z: z, Half: HalfChord(length, width, z)));
        return [.. across.Select(at => (Math.Min(at.Half, reach), at.Z)), .. across.Reverse().Select(at => (-at.Half, at.Z))];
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

    /// <summary>A part of a wharf: where it begins, counted to the right from the middle, and how far forward it reaches at most.</summary>
    private readonly record struct Strip(double From, double Reach);
}
