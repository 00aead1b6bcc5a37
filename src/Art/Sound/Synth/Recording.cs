using Velmora.Engine;

namespace Velmora.Art;

/// <summary>A finished recording: one side or two, samples from -1 to 1.</summary>
public sealed record Recording(float[][] Sides, bool Loops)
{
    public int Length => Sides[0].Length;
    public double Seconds => Length / (double)SoundTake.Rate;
    public float Peak => Sides.Max(side => side.Max(Math.Abs));

    /// <summary>
    /// How loud a click its ends would make: their level against the peak; in a loop the step over the seam against the largest step elsewhere.
    /// </summary>
    public double Edge => Sides.Max(side => Loops
        ? Math.Abs(side[0] - side[^1]) / side.Skip(1).Zip(side, (next, last) => Math.Abs(next - last)).Max()
        : Math.Max(Math.Abs(side[0]), Math.Abs(side[^1])) / Peak);

    /// <summary>Sets the loudness and rounds off peaks above -3 dB, so that none passes -1 dB.</summary>
    public Recording At(double loudness)
    {
        float gain = (float)Math.Pow(10, (loudness - Loudness.Of(this)) / 20);
        foreach (float[] side in Sides)
            for (int i = 0; i < side.Length; i++)
                side[i] = Soften(side[i] * gain);
        return this;
    }

    public SoundTake ToTake()
    {
        var samples = new short[Length * Sides.Length];
        for (int side = 0; side < Sides.Length; side++)
            for (int i = 0; i < Length; i++)
                samples[i * Sides.Length + side] = (short)MathF.Round(Sides[side][i] * short.MaxValue);
        return new SoundTake(samples, Sides.Length);
    }

    private static float Soften(float sample)
    {
        const float knee = .708f, room = .18f;
        float size = Math.Abs(sample);
        return size < knee ? sample : Math.Sign(sample) * (knee + room * MathF.Tanh((size - knee) / room));
    }
}
