using System.Numerics;

namespace Velmora.Game;

/// <summary>The road between two neighbouring places: a cubic Bézier curve.</summary>
public readonly struct RoadCurve
{
    private readonly Vector3 from, first, second, to;

    public RoadCurve(Node start, Node end)
    {
        (from, to) = (start.Position, end.Position);
        if (end.Index < start.Index) (first, second) = start.ControlPoints[end.Index];
        else (second, first) = end.ControlPoints[start.Index];
    }

    public float EstimatedLength => Vector3.Distance(from, to)
        + (Vector3.Distance(from, first) + Vector3.Distance(first, second) + Vector3.Distance(second, to)) / 2;

    public Vector3 PointAt(float time)
    {
        float t = Math.Clamp(time, 0, 1), rest = 1 - t;
        return rest * rest * rest * from + 3 * rest * rest * t * first + 3 * rest * t * t * second + t * t * t * to;
    }

    /// <summary>Of unit length, or zero where the curve stands still.</summary>
    public Vector3 TangentAt(float time)
    {
        const float StandsStill = .00001f;
        float t = Math.Clamp(time, 0, 1), rest = 1 - t;
        var along = 3 * rest * rest * (first - from) + 6 * rest * t * (second - first) + 3 * t * t * (to - second);
        return along.Length() > StandsStill ? Vector3.Normalize(along) : Vector3.Zero;
    }
}
