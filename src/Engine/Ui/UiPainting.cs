using System.Numerics;

namespace Velmora.Engine;

/// <summary>Hands everything visible of a canvas to a painter.</summary>
internal sealed class UiPainting : UiWalk
{
    /// <summary>Shadows and outlines reach at most this far out of their rectangle.</summary>
    private static readonly Vector2 Overhang = new(80);

    private IPainter painter = null!;

    public void Paint(in CanvasView view, IPainter with)
    {
        painter = with;
        Through(view);
    }

    protected override bool BeginFade(float alpha)
    {
        if (alpha > 0) painter.BeginFade(alpha);
        return alpha > 0;
    }

    protected override void EndFade() => painter.EndFade();

    protected override void Meet(Graphic graphic, in UiSpot spot)
    {
        if (spot.Shows(spot.Low - Overhang, spot.High + Overhang)) graphic.Paint(painter, spot);
    }
}
