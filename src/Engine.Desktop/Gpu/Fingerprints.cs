using System.Numerics;
using System.Runtime.InteropServices;

namespace Velmora.Engine.Desktop;

/// <summary>Numbers that are equal for equal pieces, to tell what has changed since the last frame.</summary>
internal static class Fingerprints
{
    /// <summary>Four corners always fill whole words.</summary>
    public static ulong Of<T>(ReadOnlySpan<T> quad, ulong sum = 0) where T : unmanaged
    {
        foreach (ulong part in MemoryMarshal.Cast<T, ulong>(quad)) sum = Mix(sum, part);
        return sum;
    }

    public static ulong Mix(ulong sum, ulong part) => (BitOperations.RotateLeft(sum, 29) ^ part) * 0x9E3779B97F4A7C15 + 1;
}
