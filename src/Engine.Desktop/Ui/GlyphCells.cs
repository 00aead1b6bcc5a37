using System.Numerics;
using SkiaSharp;

namespace Velmora.Engine.Desktop;

/// <summary>What makes two pictures of a character differ, apart from their size; outline and drop are shares of it.</summary>
internal readonly record struct GlyphLook(int Rune, FontWeight Weight, bool Slanted, float Outline, float Drop);

/// <summary>Draws characters for the atlas: their fill into red; fill, outline and drop together into green.</summary>
internal sealed class GlyphCells
{
    /// <summary>Sizes are counted in steps of this many pixels.</summary>
    private const float Step = .5f;

    /// <summary>Places between two pixels at which a character can stand.</summary>
    public const int Shifts = 4;

    private const float Slant = -.22f;

    private readonly AtlasPages _pages;
    private readonly Typefaces _typefaces;

    public GlyphCells(AtlasPages pages, Typefaces typefaces)
    {
        (_pages, _typefaces) = (pages, typefaces);
        Cells = new SizedCells<GlyphLook>(pages, Draw, enough: 20);
    }

    public SizedCells<GlyphLook> Cells { get; }

    /// <summary>The cell for a character of a size in pixels, and by how much it must be stretched.</summary>
    public Cell? Find(in GlyphLook look, float size, int shift, out float stretch) => Cells.Find(look, InSteps(size, shift), out stretch);

    public bool Prepare(in GlyphLook look, float size) => Cells.Prepare(look, InSteps(size, 0));

    private static CellSize InSteps(float size, int shift)
    {
        int steps = Math.Max(1, (int)MathF.Round(size / Step));
        return new CellSize(steps, steps, shift);
    }

    private Cell? Draw(GlyphLook look, CellSize steps, StandIn standIn)
    {
        float size = steps.Height * Step, shift = steps.Shift / (float)Shifts, outline = look.Outline * size, drop = look.Drop * size;
        var path = _typefaces.Outline(look.Rune, look.Weight, size, look.Slanted ? Slant : 0);
        if (path is null) return new Cell();

        var box = path.Bounds;
        float left = MathF.Floor(box.Left + shift - outline - 1), top = MathF.Floor(box.Top - outline - 1);
        float right = MathF.Ceiling(box.Right + shift + outline + 1), bottom = MathF.Ceiling(box.Bottom + outline + drop + 1);
        return _pages.Draw((int)(right - left), (int)(bottom - top), standIn, canvas =>
        {
            using var under = new SKPaint
            {
                IsAntialias = true, Color = new SKColor(0, 255, 0), StrokeJoin = SKStrokeJoin.Round, StrokeWidth = outline * 2,
                Style = outline > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill,
            };
            using var fill = new SKPaint { IsAntialias = true, Color = new SKColor(255, 0, 0), BlendMode = SKBlendMode.Plus };
            canvas.Translate(shift - left, drop - top);
            if (drop > 0) canvas.DrawPath(path, under);
            canvas.Translate(0, -drop);
            if (outline + drop > 0) canvas.DrawPath(path, under);
            canvas.DrawPath(path, fill);
        }, used: path) is { } cell ? cell with { Offset = new Vector2(left - shift, top) } : null;
    }
}
