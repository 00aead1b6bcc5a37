using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>A corner of a piece that lies flat on the window.</summary>
internal interface IFlatCorner<T> where T : unmanaged, IFlatCorner<T>
{
    /// <summary>Its place in pixels.</summary>
    Vector2 OnWindow { get; }

    static abstract T Between(in T a, in T b, float share);
}

/// <summary>Cuts convex pieces on the processor, so that masks need no draw call of their own.</summary>
internal static class Clipping
{
    /// <summary>Corners that a piece can have after all cuts: each adds one at most.</summary>
    public const int MostCorners = 12;

    /// <summary>Keeps what lies in a box; answers the new count of corners.</summary>
    public static int ToBox<T>(Span<T> corners, int count, Vector2 low, Vector2 high) where T : unmanaged, IFlatCorner<T>
    {
        if (Lies(corners[..count], low, high)) return count;
        count = ToSide(corners, count, new Vector3(1, 0, -low.X));
        count = ToSide(corners, count, new Vector3(-1, 0, high.X));
        count = ToSide(corners, count, new Vector3(0, 1, -low.Y));
        return ToSide(corners, count, new Vector3(0, -1, high.Y));
    }

    /// <summary>Copies what lies on the pixels along a line (0), before them (1) or behind them (-1).</summary>
    public static int ToStrip<T>(ReadOnlySpan<T> corners, Span<T> part, Vector3 line, int which) where T : unmanaged, IFlatCorner<T>
    {
        corners.CopyTo(part);
        var half = new Vector3(0, 0, .5f);
        int count = corners.Length;
        if (which >= 0) count = ToSide(part, count, line + (which == 0 ? half : -half));
        return which <= 0 ? ToSide(part, count, (which == 0 ? half : -half) - line) : count;
    }

    /// <summary>Keeps the points p with side.X p.X + side.Y p.Y + side.Z >= 0.</summary>
    private static int ToSide<T>(Span<T> corners, int count, Vector3 side) where T : unmanaged, IFlatCorner<T>
    {
        Span<T> kept = stackalloc T[MostCorners];
        int left = 0;
        for (int i = 0; i < count; i++)
        {
            ref var from = ref corners[i];
            ref var to = ref corners[(i + 1) % count];
            float a = Inside(from.OnWindow, side), b = Inside(to.OnWindow, side);
            if (a >= 0) kept[left++] = from;
            if (a < 0 != b < 0) kept[left++] = T.Between(from, to, a / (a - b));
        }
        kept[..left].CopyTo(corners);
        return left;
    }

    private static float Inside(Vector2 point, Vector3 side) => point.X * side.X + point.Y * side.Y + side.Z;

    private static bool Lies<T>(ReadOnlySpan<T> corners, Vector2 low, Vector2 high) where T : unmanaged, IFlatCorner<T>
    {
        foreach (ref readonly var corner in corners)
            if (Vector2.LessThanAny(corner.OnWindow, low) || Vector2.GreaterThanAny(corner.OnWindow, high)) return false;
        return true;
    }
}
