/*
 * Builds six costumed figures and puts each one in the catalogue under people/investor plus its
 * look. Register creates the figures and passes on each one's Whole member; the builders set
 * colours and give a Dress function that receives the body, adds clothes and headgear to it and
 * returns it. Valentine and Kimono also fill the hand, through Roses and Fan. Valentine, Astronaut
 * and Captain get tie and collar from Suited, while the other three place their gold piece
 * themselves, so a change to Suited does not reach them.
 */
using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>The investor dresses for the place and the season; the tie is always golden.</summary>
internal static class Investors
{
    /// <summary>
    /// In the builders' initialisers "Hair = Hair" has the figure's member on the left and this
    /// field on the right. Kimono sets a darker colour of its own, so changing this field leaves
    /// that figure as it is.
    /// </summary>
    private static readonly Paint Gold = "FFC03A", Hair = "6A4030";

    public static void Register()
    {
        // The array is filled before the loop starts, so all six figures exist before the first is
        // added. The first word becomes the end of the key: "winter" gives people/investor.winter.
        foreach (var (look, who) in new (string, Figure)[]
        {
            ("winter", Winter()), ("valentine", Valentine()), ("space", Astronaut()), ("sky", Aviator()), ("asia", Kimono()), ("water", Captain()),
        })
            Catalogue.Add($"people/investor.{look}", who.Whole);
    }

    /// <summary>
    /// The tie sits at x .34, .05 further forward than the one from Suited.
    /// </summary>
    private static Figure Winter() => new("D8334A")
    {
        Sleeves = "D8334A", Legs = "4A3A5A", Hair = Hair,
        Dress = (body, _) => body.Cone(.5, .6, "D8334A", (0, .26, 0), 14).Ring(.43, .09, "FFFFFF", (0, .3, 0), steps: 16)
            .Ring(.27, .11, "FFFFFF", (0, .96, 0), steps: 14).Box(.07, .3, .16, Gold, (.34, .56, 0), .02)
            .Cylinder(.3, .33, .3, "8A5A3C", (-.03, 1.42, 0), 14).Ring(.33, .1, "FFFFFF", (-.02, 1.42, 0), steps: 16)
            .Ball(.13, "FFFFFF", (-.03, 1.8, 0)),
    };

    /// <summary>
    /// The hat band has radius .255 against .25 at the top of the crown, so it stays just outside
    /// the crown and remains visible.
    /// </summary>
    private static Figure Valentine() => new("FF7FA8")
    {
        Sleeves = "FF7FA8", Legs = "C2386A", Hair = Hair, Holds = _ => Roses(),
        Dress = (body, _) => Suited(body, "FFFFFF").Cylinder(.25, .23, .34, "C2386A", (-.03, 1.44, 0), 12)
            .Cylinder(.4, .4, .05, "C2386A", (-.03, 1.43, 0), 12).Cylinder(.255, .255, .09, "FFFFFF", (-.03, 1.48, 0), 12),
    };

    /// <summary>
    /// The half turn about x points the cone downwards, with its wide end under the flowers. Around
    /// sets five flowers in a circle of radius .11, and a sixth fills the middle .06 higher.
    /// </summary>
    private static Clay Roses()
    {
        var roses = new Clay().Cone(.17, .4, "FFFFFF", (0, -.06, 0), 10, (180, 0, 0));
        return roses.Around(5, .11, (c, _, x, z) => c.Ball(.1, "F4304F", (x, .36, z), 0)).Ball(.11, "FF5A7A", (0, .42, 0), 0);
    }

    /// <summary>
    /// Forward is +x, so the pack goes to x -.38. The helmet's top is at 1.24 + .46 = 1.70 and the
    /// hat starts at 1.68, sinking in by .02 so that no gap shows.
    /// </summary>
    private static Figure Astronaut() => new("FFFFFF")
    {
        Sleeves = "FFFFFF", Legs = "FFFFFF", Hair = Hair,
        Dress = (body, p) => Suited(body, "3B4A7A").Ring(.31, .1, Gold, (0, .95, 0), steps: 16)
            .Dome(.46, new Paint("FFFFFF").Shaded(.92, 1.1), (-.04, 1.24, 0), 0, 96, 16, turn: (0, 0, 90))
            .Ring(.45, .06, Gold, (0, 1.24, 0), (0, 0, 90), 20)
            .Box(.28, .62, .54, Gold, (-.38, .48, 0), .08)
            .Cylinder(.2, .19, .3, "3B2A4F", (-.08, 1.68, 0), 12).Cylinder(.32, .32, .05, "3B2A4F", (-.08, 1.68, 0), 12),
    };

