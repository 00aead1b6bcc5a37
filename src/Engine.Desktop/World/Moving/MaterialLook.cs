using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>What a material does to a model at one moment.</summary>
internal readonly record struct MaterialLook(
    Colour Tint, Colour Filling, float FillingHue, float Full, float Built, float BuiltOpacity, float LeastOpacity, float Opacity, Vector2 Moved)
{
    public static readonly MaterialLook Plain = Of(new Material(""));

    public static MaterialLook Of(Material? material) => material is null
        ? Plain
        : new MaterialLook(material.ColourOf("_Color"), material.ColourOf("_Color2"), material["_ColorShiftGradient2"], material["_Full"],
            material["_full_anim"], material["_fill_mult"], material["_alphaMin"], material["_Dissolve"], material.Offset);

    /// <summary>It changes no more than the model's colour.</summary>
    public bool IsPainted => this == Plain with { Tint = Tint };

    /// <summary>How dark the model's shadow is: that of a plan is as faint as what is not built of it.</summary>
    public float Shadow => Opacity * LeastOpacity;

    /// <summary>The filling's colour in linear light, its hue turned.</summary>
    public Vector3 FillingLight
    {
        get
        {
            var colour = Lighting.Linear(Filling);
            if (FillingHue == 0) return colour;
            var grey = Vector3.Normalize(Vector3.One);
            return Vector3.Max(Vector3.Zero, Vector3.Transform(colour, Quaternion.CreateFromAxisAngle(grey, float.DegreesToRadians(FillingHue))));
        }
    }
}
