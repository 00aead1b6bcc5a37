using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class CapsuleStorageView
{
    /// <summary>Radians from one capsule to the next, which lays them out like the seeds of a sunflower, and how far apart.</summary>
    private const float GoldenAngle = 2.4f, Spread = 1.16f;

    /// <summary>The middle of the pit, seen from that of the bay.</summary>
    private static readonly Vector3 Middle = new(0, 0, -7.5f);

    /// <summary>The heap from the ground up: how many capsules make a layer, where they lie, and how high the wall is lifted for them.</summary>
    private static readonly (int Count, float Height, float Wall)[] Layers = [(20, 1.6f, .15f), (13, 2.7f, .9f), (7, 3.8f, 1.6f)];

    private static readonly CranePlan Crane =
        new(Stop: new(0, 0, 5.1f), Heading: -90, Rest: 9, MoveSeconds: .14f, Load: "produce/capsule", LoadHeight: 2.7f);

    /// <summary>Makes the bay that a place is the middle of: the pit in its south, the loader's stop in its north.</summary>
    public static void Build(SceneObject bay)
    {
        var wall = new SceneObject("wall", bay);
        wall.Pose.LocalPosition = Middle with { Y = Layers[0].Wall };
        wall.Add(new ModelView { Model = "production/pit.wall", Use = ModelUse.Travelling, ThrowsShadow = false });
        bay.Add(new CapsuleStorageView
        {
            _item = [.. Layers.SelectMany(layer => Enumerable.Range(0, layer.Count).Select(i => Holder(bay, i, layer.Height)))],
            _craneMoving = CraneBase.Build<CapsuleCrane>(bay, Crane),
            AudioSource = bay.Add(new CityAudioSource()),
            _storageWalls = wall.Pose,
            _wallsPositions =
                [.. Layers.Select(static (layer, i) => (Layers.Take(i + 1).Sum(static below => below.Count), Middle with { Y = layer.Wall }))],
        });
    }

    private static SceneObject Holder(SceneObject bay, int number, float height)
    {
        var (sin, cos) = MathF.SinCos(number * GoldenAngle + height);
        float radius = Spread * MathF.Sqrt(number + .3f);
        var holder = new SceneObject("capsule", bay);
        holder.Pose.LocalPosition = Middle + new Vector3(cos * radius, height, sin * radius);
        holder.Pose.LocalAngles = new(0, number % 4 * 45, 0);
        return holder;
    }
}
