/*
 * Paints a canvas, or one part of it, by walking its objects and handing graphics to a painter.
 * Begin opens a layer on the painter for groups that are faded or not ready, and End closes it and
 * records whether the group was painted without gaps. The next walk's Begin reads that record to
 * decide if the group is ready.
 */
using System.Numerics;

namespace Velmora.Engine;

/// <summary>Hands everything visible of a canvas to a painter.</summary>
internal sealed class UiPainting : UiWalk
{
    private IPainter _painter = null!;

    public void Paint(in CanvasView view, IPainter with)
    {
        _painter = with;
        Through(view);
    }

    /// <summary>One part by itself.</summary>
    public void Paint(UiRect part, IPainter with)
    {
        _painter = with;
        Through(part);
    }

    protected override bool Begin(CanvasGroup group)
    {
        if (group.Alpha == 0) return false;
        group.IsReady |= group.IsPrepared && !_painter.IsPreparing;
        group.IsWaiting = !group.IsReady;
        if (group is { IsAwaited: true, IsReady: true }) return false;
        if (!group.IsReady) _painter.BeginReadying();
        else if (group.Alpha < 1) _painter.BeginFade(group.Alpha);
        return true;
    }

    protected override void End(CanvasGroup group)
    {
        // Must run before IsReady is updated below: a group turning ready there still has its
        // BeginReadying open.
        if (!group.IsReady || group.Alpha < 1) _painter.EndFade();
        group.IsPrepared = !_painter.HasGaps && !(group.IsAwaited && _painter.HasSketches);
        group.IsReady |= !group.IsAwaited && Clock.RealTime >= group.LatestAppearance;
    }

    protected override void Meet(Graphic graphic, in UiSpot spot)
    {
        // Widened on each side, so a graphic whose rectangle is just clipped away still paints its
        // overhang.
        var overhang = new Vector2(graphic.Overhang);
        if (spot.Shows(spot.Low - overhang, spot.High + overhang)) graphic.Paint(_painter, spot);
    }
}
