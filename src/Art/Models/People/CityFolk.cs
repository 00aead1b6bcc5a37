/*
 * Dresses the townspeople for the themes space, sky, asia and water. Replace and ReplaceManager
 * register a function for each theme, and only when that function gets its Palette does Native
 * read p.Theme and choose a costume. A costume is a Figure whose Dress function adds pieces to the
 * shared body, so its measures must fit that body, which looks along positive x. The number given
 * by the caller settles the colours, and in the water city also who is a diver.
 */
namespace Velmora.Art;

/// <summary>The people of the event cities: astronauts, flyers, farmers, sailors and divers.</summary>
internal static class CityFolk
{
    /// <summary>
    /// A theme added here needs its own case in Native, or its people come out as sailors and
    /// divers.
    /// </summary>
    private static readonly string[] Cities = ["space", "sky", "asia", "water"];

    /// <summary>Puts a citizen of each city in the place of one of the factory's people; the number chooses the colours.</summary>
    public static void Replace(string name, int number)
    {
        foreach (string city in Cities) Figure.Replace(city, name, p => Native(p, number));
    }

    /// <summary>Puts a manager of each city in the place of one of the factory's: with a cape and a golden star, and the tool of the trade.</summary>
    public static void ReplaceManager(string name, int number, Func<Palette, Figure> inFactory)
    {
        foreach (string city in Cities)
            Figure.Replace(city, name, p =>
            {
                // The doubled number is always even, so number % 4 is never 1 and no manager
                // becomes a diver.
                var (native, manager) = (Native(p, number * 2), inFactory(p));
                // Only skin and tool come from the factory's manager; clothes and hair stay
                // native. The native Dress runs first and the cape goes over its result, while the
                // manager's own Dress is not used.
                return native with { Skin = manager.Skin, Holds = manager.Holds, Dress = (body, _) => Cape(native.Dress(body, p), p) };
            });
    }

    private static Figure Native(Palette p, int number) => p.Theme switch
    {
        "space" => Astronaut(Accent(p, number)),
        "sky" => Flyer(Accent(p, number + 1)),
        "asia" => Farmer(Accent(p, number + 1)),
        _ => number % 4 == 1 ? Diver() : Sailor(Accent(p, number + 1)),
    };

    private static Clay Cape(Clay body, Palette p) => body
        .Lathe([(.52, .2), (.3, .98)], 10, p.Tempering, default, hollow: true, from: 180, sweep: 180)
        .Disc(.13, .08, p.Lamp, (.33, .76, 0), (0, 0, 90), 5);

    /// <summary>
    /// The remainder wraps round after four colours. The number must not be negative, because in C#
    /// its remainder would be negative too and fall outside the array.
    /// </summary>
    private static Paint Accent(Palette p, int number) => new[] { p.RoofA, p.RoofB, p.RoofC, p.Slicing }[number % 4];

    public static Figure Astronaut(Paint colour) => new("FFFFFF")
    {
        Legs = colour, Sleeves = "FFFFFF",
        Dress = (body, _) => body
            .Ball(.43, new Paint("FFFFFF").Shaded(.92, 1.1), (0, 1.24, 0), 2)
            .Ball(.35, new Paint("37C8F4").Shaded(.9).Lit("0A90D0", .35), (.24, 1.24, 0), 2, (.6, .8, 1))
            .Ball(.07, new Paint("E6FBFF").Lit("FFFFFF", .5), (.42, 1.36, -.13), 0)
            .Ring(.3, .09, colour, (0, .93, 0), steps: 12)
            .Box(.26, .6, .5, colour, (-.36, .5, 0), .08)
            .Box(.08, .2, .28, colour, (.29, .62, 0), .02)
            .Cylinder(.02, .02, .3, "FFFFFF", (-.1, 1.6, .25), 4)
            .Ball(.07, colour, (-.1, 1.92, .25), 0),
    };

    private static Figure Flyer(Paint shirt) => new(shirt)
    {
        Legs = "C98A4C", Hair = "B5673A",
        Dress = (body, _) =>
        {
            foreach (int side in CityKit.Sides)
                for (int i = 0; i < 3; i++)
                    body.Capsule(.11 - .02 * i, .5 - .1 * i, "FFFFFF", (-.2, .86 - .12 * i, side * (.34 + .1 * i)), (side * (57 + 17 * i), 0, 0), 6);
            return People.Goggles(body, "FF6F8E");
        },
    };

    private static Figure Farmer(Paint shirt) => new(shirt)
    {
        Legs = "5B3A40", Hair = "2F2230", Dress = (body, _) => body.Cone(.62, .4, "F2D08A", (0, 1.36, 0), 14),
    };

    private static Figure Sailor(Paint colour) => new("FFFFFF")
    {
        Legs = colour, Hair = "6A4030",
        Dress = (body, _) => body
            .Cylinder(.325, .325, .1, colour, (0, .78, 0), 14).Cylinder(.31, .31, .08, colour, (0, .56, 0), 14)
            .Cylinder(.34, .3, .12, "FFFFFF", (-.02, 1.46, 0), 14).Cylinder(.24, .27, .16, "FFFFFF", (-.02, 1.5, 0), 14),
    };

    /// <summary>
    /// Takes no colour, so all divers look alike but for the glass, which comes from the palette
    /// given to Dress.
    /// </summary>
    private static Figure Diver() => new("FFB629")
    {
        Legs = "3B6A9A", Sleeves = "FFB629",
        Dress = (body, p) => body
            .Ball(.42, new Paint("F2B04A").Shaded(.86, 1.1), (-.03, 1.24, 0), 2)
            .Disc(.25, .16, p.Glass, (.36, 1.24, 0), (0, 0, 90), 16)
            .Ring(.26, .06, "C9802A", (.42, 1.24, 0), (0, 0, 90), 16)
            .Cylinder(.36, .4, .14, "C9802A", (0, .86, 0), 14)
            .Cylinder(.14, .14, .6, "F4523E", (-.4, .5, 0), 10),
    };
}
