using static Velmora.Art.AsiaCountry;
using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>Paved rounds on low lawns, cobbled paths, a river, and red bridges over it.</summary>
internal sealed class AsiaGround() : CityGround("asia")
{
    /// <summary>Top of the open land; its waters lie a little above.</summary>
    private const double Land = -.45;

    protected override IEnumerable<(string Name, Func<double, double, Clay> Build)> OwnPieces =>
        [("land", Open), ("meadow", Meadow), ("river", River), ("railings", Railings), ("garden", Garden), ("cartway", Cartway)];

    protected override Clay Island(double length, double width) =>
        new Clay().Plate(Oval(length, width, .04), Bare, Bare - Land, new Paint("C9E07E").Shaded(.76, 1), .1);

    protected override Clay Way(double length, double width) => Cobbles(base.Way(length, width), length, width, Road + .02);

    /// <summary>An arch, with water of its own beneath it.</summary>
    protected override Clay Bridge(double length, double width) => new Clay()
        .Add(Pool(width * 2, Math.Min(length - 1, 7)), 0, 0, 0, 90).Add(AsiaSights.Bridge(P, length + .6), 0, Bare, 0);

    private Clay Open(double length, double width) => new Clay().Slab(0, 0, length, width, Land, P.Grass, thick: .1);

    private Clay Meadow(double length, double width) => new Clay().Plate(Oval(length, width, .2, points: 28), Land + .01, 0, P.Lawn.Even, 0);

    /// <summary>A field's ground: a lawn in two steps, with no paving.</summary>
    private Clay Garden(double length, double width) => Island(length, width)
        .Plate(Oval(length - 1.8, width - 1.8, .03, 1), 0, -Bare, P.Lawn.Shaded(.76, 1), .05);

    /// <summary>A reach with round ends, so that reaches join at any angle; the length is that of its straight part.</summary>
    private static Clay River(double length, double width) => Pool(length, width).Plate(Reach(length, width * .45), Land + .1, 0, LightWater, 0);

    private static Clay Pool(double length, double width) => new Clay()
        .Plate(Reach(length, width + .8), Land + .04, 0, Bank, 0).Plate(Reach(length, width), Land + .07, 0, Water, 0);

    /// <summary>The oxen's, with round ends; it runs over lawns and paving.</summary>
    private Clay Cartway(double length, double width) => Cobbles(new Clay()
        .Plate(Reach(length, width + .2), .008, -Land, P.Kerb.Even, 0).Plate(Reach(length, width - .4), .02, 0, P.Road.Even, 0), length, width, .03);

    private Clay Cobbles(Clay way, double length, double width, double top)
    {
        int count = (int)(length * width / 3);
        for (int i = 0; i < count; i++)
            way.Plate(Curve.Round(((i + .5) / count - .5) * length, (i * .38 % 1 - .5) * (width - 1.5), .36, 7, .25, i), top, 0, P.Tile.Even, 0);
        return way;
    }

    /// <summary>On both sides of a way, where it crosses the river.</summary>
    private Clay Railings(double length, double width)
    {
        const int Posts = 5;
        var railings = new Clay();
        foreach (int side in Sides)
        {
            railings.Box(length, .12, .14, P.RoofA, (0, Road + .6, side * width / 2), .03);
            for (int i = 0; i < Posts; i++)
            {
                double x = (i / (Posts - 1.0) - .5) * length;
                railings.Cylinder(.1, .1, 1, P.RoofA, (x, Land, side * width / 2), 6).Ball(.13, P.RoofC, (x, Land + 1.08, side * width / 2), 0);
            }
        }
        return railings;
    }
}
