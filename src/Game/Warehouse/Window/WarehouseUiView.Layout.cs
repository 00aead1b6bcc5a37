using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class WarehouseUiView : ILayout
{
    /// <summary>Of the offers, and of the card that stands in their place while there are none: what lies below never moves.</summary>
    private const float OffersHeight = 728;

    public void Build(Area area)
    {
        var list = area.FullWindow("warehouse.hud").Content.List(Gap.Large, new Padding(Gap.Large, Gap.Large, Gap.Wide, Gap.Wide));
        OrdersScroll = list.Object.Parent!.Get<ScrollView>()!;
        AddLoad(list.Column(Gap.Small));
        AddProducts(list.Row(18).Sized(height: 118));
        AddBoosters(list);
        AcceptedOrders = list.Add<AcceptedOrdersPanel>();
        AddOffers(list);
        AddManagerOrders(list);
        AddWorkshopOrders(list);
    }

    private void AddLoad(Area load)
    {
        var head = load.Row(Gap.Medium);
        var lines = head.Column(Gap.Small).Fill();
        var totals = lines.Row(Gap.Tight).Sized(height: 50);
        _loadBarWarningIcon = totals.Icon("sign/warning", 50).Hidden();
        _totalProductCountText = totals.Heading().Fill();
        _estimatedCostText = totals.Heading();
        _currentLoad = lines.Bar(tint: Tint.Yellow, height: 62, textSize: TextSize.Heading);
        MoreRoom = head.TwoLineButton(default, Tint.Blue).Sized(206, 124).Named("more room").Hidden();
        (MoreRoom.Verb.Size, MoreRoom.Label.Size) = (TextSize.Small, TextSize.Heading);
        var room = load.Row();
        _roomText = room.Description().Fill();
        _clogText = room.Bad(default, TextSize.Body).Hidden();
        _orderedText = room.Heading(size: TextSize.Small).Hidden();
    }

    private void AddProducts(Area products)
    {
        foreach (var type in WarehouseStock.Kinds)
        {
            _productLoadPanels[type] = products.Add<ProductsTypeLoadPanel>().Sized(301, 118).Hidden();
            _productLoadPanels[type].SetProduct(type);
        }
    }

    private void AddBoosters(Area list)
    {
        _boostersPanel = list.Box("boosters").AsEqualRow(18).Sized(height: 126).Hidden();
        SuddenSaleBooster = WarehouseBoosterPanel.In(_boostersPanel, Tint.Pink, "booster/sale", "icon.sale.boost", "description.sale.boost");
        SpeedUpBooster = WarehouseBoosterPanel.In(
            _boostersPanel, Tint.Violet, "booster/speed", "head.time.speed.boost", "description.time.speed.boost");
    }

    private void AddOffers(Area list)
    {
        var place = list.Box("offers").Sized(height: OffersHeight);
        NewOrders = place.Add<NewOrdersPanel>().Inset().Hidden();
        _noOffersCard = place.Card().AsColumn(Gap.Medium, new Padding(Gap.Large, Gap.Large, Gap.Wide, 34)).Inset().Hidden();
        WaitNewOrders = _noOffersCard.Add<WaitNewOrdersPanel>().Hidden();
        CharacterPanel = _noOffersCard.Add<WarehouseCharacterPanel>().Fill();
    }

    private void AddManagerOrders(Area list)
    {
        _managerOrderBlock = list.Column().Hidden();
        ManagerOrderLocked = _managerOrderBlock.Add<ManagerOrderLockedPanel>().Hidden();
        ManagerOrderState = _managerOrderBlock.Add<WaitNewManagerOrderPanel>().Hidden();
    }

    private void AddWorkshopOrders(Area list)
    {
        WorkshopOrderBlock = list.Column().Hidden();
        NewWorkshopOrder = WorkshopOrderBlock.Add<NewWorkshopOrderPanel>().Hidden();
        WaitNewWorkshopOrder = WorkshopOrderBlock.Add<WaitNewWorkshopOrderPanel>().Hidden();
        WaitWorkshopBuilding = WorkshopOrderBlock.Add<WaitWorkshopBuildingPanel>().Hidden();
    }
}
