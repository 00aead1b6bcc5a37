/*
 * Furnishes the office in a night club theme through the members OfficeSet asks for. Violet and
 * Night make the dark bodies, and the shining Pink and Cyan are set against them, often by turns.
 * Speaker is the shared piece, placed in the garden and on the car; the desk is made here from a
 * box instead of the inherited Desk.
 */
namespace Velmora.Art;

/// <summary>Neon and loudspeakers.</summary>
internal sealed class DjSet() : OfficeSet("Dj")
{
    private static readonly Paint Violet = "8F5CF2", Pink = new Paint("FF5CC8").Shining(.5), Cyan = new Paint("4FE6F5").Shining(.5);

    public override Paint Wallpaper => "9C7CE0";

    public override (Paint Rim, Paint Middle) Rug => ("5B3AA8", "5FE0F0");

    public override Figure Character => new(Violet)
    {
        Skin = "A96C46", Hair = Night, Sleeves = Cyan,
        Dress = (body, _) => body.Ring(.38, .05, White, (0, 1.25, 0), (0, 0, 90), 16).Ball(.16, Pink, (0, 1.2, .33)).Ball(.16, Pink, (0, 1.2, -.33))
            .Box(.1, .12, .44, Cyan, (.28, 1.16, 0), .03).Ball(.1, Gold, (.29, .7, 0)),
    };

    public override Clay Garden(Palette p)
    {
        var floor = Bed(Violet, Night).Pipe((0, .5, -.2), (0, 2, -.2), .06, p.Metal).Ball(.6, p.Metal.Shining(.3), (0, 2.3, -.2));
        // Three columns and two rows, .72 apart with tiles of .66, leave thin gaps. Colours go by
        // i % 2, which gives a chequered floor only because a row has an odd number of tiles; with
        // four in a row they would make stripes.
        for (int i = 0; i < 6; i++) floor.Box(.66, .06, .66, i % 2 == 0 ? Pink : Cyan, (i % 3 * .72 - .72, .56, i / 3 * .72 - .36), .02);
        foreach (double side in Both) floor.Add(Speaker(), side * 1.6, .56, 0);
        return floor;
    }

    public override Clay Furniture(Palette p)
    {
        var desk = new Clay().Box(4, 1.35, 1.7, Violet, default, .12).Add(Chair(Pink, p.Metal, 1.3)).Box(.7, .16, 1.1, p.Metal, (0, 1.35, 0), .04);
        foreach (double side in Both)
            desk.Disc(.68, .12, Night, (side * 1.15, 1.42, 0), default, 20).Disc(.24, .16, side > 0 ? Pink : Cyan, (side * 1.15, 1.42, 0));
        // The strips are centred on z .85, the front face of a desk 1.7 deep, so half their
        // thickness stands out.
        return desk.Box(3.5, .16, .1, Cyan, (0, .85, .85), .03).Box(3.5, .16, .1, Pink, (0, .45, .85), .03);
    }

    public override Clay Wall(Palette p)
    {
        var meter = Frame(Violet, Night);
        // The bars share a foot at .32 and go .4 apart from -1 to 1, which centres the six in the
        // frame.
        foreach (var (i, height) in new[] { .5, 1, 1.4, .8, 1.2, .6 }.Index())
            meter.Box(.3, height, .36, i % 2 == 0 ? Cyan : Pink, (-1 + i * .4, .32, 0), .04);
        return meter;
    }

    /// <summary>
    /// The cabin is let down by .2, and the speaker is added at .8 of its size behind it.
    /// </summary>
    public override Clay Car(Palette p) => Chassis(p, Violet, 3.7).Add(Cabin(p, Night, 1.5, .1), 0, -.2, 0).Box(3.5, .1, 1.7, Cyan, (0, .3, 0), .03)
        .Box(1, .04, .4, Pink, (1.25, 1.04, 0), .01).Add(Speaker(), -1.25, 1, 0, 0, .8);

    public override Clay Logo(Palette p) =>
        Badge(Pink, Night).Ring(.64, .03, Violet, (0, 0, .06), Upright).Disc(.36, .2, Cyan, default, Upright).Ball(.09, White, (0, 0, .1));

    /// <summary>
    /// Makes new clay with each call, standing on its origin. The rings lie at z .45, the front
    /// face of the box, so the speaker looks along z.
    /// </summary>
    private static Clay Speaker() => new Clay().Box(.95, 1.5, .9, Night, default, .08)
        .Ring(.27, .08, Pink, (0, .48, .45), Upright, 14).Ring(.15, .06, Cyan, (0, 1.15, .45), Upright, 12);
}
