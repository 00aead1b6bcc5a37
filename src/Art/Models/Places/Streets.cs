/*
 * Builds the flat pieces that cover a town's ground and enters them in Catalogue under
 * "ground/..." names, as functions of a palette, a length and a width, with one parking place of
 * fixed size beside them. Register is the way in; the other methods run when those functions are
 * called. A piece is centred on the origin, its length along x, which is forward, and its width
 * along z, with right at the positive end. Pieces are stacks of thin slabs, and the height
 * constants decide what shows: a slab whose top is level with or below the one under it would
 * flicker or vanish.
 */
namespace Velmora.Art;

/// <summary>The ground of towns, in pieces made to measure that lie side by side: streets, crossings, plots and what is painted on them.</summary>
internal static class Streets
{
    /// <summary>Tops of the pieces: a street, its paint, a plot beside it, and what lies on a plot.</summary>
    private const double RoadTop = .13, PaintTop = .145, PlotTop = .4, OnPlot = .425;

    /// <summary>Ways for vehicles lie over whatever else is on a plot, and their paint over them.</summary>
    private const double TrackTop = .44, TrackPaintTop = .455;

    /// <summary>
    /// Width of the border left free on each side, so a surface loses twice this: a street 6 wide
    /// has 6 - 2 * .55 = 4.9 of road.
    /// </summary>
    private const double Kerb = .55, PlotKerb = .3;

    private static readonly Paint River = new Paint("5CD0FF").Lit("0A4A66");

    public static void Register()
    {
        Catalogue.AddToMeasure("ground/land", (p, length, width) => new Clay().Slab(0, 0, length, width, .02, p.Grass));
        Catalogue.AddToMeasure("ground/street", Street);
        // The two flags open the ways forward and to the right: a crossing has four open ways, a
        // junction three (back, left and right), and a bend two (back and left).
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
        // Lies .005 lower than a track, so that a track laid across paving covers it instead of
        // sharing its plane.
        Catalogue.AddToMeasure("ground/paving", (p, length, width) => new Clay().Slab(0, 0, length, width, TrackTop - .005, p.Tile, 0, .1));
        Catalogue.AddToMeasure("ground/bay", Bay);
        // Loading and parking places are painted lines without a surface, at the height of track
        // paint, so they need a piece with a lower top beneath them.
        Catalogue.AddToMeasure("ground/loading", (p, length, width) => Frame(length, width, TrackPaintTop, p.RoofC));
        Catalogue.AddToMeasure("ground/parking", (p, length, width) => Frame(length, width, TrackPaintTop, p.Dash));
        // Carries its own road and takes no measure, so its tops, .012 and .025, are counted from
        // bare ground and not from a plot.
        Catalogue.Add("place/parking", p => new Clay().Slab(0, 0, 3.1, 1.5, .012, p.Road).Add(Frame(3.1, 1.5, .025, p.Dash)));
        Catalogue.AddToMeasure("ground/deck", Deck);
        Catalogue.AddToMeasure("ground/platform", (p, length, width) => new Clay().Slab(0, 0, length, width, OnPlot, p.RoofA, .02, .06)
            .Slab(0, 0, length - .5, width - .5, OnPlot + .012, p.Cream, 0, .02));
        // Its tops, .47 and .5, are above TrackPaintTop, so where it overlaps a track the grass
        // wins.
        Catalogue.AddToMeasure("ground/grass", (p, length, width) => new Clay().Slab(0, 0, length, width, PlotTop + .07, p.Kerb, .06, .1)
            .Slab(0, 0, length - .5, width - .5, PlotTop + .1, p.Lawn, .05, .1));
        Catalogue.AddToMeasure("ground/soil", Soil);
        Catalogue.AddToMeasure("ground/water", Water);
        // The water is as long as its bed, so pieces laid end to end make one stream; across, it
        // leaves (1.4 / 2) = .7 of bank on either side.
        Catalogue.AddToMeasure("ground/river", (p, length, width) => new Clay().Slab(0, 0, length, width, .1, "F3DFAE")
            .Slab(0, 0, length, width - 1.4, .11, River, thick: .03));
    }

