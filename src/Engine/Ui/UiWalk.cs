namespace Velmora.Engine;

/// <summary>Goes through what a canvas shows in drawing order: parents before children, siblings in order.</summary>
internal abstract class UiWalk
{
    public void Through(in CanvasView view) => Enter(view.Canvas.Object, view.Spot);

    protected abstract void Meet(Graphic graphic, in UiSpot spot);

    private void Enter(SceneObject shown, UiSpot spot)
    {
        // Lists of components are short, and walking them by index costs no garbage.
        var components = shown.Components;
        bool masked = false;
        for (int i = 0; i < components.Count; i++)
            if (components[i] is CanvasGroup { Running: true } group) spot = spot.With(group);
        for (int i = 0; i < components.Count; i++)
            if (components[i] is Graphic { Running: true } graphic) Meet(graphic, spot);
            else masked |= components[i] is Mask { Running: true };
        if (masked) spot = spot.Clipped();

        var children = shown.Children;
        for (int i = 0; i < children.Count; i++)
            if (children[i] is { ActiveSelf: true } child && !IsCanvas(child)) Enter(child, spot.Below(child.Pose));
    }

    /// <summary>Canvases come in an order of their own, wherever they lie.</summary>
    private static bool IsCanvas(SceneObject child) => child.Pose is UiRect { Canvas: { } };
}
