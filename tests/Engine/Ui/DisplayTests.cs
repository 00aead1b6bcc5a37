/*
 * Checks what Display.Draw hands to a painter: which pictures, in which order, and with which
 * fades, clip and place. Each test builds canvases and images on its own Stage, which is also the
 * painter, and compares the names that painter wrote down. Reading Drawn clears the list and runs
 * a whole new drawing pass, so two reads in a row are two pictures, and a discarded read is a step
 * of the test. LastPlace keeps the values of the sprite or text drawn last, so it means nothing
 * before a pass has run.
 */
using System.Numerics;

namespace Velmora.Engine.Tests;

public sealed class DisplayTests : IDisposable
{
    private readonly Stage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Cameras_draw_their_world_and_canvases_by_depth_and_overlays_come_last()
    {
        var near = _stage.Camera("near");
        var far = _stage.Camera("far");
        (near.Depth, far.Depth) = (2, -2);
        Stage.Image(_stage.Canvas("top", order: 5).Object, "top");
        Stage.Image(_stage.Canvas("below", order: -1).Object, "below");
        // This canvas belongs to one camera and is drawn after that camera's world and signs, not
        // among the overlays.
        var hud = _stage.Canvas("hud", CanvasMode.Camera);
        hud.Camera = near;
        Stage.Image(hud.Object, "hud");
        // A camera canvas without a camera is sorted as an overlay; with order 0 it comes between
        // "below" at -1 and "top" at 5.
        var lost = _stage.Canvas("lost", CanvasMode.Camera);
        Stage.Image(lost.Object, "lost");
        // The nearer sign is made first, so the expected 50 before 20 comes from the distance and
        // not from the order of creation.
        foreach (float distance in (float[])[20, 50])
        {
            var sign = _stage.Canvas("sign", CanvasMode.World);
            sign.Pose.Position = new Vector3(0, 0, distance);
            Stage.Image(sign.Object, $"sign at {distance}");
        }
        // With this mask the far camera leaves the signs out, so they appear once, under the near
        // camera.
        far.Layers = 2;

        Assert.Equal(["world of far", "world of near", "sign at 50", "sign at 20", "hud", "below", "lost", "top"], _stage.Drawn);

        // Without the near camera the signs are gone, as the far one does not show them. The hud
        // stays and is sorted with the overlays at order 0, ahead of "lost", which was made later.
        near.Enabled = false;
        Assert.Equal(["world of far", "below", "hud", "lost", "top"], _stage.Drawn);
    }

    [Fact]
    public void Parents_come_before_children_and_siblings_in_order_and_hidden_ones_not_at_all()
    {
        var canvas = _stage.Canvas();
        var first = Stage.Image(canvas.Object, "first");
        var second = Stage.Image(canvas.Object, "second");
        Stage.Image(first.Object, "inner");
        // Three ways to be absent: an inactive object, a disabled image and an image without a
        // sprite. None of them leaves a name in the list.
        Stage.Image(canvas.Object, "hidden").Object.SetActive(false);
        Stage.Image(canvas.Object, "off").Enabled = false;
        Stage.Image(canvas.Object, "empty").Sprite = null;

        Assert.Equal(["first", "inner", "second"], _stage.Drawn);
        // Moving a sibling takes its whole branch along in the order, so "inner" still follows
        // "first" directly.
        second.Object.PlaceFirst();
        Assert.Equal(["second", "first", "inner"], _stage.Drawn);
    }

    [Fact]
    public void Groups_fade_what_lies_below_them_and_masks_cut_it_off()
    {
        var canvas = _stage.Canvas();
        var window = Stage.Image(canvas.Object, "window", width: 400, height: 400);
        window.Object.Add(new CanvasGroup { Alpha = .5f });
        window.Object.Add<Mask>();
        // The row spans 100 to 200 above the window's middle and so just fits under the mask,
        // whose upper edge is at 200. The picture at 900 lies wholly outside and is not handed to
        // the painter.
        var row = Stage.Image(window.Object, "row", y: 150);
        row.Object.Add(new CanvasGroup { Alpha = .25f });
        Stage.Image(window.Object, "scrolled away", y: 900);

        // A group with alpha 0 is skipped altogether: neither its picture nor a pair of fade calls
        // reaches the painter.
        var clear = Stage.Image(window.Object, "clear");
        clear.Object.Add(new CanvasGroup { Alpha = 0 });

        // The inner fade is told as its own .25 and not as .125, so a painter has to multiply
        // nested fades itself.
        Assert.Equal(["(0.5", "window", "(0.25", "row", ")", ")"], _stage.Drawn);
        // The last sprite drawn is the row, and its clip is the window on the screen: 540 ± 200
        // across and 960 ± 200 up.
        Assert.Equal((new Vector2(340, 760), new Vector2(740, 1160)), (_stage.LastPlace.ClipLow, _stage.LastPlace.ClipHigh));
    }

    [Fact]
    public void A_window_is_made_ready_for_a_frame_each_time_it_comes_into_sight()
    {
        var window = Stage.Image(_stage.Canvas().Object, "window");
        window.Object.Add(new CanvasGroup { AppearsReady = true });
        // The second round shows that hiding resets the group: the first pass after each opening
        // only readies the window, the second shows it.
        for (int opening = 0; opening < 2; opening++)
        {
            Assert.Equal(["(ready", "window", ")"], _stage.Drawn);
            Assert.Equal(["window"], _stage.Drawn);
            window.Object.SetActive(false);
            Assert.Empty(_stage.Drawn);
            window.Object.SetActive(true);
        }
    }

