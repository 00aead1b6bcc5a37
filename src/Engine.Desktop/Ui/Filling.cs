using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>Cuts a frame down to the shown share of what lies in it.</summary>
internal static class Filling
{
    public static PixelFrame Cut(in PixelFrame frame, Vector2 low, Vector2 high, in SpriteShape shape)
    {
        var size = high - low;
        return shape.FillKind switch
        {
            FillKind.Horizontal => frame with { FirstSide = Side(frame, low + size * shape.Fill, new Vector2(-1, 0)) },
            FillKind.Vertical => frame with { FirstSide = Side(frame, high - size * shape.Fill, new Vector2(0, 1)) },
            FillKind.Radial => Pie(frame, (low + high) / 2, shape.Fill),
            _ => frame,
        };
    }

    /// <summary>Whether a plate filled from the left is long enough to grow with its round end; before that it comes into view by a cut.</summary>
    public static bool Grows(Vector2 low, Vector2 high, in SpriteShape shape) =>
        shape.FillKind == FillKind.Horizontal && (high.X - low.X) * shape.Fill >= high.Y - low.Y;

    /// <summary>Clockwise from the top: between the line up and the line to the end, or on either side of them beyond the half.</summary>
    private static PixelFrame Pie(in PixelFrame frame, Vector2 middle, float share)
    {
        if (share >= 1) return frame;
        var (sin, cos) = MathF.SinCos(share * MathF.Tau);
        return frame with
        {
            FirstSide = Side(frame, middle, new Vector2(1, 0)),
            SecondSide = Side(frame, middle, new Vector2(-cos, -sin)),
            EitherSide = share > .5f,
        };
    }

    /// <summary>The side of a point that a direction looks to.</summary>
    private static Vector3 Side(in PixelFrame frame, Vector2 point, Vector2 direction)
    {
        var looks = frame.Right * direction.X + frame.Down * direction.Y;
        return new Vector3(looks, -Vector2.Dot(looks, frame.OnWindow(point)));
    }
}
