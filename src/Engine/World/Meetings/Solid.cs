using System.Numerics;

namespace Velmora.Engine;

/// <summary>A box given by its middle and three half edges, or a ball: a box without edges and a radius.</summary>
internal readonly record struct Solid(Vector3 Middle, Vector3 X = default, Vector3 Y = default, Vector3 Z = default, float Radius = 0)
{
    public bool Meets(in Solid other)
    {
        if (Radius > 0 || other.Radius > 0)
        {
            var (ball, box) = Radius > 0 ? (this, other) : (other, this);
            return Vector3.Distance(ball.Middle, box.Nearest(ball.Middle)) <= ball.Radius + box.Radius;
        }
        // Two boxes are apart when they are along an edge of either, or across an edge of each.
        ReadOnlySpan<Vector3> own = [X, Y, Z], others = [other.X, other.Y, other.Z];
        foreach (var edge in own)
        {
            if (IsApart(other, edge)) return false;
            foreach (var second in others)
                if (IsApart(other, Vector3.Cross(edge, second))) return false;
        }
        foreach (var edge in others)
            if (IsApart(other, edge)) return false;
        return true;
    }

    /// <summary>How far it reaches from its middle along a direction, in lengths of that direction.</summary>
    public float Reach(Vector3 along) =>
        MathF.Abs(Vector3.Dot(X, along)) + MathF.Abs(Vector3.Dot(Y, along)) + MathF.Abs(Vector3.Dot(Z, along)) + Radius * along.Length();

    private bool IsApart(in Solid other, Vector3 along) =>
        MathF.Abs(Vector3.Dot(other.Middle - Middle, along)) > Reach(along) + other.Reach(along);

    /// <summary>The point of the box that is nearest to another point.</summary>
    private Vector3 Nearest(Vector3 point)
    {
        var (nearest, away) = (Middle, point - Middle);
        foreach (var edge in (ReadOnlySpan<Vector3>)[X, Y, Z])
            if (edge != Vector3.Zero) nearest += edge * Math.Clamp(Vector3.Dot(away, edge) / edge.LengthSquared(), -1, 1);
        return nearest;
    }
}
