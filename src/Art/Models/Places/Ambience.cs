/*
 * Registers the control tower, the sprinkler, four hanging shop signs and a glint. The tower and
 * the sprinkler are a fixed base plus named parts, each with a point and a builder of its own. A
 * part is drawn where it sits in the finished model, not around zero, so its point and the numbers
 * in its builder have to be moved together. The signs share one plate, onto which Berry, Donut,
 * Flower or Cup puts an emblem; the front of the plate is at x .14, and emblems are placed from
 * there forward.
 */
using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>Things with a part that never rests: a control tower, signs on roofs, and what waters the beds.</summary>
internal static class Ambience
{
    public static void Register()
    {
        Catalogue.Add("place/control_tower", ControlTower, new Part("radar", (0, 4.5, 0), Radar));
        // The gear's point (.62, 1.5, 0) is also the centre of the discs in Gear, and the
        // carriage's 1.5 is the height of the spindle's rod.
        Catalogue.Add("farm/sprinkler", Spindle, new Part("carriage", (0, 1.5, 0), Carriage), new Part("gear", (.62, 1.5, 0), Gear));
        // Colours and emblems are functions because they need a palette, which is not known until
        // the model is built. "cup" gives home/shop_sign.cup on a plate in p.Tempering. The white
        // disc is .28 thick against .2, so it stands out .04 on both faces, and the lift of .98
        // equals the plate's radius, which brings its lower edge to zero.
        foreach (var (name, colour, emblem) in new (string, Func<Palette, Paint>, Func<Clay, Palette, Clay>)[]
                 {
                     ("berry", p => p.Slicing, Berry), ("donut", p => p.RoofB, Donut), ("flower", p => p.RoofA, Flower),
                     ("cup", p => p.Tempering, Cup),
                 })
            Catalogue.AddHanging("home/shop_sign." + name, p => new Clay().Add(emblem(new Clay()
                .Disc(.98, .2, colour(p).Shining(.15), default, ToFront, 22)
                .Disc(.78, .28, new Paint("FFFFFF").Even.Shining(.25), default, ToFront, 20), p), (0, .98, 0)));
        Catalogue.AddHanging("effect/glint", _ => Glint());
    }

    /// <summary>Turns a flat disc to look forward.</summary>
    private static readonly Point ToFront = (0, 0, 90);

    /// <summary>
    /// The two red bands follow the taper of the shaft. At height 1 the shaft has radius of about
    /// .61 and the band .63, so the band stays just outside; a slimmer band would vanish into the
    /// shaft.
    /// </summary>
    private static Clay ControlTower(Palette p) => new Clay()
        .Cylinder(1.05, 1.15, .3, p.Cream, default, 16).Cylinder(.5, .66, 2.3, new Paint("FFF6E6").Shaded(.86), (0, .3, 0), 12)
        .Cylinder(.61, .63, .34, p.RoofA, (0, 1, 0), 12).Cylinder(.57, .59, .34, p.RoofA, (0, 1.7, 0), 12)
        .Cylinder(1.05, .7, .24, p.Cream, (0, 2.5, 0), 12).Cylinder(1.02, .86, .72, p.Glass.Shaded(.85, 1.1), (0, 2.74, 0), 8)
        .Cylinder(1.2, 1.2, .18, p.RoofA, (0, 3.46, 0), 12).Cone(1.1, .4, p.RoofA.Shaded(.9), (0, 3.62, 0), 12)
        .Cylinder(.08, .1, .6, p.Dark, (0, 3.9, 0), 8).Box(.55, .95, .16, p.RoofB, (0, .3, .62), .05);

    /// <summary>
    /// Dish, rod and tip are shaped upright around zero and then tilted by -62 degrees together,
    /// which keeps the rod in the middle of the dish. The outline runs out along the underside and
    /// back along the inside.
    /// </summary>
    private static Clay Radar(Palette p) => new Clay().Ball(.16, p.Dark, (0, 4.5, 0))
        .Add(new Clay().Lathe([(0, -.1), (.56, -.02), (.92, .34), (.86, .34), (.5, .08), (0, 0)], 16, p.Cream, default, hollow: true)
            .Pipe((0, 0, 0), (0, .6, 0), .05, p.Metal, 5).Ball(.13, p.RoofC, (0, .64, 0)), (.1, 4.8, 0), (0, 0, -62));

