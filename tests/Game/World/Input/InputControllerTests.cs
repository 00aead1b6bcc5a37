using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class InputControllerTests : IDisposable
{
    private static readonly Vector2 Middle = new(540, 960);

    private readonly WorldGame game = new();

    public InputControllerTests() => game.Host.Pass(2);

    public void Dispose() => game.Dispose();

    [Fact]
    public void One_finger_drags_the_town_and_the_wheel_comes_nearer()
    {
        var start = game.View.CurrentPosition;
        game.Host.Drag(Middle, Middle + new Vector2(200, 0));
        var released = game.View.CurrentPosition;
        game.Host.Pass(2);
        var end = game.View.CurrentPosition;
        Assert.True(released.X > start.X + 3 && end.X > released.X + .5f);
        game.Host.Pass(1);
        Assert.Equal(end, game.View.CurrentPosition);

        game.Host.Wheel(Middle, 1);
        game.Host.Pass(.3);
        Assert.Equal(74, game.View.Camera.Size, .01f);
    }

    [Fact]
    public void Two_fingers_zoom_and_are_no_tap()
    {
        var at = game.LookAt("warehouse");
        var other = at + new Vector2(200, 0);
        game.Host.Press(at);
        game.Host.Press(other, 1);
        game.Host.Move(other + new Vector2(50, 0), 1);
        game.Host.Release(at);
        game.Host.Release(other + new Vector2(50, 0), 1);
        Assert.Equal(75, game.View.Camera.Size, .01f);
        Assert.Null(ViewHolder.CurrentPanel);
    }

    [Theory]
    [InlineData("warehouse", 0, typeof(WarehouseUiView))]
    [InlineData("warehouse", 17, typeof(WarehouseUiView))]
    [InlineData("warehouse", 18, null)]
    [InlineData("pit", 0, typeof(TransportingWindow))]
    public void A_tap_on_a_building_opens_its_window(string building, float moved, Type? window)
    {
        var at = game.LookAt(building);
        game.Host.Press(at);
        game.Host.Release(at + new Vector2(moved, 0));
        Assert.Equal(window, ViewHolder.CurrentPanel?.GetType());
    }

    [Theory]
    [InlineData("field 1", BerryGenerationTabType.Workers)]
    [InlineData("for sale 2", BerryGenerationTabType.Fields)]
    public void A_tap_on_a_field_shows_its_people_or_its_price(string field, BerryGenerationTabType tab)
    {
        game.Host.Click(game.LookAt(field));
        Assert.Equal((int)tab, Assert.IsType<BerryGenerationPanelView>(ViewHolder.CurrentPanel).Object.GetBelow<TabBar>()!.Chosen);
    }

    [Fact]
    public void An_open_window_keeps_fingers_from_the_town_until_the_back_key_closes_it()
    {
        var at = game.LookAt("warehouse");
        var window = ViewHolder.GetView<TransportingWindow>()!;
        window.Activate();
        game.Host.Pass(1);
        var (place, zoom) = (game.View.CurrentPosition, game.View.Camera.Size);
        game.Host.Click(at);
        game.Host.Drag(at, at + new Vector2(100, 0));
        game.Host.Wheel(at, 1);
        Assert.Equal((window, place, zoom), (ViewHolder.CurrentPanel, game.View.CurrentPosition, game.View.Camera.Size));

        game.Host.Press(Key.Escape);
        game.Host.Pass(1);
        Assert.Equal((null, false), (ViewHolder.CurrentPanel, window.Activated));
        game.Host.Click(at);
        Assert.IsType<WarehouseUiView>(ViewHolder.CurrentPanel);
    }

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
        game.Host.Drag(Middle, Middle + new Vector2(x, y));
        Assert.Equal(horizontal == 0 && vertical == 0 ? [] : [(horizontal, vertical)], heard);
    }

    [Fact]
    public void A_price_buys_faster_and_faster_while_a_finger_rests_on_it()
    {
        var canvas = SceneObject.Ui("prices");
        canvas.Add<Canvas>();
        var price = Area.On(canvas, Theme.Factory).Row().At(400, 900).Price<AutoTapSoftMoneyButton>();
        game.Host.Add(canvas);
        game.Host.Step();
        int bought = 0;
        price.onClick.Add(() => bought++);
        game.Host.Click(price.Object);
        Assert.Equal(1, bought);

        var (place, aside) = (TestHost.PointOf(price.Object), new Vector2(0, 20));
        game.Host.Press(place);
        game.Host.Move(place + aside);
        game.Host.Pass(2);
        game.Host.Release(place + aside * 10);
        Assert.Equal(1, bought);

        game.Host.Press(place);
        game.Host.Pass(.3);
        Assert.Equal(1, bought);
        game.Host.Pass(1);
        int first = bought;
        game.Host.Move(place + aside);
        game.Host.Pass(1);
        Assert.InRange(first, 3, 6);
        Assert.True(bought - first > first);

        int last = bought;
        game.Host.Release(place);
        game.Host.Pass(1);
        Assert.Equal(last, bought);
        game.Host.Click(place);
        Assert.Equal(last + 1, bought);
    }
}
