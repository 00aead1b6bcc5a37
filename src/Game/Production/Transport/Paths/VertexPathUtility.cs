using System.Numerics;

namespace Velmora.Game;

/// <summary>Makes a chain of places into points to drive along.</summary>
public static class VertexPathUtility
{
    private const float MinimumSpacing = .1f;

    /// <summary>Keeps a point only where the road bends by more than so many degrees; a straight road has two.</summary>
    /// <param name="accuracy">Samples for each unit of the road.</param>
    public static CalculatedWaypoints SplitPathByAngle(IReadOnlyList<Node> path, float maxAngleBetweenNodes, float accuracy)
    {
        List<Vector3> positions = [path[0].Position], tangents = [];
        List<float> lengths = [0];
        Vector3 kept = path[0].Position, previous = kept;
        float sinceKept = 0, length = 0;
        for (int i = 1; i < path.Count; i++)
        {
            var curve = new RoadCurve(path[i - 1], path[i]);
            if (i == 1) tangents.Add(curve.TangentAt(0));
            float step = 1 / MathF.Ceiling(curve.EstimatedLength * accuracy);
            for (float time = step; time <= 1; time += step)
            {
                bool ends = i == path.Count - 1 && time + step > 1;
                if (ends) time = 1;
                Vector3 point = curve.PointAt(time), next = curve.PointAt(time + step);
                float bend = MathF.Max(Bend(previous, point, next), Bend(kept, point, next));
                if (ends || bend > maxAngleBetweenNodes && sinceKept >= MinimumSpacing)
                {
                    length += Vector3.Distance(kept, point);
                    positions.Add(point);
                    tangents.Add(curve.TangentAt(time));
                    lengths.Add(length);
                    kept = point;
                    sinceKept = 0;
                }
                else
                {
                    sinceKept += Vector3.Distance(previous, point);
                }
                previous = point;
            }
        }
        return new CalculatedWaypoints(positions, tangents, lengths, [.. path.Select(static node => node.Index)]);
    }

    /// <summary>Degrees by which a way turns at a point; a point that lies on its neighbour counts as a full turn.</summary>
    private static float Bend(Vector3 before, Vector3 at, Vector3 after)
    {
        const float Nothing = 1e-6f;
        Vector3 back = before - at, on = after - at;
        float sizes = back.Length() * on.Length();
        return sizes < Nothing ? 180 : 180 - float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector3.Dot(back, on) / sizes, -1, 1)));
    }
}
