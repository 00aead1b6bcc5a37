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
        var shop = ViewHolder.GetView<ShopWindow>()!;
        window.Activate();
        Assert.Equal((true, false), (IsLifted(), dock.ActiveSelf));

        other.Activate();
        host.Pass(.5);
        Assert.Equal((true, false), (IsLifted(), dock.ActiveSelf));

        other.Close();
        host.Pass(.5);
        Assert.Equal((top.Object, true), (money.Parent, dock.ActiveSelf));

        bool IsLifted() => money.Parent!.SiblingIndex > shop.Object.SiblingIndex;
    }

    [Fact]
    public void Windows_keep_their_order_however_the_money_is_lifted_over_them()
    {
        var canvas = top.Object.Parent!;
        SceneObject[] before = [.. canvas.Children];
        foreach (var next in (PanelBase[])[ViewHolder.GetView<PrestigeWindow>()!, ViewHolder.GetView<ShopWindow>()!])
        {
            next.Activate();
            host.Pass(.5);
        }
        ViewHolder.CurrentPanel!.Close();
        host.Pass(.5);
        Assert.Equal(before, canvas.Children);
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
    public void A_locked_button_says_what_it_waits_for_instead_of_opening()
    {
        var park = ViewHolder.GetView<GoToParkButton>()!;
        int clicks = 0;
        park.SetButtonCallback(() => clicks++);
        park.SetVisible(true);
        park.SetTooltipText("locked.hud", "prestige.hud");
        park.SetInteractable(false);
        host.Step();
        host.Click(park);
        Assert.Equal((0, LocalizationController.Localize("locked.hud", LocalizationController.Localize("prestige.hud"))), (clicks, park.Tooltip.Object.GetBelow<Sign>()?.Text));

        park.SetInteractable(true);
        host.Click(park);
        Assert.Equal((1, false), (clicks, park.Tooltip.Object.ActiveSelf));
    }

    private sealed class TestWindow : PanelBase, ILayout
    {
        public void Build(Area area) => area.Window("Title").At(22, 200);

        public override void Initialize() { }
    }
}
