using System.Numerics;

namespace Velmora.Art;

/// <summary>Pieces of ground: plates with any outline, and ribbons along a curve.</summary>
public sealed partial class Clay
{
    /// <summary>A plate with its top at a height. Its outline (forward, right) may wind, as long as its middle sees all of it.</summary>
    public Clay Plate(IReadOnlyList<(double X, double Z)> outline, double top, double thick, Paint paint, double edge = .1)
    {
        int vertex = _vertices.Count, corner = _corners.Count, count = outline.Count;
        // Seen from above, an outline that runs from forward to the right is clockwise: it is walked backwards.
        var outer = outline.Select(p => new Vector2((float)p.X, -(float)p.Z)).ToArray();
        if (Area(outer) < 0) Array.Reverse(outer);
        var inner = edge > 0 ? Widened(outer, -(float)edge) : outer;
        Vector3 P(Vector2[] ring, int i, double y) => new(ring[i % count].X, (float)y, -ring[i % count].Y);
        var middle = Units.Vector((inner.Average(p => p.X), top, -inner.Average(p => p.Y)));
        for (int i = 0; i < count; i++)
        {
            Face(P(inner, i, top), P(inner, i + 1, top), middle);
            if (edge > 0) Face(P(outer, i, top - edge), P(outer, i + 1, top - edge), P(inner, i + 1, top), P(inner, i, top));
            if (thick > edge)
                Face(P(outer, i, top - thick), P(outer, i + 1, top - thick), P(outer, i + 1, top - edge), P(outer, i, top - edge));
        }
        return Finish(vertex, corner, paint, default, convex: false);
    }

    /// <summary>A flat ribbon along a curve.</summary>
    public Clay Ribbon(Curve curve, double width, double height, Paint paint, double aside = 0)
    {
        int vertex = _vertices.Count, corner = _corners.Count, steps = Math.Max(8, (int)(curve.Length * 1.5));
        Vector3 P(int i, double side)
        {
            var (x, z, dx, dz) = curve.At((double)i / steps);
            return Units.Vector((x - dz * side, height, z + dx * side));
        }
        double left = aside - width / 2, right = aside + width / 2;
        for (int i = 0; i < steps; i++) Face(P(i, left), P(i, right), P(i + 1, right), P(i + 1, left));
        return Finish(vertex, corner, paint.Even, default, convex: false);
    }

    /// <summary>A thin strip from one point to another, seen from above.</summary>
    public Clay Plank(Point from, Point to, double width, Paint paint)
    {
        int vertex = _vertices.Count, corner = _corners.Count;
        Vector3 a = Units.Vector(from), b = Units.Vector(to), side = Vector3.Normalize(Vector3.Cross(b - a, Vector3.UnitY)) * (float)width / 2;
        Face(a - side, a + side, b + side, b - side);
        return Finish(vertex, corner, paint, default, convex: false);
    }

    private static float Area(Vector2[] outline)
    {
        float area = 0;
        for (int i = 0; i < outline.Length; i++)
        {
            Vector2 a = outline[i], b = outline[(i + 1) % outline.Length];
            area += a.X * b.Y - a.Y * b.X;
        }
        return area;
    }
}
