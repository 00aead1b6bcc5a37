/*
 * Fits a drawing to the wanted width and height by scaling the canvas, then paints its shapes in
 * order, later ones over earlier.
 */
using SkiaSharp;

namespace Velmora.Engine.Desktop;

/// <summary>Paints vector drawings at any size.</summary>
internal static class Drawings
{
    public static void Paint(SKCanvas canvas, Drawing drawing, int width, int height)
    {
        // Comes before the clip, whose path is in the drawing's units too. Both stay in force on
        // the canvas after the return.
        canvas.Scale(width / drawing.Size.X, height / drawing.Size.Y);
        if (drawing.Clip is { } clip)
        {
            using var path = SKPath.ParseSvgPathData(clip);
            canvas.ClipPath(path, antialias: true);
        }
        foreach (var shape in drawing.Shapes) Paint(canvas, shape);
    }

    private static void Paint(SKCanvas canvas, DrawnShape shape)
    {
        using var path = SKPath.ParseSvgPathData(shape.Path);
        // Equal colours need no gradient; others blend vertically between From and To, and the end
        // colours continue beyond.
        using var gradient = shape.Top == shape.Bottom ? null : SKShader.CreateLinearGradient(
            new SKPoint(0, shape.From), new SKPoint(0, shape.To), [Skia(shape.Top), Skia(shape.Bottom)], SKShaderTileMode.Clamp);
        // Opaque black lets the gradient keep its own opacity. A stroke of 0 fills the shape.
        using var paint = new SKPaint
        {
            IsAntialias = true, Color = gradient is null ? Skia(shape.Top) : SKColors.Black, Shader = gradient,
            Style = shape.Stroke > 0 ? SKPaintStyle.Stroke : SKPaintStyle.Fill,
            StrokeWidth = shape.Stroke, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round,
        };
        canvas.DrawPath(path, paint);
    }

    private static SKColor Skia(Colour colour) => new(colour.R, colour.G, colour.B, colour.A);
}
