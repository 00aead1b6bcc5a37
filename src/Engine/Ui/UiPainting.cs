using System.Numerics;

namespace Velmora.Engine;

/// <summary>Hands everything visible of a canvas to a painter.</summary>
internal sealed class UiPainting : UiWalk
{
    private IPainter painter = null!;

    public void Paint(in CanvasView view, IPainter with)
    {
        painter = with;
        Through(view);
    }

    /// <summary>One part by itself.</summary>
    public void Paint(UiRect part, IPainter with)
    {
        painter = with;
        Through(part);
    }

    protected override bool Begin(CanvasGroup group)
    {
        if (group.Alpha == 0) return false;
        if (!group.IsReady) painter.BeginReadying();
        else if (group.Alpha < 1) painter.BeginFade(group.Alpha);
        return true;
    }

    protected override void End(CanvasGroup group)
    {
        if (!group.IsReady || group.Alpha < 1) painter.EndFade();
        group.IsReady |= !painter.HasGaps || Clock.RealTime >= group.LatestAppearance;
    }

    protected override void Meet(Graphic graphic, in UiSpot spot)
    {
        var overhang = new Vector2(graphic.Overhang);
        if (spot.Shows(spot.Low - overhang, spot.High + overhang)) graphic.Paint(painter, spot);
    }
}
