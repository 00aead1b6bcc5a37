using System.Numerics;
using System.Runtime.CompilerServices;

namespace Velmora.Engine.Desktop;

/// <summary>What a far eye or light sees of some triangles: for every texel the height, towards it, of the first thing it meets.</summary>
internal sealed class DepthMap
{
    private float[] nearest = [], x = [], y = [], h = [];
    private Vector3 right, up;
    private float shiftX, shiftY;
    private int width, height;

    /// <summary>Points to the eye or light.</summary>
    public Vector3 Direction { get; private set; }

    /// <summary>Draws the triangles that face <paramref name="direction"/>, as far as they lie before or behind a region.</summary>
    public void Draw(Vector3 direction, ReadOnlySpan<Vector3> points, ReadOnlySpan<int> triangles, in Box region, float texel)
    {
        Frame(direction, region, texel);
        if (nearest.Length < width * height) nearest = new float[width * height * 5 / 4];
        Array.Fill(nearest, float.MinValue, 0, width * height);

        if (x.Length < points.Length) (x, y, h) = (new float[points.Length], new float[points.Length], new float[points.Length]);
        for (int i = 0; i < points.Length; i++)
        {
            x[i] = Vector3.Dot(points[i], right) + shiftX;
            y[i] = Vector3.Dot(points[i], up) + shiftY;
            h[i] = Vector3.Dot(points[i], direction);
        }
        for (int i = 0; i < triangles.Length; i += 3) Walk(triangles[i], triangles[i + 1], triangles[i + 2], float.NaN);
    }

    /// <summary>The height, towards the eye, of what lies in front of a point or at it.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public float HeightAt(Vector3 point)
    {
        int column = (int)(Vector3.Dot(point, right) + shiftX), row = (int)(Vector3.Dot(point, up) + shiftY);
        return (uint)column < (uint)width && (uint)row < (uint)height ? nearest[row * width + column] : float.MinValue;
    }

    /// <summary>Whether nothing lies more than a slack in front of a point.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public bool Reaches(Vector3 point, float slack) => HeightAt(point) <= Vector3.Dot(point, Direction) + slack;

    /// <summary>
    /// Whether any part of a triangle, given by the numbers of the drawn points, is in sight or at most a slack behind what is.
    /// </summary>
    public bool Sees(int a, int b, int c, float slack) => InFront(a, slack) || InFront(b, slack) || InFront(c, slack) || Walk(a, b, c, slack);

    private bool InFront(int point, float slack)
    {
        int column = (int)x[point], row = (int)y[point];
        return (uint)column < (uint)width && (uint)row < (uint)height && h[point] > nearest[row * width + column] - slack;
    }

    /// <summary>Lays the texels so that they cover the region as seen along the direction.</summary>
    private void Frame(Vector3 direction, in Box region, float texel)
    {
        Direction = direction;
        right = Vector3.Normalize(Vector3.Cross(MathF.Abs(direction.Y) > .99f ? Vector3.UnitX : Vector3.UnitY, direction));
        up = Vector3.Cross(direction, right);
        var half = region.Size / 2;
        float reachX = Vector3.Dot(half, Vector3.Abs(right)), reachY = Vector3.Dot(half, Vector3.Abs(up));
        (right, up) = (right / texel, up / texel);
        (width, height) = ((int)(2 * reachX / texel) + 3, (int)(2 * reachY / texel) + 3);
        shiftX = reachX / texel + 1 - Vector3.Dot(region.Middle, right);
        shiftY = reachY / texel + 1 - Vector3.Dot(region.Middle, up);
    }

    /// <summary>Goes over the texels of a triangle: draws it, or with a slack answers whether one of them is in sight.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private bool Walk(int a, int b, int c, float slack)
    {
        float xa = x[a], ya = y[a], x1 = x[b] - xa, y1 = y[b] - ya, x2 = x[c] - xa, y2 = y[c] - ya, area = x1 * y2 - x2 * y1;
        if (area < 1e-6f) return false;
        int top = (int)MathF.Ceiling(MathF.Max(0, ya + MathF.Min(0, MathF.Min(y1, y2)) - .5f));
        int bottom = (int)MathF.Floor(MathF.Min(height - 1, ya + MathF.Max(0, MathF.Max(y1, y2)) - .5f));
        if (top > bottom) return false;

        float h1 = h[b] - h[a], h2 = h[c] - h[a], slopeX = (h1 * y2 - h2 * y1) / area, slopeY = (h2 * x1 - h1 * x2) / area;
        for (int row = top; row <= bottom; row++)
        {
            // The triangle crosses the middle of this row between its leftmost and rightmost edge.
            float middle = row + .5f, left = float.MaxValue, rightmost = float.MinValue;
            Cross(a, b, middle, ref left, ref rightmost);
            Cross(b, c, middle, ref left, ref rightmost);
            Cross(c, a, middle, ref left, ref rightmost);
            int from = (int)MathF.Ceiling(MathF.Max(0, left - .5f)), to = (int)MathF.Floor(MathF.Min(width - 1, rightmost - .5f));
            float at = h[a] + (from + .5f - xa) * slopeX + (middle - ya) * slopeY;
            int texel = row * width + from;
            if (float.IsNaN(slack))
            {
                for (int column = from; column <= to; column++, texel++, at += slopeX)
                    if (at > nearest[texel]) nearest[texel] = at;
            }
            else
            {
                for (int column = from; column <= to; column++, texel++, at += slopeX)
                    if (at > nearest[texel] - slack) return true;
            }
        }
        return false;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private void Cross(int a, int b, float row, ref float left, ref float rightmost)
    {
        float ya = y[a], yb = y[b];
        if (ya > row == yb > row) return;
        float at = x[a] + (row - ya) * (x[b] - x[a]) / (yb - ya);
        left = MathF.Min(left, at);
        rightmost = MathF.Max(rightmost, at);
    }
}
