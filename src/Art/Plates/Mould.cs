using Velmora.Engine;

namespace Velmora.Art;

/// <summary>The layers that plates are made of. A part is a box in the colour of its lip, with the face inside it.</summary>
internal static class Mould
{
    public static readonly Colour Gloss = Colour.White;

    public static PlateLayer Box(Colour colour, float radius) => new(colour) { Radius = radius };

    public static PlateLayer Shadow(float down, float blur, Colour colour, float radius, float rim = 0) =>
        new PlateLayer(colour) { Radius = radius, Blur = blur, Rim = rim }.Down(down);

    /// <summary>The face of a part: the upper edge shines, and below it the lip shows.</summary>
    public static PlateLayer[] Face(Tint tint, float radius, float lip, float shine = 5, float shineOpacity = .5f, float inset = 0)
    {
        var face = new PlateLayer(tint.Top, tint.Bottom) { Inset = inset, Lower = lip, Radius = radius };
        return [face, Shine(face, shine, shineOpacity)];
    }

    /// <summary>A highlight along the upper edge of a layer.</summary>
    public static PlateLayer Shine(PlateLayer on, float height, float opacity) => Edge(on, height, Gloss.WithAlpha(opacity));

    /// <summary>A strip along the upper edge of a layer; below 0, along the lower one.</summary>
    public static PlateLayer Edge(PlateLayer on, float height, Colour colour) => on with { Top = colour, Bottom = colour, Cut = height };

    /// <summary>Rounded over its whole height.</summary>
    public const float Round = 999;
}
