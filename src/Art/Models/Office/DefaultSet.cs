/*
 * Furnishes the office plainly, for a slot with nothing chosen, through the same members as the
 * themed sets. It keeps no paints of its own and leans on the inherited Bed, Desk, Chair, Chassis,
 * Cabin and Badge.
 */
namespace Velmora.Art;

/// <summary>What stands in a slot while nothing is equipped.</summary>
internal sealed class DefaultSet() : OfficeSet("Default")
{
    public override Paint Wallpaper => "FFE3B8";

    public override (Paint Rim, Paint Middle) Rug => ("B9A9C4", "E2D8E8");

    public override Figure Character => new("5B3A66")
    {
        Hair = "6A4030", Sleeves = "5B3A66", Dress = (body, _) => body.Box(.08, .4, .2, "F0507F", (.29, .5, 0), .02),
    };

    public override Clay Garden(Palette p) =>
        Bed(p.Cream, p.Soil).Add(p.Make("place/tuft"), -1.1, .56, 0).Add(p.Make("place/tuft"), 1.2, .56, .1, 70);

    public override Clay Furniture(Palette p) =>
        Desk("C97A4A", "B5673A").Add(Chair("A898B8", p.Dark, 1.3)).Box(.7, .12, .9, White, (-.9, 1.37, 0), .02, (0, 15, 0));

    /// <summary>
    /// The coloured strip starts at 1.1 and ends at 1.5, level with the sheet's top, and is thicker
    /// so that it stands out.
    /// </summary>
    public override Clay Wall(Palette p) => new Clay().Box(1.2, 1.5, .1, White, default, .03).Box(1.2, .4, .14, p.RoofA, (0, 1.1, 0), .03);

    public override Clay Car(Palette p) => Chassis(p, "B9B4C9", 2.8).Add(Cabin(p, "B9B4C9", 1.6, -.25));

    /// <summary>
    /// The badge is finished first and then added to empty clay at .65, which shrinks its two bars
    /// along with it.
    /// </summary>
    public override Clay Logo(Palette p) => new Clay().Add(Badge(p.Wood, White)
        .Box(.12, .7, .2, p.Dark, default, .02).Box(.5, .12, .2, p.Dark, (.2, -.06, 0), .02), default, default, .65);
}
