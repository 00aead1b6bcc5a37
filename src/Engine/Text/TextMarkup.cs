/*
 * Walks a label's text once from front to back and fills the caller's list with parts. Read holds
 * the loop: where a '<' has a '>' behind it, Apply gets what stands between and either changes the
 * open bold, slant, colour and size or adds a part; if it refuses, the '<' goes to Add like any
 * letter. This state lives in fields that Read resets first, so one instance can serve text after
 * text, but not two at once.
 */
using System.Globalization;
using System.Text;

namespace Velmora.Engine;

/// <summary>
/// Turns a written text into parts. Tags, in any case: b, i, br, color=#RRGGBB or a name, size=40 or +10 or -8, and sprite=3,
/// sprite="Sheet" index=0 or sprite name="id", each with tint to take the text's colour. All but br and sprite end with their closer
/// or with the text. Anything else is shown as written.
/// </summary>
internal sealed class TextMarkup
{
    /// <summary>
    /// A share of the size in force: at size 40 the gap is 8 wide.
    /// </summary>
    private const float PictureGap = .2f;

    /// <summary>
    /// Hex strings turn into opaque colours by Colour's implicit conversion. OpenColour looks names
    /// up by span, which needs a comparer that supports it, as this one does.
    /// </summary>
    private static readonly Dictionary<string, Colour> ColourNames = new(StringComparer.OrdinalIgnoreCase)
    {
        ["red"] = "F4523E",
        ["green"] = "55C42B",
        ["blue"] = "2FA2F3",
        ["yellow"] = "FFE06E",
        ["orange"] = "FF9427",
        ["white"] = "FFFFFF",
        ["grey"] = "9C8D99",
        ["black"] = "3A163E",
    };

    /// <summary>
    /// The top is the innermost open tag; when empty, the label's own value counts.
    /// </summary>
    private readonly Stack<Colour> _colours = new();
    private readonly Stack<float> _sizes = new();
    private TextLabel _label = null!;
    private List<TextPart> _parts = null!;
    /// <summary>
    /// Counts of open tags, so that an inner closer does not end an outer tag.
    /// </summary>
    private int _bold, _slanted;

    public void Read(TextLabel from, List<TextPart> into)
    {
        _label = from;
        _parts = into;
        _bold = 0;
        _slanted = 0;
        _colours.Clear();
        _sizes.Clear();
        _parts.Clear();
        string text = _label.Text;
        for (int at = 0; at < text.Length;)
        {
            // A refused tag moves on by only its '<', so a real tag further inside is still found.
            if (!_label.Raw && text[at] == '<' && text.IndexOf('>', at) is > 0 and int end && Apply(text.AsSpan(at + 1, end - at - 1)))
            {
                at = end + 1;
                continue;
            }
            // A lone surrogate decodes to the replacement character with length 1, so the loop
            // always advances.
            Rune.DecodeFromUtf16(text.AsSpan(at), out var rune, out int length);
            at += length;
            // Without this, "\r\n" would add a part for each half.
            if (rune.Value != '\r') Add(rune.Value);
        }
    }

    /// <summary>
    /// Opaque even when the label is half transparent.
    /// </summary>
    private Colour Colour => _colours.TryPeek(out var colour) ? colour : _label.Colour.WithAlpha(1);
    private float Size => _sizes.TryPeek(out float size) ? size : _label.UsedSize;

    private void Add(int rune)
    {
        var weight = _bold > 0 ? FontWeight.Black : _label.Style.Weight;
        if (_parts is [.., { Rune: TextPart.Picture }] && rune is not (' ' or '\n')) AddGap();
        float advance = rune == '\n' ? 0 : Fonts.Table.Advance(rune, weight) * Size;
        _parts.Add(new TextPart(rune, Size, weight, _slanted > 0, Colour, advance));
    }

    /// <summary>Keeps a letter that follows a picture from touching it.</summary>
    private void AddGap() => _parts.Add(new TextPart(TextPart.Gap, Size, default, false, Colour, Size * PictureGap));

