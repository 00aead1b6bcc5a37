/*
 * Gathers rectangles in an array on the processor until Draw sends them to a triangle buffer and
 * starts again from zero.
 */
namespace Velmora.Engine.Desktop;

/// <summary>Collects rectangles, each given by its corners in a circle, and draws all of them in one call.</summary>
internal sealed class QuadBuffer<T>(Gpu gpu) : IDisposable where T : unmanaged
{
    private readonly TriangleBuffer<T> _triangles = new(gpu);
    private T[] _corners = new T[256];
    private int _count, _indexed;

    public int Count => _count / 4;

    public void Add(in T a, in T b, in T c, in T d)
    {
        // Corners come in fours and the length starts at 256, so doubling once makes room enough.
        if (_count + 4 > _corners.Length) Array.Resize(ref _corners, _corners.Length * 2);
        (_corners[_count], _corners[_count + 1], _corners[_count + 2], _corners[_count + 3]) = (a, b, c, d);
        _count += 4;
    }

    /// <summary>Draws what was added and forgets it.</summary>
    public void Draw()
    {
        if (_count == 0) return;
        // Indices are built for the whole array, so they are sent only at the first drawing and
        // after growth; otherwise the corners alone are.
        if (_indexed < _corners.Length)
        {
            _indexed = _corners.Length;
            _triangles.Fill(_corners, Indices(_indexed / 4), oftenChanged: true);
        }
        else _triangles.FillCorners(_corners.AsSpan(0, _count));
        _triangles.Draw(0, _count / 4 * 6);
        _count = 0;
    }

    public void Dispose() => _triangles.Dispose();

    private static int[] Indices(int quads)
    {
        ReadOnlySpan<int> one = [0, 1, 2, 0, 2, 3];
        var indices = new int[quads * one.Length];
        // Two triangles share corners 0 and 2 of their rectangle: index 7 is 7 / 6 * 4 + one[1] =
        // 5, the second corner of the second rectangle.
        for (int i = 0; i < indices.Length; i++) indices[i] = i / one.Length * 4 + one[i % one.Length];
        return indices;
    }
}
