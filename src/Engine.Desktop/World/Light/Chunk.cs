using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>A run of triangles that lie close together, so that a picture draws only what it shows.</summary>
internal readonly record struct Chunk(int First, int Count, Box Box)
{
    /// <summary>Sorts triangles into squares of the ground.</summary>
    public static (int[] Triangles, Chunk[] Chunks) Sort(IReadOnlyList<int> triangles, Func<int, Vector3> position, float side)
    {
        var (sorted, chunks) = (new List<int>(triangles.Count), new List<Chunk>());
        foreach (var square in Enumerable.Range(0, triangles.Count / 3).GroupBy(triangle => Square(position(triangles[triangle * 3]))))
        {
            var (first, box) = (sorted.Count, Box.Empty);
            foreach (int triangle in square)
                for (int i = triangle * 3; i < triangle * 3 + 3; i++)
                {
                    box = box.With(position(triangles[i]));
                    sorted.Add(triangles[i]);
                }
            chunks.Add(new Chunk(first, sorted.Count - first, box));
        }
        return ([.. sorted], [.. chunks]);

        (int, int) Square(Vector3 at) => ((int)MathF.Floor(at.X / side), (int)MathF.Floor(at.Z / side));
    }
}
