using System.Numerics;

namespace Velmora.Engine.Tests;

public sealed class TextLabelTests : IDisposable
{
    private readonly Stage _stage = new();

    private readonly TextLabel _label;

    public void Dispose() => _stage.Dispose();

    public TextLabelTests()
    {
        // Every glyph is half as wide as the text is high, so a text of size 40 takes 20 for each character.
        Fonts.Table = new FontTable();
        Sprites.Add(new Sprite("coin", new Vector2(64, 64), new Plate()));
        Sprites.Add(new Sprite("ticket", new Vector2(128, 64), new Plate()));
        // The order gives the index used in tags: 0 is the coin, 1 the ticket.
        Sprites.AddSheet("Money", "coin", "ticket");
        var holder = SceneObject.Ui("label", _stage.Canvas().Object);
        holder.Rect.Size = new Vector2(200, 100);
        _label = holder.Add(new TextLabel { Size = 40, Sheet = "Money" });
    }

    /// <summary>
    /// Known tags work in any case, and a closing tag too many vanishes. An unknown tag or colour
    /// stays as text, while a sprite that cannot be found shows nothing.
    /// </summary>
    [Theory]
    [InlineData("plain", "plain")]
    [InlineData("a <B>b</b></b> c", "abc")]
    [InlineData("1 < 2 > 0 <u>x</u>", "1<2>0<u>x</u>")]
    [InlineData("<color=#FFF600>x</color><color=GREEN>y<color=mud>", "xy<color=mud>")]
    [InlineData("5<sprite=1>", "5 ticket")]
    [InlineData("<sprite=0.>5", "5 coin")]
    [InlineData("<sprite=\"Money\" index=1> <sprite name=\"coin\">", " ticket coin")]
    [InlineData("<sprite=7><sprite=\"None\" index=0>x", "x")]
    [InlineData("한국어 ∞ 𠮷", "한국어∞𠮷")]
    public void Tags_are_read_and_all_else_is_shown_as_written(string text, string shown)
    {
        _label.Text = text;
        Assert.Equal(shown, string.Join(' ', _stage.Drawn));

        _label.Raw = true;
        // Raw shows the tags themselves. Blanks leave no glyph, so they are taken out of the
        // expected text.
        Assert.Equal(text.Replace(" ", ""), string.Join(' ', _stage.Drawn));
    }

    /// <summary>
    /// Widths add up by size: a&lt;size=80&gt;b&lt;/size&gt;c is 20 + 40 + 20 = 80, and its height
    /// follows the largest size, 80 * 1.2 = 96. Leading blanks count, an unknown sprite takes as
    /// much room as a known one, a break at the end opens another line, and an empty text is still
    /// one line high.
    /// </summary>
    [Theory]
    [InlineData("abcd", 80, 48)]
    [InlineData("    ∞", 100, 48)]
    [InlineData("ab\r\nabcd\nc", 80, 144)]
    [InlineData("ab<br>", 40, 96)]
    [InlineData("a<size=80>b</size>c", 80, 96)]
    [InlineData("<size=+10>ab", 50, 60)]
    [InlineData("<size=-20>ab</size>a", 40, 48)]
    [InlineData("a<sprite=0>", 70, 48)]
    [InlineData("a<sprite=9>", 70, 48)]
    [InlineData("", 0, 48)]
    public void Preferred_sizes_hold_right_after_the_text_is_set(string text, float width, float height)
    {
        // A hidden label is not drawn, so the sizes must come from the text alone.
        _label.Object.SetActive(false);
        _label.Text = text;
        Assert.Equal((width, height), (_label.PreferredWidth, MathF.Round(_label.PreferredHeight, 2)));
    }

    /// <summary>
    /// A word longer than a line is cut after ten characters. "Au travail" would fit exactly, but
    /// then the next line would begin with "!", so the whole "travail !" moves down.
    /// </summary>
    [Theory]
    [InlineData("one two three", "one two|three")] // the blank after "two" hangs over
    [InlineData("extraordinary", "extraordin|ary")]
    [InlineData("auto-tapping", "auto-|tapping")]
    [InlineData("tier 4 · hall", "tier 4 ·|hall")]
    [InlineData("Au travail !", "Au|travail !")]
    [InlineData("Le départ :", "Le|départ :")]
    [InlineData("今日天気予報晴曇雨雪。強風", "今日天気予報晴曇雨|雪。強風")] // no line begins with a full stop
    [InlineData("今日はとてもいい天気です", "今日はとてもいい|天気です")]
    [InlineData("新しい仲間と、お客さま", "新しい仲間と、|お客さま")]
    [InlineData("공장이 계속 벌어들여요", "공장이 계속|벌어들여요")]
    [InlineData("(한국어를 배우고 있어요)", "(한국어를 배우고|있어요)")]
    [InlineData("Собрать урожай", "Собрать|урожай")]
    public void Lines_break_where_the_language_allows_it(string text, string lines)
    {
        (_label.Wrap, _label.Text, _label.Align) = (true, text, TextAlign.Left);
        Assert.Equal(lines.Replace(" ", ""), DrawnLines());
        // Two lines of 48, whatever the language.
        Assert.Equal(96, _label.PreferredHeight);
    }

