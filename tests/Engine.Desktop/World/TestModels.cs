/*
 * Builds coloured boxes as meshes. Each side has four vertices of its own, since a vertex holds
 * one normal, and two triangles.
 */
using System.Numerics;

namespace Velmora.Engine.Desktop.Tests;

internal static class TestModels
{
    /// <summary>A box standing on the ground around the middle.</summary>
    public static Mesh Box(float width, float height, float depth, Vector3 colour)
    {
        var mesh = new Mesh();
        Vector3 half = new(width / 2, height / 2, depth / 2), middle = new(0, height / 2, 0);
        foreach (var normal in (Vector3[])[Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY, Vector3.UnitZ, -Vector3.UnitZ])
        {
            // Moving the components round gives an axis at right angles to the normal: (1, 0, 0)
            // becomes (0, 0, 1). With the cross product as the other axis, the corners run
            // counterclockwise seen from outside, on negative sides too.
            var side = new Vector3(normal.Y, normal.Z, normal.X);
            var other = Vector3.Cross(normal, side);
            int first = mesh.Vertices.Count;
            foreach (var (a, b) in ((float, float)[])[(-1, -1), (1, -1), (1, 1), (-1, 1)])
                mesh.Vertices.Add(new Vertex { Position = middle + (normal + side * a + other * b) * half, Normal = normal, Colour = colour });
            mesh.Indices.AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
        }
        return mesh;
    }
}
