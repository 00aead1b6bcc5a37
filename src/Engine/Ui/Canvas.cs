using System.Numerics;

namespace Velmora.Engine;

public enum CanvasMode
{
    /// <summary>Lies over everything.</summary>
    Overlay,

    /// <summary>Lies in front of a camera and fills its view.</summary>
    Camera,

    /// <summary>Lies in the scene like a mesh.</summary>
    World,
}

/// <summary>The root of a piece of interface: it decides how large a unit is, and when its pictures are drawn.</summary>
public sealed class Canvas : Component
{
    private static readonly Vector2 Reference = new(1080, Screen.Height);

    [SceneData] private CanvasMode _mode;
    [SceneData] private float _match;

    public CanvasMode Mode { get => _mode; set => UiChanges.Set(this, ref _mode, value); }

    /// <summary>The camera it belongs to; while that is missing or off, a camera canvas is drawn as an overlay.</summary>
    [field: SceneData] public Camera? Camera { get; set; }

    /// <summary>Distance from its camera; at 0 and below nothing in the world covers it.</summary>
    [field: SceneData] public float PlaneDistance { get; set; } = 100;

    /// <summary>Canvases of the same mode are drawn by rising order; in the world, those of one order from far to near.</summary>
    [field: SceneData] public int Order { get; set; }

    /// <summary>0 scales with the window's width, 1 with its height.</summary>
    public float Match { get => _match; set => UiChanges.Set(this, ref _match, value); }

    /// <summary>Virtual pixels for one unit of this canvas; the window's height always counts as the reference's.</summary>
    public float Unit => MathF.Pow(Screen.Width / Reference.X, 1 - Match);

    internal static List<Canvas> Shown { get; } = [];

    /// <summary>A piece of interface that stands in the world.</summary>
    /// <param name="scale">World units for one of the interface.</param>
    public static SceneObject InWorld(string name, SceneObject at, float scale)
    {
        var canvas = SceneObject.Ui(name, at);
        canvas.Add(new Canvas { Mode = CanvasMode.World });
        canvas.Rect.LocalScale = new Vector3(scale);
        return canvas;
    }

    /// <summary>The camera that decides its place, if one does.</summary>
    internal Camera? Viewer => Mode == CanvasMode.Camera && Camera is { Running: true } camera ? camera : null;

    /// <summary>The camera through which it is seen; none for an overlay.</summary>
    internal Camera? SeenBy => Mode == CanvasMode.World ? Camera ?? Camera.Seeing(Object) : Viewer;

    /// <summary>The place that screen or camera give it; none for a canvas in the world.</summary>
    internal CanvasFrame? Frame
    {
        get
        {
            if (Mode == CanvasMode.World) return null;
            float unit = Unit;
            var size = Screen.Size / unit;
            if (Viewer is not { } camera) return new CanvasFrame(size, new Vector3(Screen.Size / 2, 0), Quaternion.Identity, unit);
            var pose = camera.Pose;
            return new CanvasFrame(size, pose.Position + pose.Forward * PlaneDistance, pose.Rotation, unit * 2 * camera.Size / Screen.Height);
        }
    }

    internal override void OnAdded() => Rect.Canvas = this;

    protected internal override void OnEnable() => Shown.Add(this);

    protected internal override void OnDisable() => Shown.Remove(this);
}

/// <summary>Size in canvas units; the place in the world is that of the middle.</summary>
internal readonly record struct CanvasFrame(Vector2 Size, Vector3 Position, Quaternion Rotation, float Scale);
