/*
 * Paints sprites and text with UiPainter into small offscreen targets and checks the pixels read
 * back. Place, Shown, Whole and Write build the input in real pixels, and the Draw helpers run a
 * frame. Tests of a single frame get a new painter from Draw; those about what a painter keeps
 * between frames hold one themselves and often compare it with a fresh one. Most measures rest on
 * a black background and on the green channel, which Covered adds up.
 */
using System.Numerics;

namespace Velmora.Engine.Desktop.Tests;

public class UiPainterTests
{
    private const int Size = 96;

    private const string Bricks = "1f9f1";

    /// <summary>Virtual pixels for one real one: the window's height always counts the same.</summary>
    private const float Unit = Screen.Height / Size;

    private static readonly Plate White = new(new PlateLayer("FFFFFF"));
    private static readonly string Content = new HostOptions().ContentFolder;

    /// <summary>
    /// Runs before the first test and after the fields above are set, so Content is known here and
    /// Fonts.Table is filled before a painter takes it.
    /// </summary>
    static UiPainterTests() => Fonts.Read(Content);

    [Theory]
    [InlineData(FillKind.Horizontal, .25f)]
    [InlineData(FillKind.Vertical, .4f)]
    [InlineData(FillKind.Radial, .25f)]
    [InlineData(FillKind.Radial, .75f)]
    public void A_filled_sprite_covers_its_share(FillKind kind, float share)
    {
        var drawn = Draw(painter => painter.DrawSprite(Shown(White), Place(20, 10, 70, 90), new SpriteShape(Colour.White, kind, share, false)));
        // The sprite is 50 x 80 = 4000 pixels, so a share of .25 must cover about 1000. The 60
        // allow for soft edges.
        Assert.Equal(50 * 80 * share, Covered(drawn), 60f);
    }

    [Fact]
    public void Nothing_leaves_its_clip_however_it_is_turned()
    {
        // The clip is 30 pixels wide and lies wholly within the plate, which is 56 wide.
        var place = Place(20, 20, 76, 76) with { ClipLow = new Vector2(30 * Unit), ClipHigh = new Vector2(60 * Unit) };
        var turned = Matrix3x2.CreateRotation(.5f, new Vector2(48 * Unit)) * place.ToScreen;
        // The plate turns around its middle, 28 pixels from each side. The clip's farthest corner
        // is only 18 * 1.41 = 25.5 away, so the clip stays filled at any angle and 900 pixels must
        // remain.
        foreach (var matrix in new[] { place.ToScreen, turned })
            Assert.Equal(30 * 30, Covered(Draw(painter => painter.DrawSprite(Shown(White), place with { ToScreen = matrix }, Whole("FFFFFF")))), 1f);
    }

    [Fact]
    public void What_fades_as_a_whole_shows_nothing_of_what_it_covers()
    {
        var plate = new Plate(new PlateLayer("FF0000"), new PlateLayer("0000FF"));
        var alone = Draw(painter => painter.DrawSprite(Shown(plate), Place(0, 0, Size, Size), Whole(Colour.White.WithAlpha(.5f))));
        // Only the upper, blue layer shows, at half strength on black. Layers that faded one by
        // one would let a quarter of the red through.
        Assert.Equal(new Colour(0, 0, 128), alone[48, 48]);

        var group = Draw(painter =>
        {
            painter.BeginFade(.5f);
            painter.DrawSprite(Shown(White), Place(0, 0, Size, Size), Whole("FF0000"));
            painter.DrawSprite(Shown(plate), Place(0, 0, 48, Size), Whole(Colour.White.WithAlpha(.5f)));
            painter.EndFade();
        });
        // On the left, half blue over red makes (128, 0, 128) within the group, and the group's
        // own fade halves that to 64. On the right there is only the red, halved once.
        Assert.Equal((new Colour(64, 0, 64), new Colour(128, 0, 0)), (group[24, 24], group[72, 24]));

        var onlyPart = Draw(painter =>
        {
            painter.BeginFade(.5f);
            painter.DrawSprite(Shown(plate), Place(0, 0, Size, Size), Whole(Colour.White.WithAlpha(.5f)));
            painter.EndFade();
        });
        // Both fades count: .5 * .5 leaves a quarter of the blue, 64 of 255.
        Assert.Equal(new Colour(0, 0, 64), onlyPart[48, 48]);

        // As when the loading screen leaves while the tutor comes.
        var twoWindows = Draw(painter =>
        {
            foreach (string seen in (string[])["FF0000", "0000FF"])
            {
                painter.BeginFade(.5f);
                painter.DrawSprite(Shown(White), Place(0, 0, Size, Size), Whole("00FF00"));
                painter.DrawSprite(Shown(White), Place(0, 0, Size, Size), Whole(seen));
                painter.EndFade();
            }
        });
        // The first group leaves 128 of red; the second covers half of that and adds 128 of blue.
        // The green lies under a full plate in both groups and must not show.
        Assert.Equal(new Colour(64, 0, 128), twoWindows[48, 48]);
    }

