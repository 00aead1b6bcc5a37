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
public sealed class Canvas : Component, ICanvasFrame
{
    private static readonly Vector2 Reference = new(1080, Screen.Height);

    [SceneData] private CanvasMode mode;
    [SceneData] private Camera? camera;

    public CanvasMode Mode { get => mode; set => mode = value; }

    /// <summary>The camera it belongs to; while that is missing or off, a camera canvas is drawn as an overlay.</summary>
    public Camera? Camera { get => camera; set => camera = value; }

    /// <summary>Distance from its camera; at 0 and below nothing in the world covers it.</summary>
    [field: SceneData] public float PlaneDistance { get; set; } = 100;

    /// <summary>Canvases of a camera, and overlays, are drawn by rising order.</summary>
    [field: SceneData] public int Order { get; set; }

    /// <summary>0 scales with the window's width, 1 with its height.</summary>
    [field: SceneData] public float Match { get; set; }

    /// <summary>Virtual pixels for one unit of this canvas.</summary>
    public float Unit => MathF.Pow(Screen.Width / Reference.X, 1 - Match);

    Vector2 ICanvasFrame.Size => Screen.Size / Unit;

    Vector3 ICanvasFrame.Position => new(Screen.Size / 2, 0);

    Quaternion ICanvasFrame.Rotation => Quaternion.Identity;

    Vector3 ICanvasFrame.Scale => new(Unit, Unit, Unit);
}
