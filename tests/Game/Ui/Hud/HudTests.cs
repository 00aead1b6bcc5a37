using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class HudTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly TestWindow window, other;
    private readonly ActivateButtonsHolder top;

    public HudTests()
    {
        var canvas = MainCanvas.Build(Theme.Factory);
        (window, other) = (canvas.Get<Area>()!.AddWindow<TestWindow>(), canvas.Get<Area>()!.AddWindow<TestWindow>());
        canvas.Get<PanelHolder>()!.Panels.Add(window);
        canvas.Get<PanelHolder>()!.Panels.Add(other);
        host.Add(canvas);
        top = ViewHolder.GetView<ActivateButtonsHolder>()!;
        foreach (var lifted in new[] { window, other })
        {
            lifted.SetOnOpenCallBack(() => top.OverlapWindowByCurrency(lifted, true));
            lifted.SetOnCloseCallBack(() => top.OverlapWindowByCurrency(lifted, false));
        }
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void The_money_lies_over_a_window_until_the_last_one_is_closed()
    {
        var money = ViewHolder.GetView<CurrencyPanelView>()!.Object;
        var dock = ViewHolder.GetView<BottomPanelHolder>()!.Object;
        window.Activate();
        Assert.Equal((window.Object.SiblingIndex + 1, false), (money.SiblingIndex, dock.ActiveSelf));

        other.Activate();
        host.Pass(.5);
        Assert.Equal((other.Object.SiblingIndex + 1, false), (money.SiblingIndex, dock.ActiveSelf));

        other.Close();
        host.Pass(.5);
        Assert.Equal((top.Object, true), (money.Parent, dock.ActiveSelf));
    }

    [Fact]
    public void A_click_on_a_button_of_the_hud_does_what_its_owner_wants()
    {
        var shop = ViewHolder.GetView<ActivateShopWindowButton>()!;
        int clicks = 0;
        shop.SetButtonCallback(() => clicks++);
        host.Step();
        host.Click(shop);
        shop.SetInteractable(false);
        host.Click(shop);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void The_warehouse_button_shows_waiting_orders_only_while_no_timer_runs()
    {
        var warehouse = ViewHolder.GetView<ActivateWarehousePanelButton>()!;
        var count = warehouse.Object.GetAllBelow<Sign>(inactiveToo: true).Last();
        warehouse.UpdateCreatedOrdersCountText(3);
        Assert.Equal(("3", true), (count.Text, count.Object.ActiveSelf));
        warehouse.UpdateCreatedOrdersCountText(0);
        Assert.False(count.Object.ActiveSelf);
        warehouse.SetTimerActive(true);
        warehouse.UpdateCreatedOrdersCountText(3);
        Assert.False(count.Object.ActiveSelf);

        warehouse.SetOrderInProgressIconActive(true);
        warehouse.UpdateOrderProgress(1, 3);
        Assert.Equal("33%", warehouse.Object.GetBelow<Bar>()!.Label.Text);
    }

    [Fact]
    public void What_its_owner_hides_no_holder_shows()
    {
        var (shop, park) = (ViewHolder.GetView<ActivateShopWindowButton>()!, ViewHolder.GetView<GoToParkButton>()!);
        var dock = ViewHolder.GetView<BottomPanelHolder>()!;
        dock.SetActiveAll(false);
        dock.SetActiveAll(true);
        Assert.Equal((true, false), (shop.Object.ActiveSelf, park.Object.ActiveSelf));

        park.SetVisible(true);
        park.SetInteractable(false);
        Assert.True(park.Tooltip.Object.ActiveSelf);
    }

    private sealed class TestWindow : PanelBase, ILayout
    {
        public void Build(Area area) => area.Window("Title").At(22, 200);

        public override void Initialize() { }
    }
}
