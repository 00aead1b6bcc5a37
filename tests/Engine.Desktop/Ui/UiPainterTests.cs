using System.Numerics;

namespace Velmora.Engine.Desktop.Tests;

public class UiPainterTests
{
    private const int Size = 96;

    /// <summary>Virtual pixels for one real one: the window's height always counts the same.</summary>
    private const float Unit = Screen.Height / Size;

    private static readonly Plate White = new(new PlateLayer("FFFFFF"));

    [Theory]
    [InlineData(FillKind.Horizontal, .25f)]
    [InlineData(FillKind.Vertical, .4f)]
    [InlineData(FillKind.Radial, .25f)]
    [InlineData(FillKind.Radial, .75f)]
    public void A_filled_sprite_covers_its_share(FillKind kind, float share)
    {
        var drawn = Draw(painter => painter.DrawSprite(Shown(White), Place(20, 10, 70, 90), new SpriteShape(Colour.White, kind, share, false)));
        Assert.Equal(50 * 80 * share, Covered(drawn), 60f);
    }

    [Fact]
    public void Nothing_leaves_its_clip_however_it_is_turned()
    {
        var place = Place(20, 20, 76, 76) with { ClipLow = new Vector2(30 * Unit), ClipHigh = new Vector2(60 * Unit) };
        var turned = Matrix3x2.CreateRotation(.5f, new Vector2(48 * Unit)) * place.ToScreen;
        foreach (var matrix in new[] { place.ToScreen, turned })
            Assert.Equal(30 * 30, Covered(Draw(painter => painter.DrawSprite(Shown(White), place with { ToScreen = matrix }, Whole("FFFFFF")))), 1f);
    }

    [Fact]
    public void What_fades_as_a_whole_shows_nothing_of_what_it_covers()
    {
        var plate = new Plate(new PlateLayer("FF0000"), new PlateLayer("0000FF"));
        var alone = Draw(painter => painter.DrawSprite(Shown(plate), Place(0, 0, Size, Size), Whole(Colour.White.WithAlpha(.5f))));
        Assert.Equal(new Colour(0, 0, 128), alone[48, 48]);

        var group = Draw(painter =>
        {
            painter.BeginFade(.5f);
            painter.DrawSprite(Shown(White), Place(0, 0, Size, Size), Whole("FF0000"));
            painter.DrawSprite(Shown(plate), Place(0, 0, 48, Size), Whole(Colour.White.WithAlpha(.5f)));
            painter.EndFade();
        });
        Assert.Equal((new Colour(64, 0, 64), new Colour(128, 0, 0)), (group[24, 24], group[72, 24]));
    }

    private static Sprite Shown(SpriteLook look) => new("test", new Vector2(100), look);

    private static SpriteShape Whole(Colour colour) => new(colour, FillKind.Whole, 1, false);

    /// <summary>A rectangle in real pixels from the lower left.</summary>
    private static UiPlace Place(float left, float low, float right, float high) =>
        new(Matrix3x2.Identity, new Vector2(left, low) * Unit, new Vector2(right, high) * Unit, Vector2.Zero, new Vector2(Screen.Height));

    private static Picture Draw(Action<UiPainter> draw)
    {
        Picture? drawn = null;
        OffscreenGpu.Run(gpu =>
        {
            using var painter = new UiPainter(gpu, new FontTable(), "");
            using var target = new DrawTarget(gpu, Size, Size);
            painter.Begin(target);
            draw(painter);
            painter.End();
            drawn = target.Read();
        });
        return drawn!;
    }

    /// <summary>Pixels in full white, with part of one counting by its share.</summary>
    private static float Covered(Picture drawn) => Enumerable.Range(0, Size * Size).Sum(i => drawn[i % Size, i / Size].R / 255f);
}
