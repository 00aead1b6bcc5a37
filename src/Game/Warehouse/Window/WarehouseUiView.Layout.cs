/*
 * Lays out the warehouse window as one scrolling list and fills the fields and properties that the
 * rest of the class works with. Build gives each section its own area in the list, from the load
 * down to the workshop's orders, so the order of its calls is the order of the sections. Panels
 * that depend on the state of the game start hidden and wait for a setter, or for the code that
 * holds them, to show them.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class WarehouseUiView : ILayout
{
    /// <summary>Of three sources of orders one has its turn.</summary>
    private const int QueuePlaces = 2;

    public void Build(Area area)
    {
        var list = area.FullWindow("warehouse.hud").Content.List(Gap.Medium, new Padding(Gap.Large, Gap.Large, Gap.Wide, Gap.Large));
        // The scroll view sits on the parent of the list. ActivateWithOffsetPosition needs it to
        // set where the window opens.
        OrdersScroll = list.Object.Parent!.Get<ScrollView>()!;
        AddLoad(list.Column(Gap.Small));
        AddProducts(list.Row(18).Sized(height: 118));
        AddBoosters(list);
        AddAcceptedOrders(list.Column(Gap.Small));
        AddOffers(list);
        AddManagerOrders(list);
        AddWorkshopOrders(list);
    }

    private void AddLoad(Area load)
    {
        var totals = load.Row(Gap.Tight).Sized(height: 50);
        _loadBarWarningIcon = totals.Icon("sign/warning", 50).Hidden();
        _totalProductCountText = totals.Heading().Fill();
        _estimatedCostText = totals.Heading();
        _currentLoad = load.Bar(tint: Tint.Yellow, height: 62, textSize: TextSize.Heading);
    }

    private void AddProducts(Area products)
    {
        // SetLoaded and SetGrayScaled look panels up by type, so a type outside
        // WarehouseStock.Kinds has no entry and makes them throw.
        foreach (var type in WarehouseStock.Kinds)
        {
            _productLoadPanels[type] = products.Add<ProductsTypeLoadPanel>().Sized(301, 118).Hidden();
            _productLoadPanels[type].SetProduct(type);
        }
    }

    private void AddBoosters(Area list)
    {
        // SetBoostersVisible switches this box, and with it both boosters at once.
        _boostersPanel = list.Box("boosters").AsEqualRow(18).Sized(height: 126).Hidden();
        SuddenSaleBooster = WarehouseBoosterPanel.In(_boostersPanel, Tint.Pink, "booster/sale", "icon.sale.boost");
        SpeedUpBooster = WarehouseBoosterPanel.In(_boostersPanel, Tint.Violet, "booster/speed", "head.time.speed.boost");
    }

    private void AddAcceptedOrders(Area orders)
    {
        EmptyCurrentOrder = orders.Add<EmptyCurrentOrderPanel>().Hidden();
        CompletedSaleOrder = orders.Add<CompletedSaleOrderPanel>().Hidden();
        CurrentSaleOrder = orders.Add<CurrentSaleOrderPanel>().Hidden();
        CurrentWorkshopOrder = orders.Add<CurrentWorkshopOrderPanel>().Hidden();
        // Both wake buttons carry the same text and differ in their picture; each has its own
        // setter and callback.
        _idleLoaderButton = orders.Button("wake.SnO", Tint.Yellow, "transport/loader.blue", iconSize: 84).Named("wake loaders").Hidden();
        _idleLoaderWorkshopButton = orders.Button("wake.SnO", Tint.Yellow, "transport/loader.teal", iconSize: 84)
            .Named("wake workshop loaders").Hidden();
        EmptyQueueOrder = orders.Add<EmptyQueueOrderPanel>();
        // SetQueue fills these by index, so the first one added shows the order that is next in
        // the queue.
        for (int i = 0; i < QueuePlaces; i++) _queueOrders.Add(orders.Add<QueueOrderPanel>().Hidden());
    }

    private void AddOffers(Area list)
    {
        NewOrders = list.Add<NewOrdersPanel>().Hidden();
        _noOffersCard = list.Card().AsColumn(Gap.Medium, new Padding(Gap.Large, Gap.Large, Gap.Large, 34)).FitHeight().Hidden();
        // The keeper is not hidden by itself and appears with the card, while the wait panel below
        // also has to be shown on its own.
        CharacterPanel = _noOffersCard.Add<WarehouseCharacterPanel>();
        WaitNewOrders = _noOffersCard.Add<WaitNewOrdersPanel>().Hidden();
    }

    private void AddManagerOrders(Area list)
    {
        // Two levels of hiding: a panel in this block is seen when both the block and the panel
        // are active.
        _managerOrderBlock = list.Column().Hidden();
        ManagerOrderLocked = _managerOrderBlock.Add<ManagerOrderLockedPanel>().Hidden();
        ManagerOrderState = _managerOrderBlock.Add<WaitNewManagerOrderPanel>().Hidden();
    }

    private void AddWorkshopOrders(Area list)
    {
        // Public, unlike the manager's block, so its users show and hide it directly.
        WorkshopOrderBlock = list.Column().Hidden();
        NewWorkshopOrder = WorkshopOrderBlock.Add<NewWorkshopOrderPanel>().Hidden();
        WaitNewWorkshopOrder = WorkshopOrderBlock.Add<WaitNewWorkshopOrderPanel>().Hidden();
        WaitWorkshopBuilding = WorkshopOrderBlock.Add<WaitWorkshopBuildingPanel>().Hidden();
    }
}
