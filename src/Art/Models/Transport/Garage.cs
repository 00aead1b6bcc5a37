/*
 * Shapes the garage, the pump and the pile of tyres, and lists them in the Catalogue. Register
 * hands over the builder methods, not finished models, so each takes its colours from the palette
 * it is called with. Every builder starts a Clay of its own, and Tyres borrows its loose wheel
 * from Vehicles.
 */
namespace Velmora.Art;

/// <summary>What keeps the trucks running.</summary>
internal static class Garage
{
    public static void Register()
    {
        Catalogue.Add("transport/garage", House);
        Catalogue.Add("transport/pump", Pump);
        Catalogue.Add("transport/tyres", Tyres);
    }

    /// <summary>Two gates in front, under a round roof.</summary>
    private static Clay House(Palette p)
    {
        var house = new Clay()
            .Box(3.9, .25, 6, p.Cream, default, .08)
            .Box(3.5, 2.3, 5.6, p.Cream.Shaded(.86), (0, .2, 0), .14)
            .Box(3.6, .4, 5.7, p.RoofA, (0, .25, 0), .08)
            .Barrel(5.9, 1.1, 3.9, p.RoofA, (0, 2.6, 0), 90);
        foreach (int side in CityKit.Sides)
        {
            // The RoofB box is smaller than the dark one but thicker, .22 against .16, so the dark
            // shows only as a frame.
            house.Box(.16, 1.9, 2.2, p.Dark, (1.74, .25, side * 1.3), .05).Box(.22, 1.72, 1.94, p.RoofB, (1.74, .25, side * 1.3), .05)
                .Window(1.4, .7, p, (0, 1.2, side * 2.8));
            // Bars at heights .65, 1.07 and 1.49, thicker again than the gate, so that they stand
            // out from it.
            for (int i = 0; i < 3; i++) house.Box(.26, .07, 1.94, p.Cream, (1.74, .65 + i * .42, side * 1.3), .02);
        }
        return house;
    }

    private static Clay Pump(Palette p) => new Clay()
        .Box(.9, .12, 1.3, p.Cream, default, .04)
        .Box(.5, 1.3, .7, p.RoofC, (0, .12, 0), .12)
        .Box(.54, .36, .46, p.Glass, (0, .88, 0), .04)
        .Ball(.22, p.Lamp, (0, 1.6, 0))
        .Pipe((0, 1.1, .36), (0, .4, .56), .05, p.Dark, 6);

    private static Clay Tyres(Palette p)
    {
        var tyres = new Clay();
        for (int i = 0; i < 3; i++) tyres.Ring(.3, .14, "4A3552", (i % 2 * .06, .14 + i * .26, 0), steps: 12);
        return tyres.Add(Vehicles.Wheel(p, .36), (.75, .36, .3));
    }
}
