namespace Velmora.Game;

/// <summary>Terraces by a river, with a pagoda and a market street.</summary>
internal sealed class AsiaCity : CityScenery
{
    public override string Theme => "asia";

    public override string Ornaments => "place/tree place/bush";

    public override string Wilderness => "place/tree place/bush";

    public override string People => "people/visitor.1";

    public override (string Large, string Small) Growth => ("asia/pagoda", "place/tree");

    public override void Furnish(Island sight, Gardener plot) => plot.Put("asia/pagoda", 0, 0, 0, sight == CityPlan.Landmark ? 1.6f : 1);

    public override void Surround(Gardener land) => land.Pave("ground/land", 0, 0, 1600, 1600);
}
