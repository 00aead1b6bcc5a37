using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class WarehouseUiView : ILayout
{
    private const float Gap = 18;

    public void Build(Area area)
    {
        var list = area.Window("warehouse.hud", ribbon: 540).At(22, 200).Content.List(28, new(26, 26, 38, 38));
        AddLoad(list.Box("load").Sized(height: 124));
        AddProducts(list.Box("products").Sized(height: 118));
        _boosters = list.Box("boosters").Sized(height: 126);
        AddBoosters(_boosters);
        var orders = list.Column(28);
        CurrentSaleOrder = orders.Add<CurrentSaleOrderPanel>().Sized(height: 212);
        NewOrders = orders.Add<NewOrdersPanel>().Sized(height: 640);
        WaitNewWorkshopOrder = orders.Add<WaitNewWorkshopOrderPanel>().Sized(height: 240);
        list.Object.Add(new EmptyNote { List = orders, Note = list.Note("transport/truck.blue.full", "empty.orders") });
        var sleepers = area.Row(24).At(0, 10, height: 108, from: Corner.Bottom);
        _idleLoaderButton = sleepers.IconButton("transport/loader", Tint.Yellow, iconSize: 84);
        _idleLoaderWorkshopButton = sleepers.IconButton("transport/loader.blue", Tint.Yellow, iconSize: 84);
        foreach (var part in (Component[])[_boosters, CurrentSaleOrder, NewOrders, WaitNewWorkshopOrder, _idleLoaderButton, _idleLoaderWorkshopButton])
            part.Object.SetActive(false);
    }

    private void AddLoad(Area load)
    {
        _totalProductCountText = load.Heading(size: 40).At(0, 2, 560, 46);
        var worth = load.Row(6).At(0, 0, height: 50, from: Corner.TopRight);
        worth.Description("worth.SnO", 32);
        worth.Icon("currency/soft", 50);
        _estimatedCostText = worth.Heading(size: 40);
        _currentLoad = load.Bar(tint: Tint.Yellow, height: 62, textSize: 36).Across(0, 0, 0, from: Corner.Bottom);
    }

    private void AddProducts(Area products)
    {
        products.AsEqualRow(Gap);
        foreach (var (icon, name) in new[] { ("product/panel", "panels.SnO"), ("product/slice", "slices.SnO"), ("product/tempered", "tempered.SnO") })
        {
            var panel = products.Add<ProductsTypeLoadPanel>();
            panel.Show(icon, name);
            _productLoadPanels.Add(panel);
        }
    }

    private void AddBoosters(Area boosters)
    {
        boosters.AsEqualRow(Gap);
        (_suddenSaleEffect, _suddenSaleHardBuyButton) = AddBooster(boosters, Tint.Pink, "booster/sale", "icon.sale.boost");
        (_speedUpEffect, _speedUpHardBuyButton) = AddBooster(boosters, Tint.Violet, "booster/speed", "head.time.speed.boost");
    }

    private static (TextLabel Effect, Button Buy) AddBooster(Area boosters, Tint tint, string icon, string name)
    {
        var banner = boosters.SmallBanner(tint);
        banner.Icon(icon, 92).At(14, 12);
        banner.Text($"button/{tint.Name()}.small", name, 32, TextAlign.Left).At(112, 22, 202, 36);
        var effect = banner.Text("tag", "", 28, TextAlign.Left).At(112, 64, 202, 32);
        return (effect, banner.Price("", Tint.Blue, ButtonSize.Small, 36, 44).At(14, 17, 124, from: Corner.TopRight));
    }
}
