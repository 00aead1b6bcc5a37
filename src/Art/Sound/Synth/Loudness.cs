using Velmora.Engine;

namespace Velmora.Art;

/// <summary>Loudness as the ear weighs it (ITU-R BS.1770): whole tunes by their average, effects by their loudest 0.4 s.</summary>
public static class Loudness
{
    private const int Block = SoundTake.Rate / 10, Moment = 4;

    public static double Of(Recording recording) => recording.Seconds > 30 ? Average(recording) : Loudest(recording);

    public static double Average(Recording recording) => InLufs(Moments(recording).Average());

    public static double Loudest(Recording recording) => InLufs(Moments(recording).Max());

    private static double InLufs(double power) => -.691 + 10 * Math.Log10(power + 1e-12);

    /// <summary>The weighed power of every 0.4 s.</summary>
    private static IEnumerable<double> Moments(Recording recording)
    {
        var energy = new double[Math.Max(Moment, (recording.Length + Block - 1) / Block)];
        foreach (float[] side in recording.Sides) Weigh(side, energy);
        return Enumerable.Range(0, energy.Length - Moment + 1).Select(i => energy[i..(i + Moment)].Average() / Block * 2 / recording.Sides.Length);
    }

    /// <summary>The head lifts what is high, and the ear hardly hears what is very low.</summary>
    private static void Weigh(float[] samples, double[] energy)
    {
        const double lift = 1.58486, bend = 1.77992;
        var head = new BandFilter(1681.97, .70718);
        var ear = new BandFilter(38.135, .50033);
        for (int i = 0; i < samples.Length; i++)
        {
            head.Feed(samples[i]);
            ear.Feed(lift * head.High + bend * head.Band + head.Low);
            energy[i / Block] += ear.High * ear.High;
        }
    }
}
