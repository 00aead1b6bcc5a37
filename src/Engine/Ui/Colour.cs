using System.Globalization;

namespace Velmora.Engine;

/// <summary>A screen colour: four sRGB bytes. It becomes linear only inside the light.</summary>
public readonly record struct Colour(byte R, byte G, byte B, byte A = 255)
{
    public static readonly Colour White = new(255, 255, 255), Black = new(0, 0, 0), Clear = new(255, 255, 255, 0);

    /// <summary>From hex RGB, such as "F0527F", with an opacity from 0 to 1.</summary>
    public static Colour Hex(string rgb, float opacity = 1)
    {
        int value = int.Parse(rgb, NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        return new Colour((byte)(value >> 16), (byte)(value >> 8), (byte)value, (byte)(opacity * 255 + .5f));
    }

    public static implicit operator Colour(string rgb) => Hex(rgb);

    /// <summary>From numbers between 0 and 1.</summary>
    public static Colour From(float r, float g, float b, float a = 1)
    {
        static byte Part(float value) => (byte)(Math.Clamp(value, 0, 1) * 255 + .5f);
        return new Colour(Part(r), Part(g), Part(b), Part(a));
    }

    public float Alpha => A / 255f;

    public Colour WithAlpha(float alpha) => this with { A = (byte)(Math.Clamp(alpha, 0, 1) * 255 + .5f) };

    public static Colour Mix(Colour from, Colour to, float share)
    {
        byte Part(byte a, byte b) => (byte)(a + (b - a) * Math.Clamp(share, 0, 1) + .5f);
        return new Colour(Part(from.R, to.R), Part(from.G, to.G), Part(from.B, to.B), Part(from.A, to.A));
    }

    /// <summary>Both colours multiplied: how a tint works.</summary>
    public static Colour operator *(Colour a, Colour b)
    {
        static byte Part(byte a, byte b) => (byte)((a * b + 127) / 255);
        return new Colour(Part(a.R, b.R), Part(a.G, b.G), Part(a.B, b.B), Part(a.A, b.A));
    }
}
