using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Rocks that float among the stars, joined by lit ways: a rocket, dishes, a station, and a ringed planet behind them.</summary>
internal sealed class SpaceCity : CityScenery
{
    private const string Crystals = "space/crystal space/crystal.pink space/crystal.gold";

    /// <summary>What stands on the rocks far out, and how large it is.</summary>
    private static readonly (string Model, float Size)[] Outposts =
        [("space/station", 1.3f), ("space/dish", 1.6f), ("space/greenhouse", 1.1f), ("space/crystal.pink", 3), ("space/rocket", 1), ("space/dish", 1.2f)];

    public override string Theme => "space";

    public override string Ornaments => $"{Crystals} space/crater space/beacon";

    public override string Wilderness => $"{Crystals} space/crater";

    public override string People => "people/astronaut people/astronaut.orange";

    public override (string Large, string Small) Growth =>
        ("space/greenhouse space/station space/dish space/rocket space/telescope", "space/solar_panel space/flag space/robot");

    public override void Furnish(Island sight, Gardener plot)
    {
        if (sight == CityPlan.Landmark) plot.Put(Ground("deck", new(48)), 0, 0).Put("space/rocket", 2, 0, 17, 1.9f);
        else if (sight == CityPlan.Terminus) plot.Put(Ground("deck", new(42)), 0, 0).Put("space/station", 3, -6, 0, 1.6f);
        else if (sight == CityPlan.LeftIslet) plot.Put("space/greenhouse", -3, -4, 0, 1.1f).Put("space/greenhouse", 8, 7, 30, .6f);
        else plot.Put("space/dish", -4, 3, 0, 1.9f).Put("space/dish", 8, -5, 70, 1.1f).Put("space/crater", 7, 9, 0, 1.1f);
    }

    public override void Surround(Gardener land)
    {
        land.Put("space/planet", -122, -62, 0, 2, up: -90)
            .Put("space/saucer", -62, -30, 0, 1.3f, up: 12).Put("space/saucer.pink", 44, -34, 0, 1.3f, up: 16)
            .Put("space/saucer.teal", -12, 62, 0, 1.4f, up: 12);
        foreach (var (i, at) in CityPlan.OpenPlaces(every: 84, room: 44).Where(static at => !CityOrnaments.IsNearGrowth(at, 30)).Index())
        {
            var (model, size) = Outposts[i % Outposts.Length];
            land.Part($"outpost {i}", at.X, at.Y).Put(Ground("island", new Vector2(38)), 0, 0, room: 0).Put(model, -2, -2, 0, size, 9)
                .Scatter(Ornaments, 6, 2.5f, new Patch(-12, -12, 12, 12), 1.2f);
        }
    }

    public override void Finish(SceneObject location) => EventSkyBackground.Build(location, CityEventType.Space);
}
