using System.Numerics;
using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace Velmora.Engine.Desktop;

/// <summary>A shape where it stands, relative to the middle of its block, and what its colours are multiplied with.</summary>
internal readonly record struct Stood(Shape Shape, Matrix4x4 Place, Colour Tint)
{
    /// <summary>Around all that looks different because it stands there.</summary>
    public Box Influence => Shape.Influence(Shape.Box.Placed(Place));
}

/// <summary>Everything that decides how a block of ground and what stands on it are lit.</summary>
/// <param name="Own">What stands in the block.</param>
/// <param name="Around">What throws shadows into it from outside, and what lies flat in it.</param>
/// <param name="Grain">How fine the light is: 1 for a town, less for a room.</param>
internal sealed record BlockContent(Stood[] Own, Stood[] Around, Lighting Lighting, Look Look, float Grain)
{
    /// <summary>Counts the changes to how light and pictures are made and kept: older files are not used any more.</summary>
    private const int Edition = 1;

    public bool IsSameAs(BlockContent other) =>
        Own.AsSpan().SequenceEqual(other.Own) && Around.AsSpan().SequenceEqual(other.Around) && IsSeenAs(other);

    /// <summary>Around what has come or gone with all that it shades; null when other things differ.</summary>
    public Box? DifferenceTo(BlockContent other)
    {
        if (!IsSeenAs(other)) return null;
        Stood[] now = [.. Own, .. Around], before = [.. other.Own, .. other.Around], different = [.. now.Except(before), .. before.Except(now)];
        return different.Length == 0 ? null : different.Aggregate(Box.Empty, static (box, stood) => box.With(stood.Influence));
    }

    /// <summary>A name for the result: the same content gives the same, wherever the block lies.</summary>
    public string Hash()
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        var light = Lighting.Light;
        Append<float>([Edition, Grain, light.SunStrength, light.SkyStrength, light.AroundStrength, light.Shoulder]);
        Append([light.ToSun, Look.Forward, Look.Up]);
        Append([light.Sun, light.Sky, light.Above, light.Below]);
        foreach (var group in (Stood[][])[Own, Around])
        {
            Append([group.Length]);
            foreach (var (shape, place, tint) in group)
            {
                Append(shape.Hash);
                Append([tint]);
                Append([Rounded(place.M11), Rounded(place.M12), Rounded(place.M13), Rounded(place.M21), Rounded(place.M22), Rounded(place.M23),
                    Rounded(place.M31), Rounded(place.M32), Rounded(place.M33), Rounded(place.M41), Rounded(place.M42), Rounded(place.M43)]);
            }
        }
        return Convert.ToHexStringLower(hash.GetHashAndReset().AsSpan(0, 16));

        void Append<T>(ReadOnlySpan<T> values) where T : unmanaged => hash.AppendData(MemoryMarshal.AsBytes(values));
    }

    private bool IsSeenAs(BlockContent other) => (Lighting, Look, Grain).Equals((other.Lighting, other.Look, other.Grain));

    /// <summary>Thousandths: two places that differ by less are the same.</summary>
    private static int Rounded(float value) => (int)MathF.Round(value * 1000);
}
