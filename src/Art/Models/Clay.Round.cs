using System.Numerics;
using System.Runtime.InteropServices;

namespace Velmora.Art;

/// <summary>The round solids. All turn about their middle, whichever point they are placed by.</summary>
public sealed partial class Clay
{
    /// <summary>A cylinder or a cut cone standing on a point.</summary>
    public Clay Cylinder(double top, double foot, double height, Paint paint, Point at, int sides = 20, Point turn = default) =>
        Lathe([(foot, -height / 2), (top, height / 2)], sides, paint, at with { Y = at.Y + height / 2 }, turn);

    /// <summary>A cone standing on a point.</summary>
    public Clay Cone(double radius, double height, Paint paint, Point at, int sides = 16, Point turn = default) =>
        Cylinder(0, radius, height, paint, at, sides, turn);

    /// <summary>A flat cylinder around a point, lying until it is turned.</summary>
    public Clay Disc(double radius, double thickness, Paint paint, Point centre, Point turn = default, int sides = 14) =>
        Lathe([(radius, -thickness / 2), (radius, thickness / 2)], sides, paint, centre, turn);

    /// <summary>An upright cylinder with round ends around a point; its length is that of the straight part.</summary>
    public Clay Capsule(double radius, double length, Paint paint, Point centre, Point turn = default, int sides = 10)
    {
        int rings = sides > 9 ? 3 : 2;
        var outline = new (double, double)[rings * 2 + 2];
        for (int i = 0; i <= rings; i++)
        {
            var (sin, cos) = Math.SinCos(i * Math.PI / 2 / rings);
            outline[i] = (sin * radius, -length / 2 - cos * radius);
            outline[^(i + 1)] = (sin * radius, length / 2 + cos * radius);
        }
        return Lathe(outline, sides, paint, centre, turn);
    }

    /// <summary>The part of a globe between two angles from its top: 0 to 90 is a dome, 0 to 180 all of it.</summary>
    public Clay Dome(double radius, Paint paint, Point centre, double from = 0, double to = 90, int sides = 18, Point? stretch = null,
        Point turn = default)
    {
        int rings = Math.Max(1, (int)Math.Round(sides * (to - from) / 240));
        var outline = new (double, double)[rings + 1];
        for (int i = 0; i <= rings; i++)
        {
            var (sin, cos) = Math.SinCos((to + (from - to) * i / rings) * Math.PI / 180);
            outline[i] = (Math.Round(sin * radius, 6), cos * radius);
        }
        return Lathe(outline, sides, paint, centre, turn, stretch);
    }

    /// <summary>
    /// A body of revolution: its outline runs from the foot to the top as (radius, height); its facets stay flat. A hollow one has no lids.
    /// </summary>
    public Clay Lathe(IReadOnlyList<(double Radius, double Height)> outline, int sides, Paint paint, Point centre, Point turn = default,
        Point? stretch = null, bool hollow = false, double from = 0, double sweep = 360)
    {
        int vertex = _vertices.Count, corner = _corners.Count, steps = (int)Math.Round(sides * sweep / 360);
        var scale = Units.Vector(stretch ?? (1, 1, 1));
        Vector3 P((double Radius, double Height) p, int i)
        {
            var (sin, cos) = Math.SinCos((from + i * 360.0 / sides) * Math.PI / 180);
            return Units.Vector((sin * p.Radius, p.Height, cos * p.Radius)) * scale;
        }
        for (int ring = 1; ring < outline.Count; ring++)
            for (int i = 0; i < steps; i++)
                Face(P(outline[ring - 1], i), P(outline[ring - 1], i + 1), P(outline[ring], i + 1), P(outline[ring], i));
        hollow |= sweep < 360;
        if (!hollow)
        {
            Face([.. Enumerable.Range(0, sides).Select(i => P(outline[^1], i))]);
            Face([.. Enumerable.Range(0, sides).Select(i => P(outline[0], -i))]);
        }
        return Finish(vertex, corner, paint, centre, turn, convex: !hollow);
    }

