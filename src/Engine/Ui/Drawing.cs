using System.Numerics;

namespace Velmora.Engine;

/// <summary>A vector picture, y pointing down; it is drawn sharp at every size it is shown in.</summary>
public sealed record Drawing(params DrawnShape[] Shapes) : SpriteLook
{
    /// <summary>Width and height in the units of its paths.</summary>
    public Vector2 Size { get; init; } = new(100);

    /// <summary>A path that leaves out what lies outside of it.</summary>
    public string? Clip { get; init; }

    public bool Equals(Drawing? other) => ReferenceEquals(this, other);

    public override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this);
}

/// <summary>A path in the notation of SVG, filled or stroked with a colour that may run between two heights.</summary>
public sealed record DrawnShape(string Path, Colour Top, Colour Bottom)
{
    public DrawnShape(string path, Colour colour) : this(path, colour, colour) { }

    /// <summary>Where the top and the bottom colour lie.</summary>
    public float From { get; init; }
    public float To { get; init; } = 100;

    /// <summary>Above 0 the path is a line of this width with round ends; else it is filled.</summary>
    public float Stroke { get; init; }

    /// <summary>A circle as a path.</summary>
    public static string Circle(float x, float y, float radius) => FormattableString.Invariant(
        $"M{x - radius} {y}a{radius} {radius} 0 1 0 {2 * radius} 0a{radius} {radius} 0 1 0 {-2 * radius} 0z");
}
