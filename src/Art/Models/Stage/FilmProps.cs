/*
 * Builds the props and the street backdrop for short films, and a flat picture of each. Own pairs
 * a maker with its picture settings: Register puts the makers in the catalogue and
 * RegisterPictures adds a sprite under the same name, so a picture finds its model only if both
 * have run. A few more pictures borrow models from outside the table and give them a film name.
 * AddPicture holds the pitch and light they share.
 */
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>What the little films of the adverts are played with, and the street behind them.</summary>
internal static class FilmProps
{
    private static readonly Paint White = new Paint("FFFFFF").Shaded(.88), Pastry = new Paint("F2B45C").Shaded(.86, 1.08);

    /// <summary>With the size of their pictures. What has a span, in an artist's units, is drawn around its origin, so its parts fit.</summary>
    private static readonly (string Name, Func<Palette, Clay> Make, int Width, int Height, float Heading, float Span)[] Own =
    [
        ("film/dish", static _ => new Clay().Cylinder(1.95, 1.3, .4, White, default, 36), 560, 360, 45, 4),
        ("film/slice.left", Slice, 560, 360, -15, 4),
        ("film/slice.right", Slice, 560, 360, 105, 4),
        ("film/slice.back", Slice, 560, 360, 225, 4),
        ("film/fork", Fork, 150, 330, 45, 0),
        ("film/jar", Jar, 300, 300, 45, 0),
        ("film/spoon", Spoon, 430, 400, 45, 0),
        ("film/hat", Tutor.Hat, 420, 150, 30, 0),
        ("film/berry", static p => new Clay().Ball(.4, p.Berry, (0, .4, 0), 3).Ball(.2, p.Leaf, (0, .8, 0), 1, (1.3, .4, 1.3)), 90, 90, 0, 0),
        ("stage/street", Street, 1500, 360, 0, 0),
    ];

    public static void Register()
    {
        foreach (var (name, make, _, _, _, _) in Own) Catalogue.AddOnly("factory", name, make);
    }

    public static void RegisterPictures()
    {
        // The three slices are one model seen from headings 120 degrees apart (-15, 105 and 225).
        // They share a span of 4 and one picture size with the dish, so the sprites keep the same
        // scale and middle when laid over each other.
        foreach (var (name, _, width, height, heading, span) in Own) AddPicture(name, width, height, heading, span);
        // These sprites are not named after their models, so the model must be given; without it
        // the picture would look for one called "film/truck".
        AddPicture("film/truck", 520, 350, heading: -25, model: "transport/truck.full");
        AddPicture("film/bush", 340, 300, model: "field/Base_Tree.ripe");
        AddPicture("film/tree", 300, 400, model: "place/tree");
        AddPicture("film/cottage", 460, 400, model: "home/cottage");
        AddPicture("film/cottage.blue", 460, 400, model: "home/cottage.blue");
    }

    /// <summary>Seen from the height of the eyes.</summary>
    public static void AddPicture(string name, int width, int height, float heading = 0, float span = 0, string? model = null) =>
        Sprites.Add(new Sprite(name, new(width, height), new ModelPicture(model ?? name)
        {
            Heading = heading, Pitch = 10, Light = "stage/bright", Span = span * Units.Step, Width = width, Height = height,
        }));

    private static Clay Street(Palette p)
    {
        var street = new Clay();
        // Houses stand 5.4 apart from -10.8 to 10.8, centred on 0. Each tree is 2.7 to the right
        // of its house, halfway to the next, so the last one closes the row at 13.5.
        foreach (var (i, house) in new[] { "home/cottage", "home/shop.blue", "home/terrace.gold", "home/cottage.teal", "home/terrace" }.Index())
            street.Stand(p.Make(house), i * 5.4 - 10.8, 0).Stand(p.Make(i % 2 == 0 ? "place/tree" : "place/tree.light"), i * 5.4 - 8.1, -1, 0, 1.3);
        return street;
    }

    /// <summary>A third of a pie around its middle.</summary>
    private static Clay Slice(Palette p)
    {
        // A fan: the centre, then 13 points along the arc in twelve equal steps, which are 10
        // degrees each for -60 to 60. A third of a circle needs those 120 degrees for three slices
        // to close the pie.
        IReadOnlyList<(double, double)> Outline(double radius, double from, double to) =>
            [(0, 0), .. Enumerable.Range(0, 13).Select(i => Math.SinCos(double.DegreesToRadians(from + (to - from) * i / 12)))
                .Select(at => (at.Cos * radius, at.Sin * radius))];
        // The pastry reaches from .46 to .72 and so bites into the filling, whose top is .5,
        // leaving no gap between them. Its larger radius lets it jut out by .14.
        var slice = new Clay()
            .Plate(Outline(1.72, -60, 60), .5, .5, p.Berry, .01)
            .Plate(Outline(1.86, -60, 60), .72, .26, Pastry, .05);
        // Each berry sinks .1 into the crust (.84 - .22 = .62 against .72). They keep well inside
        // the wedge, so none crosses a cut.
        foreach (var (x, z) in new[] { (.7, 0d), (1.2, -.5), (1.2, .5) }) slice.Ball(.22, p.Berry, (x, .84, z), 2);
        return slice;
    }

    /// <summary>Open, so that a spoon fits in.</summary>
    private static Clay Jar(Palette p) => new Clay()
        .Cylinder(1, 1, 1.5, p.Syrup.Shaded(.86).Shining(.1), (0, .1, 0), 30)
        .Cylinder(.9, 1.02, .22, new Paint("FFE3EE").Shaded(.9), (0, 1.58, 0), 30).Cylinder(.78, .78, .06, p.Syrup, (0, 1.78, 0), 30)
        .Box(.1, .9, 1.2, "FFF3DC", (.98, .4, 0), .04).Ball(.2, p.Berry, (1.05, .85, -.14), 2).Ball(.2, p.Berry, (1.05, .85, .16), 2);

    /// <summary>A wooden spoon, and grandmother's arm.</summary>
    private static Clay Spoon(Palette p) => new Clay().Ball(.36, p.Syrup, (0, .4, 0), 3, (.5, 1.1, 1)).Cylinder(.1, .1, 2.3, p.Wood, (0, .8, 0), 12)
        .Ball(.34, "F7C9A6", (.1, 2.5, 0), 3).Pipe((0, 2.4, .15), (-.2, .7, 2.3), .27, p.Tempering.Shaded(.86), 12);

    private static Clay Fork(Palette p)
    {
        Paint silver = "B9C6DE";
        // The parts overlap so that no gap shows: the handle ends at 2, the head spans 1.9 to 2.2
        // and the prongs start at 2.05. The head is wide along z, which is why the prongs are
        // spread that way.
        var fork = new Clay().Cylinder(.1, .1, 1.3, silver, (0, .7, 0), 10).Box(.16, .3, .72, silver, (0, 1.9, 0), .06)
            .Ball(.34, "FFCFA3", (.05, 1, 0), 3).Capsule(.27, .6, White, (0, .4, 0), sides: 12);
        foreach (double side in new[] { -.27, 0, .27 }) fork.Cylinder(.05, .07, .7, silver, (0, 2.05, side), 8);
        return fork;
    }
}
