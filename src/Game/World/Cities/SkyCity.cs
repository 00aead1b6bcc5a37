/*
 * Supplies the models of the sky city, which CityTown.Build and its helpers ask for while they
 * build the location. Furnish fills the sights of the plan, the inherited Settle fills the far
 * islands from Outposts in turns, and Surround hangs aircraft between them.
 */
using System.Numerics;

namespace Velmora.Game;

/// <summary>Terraces on clouds, joined by rainbows: a castle, a mill, a balloon's mooring, and airships between them.</summary>
internal sealed class SkyCity() : FloatingCity(CityEventType.Sky)
{
    private const string Trees = "place/tree place/tree.light";

    public override string Theme => "sky";

    /// <summary>
    /// CityWorks puts the first four names on the feet of the machines, so their order matters.
    /// </summary>
    public override string Ornaments => $"{Trees} place/tree place/bush";

    public override string Wilderness => $"{Trees} place/flowers place/bush";

    public override string People => "people/pilot people/pilot.woman";

    public override (string Large, string Small) Growth =>
        ("sky/pavilion sky/balloon sky/mill sky/tower sky/castle", "sky/fountain sky/pennant sky/balloons");

    protected override (string Model, float Size)[] Outposts =>
    [
        ("sky/mill", 1.3f), ("sky/balloon", 1.3f), ("sky/pavilion", 1.1f), ("place/tree", 2), ("sky/castle", .9f), ("sky/tower", 1.3f),
        ("sky/fountain", 2),
    ];

    public override void Furnish(Island sight, Gardener plot)
    {
        // Laid before the building that stands on it; 8 less in each direction leaves a rim of 4
        // all round.
        plot.Put(Ground("deck", sight.Size - new Vector2(8)), 0, 0);
        if (sight == CityPlan.Landmark) plot.Put("sky/castle", 2, 1, 0, 1.5f);
        else if (sight == CityPlan.Terminus) plot.Put("sky/pond", 3, -6, 0, 1.5f).Put("sky/balloon", 3, -6, 0, 1.5f, up: 4);
        else if (sight == CityPlan.LeftIslet) plot.Put("sky/pavilion", 0, 0, 0, 1.3f);
        else plot.Put("sky/mill", 0, 0, 0, 1.7f);
    }

    public override void Surround(Gardener land)
    {
        // Settles the outposts; without this call only the aircraft would surround the city.
        base.Surround(land);
        // The second number of these vectors is the height, and the third is the northward place
        // that Put takes second.
        Hover(land, "sky/airship", new(-60, 4, -4), -45, 1.6f);
        Hover(land, "sky/airship.pink", new(22, 6, -62), 20, 1.2f);
        Hover(land, "sky/airship.blue", new(-12, 6, 62), 200, 1.2f);
        Hover(land, "sky/plane", new(-52, 14, -44), 150, 1.5f);
    }
}
