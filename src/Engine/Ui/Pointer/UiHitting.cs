/*
 * Gathers hits at one point: Begin sets it and drops earlier results, then each Add appends one
 * canvas, so canvases must come front first.
 */
using System.Numerics;

namespace Velmora.Engine;

/// <summary>Collects the objects that take hits at one point.</summary>
internal sealed class UiHitting : UiWalk
{
    private readonly List<SceneObject> _ofCanvas = [];
    private Vector2 _point;

    public List<SceneObject> Found { get; } = [];

    public void Begin(Vector2 at)
    {
        _point = at;
        Found.Clear();
    }

    /// <summary>What is drawn last lies in front.</summary>
    public void Add(in CanvasView view)
    {
        _ofCanvas.Clear();
        Through(view);
        // Meet filled the list in walking order; reading it backwards turns A, B, C into C, B, A,
        // behind hits of canvases added before.
        for (int i = _ofCanvas.Count - 1; i >= 0; i--) Found.Add(_ofCanvas[i]);
    }

    protected override void Meet(Graphic graphic, in UiSpot spot)
    {
        if (!graphic.TakesHits || !spot.TakesHits || spot.Find(_point) is not { } at) return;
        Vector2 low = spot.Low, high = spot.High;
        // Edges count as inside: a point exactly on High still hits.
        if (at.X >= low.X && at.Y >= low.Y && at.X <= high.X && at.Y <= high.Y) _ofCanvas.Add(graphic.Object);
    }
}
