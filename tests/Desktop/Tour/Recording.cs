using System.Runtime.InteropServices;

namespace Velmora.Desktop.Tests;

/// <summary>What a game plays into the file of a <see cref="SpareDesktop"/>, as the peak of each tenth of a second.</summary>
internal sealed class Recording(string file)
{
    /// <summary>Samples: SDL writes 44,100 pairs of floats a second.</summary>
    private const int Tenth = 4410 * 2;

    public float[] Peaks
    {
        get
        {
            var samples = MemoryMarshal.Cast<byte, float>(File.ReadAllBytes(file));
            float[] peaks = new float[samples.Length / Tenth];
            for (int i = 0; i < peaks.Length * Tenth; i++) peaks[i / Tenth] = MathF.Max(peaks[i / Tenth], MathF.Abs(samples[i]));
            return peaks;
        }
    }
}