    /// <summary>Two lanes with a dashed line between them, and a kerb on either side.</summary>
    private static Clay Street(Palette p, double length, double width)
    {
        // The road is laid over a kerb slab of the full size, and the kerb is what remains
        // uncovered along both sides. The ends have none, so streets join.
        var street = new Clay().Slab(0, 0, length, width, .1, p.Kerb).Slab(0, 0, length, width - 2 * Kerb, RoadTop, p.Road, thick: .04);
        return street.Dashes(length, PaintTop, p);
    }

    /// <summary>
    /// Adds the middle line to the clay it is given and returns that same clay; Street and Track
    /// share it and differ in the height of the paint.
    /// </summary>
    private static Clay Dashes(this Clay road, double length, double top, Palette p)
    {
        const double Every = 1.8;
        // Whole dashes only, with .6 kept free in all. A length of 10 gives 9.4 / 1.8 = 5.2, so 5
        // dashes, centred at -3.6, -1.8, 0, 1.8 and 3.6; below 2.4 there are none.
        int dashes = (int)((length - .6) / Every);
        for (int i = 0; i < dashes; i++) road.Slab((i - (dashes - 1) / 2.0) * Every, 0, .95, .2, top, p.Dash, 0, .02);
        return road;
    }

    /// <summary>Where streets meet. Ways forward and to the right may be closed; those back and to the left are always open.</summary>
    private static Clay Crossing(Palette p, double length, double width, bool forward, bool right)
    {
        // A closed side shortens its road by one kerb and shifts it half a kerb the other way, so
        // the open end stays flush with the edge. With a length of 6 and the front closed, the
        // road runs from -3 to 2.45. The second road is .001 higher because both cover the middle
        // and would otherwise share a plane.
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
        // The row is centred by its count: a width of 4 gives 7 stripes, the outer ones at 1.65 on
        // either side, and what is left over is split between the two edges.
        int count = (int)(width / Every);
        for (int i = 0; i < count; i++) stripes.Slab(0, (i - (count - 1) / 2.0) * Every, length, .3, PaintTop, p.Dash, 0, .02);
        return stripes;
    }

    /// <summary>
    /// The kerb's top is .06 below the paving, which is inset by PlotKerb on all four sides.
    /// </summary>
    private static Clay Plot(Palette p, double length, double width, Paint paving) => new Clay()
        .Slab(0, 0, length, width, PlotTop - .06, p.Kerb, .14)
        .Slab(0, 0, length - 2 * PlotKerb, width - 2 * PlotKerb, PlotTop, paving, .1);

    /// <summary>Every second tile is a little darker.</summary>
    private static Clay Tiles(Clay plot, Palette p, double length, double width)
    {
        const double Size = 2.6;
        // The .8 is more than the two plot kerbs take (.6), so the pattern stays on the paving. A
        // length of 10 gives 9.2 / 2.6 = 3.5, so 3 rows. Only tiles with an odd sum of row and
        // column are laid; the paving itself shows as the others.
        int rows = (int)((length - .8) / Size), columns = (int)((width - .8) / Size);
        for (int i = 0; i < rows; i++)
            for (int j = 0; j < columns; j++)
                if ((i + j) % 2 > 0) plot.Slab((i - (rows - 1) / 2.0) * Size, (j - (columns - 1) / 2.0) * Size, Size, Size, OnPlot, p.Tile, 0, .05);
        return plot;
    }

    /// <summary>The loaders' way across a yard.</summary>
    private static Clay Track(Palette p, double length, double width) => Paving(p, length, width).Dashes(length, TrackPaintTop, p);

    /// <summary>
    /// Base of both Track and Bay, which put their paint .015 above it.
    /// </summary>
    private static Clay Paving(Palette p, double length, double width) => new Clay().Slab(0, 0, length, width, TrackTop, p.Tile, 0, .1);

