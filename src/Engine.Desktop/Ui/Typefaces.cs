using System.Text;
using SkiaSharp;

namespace Velmora.Engine.Desktop;

/// <summary>The fonts that a table names, opened from a folder.</summary>
internal sealed class Typefaces(FontTable table, string folder)
{
    private readonly SKFont[] _fonts = [.. table.Fonts.Select(name => Open(Path.Combine(folder, name)))];

    /// <summary>The outline of a character of this size in pixels; null for one without any, such as a blank.</summary>
    public SKPath? Outline(int rune, FontWeight weight, float size, float slant)
    {
        int drawn = FontTable.Drawn(rune);
        if (drawn == 0 || Rune.IsWhiteSpace(new Rune(drawn))) return null;
        var font = _fonts[table.FontOf(drawn, weight) ?? 0];
        (font.Size, font.SkewX) = (size, slant);
        return font.GetGlyphPath(font.GetGlyph(drawn)) is { IsEmpty: false } path ? path : null;
    }

    private static SKFont Open(string file) => new(SKTypeface.FromFile(file) ?? throw new StartException($"The font {file} is missing or damaged."))
    {
        Hinting = SKFontHinting.None,
        Subpixel = true,
    };
}
