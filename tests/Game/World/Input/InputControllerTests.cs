/*
 * Drives the town's input with fingers, wheel and keys through the host, and reads the outcome
 * from the camera view, the current panel or a counter. The helpers of the host feed an event and
 * let the game react, so the order of presses, moves and passing time within a test is what is
 * being tested. Each test gets a fresh WorldGame, which runs for a while in the constructor first.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class InputControllerTests : IDisposable
{
    private static readonly Vector2 Middle = new(540, 960);

    private readonly WorldGame _game = new();

    public InputControllerTests() => _game.Host.Pass(2);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void One_finger_drags_the_town_and_the_wheel_comes_nearer()
    {
        var start = _game.View.CurrentPosition;
        _game.Host.Drag(Middle, Middle + new Vector2(200, 0));
        var released = _game.View.CurrentPosition;
        _game.Host.Pass(2);
        var end = _game.View.CurrentPosition;
        // The town follows the finger and then glides on after the release. The next check shows
        // that the glide has ended by now, as the position stays exactly the same.
        Assert.True(released.X > start.X + 3 && end.X > released.X + .5f);
        _game.Host.Pass(1);
        Assert.Equal(end, _game.View.CurrentPosition);

        _game.Host.Wheel(Middle, 1);
        _game.Host.Pass(.3);
        Assert.Equal(74, _game.View.Camera.Size, .01f);
    }

    [Fact]
    public void Two_fingers_zoom_and_are_no_tap()
    {
        var at = _game.LookAt("warehouse");
        var other = at + new Vector2(200, 0);
        _game.Host.Press(at);
        _game.Host.Press(other, 1);
        _game.Host.Move(other + new Vector2(50, 0), 1);
        _game.Host.Release(at);
        _game.Host.Release(other + new Vector2(50, 0), 1);
        Assert.Equal(75, _game.View.Camera.Size, .01f);
        // The first finger never moved, so alone it would have been a tap on the warehouse. The
        // second finger must take that meaning from it.
        Assert.Null(ViewHolder.CurrentPanel);
    }

    /// <summary>
    /// The rows with 17 and 18 hold the limit of a tap: a finger that slips 17 along X still opens
    /// the window, one that slips 18 does not.
    /// </summary>
    [Theory]
    [InlineData("warehouse", 0, typeof(WarehouseUiView))]
    [InlineData("warehouse", 17, typeof(WarehouseUiView))]
    [InlineData("warehouse", 18, null)]
    [InlineData("pit", 0, typeof(TransportingWindow))]
    public void A_tap_on_a_building_opens_its_window(string building, float moved, Type? window)
    {
        var at = _game.LookAt(building);
        _game.Host.Press(at);
        _game.Host.Release(at + new Vector2(moved, 0));
        Assert.Equal(window, ViewHolder.CurrentPanel?.GetType());
    }

    [Theory]
    [InlineData("field 1", BerryGenerationTabType.Workers)]
    [InlineData("for sale 2", BerryGenerationTabType.Fields)]
    public void A_tap_on_a_field_shows_its_people_or_its_price(string field, BerryGenerationTabType tab)
    {
        _game.Host.Click(_game.LookAt(field));
        // The tab bar knows its tabs by number, so the values of BerryGenerationTabType must keep
        // the order of the tabs.
        Assert.Equal((int)tab, Assert.IsType<BerryGenerationPanelView>(ViewHolder.CurrentPanel).Object.GetBelow<TabBar>()!.Chosen);
    }

    [Fact]
    public void An_open_window_keeps_fingers_from_the_town_until_the_back_key_closes_it()
    {
        var at = _game.LookAt("warehouse");
        var window = ViewHolder.GetView<TransportingWindow>()!;
        window.Activate();
        _game.Host.Pass(1);
        var (place, zoom) = (_game.View.CurrentPosition, _game.View.Camera.Size);
        _game.Host.Click(at);
        _game.Host.Drag(at, at + new Vector2(100, 0));
        _game.Host.Wheel(at, 1);
        // One comparison covers all three gestures: the click must not change the panel, the drag
        // must not move the town and the wheel must not change the zoom.
        Assert.Equal((window, place, zoom), (ViewHolder.CurrentPanel, _game.View.CurrentPosition, _game.View.Camera.Size));

        _game.Host.Press(Key.Escape);
        _game.Host.Pass(1);
        Assert.Equal((null, false), (ViewHolder.CurrentPanel, window.Activated));
        _game.Host.Click(at);
        Assert.IsType<WarehouseUiView>(ViewHolder.CurrentPanel);
    }

    /// <summary>
    /// Each axis is judged by itself and gives -1, 0 or 1: (-400, -300) is heard as (-1, -1), while
    /// 100 is too short and is not heard at all. Comparing the whole list also proves that one drag
    /// is not told twice.
    /// </summary>
    [Theory]
    [InlineData(0, 400, 0, 1)]
    [InlineData(-400, -300, -1, -1)]
    [InlineData(400, 0, 1, 0)]
    [InlineData(100, 0, 0, 0)]
    public void A_long_way_over_a_window_is_one_swipe(float x, float y, int horizontal, int vertical)
    {
        var window = ViewHolder.GetView<ErrorPanel>()!;
        var heard = new List<(int, int)>();
        window.SetOnSwipeCallBack(heard.Add);
        window.Activate();
        // A drag made while the feed is still deaf would be lost, so the test waits for that to
        // end.
        _game.Host.StepUntil(static () => !InputFeed.IsDeaf);
        _game.Host.Drag(Middle, Middle + new Vector2(x, y));
        Assert.Equal(horizontal == 0 && vertical == 0 ? [] : [(horizontal, vertical)], heard);
    }

    [Fact]
    public void A_price_buys_faster_and_faster_while_a_finger_rests_on_it()
    {
        var canvas = SceneObject.Ui("prices");
        canvas.Add<Canvas>();
        var price = Area.On(canvas, Theme.Factory).Row().At(400, 900).Price<AutoTapSoftMoneyButton>();
        _game.Host.Add(canvas);
        _game.Host.Step();
        int bought = 0;
        price.onClick.Add(() => bought++);
        _game.Host.Click(price.Object);
        Assert.Equal(1, bought);

        var (place, aside) = (TestHost.PointOf(price.Object), new Vector2(0, 20));
        _game.Host.Press(place);
        _game.Host.Move(place + aside);
        _game.Host.Pass(2);
        // Moving 20 aside before the repeated buying has begun keeps it from beginning, even after
        // a long wait. The release is 200 away from the button, so it is no click either.
        _game.Host.Release(place + aside * 10);
        Assert.Equal(1, bought);

        _game.Host.Press(place);
        _game.Host.Pass(.3);
        Assert.Equal(1, bought);
        _game.Host.Pass(1);
        int first = bought;
        // The same 20 aside must not stop the buying once it runs.
        _game.Host.Move(place + aside);
        _game.Host.Pass(1);
        Assert.InRange(first, 3, 6);
        // The second stretch must bring more than all that came before: with 4 bought by then, the
        // total has to reach at least 9. The count of 4 includes the single click made at the
        // start.
        Assert.True(bought - first > first);

        int last = bought;
        _game.Host.Release(place);
        _game.Host.Pass(1);
        // Letting go ends the buying and must not count as one more click, yet the next real click
        // buys exactly one again.
        Assert.Equal(last, bought);
        _game.Host.Click(place);
        Assert.Equal(last + 1, bought);
    }
}