    /// <summary>
    /// On the left a line takes what fits, but a lone "a" at the end draws the word before it down,
    /// while "two" may stand alone. In the middle 4 and 8 characters are preferred to 9 and 3.
    /// </summary>
    [Theory]
    [InlineData("four four two", TextAlign.Left, "fourfour|two")]
    [InlineData("four four two", TextAlign.Middle, "four|fourtwo")]
    [InlineData("four four a", TextAlign.Left, "four|foura")]
    public void Lines_in_the_middle_are_even_and_no_short_word_is_left_alone(string text, TextAlign align, string lines)
    {
        (_label.Wrap, _label.Text, _label.Align) = (true, text, align);
        Assert.Equal(lines, DrawnLines());
    }

    [Fact]
    public void Capitals_stand_in_the_middle_of_the_height()
    {
        (_label.Text, _label.Align) = ("AB", TextAlign.Right);
        _ = _stage.Drawn;
        var first = _stage.LastGlyphs[0];
        // The origin is the centre of the label, so the right edge is at 100, and two characters
        // of 20 begin at 60.
        Assert.Equal(60, first.Pen.X, .01f);
        Assert.Equal(-40 * Fonts.Table.CapHeight / 2, first.Pen.Y, .01f);

        (_label.Height, _label.Text) = (TextHeight.Top, "A\nB");
        _ = _stage.Drawn;
        // Y grows upwards: the top is at 50, and the pen stands on the baseline, one ascent below
        // it.
        Assert.Equal(50 - 40 * Fonts.Table.Ascent, _stage.LastGlyphs[0].Pen.Y, .01f);
        Assert.Equal(48, _stage.LastGlyphs[0].Pen.Y - _stage.LastGlyphs[1].Pen.Y, .01f);
    }

    [Fact]
    public void A_text_too_long_for_its_place_shrinks_as_far_as_it_may()
    {
        (_label.Text, _label.SmallestSize) = ("sixteen letters!", 20);
        _ = _stage.Drawn;
        // 16 characters of half the size fill 200 at size 25, which is above the smallest allowed.
        Assert.Equal(25, _stage.LastGlyphs[0].Size, .01f);

        (_label.Wrap, _label.Text) = (true, "a longer text that takes more lines than there is room for");
        _ = _stage.Drawn;
        Assert.InRange(_stage.LastGlyphs[0].Size, 20, 30);
        Assert.All(_stage.LastGlyphs, glyph => Assert.InRange(glyph.Pen.Y, -50, 50));

        // The long word has 14 letters and would be cut at size 40. The text must shrink until the
        // word fits on one line, which it does at about 28.
        _label.Text = "no sixteenletters";
        _ = _stage.Drawn;
        // Leaves out the letters of "no", which may stand on another line; the remaining letters
        // of the long word must share one height.
        Assert.Single(_stage.LastGlyphs.Where(glyph => glyph.Rune != 'n' && glyph.Rune != 'o').Select(glyph => glyph.Pen.Y).Distinct());
    }

    [Fact]
    public void Colours_come_from_tags_the_label_and_its_style_and_fade_together()
    {
        _label.Style = new TextStyle("price", 40, FontWeight.Bold, "5B2A52");
        _label.Text = "a<color=#FF0000>b<sprite=0><sprite=0 tint=1></color>c";
        // Changes only the alpha, so the colour of the style still holds. A colour set outright,
        // as below, replaces it.
        _label.Colour = _label.Colour.WithAlpha(.5f);
        _ = _stage.Drawn;
        Assert.Equal(["5B2A52", "FF0000", "5B2A52"], _stage.LastGlyphs.Select(glyph => glyph.Colour));
        Assert.Equal(.5f, _stage.LastInk.Alpha, .01f);
        // The last shape is the sprite with tint=1, which takes the red of the tag around it and
        // the label's alpha, .5 * 255 rounded to 128.
        Assert.Equal(new Colour(255, 0, 0, 128), _stage.LastShape.Colour);

        _label.Colour = "00FF00";
        _ = _stage.Drawn;
        Assert.Equal("00FF00", _stage.LastGlyphs[0].Colour);
    }

    /// <summary>Without blanks, a stroke between two lines.</summary>
    private string DrawnLines()
    {
        _ = _stage.Drawn;
        string broken = "";
        // Needs at least one glyph, so the text must not be empty or all blanks.
        float line = _stage.LastGlyphs[0].Pen.Y;
        foreach (var glyph in _stage.LastGlyphs)
        {
            // A lower pen means the next line, since Y grows upwards.
            if (glyph.Pen.Y < line) broken += '|';
            line = glyph.Pen.Y;
            broken += char.ConvertFromUtf32(glyph.Rune);
        }
        return broken;
    }
}
