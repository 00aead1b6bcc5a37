using SkiaSharp;

namespace Velmora.Engine.Desktop;

/// <summary>Draws pictures smaller than they are without losing any of their pixels.</summary>
internal static class Shrinking
{
    /// <summary>Enough for less than a halving, and several times as fast as a cubic filter.</summary>
    private static readonly SKSamplingOptions Linear = new(SKFilterMode.Linear);

    /// <summary>Halves a picture as often as it goes, which keeps every pixel's share, and only then stretches it.</summary>
    public static void Draw(SKCanvas canvas, SKImage image, CellSize size)
    {
        if (image.Width < size.Width * 2 || image.Height < size.Height * 2)
        {
            canvas.DrawImage(image, new SKRect(0, 0, size.Width, size.Height), Linear);
            return;
        }
        var half = new SKImageInfo(image.Width / 2, image.Height / 2, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var surface = SKSurface.Create(half);
        surface.Canvas.DrawImage(image, new SKRect(0, 0, half.Width, half.Height), Linear);
        using var shrunk = surface.Snapshot();
        Draw(canvas, shrunk, size);
    }
}
