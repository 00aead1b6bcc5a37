using System.Numerics;

namespace Velmora.Engine.Tests;

public sealed class ScrollViewTests : IDisposable
{
    private readonly Stage stage = new();
    private readonly ScrollView view;
    private readonly Button row;

    public ScrollViewTests()
    {
        var frame = Stage.Image(stage.Canvas().Object, "frame", width: 400, height: 500);
        var content = Stage.Image(frame.Object, "content", width: 400, height: 2000).Rect;
        (content.AnchorMin, content.AnchorMax, content.Pivot, content.AnchoredPosition) =
            (new Vector2(0, 1), Vector2.One, new Vector2(0, 1), Vector2.Zero);
        content.Size = new Vector2(400, 2000);
        row = Stage.Image(content.Object, "row", y: 800, width: 400).Object.Add<Button>();
        view = frame.Object.Add(new ScrollView { Content = content });
        stage.Host.Step();
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_drag_scrolls_drops_the_click_and_glides_to_rest()
    {
        int clicks = 0;
        var positions = new List<float>();
        row.Clicked.Add(() => clicks++);
        view.Scrolled.Add(position => positions.Add(position.Y));
        var point = TestHost.PointOf(row.Object);

        stage.Host.Drag(point, point + new Vector2(3, 8));
        Assert.Equal((1, 0f), (clicks, view.Position.Y));
        stage.Host.Drag(point, point + new Vector2(3, 60));
        Assert.Equal(1, clicks);
        Assert.InRange(view.Position.Y, 50, 80);
        Assert.True(view.Velocity.Y > 0);

        stage.Host.Pass(4);
        Assert.Equal(Vector2.Zero, view.Velocity);
        Assert.Equal(positions.Order().Reverse(), positions);
        Assert.Equal(view.NormalisedPosition.Y, positions[^1]);
        int events = positions.Count;
        stage.Host.Step(3);
        Assert.Equal(events, positions.Count);
    }

    [Fact]
    public void The_content_stops_at_its_ends_whoever_moves_it()
    {
        Assert.Equal(1, view.NormalisedPosition.Y);
        view.NormalisedPosition = new Vector2(0, .5f);
        Assert.Equal(750, view.Position.Y);
        view.Content!.AnchoredPosition = new Vector2(0, 5000);
        stage.Host.Step();
        Assert.Equal((1500, 0f), (view.Position.Y, view.NormalisedPosition.Y));

        stage.Host.Wheel(new Vector2(540, 960), 1);
        stage.Host.Pass(1);
        Assert.InRange(view.Position.Y, 1200, 1400);
        Assert.Equal(0, Touches.Count); // the world behind must not zoom

        view.Locked = true;
        float before = view.Position.Y;
        stage.Host.Drag(new Vector2(540, 960), new Vector2(540, 800));
        stage.Host.Wheel(new Vector2(540, 960), 1);
        Assert.Equal(before, view.Position.Y);
    }

    [Fact]
    public void A_content_smaller_than_the_viewport_stays_at_its_pivot()
    {
        view.NormalisedPosition = Vector2.Zero;
        view.Content!.Size = new Vector2(400, 300);
        stage.Host.Step();
        Assert.Equal(0, view.Position.Y);
        stage.Host.Drag(new Vector2(540, 1100), new Vector2(540, 960));
        Assert.Equal(0, view.Position.Y);
    }
}
