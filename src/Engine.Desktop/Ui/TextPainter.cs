using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>Places the characters of a text: all outlines first, so that none covers a neighbour's fill.</summary>
internal sealed class TextPainter(GlyphCells glyphs, UiBatch batch)
{
    /// <summary>Up to this size in pixels, characters stand on quarters of pixels, or small words would fall apart.</summary>
    private const float SmallSize = 36;

    private const int Shifts = 4;

    private readonly List<Face> fills = [];

    public void Paint(in PixelFrame frame, ReadOnlySpan<PlacedGlyph> text, in TextInk ink)
    {
        bool under = ink.Outline > 0 || ink.Drop > 0;
        fills.Clear();
        foreach (ref readonly var glyph in text)
        {
            float size = glyph.Size * frame.Scale.Y;
            var (pen, shift) = Stand(frame, frame.Along(glyph.Pen), size);
            var look = new GlyphLook(glyph.Rune, glyph.Weight, glyph.Slanted, ink.Outline / glyph.Size, ink.Drop / glyph.Size, shift);
            if (glyphs.Find(look, size, out float stretch) is not { Width: > 0 } cell) continue;

            var low = pen + new Vector2(cell.OffsetX, cell.OffsetY) * stretch;
            if (under) batch.Add(frame, Part(cell, low, stretch, 0, 0, ink.OutlineColour, UiShader.Under));
            int outline = (int)(ink.Outline * frame.Scale.Y / stretch), drop = (int)(ink.Drop * frame.Scale.Y / stretch);
            fills.Add(Part(cell, low, stretch, outline, drop, glyph.Colour, UiShader.Fill));
        }
        foreach (var fill in fills) batch.Add(frame, fill);
    }

    /// <summary>Upright text stands on a whole pixel's edge; small one tells quarters apart from left to right.</summary>
    private static (Vector2 Pen, float Shift) Stand(in PixelFrame frame, Vector2 pen, float size)
    {
        if (!frame.IsUpright) return (pen, 0);
        if (size > SmallSize) return (frame.Snap(pen), 0);
        float x = MathF.Round((frame.Origin.X + pen.X) * Shifts) / Shifts, whole = MathF.Floor(x);
        return (new Vector2(whole - frame.Origin.X, frame.Snap(pen).Y), x - whole);
    }

    /// <summary>A cell without the margin that only its outline needs: pixels that are not filled cost nothing.</summary>
    private static Face Part(in Cell cell, Vector2 low, float stretch, int margin, int drop, Colour colour, float kind)
    {
        var from = new Vector2(margin);
        var to = new Vector2(cell.Width - margin, cell.Height - margin - drop);
        var corner = new Vector2(cell.X, cell.Y);
        return new Face(low + from * stretch, low + to * stretch, (corner + from) / AtlasPages.Size, (corner + to) / AtlasPages.Size,
            colour, colour, new Vector4(kind, cell.Page, 0, 0));
    }
}