    [Fact]
    public void What_is_made_ready_is_hidden_for_one_frame_and_whole_in_the_next() => OffscreenGpu.Run(gpu =>
    {
        using var painter = new UiPainter(gpu, Fonts.Table, Content);
        using var target = new DrawTarget(gpu, Size, Size);
        // A frame with nothing in it is the measure for the hidden one.
        var empty = Draw(painter, target, () => { });
        var ahead = Draw(painter, target, () =>
        {
            painter.BeginReadying();
            painter.DrawSprite(Shown(White), Place(0, 0, 10, 10), Whole(Colour.White.WithAlpha(.5f)));
            Write(painter, "Ag", .5f);
            // EndFade closes BeginReadying as it does BeginFade.
            painter.EndFade();
        });
        Assert.Equal(empty.Pixels, ahead.Pixels);
        // The picture alone could not tell a hidden frame from a forgotten one; IsComplete does,
        // and turns true with the next frame.
        Assert.False(painter.IsComplete);

        var next = Draw(painter, target, () => Write(painter, "Ag", 1));
        Assert.True(painter.IsComplete);
        using var fresh = new UiPainter(gpu, Fonts.Table, Content);
        // What was made ready at half strength must not differ from what a new painter draws at
        // full strength.
        Assert.Equal(Draw(fresh, target, () => Write(fresh, "Ag", 1)).Pixels, next.Pixels);
    });

    [Fact]
    public void Outlines_lie_below_all_fills_of_a_text_also_when_it_fades()
    {
        // Two broad strokes, so near that each outline reaches the other's fill.
        var one = Write("l", 1);
        var two = Write("ll", 1);
        // The outline is pure red and has no green, so an outline laid over the neighbour's fill
        // would make the sum smaller than twice one letter.
        Assert.Equal(2 * Covered(one), Covered(two), 1f);

        var faded = Write("ll", .5f);
        int brightest = Enumerable.Range(0, Size * Size).MaxBy(i => faded[i % Size, i / Size].G);
        // White at half strength on black is an even grey. If the outline shone through the fill,
        // red would be higher than green and blue.
        Assert.Equal(new Colour(128, 128, 128), faded[brightest % Size, brightest / Size]);
    }

    [Theory]
    [InlineData(.5f)]
    [InlineData(-.25f)]
    public void A_text_on_a_card_that_turns_around_gets_narrower_with_it(float width)
    {
        // Scaling about the middle keeps the text in the picture; a negative width mirrors it, as
        // when the back of the card is seen, and must not make it vanish.
        var sideways = Matrix3x2.CreateScale(width, 1, new Vector2(48 * Unit));
        var turning = Draw(painter => Write(painter, "AB", 1, Place(0, 0, Size, Size) with { ToScreen = sideways }));
        Assert.Equal(Covered(Write("AB", 1)) * MathF.Abs(width), Covered(turning), 12f);
    }

    [Theory]
    [InlineData(100)]
    [InlineData(300)]
    public void A_text_looks_the_same_in_every_frame_however_many_new_characters_come_with_it(int eachFrame) => OffscreenGpu.Run(gpu =>
    {
        // The first of the Hangul syllables, a block long enough for 3000 different characters: 30
        // frames of 100 or 10 frames of 300.
        const int Hangul = 0xAC00;
        using var painter = new UiPainter(gpu, Fonts.Table, Content);
        using var target = new DrawTarget(gpu, Size, Size);
        byte[] alone = Frame("");
        for (int first = Hangul; first < Hangul + 3000; first += eachFrame)
            Assert.Equal(alone, Frame(string.Concat(Enumerable.Range(first, eachFrame).Select(static rune => (char)rune))));

        // The new characters are drawn first and then covered in black, so that only their effect
        // on "Ag" can change the picture. Even one differing byte fails.
        byte[] Frame(string hidden) => Draw(painter, target, () =>
        {
            Write(painter, hidden, 1);
            painter.DrawSprite(Shown(White), Place(0, 0, Size, Size), Whole("000000"));
            Write(painter, "Ag", 1);
        }).Pixels;
    });

