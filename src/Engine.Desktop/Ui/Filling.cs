using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>
/// The part of the window in which a half-filled sprite shows: one or both sides of up to two lines. A side holds the points p with
/// X p.X + Y p.Y + Z >= 0, where X and Y have the length 1.
/// </summary>
internal readonly record struct Filling(Vector3 First, Vector3 Second, bool Either)
{
    private static readonly Vector3 Anywhere = new(0, 0, 1);

    public static readonly Filling Whole = new(Anywhere, Anywhere, false);

    /// <summary>The shown share of a rectangle in pixels along the frame's axes.</summary>
    public static Filling Of(in SpriteShape shape, in PixelFrame frame, Vector2 low, Vector2 high)
    {
        var end = (high - low) * shape.Fill;
        return shape.FillKind switch
        {
            FillKind.Horizontal => new Filling(Side(frame, low + end, new Vector2(-1, 0)), Anywhere, false),
            FillKind.Vertical => new Filling(Side(frame, high - end, new Vector2(0, 1)), Anywhere, false),
            FillKind.Radial when shape.Fill < 1 => Pie(frame, (low + high) / 2, shape.Fill),
            _ => Whole,
        };
    }

    /// <summary>How much of a pixel is shown, so that slanted ends are smooth.</summary>
    public float Share(Vector2 at)
    {
        float first = Math.Clamp(Distance(First, at) + .5f, 0, 1), second = Math.Clamp(Distance(Second, at) + .5f, 0, 1);
        return Either ? MathF.Max(first, second) : MathF.Min(first, second);
    }

    /// <summary>Clockwise from the top: between the line up and the line to the end, or on either side of them beyond the half.</summary>
    private static Filling Pie(in PixelFrame frame, Vector2 middle, float share)
    {
        var (sin, cos) = MathF.SinCos(share * MathF.Tau);
        return new Filling(Side(frame, middle, new Vector2(1, 0)), Side(frame, middle, new Vector2(-cos, -sin)), share > .5f);
    }

    /// <summary>The side of a point that a direction looks to.</summary>
    private static Vector3 Side(in PixelFrame frame, Vector2 point, Vector2 direction)
    {
        var looks = frame.Right * direction.X + frame.Down * direction.Y;
        return new Vector3(looks, -Vector2.Dot(looks, frame.OnWindow(point)));
    }

    private static float Distance(Vector3 side, Vector2 at) => side.X * at.X + side.Y * at.Y + side.Z;
}
