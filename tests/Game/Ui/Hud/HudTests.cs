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

    private sealed class TestWindow : PanelBase, ILayout
    {
        public void Build(Area area) => area.Window("Title").At(22, 200);

        public override void Initialize() { }
    }
}
