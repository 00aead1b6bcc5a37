/*
 * Turns samples into a spectrum and a recording into a PNG. Save takes one window of samples for
 * each column of pixels, has Bins fade and transform it, and asks Level for the brightness of each
 * row, which Colour turns into a pixel. SoundReport also calls Bins by itself, with a longer
 * window. Window sizes must be powers of two, because Transform halves them down to single
 * samples.
 */
using System.Numerics;
using SkiaSharp;
using Velmora.Art;
using Velmora.Engine;

namespace Velmora.Bench;

/// <summary>Draws a recording as a picture: time to the right, pitch upwards (an octave between lines), loudness as brightness.</summary>
public static class Spectrogram
{
    /// <summary>
    /// Nine octaves of 48 rows make 432 rows, from 32.7 Hz at the bottom to about 16500 Hz at the
    /// top.
    /// </summary>
    private const int Width = 1200, PerOctave = 48, Octaves = 9, Height = PerOctave * Octaves, Size = 8192;
    private const double Lowest = 32.7;

    /// <summary>Marks are seconds at which an upright line is drawn.</summary>
    public static void Save(Recording recording, string path, params double[] marks)
    {
        using var picture = new SKBitmap(Width, Height);
        // A recording with one side is added to itself, as first and last are then the same.
        float[] both = [.. recording.Sides[0].Zip(recording.Sides[^1], (left, right) => left + right)];
        for (int x = 0; x < Width; x++)
        {
            // The window is centred on the column, so near the left edge it starts below 0 and
            // Bins fills in silence.
            var bins = Bins(both, (int)((x + .5) / Width * both.Length) - Size / 2, Size);
            bool marked = marks.Any(seconds => (int)(seconds / recording.Seconds * Width) == x);
            for (int y = 0; y < Height; y++)
            {
                double level = Level(bins, Lowest * Math.Pow(2, (Height - 1 - y) / (double)PerOctave));
                // A line only lifts dark pixels to .25, so louder sound still shows through it.
                picture.SetPixel(x, y, Colour(marked || y % PerOctave == 0 ? Math.Max(level, .25) : level));
            }
        }
        using var file = File.Create(path);
        picture.Encode(file, SKEncodedImageFormat.Png, 100);
    }

    /// <summary>The spectrum of a window of samples; those outside count as silence.</summary>
    public static Complex[] Bins(float[] samples, int start, int size)
    {
        var bins = new Complex[size];
        // Skipped bins stay 0. The cosine fades the window to nothing at its ends, as a hard cut
        // would smear each tone over many bins.
        for (int i = Math.Max(0, -start); i < size && start + i < samples.Length; i++)
            bins[i] = samples[start + i] * (.5 - .5 * Math.Cos(2 * Math.PI * i / size));
        Transform(bins);
        return bins;
    }

    /// <summary>The fast Fourier transform, in place.</summary>
    private static void Transform(Complex[] data)
    {
        int size = data.Length, shift = 32 - BitOperations.Log2((uint)size);
        for (int i = 1; i < size; i++)
        {
            // Puts samples in bit-reversed order, which the merging below needs. With 8 samples
            // the shift is 29 and index 1 (001) trades with 4 (100); i < j keeps a pair from being
            // swapped back.
            int j = (int)(Reverse((uint)i) >> shift);
            if (i < j) (data[i], data[j]) = (data[j], data[i]);
        }
        for (int span = 2; span <= size; span *= 2)
        {
            var turn = Complex.FromPolarCoordinates(1, -2 * Math.PI / span);
            for (int start = 0; start < size; start += span)
            {
                var twist = Complex.One;
                for (int i = start; i < start + span / 2; i++, twist *= turn)
                {
                    // Both values are read before either is written, so the merge needs no second
                    // array.
                    var (even, odd) = (data[i], data[i + span / 2] * twist);
                    (data[i], data[i + span / 2]) = (even + odd, even - odd);
                }
            }
        }
    }

    private static uint Reverse(uint bits)
    {
        uint turned = 0;
        for (int i = 0; i < 32; i++, bits >>= 1) turned = turned << 1 | bits & 1;
        return turned;
    }

    /// <summary>The strongest tone of a step in pitch: 1 is full, 0 is 72 dB below.</summary>
    private static double Level(Complex[] bins, double hertz)
    {
        double first = hertz * Size / SoundTake.Rate, most = 0;
        // Low rows are narrower than a bin and may share one; high rows span several and take the
        // strongest. Above half the sample rate the loop does not run and the row stays dark.
        int last = Math.Min(Size / 2 - 1, (int)Math.Round(first * Math.Pow(2, 1.0 / PerOctave)));
        for (int bin = (int)Math.Round(first); bin <= last; bin++) most = Math.Max(most, bins[bin].Magnitude);
        // A sine of amplitude A peaks at A * Size / 4 after the fading, so the factor 4 gives A
        // back. Level 1 lies at -12 dB, an amplitude of about .25, and 0 at -84 dB.
        return Math.Clamp(1 + (20 * Math.Log10(most / Size * 4 + 1e-9) + 12) / 72, 0, 1);
    }

    /// <summary>
    /// Red sets in at a level of about .16 and green at .45, so silence is a very dark blue and the
    /// loudest a pale yellow.
    /// </summary>
    private static SKColor Colour(double level) => new(
        Part(level * 2.2 - .35), Part(level * 1.9 - .85), Part(.1 + .5 * Math.Sin(level * Math.PI) + Math.Max(0, level - .8) * 3));

    private static byte Part(double share) => (byte)(255 * Math.Clamp(share, 0, 1));
}
