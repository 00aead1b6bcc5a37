using System.Text;

namespace Velmora.Engine;

/// <summary>
/// Widths and heights of all glyphs, written by the build. Texts are measured and placed by it, so that a test without a window and
/// the picture on the screen agree.
/// </summary>
public sealed class FontTable
{
    private readonly Dictionary<(int Rune, FontWeight Weight), (byte Font, float Advance)> _glyphs = [];

    /// <summary>Shares of the text's size, the same for all fonts: line to line, baseline to the top of a line, and height of a capital.</summary>
    public float LineHeight { get; init; } = 1.2f;
    public float Ascent { get; init; } = .92f;
    public float CapHeight { get; init; } = .73f;

    /// <summary>File names without folder; glyphs name their font by its place here.</summary>
    public IReadOnlyList<string> Fonts { get; init; } = [];

    /// <summary>
    /// What is drawn in place of a sign that no font has, so that the numbers of every culture can be read; 0 for marks of direction, which
    /// are not seen.
    /// </summary>
    public static int Drawn(int rune) => rune switch
    {
        '٪' => '%',
        '٫' or '⹁' => ',',
        '٬' => '’',
        0x202F => 0x2009,                   // French digits stand apart by a narrow blank
        0x061C or 0x200E or 0x200F => 0,
        _ => rune,
    };

    public void Add(int rune, FontWeight weight, byte font, float advance) => _glyphs[(rune, weight)] = (font, advance);

    /// <summary>Width of a glyph as a share of the text's size; half of it for one that no font has.</summary>
    public float Advance(int rune, FontWeight weight) => Find(rune, weight)?.Advance ?? .5f;

    /// <summary>Width of a text without tags, in the same measure.</summary>
    public float Width(ReadOnlySpan<char> text, FontWeight weight)
    {
        float width = 0;
        foreach (var rune in text.EnumerateRunes()) width += Advance(rune.Value, weight);
        return width;
    }

    /// <summary>The font that draws a glyph, or null when none has it.</summary>
    public int? FontOf(int rune, FontWeight weight) => Find(rune, weight)?.Font;

    public void Write(Stream stream)
    {
        using var writer = new BinaryWriter(stream, Encoding.UTF8, leaveOpen: true);
        writer.Write(LineHeight);
        writer.Write(Ascent);
        writer.Write(CapHeight);
        writer.Write((byte)Fonts.Count);
        foreach (string font in Fonts) writer.Write(font);
        writer.Write(_glyphs.Count);
        foreach (var ((rune, weight), (font, advance)) in _glyphs.OrderBy(glyph => glyph.Key))
        {
            writer.Write(rune);
            writer.Write((byte)weight);
            writer.Write(font);
            writer.Write((Half)advance);
        }
    }

    public static FontTable Read(Stream stream)
    {
        using var reader = new BinaryReader(stream, Encoding.UTF8, leaveOpen: true);
        float lineHeight = reader.ReadSingle(), ascent = reader.ReadSingle(), capHeight = reader.ReadSingle();
        var fonts = new string[reader.ReadByte()];
        for (int i = 0; i < fonts.Length; i++) fonts[i] = reader.ReadString();
        var table = new FontTable { LineHeight = lineHeight, Ascent = ascent, CapHeight = capHeight, Fonts = fonts };
        for (int left = reader.ReadInt32(); left > 0; left--)
            table.Add(reader.ReadInt32(), (FontWeight)reader.ReadByte(), reader.ReadByte(), (float)reader.ReadHalf());
        return table;
    }

    private (byte Font, float Advance)? Find(int rune, FontWeight weight) => Drawn(rune) switch
    {
        0 => (0, 0),
        var drawn => _glyphs.TryGetValue((drawn, weight), out var glyph) ? glyph : null,
    };
}
