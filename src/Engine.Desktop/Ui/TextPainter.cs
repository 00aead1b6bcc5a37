using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>Places the characters of a text: all outlines first, so that none covers a neighbour's fill.</summary>
internal sealed class TextPainter(GlyphCells glyphs, UiBatch batch)
{
    /// <summary>Up to this size in pixels, characters stand on parts of pixels, or small words would fall apart.</summary>
    private const float SmallSize = 36;

    /// <summary>Outlines and drops are told apart in such shares of the size.</summary>
    private const float Fineness = 512;

    /// <summary>What is hardly narrower than high keeps to whole pixels.</summary>
    private const float Nearly = .005f;

    private readonly List<Face> _fills = [];

    public void Paint(in PixelFrame frame, ReadOnlySpan<PlacedGlyph> text, in TextInk ink)
    {
        bool outlined = ink.Outline > 0 || ink.Drop > 0;
        _fills.Clear();
        float narrowed = frame.Scale.X / frame.Scale.Y; // by a card that turns around
        bool isEven = MathF.Abs(narrowed - 1) < Nearly;
        foreach (ref readonly var glyph in text)
        {
            float size = glyph.Size * frame.Scale.Y;
            var pen = frame.Along(glyph.Pen);
            var (stand, shift) = isEven ? Stand(frame, pen, size) : (pen, 0);
            var look = new GlyphLook(glyph.Rune, glyph.Weight, glyph.Slanted, Share(ink.Outline, glyph.Size), Share(ink.Drop, glyph.Size));
            if (glyphs.Find(look, size, shift, out float stretch) is not { Width: > 0 } cell) continue;

            var pixel = new Vector2(isEven ? stretch : stretch * narrowed, stretch);
            var low = (stretch == 1 ? stand : pen) + cell.Offset * pixel;
            if (outlined) batch.Add(frame, Part(cell, low, pixel, 0, 0, ink.OutlineColour, UiShader.Under));
            int outline = (int)(look.Outline * size / stretch), drop = (int)(look.Drop * size / stretch);
            _fills.Add(Part(cell, low, pixel, outline, drop, glyph.Colour, UiShader.Fill));
        }
        foreach (var fill in _fills) batch.Add(frame, fill);
    }

    /// <summary>Draws those characters of a text for the atlas that are not there at any size; false when there were none.</summary>
    /// <param name="scale">Pixels for one unit of the label.</param>
    public bool Prepare(TextLabel label, float scale)
    {
        var (style, drew) = (label.Style, false);
        foreach (ref readonly var part in label.Parts)
        {
            if (part.IsBlank || part.EndsLine || part.Rune == TextPart.Picture) continue;
            var look = new GlyphLook(part.Rune, part.Weight, part.Slanted, Share(style.Outline, part.Size), Share(style.Drop, part.Size));
            drew |= glyphs.Prepare(look, part.Size * scale);
        }
        return drew;
    }

    private static float Share(float length, float size) => MathF.Round(length / size * Fineness) / Fineness;

    /// <summary>Straight text stands on a whole pixel; small one tells parts of it apart from left to right.</summary>
    private static (Vector2 Pen, int Shift) Stand(in PixelFrame frame, Vector2 pen, float size)
    {
        if (!frame.IsStraight || frame.Right.X < 0 || size > SmallSize) return (frame.Snap(pen), 0);
        int steps = (int)MathF.Round((frame.Origin.X + pen.X) * GlyphCells.Shifts);
        return (new Vector2(steps / (float)GlyphCells.Shifts - frame.Origin.X, frame.Snap(pen).Y), steps & (GlyphCells.Shifts - 1));
    }

    /// <summary>A cell without the margin that only its outline needs: pixels that are not filled cost nothing.</summary>
    /// <param name="pixel">What one of the cell's pixels takes up in the window.</param>
    private static Face Part(in Cell cell, Vector2 low, Vector2 pixel, int margin, int drop, Colour colour, float kind)
    {
        var from = new Vector2(margin);
        var to = new Vector2(cell.Width - margin, cell.Height - margin - drop);
        var corner = new Vector2(cell.X, cell.Y);
        return new Face(low + from * pixel, low + to * pixel, corner + from, corner + to,
            colour, colour, new Vector4(kind, cell.Page, 0, 0));
    }
}
