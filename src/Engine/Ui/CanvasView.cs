using System.Numerics;

namespace Velmora.Engine;

/// <summary>A canvas as one camera, or the bare screen, shows it.</summary>
internal readonly record struct CanvasView(Canvas Canvas, Camera? Camera, UiSpot Spot)
{
    /// <summary>
    /// What is drawn after a camera's world: the canvases lying in it from far to near, then those of the camera by order. Without a
    /// camera: the overlays.
    /// </summary>
    public static void Collect(Camera? camera, List<CanvasView> views)
    {
        views.Clear();
        var worldToScreen = camera?.WorldToScreen ?? default;
        foreach (var canvas in Canvas.Shown)
            if (canvas.Mode != CanvasMode.World)
            {
                if (canvas.Viewer == camera) views.Add(new CanvasView(canvas, camera, OnScreen(canvas)));
            }
            else if (camera is not null && camera.Shows(canvas.Object) && InWorld(canvas, camera, worldToScreen) is { } spot)
                views.Add(new CanvasView(canvas, camera, spot));
        views.Sort(ByDrawing);
    }

    /// <summary>A canvas whose camera is missing counts as an overlay.</summary>
    public CanvasMode ShownAs => Camera is null ? CanvasMode.Overlay : Canvas.Mode;

    private static readonly Comparison<CanvasView> ByDrawing = (a, b) =>
    {
        bool inWorld = a.ShownAs == CanvasMode.World;
        if (a.ShownAs != b.ShownAs) return inWorld ? -1 : 1;
        int order = a.Canvas.Order.CompareTo(b.Canvas.Order);
        if (order == 0 && inWorld) order = Nullable.Compare(b.Spot.Distance, a.Spot.Distance);
        return order != 0 ? order : a.Canvas.BirthOrder.CompareTo(b.Canvas.BirthOrder);
    };

    /// <summary>The place of a canvas that fills the screen, or the view of a camera.</summary>
    private static UiSpot OnScreen(Canvas canvas)
    {
        float unit = canvas.Unit;
        var place = Matrix4x4.CreateScale(unit);
        place.Translation = new Vector3(Screen.Size / 2, 0);
        return new UiSpot(place, Screen.Size / unit, new Vector2(.5f))
        {
            Distance = canvas.Viewer is not null && canvas.PlaneDistance > 0 ? canvas.PlaneDistance : null,
        };
    }

    private static UiSpot? InWorld(Canvas canvas, Camera camera, Matrix4x4 worldToScreen)
    {
        var rect = canvas.Rect;
        var place = rect.LocalToWorld * worldToScreen;
        float distance = place.Translation.Z;
        return distance < camera.Near || distance > camera.Far ? null : new UiSpot(place, rect.Size, rect.Pivot) { Distance = distance };
    }
}
