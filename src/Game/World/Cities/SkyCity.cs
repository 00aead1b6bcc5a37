using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Terraces on clouds, joined by rainbows: a castle, a mill, a balloon's mooring, and airships between them.</summary>
internal sealed class SkyCity : CityScenery
{
    private const string Trees = "place/tree place/tree.light";

    /// <summary>What stands on the clouds far out, and how large it is.</summary>
    private static readonly (string Model, float Size)[] Outposts =
        [("sky/mill", 1.3f), ("sky/balloon", 1.3f), ("sky/pavilion", 1.2f), ("place/tree", 2), ("sky/castle", .9f), ("sky/tower", 1.3f)];

    public override string Theme => "sky";

    public override string Ornaments => $"{Trees} place/tree place/flowers";

    public override string Wilderness => $"{Trees} place/flowers place/bush";

    public override string People => "people/pilot people/pilot.woman";

    public override (string Large, string Small) Growth =>
        ("sky/pavilion sky/balloon sky/mill sky/tower sky/castle", "sky/fountain sky/pennant sky/balloons");

    public override void Furnish(Island sight, Gardener plot)
    {
        plot.Put(Ground("deck", sight.Size - new Vector2(8)), 0, 0);
        if (sight == CityPlan.Landmark) plot.Put("sky/castle", 3, -1, 0, 1.6f);
        else if (sight == CityPlan.Terminus) plot.Put("sky/pond", 3, -6, 0, 1.5f).Put("sky/balloon", 3, -6, 0, 1.5f, up: 4);
        else if (sight == CityPlan.LeftIslet) plot.Put("sky/pavilion", 0, 0, 0, 1.3f);
        else plot.Put("sky/mill", 0, 0, 0, 1.7f);
    }

    public override void Surround(Gardener land)
    {
        land.Put("sky/airship", -62, -34, -45, 1.5f, up: 10).Put("sky/airship.pink", 44, -34, 20, 1.3f, up: 14)
            .Put("sky/airship.blue", -12, 62, 200, 1.3f, up: 10).Put("sky/plane", 72, 72, 150, 1.4f, up: 14);
        foreach (var (i, at) in CityPlan.OpenPlaces(every: 84, room: 44).Where(static at => !CityOrnaments.IsNearGrowth(at, 30)).Index())
        {
            var (model, size) = Outposts[i % Outposts.Length];
            land.Part($"outpost {i}", at.X, at.Y).Put(Ground("island", new Vector2(38)), 0, 0, room: 0).Put(Ground("deck", new Vector2(30)), 0, 0, room: 0)
                .Put(model, -2, -2, 0, size, 8).Scatter(Ornaments, 4, 2.5f, new Patch(-10, -10, 10, 10), 1.1f);
        }
    }

    public override void Finish(SceneObject location) => EventSkyBackground.Build(location, CityEventType.Sky);
}
