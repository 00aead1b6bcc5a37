using System.Diagnostics;
using Velmora.Art;
using Velmora.Engine;

namespace Velmora.Bench;

/// <summary>
/// Makes every sound, writes each as a wave file, draws the tunes, and prints what a listener would notice: loudness, peaks, clicks
/// at the edges, sharp highs.
/// </summary>
public static class SoundReport
{
    public static void Write(string folder)
    {
        Directory.CreateDirectory(folder);
        Console.WriteLine($"{"clip",-28}{"s",7}{"ms",6}{"LUFS",8}{"peak dB",9}{"edge dB",9}{">8k dB",8}{"centre Hz",11}");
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
        var (high, centre) = Highs(recording.Sides[0]);
        Console.WriteLine(
            $"{name,-28}{recording.Seconds,7:0.00}{spent,6:0}{Loudness.Of(recording),8:0.0}{Decibels(recording.Peak),9:0.0}" +
            $"{Decibels(recording.Edge),9:0}{high,8:0}{centre,11:0}");
        WaveFile.Save(recording.ToTake(), Path.Combine(folder, name + ".wav"));
        return recording;
    }

    private static double Decibels(double level) => 20 * Math.Log10(level + 1e-9);

    /// <summary>Energy above 8 kHz against the whole, and the centre of the spectrum.</summary>
    private static (double High, double Centre) Highs(float[] samples)
    {
        const int size = 4096;
        var power = new double[size / 2];
        for (int start = 0; start == 0 || start + size < samples.Length; start += Math.Max(size / 2, samples.Length / 400))
        {
            var bins = Spectrogram.Bins(samples, start, size);
            for (int i = 1; i < power.Length; i++) power[i] += bins[i].Magnitude * bins[i].Magnitude;
        }
        double sum = power.Sum();
        return (10 * Math.Log10(power.Skip(8000 * size / SoundTake.Rate).Sum() / sum + 1e-12),
            power.Select((value, i) => value * i).Sum() / sum * SoundTake.Rate / size);
    }
}
