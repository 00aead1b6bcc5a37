using System.Numerics;

namespace Velmora.Tour;

/// <summary>A rectangle of pixels, counted from the upper left corner.</summary>
public readonly record struct Box(Vector2 Low, Vector2 High)
{
    public Vector2 Middle => (Low + High) / 2;

    public Vector2 Size => High - Low;

    public bool Contains(Box other) => Vector2.Min(Low, other.Low) == Low && Vector2.Max(High, other.High) == High;
}
