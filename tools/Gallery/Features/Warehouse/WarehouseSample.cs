using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>Moments in the life of a warehouse; together they show every panel of its window.</summary>
internal sealed class WarehouseSample(WarehouseUiView window) : IWorkshopMaterials
{
    private const ProductType Panel = ProductType.ProductType1, Slice = ProductType.ProductType2, Tempered = ProductType.ProductType3;

    private const double PiecePrice = 23_700;

    private readonly SalesOrder _sale = new(60, Tempered, 3_200_000, 8, isGoodDeal: true);
    private readonly VipOrder _vip = new(80, Slice, CityEventType.None);
    private readonly WorkshopMaterialOrder _trade = new(25, Panel, 6, ProductType.BuildMaterial1);
    private readonly ManagerOrder _managerSale = new(40, Slice, 1_900_000);

    private static Phrase Share => Phrase.Of("autoorder.share.SnO", Phrase.Of("name.storage.managers"), 48, 52);

    public int GetRequiredMaterialsForCurrentOrder(ProductType type) => 14;

    public bool IsMaterialsAtMax(ProductType type) => true;

    public void Full()
    {
        Stock(148, 96, 68, percent: 78);
        Boosters(isRunning: false);
        Accepted(managerSale: Filled(_managerSale, 26));
        window.NewOrders.SetOrdersList([_sale, new SalesOrder(25, Panel, 1_100_000, 8, isGoodDeal: false), _trade]);
        Workshop().WaitNewWorkshopOrder.SetTimeInSeconds(72);
    }

    public void Empty()
    {
        Stock(0, 0, 0, percent: 0);
        window.AcceptedOrders.SetSources(hasManagerSales: false, hasDeliveries: false);
        window.AcceptedOrders.Show(null, null, null, null);
        Keeper("status.order4.SnO");
        window.SetManagerOrderBlockVisible(true);
        window.ManagerOrderLocked.Object.SetActive(true);
        window.ManagerOrderLocked.SetRequirementText(Phrase.Of("autoorder.after.SnO", Phrase.Of("name.storage.managers"), 4));
    }

    public void Waiting()
    {
        Stock(20, 10, 0, percent: 90);
        Boosters(isRunning: true);
        Keeper("status.order2.description.SnO");
        window.WaitNewOrders.Show(new(SecondsLeft: 38, Price: 5, OffersAdvert: true));
        Manager().SetTimeInSeconds(24);
        var delivery = new WorkshopOrder(100, Panel);
        Workshop().NewWorkshopOrder.SetOrderValue(delivery);
        window.AcceptedOrders.ShowOffer(delivery);
    }

    public void Claim()
    {
        Stock(12, 30, 8, percent: 43);
        Accepted(Filled(_sale, _sale.ProductCount), Filled(_managerSale, 26), new WorkshopOrder(20, Panel));
        Keeper("status.order6.SnO");
        Manager().SetInProgress();
        Workshop().WaitWorkshopBuilding.Show(new("status.order1.workshop.SnO"));
    }

    public void Vip()
    {
        Stock(0, 96, 68, percent: 52);
        window.SetGrayScaled(Panel, true);
        window.NewOrders.SetOrdersList([_vip, _sale, _trade]);
        Workshop().WaitWorkshopBuilding.Show(new("start.stage2.workshop.SnO", "start.button.workshop"));
    }

    public void Material()
    {
        Stock(148, 96, 68, percent: 78);
        Accepted(delivery: Filled(new WorkshopOrder(20, Panel), 7));
        window.AcceptedOrders.SetAsleep(orderLoaders: false, workshopLoaders: true);
        window.NewOrders.SetOrdersList([_trade, _sale, _sale], this);
    }

    public void Delivery()
    {
        Stock(9, 0, 0, percent: 36);
        Accepted(new SalesOrder(8, Panel, 12_400, 5, isGoodDeal: false), new ManagerOrder(3, Panel, 6_300));
        Keeper("status.order3.SnO");
    }

    public void Asleep()
    {
        Stock(9, 0, 0, percent: 36);
        Accepted(new SalesOrder(8, Panel, 12_400, 5, isGoodDeal: false));
        window.AcceptedOrders.SetAsleep(orderLoaders: true, workshopLoaders: false);
        Keeper("status.order5.SnO");
    }

    public void Clogged()
    {
        Stock(8, 64, 0, percent: 96);
        window.SetClog(Slice);
        window.NewOrders.SetOrdersList([new SalesOrder(40, Slice, 1_100_000, 8, isGoodDeal: false), _sale, _sale], isClubMember: true);
    }

    public void Ordered()
    {
        Stock(15, 0, 0, percent: 26);
        window.SetOrderedFirst(Slice);
        Accepted(managerSale: Filled(_managerSale, 26), delivery: new WorkshopOrder(120, Slice));
        window.AcceptedOrders.ManagerSale.SetHindrance("autoorder.choice.SnO");
        window.NewOrders.SetOrdersList([_sale, _sale, _trade]);
    }

    private static IOrder Filled(IOrder order, int pieces)
    {
        for (int i = 0; i < pieces; i++) order.CollectItem();
        return order;
    }

    private void Accepted(IOrder? sale = null, IOrder? managerSale = null, IOrder? delivery = null)
    {
        window.AcceptedOrders.ManagerSale.SetStatus(Share);
        window.AcceptedOrders.ManagerSale.SetAboutCallback(window.ShowManagerOrders);
        window.AcceptedOrders.Show(sale, managerSale, delivery, current: sale?.IsClaimable() == false ? sale : managerSale ?? delivery);
        window.AcceptedOrders.Sale.SetHindrance(null);
    }

    private void Stock(int panels, int slices, int tempered, int percent)
    {
        int pieces = panels + slices + tempered;
        window.SetCurrentLoad(pieces, percent, pieces * PiecePrice);
        window.NewOrders.SetWorth(static order => order.ProductCount * PiecePrice);
        window.SetRoom(percent == 0 ? 25 : (panels + (slices + tempered) / 4) * 100 / percent, hasSlices: slices + tempered > 0);
        window.SetMoreRoom(5, "menu/managers", percent < 90 ? "" : Price.Counted("rarity/rare.card", 0, 5));
        double inPanels = panels + (slices + tempered) / 4d;
        foreach (var (type, count, size) in new[] { (Panel, panels, 1), (Slice, slices, .25), (Tempered, tempered, .25) })
            window.SetLoaded(count, type, (int)(percent * count * size / Math.Max(1, inPanels)));
    }

    private void Boosters(bool isRunning)
    {
        window.SetBoostersVisible(true);
        foreach (var booster in (WarehouseBoosterPanel[])[window.SuddenSaleBooster, window.SpeedUpBooster]) booster.Init(25, static () => { });
        window.SuddenSaleBooster.Show((isRunning ? 412 : 0, 600, isRunning));
        window.SpeedUpBooster.Show((isRunning ? 95 : 0, 600, false));
    }

    private void Keeper(string says)
    {
        window.SetCharacterVisible(true);
        window.CharacterPanel.SetBubbleText(says);
    }

    private WaitNewManagerOrderPanel Manager()
    {
        window.SetManagerOrderBlockVisible(true);
        window.ManagerOrderState.Object.SetActive(true);
        window.ManagerOrderState.SetAutomationEnabled(true);
        window.ManagerOrderState.SetShare(Share);
        return window.ManagerOrderState;
    }

    private WarehouseUiView Workshop()
    {
        window.WorkshopOrderBlock.Object.SetActive(true);
        return window;
    }
}
