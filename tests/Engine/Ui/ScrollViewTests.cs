/*
 * Checks how a scroll view moves its content by drag, wheel and code, and where it stops. The
 * constructor puts a content of 2000 into a viewport of 500, so Position.Y runs from 0 at the top
 * to 1500 at the end, while NormalisedPosition.Y runs the other way, from 1 to 0. A button on the
 * content shows when a drag takes the click away. The host's passing time lets the view glide and
 * correct its content.
 */
using System.Numerics;

namespace Velmora.Engine.Tests;

public sealed class ScrollViewTests : IDisposable
{
    private readonly Stage _stage = new();
    private readonly ScrollView _view;
    private readonly Button _row;

    public ScrollViewTests()
    {
        var frame = Stage.Image(_stage.Canvas().Object, "frame", width: 400, height: 500);
        var content = Stage.Image(frame.Object, "content", width: 400, height: 2000).Rect;
        (content.AnchorMin, content.AnchorMax, content.Pivot, content.AnchoredPosition) =
            (new Vector2(0, 1), Vector2.One, new Vector2(0, 1), Vector2.Zero);
        // The size is set again after the anchors, because with stretching anchors it depends on
        // the parent as well.
        content.Size = new Vector2(400, 2000);
        // The row's middle is 800 above the content's middle, so 200 below its top and in sight
        // before anything is scrolled.
        _row = Stage.Image(content.Object, "row", y: 800, width: 400).Object.Add<Button>();
        _view = frame.Object.Add(new ScrollView { Content = content });
        _stage.Host.Step();
    }

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_drag_scrolls_drops_the_click_and_glides_to_rest()
    {
        int clicks = 0;
        var positions = new List<float>();
        _row.Clicked.Add(() => clicks++);
        _view.Scrolled.Add(() => positions.Add(_view.NormalisedPosition.Y));
        var point = TestHost.PointOf(_row.Object);

        // A move this small is still a click and does not scroll; the longer one below scrolls and
        // raises no click.
        _stage.Host.Drag(point, point + new Vector2(3, 8));
        Assert.Equal((1, 0f), (clicks, _view.Position.Y));
        _stage.Host.Drag(point, point + new Vector2(3, 60));
        Assert.Equal(1, clicks);
        // The range leaves room for a start threshold and some glide around the 60 dragged.
        Assert.InRange(_view.Position.Y, 50, 80);
        Assert.True(_view.Velocity.Y > 0);

        _stage.Host.Pass(4);
        Assert.Equal(Vector2.Zero, _view.Velocity);
        // Scrolling down lowers the normalised position, so the reported values must only fall:
        // the glide may not swing back.
        Assert.Equal(positions.Order().Reverse(), positions);
        Assert.Equal(_view.NormalisedPosition.Y, positions[^1]);
        int events = positions.Count;
        _stage.Host.Step(3);
        // At rest the view is silent, so further frames raise no events.
        Assert.Equal(events, positions.Count);
    }

    [Fact]
    public void The_content_stops_at_its_ends_whoever_moves_it()
    {
        Assert.Equal(1, _view.NormalisedPosition.Y);
        _view.NormalisedPosition = new Vector2(0, .5f);
        Assert.Equal(750, _view.Position.Y);
        // Moving the content directly goes round the view; its next step brings it back to the end
        // at 2000 - 500 = 1500.
        _view.Content!.AnchoredPosition = new Vector2(0, 5000);
        _stage.Host.Step();
        Assert.Equal((1500, 0f), (_view.Position.Y, _view.NormalisedPosition.Y));

        _stage.Host.Wheel(new Vector2(540, 960), 1);
        _stage.Host.Pass(1);
        Assert.InRange(_view.Position.Y, 1200, 1400);
        Assert.Equal(0, Touches.Count); // the world behind must not zoom

        // The lock holds against both drag and wheel.
        _view.Locked = true;
        float before = _view.Position.Y;
        _stage.Host.Drag(new Vector2(540, 960), new Vector2(540, 800));
        _stage.Host.Wheel(new Vector2(540, 960), 1);
        Assert.Equal(before, _view.Position.Y);
    }

    [Fact]
    public void A_content_smaller_than_the_viewport_stays_at_its_pivot()
    {
        // Scrolls to the end first, so the step below has to bring the shrunken content back from
        // 1500 to 0.
        _view.NormalisedPosition = Vector2.Zero;
        _view.Content!.Size = new Vector2(400, 300);
        _stage.Host.Step();
        Assert.Equal(0, _view.Position.Y);
        // With 300 in a viewport of 500 there is nothing to scroll, and a drag on the content
        // leaves it in place.
        _stage.Host.Drag(new Vector2(540, 1100), new Vector2(540, 960));
        Assert.Equal(0, _view.Position.Y);
    }
}
