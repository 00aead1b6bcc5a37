/*
 * Gives the catalogue its winter look in three ways. Models whose shape can stay are repainted
 * with the Snowy palette; those that need another shape are built anew and entered as name@winter
 * through Add; and three festive things are entered for the factory alone. The builders share the
 * paints Snow and Shade, and Snowman serves both as a winter replacement and as a thing of its
 * own.
 */
namespace Velmora.Art;

/// <summary>The land of factory and park at New Year: snow on the ground and on all that grows, and what people put up for the feast.</summary>
internal static class Winter
{
    private static readonly Paint Snow = new Paint("F6FAFF").Lit("141C2C"), Shade = new Paint("E4EEFC").Lit("141C2C");

    /// <summary>
    /// Must stay below Snow and Shade: static fields are set in the order they are written, and
    /// this one copies both into the palette.
    /// </summary>
    private static readonly Palette Snowy = new() { Theme = "winter", Grass = Shade, Lawn = Snow, Leaf = "6FB59A", LightLeaf = Snow };

    public static void Register()
    {
        foreach (string name in (string[])
            [
                "ground/land", "ground/lawn", "ground/meadow", "ground/grass",
                "place/tree", "place/tree.light", "place/pine", "place/bush", "place/hedge",
                "place/hedge.long", "place/tuft", "place/reeds", "farm/fruit_tree", "farm/fruit_tree.gold", "ground/glade",
            ]) Catalogue.Repaint(name, Snowy);
        Add("place/birch", Birch);
        Add("park/tunnel", static () => ParkGrounds.Tunnel(Snowy));
        Add("farm/scarecrow", static () => Snowman(Snowy));
        // In winter a blossoming tree is replaced by the snowy pine.
        Add("place/blossom", static () => Snowy.Make("place/pine"));
        Add("place/flowers", static () => Drifts(.5));
        foreach (string crop in (string[])["sunflowers", "wheat", "lavender", "cabbages", "pumpkins"]) Add("farm/" + crop, static () => Drifts(.8));

        Catalogue.AddOnly("factory", "place/new_year_tree", DressedTree);
        Catalogue.AddOnly("factory", "place/gifts", Gifts);
        Catalogue.AddOnly("factory", "place/snowman", Snowman);
    }

    /// <summary>
    /// The suffix comes from the palette's theme, so the entries and the palette can't drift apart.
    /// </summary>
    private static void Add(string name, Func<Clay> build) => Catalogue.Add($"{name}@{Snowy.Theme}", build);

    private static Clay Birch() => new Clay()
        .Cylinder(.1, .14, 2, "FFF6EC", default, 7).Cylinder(.125, .13, .1, Snowy.Dark, (0, .6, 0), 7)
        .Cylinder(.12, .125, .08, Snowy.Dark, (0, 1.1, 0), 7)
        .Ball(.6, Shade, (0, 2.2, 0), 1, (1, 1.3, 1)).Ball(.46, Snow, (.28, 1.8, .25), 1, (1, 1.2, 1)).Ball(.4, Snow, (-.25, 2.9, 0), 1, (1, 1.2, 1));

    /// <summary>What lies over a bed.</summary>
    private static Clay Drifts(double reach)
    {
        var drifts = new Clay();
        // Only the places are scaled by reach, not the heaps, so a small reach pushes them
        // together. Heaps alternate between .34 in Shade and .44 in Snow; their middles are almost
        // at ground level, so about half of each shows.
        foreach (var (i, (x, z)) in new[] { (-1.0, -.2), (-.1, .3), (.9, -.1), (.4, -.5) }.Index())
            drifts.Ball(.34 + i % 2 * .1, i % 2 > 0 ? Snow : Shade, (x * reach, .02, z * reach), 1, (1.4, .6, 1));
        return drifts;
    }

    private static Clay DressedTree(Palette p)
    {
        Paint[] balls = [p.RoofA, p.RoofC, p.RoofB, p.Tempering];
        var tree = new Clay().Cylinder(.15, .2, .6, p.Trunk, default, 7);
        foreach (var (i, (radius, height, foot)) in new[] { (1.0, 1.2, .45), (.8, 1.1, 1.2), (.58, 1.0, 1.9) }.Index())
        {
            // The snow starts .46 of the way up, where the green cone has narrowed to .54 of its
            // radius; at .55 the snow lies just outside it. Its tip, at .46 + .56 = 1.02 of the
            // height, covers the green one.
            tree.Cone(radius, height, p.Leaf, (0, foot, 0), 8).Cone(radius * .55, height * .56, Snow, (0, foot + height * .46, 0), 8);
            for (int ball = 0; ball < 7 - i; ball++)
            {
                // The tiers carry 7, 6 and 5 balls, and each tier is turned half a step further
                // than the one below. The .86 keeps the balls at the cone's surface .14 above its
                // foot.
                var (sin, cos) = Math.SinCos(Math.Tau * (ball + i * .5) / (7 - i));
                tree.Ball(.1, balls[(ball + i) % balls.Length], (cos * radius * .86, foot + .14, sin * radius * .86), 0);
            }
        }
        // The second cone is turned over, so the pair makes a jewel pointed at both ends where the
        // top tier ends, at 1.9 + 1 = 2.9.
        return tree.Cone(.2, .34, p.Lamp, (0, 2.86, 0), 5).Cone(.2, .34, p.Lamp, (0, 2.9, 0), 5, (180, 0, 0));
    }

    private static Clay Gifts(Palette p) => new Clay()
        .Add(Gift(p.RoofA, p.Cream, .62), (-.5, 0, .2)).Add(Gift(p.RoofB, p.RoofC, .5), (.3, 0, .45))
        .Add(Gift(p.Tempering, p.Cream, .42), (.35, 0, -.35));

    /// <summary>
    /// Each measure is a share of size. The ribbons must be larger than the box to show: at size .5
    /// they are .515 long and .41 high, against .5 and .4.
    /// </summary>
    private static Clay Gift(Paint paper, Paint ribbon, double size) => new Clay()
        .Box(size, size * .8, size, paper, default, .04).Box(size * 1.03, size * .82, size * .2, ribbon, default, .01)
        .Box(size * .2, size * .82, size * 1.03, ribbon, default, .01)
        .Ball(size * .16, ribbon, (size * .16, size * .88, 0), 1, (1.3, .8, .8))
        .Ball(size * .16, ribbon, (-size * .16, size * .88, 0), 1, (1.3, .8, .8));

    /// <summary>
    /// It looks along positive z. The balls overlap, and the scarf hides the seam below the head.
    /// The snow is the same under any palette; p colours only what it wears.
    /// </summary>
    private static Clay Snowman(Palette p) => new Clay()
        .Ball(.5, Snow, (0, .4, 0)).Ball(.36, Snow, (0, 1.02, 0)).Ball(.27, Snow, (0, 1.5, 0))
        .Cone(.06, .3, p.Oven, (0, 1.5, .25), 6, (90, 0, 0)).Ball(.04, p.Dark, (.1, 1.6, .24), 0).Ball(.04, p.Dark, (-.1, 1.6, .24), 0)
        .Cylinder(.29, .29, .12, p.RoofA, (0, 1.24, 0), 12)
        .Cylinder(.3, .3, .05, p.Dark, (0, 1.7, 0), 12).Cylinder(.19, .2, .28, p.Dark, (0, 1.74, 0), 12)
        .Pipe((.3, 1.1, 0), (.72, 1.4, .1), .03, p.Trunk, 4).Pipe((-.3, 1.1, 0), (-.72, 1.35, .1), .03, p.Trunk, 4);
}
