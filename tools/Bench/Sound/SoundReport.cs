using System.Diagnostics;
using Velmora.Art;
using Velmora.Engine;

namespace Velmora.Bench;

/// <summary>
/// Makes every sound, writes each as a wave file, draws the tunes, and prints what a listener would notice: loudness, peaks, clicks at the
/// edges, what small speakers leave of it (above 300 Hz), sharp highs (above 8 kHz), and how much lies on the notes of the game's key;
/// mere noise has 42 % there.
/// </summary>
public static class SoundReport
{
    private const int Window = 16384;

    public static void Write(string folder)
    {
        Directory.CreateDirectory(folder);
        Console.WriteLine($"{"sound",-28}{"s",7}{"ms",6}{"LUFS",8}{"peak dB",9}{"edge dB",9}{"small dB",10}{"high dB",9}{"key %",7}");
        foreach (var effect in GameSounds.Effects)
            for (int take = 0; take < effect.Takes; take++)
                Measure($"{effect.Name}.{take + 1}", () => effect.Record(take), folder);
        foreach (var (_, tune) in GameSounds.Tunes)
        {
            var recording = Measure(tune.Name, () => Band.Play(tune), folder);
            double bar = tune.Seconds / tune.Bars, at = 0;
            double[] ends = [.. tune.Sections.Select(section => at += section.Bars.Length * bar)];
            Spectrogram.Save(recording, Path.Combine(folder, tune.Name + ".png"), ends);
        }
    }

    private static Recording Measure(string name, Func<Recording> record, string folder)
    {
        var watch = Stopwatch.StartNew();
        var recording = record();
        double spent = watch.Elapsed.TotalMilliseconds;
        double[] power = Spectrum(recording.Sides[0]);
        double key = power.Where((_, i) => IsInKey(Hertz(i))).Sum() / power.Sum();
        Console.WriteLine(
            $"{name,-28}{recording.Seconds,7:0.00}{spent,6:0}{Loudness.Of(recording),8:0.0}{Decibels(recording.Peak),9:0.0}" +
            $"{Decibels(recording.Edge),9:0}{Decibels(Share(300)),10:0}{Decibels(Share(8000)),9:0}{100 * key,7:0}");
        WaveFile.Save(recording.ToTake(), Path.Combine(folder, name + ".wav"));
        return recording;

        double Share(double above) => Math.Sqrt(power.Where((_, i) => Hertz(i) > above).Sum() / power.Sum());
    }

    private static double Hertz(int bin) => (double)bin * SoundTake.Rate / Window;

    private static double Decibels(double level) => 20 * Math.Log10(level + 1e-9);

    private static double[] Spectrum(float[] samples)
    {
        var power = new double[Window / 2];
        int first = Math.Min(0, (samples.Length - Window) / 2);
        for (int start = first; start == first || start + Window < samples.Length; start += Math.Max(Window / 2, samples.Length / 100))
        {
            var bins = Spectrogram.Bins(samples, start, Window);
            for (int i = 1; i < power.Length; i++) power[i] += bins[i].Magnitude * bins[i].Magnitude;
        }
        return power;
    }

    /// <summary>F, g, a, c and d, in any octave.</summary>
    private static bool IsInKey(double hertz) => hertz > 30 && (int)Math.Round(12 * Math.Log2(hertz / 440) + 69) % 12 is 5 or 7 or 9 or 0 or 2;
}