    [Fact]
    public void An_icon_that_was_seen_is_not_missing_in_a_larger_window() => OffscreenGpu.Run(gpu =>
    {
        const int Larger = 12;
        using var painter = new UiPainter(gpu, Fonts.Table, Content);
        using DrawTarget small = new(gpu, Size, Size), large = new(gpu, Larger * Size, Larger * Size);
        // Frames are repeated until the small icon is settled, as it may take more than one.
        do Frame(small);
        while (!painter.IsComplete);
        // The very first large frame counts, with no waiting. Values between the extremes are
        // taken as the sign of the icon, as the ground is black.
        Assert.Contains(Frame(large).Pixels, static channel => channel is > 0 and < 255);

        Picture Frame(DrawTarget target) =>
            Draw(painter, target, () => painter.DrawSprite(Shown(new PictureFile(Bricks)), Place(20, 20, 76, 76), Whole(Colour.White)));
    });

    [Fact]
    public void An_icon_that_was_small_is_sharp_at_once_when_it_is_shown_large() => OffscreenGpu.Run(gpu =>
    {
        const int Small = 24;
        using UiPainter painter = new(gpu, Fonts.Table, Content), fresh = new(gpu, Fonts.Table, Content);
        using var target = new DrawTarget(gpu, Size, Size);
        Settle(painter, Small);
        // One painter knows the icon only at 24 pixels and gets a single frame at 96; the other
        // has had all the frames it wanted at 96. Both must agree to the byte.
        Assert.Equal(Settle(fresh, Size), Frame(painter, Size));

        byte[] Settle(UiPainter with, int size)
        {
            byte[] pixels;
            do pixels = Frame(with, size);
            while (!with.IsComplete);
            return pixels;
        }

        byte[] Frame(UiPainter with, int size) =>
            Draw(with, target, () => with.DrawSprite(Shown(new PictureFile(Bricks)), Place(0, 0, size, size), Whole(Colour.White))).Pixels;
    });

    [Fact]
    public void A_turned_icon_looks_the_same_in_every_frame_while_the_atlas_is_used_over_again() => OffscreenGpu.Run(gpu =>
    {
        const int Hangul = 0xAC00, EachFrame = 50;
        using var painter = new UiPainter(gpu, Fonts.Table, Content);
        using var target = new DrawTarget(gpu, Size, Size);
        var icon = Shown(new PictureFile(Bricks));
        var turned = Place(20, 20, 76, 76) with { ToScreen = Matrix3x2.CreateRotation(.5f, new Vector2(48 * Unit)) };
        byte[] first;
        do first = Frame("");
        while (!painter.IsComplete);
        // Without this, a picture that stays empty would pass all the comparisons below.
        Assert.True(first.Count(static channel => channel is > 0 and < 255) > 1000, "The icon is not drawn.");

        // Forty frames with fifty new characters each press on the room that the icon's picture
        // needs.
        for (int rune = Hangul; rune < Hangul + 2000; rune += EachFrame)
        {
            byte[] later = Frame(string.Concat(Enumerable.Range(rune, EachFrame).Select(static letter => (char)letter)));
            // Up to 4 of 255 may differ in a channel, unlike in the test of plain text above,
            // which allows nothing.
            Assert.InRange(first.Zip(later, static (a, b) => Math.Abs(a - b)).Max(), 0, 4);
        }

        byte[] Frame(string hidden) => Draw(painter, target, () =>
        {
            Write(painter, hidden, 1);
            painter.DrawSprite(Shown(White), Place(0, 0, Size, Size), Whole("000000"));
            painter.DrawSprite(icon, turned, Whole(Colour.White));
        }).Pixels;
    });

    [Fact]
    public void Characters_that_a_label_shows_are_those_that_were_prepared_for_it() => OffscreenGpu.Run(gpu =>
    {
        using var painter = new UiPainter(gpu, Fonts.Table, Content);
        using var target = new DrawTarget(gpu, Size, Size);
        // Size, weight and outline are those that Write uses; only so can its characters count as
        // the same.
        var style = new TextStyle("test", 70 * Unit, FontWeight.Black, Colour.White) { Outline = 8 * Unit };
        Draw(painter, target, () => Write(painter, "Ag", 1));

        // Prepare tells whether there was something new to make. "A" and "g" were drawn above, and
        // a space needs nothing.
        Assert.False(painter.Prepare(new TextLabel { Text = "g A", Style = style }));
        // The letters within the tags are not shown, so they must not count as new.
        Assert.False(painter.Prepare(new TextLabel { Text = "<color=red>A</color><br>g", Style = style }));
        // The "h" is new here and no longer in the next line, so the order of these calls matters.
        Assert.True(painter.Prepare(new TextLabel { Text = "Ah", Style = style }));
        Assert.False(painter.Prepare(new TextLabel { Text = "h", Style = style }));
    });

