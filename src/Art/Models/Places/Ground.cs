/*
 * Lays out the flat ground as thin boxes, from the grass up to the paint on the roads. Factory
 * draws streets, markings and blocks on one grid, and Slab and Plot are open for other models to
 * use. Small differences in height, not the order of the calls, decide which layer is seen.
 */
namespace Velmora.Art;

/// <summary>What lies flat on the ground: streets, plots and beds. These pieces never throw a shadow worth seeing.</summary>
internal static class Ground
{
    public const double BlockSize = 18, StreetAt = 9;

    public static void Register()
    {
        Catalogue.Add("ground/factory", Factory);
        Catalogue.Add("ground/floor", p => new Clay().Slab(0, 0, 160, 160, .02, p.Floor));
        Catalogue.Add("field/bed", Bed);
    }

    /// <summary>A flat slab with its top at a height.</summary>
    public static Clay Slab(this Clay ground, double x, double z, double length, double width, double top, Paint paint, double edge = 0,
        double thick = 0)
    {
        // Without a thickness the slab reaches down to 0; with one it only fills the top part. A
        // furrow with top .3 and thickness .2 spans .1 to .3.
        thick = thick > 0 ? thick : top;
        return ground.Box(length, thick, width, paint.Even, (x, top - thick, z), edge);
    }

    /// <summary>A block between streets: kerb and paving.</summary>
    public static Clay Plot(this Clay ground, Palette p, double x, double z, Paint paving, double size = 14.5) => ground
        .Slab(x, z, size, size, .34, p.Kerb, .14)
        .Slab(x, z, size - .6, size - .6, .4, paving, .1);

    /// <summary>
    /// The middles of the streets, -27, -9, 9 and 27, serve both directions.
    /// </summary>
    private static readonly double[] Streets = [-StreetAt - BlockSize, -StreetAt, StreetAt, StreetAt + BlockSize];

    private static Clay Factory(Palette p)
    {
        var ground = new Clay().Slab(0, 0, 160, 160, .02, p.Grass);
        foreach (double at in Streets) ground.Slab(at, 0, 4, 100, .1, p.Kerb).Slab(0, at, 100, 4, .1, p.Kerb);
        // The two directions differ by .001 in height, so their surfaces do not coincide where
        // they cross.
        foreach (double at in Streets) ground.Slab(at, 0, 2.9, 100, .13, p.Road).Slab(0, at, 100, 2.9, .131, p.Road);
        foreach (double at in Streets) Markings(ground, p, at);
        for (int i = -2; i <= 2; i++)
            for (int j = -2; j <= 2; j++)
                ground.Plot(p, i * BlockSize, j * BlockSize, (Math.Abs(i) + Math.Abs(j)) switch { 0 => p.Floor, 1 => p.Plaza, _ => p.Lawn });
        for (int i = -1; i <= 1; i++) ground.Slab(0, i * 4.4, 13, 3.9, .43, p.Tile, .02, .06);
        // Odd numbers on a grid of five by five give a chequerboard, because five is odd: i = 7 is
        // column 1, row 2, at x - 2.6 and z. The four centres are those of the plaza blocks above.
        foreach (var (x, z) in new (double, double)[] { (-BlockSize, 0), (0, -BlockSize), (0, BlockSize), (BlockSize, 0) })
            for (int i = 1; i < 25; i += 2) ground.Slab(x - 5.2 + i / 5 * 2.6, z - 5.2 + i % 5 * 2.6, 2.6, 2.6, .425, p.Tile, 0, .05);
        return ground;
    }

    /// <summary>Dashes along the streets at a distance from the middle, and crossings of five stripes at their corners.</summary>
    private static void Markings(Clay ground, Palette p, double at)
    {
        for (int i = -24; i <= 24; i++)
        {
            // Adding five blocks keeps the remainder from going negative. Crossing streets come
            // out at 9, not at 0: along = 9 gives 99 % 18 = 9 and is skipped, while 5.4 and 12.6
            // keep their dashes.
            double along = i * 1.8, sinceCorner = (along + 5 * BlockSize) % BlockSize;
            if (sinceCorner is > 6.2 and < 11.8) continue;
            ground.Slab(at, along, .2, .95, .145, p.Dash, 0, .02).Slab(along, at, .95, .2, .145, p.Dash, 0, .02);
        }
        // Each corner gets two crossings, one on its z side and one on its x side, inside the gap
        // left by the dashes.
        foreach (double other in Streets)
            for (int i = -2; i <= 2; i++)
                ground.Slab(at + i * .55, other + 2.1, .3, .8, .146, p.Dash, 0, .02)
                    .Slab(at + 2.1, other + i * .55, .8, .3, .146, p.Dash, 0, .02);
    }

    private static Clay Bed(Palette p)
    {
        var bed = new Clay().Slab(0, 0, 5.9, 5.9, .16, p.Wood, .08).Slab(0, 0, 5.5, 5.5, .2, p.Soil, .05);
        for (int i = 0; i < 4; i++) bed.Slab(0, -2 + i * 1.35, 5.2, .62, .3, p.Furrow, .08, .2);
        return bed;
    }
}
