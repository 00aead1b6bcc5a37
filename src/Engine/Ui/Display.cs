namespace Velmora.Engine;

/// <summary>
/// Draws a frame: cameras by rising depth, each with its world, the canvases lying in it from far to near, and its own canvases by
/// order; then the overlays.
/// </summary>
public static class Display
{
    private static readonly UiPainting Painting = new();
    private static readonly List<CanvasView> Views = [];

    public static void Draw(IPainter painter)
    {
        foreach (var camera in Camera.ByDepth)
        {
            painter.DrawWorld(camera);
            DrawInterface(painter, camera);
        }
        DrawInterface(painter, null);
    }

    private static void DrawInterface(IPainter painter, Camera? camera)
    {
        CanvasView.Collect(camera, Views);
        foreach (var view in Views) Painting.Paint(view, painter);
    }
}
