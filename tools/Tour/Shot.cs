/*
 * Keeps a rectangle of pixels, estimates from a sample how much of it a single colour fills, and
 * writes it out as a PNG.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Velmora.Tour;

/// <summary>What a part of the screen showed at one moment, row by row.</summary>
public sealed record Shot(int Width, int Height, int[] Pixels)
{
    public double ShareOfOneColour
    {
        get
        {
            // 6100 pixels give 100 samples, and 75 alike among them give 0.75; fewer than 61
            // pixels give none, and Max then throws.
            const int Every = 61;
            int[] samples = [.. Enumerable.Range(0, Pixels.Length / Every).Select(sample => Pixels[sample * Every])];
            return samples.CountBy(colour => colour).Max(same => same.Value) / (double)samples.Length;
        }
    }

    public void Save(string file)
    {
        // Each int is read as blue, green, red and a fourth byte, which Opaque keeps from counting
        // as transparency.
        var form = new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Opaque);
        using var picture = SKImage.FromPixelCopy(form, MemoryMarshal.AsBytes(Pixels.AsSpan()));
        using var pixels = picture.PeekPixels();
        using var packed = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, zLibLevel: 1))!;
        File.WriteAllBytes(file, packed.Span);
    }
}
