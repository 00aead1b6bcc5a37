using System.Numerics;
using System.Runtime.InteropServices;

namespace Velmora.Engine;

/// <summary>Breaks the parts of one text into lines and places them. It works again only when something has changed.</summary>
internal sealed class TextLayout(TextLabel label)
{
    /// <summary>A last line that fills less of the width looks lost below the others.</summary>
    private const float Lost = .25f;

    private static readonly TextMarkup Markup = new();

    private static readonly (float, bool) NotYet = (float.NaN, false);

    private readonly List<TextPart> _parts = [];
    private readonly List<TextLine> _lines = [];
    private readonly List<PlacedGlyph> _glyphs = [];
    private readonly List<PlacedPicture> _pictures = [];
    private bool _isRead, _tearsWords;
    private (float Width, bool KeepsPhrases) _brokenAt = NotYet;
    private (Vector2 Low, Vector2 High, TextAlign, TextHeight, float SmallestSize) _placedIn;

    /// <summary>Parts from start up to end; the size is the largest on it. Down: from the first baseline to its own.</summary>
    private readonly record struct TextLine(int Start, int End, float Width, float Size, float Down);

    public readonly record struct PlacedPicture(Sprite Sprite, Vector2 Low, Vector2 High, Colour Colour);

    /// <summary>What the text consists of, whatever room it has.</summary>
    public ReadOnlySpan<TextPart> Parts
    {
        get
        {
            Read();
            return CollectionsMarshal.AsSpan(_parts);
        }
    }

    public ReadOnlySpan<PlacedGlyph> Glyphs => CollectionsMarshal.AsSpan(_glyphs);
    public ReadOnlySpan<PlacedPicture> Pictures => CollectionsMarshal.AsSpan(_pictures);

    /// <summary>Shrinking that makes the text fit; 1 without.</summary>
    public float Scale { get; private set; } = 1;

    /// <summary>The text, or how it looks, has changed.</summary>
    public void Forget() => _isRead = false;

    /// <summary>Size of the text when its lines may be this wide.</summary>
    public Vector2 Measure(float width)
    {
        Break(width);
        var size = Vector2.Zero;
        foreach (var line in _lines) size = new Vector2(MathF.Max(size.X, line.Width), size.Y + line.Size * Fonts.Table.LineHeight);
        return size;
    }

    /// <summary>Places all glyphs and pictures in a box.</summary>
    public void Place(Vector2 low, Vector2 high)
    {
        var place = (low, high, label.Align, label.Height, label.SmallestSize);
        if (_isRead && _placedIn == place) return;
        _placedIn = place;
        Scale = FindScale(high - low);
        BreakInside(high.X - low.X);
        _glyphs.Clear();
        _pictures.Clear();
        float baseline = FirstBaseline(low.Y, high.Y);
        foreach (var line in _lines)
        {
            float free = high.X - low.X - line.Width * Scale;
            PlaceLine(line, new Vector2(low.X + free * (int)label.Align / 2, baseline - line.Down * Scale));
        }
    }

    /// <summary>What the letters cover when they are placed in a box.</summary>
    public (Vector2 Low, Vector2 High) Ink(Vector2 low, Vector2 high)
    {
        Place(low, high);
        BreakInside(high.X - low.X);
        float width = _lines.Max(static line => line.Width) * Scale, baseline = FirstBaseline(low.Y, high.Y);
        float left = low.X + (high.X - low.X - width) * (int)label.Align / 2;
        return (new(left, baseline - _lines[^1].Down * Scale), new(left + width, baseline + _lines[0].Size * Scale * Fonts.Table.CapHeight));
    }

    private void Read()
    {
        if (_isRead) return;
        Markup.Read(label, _parts);
        _isRead = true;
        _brokenAt = NotYet;
        _placedIn = default;
    }

    private void BreakInside(float room)
    {
        float width = label.Wrap ? room / Scale : float.PositiveInfinity;
        Break(width);
        if (!label.Wrap || _lines.Count == 1 || _tearsWords) return;
        bool keepsPhrases = _parts.Exists(static part => LineBreaks.IsIdeograph(part.Rune)) && KeepPhrases(width);
        if (label.Align == TextAlign.Middle || _lines[^1].Width < width * Lost) Even(width, keepsPhrases);
    }

    /// <summary>False when that takes another line.</summary>
    private bool KeepPhrases(float width)
    {
        int count = _lines.Count;
        Break(width, keepsPhrases: true);
        if (_lines.Count == count && !_tearsWords) return true;
        Break(width);
        return false;
    }

