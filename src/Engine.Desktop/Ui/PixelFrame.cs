using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>
/// Where something lies on the window: its own units become pixels along two axes, right and down, that may be turned. Everything is
/// painted in these pixels, so that corners, rims and outlines keep their shape.
/// </summary>
internal readonly record struct PixelFrame
{
    /// <summary>The depth of what nothing covers.</summary>
    public const float InFront = -1;

    private const float Nearly = 1e-4f;

    public PixelFrame(in UiPlace place, float pixelScale, float windowHeight)
    {
        var m = place.ToScreen;
        Vector2 right = new Vector2(m.M11, -m.M12) * pixelScale, down = new Vector2(-m.M21, m.M22) * pixelScale;
        Scale = new Vector2(right.Length(), down.Length());
        (Right, Down) = (right / Scale.X, down / Scale.Y);
        Origin = new Vector2(m.M31 * pixelScale, windowHeight - m.M32 * pixelScale);
        ClipLow = new Vector2(place.ClipLow.X * pixelScale, windowHeight - place.ClipHigh.Y * pixelScale);
        ClipHigh = new Vector2(place.ClipHigh.X * pixelScale, windowHeight - place.ClipLow.Y * pixelScale);
        Filling = Filling.Whole;
        IsStraight = MathF.Abs(Right.Y) < Nearly && MathF.Abs(Down.X) < Nearly;
    }

    /// <summary>Pixels for one unit along each axis.</summary>
    public Vector2 Scale { get; }

    public Vector2 Right { get; }
    public Vector2 Down { get; }

    /// <summary>Where the units begin, counted from the window's upper left corner, as are the corners of the clip.</summary>
    public Vector2 Origin { get; }

    public Vector2 ClipLow { get; }
    public Vector2 ClipHigh { get; }

    /// <summary>Not turned, though perhaps mirrored: whole pixels of a picture can lie on whole pixels of the window.</summary>
    public bool IsStraight { get; }

    /// <summary>Depth in the window, from -1 in front to 1: what the world shows nearer than this covers it.</summary>
    public float Depth { get; init; }

    /// <summary>What is shown besides the clip.</summary>
    public Filling Filling { get; init; }

    /// <summary>A point in own units, y up, as pixels along the axes.</summary>
    public Vector2 Along(Vector2 own) => own * new Vector2(Scale.X, -Scale.Y);

    public Vector2 OnWindow(Vector2 along) => Origin + Right * along.X + Down * along.Y;

    /// <summary>The nearest point along the axes at which a whole pixel of the window begins.</summary>
    public Vector2 Snap(Vector2 along)
    {
        if (!IsStraight) return along;
        var at = OnWindow(along);
        return (new Vector2(MathF.Round(at.X), MathF.Round(at.Y)) - Origin) * new Vector2(Right.X, Down.Y);
    }
}
