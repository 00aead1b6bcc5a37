using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>Cuts convex pieces of the interface on the processor, so that masks need no draw call of their own.</summary>
internal static class Clipping
{
    /// <summary>Corners that a piece can have after all cuts: each adds one at most.</summary>
    public const int MostCorners = 12;

    /// <summary>Keeps what lies in a box; answers the new count of corners.</summary>
    public static int ToBox(Span<UiCorner> corners, int count, Vector2 low, Vector2 high)
    {
        if (Lies(corners[..count], low, high)) return count;
        count = ToSide(corners, count, new Vector3(1, 0, -low.X));
        count = ToSide(corners, count, new Vector3(-1, 0, high.X));
        count = ToSide(corners, count, new Vector3(0, 1, -low.Y));
        return ToSide(corners, count, new Vector3(0, -1, high.Y));
    }

    /// <summary>Copies what lies on the pixels along a line (0), before them (1) or behind them (-1).</summary>
    public static int ToStrip(ReadOnlySpan<UiCorner> corners, Span<UiCorner> part, Vector3 line, int which)
    {
        corners.CopyTo(part);
        var half = new Vector3(0, 0, .5f);
        int count = corners.Length;
        if (which >= 0) count = ToSide(part, count, line + (which == 0 ? half : -half));
        return which <= 0 ? ToSide(part, count, (which == 0 ? half : -half) - line) : count;
    }

    /// <summary>Keeps the points p with side.X p.X + side.Y p.Y + side.Z >= 0.</summary>
    private static int ToSide(Span<UiCorner> corners, int count, Vector3 side)
    {
        Span<UiCorner> kept = stackalloc UiCorner[MostCorners];
        int left = 0;
        for (int i = 0; i < count; i++)
        {
            ref var from = ref corners[i];
            ref var to = ref corners[(i + 1) % count];
            float a = Inside(from, side), b = Inside(to, side);
            if (a >= 0) kept[left++] = from;
            if (a < 0 != b < 0) kept[left++] = UiCorner.Between(from, to, a / (a - b));
        }
        kept[..left].CopyTo(corners);
        return left;
    }

    private static float Inside(in UiCorner corner, Vector3 side) => corner.Position.X * side.X + corner.Position.Y * side.Y + side.Z;

    private static bool Lies(ReadOnlySpan<UiCorner> corners, Vector2 low, Vector2 high)
    {
        foreach (ref readonly var corner in corners)
            if (corner.Position.X < low.X || corner.Position.Y < low.Y || corner.Position.X > high.X || corner.Position.Y > high.Y)
                return false;
        return true;
    }
}