    /// <summary>A ball of 20 triangles, their edges split a number of times. The coarse ones look like leaves and berries.</summary>
    public Clay Ball(double radius, Paint paint, Point centre, int split = 1, Point? stretch = null, bool smooth = false, Point turn = default)
    {
        int vertex = _vertices.Count, corner = _corners.Count, parts = split + 1;
        foreach (var (a, b, c) in Icosahedron)
        {
            Vector3 P(int u, int v) => Vector3.Normalize(a + (b - a) * u / parts + (c - a) * v / parts) * (float)radius;
            for (int u = 0; u < parts; u++)
                for (int v = 0; u + v < parts; v++)
                {
                    Face(P(u, v), P(u + 1, v), P(u, v + 1));
                    if (u + v < parts - 1) Face(P(u + 1, v), P(u + 1, v + 1), P(u, v + 1));
                }
        }
        var added = CollectionsMarshal.AsSpan(_vertices)[vertex..];
        if (smooth)
            foreach (ref var v in added) v.Normal = Vector3.Normalize(v.Position);
        if (stretch is { } by)
            foreach (ref var v in added)
                (v.Position, v.Normal) = (v.Position * Units.Vector(by), Vector3.Normalize(v.Normal / Units.Vector(by)));
        return Finish(vertex, corner, paint, centre, turn, leafy: true, mottled: split < 2);
    }

    /// <summary>A ring lying flat around a point.</summary>
    public Clay Ring(double radius, double thickness, Paint paint, Point centre, Point turn = default, int steps = 28, double sweep = 360,
        int sides = 8)
    {
        int vertex = _vertices.Count, corner = _corners.Count;
        Vector3 P(int i, int j)
        {
            var (sin, cos) = Math.SinCos(i * Math.Tau / steps);
            var (rise, reach) = Math.SinCos(j * Math.Tau / sides);
            return Units.Vector((sin * (radius + reach * thickness), rise * thickness, cos * (radius + reach * thickness)));
        }
        for (int i = 0; i < (int)Math.Round(steps * sweep / 360); i++)
            for (int j = 0; j < sides; j++)
                Face(P(i, j), P(i + 1, j), P(i + 1, j + 1), P(i, j + 1));
        return Finish(vertex, corner, paint, centre, turn, convex: false);
    }

    /// <summary>A rod from one point to another.</summary>
    public Clay Pipe(Point from, Point to, double radius, Paint paint, int sides = 8)
    {
        int vertex = _vertices.Count, corner = _corners.Count;
        Vector3 a = Units.Vector(from), b = Units.Vector(to), along = Vector3.Normalize(b - a);
        var side = Vector3.Normalize(Vector3.Cross(MathF.Abs(along.Y) > .9f ? Vector3.UnitX : Vector3.UnitY, along));
        var other = Vector3.Cross(along, side);
        Vector3 P(Vector3 end, int i) => end + (side * MathF.Cos(i * MathF.Tau / sides) + other * MathF.Sin(i * MathF.Tau / sides)) * (float)radius;
        for (int i = 0; i < sides; i++) Face(P(a, i), P(a, i + 1), P(b, i + 1), P(b, i));
        Face([.. Enumerable.Range(0, sides).Select(i => P(b, i))]);
        Face([.. Enumerable.Range(0, sides).Select(i => P(a, -i))]);
        return Finish(vertex, corner, paint, default);
    }

    private static readonly (Vector3 A, Vector3 B, Vector3 C)[] Icosahedron = [.. Facets()];

    private static IEnumerable<(Vector3, Vector3, Vector3)> Facets()
    {
        // The twelve corners are those of three golden rectangles; neighbours are 2 apart.
        float g = (1 + MathF.Sqrt(5)) / 2;
        Vector3[] c =
        [
            new(-1, g, 0), new(1, g, 0), new(-1, -g, 0), new(1, -g, 0), new(0, -1, g), new(0, 1, g),
            new(0, -1, -g), new(0, 1, -g), new(g, 0, -1), new(g, 0, 1), new(-g, 0, -1), new(-g, 0, 1),
        ];
        bool Near(Vector3 p, Vector3 q) => Vector3.Distance(p, q) < 2.1f;
        for (int i = 0; i < 12; i++)
            for (int j = i + 1; j < 12; j++)
                for (int k = j + 1; k < 12; k++)
                    if (Near(c[i], c[j]) && Near(c[j], c[k]) && Near(c[i], c[k]))
                        yield return Vector3.Dot(Vector3.Cross(c[j] - c[i], c[k] - c[i]), c[i]) > 0 ? (c[i], c[j], c[k]) : (c[i], c[k], c[j]);
    }
}
