/*
 * Checks a SpriteFlight that sends icons from one UI place to another and reports once when the
 * last has landed. The constructor builds a canvas with start, target and flight, and counts the
 * reports in _ends. Tests call Fly, step the host and look at the icons that are still active.
 */
using System.Numerics;

namespace Velmora.Engine.Tests;

public sealed class SpriteFlightTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly SpriteFlight _flight;
    private int _ends;

    public SpriteFlightTests()
    {
        var canvas = SceneObject.Ui("canvas");
        canvas.Add<Canvas>();
        UiRect from = SceneObject.Ui("from", canvas).Rect, to = SceneObject.Ui("counter", SceneObject.Ui("bar", canvas)).Rect;
        (from.AnchoredPosition, to.AnchoredPosition) = (new Vector2(0, -500), new Vector2(300, 800));
        var coin = new Sprite("coin", new Vector2(100), new Plate());
        _flight = SceneObject.Ui("flight", canvas).Add(new SpriteFlight { Sprite = coin, From = from, To = to });
        _flight.Ended.Add(() => _ends++);
        _host.Add(canvas);
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Sprites_fly_to_their_target_and_the_last_one_tells()
    {
        _flight.Fly(3);
        _host.Step();
        // After one frame, .033 s, the second icon still waits for its .035 s, so only one has a
        // size.
        Assert.Equal(new Vector2(0, -500), Assert.Single(Icons, icon => icon.LocalScale != Vector3.Zero).AnchoredPosition, Near(100));

        // 0.55 s for each, 0.035 s after the one before.
        _host.Step(16);
        Assert.Equal(new Vector2(300, 800), Icons.First().AnchoredPosition, Near(10));
        Assert.Equal(0, _ends);
        // The third icon lands at .55 + 2 * .035 = .62 s, which is within the 19th frame.
        _host.Step(2);
        Assert.Equal((1, 0), (_ends, Icons.Count()));

        _flight.Fly(500);
        _host.Step(60);
        // No more than 40 icons are made for 500, and they stay as hidden children. The last lands
        // at .55 + 39 * .035 = 1.915 s, just inside the 60 frames.
        Assert.Equal((2, 0, 40), (_ends, Icons.Count(), _flight.Object.Children.Count));
    }

    [Fact]
    public void They_land_where_their_target_stands_by_then_or_where_it_was_seen_last()
    {
        var counter = _flight.To!;
        _flight.Fly(1);
        _host.Step(8);
        counter.AnchoredPosition = new Vector2(-300, 600);
        // This frame lets the flight see the new place while the target is still shown. The move
        // after hiding must be ignored.
        _host.Step();
        counter.Object.SetActive(false);
        counter.AnchoredPosition = default;
        _host.Step(7);
        Assert.Equal(new Vector2(-300, 600), Assert.Single(Icons).AnchoredPosition, Near(10));
    }

    [Fact]
    public void None_have_landed_at_once()
    {
        _flight.Fly(0);

        // No frame is run: with nothing to fly the report comes from within Fly.
        Assert.Equal((1, 0), (_ends, Icons.Count()));
    }

    /// <summary>
    /// Evaluated anew on each use, so it reflects the icons in flight at that moment.
    /// </summary>
    private IEnumerable<UiRect> Icons => _flight.Object.Children.Where(icon => icon.ActiveSelf).Select(icon => icon.Rect);

    private static Func<Vector2, Vector2, bool> Near(float distance) => (a, b) => Vector2.Distance(a, b) <= distance;
}
