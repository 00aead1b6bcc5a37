using System.Numerics;

namespace Velmora.Engine.Desktop;

internal static class ColourNumbers
{
    /// <summary>The parts as shaders count them, from 0 to 1.</summary>
    public static Vector4 ToVector(this Colour colour) => new Vector4(colour.R, colour.G, colour.B, colour.A) / byte.MaxValue;
}
