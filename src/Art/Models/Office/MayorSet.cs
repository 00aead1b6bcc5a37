/*
 * Builds the mayor's fountain garden, throne and desk, golden key, long car and crest, with the
 * figure and the room colours to match. OfficeRoom registers them through the OfficeSet members.
 * Each method starts from an OfficeSet helper and adds solids at heights taken from that helper.
 */
namespace Velmora.Art;

/// <summary>Marble and gold.</summary>
internal sealed class MayorSet() : OfficeSet("Mayor")
{
    private static readonly Paint Royal = "3552B8", Crimson = "C81E48";

    public override Paint Wallpaper => "8FA8EE";

    public override (Paint Rim, Paint Middle) Rug => (Crimson, Gold);

    public override Figure Character => new(Royal)
    {
        Hair = "E6E2EE", Sleeves = Royal,
        Holds = _ => new Clay().Pipe(default, (.1, .5, 0), .04, Gold).Ring(.11, .04, Gold, (.12, .6, 0), (0, 0, 90), 10),
        Dress = (body, _) => body.Disc(.42, .05, Night, (0, 1.47, 0))
            .Cylinder(.28, .25, .42, Night, (0, 1.48, 0), 12).Ring(.26, .04, Gold, (0, 1.56, 0), default, 12)
            .Ring(.33, .06, Crimson, (0, .66, 0), (35, 0, 0), 14).Box(.08, .07, .28, White, (.29, 1.07, 0), .03),
    };

    public override Clay Garden(Palette p)
    {
        var bed = Bed(White, p.Lawn).Cylinder(.85, .75, .4, White, (0, .56, 0), 14).Disc(.72, .06, p.Glass, (0, .96, 0))
            .Cylinder(.12, .2, .9, Gold, (0, .9, 0), 8).Cylinder(.5, .15, .25, Gold, (0, 1.7, 0), 12)
            .Ball(.28, p.Glass, (0, 2.15, 0), 1, (1, 1.5, 1));
        // A Clay call changes the bed itself, so its result can be dropped here and the same
        // object returned below.
        foreach (double side in Both)
            bed.Cylinder(.4, .28, .45, Gold, (side * 1.55, .56, 0), 8)
                .Ball(.48, p.Leaf, (side * 1.55, 1.35, 0)).Ball(.32, p.LightLeaf, (side * 1.55, 2, 0));
        return bed;
    }

    /// <summary>
    /// The gold slab behind the chair is 1.55 wide against 1.3 and ends at 2.9 against 2.8 (.7 +
    /// 2.1), so it shows as a border round the back. The desk's gold band stands out .05 on each
    /// side.
    /// </summary>
    public override Clay Furniture(Palette p) => Desk("8A4A2A", "6E3620").Add(Chair(Crimson, Gold, 2.1)).Box(4.1, .1, 1.8, Gold, (0, 1.1, 0), .03)
        .Box(1.55, 2.2, .2, Gold, (0, .7, -2.2), .08).Ball(.24, Gold, (0, 3.05, -2.2)).Box(1.3, .05, .9, p.Leaf, (0, 1.37, .1), .01)
        .Cylinder(.06, .24, .3, Gold, (-1.4, 1.37, .1), 8).Ball(.4, p.RoofB, (-1.4, 2, .1))
        .Cylinder(.06, .14, .5, Gold, (1.5, 1.37, 0), 8).Cone(.36, .36, p.Lamp, (1.5, 1.8, 0));

    public override Clay Wall(Palette p) => Frame(Gold, Crimson)
        .Ring(.36, .12, Gold, (-.7, 1.05, .18), Upright, 16).Pipe((-.35, 1.05, .18), (1.1, 1.05, .18), .11, Gold)
        .Box(.18, .42, .2, Gold, (.95, .6, .18), .03).Box(.18, .3, .2, Gold, (.6, .72, .18), .03).Add(Star(.3, White), (0, 2.2, .1));

    /// <summary>
    /// The flag, .45 wide around 1.68, reaches the pole at about 1.9, and both end at 1.7. The
    /// plate at 2.3 sits on the front face, half of the length 4.6.
    /// </summary>
    public override Clay Car(Palette p) => Chassis(p, White, 4.6).Add(Cabin(p, Royal, 2.7, -.4)).Box(4.3, .08, 1.66, Gold, (0, .82, 0), .02)
        .Box(.12, .6, .6, Gold, (2.3, .45, 0), .03).Pipe((1.9, 1, .6), (1.9, 1.7, .6), .03, Gold).Box(.45, .3, .05, Crimson, (1.68, 1.4, .6), .01);

    public override Clay Logo(Palette p)
    {
        // The bar's top is at -.12, so the points of the crown, which start at -.14, are rooted in
        // it.
        var crest = Badge(Gold, Royal).Box(1.1, .36, .3, Gold, (0, -.48, 0), .05);
        foreach (double x in new[] { -.4, 0, .4 }) crest.Cone(.2, .6, Gold, (x, -.14, .04), 4).Ball(.11, Crimson, (x, .48, .1));
        return crest;
    }
}
