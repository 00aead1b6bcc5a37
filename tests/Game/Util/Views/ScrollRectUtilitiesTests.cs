/*
 * Checks that a scroll view can bring a given row to the middle of its frame, within the limits of
 * its content. The constructor builds the same layout for the test, and the row is then moved to
 * try the upper end.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class ScrollRectUtilitiesTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly ScrollView _scroll;
    private readonly UiRect _row;

    /// <summary>A frame 200 high over a content of 1000, whose row lies with its middle 300 above the lower end.</summary>
    public ScrollRectUtilitiesTests()
    {
        var canvas = SceneObject.Ui("canvas");
        canvas.Add<Canvas>();
        var frame = SceneObject.Ui("frame", canvas);
        frame.Rect.Size = new Vector2(100, 200);
        var content = SceneObject.Ui("content", frame).Rect;
        content.Size = new Vector2(100, 1000);
        // With both anchors at zero, the position counts from the lower left corner of the
        // content.
        _row = SceneObject.Ui("row", content.Object).Rect;
        (_row.AnchorMin, _row.AnchorMax, _row.AnchoredPosition) = (Vector2.Zero, Vector2.Zero, new Vector2(50, 300));
        _scroll = frame.Add(new ScrollView { Content = content, Horizontal = true });
        _host.Add(canvas);
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void An_item_comes_to_the_middle_as_far_as_the_content_reaches()
    {
        _scroll.FocusOnItem(_row);
        _host.Step();
        // To centre the row, the frame must start at 300 - 100 = 200 of the 1000 - 200 = 800 that
        // can be scrolled, which is .25.
        Assert.Equal(.25f, _scroll.NormalisedPosition.Y, 1e-4f);
        Assert.Equal(0, _scroll.Viewport!.ToLocal(_row.Position).Y, .1f);

        // Centring a row at 990 would need 890 of 800, so the position stops at 1.
        _row.AnchoredPosition = new Vector2(50, 990);
        _scroll.FocusOnItem(_row);
        Assert.Equal(1, _scroll.NormalisedPosition.Y);
    }
}