    [Fact]
    public void What_rests_or_lies_hidden_is_shown_as_if_all_were_drawn_anew() => OffscreenGpu.Run(gpu =>
    {
        var card = Shown(new Plate(new PlateLayer("3080F0") { Radius = 20 * Unit }));
        using var painter = new UiPainter(gpu, Fonts.Table, Content);
        using var target = new DrawTarget(gpu, Size, Size);
        // The small plate stays for ten frames, moves, and comes back to its first place, so both
        // resting and changing content are compared with a fresh painter.
        foreach (int left in (int[])[10, 60, 10])
        {
            using var fresh = new UiPainter(gpu, Fonts.Table, Content);
            var anew = Draw(fresh, target, () => Compose(fresh, left));
            for (int frame = 0; frame < 10; frame++)
            {
                var shown = Draw(painter, target, () => Compose(painter, left));
                Assert.InRange(shown.Pixels.Zip(anew.Pixels, static (a, b) => Math.Abs(a - b)).Max(), 0, 2);
                // Pixel (5, 5) lies within the card's square but outside its round corner: 24.7
                // from the corner's centre at (23, 23), with a radius of 20. The white ground must
                // show there.
                Assert.Equal(Colour.White, shown[5, 5]);
                // Above the small plate, which ends at 45, so the card's colour is unmixed.
                Assert.Equal(new Colour(0x30, 0x80, 0xF0), shown[48, 70]);
            }
        }

        void Compose(UiPainter with, int left)
        {
            with.DrawSprite(Shown(White), Place(0, 0, Size, Size), Whole(Colour.White));
            // The card drawn next lies over this text.
            Write(with, "Ag", 1);
            with.DrawSprite(card, Place(3, 3, 90, 90), Whole(Colour.White));
            with.DrawSprite(Shown(White), Place(left, 20, left + 25, 45), Whole(Colour.White.WithAlpha(.5f)));
        }
    });

    private static Sprite Shown(SpriteLook look) => new("test", new Vector2(100), look);

    /// <summary>
    /// The colour tints the look: the white plate with "FF0000" comes out red.
    /// </summary>
    private static SpriteShape Whole(Colour colour) => new(colour, FillKind.Whole, 1, false);

    /// <summary>A rectangle in real pixels from the lower left.</summary>
    private static UiPlace Place(float left, float low, float right, float high) =>
        new(Matrix3x2.Identity, new Vector2(left, low) * Unit, new Vector2(right, high) * Unit, Vector2.Zero, new Vector2(Screen.Height));

    /// <summary>
    /// OffscreenGpu calls back once for each way of drawing, so draw runs twice, each time with a
    /// new painter, and the picture returned is that of the second run.
    /// </summary>
    private static Picture Draw(Action<UiPainter> draw)
    {
        Picture? drawn = null;
        OffscreenGpu.Run(gpu =>
        {
            using var painter = new UiPainter(gpu, Fonts.Table, Content);
            using var target = new DrawTarget(gpu, Size, Size);
            drawn = Draw(painter, target, () => draw(painter));
        });
        return drawn!;
    }

    /// <summary>
    /// One whole frame. Read comes last, so the picture would also show anything that BeginLater
    /// did to the target.
    /// </summary>
    private static Picture Draw(UiPainter painter, DrawTarget target, Action draw)
    {
        painter.Begin(target);
        draw();
        painter.End();
        painter.BeginLater();
        return target.Read();
    }

    private static Picture Write(string text, float alpha) => Draw(painter => Write(painter, text, alpha));

    private static void Write(UiPainter painter, string text, float alpha, UiPlace? place = null)
    {
        const float TextSize = 70 * Unit;
        // Letters stand 22 pixels apart whatever their width: "AB" begins at 20 and 42. With an
        // outline of 8 pixels, neighbours are meant to touch.
        var glyphs = text.Select((letter, i) =>
            new PlacedGlyph(letter, new Vector2(20 + 22 * i, 20) * Unit, TextSize, FontWeight.Black, Colour.White, false));
        painter.DrawText(glyphs.ToArray(), place ?? Place(0, 0, Size, Size), new TextInk(8 * Unit, "FF0000", 0, alpha));
    }

    /// <summary>Pixels in full white, with part of one counting by its share.</summary>
    private static float Covered(Picture drawn) => Enumerable.Range(0, Size * Size).Sum(i => drawn[i % Size, i / Size].G / 255f);
}
