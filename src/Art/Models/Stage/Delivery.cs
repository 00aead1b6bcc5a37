/*
 * Registers three colourings of one clay case, each closed and open and each with a picture, plus
 * a scene of a truck among such cases. Cases is the one list of names that both registrations
 * walk, so a model and the picture that looks it up by name stay in step. Case builds a box from a
 * Look, and Arrival reuses it, closed, at several sizes.
 */
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>The three cases of the special delivery, and the truck that brings them.</summary>
internal static class Delivery
{
    private const string Scene = "stage/delivery";

    private static readonly Look Free = new("free", "27BFAE", "5FE0CC", "FFF3DC"), Bonus = new("bonus", "8F5CF2", "B58BFF", "FFC83E"),
        Royal = new("royal", "F0507F", "FF86A6", "FFC83E");

    private static IEnumerable<(string Name, Look Look, bool IsOpen)> Cases =>
        from look in new[] { Free, Bonus, Royal }
        from isOpen in new[] { false, true }
        select ($"delivery/case.{look.Name}{(isOpen ? ".open" : "")}", look, isOpen);

    public static void Register()
    {
        foreach (var (name, look, isOpen) in Cases) Catalogue.AddOnly("factory", name, p => new Clay().Add(Case(p, look, isOpen), 0, 0, 0, 23));
        Catalogue.AddOnly("factory", Scene, Arrival);
    }

    public static void RegisterPictures()
    {
        foreach (var (name, _, _) in Cases)
            Sprites.Add(new Sprite(name, new(256, 256), new ModelPicture(name) { Pitch = 24, Light = "stage/bright" }));
        Sprites.Add(new Sprite(Scene, new(980, 410), new ModelPicture(Scene) { Pitch = 16, Light = "stage/bright", Width = 1000, Height = 418 }));
        IconTable.Add("delivery/meadow",
            new Drawing(new DrawnShape("M0 36Q496-30 992 36V216Q992 170 946 170H46Q0 170 0 216z", "A5DB66")) { Size = new(992, 216) });
    }

    private static Clay Case(Palette p, Look look, bool isOpen = false)
    {
        // Built forward of its own origin, from z -.05 to 2.45, so that the turn in the last step
        // swings it about its rear edge. The shift by -1.2 then centres it over the body.
        var lid = new Clay().Box(3.3, .8, 2.5, look.Lid, (0, 0, 1.2), .24);
        // While closed, the clasp spans the seam at 1.62, from 1.1 to 1.96. Open, it and its ball
        // drop by .5, so it ends at 1.46, below the rim.
        var body = new Clay()
            .Box(3.1, 1.6, 2.3, look.Body, (0, .05, 0), .18)
            .Box(3.26, .32, 2.46, look.Lid, default, .1)
            .Box(.86, .86, .2, look.Strap, (0, isOpen ? .6 : 1.1, 1.26), .09)
            .Ball(.25, "F0306A", (0, isOpen ? 1.03 : 1.53, 1.38), 1);
        foreach (double x in (double[])[-1, 1])
        {
            lid.Box(.42, .88, 2.58, look.Strap, (x, -.02, 1.2), .16);
            body.Box(.42, 1.62, 2.54, look.Strap, (x, 0, 0), .08);
        }
        if (isOpen) body.Box(2.7, .06, 1.9, p.Dark, (0, 1.62, 0), 0);
        return body.Add(lid, (0, 1.62, -1.2), (isOpen ? -36 : 0, 0, 0));
    }

    private static Clay Arrival(Palette p)
    {
        // A closed lid ends at 2.42, so the bonus case at scale .6 reaches 1.2 + 1.45 = 2.65, and
        // the free one set at 2.64 rests on it. Changing a scale means changing the height above
        // it.
        var truck = new Clay().Add(p.Make("transport/truck.blue")).Add(Case(p, Bonus), -.7, 1.2, 0, 0, .6).Add(Case(p, Free), -.7, 2.64, 0, 11, .42);
        return new Clay()
            .Stand(truck, 0, 0, 17, 1.35)
            .Stand(Case(p, Royal), -4.7, 1, 63, .62)
            .Stand(Case(p, Free), -4.6, 1, 46, .44, 1.5)
            .Stand(Case(p, Bonus), 4.7, 1, 23, .6)
            .Stand(p.Make("place/tree.light"), -6, -2.4, 0, 1.1)
            .Stand(p.Make("place/tree"), 5.9, -2.6, 0, 1.15);
    }

    private sealed record Look(string Name, Paint Body, Paint Lid, Paint Strap);
}
