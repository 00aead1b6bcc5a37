using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A city with nothing below it: small islands drift all around, and a sky follows the camera.</summary>
internal abstract class FloatingCity(CityEventType city) : CityScenery
{
    private static readonly Vector2 OutpostSize = new(38, 38), OutpostDeck = new(28, 28);

    private static readonly AnimatorPlan Hovering = new AnimatorPlan()
        .State("hover", new Clip("hover", 5).With(Ease.InOut).Y(0, 1.6, 0), loops: true);

    /// <summary>What stands on the islands far out, in turns, and how large it is.</summary>
    protected abstract (string Model, float Size)[] Outposts { get; }

    public override void Surround(Gardener land)
    {
        foreach (var (i, at) in CityPlan.OpenPlaces(every: 76, room: 36).Where(static at => !CityOrnaments.IsNearGrowth(at, 26)).Index())
            Settle(land.Part($"outpost {i}", at.X, at.Y), i);
    }

    public override void Settle(Gardener plot, int turn)
    {
        var (model, size) = Outposts[turn % Outposts.Length];
        plot.Put(Ground("island", OutpostSize), 0, 0, room: 0).Put(Ground("deck", OutpostDeck), 0, 0, room: 0)
            .Put(model, -2, -2, 0, size, 8).Scatter($"{Ornaments} {People}", 7, 2.2f, new Patch(-11, -11, 11, 11), 1.2f);
    }

    public override void Finish(SceneObject location) => EventSkyBackground.Build(location, city);

    /// <summary>Something that rises and sinks a little in the air.</summary>
    protected static void Hover(Gardener land, string model, Vector3 at, float yaw, float scale) => land.Part("flyer", at.X, at.Z).Home(place =>
    {
        place.Pose.LocalPosition = at;
        place.Pose.LocalAngles = new Vector3(0, yaw, 0);
        place.Pose.LocalScale = new Vector3(scale);
        var flyer = new SceneObject(model, place);
        flyer.Add(new ModelView { Model = model, Use = ModelUse.Travelling, ThrowsShadow = false });
        flyer.Add(new Animator { Plan = Hovering });
    });
}
