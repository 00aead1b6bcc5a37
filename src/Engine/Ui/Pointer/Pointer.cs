using System.Numerics;
using System.Runtime.InteropServices;

namespace Velmora.Engine;

/// <summary>Finds what lies under a point of the screen.</summary>
public static class Pointer
{
    private static readonly CanvasMode[] FrontFirst = [CanvasMode.Overlay, CanvasMode.Camera, CanvasMode.World];
    private static readonly List<CanvasView> Views = [], OfCamera = [];
    private static readonly UiHitting Hitting = new();

    /// <summary>
    /// All objects that take hits there, front first: overlays, canvases of cameras, canvases in the world; those of canvases with a
    /// negative order come last. Valid until the next call.
    /// </summary>
    public static ReadOnlySpan<SceneObject> HitAll(Vector2 point)
    {
        Views.Clear();
        foreach (var camera in Camera.ByDepth) AddViews(camera);
        AddViews(null);
        Hitting.Begin(point);
        for (int behind = 0; behind < 2; behind++)
            foreach (var mode in FrontFirst)
                for (int i = Views.Count - 1; i >= 0; i--)
                    if (Views[i].Canvas.Order < 0 == (behind == 1) && Views[i].ShownAs == mode) Hitting.Add(Views[i]);
        return CollectionsMarshal.AsSpan(Hitting.Found);
    }

    /// <summary>A press there would be ignored: it would be meant for what has just lain there.</summary>
    public static bool IgnoresPress(Vector2 point) =>
        PointerEvents.IsMeantForAnother(PointerEvents.TakerAmong(Front(point)), point, Clock.Uptime);

    /// <summary>The last click was there, a moment ago. Asked while a press lasts, it is the one before.</summary>
    public static bool IsSecondOfPair(Vector2 point) => PointerEvents.IsSecondOfPair(point, InputFeed.LastTime);

    internal static SceneObject? Front(Vector2 point) => HitAll(point) is [var front, ..] ? front : null;

    private static void AddViews(Camera? camera)
    {
        CanvasView.Collect(camera, OfCamera);
        Views.AddRange(OfCamera);
    }
}
