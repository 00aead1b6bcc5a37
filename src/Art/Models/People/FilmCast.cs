/*
 * Builds the actors of the advert films and orders the pictures taken of them. One table lists
 * each actor with a picture height, a builder and the moods that are needed, and both Register and
 * RegisterPictures walk through it, so models and pictures get the same names. Most actors are a
 * Bust with a head added at Neck; the grandmother has a shape of her own, and Otis has a second,
 * full figure for carrying.
 */
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>Who plays in the little films of the adverts: large people with a face, down to the chest, since they stand behind a counter.</summary>
internal static class FilmCast
{
    private const string Carrying = "film/otis.carries";

    private static readonly int[] Sides = [-1, 1];
    private static readonly Paint White = new Paint("FFFFFF").Shaded(.88), Skin = "FFCFA3", OtisSkin = "A86E45";
    /// <summary>
    /// Heads are made around their middle, so this is the centre of the head and not its lower
    /// edge. The skull reaches down to about 1.6 and covers the top of the neck.
    /// </summary>
    private static readonly Point Neck = (.05, 2.67, 0);

    /// <summary>How high the pictures of each actor are, and the faces that each can make.</summary>
    private static readonly (string Name, int Height, Func<Palette, Mood, Clay> Make, Mood[] Moods)[] All =
    [
        ("rosa", 640, Rosa, [Mood.Waves, Mood.Gasps]),
        ("grandma", 590, Grandma, [Mood.Waves, Mood.Gasps, Mood.Chews, Mood.Cheers]),
        ("otis", 520, static (p, mood) => Bust(p.RoofB, OtisSkin).Add(OtisHead(p, mood), Neck), [Mood.Waves, Mood.Chews]),
        ("finn", 550, static (p, mood) => Finn().Add(Tutor.Head(p, mood), Neck), [Mood.Waves, Mood.Chews]),
        ("bareheaded", 460, static (_, mood) => Finn().Add(Tutor.BareHead(mood), Neck), [Mood.Waves, Mood.Gasps, Mood.Chews]),
    ];

    public static void Register()
    {
        foreach (var (name, _, make, moods) in All)
        foreach (var mood in moods) Catalogue.AddOnly("factory", NameOf(name, mood), p => make(p, mood));
        Catalogue.AddOnly("factory", Carrying, Carrier);
    }

    public static void RegisterPictures()
    {
        foreach (var (name, height, _, moods) in All)
        foreach (var mood in moods) FilmProps.AddPicture(NameOf(name, mood), 460, height, heading: 40);
        FilmProps.AddPicture(Carrying, 400, 530, heading: 20);
    }

    /// <summary>
    /// Rosa with Mood.Waves becomes film/rosa.waves. The invariant form gives the same name
    /// whatever the language of the computer.
    /// </summary>
    private static string NameOf(string who, Mood mood) => $"film/{who}.{mood}".ToLowerInvariant();

    private static Clay Bust(Paint shirt, Paint skin)
    {
        var bust = new Clay().Capsule(.95, .5, shirt.Shaded(.86), (0, 1.07, 0), sides: 18).Cylinder(.42, .42, .5, skin, (0, 1.72, 0), 14);
        foreach (int side in Sides) bust.Capsule(.27, .75, shirt.Shaded(.86), (.15, 1.07, side * 1.08), (side * -16, 0, 20), 12);
        return bust;
    }

    private static Clay Finn()
    {
        Paint blue = new Paint("45A8F2").Shaded(.88);
        // The apron's band has radius .99 against the chest's .95, so it lies visibly outside the
        // shirt.
        var finn = Bust(White, Skin).Capsule(.99, .1, blue, (0, .75, 0), sides: 18).Box(.3, .75, 1.05, blue, (.84, .95, 0), .14);
        foreach (int side in Sides) finn.Ball(.11, "FFC23A", (.96, 1.62, side * .42), 2);
        return finn;
    }

    private static Clay Rosa(Palette p, Mood mood)
    {
        var head = Face.Of(Skin, "A8502F", mood)
            .Cylinder(1.12, 1, .8, White, (-.12, .5, 0), 30).Ball(1.2, new Paint("FFFFFF").Shaded(.9, 1.06), (-.14, 1.62, 0), 3, (1.08, .66, 1.08));
        foreach (int side in Sides) head.Ball(.36, "A8502F", (-.3, -.5, side * 1.08), 2);
        return Bust(White, Skin).Ring(.62, .2, p.RoofA, (.05, 1.74, 0)).Ball(.24, p.RoofA, (.75, 1.62, 0), 2).Add(head, Neck);
    }

    private static Clay Grandma(Palette p, Mood mood)
    {
        Paint hair = "DCD3E6", gold = "FFC23A";
        var head = Face.Of("F7C9A6", hair, mood).Ball(.62, hair.Shaded(.84), (-.3, 1.35, 0), 3).Ring(.36, .1, p.RoofA, (-.26, .98, 0));
        foreach (int side in Sides) head.Ring(.3, .045, gold, (1.12, .03, side * .4), (0, 0, 90), 26);
        // Her shawl hides the arm that she uses in one film, and keeps still in another.
        return new Clay().Cylinder(.52, 1.3, 1.3, p.Tempering.Shaded(.82), (0, .04, 0), 18)
            .Ring(.55, .2, "FFF3DC", (.05, 1.25, 0)).Add(head.Pipe((1.13, .05, -.12), (1.13, .05, .12), .045, gold), (.05, 2.05, 0));
    }

    private static Clay OtisHead(Palette p, Mood mood)
    {
        Paint hair = "3B2A3F";
        // The cap's dome has radius 1.25, slightly more than the hair's 1.2, so the hair does not
        // come through it.
        var head = Face.Of(OtisSkin, hair, mood)
            .Dome(1.25, p.RoofA, (-.12, .42, 0), 0, 90, 30, (1, .8, 1)).Cylinder(.82, .82, .12, p.RoofA, (.72, .46, 0), 26)
            .Disc(.3, .1, p.RoofC, (1.02, .86, 0), (0, 0, 70), 18);
        foreach (int side in Sides) head.Ball(.25, hair, (1.04, -.3, side * .22), 2, (.6, .55, 1.2), turn: (side * 16, 0, 0));
        return head;
    }

    /// <summary>Otis with both arms up, for whatever has to be carried.</summary>
    private static Clay Carrier(Palette p)
    {
        var otis = new Clay().Capsule(.9, .8, p.RoofB.Shaded(.88), (0, 1.75, 0), sides: 18).Add(OtisHead(p, Mood.Waves), (.05, 3.7, 0));
        // The boots have radius .34 and lie at height .34, so their soles touch zero. The hands
        // reach 5.41, above the top of the cap at 5.12, which keeps a load clear of his head.
        foreach (int side in Sides)
            otis.Capsule(.3, .6, p.Dark, (0, .66, side * .42), sides: 12).Capsule(.34, .26, "B5673A", (.16, .34, side * .44), (0, 0, 90), 12)
                .Pipe((0, 2.3, side * .8), (0, 4.9, side * 1.6), .25, p.RoofB, 12).Ball(.27, p.RoofB, (0, 2.3, side * .8), 2)
                .Ball(.36, OtisSkin, (0, 5.05, side * 1.62), 2);
        return otis;
    }
}
