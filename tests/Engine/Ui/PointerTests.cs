/*
 * Checks which objects a point hits and who is told of a press, a release and a click.
 * Pointer.HitAll is asked directly for the order of hits, while the other tests send input through
 * the stage's host and read what Surface objects have heard or how often a button's Clicked was
 * raised. Several rules depend on time and on earlier clicks, so the order of clicks and pauses
 * within a test matters.
 */
using System.Numerics;

namespace Velmora.Engine.Tests;

public sealed class PointerTests : IDisposable
{
    private readonly Stage _stage = new();

    public void Dispose() => _stage.Dispose();

    /// <summary>
    /// Writes down presses and releases, so a full click adds two entries; the counts below are
    /// twice the number of clicks received.
    /// </summary>
    private sealed class Surface : Component, IPressHandler, IReleaseHandler
    {
        public List<string> Heard { get; } = [];

        public void OnPress(Touch touch) => Heard.Add($"press {touch.Position.X}");

        public void OnRelease(Touch touch) => Heard.Add($"release {touch.Position.X}");
    }

    private static string[] NamesAt(Vector2 point)
    {
        var names = new List<string>();
        foreach (var hit in Pointer.HitAll(point)) names.Add(hit.Name);
        return [.. names];
    }

    [Fact]
    public void Hits_come_front_first_and_canvases_of_negative_order_last()
    {
        var camera = _stage.Camera("eye");
        Stage.Image(_stage.Canvas("surface", order: -5).Object, "surface", width: 1080, height: 1920);
        var sign = _stage.Canvas("sign", CanvasMode.World);
        sign.Pose.Position = new Vector3(0, 0, 20);
        Stage.Image(sign.Object, "price");
        var hud = _stage.Canvas("hud", CanvasMode.Camera);
        hud.Camera = camera;
        var window = Stage.Image(hud.Object, "window");
        var clear = Stage.Image(window.Object, "clear");
        // A fully transparent image is still hit; only TakesHits, on the image or on a group,
        // takes something out.
        clear.Colour = Colour.Clear;
        Stage.Image(window.Object, "picture").TakesHits = false;
        Stage.Image(_stage.Canvas("top").Object, "cover").Object.Add(new CanvasGroup { TakesHits = false });

        // The camera canvas lies before the sign in the world, and the overlay of order -5 comes
        // behind even that. "picture" and "cover" would be in front but take no hits.
        Assert.Equal(["clear", "window", "price", "surface"], NamesAt(Screen.Size / 2));
        Assert.Equal(["surface"], NamesAt(new Vector2(10, 10)));
    }

    [Fact]
    public void Nothing_below_a_mask_is_hit_outside_of_it()
    {
        var window = Stage.Image(_stage.Canvas().Object, "window", width: 200, height: 200);
        window.Object.Add<Mask>();
        Stage.Image(window.Object, "row", y: 100, height: 200);
        // The window reaches up to 960 + 100 = 1060 and the row, unmasked, to 1160. So 1050 hits
        // both, and 1070 lies in the row but is cut off by the mask.
        Assert.Equal(["row", "window"], NamesAt(new Vector2(540, 1050)));
        Assert.Empty(NamesAt(new Vector2(540, 1070)));
    }

    /// <summary>A double click on a button must not buy what its window has uncovered.</summary>
    [Fact]
    public void The_second_click_of_a_pair_reaches_only_what_the_first_has_met()
    {
        var canvas = _stage.Canvas();
        var below = Stage.Image(canvas.Object, "below").Object.Add<Surface>();
        var above = Stage.Image(canvas.Object, "above").Object.Add<Surface>();
        var middle = Screen.Size / 2;
        _stage.Host.Click(middle);
        _stage.Host.Click(middle);
        Assert.Equal(4, above.Heard.Count);

        above.Object.SetActive(false);
        // This click follows at once on the same spot, but its forerunner met what is now hidden.
        // It is dropped, not passed on to what lies below.
        _stage.Host.Click(middle);
        Assert.Empty(below.Heard);
        // A click 30 to the side does not count as the second of a pair and reaches the object
        // below.
        _stage.Host.Click(middle + new Vector2(30, 0));
        Assert.Equal(2, below.Heard.Count);

        _stage.Host.Click(middle);
        above.Object.SetActive(true);
        // After a second the next click stands alone, so it reaches the object above although the
        // click before it met the one below.
        _stage.Host.Pass(1);
        _stage.Host.Click(middle);
        Assert.Equal(6, above.Heard.Count);
    }

    [Fact]
    public void A_click_on_something_that_goes_by_itself_reaches_nothing_behind_it()
    {
        var canvas = _stage.Canvas();
        var below = Stage.Image(canvas.Object, "below").Object.Add<Surface>();
        var notice = Stage.Image(canvas.Object, "notice", width: 100, height: 100).Object.Add<Surface>();
        var middle = Screen.Size / 2;

        Vanish(after: 2);
        // The spot is 20 off the middle but still inside the vanished notice, which reached 50 to
        // each side.
        _stage.Host.Click(middle + new Vector2(20, 0));
        Assert.Empty(below.Heard);

        Vanish(after: 2);
        _stage.Host.Pass(.4); // long enough to see what lies there now
        _stage.Host.Click(middle);
        Assert.Equal(2, below.Heard.Count);

        // The pause parts this round from the clicks before it, so only the Escape press is recent
        // when the notice goes .3 later.
        _stage.Host.Pass(2);
        _stage.Host.Press(Key.Escape);
        Vanish(after: .3);
        _stage.Host.Click(middle); // the player's own key has closed it
        Assert.Equal(4, below.Heard.Count);

        // Shows the notice, lets the pointer rest on it for the given time and hides it. The
        // pointer may already stand in the middle, so it goes one off and back to make a real
        // move. The caller's click comes at least .05 later.
        void Vanish(double after)
        {
            notice.Object.SetActive(true);
            _stage.Host.Move(middle + Vector2.One);
            _stage.Host.Move(middle);
            _stage.Host.Pass(after);
            notice.Object.SetActive(false);
            _stage.Host.Pass(.05);
        }
    }

