/*
 * Builds the small models of the water city and registers them by name. Register hands over a
 * function for each name, and the two sailboats share one builder that takes the colour of the
 * hull. The farm is put together from models that are registered elsewhere, so their names must be
 * known when it is built. The rest are made here from simple solids.
 */
using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>The small things of the water city: what swims, floats and lies on its beaches.</summary>
internal static class WaterLife
{
    private static readonly Paint Foam = new Paint("B8F6F4").Even;

    public static void Register()
    {
        Catalogue.AddOnly("water", "water/waves", _ => Waves());
        Catalogue.AddOnly("water", "water/farm", Farm);
        Catalogue.AddOnly("water", "water/sailboat", p => Sailboat(p, p.RoofA));
        Catalogue.AddOnly("water", "water/sailboat.blue", p => Sailboat(p, p.RoofB));
        Catalogue.AddOnly("water", "water/dolphin", _ => Dolphin());
        Catalogue.AddOnly("water", "water/starfish", p => Starfish(p.RoofA));
        Catalogue.AddOnly("water", "water/sandcastle", Sandcastle);
    }

    /// <summary>Streaks that lie level on the screen.</summary>
    private static Clay Waves()
    {
        var waves = new Clay();
        // The third number is half a streak's extent along x and z, so .5 runs from (-.5, .5) to
        // (.5, -.5).
        foreach (var (x, z, length) in new[] { (0, 0, .5), (.9, .3, .32), (-.2, 1.2, .24) })
            waves.Plank((x - length, .03, z + length), (x + length, .03, z - length), .11, Foam);
        return waves;
    }

    /// <summary>Corals with berries, grown in a floating ring.</summary>
    private static Clay Farm(Palette p)
    {
        // The float brings a disc of radius 2.4. The last bush, i = 7, stands at .66 * 2.65 = 1.75
        // and so stays well inside it.
        var farm = p.Make("water/float");
        for (int i = 0; i < 8; i++)
        {
            var (sin, cos) = Math.SinCos(i * 2.4);
            farm.Add(p.Make("field/Base_Tree.ripe"), cos * .66 * Math.Sqrt(i), .08, sin * .66 * Math.Sqrt(i), i * 137, .74);
        }
        return farm;
    }

    /// <summary>
    /// The mast stands at x = .25, and the sails stop .1 short of it on either side, at .15 and
    /// .35.
    /// </summary>
    private static Clay Sailboat(Palette p, Paint colour) => new Clay()
        .Hull(-1.3, 1.7, .62, .42, colour.Shaded(.8), .7).Box(1.6, .06, .8, p.Wood, (-.15, .4, 0), .02)
        .Cylinder(.05, .06, 2.9, p.Trunk, (.25, .4, 0), 6)
        .Extrude([(-1.3, 0), (.15, 0), (.15, 2.4)], .03, 0, new Paint("FFFFFF").Shaded(.94).Shining(.3), (0, .8, 0))
        .Extrude([(.35, 0), (1.45, 0), (.35, 2)], .03, 0, p.RoofC.Shaded(.94).Shining(.3), (0, .7, 0));

    /// <summary>In the midst of a leap.</summary>
    private static Clay Dolphin()
    {
        Paint skin = "7FB6F5";
        var dolphin = new Clay().Dome(.42, skin.Shaded(.84), default, 0, 180, 12, (2.6, 1, .9)).Capsule(.12, .3, skin, (1.15, -.08, 0), (0, 0, 90), 6)
            .Extrude([(-.35, .3), (.2, .3), (-.4, .8)], .04, .02, skin, default).Ball(.4, skin, (-1.15, 0, 0), 1, (.6, .2, 1.3));
        foreach (int side in Sides) dolphin.Ball(.06, "3A2A4C", (.75, .12, side * .26), 0);
        // The dolphin is built level and tilted here as a whole. The foam belongs to the outer
        // Clay and stays flat beneath the tail.
        return new Clay().Cylinder(.8, .8, .04, Foam, (-.8, 0, 0), 14).Add(dolphin, (0, .75, 0), (0, 0, 32));
    }

    /// <summary>
    /// An arm is a ball stretched along x, and yaw turns it to point outwards. As its half length
    /// of .26 exceeds the distance of .22, the arms meet in the middle.
    /// </summary>
    private static Clay Starfish(Paint colour) =>
        new Clay().Around(5, .22, (c, yaw, x, z) => c.Ball(.26, colour, (x, .06, z), 0, (1, .36, .45), turn: (0, yaw, 0)));

    /// <summary>
    /// With a start of 45 degrees and a distance of .66, the four towers stand at about .47 in x
    /// and z, right on the corners of the block, whose half width is .45.
    /// </summary>
    private static Clay Sandcastle(Palette p) => new Clay()
        .Box(.9, .5, .9, p.Soil, default, .06).Cylinder(.2, .26, .95, p.Soil, default, 8)
        .Around(4, .66, (c, _, x, z) => c.Cylinder(.16, .22, .66, p.Soil, (x, 0, z), 7), 45)
        .Cylinder(.02, .02, .5, p.Cream, (0, .95, 0), 4).Extrude([(0, 0), (.36, .12), (0, .24)], .02, 0, p.RoofA, (0, 1.2, 0), (0, 45, 0));
}
