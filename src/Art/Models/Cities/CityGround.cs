namespace Velmora.Art;

/// <summary>
/// The pieces that the ground of an event city is laid of, each made to measure: how long it is forward, and how wide. What is walked on
/// lies at height 0; bare ground lies a little lower, and ways lower still, so that islands cover their ends.
/// </summary>
internal abstract class CityGround(string theme)
{
    /// <summary>Top of an island, and of a way.</summary>
    protected const double Bare = -.16, Road = -.26;

    /// <summary>The pieces that stand in for the factory's are laid as those are: what is walked on lies at this height.</summary>
    protected const double OnPlot = .4;

    private const double Fullness = 2.3;

    protected Palette P { get; } = Palettes.ByTheme[theme];

    public virtual void Register()
    {
        (string Name, Func<double, double, Clay> Build)[] pieces =
            [("island", Island), ("deck", Deck), ("platform", Platform), ("site", Site), ("way", Way), ("bend", Bend), ("bridge", Bridge)];
        foreach (var (name, build) in pieces.Concat(OwnPieces)) Catalogue.AddOnlyToMeasure($"{theme}/{name}", build);
        Catalogue.AddOnlyToMeasure($"ground/soil@{theme}", Bed);
        Catalogue.AddOnlyToMeasure($"ground/bay@{theme}", Bay);
        Catalogue.AddOnlyToMeasure($"ground/platform@{theme}", Plinth);
    }

    /// <summary>Those that no other city has.</summary>
    protected virtual IEnumerable<(string Name, Func<double, double, Clay> Build)> OwnPieces => [];

    protected virtual Clay Island(double length, double width) => new Clay().Plate(Oval(length, width), Bare, .3, P.Plaza.Even);

    /// <summary>The paving of a yard.</summary>
    protected virtual Clay Deck(double length, double width) => new Clay()
        .Plate(Oval(length, width), -.04, .14, P.Kerb.Even, .05)
        .Plate(Oval(length - .7, width - .7), -.02, .02, P.Floor.Even, 0)
        .Plate(Oval(length * .66, width * .66), 0, .02, P.Tile.Even, 0);

    /// <summary>The paving under the machines.</summary>
    protected virtual Clay Platform(double length, double width) => Deck(length, width);

    /// <summary>Where a machine will stand.</summary>
    protected virtual Clay Site(double length, double width) => new Clay()
        .Cylinder(length * .46, length * .5, .16, P.Cream, default, 24).Cylinder(length * .36, length * .36, .03, P.Tile.Even, (0, .16, 0), 24);

    /// <summary>Level, for vehicles.</summary>
    protected virtual Clay Way(double length, double width) => new Clay()
        .Slab(0, 0, length, width, Road - .03, P.Kerb, thick: .1).Slab(0, 0, length, width - .7, Road, P.Road, thick: .03);

    /// <summary>It covers the ends of two ways that meet.</summary>
    protected virtual Clay Bend(double length, double width) => new Clay().Plate(Oval(length * 1.3, width * 1.3), Road + .04, .2, P.Road.Even, 0);

    /// <summary>For people only, so it may be arched.</summary>
    protected virtual Clay Bridge(double length, double width) => Way(length, width);

    /// <summary>Where a truck stops under a crane.</summary>
    protected virtual Clay Bay(double length, double width) => new Clay()
        .Plate(Reach(length - width, width), OnPlot + .02, 0, P.Kerb.Even, 0)
        .Plate(Reach(length - width, width - .4), OnPlot + .04, 0, P.Road.Even, 0);

    /// <summary>The outline of a strip with round ends; the length is that of its straight part.</summary>
    protected static (double X, double Z)[] Reach(double length, double width) =>
        [.. Curve.Round(0, 0, width / 2, 20, turn: 9).Select(point => (point.X + Math.Sign(point.X) * length / 2, point.Z))];

    /// <summary>How far an island reaches forward, so far to the right of its middle.</summary>
    protected static double HalfChord(double length, double width, double aside) =>
        length / 2 * Math.Pow(1 - Math.Pow(Math.Abs(aside) / (width / 2), Fullness), 1 / Fullness);

    /// <summary>The outline of an island: a little fuller than an ellipse, its radius wandering outwards by a share of itself.</summary>
    protected static (double X, double Z)[] Oval(double length, double width, double wander = 0, int kind = 0, int points = 48)
    {
        return [.. Curve.Round(0, 0, 1 + wander / 2, points, wander, length + kind).Select(point =>
        {
            double radius = double.Hypot(point.X, point.Z);
            double reach = radius / Math.Pow(Math.Pow(Math.Abs(point.X), Fullness) + Math.Pow(Math.Abs(point.Z), Fullness), 1 / Fullness);
            return (point.X * reach * length / 2, point.Z * reach * width / 2);
        })];
    }

    /// <summary>For two rows of bushes.</summary>
    private Clay Bed(double length, double width) => new Clay()
        .Plate(Reach(length - width * .6, width + .2), OnPlot + .16, .7, P.Cream.Shaded(.8), .08)
        .Plate(Reach(length - width * .6, width - .2), OnPlot + .2, .04, P.Soil.Even, 0);

    /// <summary>Under the tanks and the pit.</summary>
    private Clay Plinth(double length, double width) => new Clay().Plate(Oval(length * 1.08, width * 1.08), OnPlot + .03, .03, P.Kerb.Even, 0);
}
