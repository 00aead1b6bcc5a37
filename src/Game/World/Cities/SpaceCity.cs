/*
 * Supplies the models of the space city and fills the emptiness around it. CityTown.Build and its
 * helpers read the lists of names and call Furnish for each sight, while the inherited Settle
 * draws on Outposts in turns. Surround adds the planet, a floor of stars far below, and hovering
 * saucers.
 */
using System.Numerics;

namespace Velmora.Game;

/// <summary>Rocks that float among the stars, joined by lit ways: a rocket, dishes, a station, and a ringed planet between them.</summary>
internal sealed class SpaceCity() : FloatingCity(CityEventType.Space)
{
    private const string Crystals = "space/crystal space/crystal.pink space/crystal.gold";

    /// <summary>The side of one sheet of stars, and how far below the city they lie.</summary>
    private const float Stars = 200, StarsBelow = 40;

    public override string Theme => "space";

    /// <summary>
    /// CityWorks takes the first four names for the feet of the machines: the three crystals and
    /// the beacon. The crater, being fifth, gets none.
    /// </summary>
    public override string Ornaments => $"{Crystals} space/beacon space/crater";

    public override string Wilderness => $"{Crystals} space/crater";

    public override string People => "people/astronaut people/astronaut.orange";

    public override (string Large, string Small) Growth =>
        ("space/greenhouse space/station space/telescope space/rocket space/dish", "space/solar_panel space/flag space/robot");

    protected override (string Model, float Size)[] Outposts =>
    [
        ("space/station", 1.3f), ("space/dish", 1.6f), ("space/greenhouse", 1), ("space/crystal.pink", 3.2f), ("space/rocket", 1),
        ("space/telescope", 1.1f), ("space/solar_panel", 2),
    ];

    public override void Furnish(Island sight, Gardener plot)
    {
        // The landmark and the terminus get a deck of fixed size; the other sights keep their bare
        // rock. The last branch serves whichever sight is not named before it.
        if (sight == CityPlan.Landmark) plot.Put(Ground("deck", new(48)), 0, 0).Put("space/rocket", 0, 2, 17, 1.7f);
        else if (sight == CityPlan.Terminus) plot.Put(Ground("deck", new(42)), 0, 0).Put("space/station", 3, -6, 0, 1.6f);
        else if (sight == CityPlan.LeftIslet) plot.Put("space/greenhouse", -3, -4, 0, 1.1f).Put("space/greenhouse", 8, 7, 30, .6f);
        else plot.Put("space/dish", -4, 3, 0, 1.9f).Put("space/dish", 8, -5, 70, 1.1f).Put("space/crater", 7, 9, 0, 1.1f);
    }

    public override void Surround(Gardener land)
    {
        base.Surround(land);
        land.Put("space/planet", -71, -2, 0, 1.2f, up: -10);
        // Sheets are put by their middles, hence the half side added to each corner. The last one
        // may reach past the edge, so that no gap stays: from -300 to 250 they would start at
        // -300, -100 and 100, and end at 300.
        for (float east = CityPlan.Seen.West; east < CityPlan.Seen.East; east += Stars)
            for (float north = CityPlan.Seen.South; north < CityPlan.Seen.North; north += Stars)
                land.Put(Ground("stars", new Vector2(Stars)), east + Stars / 2, north + Stars / 2, room: 0, up: -StarsBelow);
        Hover(land, "space/saucer", new(-56, 14, -38), 0, 1.4f);
        Hover(land, "space/saucer.pink", new(22, 10, -62), 0, 1.3f);
        Hover(land, "space/saucer.teal", new(-14, 10, 62), 0, 1.5f);
    }
}
