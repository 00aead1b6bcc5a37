namespace Velmora.Art;

/// <summary>The ground of towns, in pieces made to measure that lie side by side: streets, crossings, plots and what is painted on them.</summary>
internal static class Streets
{
    /// <summary>Tops of the pieces: a street, its paint, a plot beside it, and what lies on a plot.</summary>
    private const double RoadTop = .13, PaintTop = .145, PlotTop = .4, OnPlot = .425;

    private const double Kerb = .55, PlotKerb = .3;

    private static readonly Paint River = new Paint("5CD0FF").Lit("0A4A66");

    public static void Register()
    {
        Catalogue.AddToMeasure("ground/land", (p, length, width) => new Clay().Slab(0, 0, length, width, .02, p.Grass));
        Catalogue.AddToMeasure("ground/street", Street);
        Catalogue.AddToMeasure("ground/crossing", (p, length, width) => Crossing(p, length, width, true, true));
        Catalogue.AddToMeasure("ground/junction", (p, length, width) => Crossing(p, length, width, false, true));
        Catalogue.AddToMeasure("ground/bend", (p, length, width) => Crossing(p, length, width, false, false));
        Catalogue.AddToMeasure("ground/stripes", Stripes);

        Catalogue.AddToMeasure("ground/lawn", (p, length, width) => Plot(p, length, width, p.Lawn));
        Catalogue.AddToMeasure("ground/meadow", (p, length, width) => new Clay().Slab(0, 0, length, width, .08, p.Lawn, .06));
        Catalogue.AddToMeasure("ground/yard", (p, length, width) => Plot(p, length, width, p.Floor));
        Catalogue.AddToMeasure("ground/plaza", (p, length, width) => Tiles(Plot(p, length, width, p.Plaza), p, length, width));
        Catalogue.AddToMeasure("ground/tiles", (p, length, width) => new Clay().Slab(0, 0, length, width, OnPlot, p.Tile, .02, .06));
        Catalogue.AddToMeasure("ground/path", (p, length, width) => new Clay().Slab(0, 0, length, width, OnPlot, p.Plaza, .02, .06));
        Catalogue.AddToMeasure("ground/track", Track);
        Catalogue.AddToMeasure("ground/grass", (p, length, width) => new Clay().Slab(0, 0, length, width, PlotTop + .07, p.Kerb, .06, .1)
            .Slab(0, 0, length - .5, width - .5, PlotTop + .1, p.Lawn, .05, .1));
        Catalogue.AddToMeasure("ground/soil", Soil);
        Catalogue.AddToMeasure("ground/water", Water);
        Catalogue.AddToMeasure("ground/river", (p, length, width) => new Clay().Slab(0, 0, length, width, .1, "F3DFAE")
            .Slab(0, 0, length, width - 1.4, .11, River, thick: .03));
    }

    /// <summary>Two lanes with a dashed line between them, and a kerb on either side.</summary>
    private static Clay Street(Palette p, double length, double width)
    {
        const double Every = 1.8;
        var street = new Clay().Slab(0, 0, length, width, .1, p.Kerb).Slab(0, 0, length, width - 2 * Kerb, RoadTop, p.Road, thick: .04);
        int dashes = (int)((length - .6) / Every);
        for (int i = 0; i < dashes; i++) street.Paint((i - (dashes - 1) / 2.0) * Every, 0, .95, .2, p);
        return street;
    }

    /// <summary>Where streets meet. Ways forward and to the right may be closed; those back and to the left are always open.</summary>
    private static Clay Crossing(Palette p, double length, double width, bool forward, bool right)
    {
        double closedFront = forward ? 0 : Kerb, closedRight = right ? 0 : Kerb;
        return new Clay().Slab(0, 0, length, width, .1, p.Kerb)
            .Slab(-closedFront / 2, 0, length - closedFront, width - 2 * Kerb, RoadTop, p.Road, thick: .04)
            .Slab(0, -closedRight / 2, length - 2 * Kerb, width - closedRight, RoadTop + .001, p.Road, thick: .04);
    }

    /// <summary>A way across a street for people on foot: stripes that run forward, side by side.</summary>
    private static Clay Stripes(Palette p, double length, double width)
    {
        const double Every = .55;
        var stripes = new Clay();
        int count = (int)(width / Every);
        for (int i = 0; i < count; i++) stripes.Paint(0, (i - (count - 1) / 2.0) * Every, length, .3, p);
        return stripes;
    }

    private static Clay Paint(this Clay street, double x, double z, double length, double width, Palette p) =>
        street.Slab(x, z, length, width, PaintTop, p.Dash, 0, .02);

    private static Clay Plot(Palette p, double length, double width, Paint paving) => new Clay()
        .Slab(0, 0, length, width, PlotTop - .06, p.Kerb, .14)
        .Slab(0, 0, length - 2 * PlotKerb, width - 2 * PlotKerb, PlotTop, paving, .1);

    /// <summary>Every second tile is a little darker.</summary>
    private static Clay Tiles(Clay plot, Palette p, double length, double width)
    {
        const double Size = 2.6;
        int rows = (int)((length - .8) / Size), columns = (int)((width - .8) / Size);
        for (int i = 0; i < rows; i++)
            for (int j = 0; j < columns; j++)
                if ((i + j) % 2 > 0) plot.Slab((i - (rows - 1) / 2.0) * Size, (j - (columns - 1) / 2.0) * Size, Size, Size, OnPlot, p.Tile, 0, .05);
        return plot;
    }

    /// <summary>The loaders' way across a yard, between two dashed lines.</summary>
    private static Clay Track(Palette p, double length, double width)
    {
        const double Every = 1.2;
        var track = new Clay().Slab(0, 0, length, width, OnPlot, p.Tile, 0, .05);
        int dashes = (int)(length / Every);
        for (int i = 0; i < dashes; i++)
            foreach (int side in CityKit.Sides)
                track.Slab((i - (dashes - 1) / 2.0) * Every, side * (width / 2 - .2), .7, .13, OnPlot + .012, p.Kerb, 0, .02);
        return track;
    }

    /// <summary>A bed in a wooden frame, with furrows that run forward.</summary>
    private static Clay Soil(Palette p, double length, double width)
    {
        const double Every = 1.35;
        var bed = new Clay().Slab(0, 0, length, width, PlotTop + .16, p.Wood, .08, .2)
            .Slab(0, 0, length - .4, width - .4, PlotTop + .2, p.Soil, .05, .2);
        int furrows = (int)((width - .4) / Every);
        for (int i = 0; i < furrows; i++) bed.Slab(0, (i - (furrows - 1) / 2.0) * Every, length - .7, .62, PlotTop + .3, p.Furrow, .08, .2);
        return bed;
    }

    private static Clay Water(Palette p, double length, double width) => new Clay()
        .Slab(0, 0, length, width, PlotTop + .1, p.Kerb, .08, .12)
        .Slab(0, 0, length - 1, width - 1, PlotTop + .11, River, 0, .02);
}
