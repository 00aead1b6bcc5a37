namespace Velmora.Game;

/// <summary>Piers over a lagoon, with a lighthouse and a beach.</summary>
internal sealed class WaterCity : CityScenery
{
    public override string Theme => "water";

    public override string Ornaments => "place/tree place/bush";

    public override string Wilderness => "place/tree place/bush";

    public override string People => "people/visitor.1";

    public override (string Large, string Small) Growth => ("water/lighthouse", "place/tree");

    public override void Furnish(Island sight, Gardener plot) => plot.Put("water/lighthouse", 0, 0, 0, sight == CityPlan.Landmark ? 1.6f : 1);

    public override void Surround(Gardener land) => land.Pave("ground/land", 0, 0, 1600, 1600);
}
