/*
 * Replaces the crane's trolley and rail in the listed themes. Register walks the table once: the
 * theme's own flyer becomes the trolley, and Dots, coloured by the palette it is given, becomes
 * the rail.
 */
using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>In an event city no rail runs from machine to machine: something that flies carries the goods, along a dotted line.</summary>
internal static class CityCarriers
{
    /// <summary>
    /// A new theme needs just one row here, since Register derives both replacements from it.
    /// </summary>
    private static readonly (string Theme, Func<Palette, Clay> Build)[] All =
        [("space", Drone), ("sky", Balloon), ("asia", Lantern), ("water", Gull)];

    public static void Register()
    {
        foreach (var (theme, build) in All)
        {
            Catalogue.ReplaceHanging(theme, "production/crane.trolley", build);
            Catalogue.Replace(theme, "production/crane.rail", Dots);
        }
    }

    private static Clay Dots(Palette p)
    {
        var dots = new Clay();
        // Seven flat dots run backwards from x = -1.2 to -5.7, .75 apart.
        for (int i = 0; i < 7; i++) dots.Cylinder(.13, .13, .03, p.Kerb.Even, (-1.2 - i * .75, 0, 0), 8);
        return dots;
    }

    private static Clay Drone(Palette p) => new Clay()
        .Dome(.56, p.RoofA.Shaded(.8), default, 0, 180, 14, (1, .32, 1)).Dome(.28, p.Glass, (0, .12, 0), sides: 10);

    private static Clay Balloon(Palette p) => new Clay().Cone(.12, .2, p.RoofB, (0, -.1, 0), 6).Ball(.42, p.RoofB, (0, .5, 0), 2, (1, 1.15, 1));

    /// <summary>
    /// The base disc spans -.14 to -.06 and so closes the shade's lower edge at -.1.
    /// </summary>
    private static Clay Lantern(Palette p) => new Clay()
        .Lathe([(.2, -.1), (.36, .4), (.32, .66), (.12, .8)], 8, new Paint("FFD98A").Lit("FF9A00", .4), default)
        .Cylinder(.22, .22, .08, p.RoofA, (0, -.14, 0), 8);

    private static Clay Gull(Palette p)
    {
        var white = new Paint("FFFFFF").Shaded(.92, 1.08);
        var gull = new Clay().Ball(.24, white, default, 1, (1.8, .9, 1))
            .Ball(.17, white, (.4, .16, 0)).Cone(.07, .24, p.RoofC, (.64, .02, 0), 5, (0, 0, -90));
        // The side's sign in both position and turn makes the wings mirror images.
        foreach (int side in Sides) gull.Ball(.42, white, (0, .18, side * .5), 1, (.5, .14, 1), turn: (side * -20, 0, 0));
        return gull;
    }
}
