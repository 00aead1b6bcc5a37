/*
 * Drives listeners, toggles, a slider and a drop-down and checks what they tell, show and draw.
 * xUnit makes a new instance for each test, so the constructor gives each a fresh stage and
 * canvas, and Dispose takes the stage down. The widget tests hang their parts on that canvas,
 * click or drag through `_stage.Host` and compare the messages gathered in `heard`. Points are
 * given on a canvas of 1080 by 1920 with its middle at (540, 960) and y counting upwards.
 */
using System.Numerics;

namespace Velmora.Engine.Tests;

public sealed class WidgetTests : IDisposable
{
    private readonly Stage _stage = new();
    private readonly SceneObject _canvas;

    public WidgetTests() => _canvas = _stage.Canvas().Object;

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Listeners_run_in_order_and_the_list_is_fixed_when_the_event_begins()
    {
        var heard = new List<int>();
        var listeners = new Listeners();
        void First() => heard.Add(1);
        listeners.Add(First);
        listeners.Add(First);
        listeners.Add(() =>
        {
            heard.Add(2);
            listeners.Clear();
            listeners.Add(First);
        });
        listeners.Add(() => heard.Add(3));
        // Takes away one of the two entries for First. The first raise therefore gives 1, 2, 3,
        // although the third listener clears the list on the way, and the second raise finds just
        // the First added there.
        listeners.Remove(First);
        listeners.Raise();
        listeners.Raise();
        Assert.Equal([1, 2, 3, 1], heard);
    }

    [Fact]
    public void A_group_keeps_exactly_one_toggle_on_and_only_real_changes_are_told()
    {
        var group = _canvas.Add<ToggleGroup>();
        var heard = new List<string>();
        var toggles = Enumerable.Range(0, 3).Select(i =>
        {
            var toggle = Stage.Image(_canvas, $"toggle {i}", x: i * 200).Object.Add(new Toggle());
            toggle.Group = group;
            toggle.Changed.Add(on => heard.Add($"{i} {on}"));
            return toggle;
        }).ToArray();
        toggles[0].SetSilently(true);
        toggles[0].IsOn = true;
        Assert.Empty(heard);

        _stage.Host.Click(toggles[1]);
        // Without AllowsNone a click on the toggle that is on changes nothing, so it adds no
        // message.
        _stage.Host.Click(toggles[1]);
        Assert.Equal(["0 False", "1 True"], heard);

        group.AllowsNone = true;
        _stage.Host.Click(toggles[1]);
        Assert.DoesNotContain(toggles, toggle => toggle.IsOn);
    }

    [Fact]
    public void A_slider_follows_the_finger_and_tells_real_changes()
    {
        var track = Stage.Image(_canvas, "track", width: 400, height: 40);
        var handle = Stage.Image(track.Object, "handle", width: 40);
        var fill = Stage.Image(track.Object, "fill");
        fill.Rect.AnchorMin = Vector2.Zero;
        var slider = track.Object.Add(new Slider { High = 10, Whole = true, Handle = handle.Rect, Fill = fill.Rect });
        var heard = new List<float>();
        slider.Changed.Add(heard.Add);

        slider.SetSilently(5);
        // One whole step is 400 / 10 = 40 wide, so a press 15 beside the handle's middle is under
        // half a step and the value stays 5. The move then ends 81 further on, about two steps,
        // which gives 7; the release far outside is held at 10.
        _stage.Host.Press(TestHost.PointOf(handle.Object) + new Vector2(15, 0));
        Assert.Empty(heard);
        _stage.Host.Move(new Vector2(540 + 15 + 81, 960));
        _stage.Host.Release(new Vector2(5000, 960));
        Assert.Equal([7, 10], heard);
        Assert.Equal((1, 1), (fill.Rect.AnchorMax.X, handle.Rect.AnchorMin.X));

        // Lowering the limit pulls the value from 10 down to 4, and that counts as a real change.
        slider.High = 4;
        Assert.Equal([7, 10, 4], heard);

        var copy = SceneObject.Copy(slider, _canvas);
        copy.SetSilently(2);
        // The copy's Handle is the copied one: it stands at 2 / 4, while the first slider's stays
        // at 4 / 4.
        Assert.Equal((1, .5f), (handle.Rect.AnchorMin.X, copy.Handle!.AnchorMin.X));
    }

    [Fact]
    public void A_drop_down_opens_a_list_over_everything_and_takes_the_clicked_option()
    {
        var box = Stage.Image(_canvas, "box", y: 300, width: 300);
        var caption = SceneObject.Ui("caption", box.Object).Add<TextLabel>();
        var list = Stage.Image(box.Object, "list", y: -200, width: 300, height: 300);
        list.Object.Add<VerticalGroup>();
        var row = Stage.Image(list.Object, "row", width: 300, height: 60).Object;
        SceneObject.Ui("label", row).Add<TextLabel>();
        list.Object.SetActive(false);
        row.SetActive(false);
        var drop = box.Object.Add(new DropDown
        {
            Caption = caption,
            List = list.Object.Add(new DropDownList { Row = row.Add<Toggle>() }),
            Options = ["English", "Deutsch", "Polski"],
        });
        var heard = new List<int>();
        drop.Changed.Add(heard.Add);
        // Covers the whole canvas but lets clicks through to the box; the open list must still be
        // drawn after it.
        Stage.Image(_canvas, "in front", width: 1080, height: 1920).TakesHits = false;

        _stage.Host.Click(drop);
        Assert.Equal(["box", "English", "in front", "list", "row", "English", "row", "Deutsch", "row", "Polski"], _stage.Drawn);
        // The list spans y 910 to 1210 (960 + 300 - 200, give or take 150). Three rows of 60 from
        // the top end at 1030, so 950 hits the list but no row, and the list stays open.
        _stage.Host.Click(new Vector2(540, 950)); // below the rows
        Assert.True(drop.IsOpen);
        _stage.Host.Click(new Vector2(540, 1120)); // the second row
        Assert.Equal([1], heard);
        Assert.Equal(("Deutsch", false), (caption.Text, drop.IsOpen));

        // An index outside the options leaves the caption as it was and tells nobody.
        drop.SetSilently(-1);
        Assert.Equal(("Deutsch", 1), (caption.Text, heard.Count));
        _stage.Host.Click(drop);
        _stage.Host.Click(new Vector2(10, 10));
        Assert.False(drop.IsOpen);
    }
}
