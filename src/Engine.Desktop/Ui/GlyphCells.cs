using SkiaSharp;

namespace Velmora.Engine.Desktop;

/// <summary>
/// What makes two pictures of a character differ, apart from their size. Outline and drop are shares of the size, the shift is how
/// far right of a whole pixel it stands.
/// </summary>
internal readonly record struct GlyphLook(int Rune, FontWeight Weight, bool Slanted, float Outline, float Drop, float Shift);

/// <summary>Draws characters for the atlas: their fill into red; fill, outline and drop together into green.</summary>
internal sealed class GlyphCells
{
    /// <summary>Sizes are counted in steps of this many pixels.</summary>
    private const float Step = .5f;

    private const float Slant = -.22f;

    private readonly AtlasPages pages;
    private readonly Typefaces typefaces;
    private readonly SizedCells<GlyphLook> cells;

    public GlyphCells(AtlasPages pages, Typefaces typefaces)
    {
        (this.pages, this.typefaces) = (pages, typefaces);
        cells = new SizedCells<GlyphLook>(pages, Draw);
    }

    public void BeginFrame() => cells.BeginFrame();

    /// <summary>The cell for a character of a size in pixels, and by how much it must be stretched.</summary>
    public Cell? Find(in GlyphLook look, float size, out float stretch)
    {
        int steps = Math.Max(1, (int)MathF.Round(size / Step));
        return cells.Find(look, steps, steps, out stretch);
    }

    private Cell? Draw(GlyphLook look, int steps, int _)
    {
        float size = steps * Step, outline = look.Outline * size, drop = look.Drop * size;
        using var path = typefaces.Outline(look.Rune, look.Weight, size, look.Slanted ? Slant : 0);
        if (path is null) return new Cell();

        var box = path.Bounds;
        int left = (int)MathF.Floor(box.Left + look.Shift - outline - 1), top = (int)MathF.Floor(box.Top - outline - 1);
        int right = (int)MathF.Ceiling(box.Right + look.Shift + outline + 1), bottom = (int)MathF.Ceiling(box.Bottom + outline + drop + 1);
        return pages.Draw(right - left, bottom - top, canvas =>
        {
            using var under = new SKPaint
            {
                IsAntialias = true, Color = new SKColor(0, 255, 0), StrokeJoin = SKStrokeJoin.Round, StrokeWidth = outline * 2,
                Style = outline > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill,
            };
            using var fill = new SKPaint { IsAntialias = true, Color = new SKColor(255, 0, 0), BlendMode = SKBlendMode.Plus };
            canvas.Translate(look.Shift - left, -top);
            if (drop > 0)
            {
                canvas.Translate(0, drop);
                canvas.DrawPath(path, under);
                canvas.Translate(0, -drop);
            }
            canvas.DrawPath(path, under);
            canvas.DrawPath(path, fill);
        }) is { } cell ? cell with { OffsetX = left, OffsetY = top } : null;
    }
}
