/*
 * Gives each of the four event cities its own capsule pit by handing Stores.ReplacePit a builder
 * that takes the palette. Each builder starts from the shared disc of Bottom and lays its rim
 * around it.
 */
using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>The rims in which the capsules of the event cities wait: a crater, a cloud, a tub and a lifebuoy.</summary>
internal static class CityPits
{
    public static void Register()
    {
        Stores.ReplacePit("space", static p => Bottom(p.Dark)
            .Lathe([(2.7, 0), (2.3, .62), (2, .62), (1.95, .4)], 11, p.Plaza.Shaded(.7), default, hollow: true)
            .Around(4, 2.2, (crater, _, x, z) => crater.Ball(.2, p.Lamp, (x, .72, z), 0)));
        Stores.ReplacePit("sky",
            static p => Bottom(p.Road).Around(12, 2.25, (cloud, _, x, z) => cloud.Ball(.52, SkyMachines.White, (x, .42, z), smooth: true)));
        Stores.ReplacePit("asia", static p => Bottom(p.Trunk).Lathe([(2.15, 0), (2.3, .66), (2, .66), (1.95, .4)], 16, p.Wood, default, hollow: true)
            .Ring(2.25, .08, p.RoofA, (0, .34, 0), steps: 16));
        // Radius 0 keeps the eight arcs on one centre, so only yaw tells them apart: multiples of
        // 90 take RoofA, those between are white.
        Stores.ReplacePit("water", static p => Bottom(p.Road)
            .Around(8, 0, (buoy, yaw, _, _) => buoy.Ring(2.2, .36, yaw % 90 == 0 ? p.RoofA : "FFFFFF", (0, .38, 0), (0, yaw, 0), 3, 45)));
    }

    /// <summary>
    /// The lathed rims end at radius 1.95 and height .4, inside this disc, so no gap opens between
    /// them.
    /// </summary>
    private static Clay Bottom(Paint paint) => new Clay().Cylinder(2, 2, .56, paint, default, 16);
}
