/*
 * Makes the machine managers by crossing four trades with three faces, twelve figures in all. For
 * each face, Register wraps the trade's builder in a function that puts skin, hair and bun on the
 * result, then hands that function to both Figure and CityFolk under one key. Cook, Mechanic,
 * Confectioner and Chemist supply only the clothes, the headgear and the tool in the hand, with
 * many colours taken from the palette.
 */
namespace Velmora.Art;

/// <summary>The managers of the machines: each kind of machine has those who know its trade, a different one on every line.</summary>
internal static class Trades
{
    /// <summary>
    /// The position in this list is the number at the end of the key and the one given to
    /// ReplaceManager. One more row adds one more person to each of the four trades.
    /// </summary>
    private static readonly (Paint Skin, Paint Hair, bool Bun)[] Faces =
        [("FFCFA3", "4A2F3C", true), ("8A5A3C", "2F2230", false), ("F0B183", "E8843A", true)];

    public static void Register()
    {
        foreach (var (i, (skin, hair, bun)) in Faces.Index())
        {
            void Add(string trade, Func<Palette, Figure> who)
            {
                // The face is applied after the trade's builder has run, so a skin, hair or bun
                // set inside Cook or the others would be overwritten. With i at 1, "cook" becomes
                // people/cook.1 with the second face.
                Figure Person(Palette p) => who(p) with { Skin = skin, Hair = hair, Bun = bun };
                Figure.Add($"people/{trade}.{i}", Person);
                CityFolk.ReplaceManager($"people/{trade}.{i}", i, Person);
            }
            Add("cook", Cook);
            Add("mechanic", Mechanic);
            Add("confectioner", Confectioner);
            Add("chemist", Chemist);
        }
    }

    /// <summary>
    /// The spoon's bowl is a ball squeezed to .6 in depth and stretched to 1.3 in height. It
    /// reaches down to .44 - .13 = .31 while the handle ends at .38, so the two overlap.
    /// </summary>
    private static Figure Cook(Palette p) => new("FFFFFF")
    {
        Sleeves = "FFFFFF",
        Holds = _ => new Clay().Cylinder(.03, .03, .44, p.Wood, (0, -.06, 0), 6).Ball(.1, p.Wood, (0, .44, 0), 1, (.6, 1.3, 1)),
        Dress = (body, _) => body.Ring(.24, .08, "F4523E", (.02, .95, 0), steps: 12).Box(.08, .2, .12, "F4523E", (.3, .74, 0), .02)
            .Cylinder(.3, .27, .24, "FFFFFF", (-.04, 1.4, 0), 14).Ball(.36, new Paint("FFFFFF").Shaded(.9, 1.1), (-.06, 1.72, 0), 1, (1, .62, 1)),
    };

    /// <summary>
    /// The cap's peak is a flat cylinder pushed forward to x .27. It reaches .53 where the dome
    /// ends at .32, so .21 of it sticks out over the face.
    /// </summary>
    private static Figure Mechanic(Palette p) => new("D9C2F2")
    {
        Sleeves = "D9C2F2", Legs = "2E7FE0",
        Holds = _ => new Clay().Box(.07, .42, .1, p.Metal, (0, -.08, 0), .02).Ring(.1, .045, p.Metal, (0, .42, 0), (0, 0, 90), 10, 270),
        Dress = (body, _) => body.Capsule(.315, .12, "2E7FE0", (0, .48, 0)).Box(.1, .34, .36, "2E7FE0", (.27, .54, 0), .04)
            .Dome(.35, "2E9BF0", (-.03, 1.27, 0), sides: 12).Cylinder(.24, .26, .05, "2E9BF0", (.27, 1.28, 0), 12),
    };

    /// <summary>
    /// The sweet is three discs on one centre. They shrink from .2 to .12 to .06 in radius while
    /// growing from .09 to .12 to .15 in thickness, so each inner one stands .015 proud on both
    /// faces and shows as a ring.
    /// </summary>
    private static Figure Confectioner(Palette p) => new("FF9DB6")
    {
        Sleeves = "FF9DB6",
        Holds = _ => new Clay().Cylinder(.025, .025, .5, "FFFFFF", (0, -.1, 0), 6).Disc(.2, .09, p.RoofA, (0, .54, 0), (0, 0, 90), 14)
            .Disc(.12, .12, "FFFFFF", (0, .54, 0), (0, 0, 90), 12).Disc(.06, .15, p.RoofA, (0, .54, 0), (0, 0, 90), 8),
        Dress = (body, _) => body.Box(.12, .56, .42, "FFF3DC", (.26, .36, 0), .05)
            .Ball(.42, p.Tempering, (-.08, 1.53, .04), 2, (1, .58, 1), turn: (10, 0, 0)).Ball(.07, p.Tempering, (-.08, 1.8, .08), 0),
    };

    /// <summary>
    /// The flask narrows to radius .05 at height .26, exactly where the glass neck of the same
    /// radius begins. Change both together.
    /// </summary>
    private static Figure Chemist(Palette p) => new("FFFFFF")
    {
        Sleeves = "FFFFFF",
        Holds = _ => new Clay().Cylinder(.05, .17, .26, new Paint("8BEA5A").Lit("2F8A1B", .4), (0, 0, 0), 10)
            .Cylinder(.05, .05, .14, p.Glass, (0, .26, 0), 8),
        Dress = (body, _) => body.Box(.06, .42, .14, "2E9BF0", (.28, .5, 0), .02)
            .Ring(.3, .05, p.Dark, (0, 1.34, 0), steps: 14)
            .Disc(.12, .1, p.Glass, (.28, 1.36, -.12), (0, 0, 90), 10).Disc(.12, .1, p.Glass, (.28, 1.36, .12), (0, 0, 90), 10),
    };
}