    [Fact]
    public void A_window_appears_when_its_pictures_are_drawn()
    {
        var window = Stage.Image(_stage.Canvas().Object, "window");
        window.Object.Add(new CanvasGroup { AppearsReady = true });
        _stage.IsPreparing = true;
        // Each read is a pass in which the painter is still busy, so the window stays in readying
        // however many passes go by.
        for (int frame = 0; frame < 3; frame++) Assert.Equal("(ready", _stage.Drawn[0]);
        _stage.IsPreparing = false;
        // The passes above have done the readying, so the first one after the painter is finished
        // shows the window at once.
        Assert.Equal(["window"], _stage.Drawn);
    }

    [Fact]
    public void A_window_waits_for_its_pictures_but_not_for_ever()
    {
        var window = Stage.Image(_stage.Canvas().Object, "window");
        window.Object.Add(new CanvasGroup { AppearsReady = true });
        // The gap is not closed in this test, so only the time that passes can bring the window
        // into sight.
        _stage.HasGaps = true;
        _stage.Host.Pass(.3);
        Assert.Equal("(ready", _stage.Drawn[0]);
        _stage.Host.Pass(.7);
        // This pass is thrown away because the window may still be readied in it; the next one has
        // to show it.
        _ = _stage.Drawn;
        Assert.Equal(["window"], _stage.Drawn);
    }

    [Fact]
    public void What_is_awaited_is_made_ready_however_long_that_takes_and_never_seen()
    {
        var twin = Stage.Image(_stage.Canvas().Object, "twin");
        var group = twin.Object.Add(new CanvasGroup { IsAwaited = true });
        _stage.HasSketches = true;
        // The second passes after each check, so the group is still readied four seconds after the
        // first pass, with no limit of time as for a window that is to appear.
        for (int second = 0; second < 5; second++, _stage.Host.Pass(1)) Assert.Equal(["(ready", "twin", ")"], _stage.Drawn);
        Assert.True(group.IsWaiting);
        _stage.HasSketches = false;
        // One more pass lets the group learn that no sketches are left. After it nothing is drawn,
        // not even the finished twin, and IsWaiting falls.
        _ = _stage.Drawn;
        Assert.Empty(_stage.Drawn);
        Assert.False(group.IsWaiting);
    }

    [Fact]
    public void A_turned_and_scaled_parent_moves_its_children_on_the_screen()
    {
        var canvas = _stage.Canvas();
        var arm = Stage.Image(canvas.Object, "arm", x: 100);
        arm.Pose.LocalAngles = new Vector3(0, 0, 90);
        arm.Pose.LocalScale = new Vector3(2);
        // The hand's offset (50, 0) is doubled to (100, 0) and turned by 90 degrees to (0, 100).
        // Added to the arm's middle at (640, 960), that gives (640, 1060).
        var hand = Stage.Image(arm.Object, "hand", x: 50);

        _ = _stage.Drawn;
        // The hand is drawn after its parent, so LastPlace is the hand's, and its own origin is
        // mapped to the screen.
        var middle = Vector2.Transform(Vector2.Zero, _stage.LastPlace.ToScreen);
        Assert.Equal((640, 1060), (MathF.Round(middle.X), MathF.Round(middle.Y)));
        Assert.Equal((640, 1060), (MathF.Round(hand.Pose.Position.X), MathF.Round(hand.Pose.Position.Y)));
    }

    [Fact]
    public void A_camera_canvas_lies_in_front_of_its_camera_and_looks_like_an_overlay()
    {
        var camera = _stage.Camera("eye", new Vector3(10, 20, 30));
        (camera.Size, camera.Pose.LocalAngles) = (48, new Vector3(40, 212, 0));
        var canvas = _stage.Canvas("hud", CanvasMode.Camera);
        (canvas.Camera, canvas.PlaneDistance) = (camera, 30);
        var dot = Stage.Image(canvas.Object, "dot", x: 200, y: 400);

        // Worked back through a turned and moved camera, the dot must land where an overlay would
        // put it: 540 + 200 and 960 + 400, at the plane's distance of 30.
        var onScreen = Vector3.Transform(dot.Pose.Position, camera.WorldToScreen);
        Assert.Equal((740, 1360, 30), (MathF.Round(onScreen.X), MathF.Round(onScreen.Y), MathF.Round(onScreen.Z)));
        _ = _stage.Drawn;
        // M31 and M32 are the shift of the matrix, which is where the dot's origin falls on the
        // screen.
        Assert.Equal((740, 1360, 30f), (_stage.LastPlace.ToScreen.M31, _stage.LastPlace.ToScreen.M32, _stage.LastPlace.Distance));
        // A plane behind the camera gives no distance. LastPlace changes only when something is
        // drawn, so the null also shows that the dot still reaches the painter.
        canvas.PlaneDistance = -15;
        _ = _stage.Drawn;
        Assert.Null(_stage.LastPlace.Distance);
    }
}
