using System.Numerics;

namespace Velmora.Engine;

/// <summary>Collects the objects that take hits at one point.</summary>
internal sealed class UiHitting : UiWalk
{
    private readonly List<SceneObject> ofCanvas = [];
    private Vector2 point;

    public List<SceneObject> Found { get; } = [];

    public void Begin(Vector2 at)
    {
        point = at;
        Found.Clear();
    }

    /// <summary>What is drawn last lies in front.</summary>
    public void Add(in CanvasView view)
    {
        ofCanvas.Clear();
        Through(view);
        for (int i = ofCanvas.Count - 1; i >= 0; i--) Found.Add(ofCanvas[i]);
    }

    protected override void Meet(Graphic graphic, in UiSpot spot)
    {
        if (!graphic.TakesHits || !spot.TakesHits || spot.Find(point) is not { } at) return;
        Vector2 low = spot.Low, high = spot.High;
        if (at.X >= low.X && at.Y >= low.Y && at.X <= high.X && at.Y <= high.Y) ofCanvas.Add(graphic.Object);
    }
}
