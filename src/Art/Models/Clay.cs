using System.Numerics;
using System.Runtime.InteropServices;
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>A model in the making: solids are put together here, then <see cref="ToMesh"/> makes what the game draws.</summary>
public sealed partial class Clay
{
    private readonly List<Vertex> _vertices = [];
    private readonly List<int> _corners = [];
    private readonly List<Solid> _solids = [];
    private uint _chance = 7;

    /// <summary>Puts another piece here; turned (degrees about x, y and z, z first) and scaled about its own origin.</summary>
    public Clay Add(Clay piece, Point at = default, Point turn = default, double scale = 1)
    {
        var place = Matrix4x4.CreateScale((float)scale) * Turned(turn) * Matrix4x4.CreateTranslation(Units.Vector(at));
        int vertex = _vertices.Count, corner = _corners.Count;
        _vertices.AddRange(piece._vertices);
        Move(vertex, place);
        _corners.AddRange(piece._corners.Select(c => c + vertex));
        _solids.AddRange(piece._solids.Select(solid => solid with { First = solid.First + corner }));
        return this;
    }

    /// <summary>Puts another piece on the ground, turned about the upright axis.</summary>
    public Clay Add(Clay piece, double x, double y, double z, double yaw = 0, double scale = 1) => Add(piece, (x, y, z), (0, yaw, 0), scale);

    /// <summary>The finished model in world units. A piece that will roll or tip over keeps its underside.</summary>
    public Mesh ToMesh(bool underside = false)
    {
        var mesh = new Mesh();
        var known = new Dictionary<(Vector3, Vector3, Vector3, Vector3), int>();
        foreach (var (a, b, c) in new Visibility(_solids, _vertices, _corners).Triangles(underside))
            foreach (int corner in (ReadOnlySpan<int>)[a, c, b]) // forward and right change places, so the corners run the other way round
            {
                var v = _vertices[corner];
                var key = (v.Position, v.Normal, v.Colour, v.Glow);
                if (!known.TryGetValue(key, out int index))
                {
                    known[key] = index = mesh.Vertices.Count;
                    mesh.Vertices.Add(v with { Position = Units.ToWorld(v.Position), Normal = Units.Direction(v.Normal) });
                }
                mesh.Indices.Add(index);
            }
        return mesh;
    }

    /// <summary>Appends a flat polygon, corners counter-clockwise seen from outside.</summary>
    private void Face(params ReadOnlySpan<Vector3> points)
    {
        // Newell's sum gives a normal even where two corners meet in a pole.
        var normal = Vector3.Zero;
        for (int i = 0; i < points.Length; i++) normal += Vector3.Cross(points[i], points[(i + 1) % points.Length]);
        if (normal.LengthSquared() < 1e-12f) return;
        normal = Vector3.Normalize(normal);
        int first = _vertices.Count;
        foreach (var point in points) _vertices.Add(new Vertex { Position = point, Normal = normal });
        Fan(first, points.Length);
    }

    /// <summary>Appends a polygon whose corners have their own normals, so that the light runs smoothly over it.</summary>
    private void Smooth(params ReadOnlySpan<(Vector3 Position, Vector3 Normal)> points)
    {
        int first = _vertices.Count;
        foreach (var (position, normal) in points) _vertices.Add(new Vertex { Position = position, Normal = normal });
        Fan(first, points.Length);
    }

    private void Fan(int first, int count)
    {
        for (int i = 2; i < count; i++)
        {
            Vector3 a = _vertices[first].Position, b = _vertices[first + i - 1].Position, c = _vertices[first + i].Position;
            if (Vector3.Cross(b - a, c - a).LengthSquared() > 1e-12f) _corners.AddRange((ReadOnlySpan<int>)[first, first + i - 1, first + i]);
        }
    }

    /// <summary>Paints all that was appended since a vertex and a corner, then turns it and puts it in its place.</summary>
    private Clay Finish(int vertex, int corner, Paint paint, Point at, Point turn = default, bool leafy = false, bool mottled = false,
        bool convex = true)
    {
        var added = CollectionsMarshal.AsSpan(_vertices)[vertex..];
        Vector3 low = new(float.MaxValue), high = new(float.MinValue), last = default;
        foreach (var v in added) (low, high) = (Vector3.Min(low, v.Position), Vector3.Max(high, v.Position));

        var colour = Paint.Linear(paint.Colour);
        var (foot, top) = paint.Shade ?? (leafy ? (.74, 1.10) : (.80, 1.04));
        float facet = 1;
        foreach (ref var v in added)
        {
            if (mottled && v.Normal != last) facet = .975f + .05f * Chance();
            last = v.Normal;
            float height = (v.Position.Y - low.Y) / MathF.Max(1e-6f, high.Y - low.Y), shade = float.Lerp((float)foot, (float)top, height) * facet;
            // Towards the foot a shade of violet, as the pictures have it.
            var hue = foot < 1 ? new Vector3(1, height < .5f ? .985f : 1, 1.05f - height * .05f) : Vector3.One;
            v.Colour = Vector3.Min(Vector3.One, colour * shade * hue);
            v.Glow = paint.Glow;
        }
        var place = Turned(turn) * Matrix4x4.CreateTranslation(Units.Vector(at));
        _solids.Add(new Solid(corner, _corners.Count - corner, convex));
        Move(vertex, place);
        return this;
    }

    private void Move(int first, Matrix4x4 place)
    {
        foreach (ref var v in CollectionsMarshal.AsSpan(_vertices)[first..])
        {
            v.Position = Vector3.Transform(v.Position, place);
            v.Normal = Vector3.Normalize(Vector3.TransformNormal(v.Normal, place));
        }
    }

    private static Matrix4x4 Turned(Point degrees)
    {
        var angles = Units.Vector(degrees) * (MathF.PI / 180);
        return Matrix4x4.CreateRotationZ(angles.Z) * Matrix4x4.CreateRotationY(angles.Y) * Matrix4x4.CreateRotationX(angles.X);
    }

    private float Chance()
    {
        _chance = _chance * 1664525 + 1013904223;
        return (_chance >> 8) / 16777216f;
    }
}
