using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class ScrollRectUtilitiesTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly ScrollView scroll;
    private readonly UiRect row;

    /// <summary>A frame 200 high over a content of 1000, whose row lies with its middle 300 above the lower end.</summary>
    public ScrollRectUtilitiesTests()
    {
        var canvas = SceneObject.Ui("canvas");
        canvas.Add<Canvas>();
        var frame = SceneObject.Ui("frame", canvas);
        frame.Rect.Size = new Vector2(100, 200);
        var content = SceneObject.Ui("content", frame).Rect;
        content.Size = new Vector2(100, 1000);
        row = SceneObject.Ui("row", content.Object).Rect;
        (row.AnchorMin, row.AnchorMax, row.AnchoredPosition) = (Vector2.Zero, Vector2.Zero, new Vector2(50, 300));
        scroll = frame.Add(new ScrollView { Content = content, Horizontal = true });
        host.Add(canvas);
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void An_item_comes_to_the_middle_as_far_as_the_content_reaches()
    {
        scroll.FocusOnItem(row);
        host.Step();
        Assert.Equal(.25f, scroll.NormalisedPosition.Y, 1e-4f);
        Assert.Equal(0, scroll.Viewport!.ToLocal(row.Position).Y, .1f);

        row.AnchoredPosition = new Vector2(50, 990);
        scroll.FocusOnItem(row);
        Assert.Equal(1, scroll.NormalisedPosition.Y);
    }

    [Fact]
    public void It_glides_there_also_while_the_games_time_stands_still()
    {
        scroll.NormalisedPosition = Vector2.UnitY;
        host.Step();
        Clock.Scale = 0;
        var glide = scroll.Run(scroll.FocusOnItemCoroutine(row, speed: 2));
        host.Pass(.3);
        Assert.Equal(.37f, scroll.NormalisedPosition.Y, 1e-3f);
        host.Pass(.3);
        Assert.Equal((.25f, true), (scroll.NormalisedPosition.Y, glide.IsDone));
        Assert.True(scroll.Run(scroll.FocusOnItemCoroutine(row, 2)).IsDone);
    }
}
