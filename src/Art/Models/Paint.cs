using System.Numerics;
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>A colour and how it lies on a solid: usually darker at the foot than at the top, sometimes with a glow of its own.</summary>
public readonly record struct Paint(Colour Colour)
{
    /// <summary>Brightness at the foot and at the top; the solid decides where none is given.</summary>
    public (double Foot, double Top)? Shade { get; init; }

    /// <summary>Linear light that the surface adds by itself.</summary>
    public Vector3 Glow { get; init; }

    public static implicit operator Paint(Colour colour) => new(colour);
    public static implicit operator Paint(string rgb) => new(rgb);

    public Paint Even => Shaded(1, 1);

    public Paint Shaded(double foot, double top = 1.04) => this with { Shade = (foot, top) };

    public Paint Lit(Colour glow, double strength = .55) => this with { Glow = Linear(glow) * (float)strength };

    /// <summary>Shines a little in its own colour.</summary>
    public Paint Shining(double strength) => Lit(Colour, strength);

    public static Vector3 Linear(Colour colour) => new(Channels[colour.R], Channels[colour.G], Channels[colour.B]);

    private static readonly float[] Channels = [.. Enumerable.Range(0, 256).Select(value =>
    {
        float c = value / 255f;
        return c <= .04045f ? c / 12.92f : MathF.Pow((c + .055f) / 1.055f, 2.4f);
    })];
}