    /// <summary>
    /// The scarf end covers z .04 to .20 and the tie z -.16 to -.04, so they hang side by side
    /// without touching. The lenses take their glass from the palette that Dress receives.
    /// </summary>
    private static Figure Aviator() => new("9A5B34")
    {
        Sleeves = "9A5B34", Legs = "5A4030", Hair = Hair,
        Dress = (body, p) => body.Ring(.26, .11, "FFFFFF", (0, .95, 0), steps: 14).Box(.08, .46, .16, "FFFFFF", (.3, .42, .12), .03)
            .Box(.07, .2, .12, Gold, (.31, .66, -.1), .02).Dome(.36, "7A4528", (-.04, 1.25, 0), sides: 14)
            .Ring(.33, .04, Gold, (-.01, 1.4, 0), steps: 16)
            .Disc(.12, .1, p.Glass, (.26, 1.42, -.13), (0, 0, 80), 12).Disc(.12, .1, p.Glass, (.26, 1.42, .13), (0, 0, 80), 12),
    };

    /// <summary>
    /// Each white collar band starts .2 to one side and ends .06 past the middle, which makes the
    /// two cross on the chest.
    /// </summary>
    private static Figure Kimono() => new("31458F")
    {
        Sleeves = "31458F", Skirt = true, Hair = "2F2230", Bun = true, Holds = _ => Fan(),
        Dress = (body, _) => body.Cylinder(.37, .37, .24, Gold, (0, .58, 0), 14).Box(.1, .3, .34, "D8334A", (-.36, .56, 0), .05)
            .Pipe((.24, .96, -.2), (.36, .62, .06), .05, "FFFFFF", 6).Pipe((.24, .96, .2), (.36, .62, -.06), .05, "FFFFFF", 6)
            .Ball(.07, "FF9DB6", (.34, .36, .14), 0).Ball(.07, "FF9DB6", (.4, .3, -.12), 0).Ball(.07, "FF9DB6", (.22, .32, .34), 0),
    };

    private static Clay Fan()
    {
        var fan = new Clay();
        // Five blades turn to -44, -22, 0, 22 and 44 degrees, even on both sides of upright;
        // another count needs another starting angle. Odd blades are white, so the outer two and
        // the middle one are red.
        for (int i = 0; i < 5; i++)
            fan.Extrude([(-.015, 0), (.015, 0), (.07, .42), (-.07, .42)], .02, 0, i % 2 > 0 ? "FFFFFF" : "E8344A", default, (0, 90, -44 + i * 22));
        return fan;
    }

    private static Figure Captain() => new("FFFFFF")
    {
        Sleeves = "FFFFFF", Legs = "2F5FA8", Hair = Hair,
        Dress = (body, _) => Suited(body, "2F5FA8").Box(.3, .06, .2, Gold, (0, .94, -.3), .02).Box(.3, .06, .2, Gold, (0, .94, .3), .02)
            .Cylinder(.4, .32, .2, "FFFFFF", (-.03, 1.46, 0), 16).Cylinder(.33, .33, .08, "2F5FA8", (-.02, 1.4, 0), 16)
            .Cylinder(.24, .26, .04, "2F2230", (.2, 1.38, 0), 12).Ball(.07, Gold, (.33, 1.5, 0), 1),
    };

    /// <summary>The golden tie on a collar.</summary>
    private static Clay Suited(Clay body, Paint collar) =>
        body.Box(.06, .4, .14, Gold, (.29, .52, 0), .02).Box(.08, .1, .28, collar, (.24, .88, 0), .03);
}
