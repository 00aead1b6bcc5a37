/*
 * Builds small street furniture, such as lamps, kegs and a market stall, and enters it in the
 * Catalogue. Smoke can also be called directly by other models, with a place and a scale.
 */
namespace Velmora.Art;

/// <summary>Small things that stand around everywhere.</summary>
internal static class Props
{
    public static void Register()
    {
        Catalogue.Add("place/lamp", p => new Clay()
            .Cylinder(.07, .1, 2.1, p.Dark, default, 7)
            .Ball(.26, new Paint("FFE9A0").Lit("886600"), (0, 2.25, 0)));
        Catalogue.Add("place/fountain", Fountain);
        Catalogue.Add("place/keg", p => Keg(p, p.Syrup));
        Catalogue.Add("place/keg.blue", p => Keg(p, p.RoofB));
        Catalogue.Add("place/keg.gold", p => Keg(p, p.RoofC));
        Catalogue.Add("place/stall", Stall);
        Catalogue.Add("place/smoke", _ => Smoke());
    }

    /// <summary>
    /// The puffs are first made around an origin at their foot, then added to a second Clay,
    /// because Add is what applies the place and the scale to all three at once.
    /// </summary>
    public static Clay Smoke(double x = 0, double y = 0, double z = 0, double scale = 1) => new Clay().Add(new Clay()
        .Ball(.34, "FFFFFF", (0, .34, 0))
        .Ball(.46, "FFFFFF", (.3, .89, -.1))
        .Ball(.34, "FFFFFF", (.66, 1.44, -.16)), x, y, z, 0, scale);

    private static Clay Fountain(Palette p)
    {
        var water = new Paint("5CD0FF").Lit("0A4A66");
        // Basin and bowl are not hollow. Each water disc ends a little above its rim, .56 over .5
        // and 1.94 over 1.9, or it would be hidden.
        return new Clay()
            .Cylinder(2.3, 2.4, .5, p.Cream, default, 24)
            .Cylinder(1.95, 1.95, .1, water, (0, .46, 0), 24)
            .Cylinder(.3, .5, 1.2, p.Cream, (0, .5, 0), 12)
            .Cylinder(1, .5, .3, p.Cream, (0, 1.6, 0), 16)
            .Cylinder(.82, .82, .1, water, (0, 1.84, 0), 16)
            .Ball(.36, "DDF8FF", (0, 2.2, 0));
    }

    private static Clay Keg(Palette p, Paint colour) => new Clay()
        .Cylinder(.36, .36, .9, colour, default, 12)
        .Cylinder(.39, .39, .12, p.Cream, (0, .22, 0), 12)
        .Cylinder(.39, .39, .12, p.Cream, (0, .6, 0), 12);

    private static Clay Stall(Palette p)
    {
        var stall = new Clay().Box(2.6, .9, 1.5, p.Wood, default, .08).Box(2.8, .16, 1.7, p.Cream, (0, .9, 0), .05);
        foreach (int x in CityKit.Sides)
            foreach (int z in CityKit.Sides) stall.Cylinder(.06, .06, 1.4, p.Cream, (x * 1.2, 1, z * .65), 6);
        // Six strips of .48, set from -1.2 to 1.2, cover the counter and its posts. The even count
        // leaves the two ends in different colours.
        for (int i = 0; i < 6; i++) stall.Box(.48, .18, 2, i % 2 > 0 ? p.Cream : "F4577F", (-1.2 + i * .48, 2.3, 0), .04, (9, 0, 0));
        // The counter's top is at 1.06, so berries of radius .2 at 1.2 sink in slightly instead of
        // floating.
        for (int i = 0; i < 5; i++) stall.Ball(.2, p.Berry, (-.9 + i * .44, 1.2, .5));
        return stall;
    }
}