    /// <summary>On a busy machine both are told at once, but one frame after the other.</summary>
    [Fact]
    public void A_button_that_moves_between_press_and_release_is_clicked_unless_the_mouse_has_left_it()
    {
        int clicks = 0;
        var button = Stage.Image(_stage.Canvas().Object, "button").Object.Add<Button>();
        button.Clicked.Add(() => clicks++);
        // With 0 the mouse lets go where it pressed and the click counts, though the button has
        // moved away. With 300 the mouse itself has left the button, which reaches 50 to each
        // side, and nothing is clicked.
        foreach (float way in new[] { 0f, 300f })
        {
            InputFeed.Press(Screen.Size / 2);
            // Both are fed before a frame runs; the button is then moved between the two steps, so
            // that the release finds it elsewhere.
            InputFeed.Release(Screen.Size / 2 + new Vector2(way, 0));
            _stage.Host.Step(1, .5);
            button.Object.Rect.AnchoredPosition = new Vector2(0, 500);
            _stage.Host.Step(1, .5);
            button.Object.Rect.AnchoredPosition = Vector2.Zero;
            _stage.Host.Step();
        }
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void A_release_goes_to_what_was_pressed_wherever_the_finger_is()
    {
        var canvas = _stage.Canvas();
        var surface = Stage.Image(canvas.Object, "surface").Object.Add<Surface>();
        // The child lies in front and takes the hit but has no handler, so the press goes up to
        // its parent.
        Stage.Image(surface.Object, "on it");
        var other = Stage.Image(canvas.Object, "other", x: 200).Object.Add<Surface>();

        // The drag ends at the middle of "other", which hears nothing, since the release stays
        // with the object that took the press.
        _stage.Host.Drag(new Vector2(540, 960), new Vector2(740, 960));

        Assert.Equal(["press 540", "release 740"], surface.Heard);
        Assert.Empty(other.Heard);
    }

    [Fact]
    public void A_click_needs_press_and_release_on_a_button_that_may_be_used()
    {
        var canvas = _stage.Canvas();
        var button = Stage.Image(canvas.Object, "button").Object.Add<Button>();
        var behind = Stage.Image(canvas.Object, "behind", width: 300, height: 300);
        // Placed first, this larger button lies behind the other and would catch whatever passed
        // through it.
        behind.Object.PlaceFirst();
        var other = behind.Object.Add<Button>();
        var group = canvas.Object.Add<CanvasGroup>();
        int clicks = 0, others = 0;
        button.Clicked.Add(() => clicks++);
        other.Clicked.Add(() => others++);

        _stage.Host.Click(button);
        Assert.Equal((1, WidgetState.Selected), (clicks, button.State));
        // 90 to the side is outside the button, which ends at 50, but inside the one behind, which
        // ends at 150. Neither is clicked, as each saw only half of a click.
        _stage.Host.Drag(TestHost.PointOf(button.Object), TestHost.PointOf(button.Object) + new Vector2(90, 0));
        Assert.Equal((1, 0), (clicks, others));

        button.Interactable = false;
        // A button that may not be used still stops the click: the one behind is not clicked
        // either.
        _stage.Host.Click(button);
        (button.Interactable, group.Interactable) = (true, false);
        // The button's own flag is true again, so the disabled state comes from the group above
        // it.
        Assert.Equal(WidgetState.Disabled, button.State);
        _stage.Host.Click(button);
        group.Interactable = true;
        _stage.Host.Press(button.Object);
        Assert.Equal(WidgetState.Pressed, button.State);
        button.Enabled = false; // as auto-tap does while the finger is down
        _stage.Host.Release(TestHost.PointOf(button.Object));
        Assert.Equal((1, 0), (clicks, others));

        // Raising the event by code runs the handlers even while the button is disabled.
        button.Clicked.Raise();
        Assert.Equal(2, clicks);
    }

    [Fact]
    public void A_button_shows_its_state_by_sprites_or_colours_and_keeps_its_own()
    {
        var face = Stage.Image(_stage.Canvas().Object, "plain");
        var button = face.Object.Add<Button>();
        button.Transition = Transition.Sprites;
        // Only the pressed state gets a sprite of its own, so after the release the image's own
        // sprite is drawn again.
        button.Sprites = button.Sprites with { Pressed = new Sprite("down", Vector2.One, new Plate()) };

        _stage.Host.Press(button.Object);
        Assert.Equal(["down"], _stage.Drawn);
        // The state's sprite is used for drawing only; the image's own property stays as it was.
        Assert.Equal("plain", face.Sprite!.Name);
        _stage.Host.Release(Vector2.Zero);
        Assert.Equal(["plain"], _stage.Drawn);

        (button.Transition, button.Interactable) = (Transition.Colours, false);
        _ = _stage.Drawn;
        Assert.Equal(button.Colours.Disabled, _stage.LastShape.Colour);
    }
}