    /// <summary>False when it is no tag.</summary>
    private bool Apply(ReadOnlySpan<char> tag)
    {
        int nameEnd = tag.IndexOfAny('=', ' ');
        var name = nameEnd < 0 ? tag : tag[..nameEnd];
        // After a space the space stays: "sprite name=..." gives " name=...", which ValueOf needs
        // to find the entry.
        var value = nameEnd < 0 ? [] : tag[nameEnd..].TrimStart('=');
        Span<char> lower = stackalloc char[8];
        // A name longer than the buffer becomes empty and so falls to the default case; a longer
        // new tag needs a larger buffer.
        int length = name.Length <= lower.Length ? name.ToLowerInvariant(lower) : 0;
        switch (lower[..length])
        {
            case "b": _bold++; return true;
            // Stops at 0, or a stray closer would cancel the next opener.
            case "/b": _bold = Math.Max(0, _bold - 1); return true;
            case "i": _slanted++; return true;
            case "/i": _slanted = Math.Max(0, _slanted - 1); return true;
            case "br": Add('\n'); return true;
            case "color": return OpenColour(value);
            case "/color": _colours.TryPop(out _); return true;
            case "size": return OpenSize(value);
            case "/size": _sizes.TryPop(out _); return true;
            case "sprite": AddPicture(value); return true;
            default: return false;
        }
    }

    private bool OpenColour(ReadOnlySpan<char> value)
    {
        Colour colour;
        if (value.Length == 7 && value[0] == '#'
            && int.TryParse(value[1..], NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out int rgb))
            colour = new Colour((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb);
        else if (!ColourNames.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(value, out colour)) return false;
        _colours.Push(colour);
        return true;
    }

    private bool OpenSize(ReadOnlySpan<char> value)
    {
        if (!float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out float size)) return false;
        // Signed sizes count from the label's size, not from an enclosing tag: at 36, "+10" gives
        // 46 and "-8" gives 28. An empty value has already failed to parse, so value[0] exists.
        _sizes.Push(Math.Max(0, value[0] is '+' or '-' ? _label.UsedSize + size : size));
        return true;
    }

    private void AddPicture(ReadOnlySpan<char> value)
    {
        var sprite = FindSprite(value);
        if (sprite is null) MissingArt.Report("picture for texts", value);
        // A bare "tint" or "tint=1" takes the colour in force, "tint=0" stays white.
        var colour = ValueOf(value, "tint", out var tint) && !tint.StartsWith("0") ? Colour : Velmora.Engine.Colour.White;
        // Width over height: 60 by 30 gives 2, so the picture advances twice its height. A missing
        // sprite counts as square and still gets its part.
        float shape = sprite is { Size.Y: > 0 } ? sprite.Size.X / sprite.Size.Y : 1;
        _parts.Add(new TextPart(TextPart.Picture, Size, default, false, colour, _label.PictureSize * Size * shape) { Sprite = sprite });
    }

    private Sprite? FindSprite(ReadOnlySpan<char> value)
    {
        // A name wins over sheet and index; a plain number picks from the label's own sheet.
        if (ValueOf(value, "name", out var name)) return Sprites.Find(name.ToString());
        if (value.StartsWith("\""))
            return Sprites.Find(Unquoted(value).ToString(), ValueOf(value, "index", out var index) ? LeadingNumber(index) : 0);
        return Sprites.Find(_label.Sheet, LeadingNumber(value));
    }

    /// <summary>The value of a named entry, quotes taken off; one without a value counts as there.</summary>
    private static bool ValueOf(ReadOnlySpan<char> entries, string name, out ReadOnlySpan<char> value)
    {
        int at = entries.IndexOf(" " + name, StringComparison.OrdinalIgnoreCase);
        // An unquoted value runs to the end of the tag: in "index=0 tint=1" index yields "0
        // tint=1", so callers look only at its beginning.
        value = at < 0 ? [] : Unquoted(entries[(at + 1 + name.Length)..].TrimStart('='));
        return at >= 0;
    }

    private static ReadOnlySpan<char> Unquoted(ReadOnlySpan<char> value)
    {
        if (!value.StartsWith("\"")) return value;
        // Counted from behind the opening quote, hence the + 1 below; without a closing quote the
        // rest is taken.
        int end = value[1..].IndexOf('"');
        return end < 0 ? value[1..] : value[1..(end + 1)];
    }

    /// <summary>The number that a text begins with; -1 when there is none.</summary>
    private static int LeadingNumber(ReadOnlySpan<char> value)
    {
        // "3 tint" gives 3; no digits, or too many for an int, give -1.
        int end = value.IndexOfAnyExceptInRange('0', '9');
        return int.TryParse(end < 0 ? value : value[..end], NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? number : -1;
    }
}
