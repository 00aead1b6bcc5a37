using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>Draws only those chunks of triangles that a picture shows.</summary>
internal static class ChunkDrawing
{
    /// <summary>The rectangle lies on the picture plane; the chunks lie around <paramref name="middle"/>.</summary>
    public static void Draw<T>(this TriangleBuffer<T> triangles, Chunk[] chunks, Look look, Vector3 middle, Vector2 low, Vector2 high)
        where T : unmanaged
    {
        foreach (var chunk in chunks)
            if (chunk.IsIn(look, middle, low, high)) triangles.Draw(chunk.First, chunk.Count);
    }

    public static bool IsIn(this Chunk chunk, Look look, Vector3 middle, Vector2 low, Vector2 high) =>
        look.Shows(chunk.Box.Moved(middle), low, high);
}
