using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class HudTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly TestWindow _window, _other;
    private readonly ActivateButtonsHolder _top;

    public HudTests()
    {
        var canvas = MainCanvas.Build(Theme.Factory);
        (_window, _other) = (canvas.Get<Area>()!.AddWindow<TestWindow>(), canvas.Get<Area>()!.AddWindow<TestWindow>());
        canvas.Get<PanelHolder>()!.Panels.Add(_window);
        canvas.Get<PanelHolder>()!.Panels.Add(_other);
        _host.Add(canvas);
        _top = ViewHolder.GetView<ActivateButtonsHolder>()!;
        foreach (var lifted in new[] { _window, _other })
        {
            lifted.SetOnOpenCallBack(() => _top.OverlapWindowByCurrency(lifted, true));
            lifted.SetOnCloseCallBack(() => _top.OverlapWindowByCurrency(lifted, false));
        }
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void The_money_lies_over_a_window_until_the_last_one_is_closed()
    {
        var money = ViewHolder.GetView<CurrencyPanelView>()!.Object;
        var dock = ViewHolder.GetView<BottomPanelHolder>()!.Object;
        var shop = ViewHolder.GetView<ShopWindow>()!;
        _window.Activate();
        Assert.Equal((true, false), (IsLifted(), dock.ActiveSelf));

        _other.Activate();
        _host.Pass(.5);
        Assert.Equal((true, false), (IsLifted(), dock.ActiveSelf));

        _other.Close();
        _host.Pass(.5);
        Assert.Equal((_top.Object, true), (money.Parent, dock.ActiveSelf));

        bool IsLifted() => money.Parent!.SiblingIndex > shop.Object.SiblingIndex;
    }

    [Fact]
    public void Windows_keep_their_order_however_the_money_is_lifted_over_them()
    {
        var canvas = _top.Object.Parent!;
        SceneObject[] before = [.. canvas.Children];
        foreach (var next in (PanelBase[])[ViewHolder.GetView<PrestigeWindow>()!, ViewHolder.GetView<ShopWindow>()!])
        {
            next.Activate();
            _host.Pass(.5);
        }
        ViewHolder.CurrentPanel!.Close();
        _host.Pass(.5);
        Assert.Equal(before, canvas.Children);
    }

    [Fact]
    public void A_click_on_a_button_of_the_hud_does_what_its_owner_wants()
    {
        var shop = ViewHolder.GetView<ActivateShopWindowButton>()!;
        int clicks = 0;
        shop.SetButtonCallback(() => clicks++);
        _host.Step();
        _host.Click(shop);
        shop.SetInteractable(false);
        _host.Click(shop);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void What_points_at_a_building_of_the_town_lies_under_the_buttons()
    {
        var (shop, pointer) = (ViewHolder.GetView<ActivateShopWindowButton>()!, ViewHolder.GetView<PointerButton>()!);
        int clicks = 0;
        shop.SetButtonCallback(() => clicks++);
        pointer.SetVisible(true);
        _host.Step();
        var canvas = pointer.Object.Parent!.Rect;
        pointer.Rect.AnchoredPosition = canvas.FromScreen(shop.Rect.ScreenMiddle()) - (canvas.Low + canvas.High) / 2;
        _host.Step();
        Assert.Equal(shop.Rect.ScreenMiddle(), pointer.Rect.ScreenMiddle());
        _host.Click(shop);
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
        Assert.Equal(("33%", Phrase.Of("about.loading.hud", 1, 3)), (warehouse.Object.GetBelow<Bar>()!.Label.Text, warehouse.Get<PartHint>()!.Text));
        warehouse.SetOrderInProgressIconActive(false);
        Assert.Equal("about.warehouse.hud", warehouse.Get<PartHint>()!.Text.Key);
    }

    [Fact]
    public void A_locked_button_says_what_it_waits_for_instead_of_opening()
    {
        var park = ViewHolder.GetView<GoToParkButton>()!;
        int clicks = 0;
        park.SetButtonCallback(() => clicks++);
        park.SetVisible(true);
        park.SetTooltipText("condition.prestige.office", "prestige.hud");
        park.SetInteractable(false);
        _host.Step();
        _host.Click(park);
        Assert.Equal(0, clicks);
        Assert.EndsWith(LocalizationController.Localize("condition.prestige.office", LocalizationController.Localize("prestige.hud")),
            park.Tooltip.Object.GetBelow<Sign>()!.Text, StringComparison.Ordinal);

        park.SetInteractable(true);
        _host.Pass(1);
        _host.Click(park);
        Assert.Equal((1, false), (clicks, park.Tooltip.Object.ActiveSelf));
    }

    private sealed class TestWindow : PanelBase, ILayout
    {
        public void Build(Area area) => area.Window("Title").At(22, 200);

        public override void Initialize() { }
    }
}
