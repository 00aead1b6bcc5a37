using System.Numerics;

namespace Velmora.Engine;

/// <summary>Looks at the world along its own z axis, with parallel rays.</summary>
public sealed class Camera : Component
{
    private (long Frame, Vector3 Position, float Size, double Seconds) _goal = (-1, default, 0, 0);

    /// <summary>Half of the view's height, in world units.</summary>
    [field: SceneData] public float Size { get; set; } = 60;

    [field: SceneData] public float Near { get; set; } = .3f;
    [field: SceneData] public float Far { get; set; } = 1000;

    /// <summary>Cameras draw by rising depth; the first clears the picture.</summary>
    [field: SceneData] public float Depth { get; set; }

    /// <summary>One bit for each layer it shows.</summary>
    [field: SceneData] public uint Layers { get; set; } = uint.MaxValue;

    /// <summary>Where it will be in so many seconds, and how large its view is then; null unless told in this frame.</summary>
    public (Vector3 Position, float Size, double Seconds)? Goal =>
        _goal.Frame == Clock.Frame ? (_goal.Position, _goal.Size, _goal.Seconds) : null;

    /// <summary>What <see cref="ToScreen"/> does, as a matrix.</summary>
    public Matrix4x4 WorldToScreen
    {
        get
        {
            float pixels = Screen.Height / (2 * Size);
            return Matrix4x4.CreateTranslation(-Pose.Position) * Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Pose.Rotation))
                * Matrix4x4.CreateScale(pixels, pixels, 1) * Matrix4x4.CreateTranslation(new Vector3(Screen.Size / 2, 0));
        }
    }

    /// <summary>From the world to virtual pixels; z is the distance in front of the camera.</summary>
    public Vector3 ToScreen(Vector3 world) => Vector3.Transform(world, WorldToScreen);

    public Vector3 FromScreen(Vector3 point)
    {
        Matrix4x4.Invert(WorldToScreen, out var screenToWorld);
        return Vector3.Transform(point, screenToWorld);
    }

    /// <summary>From the world to shares of the picture: 0 is left and bottom, 1 right and top.</summary>
    public Vector3 ToViewport(Vector3 world) => ToScreen(world) / new Vector3(Screen.Size, 1);

    /// <summary>The line of sight through a point of the screen.</summary>
    public Ray RayThrough(Vector2 point) => new(FromScreen(new Vector3(point, Near)), Pose.Forward);

    /// <summary>Called in every frame of the way to a place, so that the place is drawn before the camera is there.</summary>
    /// <param name="seconds">Until it is there: so long may the drawing take, and no frame does more than its share.</param>
    public void HeadFor(Vector3 position, float size, double seconds) => _goal = (Clock.Frame, position, size, seconds);

    public bool Shows(SceneObject thing) => (Layers >> thing.Layer & 1) != 0;

    /// <summary>The cameras that are on; those of equal depth by age.</summary>
    internal static List<Camera> ByDepth
    {
        get
        {
            On.Sort(static (a, b) => a.Depth != b.Depth ? a.Depth.CompareTo(b.Depth) : a.BirthOrder.CompareTo(b.BirthOrder));
            return On;
        }
    }

    /// <summary>The first one that shows a thing.</summary>
    internal static Camera? Seeing(SceneObject thing)
    {
        foreach (var camera in ByDepth)
            if (camera.Shows(thing)) return camera;
        return null;
    }

    private static readonly List<Camera> On = [];

    protected internal override void OnEnable() => On.Add(this);

    protected internal override void OnDisable() => On.Remove(this);
}
