/*
 * Furnishes the office in a painter's theme through the members OfficeSet asks for. The Colours
 * array ties them together: furniture, car and logo loop over it, one blob or pot to a colour,
 * while the figure and the garden pick entries by number. Shapes are placed by formula from the
 * index, so a longer array spreads further along the desk, the car and the palette.
 */
namespace Velmora.Art;

/// <summary>Paint on everything.</summary>
internal sealed class ArtistSet() : OfficeSet("Artist")
{
    /// <summary>
    /// Entries 0 to 2 are used by number, so keep at least three; a new order recolours the figure
    /// and the flowers.
    /// </summary>
    private static readonly Paint[] Colours = ["F4577F", "FFC03A", "45A8F2", "5FD04A"];

    public override Paint Wallpaper => "C6F0DC";

    public override (Paint Rim, Paint Middle) Rug => ("38C7B8", "FFB3C6");

    public override Figure Character => new(White)
    {
        Hair = "E0702E", Bun = true, Skirt = true, Sleeves = White,
        Holds = p => new Clay().Pipe(default, (.16, .55, 0), .035, p.Wood).Ball(.08, Colours[2], (.18, .6, 0)),
        Dress = (body, _) => body.Ball(.38, Colours[0], (0, 1.53, .08), 1, (1, .35, 1)).Ring(.24, .07, Colours[2], (0, .94, 0), default, 12)
            .Ball(.08, Colours[1], (.28, .66, .1)).Ball(.07, Colours[0], (.33, .46, -.14)),
    };

    public override Clay Garden(Palette p)
    {
        var bed = Bed(Colours[2], p.Soil);
        for (int i = 0; i < 4; i++)
        {
            // Stems stand at -1.5, -.5, .5 and 1.5, with tops at 1.6 and 2.1 by turns. The
            // blossoms alternate between the first two colours, beginning with Colours[1].
            double x = -1.5 + i, top = 1.6 + i % 2 * .5;
            bed.Pipe((x, .5, 0), (x, top, 0), .07, p.Leaf).Ball(.26, p.LightLeaf, (x + .2, .9, .1), 0)
                .Disc(.5, .12, Colours[(i + 1) % 2], (x, top, .1), (55, 0, 0), 9).Ball(.22, "8A4A2A", (x, top + .04, .16));
        }
        return bed;
    }

    public override Clay Furniture(Palette p)
    {
        var desk = Desk(White, p.Wood).Add(Chair(Colours[0], p.Wood, 1.2))
            .Box(1.4, 1.2, .12, White, (-1, 1.6, -.1), .03)
            .Disc(.36, .18, Colours[2], (-1.1, 2.15, -.1), Upright).Ball(.17, Colours[1], (-.6, 2.5, -.05))
            .Pipe((-1.5, 1.37, -.1), (-1, 3.1, -.2), .06, p.Wood).Pipe((-.5, 1.37, -.1), (-1, 3.1, -.2), .06, p.Wood);
        // Pots go .43 apart, from .3 to 1.59, and every second one stands .45 further back, so
        // that they make a zigzag.
        foreach (var (i, colour) in Colours.Index()) desk.Cylinder(.2, .18, .36, colour, (.3 + i * .43, 1.37, .3 - i % 2 * .45), 10);
        return desk;
    }

    /// <summary>
    /// The two hills overlap, so they lie at different depths, .12 and .1; on one plane their faces
    /// would flicker.
    /// </summary>
    public override Clay Wall(Palette p) => Frame(p.RoofC, "7CC6F8")
        .Disc(.5, .12, new Paint("5FB838").Even, (-.6, .75, .12), Upright, 20).Disc(.62, .12, new Paint("8ED053").Even, (.4, .82, .1), Upright, 20)
        .Disc(.24, .12, new Paint("FFE27A").Even, (.85, 1.55, .12), Upright, 20);

    public override Clay Car(Palette p)
    {
        var car = Chassis(p, "38C7B8", 3).Dome(.9, p.Glass, (-.15, .95, 0), stretch: (1.15, .95, .82))
            .Dome(.94, Colours[0], (-.15, .95, 0), 0, 45, stretch: (1.15, .95, .82));
        // A disc 1.64 thick goes right through the car, so that one shape shows as a spot on both
        // sides.
        foreach (var (i, colour) in Colours.Index()) car.Disc(.17, 1.64, colour, (-1.05 + i * .68, .78, 0), Upright, 8);
        return car;
    }

    public override Clay Logo(Palette p)
    {
        var palette = new Clay().Disc(1, .16, "E9B27C", default, Upright, 20)
            .Pipe((-.5, -.95, .2), (.95, .1, .2), .06, p.Dark).Ball(.13, p.RoofA, (1, .14, .2));
        // Angles of .9, 1.75, 2.6 and 3.45 radians keep the blobs to the top and left, clear of
        // most of the brush that crosses the lower right.
        foreach (var (i, colour) in Colours.Index()) palette.Ball(.24, colour, (Math.Cos(.9 + i * .85) * .6, Math.Sin(.9 + i * .85) * .6, .06));
        return palette;
    }
}