    /// <summary>A screw between two posts, on which a carriage rides forward and back.</summary>
    private static Clay Spindle(Palette p)
    {
        // A disc 5.2 thick is really a rod. Turned to lie along x it reaches from -2.6 to 2.6, the
        // middles of the two posts.
        var spindle = new Clay().Disc(.08, 5.2, p.Metal, (0, 1.5, 0), (0, 0, 90), 8);
        foreach (int end in Sides)
            spindle.Box(.22, 1.75, .22, p.RoofB, (end * 2.6, 0, 0), .05).Box(.5, .14, .7, p.Dark, (end * 2.6, 0, 0), .04)
                .Ball(.17, p.RoofC, (end * 2.6, 1.8, 0));
        return spindle;
    }

    private static Clay Carriage(Palette p)
    {
        // The thin rod turned along z reaches 1.9 to each side, so the outermost nozzles at 1.8
        // still hang from it.
        var carriage = new Clay().Box(.8, .56, .66, p.RoofA, (0, 1.2, 0), .12).Cylinder(.3, .34, .5, p.RoofB, (0, 1.74, 0), 12)
            .Cylinder(.36, .36, .1, p.Cream, (0, 2.2, 0), 12).Disc(.06, 3.8, p.Metal, (0, 1.35, 0), (90, 0, 0), 6);
        foreach (double z in new[] { -1.8, -1.1, 1.1, 1.8 }) carriage.Cone(.15, .22, p.RoofC, (0, 1.12, z), 8);
        return carriage;
    }

    private static Clay Gear(Palette p)
    {
        var gear = new Clay().Disc(.5, .2, p.RoofC, (.62, 1.5, 0), ToFront, 18).Disc(.22, .28, p.Cream, (.62, 1.5, 0), ToFront, 12);
        // Around gives places on a flat circle; using x as height stands that circle upright. A
        // box grows upwards from its y, so 1.39 is the centre 1.5 less half the tooth's .22. The
        // negative angle turns each tooth to follow the rim.
        return gear.Around(9, .54, (wheel, angle, x, z) => wheel.Box(.2, .22, .2, p.RoofC, (.62, 1.39 + x, z), .03, (-angle, 0, 0)));
    }

    private static Clay Berry(Clay sign, Palette p) => sign.Add(TradePosts.Berry(p), .16, -.5, 0, 0, .62);

    /// <summary>
    /// The icing has the dough's radius but a thinner tube and lies .08 further forward, so the
    /// dough still shows around it.
    /// </summary>
    private static Clay Donut(Clay sign, Palette p) =>
        sign.Ring(.34, .18, "E8A24A", (.14, 0, 0), ToFront, 18).Ring(.34, .15, "FF7FB0", (.22, 0, 0), ToFront, 18);

    private static Clay Flower(Clay sign, Palette p)
    {
        for (int i = 0; i < 6; i++)
        {
            // Petals stand 60 degrees apart on a circle of radius .33; for i at 1 that is y .29
            // and z .17. The yellow centre sits .08 further forward and so stays in view.
            var (sin, cos) = Math.SinCos(i * Math.PI / 3);
            sign.Ball(.21, "FF7FB0", (.18, sin * .33, cos * .33));
        }
        return sign.Ball(.22, p.RoofC, (.26, 0, 0));
    }

    /// <summary>
    /// The cup is moved to z -.08, which leaves room for the handle at .32. The drink ends at .26
    /// and the rim at .22, so the filling shows above the edge.
    /// </summary>
    private static Clay Cup(Clay sign, Palette p) => sign.Cylinder(.36, .26, .5, p.RoofA, (.2, -.28, -.08), 14)
        .Cylinder(.31, .31, .06, "7A4630", (.2, .2, -.08), 14)
        .Ring(.15, .055, p.RoofA, (.2, -.02, .32), ToFront, 12);

    /// <summary>Looks the same inside out.</summary>
    private static Clay Glint()
    {
        var gold = new Paint("FFF3B0").Even.Lit("FFE98A", .8);
        var glint = new Clay().Ball(.16, gold, default);
        // The six turns point the cones up, down and to the four sides, one for each direction of
        // the axes.
        foreach (var turn in new Point[] { default, (0, 0, 90), (0, 0, 180), (0, 0, 270), (90, 0, 0), (-90, 0, 0) })
            glint.Add(new Clay().Cone(.12, .6, gold, default, 4), default, turn);
        return glint;
    }
}
