/*
 * Assembles one large model of a town on a tapering island. Build makes the ground and the ring
 * road, sets out the Town table on it and hands the result to Wreath, which adds the planting to
 * the same clay and returns it. Heights are measured from Top, so the surface, the town and the
 * plants move together.
 */
namespace Velmora.Art;

/// <summary>The whole game on a floating island: the picture of the loading screen.</summary>
internal static class Island
{
    public static void Register() => Catalogue.Add("stage/island", Build);

    /// <summary>
    /// Y counts from the island's top and depends on what lies underneath: .16 is the level of the
    /// paved floor, .08 is for vehicles on the road, whose places lie about 8.1 from the middle.
    /// The box at .8 rests on the two beside it.
    /// </summary>
    private static readonly (string Model, double X, double Y, double Z, double Yaw, double Scale)[] Town =
    [
        ("production/tank", -3.9, .1, -2.9, 0, 1.02), ("production/tank", -.3, .1, -4.5, 0, .9),
        ("production/oven", -2, .16, 1.6, 0, .98), ("production/slicer", 1.9, .16, 3, 0, .92), ("production/temperer", 3.1, .16, -1.3, 0, .96),
        ("transport/truck.full", 4.4, .08, 6.8, 32, 1.02), ("transport/truck.blue.full", -7.9, .08, 1.6, -80, 1),
        ("transport/truck.teal.full", 7.9, .08, -1.6, 78, 1), ("transport/loader.full", -1.6, .08, 7.9, -11, 1.06),
        ("people/cheerer", -.2, .16, 5.1, -50, 1.05), ("people/worker", -4.6, .16, 3.2, -50, 1.15),
        ("people/worker.teal", 4.7, .16, 2.9, -50, 1.15), ("people/worker.violet", 5.4, .16, -.6, -50, 1.1),
        ("produce/box.fine", -2.2, .16, 4.9, 11, 1), ("produce/box.fine", -3.4, .16, 4.6, -6, 1), ("produce/box.fine", -2.8, .8, 4.8, 6, .92),
        ("produce/box.fine", 4.6, .16, 1.2, 0, .95), ("place/lamp", -5.8, .1, 1.4, 0, 1.05), ("place/lamp", 1.4, .1, 5.8, 0, 1.05),
    ];

    private static Clay Build(Palette p)
    {
        const double Top = 6.6;
        var road = new Curve(Curve.Round(0, 0, 8.1), closed: true);
        // Each layer starts a little above the underside of the one over it (the first ends at Top
        // - .9, the second begins at Top - .8), so no gap opens. The lowest ends at Top - 6.6,
        // which is 0; a changed Top lifts the island off the ground.
        var island = new Clay()
            .Plate(Curve.Round(0, 0, 10.7, 48, .02, 1), Top, .9, p.Grass.Shaded(.9), .3)
            .Plate(Curve.Round(0, 0, 10.4, 48, .03, 2), Top - .8, 1.7, p.Soil.Shaded(.78), .3)
            .Plate(Curve.Round(0, 0, 8.4, 44, .06, 3), Top - 2.3, 1.7, p.Furrow, .4)
            .Plate(Curve.Round(0, 0, 5.6, 40, .08, 4), Top - 3.8, 1.7, p.Soil, .5)
            .Plate(Curve.Round(0, 0, 2.8, 36, .08, 5), Top - 5.2, 1.4, p.Furrow, .4)
            .Plate(Curve.Round(0, 0, 6.5), Top + .12, .2, p.Kerb.Even, .04).Plate(Curve.Round(0, 0, 6.2), Top + .16, .2, p.Floor.Even, .03)
            .Ribbon(road, 2.75, Top + .02, p.Kerb).Ribbon(road, 1.75, Top + .05, p.Road);
        // The dashes end at Top + .07, just .02 above the road, enough to show without standing
        // out.
        foreach (var (x, z, yaw) in road.Middles(1.8)) island.Box(.95, .03, .2, p.Dash.Even, (x, Top + .04, z), 0, (0, yaw, 0));
        foreach (var thing in Town) island.Add(p.Make(thing.Model), thing.X, Top + thing.Y, thing.Z, thing.Yaw, thing.Scale);
        return Wreath(island, p, Top);
    }

    /// <summary>Bushes and trees around the rim, thinner where they would hide the town.</summary>
    private static Clay Wreath(Clay island, Palette p, double top)
    {
        for (int i = 0; i < 26; i++)
        {
            var (sin, cos) = Math.SinCos(i * Math.Tau / 26);
            // Places 0, 1, 13 and 14, at the two ends of the x axis, stay empty. Where x and z are
            // both large, the side nearer the viewer, only even places are kept: 2, 4 and 6. In
            // all 18 of the 26 are planted.
            if (i % 13 >= 2 && (sin + cos < .72 || i % 2 == 0))
                island.Add(p.Make(i % 5 == 2 ? "place/tree" : "field/Base_Tree.ripe"), cos * 9.75, top + .02, sin * 9.75, i * -14, .93);
        }
        return island;
    }
}
