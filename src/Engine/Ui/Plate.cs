namespace Velmora.Engine;

/// <summary>
/// A dressed box: face, rim, lip, gloss and shadow are layers, drawn in order. A plate stretches to any size; its radii, lips and
/// rims keep theirs.
/// </summary>
public sealed record Plate(params PlateLayer[] Layers) : SpriteLook
{
    public bool Equals(Plate? other) => ReferenceEquals(this, other);

    public override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this);
}

/// <summary>One rounded box of a plate, with a colour that may run from top to bottom. Sizes are canvas units.</summary>
public readonly record struct PlateLayer(Colour Top, Colour Bottom)
{
    public PlateLayer(Colour colour) : this(colour, colour) { }

    /// <summary>Distances from the plate's edges inwards; negative ones reach out.</summary>
    public float Left { get; init; }
    public float Right { get; init; }
    public float Upper { get; init; }
    public float Lower { get; init; }

    /// <summary>Sets all four distances.</summary>
    public float Inset { init => (Left, Right, Upper, Lower) = (value, value, value, value); }

    /// <summary>Moves the box down by changing upper and lower distance.</summary>
    public PlateLayer Down(float by) => this with { Upper = Upper + by, Lower = Lower - by };

    /// <summary>The share of the height that is kept, from the top: 0 counts as all of it.</summary>
    public float HeightShare { get; init; }

    public float Radius { get; init; }

    /// <summary>Leaves the upper or the lower corners square, for what joins another plate there.</summary>
    public bool SquareTop { get; init; }
    public bool SquareBottom { get; init; }

    /// <summary>Softness of the edge: a shadow.</summary>
    public float Blur { get; init; }

    /// <summary>Above 0 only a highlight of that height along the upper edge is drawn, below 0 a shade along the lower one.</summary>
    public float Cut { get; init; }

    /// <summary>
    /// Above 0 the middle is left out, farther than this from every edge, because something covers it:
    /// filling pixels is what an interface costs.
    /// </summary>
    public float Rim { get; init; }
}
