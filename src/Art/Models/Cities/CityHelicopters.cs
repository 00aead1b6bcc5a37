/*
 * Registers a flying vehicle for four themes under the helicopter's name. Replace joins a body to
 * a mast and adds the rotor as a separate part, so that it can move apart from the body. Rotors
 * are modelled at their final height around the axis x = z = 0, not around their own middle.
 */
using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>What flies in an event city in place of the helicopter. The pilot sits in the same place, below something that turns.</summary>
internal static class CityHelicopters
{
    /// <summary>
    /// Height at which the mast ends and the rotors are built; both read it, so they move together.
    /// </summary>
    private const double Hub = 2.75;

    public static void Register()
    {
        Replace("space", Saucer, Lamps);
        Replace("sky", Cloud, Wings);
        Replace("asia", Basket, Parasol);
        Replace("water", Boat, Starfish);
    }

    /// <summary>
    /// The mast starts at height 1, hence the length Hub - 1. A new body should reach that height
    /// near x = -.2, or the mast's foot hangs free.
    /// </summary>
    private static void Replace(string theme, Func<Palette, Clay> body, Func<Palette, Clay> rotor) => Catalogue.Replace(theme, "transport/helicopter",
        p => body(p).Cylinder(.08, .12, Hub - 1, p.Dark, (-.2, 1, 0), 8), ("rotor", rotor));

    private static Clay Saucer(Palette p) => new Clay()
        .Dome(1.7, p.RoofB.Shaded(.8), (.2, .95, 0), 0, 180, 18, (1, .29, .66)).Ring(.85, .12, p.Cream, (.55, 1.4, 0), steps: 16)
        .Cylinder(.6, .9, .45, p.Glass, (.2, .1, 0), 12);

    /// <summary>
    /// Ring and spokes share the radius 1.5, which puts the lamps on the ring.
    /// </summary>
    private static Clay Lamps(Palette p) => new Clay().Ball(.3, p.RoofA, (0, Hub, 0)).Ring(1.5, .08, p.Cream, (0, Hub, 0), steps: 16)
        .Around(3, 1.5, (ring, _, x, z) => ring.Pipe((0, Hub, 0), (x, Hub, z), .05, p.Cream, 5).Ball(.22, p.RoofC, (x, Hub, z), 0));

    private static Clay Cloud(Palette p) => new Clay()
        .Add(new Clay().Puffs((0, .5, 0), (-.8, .5, 0), (.8, .45, .1), (.2, .45, .6), (.2, .45, -.6)), .1, 0, 0, scale: 1.3)
        .Cylinder(.85, .7, .5, p.RoofA, (.5, .95, 0), 14);

    /// <summary>
    /// Around supplies the yaw that lays a blade's long axis along its spoke: the second stands at
    /// 120 degrees and gets -120. Blades run from .1 to 2.3.
    /// </summary>
    private static Clay Wings(Palette p) => new Clay().Ball(.26, p.RoofA, (0, Hub, 0))
        .Around(3, 1.2, (rotor, yaw, x, z) => rotor.Ball(1.1, p.RoofC, (x, Hub, z), 1, (1, .08, .34), turn: (0, yaw, 0)));

    private static Clay Basket(Palette p) => new Clay()
        .Cylinder(1.2, .95, 1.3, p.Wood, (.35, 0, 0), 12).Ring(1.2, .12, p.RoofA, (.35, 1.3, 0), steps: 12);

    private static Clay Parasol(Palette p) => new Clay().Cone(1.7, .6, p.RoofA, (0, Hub, 0), 10).Ball(.18, p.RoofC, (0, Hub + .6, 0), 0)
        .Around(5, 1.6, (parasol, _, x, z) => parasol.Ball(.16, p.RoofC, (x, Hub - .1, z), 0));

    /// <summary>
    /// The dome from 90 to 180 is only the lower half, an open bowl; the flattened ball at the same
    /// height closes it as a deck.
    /// </summary>
    private static Clay Boat(Palette p)
    {
        var boat = new Clay().Dome(1, p.RoofA.Shaded(.84), (0, 1.35, 0), 90, 180, 14, (1.9, .85, 1))
            .Ball(.96, p.Cream, (0, 1.35, 0), 1, (1.9, .1, 1));
        foreach (int side in Sides) boat.Capsule(.26, 2, p.RoofC, (0, .3, side * .8), (0, 0, 90), 8);
        return boat;
    }

    /// <summary>
    /// Arms of half-length .9 centred at .9 meet in the middle, under the ball.
    /// </summary>
    private static Clay Starfish(Palette p) => new Clay().Ball(.4, p.RoofC, (0, Hub, 0), 1, (1, .5, 1))
        .Around(5, .9, (star, yaw, x, z) => star.Ball(.9, p.RoofC, (x, Hub, z), 1, (1, .14, .3), turn: (0, yaw, 0)));
}
