/*
 * Checks how dialogs and windows measure themselves and what becomes of an info bubble inside a
 * scrolling list. A bubble starts below its dot, moves to the window's frame when it opens, and
 * still depends on the dot and the list it came from. The tests therefore look it up before
 * opening it and follow that same object afterwards.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class WindowFrameTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Area _area;

    public WindowFrameTests() => _area = _host.AddCanvas();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_dialog_opens_as_high_as_what_it_shows()
    {
        var dialog = _area.Dialog("");
        var body = dialog.Content.Body();
        body.Box().Sized(height: 200);
        var extra = body.Box().Sized(height: 100);
        _host.Step();
        float both = dialog.Rect.Size.Y;

        // The dialog is closed while its content changes and then opened again, since the height
        // is to be taken anew on opening. Without the extra box it loses 100 and the one gap
        // between the two boxes.
        dialog.Object.SetActive(false);
        extra.Hidden();
        dialog.Object.SetActive(true);
        _host.Step();
        Assert.Equal(100 + Gap.Large, both - dialog.Rect.Size.Y);
    }

    [Fact]
    public void A_bubble_from_a_list_lies_over_the_whole_window_below_its_dot_and_ends_with_it()
    {
        var frame = _area.FullWindow("");
        var card = frame.Content.List().Card();
        var dot = card.InfoDot(Phrase.Plain("A hint"));
        // The sign is still inactive here, so the search must include inactive objects; its parent
        // is the object that moves as a whole.
        var bubble = dot.Object.GetAllBelow<Sign>(inactiveToo: true).Single().Object.Parent!;
        _host.Step();
        var place = bubble.Rect.Position;

        dot.SetActive(true);
        _host.Step();
        // The last child is drawn over its siblings, which brings the bubble out of the list and
        // above the window.
        Assert.Same(bubble, frame.Object.Children[^1]);
        Assert.InRange(Vector3.Distance(place, bubble.Rect.Position), 0, 1);

        // The bubble no longer lies below the card, so destroying the card does not take it along
        // by itself; it has to follow its dot.
        card.Object.Destroy();
        _host.Pass(.1);
        Assert.DoesNotContain(bubble, frame.Object.Children);
    }

    [Fact]
    public void A_bubble_closes_when_its_list_scrolls_on()
    {
        var list = _area.FullWindow("").Content.List();
        var dot = list.Card().InfoDot(Phrase.Plain("A hint"));
        // The tall box gives the list something to scroll.
        list.Box().Sized(height: 4000);
        var bubble = dot.Object.GetAllBelow<Sign>(inactiveToo: true).Single().Object.Parent!;
        _host.Step();
        dot.SetActive(true);
        _host.Pass(.5);
        Assert.True(bubble.ActiveSelf);

        list.Object.GetAbove<ScrollView>()!.Position += new Vector2(0, 100);
        _host.Pass(.1);
        Assert.False(bubble.ActiveSelf);
    }
}
