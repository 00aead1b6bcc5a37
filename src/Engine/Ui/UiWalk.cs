namespace Velmora.Engine;

/// <summary>Goes through what a canvas shows in drawing order: parents before children, siblings in order.</summary>
internal abstract class UiWalk
{
    public void Through(in CanvasView view) => Enter(view.Canvas.Object, view.Spot);

    protected void Through(UiRect part) => Enter(part.Object, new UiSpot(part.LocalToScreen, part.Size, part.Pivot));

    protected abstract void Meet(Graphic graphic, in UiSpot spot);

    /// <summary>False leaves the group out.</summary>
    protected virtual bool Begin(CanvasGroup group) => true;

    protected virtual void End(CanvasGroup group) { }

    private void Enter(SceneObject shown, UiSpot spot)
    {
        CanvasGroup? group = null;
        bool masked = false;
        // Lists of components are short, and walking them by index costs no garbage.
        var components = shown.Components;
        for (int i = 0; i < components.Count; i++)
            if (components[i] is CanvasGroup { Running: true } own)
                (group, spot) = (own, spot with { TakesHits = spot.TakesHits && own is { TakesHits: true, IsAwaited: false } });
            else masked |= components[i] is Mask { Running: true };
        if (group is not null && !Begin(group)) return;

        for (int i = 0; i < components.Count; i++)
            if (components[i] is Graphic { Running: true } graphic) Meet(graphic, spot);
        if (masked) spot = spot.Clipped();
        var children = shown.Children;
        for (int i = 0; i < children.Count; i++)
            if (children[i] is { ActiveSelf: true } child && !IsCanvas(child)) Enter(child, spot.Below(child.Pose));
        if (group is not null) End(group);
    }

    /// <summary>Canvases come in an order of their own, wherever they lie.</summary>
    private static bool IsCanvas(SceneObject child) => child.Pose is UiRect { Canvas: { } };
}