    /// <summary>A line painted around a place.</summary>
    private static Clay Frame(double length, double width, double top, Paint paint)
    {
        // The strips across are shorter by two line widths, so they end where the long strips
        // begin and no corner is painted twice. The outer edge of the frame is exactly length by
        // width.
        const double Line = .11;
        var frame = new Clay();
        foreach (int side in CityKit.Sides)
            frame.Slab(0, side * (width - Line) / 2, length, Line, top, paint, 0, .02)
                .Slab(side * (length - Line) / 2, 0, Line, width - 2 * Line, top, paint, 0, .02);
        return frame;
    }

    /// <summary>Where a vehicle stops: a yellow frame with slanting stripes.</summary>
    private static Clay Bay(Palette p, double length, double width)
    {
        const double Line = .18, Every = .9;
        // The paving takes the full size first; only then are length and width cut down to those
        // of the painted frame, which is never longer than 5.4.
        var bay = Paving(p, length, width);
        (length, width) = (Math.Min(length - .6, 5.4), width - .6);
        foreach (int side in CityKit.Sides)
            bay.Slab(0, side * width / 2, length + Line, Line, TrackPaintTop, p.RoofC, 0, .02)
                .Slab(side * length / 2, 0, Line, width - Line, TrackPaintTop, p.RoofC, 0, .02);
        // One less than would fit, which leaves room at both ends for the slant. A piece 4 long
        // has a frame of 3.4, and 3.4 / .9 gives 3, so 2 stripes at -.45 and .45. A short frame
        // gives 0 or -1, and the loop is skipped.
        int stripes = (int)(length / Every) - 1;
        for (int i = 0; i < stripes; i++)
            bay.Box(Line, .02, width - .3, p.RoofC.Even, ((i - (stripes - 1) / 2.0) * Every, TrackPaintTop - .02, 0), 0, (0, 25, 0));
        return bay;
    }

    /// <summary>Planks for boxes to stand on.</summary>
    private static Clay Deck(Palette p, double length, double width)
    {
        int planks = (int)(length / .58);
        // Stretches the spacing so that whole planks fill the length: 3 / .58 gives 5 planks, .6
        // apart and .54 wide, with the darker base in the gaps. Below .58 there are no planks, and
        // this value, then infinite, is not used.
        double every = length / planks;
        var deck = new Clay().Slab(0, 0, length, width, OnPlot, p.Trunk, 0, .05);
        for (int i = 0; i < planks; i++)
            deck.Slab((i - (planks - 1) / 2.0) * every, 0, every - .06, width - .06, TrackTop, i % 2 > 0 ? p.Wood : "E8B070", 0, .02);
        return deck;
    }

    /// <summary>A bed in a wooden frame, with furrows that run forward.</summary>
    private static Clay Soil(Palette p, double length, double width)
    {
        const double Every = 1.35;
        var bed = new Clay().Slab(0, 0, length, width, PlotTop + .16, p.Wood, .08, .2)
            .Slab(0, 0, length - .4, width - .4, PlotTop + .2, p.Soil, .05, .2);
        // Counted over the earth inside the frame: a width of 6 leaves 5.6, so 4 furrows at .675
        // and 2.025 on either side. Frame, earth and furrows rise in turn: .56, .6, .7.
        int furrows = (int)((width - .4) / Every);
        for (int i = 0; i < furrows; i++) bed.Slab(0, (i - (furrows - 1) / 2.0) * Every, length - .7, .62, PlotTop + .3, p.Furrow, .08, .2);
        return bed;
    }

    /// <summary>
    /// The water is .01 above its rim and inset by .5 on each side; lower than the rim, it would be
    /// hidden by it.
    /// </summary>
    private static Clay Water(Palette p, double length, double width) => new Clay()
        .Slab(0, 0, length, width, PlotTop + .1, p.Kerb, .08, .12)
        .Slab(0, 0, length - 1, width - 1, PlotTop + .11, River, 0, .02);
}
