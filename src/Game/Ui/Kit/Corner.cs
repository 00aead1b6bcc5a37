using System.Numerics;

namespace Velmora.Game;

/// <summary>From where a place is measured: inwards from a corner or an edge, or right and down from the middle.</summary>
public enum Corner
{
    TopLeft, Top, TopRight,
    Left, Middle, Right,
    BottomLeft, Bottom, BottomRight,
}

internal static class Corners
{
    /// <summary>The corner as an anchor: (0, 0) is the lower left.</summary>
    public static Vector2 Anchor(this Corner corner) => new((int)corner % 3 / 2f, 1 - (int)corner / 3 / 2f);

    /// <summary>Which way distances from it count, in a space whose y points up.</summary>
    public static Vector2 Inwards(this Corner corner) => new((int)corner % 3 == 2 ? -1 : 1, (int)corner / 3 == 2 ? 1 : -1);
}