    /// <summary>Makes the lines about as long as each other, without adding one.</summary>
    private void Even(float width, bool keepsPhrases)
    {
        const int Steps = 5;
        int count = _lines.Count;
        float all = 0, enough = 0;
        foreach (var line in _lines) (all, enough) = (all + line.Width, MathF.Max(enough, line.Width));
        float tooNarrow = all / count;
        for (int i = 0; i < Steps; i++)
        {
            float tried = (tooNarrow + enough) / 2;
            Break(tried, keepsPhrases);
            if (_lines.Count > count || _tearsWords) tooNarrow = tried;
            else enough = tried;
        }
        Break(MathF.Min(enough, width), keepsPhrases);
    }

    /// <param name="keepsPhrases">Lines of Japanese and Korean end only where a reader would pause.</param>
    private void Break(float width, bool keepsPhrases = false)
    {
        Read();
        if (_brokenAt == (width, keepsPhrases)) return;
        _brokenAt = (width, keepsPhrases);
        _tearsWords = false;
        _lines.Clear();
        int start = 0, canEnd = 0;
        float x = 0;
        for (int i = 0; i < _parts.Count; i++)
        {
            var part = _parts[i];
            if (part.EndsLine)
            {
                AddLine(start, i, broken: false);
                start = i + 1;
                canEnd = i + 1;
                x = 0;
                continue;
            }
            if (i > start && (keepsPhrases ? LineBreaks.BetweenPhrases(_parts[i - 1], part) : LineBreaks.Between(_parts[i - 1], part))) canEnd = i;
            x += part.Advance;
            if (x <= width + .01f || part.IsBlank || i == start) continue;
            // A word longer than the line ends wherever it must.
            _tearsWords |= canEnd <= start;
            int end = canEnd > start ? canEnd : i;
            AddLine(start, end, broken: true);
            start = end;
            canEnd = end;
            x = 0;
            for (int k = end; k <= i; k++) x += _parts[k].Advance;
        }
        AddLine(start, _parts.Count, broken: false);
    }

    /// <summary>Blanks at the end count unless the line was broken there.</summary>
    private void AddLine(int start, int end, bool broken)
    {
        float width = 0, size = 0;
        while (broken && end > start && _parts[end - 1].IsBlank) end--;
        for (int i = start; i < end; i++) (width, size) = (width + _parts[i].Advance, MathF.Max(size, _parts[i].Size));
        if (size == 0) size = label.UsedSize;
        float down = _lines.Count == 0 ? 0 : _lines[^1].Down + _lines[^1].Size * BelowBaseline + size * Fonts.Table.Ascent;
        _lines.Add(new TextLine(start, end, width, size, down));
    }

    private static float BelowBaseline => Fonts.Table.LineHeight - Fonts.Table.Ascent;

    /// <summary>What makes the text fit into its box, as far as the label allows.</summary>
    private float FindScale(Vector2 room)
    {
        if (label.SmallestSize == 0) return 1;
        float least = MathF.Min(1, label.SmallestSize / label.UsedSize), scale = 1;
        if (!label.Wrap) return Measure(float.PositiveInfinity).X is var width && width > room.X ? MathF.Max(least, room.X / width) : 1;
        while (scale > least && (Measure(room.X / scale).Y * scale > room.Y + .01f || _tearsWords)) scale -= .05f;
        return MathF.Max(least, scale);
    }

    /// <summary>In the middle of the height means: between the top of the first capitals and the last baseline.</summary>
    private float FirstBaseline(float low, float high)
    {
        var font = Fonts.Table;
        float first = _lines[0].Size * Scale, last = _lines[^1].Size * Scale, down = _lines[^1].Down * Scale;
        return label.Height switch
        {
            TextHeight.Top => high - first * font.Ascent,
            TextHeight.Bottom => low + last * BelowBaseline + down,
            _ => (low + high + down - first * font.CapHeight) / 2,
        };
    }

    private void PlaceLine(TextLine line, Vector2 pen)
    {
        for (int i = line.Start; i < line.End; i++)
        {
            var part = _parts[i];
            if (part.Sprite is { } sprite)
            {
                float middle = pen.Y + part.Size * Scale * Fonts.Table.CapHeight / 2, half = part.Size * Scale * label.PictureSize / 2;
                Vector2 low = new(pen.X, middle - half), high = new(pen.X + part.Advance * Scale, middle + half);
                _pictures.Add(new PlacedPicture(sprite, low, high, part.Colour));
            }
            else if (!part.IsBlank && part.Rune != TextPart.Picture)
                _glyphs.Add(new PlacedGlyph(part.Rune, pen, part.Size * Scale, part.Weight, part.Colour, part.Slanted));
            pen.X += part.Advance * Scale;
        }
    }
}
