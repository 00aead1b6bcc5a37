using System.Numerics;
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>One piece of a model and the walls around it. A triangle inside another piece, or on an underside, is never seen.</summary>
internal readonly record struct Solid(int First, int Count, Plane[] Walls)
{
    /// <summary>Slope from which a face looks so far down that no camera sees it.</summary>
    private const float Underside = -.94f;

    private const float Skin = .002f;

    /// <summary>Walls of a convex piece: the box around it first, which excludes most points, then the plane of every triangle.</summary>
    public static Plane[] WallsOf(List<Vertex> vertices, ReadOnlySpan<int> corners, Vector3 low, Vector3 high)
    {
        var walls = new List<Plane>
        {
            new(Vector3.UnitX, -high.X), new(Vector3.UnitY, -high.Y), new(Vector3.UnitZ, -high.Z),
            new(-Vector3.UnitX, low.X), new(-Vector3.UnitY, low.Y), new(-Vector3.UnitZ, low.Z),
        };
        for (int i = 0; i < corners.Length; i += 3)
        {
            var wall = Plane.CreateFromVertices(vertices[corners[i]].Position, vertices[corners[i + 1]].Position, vertices[corners[i + 2]].Position);
            if (Vector3.Dot(wall.Normal, walls[^1].Normal) < .9999f) walls.Add(wall);
        }
        return [.. walls];
    }

    public Solid Moved(Matrix4x4 place, int corner) => new(First + corner, Count, [.. Walls.Select(wall =>
    {
        var normal = Vector3.Normalize(Vector3.TransformNormal(wall.Normal, place));
        return new Plane(normal, -Vector3.Dot(normal, Vector3.Transform(wall.Normal * -wall.D, place)));
    })]);

    /// <summary>The triangles that can be seen from above or from the side.</summary>
    public static IEnumerable<(int A, int B, int C)> Visible(List<Solid> solids, List<Vertex> vertices, List<int> corners, bool underside)
    {
        for (int s = 0; s < solids.Count; s++)
            for (int i = solids[s].First; i < solids[s].First + solids[s].Count; i += 3)
            {
                var (a, b, c) = (vertices[corners[i]].Position, vertices[corners[i + 1]].Position, vertices[corners[i + 2]].Position);
                if (!underside && Vector3.Normalize(Vector3.Cross(b - a, c - a)).Y < Underside) continue;
                bool hidden = false;
                for (int other = 0; other < solids.Count && !hidden; other++)
                    hidden = other != s && solids[other].Holds(a) && solids[other].Holds(b) && solids[other].Holds(c);
                if (!hidden) yield return (corners[i], corners[i + 1], corners[i + 2]);
            }
    }

    private bool Holds(Vector3 point)
    {
        foreach (var wall in Walls)
            if (Plane.DotCoordinate(wall, point) > -Skin) return false;
        return Walls.Length > 0;
    }
}
