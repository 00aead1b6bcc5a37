namespace Velmora.Art;

/// <summary>What the machines and vehicles of all event cities have in common.</summary>
internal static class CityKit
{
    public static readonly int[] Sides = [-1, 1];

    /// <summary>Turns a flat disc or ring to look at the viewer, between forward and right.</summary>
    public static readonly Point ToViewer = (90, 0, -45);

    public static Clay RoundFoot(Palette p, double radius = 1.75) => new Clay().Cylinder(radius, radius + .15, .3, p.Cream, default, 24);

    public static Clay SquareFoot(Palette p) => new Clay().Box(3.6, .3, 3.6, p.Cream, default, .1);

    /// <summary>The table on which every slicer cuts.</summary>
    public static Clay Table(this Clay machine, Paint paint) => machine.Box(3.2, .6, 1.5, paint, (0, .3, 0), .1)
        .Box(3.24, .1, 1.1, "6C5A80", (0, .88, 0), .03);

    public static Clay Pieces(Palette p) => new Clay()
        .Box(.9, .24, .8, p.Syrup, (.95, .96, 0), .05).Box(.4, .24, .36, p.Syrup, (-.9, .96, -.2), .05)
        .Box(.4, .24, .36, p.Syrup, (-1.2, .96, .25), .05);

    /// <summary>Does something at evenly spaced points of a circle: angle in degrees as a yaw takes it, forward and right.</summary>
    public static Clay Around(this Clay clay, int count, double radius, Action<Clay, double, double, double> add, double start = 0)
    {
        for (int i = 0; i < count; i++)
        {
            var (sin, cos) = Math.SinCos((start + i * 360.0 / count) * Math.PI / 180);
            add(clay, -(start + i * 360.0 / count), cos * radius, sin * radius);
        }
        return clay;
    }

    /// <summary>Berries in rows on whatever carries them.</summary>
    public static Clay Berries(this Clay clay, Palette p, int rows, int columns, double height, double x = 0)
    {
        for (int i = 0; i < rows; i++)
            for (int j = 0; j < columns; j++)
                clay.Ball(.28, p.Berry, (x + (i - (rows - 1) / 2.0) * .42, height + (i + j) % 2 * .1, (j - (columns - 1) / 2.0) * .42));
        return clay;
    }

    /// <summary>Finished goods in front of a store: three stacks in the colours of the machines.</summary>
    public static Clay Goods(this Clay store, Palette p, double x, double y, double z)
    {
        foreach (var (i, colour) in new[] { p.Oven, p.Slicing, p.Tempering }.Index())
            for (int k = 0; k < 3 - i % 2; k++) store.Box(.85, .6, .85, colour, (x + i, y + k * .62, z), .08);
        return store;
    }
}
