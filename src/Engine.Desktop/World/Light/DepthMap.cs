using System.Numerics;
using System.Runtime.CompilerServices;

namespace Velmora.Engine.Desktop;

/// <summary>What a far eye or light sees of some triangles: for every texel the height, towards it, of the first thing it meets.</summary>
internal sealed class DepthMap
{
    private float[] _nearest = [];

    /// <summary>The drawn points as the eye sees them: column, row, and height towards it.</summary>
    private Vector3[] _seen = [];
    private Matrix4x4 _view;
    private int _width, _height;

    /// <summary>Points to the eye or light.</summary>
    public Vector3 Direction { get; private set; }

    /// <summary>Draws the triangles that face <paramref name="direction"/>, as far as they lie before or behind a region.</summary>
    public void Draw(Vector3 direction, ReadOnlySpan<Vector3> points, ReadOnlySpan<int> triangles, in Box region, float texel)
    {
        Frame(direction, region, texel);
        if (_nearest.Length < _width * _height) _nearest = new float[_width * _height * 5 / 4];
        Array.Fill(_nearest, float.MinValue, 0, _width * _height);

        if (_seen.Length < points.Length) _seen = new Vector3[points.Length];
        for (int i = 0; i < points.Length; i++) _seen[i] = Vector3.Transform(points[i], _view);
        for (int i = 0; i < triangles.Length; i += 3) Walk(triangles[i], triangles[i + 1], triangles[i + 2], draw: true);
    }

    /// <summary>The height, towards the eye, of what lies in front of a point or at it.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public float HeightAt(Vector3 point) => Nearest(Vector3.Transform(point, _view));

    /// <summary>Whether nothing lies more than a slack in front of a point.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public bool Reaches(Vector3 point, float slack)
    {
        var at = Vector3.Transform(point, _view);
        return Nearest(at) <= at.Z + slack;
    }

    /// <summary>
    /// Whether any part of a triangle, given by the numbers of the drawn points, is in sight or at most a slack behind what is.
    /// </summary>
    public bool Sees(int a, int b, int c, float slack) =>
        InFront(a, slack) || InFront(b, slack) || InFront(c, slack) || Walk(a, b, c, draw: false, slack);

    private bool InFront(int point, float slack) => _seen[point].Z > Nearest(_seen[point], float.MaxValue) - slack;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private float Nearest(Vector3 at, float outside = float.MinValue)
    {
        int column = (int)at.X, row = (int)at.Y;
        return (uint)column < (uint)_width && (uint)row < (uint)_height ? _nearest[row * _width + column] : outside;
    }

    /// <summary>Lays the texels so that they cover the region as seen along the direction.</summary>
    private void Frame(Vector3 direction, in Box region, float texel)
    {
        Direction = direction;
        var right = Vector3.Normalize(Vector3.Cross(MathF.Abs(direction.Y) > .99f ? Vector3.UnitX : Vector3.UnitY, direction));
        var up = Vector3.Cross(direction, right);
        var half = region.Size / 2;
        float reachX = Vector3.Dot(half, Vector3.Abs(right)), reachY = Vector3.Dot(half, Vector3.Abs(up));
        (right, up) = (right / texel, up / texel);
        (_width, _height) = ((int)(2 * reachX / texel) + 3, (int)(2 * reachY / texel) + 3);
        float shiftX = reachX / texel + 1 - Vector3.Dot(region.Middle, right), shiftY = reachY / texel + 1 - Vector3.Dot(region.Middle, up);
        _view = new Matrix4x4(
            right.X, up.X, direction.X, 0,
            right.Y, up.Y, direction.Y, 0,
            right.Z, up.Z, direction.Z, 0,
            shiftX, shiftY, 0, 1);
    }

    /// <summary>Goes over the texels of a triangle: draws it, or only answers whether one of them is in sight or at most a slack behind.</summary>
    private bool Walk(int a, int b, int c, bool draw, float slack = 0)
    {
        Vector3 p = _seen[a], q = _seen[b], r = _seen[c], pq = q - p, pr = r - p;
        float area = pq.X * pr.Y - pr.X * pq.Y;
        if (area < 1e-6f) return false;
        int top = (int)MathF.Ceiling(float.MaxNative(0, float.MinNative(p.Y, float.MinNative(q.Y, r.Y)) - .5f));
        int bottom = (int)MathF.Floor(float.MinNative(_height - 1, float.MaxNative(p.Y, float.MaxNative(q.Y, r.Y)) - .5f));
        if (top > bottom) return false;

        float slopeX = (pq.Z * pr.Y - pr.Z * pq.Y) / area, slopeY = (pr.Z * pq.X - pq.Z * pr.X) / area;
        for (int row = top; row <= bottom; row++)
        {
            // The triangle crosses the middle of this row between its leftmost and rightmost edge.
            float middle = row + .5f, left = float.MaxValue, rightmost = float.MinValue;
            Cross(p, q, middle, ref left, ref rightmost);
            Cross(q, r, middle, ref left, ref rightmost);
            Cross(r, p, middle, ref left, ref rightmost);
            int from = (int)MathF.Ceiling(float.MaxNative(0, left - .5f)), to = (int)MathF.Floor(float.MinNative(_width - 1, rightmost - .5f));
            if (from > to) continue;
            float at = p.Z + (from + .5f - p.X) * slopeX + (middle - p.Y) * slopeY;
            foreach (ref float texel in _nearest.AsSpan(row * _width + from, to - from + 1))
            {
                if (at > texel - slack)
                {
                    if (!draw) return true;
                    texel = at;
                }
                at += slopeX;
            }
        }
        return false;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static void Cross(Vector3 a, Vector3 b, float row, ref float left, ref float rightmost)
    {
        if (a.Y > row == b.Y > row) return;
        float at = a.X + (row - a.Y) * (b.X - a.X) / (b.Y - a.Y);
        left = float.MinNative(left, at);
        rightmost = float.MaxNative(rightmost, at);
    }
}
