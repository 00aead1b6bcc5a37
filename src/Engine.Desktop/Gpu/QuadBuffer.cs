namespace Velmora.Engine.Desktop;

/// <summary>Collects rectangles, each given by its corners in a circle, and draws all of them in one call.</summary>
internal sealed class QuadBuffer<T>(Gpu gpu) : IDisposable where T : unmanaged
{
    private readonly TriangleBuffer<T> triangles = new(gpu);
    private T[] corners = new T[256];
    private int count, indexed;

    public int Count => count / 4;

    public void Add(in T a, in T b, in T c, in T d)
    {
        if (count + 4 > corners.Length) Array.Resize(ref corners, corners.Length * 2);
        (corners[count], corners[count + 1], corners[count + 2], corners[count + 3]) = (a, b, c, d);
        count += 4;
    }

    /// <summary>Draws what was added and forgets it.</summary>
    public void Draw()
    {
        if (count == 0) return;
        if (indexed < corners.Length)
        {
            indexed = corners.Length;
            triangles.Fill(corners, Indices(indexed / 4), oftenChanged: true);
        }
        else triangles.FillCorners(corners.AsSpan(0, count));
        triangles.Draw(0, count / 4 * 6);
        count = 0;
    }

    public void Dispose() => triangles.Dispose();

    private static int[] Indices(int quads)
    {
        ReadOnlySpan<int> one = [0, 1, 2, 0, 2, 3];
        var indices = new int[quads * one.Length];
        for (int i = 0; i < indices.Length; i++) indices[i] = i / one.Length * 4 + one[i % one.Length];
        return indices;
    }
}
