using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Where a trade post stands.</summary>
/// <param name="Radius">Of its paved place.</param>
/// <param name="Scale">Of its building at the highest level.</param>
/// <param name="Tall">The building at that scale.</param>
/// <param name="HasDoor">People go inside.</param>
/// <param name="Turning">The part of its model that goes round.</param>
internal sealed record PostSite(string Id, Vector2 At, float Radius, float Scale, float Tall, bool HasDoor = false, string? Turning = null);

/// <summary>
/// The plan of the park, counted from its fountain in steps as long as a berry box: x runs to the right on the screen, y towards the
/// player. The two halves mirror each other, so most things are given for the right one.
/// </summary>
public static class ParkPlan
{
    /// <summary>World units.</summary>
    public const float Step = 10f / 3;

    /// <summary>Heights of paved places and of roads.</summary>
    internal const float Paving = .2f, RoadTop = .14f;

    /// <summary>From the fountain to the middle of the ring road, and to the edge of its island.</summary>
    internal const float Ring = 5.5f, Island = 4.2f;

    internal const float RoadWidth = 3.6f, RideRadius = 2.9f, StationScale = 1.05f;

    /// <summary>The railway comes out of a hill so far to either side.</summary>
    public const float RailwayEnd = 42;

    /// <summary>The park lies high above the town, where neither sees the other.</summary>
    public static readonly Vector3 Origin = new(-6.2f, 500, 33.9f);

    internal static readonly Vector2 Ride = new(9.8f, -12.6f), Station = new(0, -22.2f);

    internal static readonly PostSite[] Sites =
    [
        new("BasePrint", new(10.3f, 7), 2.9f, .88f, 4.2f),
        new("Print2", new(-10.3f, -.3f), 3.2f, 1, 7.4f, HasDoor: true),
        new("Print3", new(7.5f, 18.6f), 3.7f, 1.05f, 6.6f),
        new("Print4", new(10.3f, -.3f), 3.2f, .9f, 5.8f, HasDoor: true),
        new("Print5", new(-7.5f, 18.6f), 3.7f, .98f, 5, HasDoor: true),
        new("Print6", new(-10.3f, 7), 2.9f, .86f, 4.3f, Turning: "horses"),
    ];

    /// <summary>Their middle lines, from the ring outwards.</summary>
    internal static readonly Vector2[][] Roads =
    [
        [new(0, 6.3f), new(0, 26), new(0, 54)],
        .. Mirrored([new(5.29f, -3.43f), new(11.7f, -7.6f), new(15, -8.9f), new(20, -9.3f), new(38, -9.3f)]),
        .. Mirrored([new(3.47f, 5.26f), new(6.6f, 10), new(8.4f, 12.1f), new(14, 14.5f), new(36, 22)]),
    ];

    /// <summary>From kerb to kerb.</summary>
    internal static readonly Vector2[][] Crosswalks =
    [
        [new(-2.4f, 23), new(2.4f, 23)],
        .. Mirrored([new(7.7f, -7.65f), new(10.1f, -3.95f)]),
        .. Mirrored([new(7.4f, 1.5f), new(3.45f, .7f)]),
        .. Mirrored([new(11.4f, 11), new(9.7f, 15.1f)]),
    ];

    /// <summary>They join where they have a place in common.</summary>
    internal static readonly Vector2[][] Footpaths =
    [
        .. Crosswalks,
        .. Mirrored([new(0, -8.4f), new(4.2f, -8.2f), new(7.7f, -7.65f), new(8.4f, -10)]),
        [new(0, -8.4f), new(0, -13.6f)],
        .. Mirrored([new(10.1f, -3.95f), new(8.5f, -2.6f), new(7.4f, -.9f), new(7.4f, 1.5f),
            new(7.4f, 4.8f), new(7.6f, 7.4f), new(9.6f, 9.9f), new(11.4f, 11)]),
        .. Mirrored([new(7.4f, 1.5f), new(10.3f, 3.2f)]),
        .. Mirrored([new(0, -3.5f), new(2.5f, -2.4f), new(3.45f, .7f), new(2.3f, 2.6f), new(0, 3.5f)]),
        .. Mirrored([new(9.7f, 15.1f), new(11, 17.5f), new(10.6f, 20.6f), new(7.5f, 22.4f), new(2.4f, 23), new(2.6f, 13.6f)]),
    ];

    /// <summary>The railway bows round the back of the park.</summary>
    internal static Vector2 RailwayAt(float x) => new(x, -15.4f - 2.8f * MathF.Exp(-x * x / 260));

    /// <summary>Of something on the rails that looks to the right.</summary>
    internal static float RailwayYawAt(float x) => YawOf(RailwayAt(x + .5f) - RailwayAt(x - .5f));

    internal static Vector2 Mirror(Vector2 at) => at with { X = -at.X };

    /// <summary>As seen from the park's root.</summary>
    internal static Vector3 ToLocal(Vector2 at, float up = 0) => new Vector3(-at.X, up, at.Y) * Step;

    /// <summary>Turns a model's front in a direction of the plan; 0 looks at the player.</summary>
    internal static float YawOf(Vector2 direction) => float.RadiansToDegrees(MathF.Atan2(-direction.X, direction.Y));

    internal static SceneObject Add(SceneObject parent, string name, Vector2 at, float up = 0, float yaw = 0)
    {
        var thing = new SceneObject(name, parent);
        thing.Pose.LocalPosition = ToLocal(at, up);
        thing.Pose.LocalAngles = new Vector3(0, yaw, 0);
        return thing;
    }

    internal static SceneObject Put(
        SceneObject parent, string model, Vector2 at, float up = 0, float yaw = 0, float scale = 1, ModelUse use = ModelUse.Standing)
    {
        var thing = Add(parent, model, at, up, yaw);
        thing.Pose.LocalScale = new Vector3(scale);
        thing.Add(new ModelView { Model = model, Use = use });
        return thing;
    }

    private static Vector2[][] Mirrored(Vector2[] line) => [line, Array.ConvertAll(line, Mirror)];
}
