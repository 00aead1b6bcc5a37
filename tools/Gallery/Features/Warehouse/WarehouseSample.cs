/*
 * Puts a warehouse window into one of seven fixed moments. Each moment first sets the stock, then
 * turns on the panels it needs, partly through Boosters, Keeper, Manager and Workshop. No moment
 * switches off what another one turned on, so each needs a freshly opened window. The orders are
 * fields that Filled changes in place, so a sample should serve one moment only. The object is
 * also the source of materials that Material hands to the order list.
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>Moments in the life of a warehouse; together they show every panel of its window.</summary>
internal sealed class WarehouseSample(WarehouseUiView window) : IWorkshopMaterials
{
    private const ProductType Panel = ProductType.ProductType1, Slice = ProductType.ProductType2, Tempered = ProductType.ProductType3;

    private readonly SalesOrder _sale = new(60, Tempered, 3_200_000, 8, isGoodDeal: true);
    private readonly VipOrder _vip = new(80, Slice, CityEventType.None);
    private readonly WorkshopMaterialOrder _trade = new(25, Panel, 6, ProductType.BuildMaterial1);
    private readonly ManagerOrder _managerSale = new(40, Slice, 1_900_000);

    /// <summary>
    /// The answer is the same for all types: 14 are required and, by the next method, the stock of
    /// them is at its maximum.
    /// </summary>
    public int GetRequiredMaterialsForCurrentOrder(ProductType type) => 14;

    public bool IsMaterialsAtMax(ProductType type) => true;

    public void Full()
    {
        Stock(148, 96, 68, percent: 78);
        Boosters(isRunning: false);
        // 26 of the order's 40 pieces are in, so it is still under way.
        window.CurrentSaleOrder.SetOrderValue(Filled(_managerSale, 26));
        window.NewOrders.SetOrdersList([_sale, new SalesOrder(25, Panel, 1_100_000, 8, isGoodDeal: false), _trade]);
        Workshop().WaitNewWorkshopOrder.SetTimeInSeconds(72);
    }

    public void Empty()
    {
        Stock(0, 0, 0, percent: 0);
        window.EmptyCurrentOrder.Object.SetActive(true);
        Keeper("status.order4.SnO");
        window.SetManagerOrderBlockVisible(true);
        window.ManagerOrderLocked.Object.SetActive(true);
        window.ManagerOrderLocked.SetRequirementText(Phrase.Of("optimize.demand", Phrase.Of("name.storage.managers"), 3));
    }

    public void Waiting()
    {
        Stock(20, 10, 0, percent: 90);
        Boosters(isRunning: true);
        window.EmptyCurrentOrder.Object.SetActive(true);
        Keeper("status.order2.description.SnO");
        window.WaitNewOrders.Show(new(SecondsLeft: 38, Price: 5, OffersAdvert: true));
        Manager().SetTimeInSeconds(24);
        Workshop().NewWorkshopOrder.SetOrderValue(new WorkshopOrder(100, Panel));
    }

    public void Claim()
    {
        Stock(12, 30, 8, percent: 43);
        // Collects as many pieces as the order asks for, 60, so that it is complete. Reading
        // ProductCount keeps this true if the order's size changes.
        window.CompletedSaleOrder.SetOrderValue(Filled(_sale, _sale.ProductCount));
        window.SetQueue([_managerSale, new WorkshopOrder(20, Panel)]);
        Keeper("status.order3.SnO");
        Manager().SetInQueue();
        Workshop().WaitWorkshopBuilding.Show(new("status.order1.workshop.SnO"));
    }

    public void Vip()
    {
        Stock(0, 96, 68, percent: 52);
        // Goes with the zero panels in the stock above.
        window.SetGrayScaled(Panel, true);
        window.EmptyCurrentOrder.Object.SetActive(true);
        window.NewOrders.SetOrdersList([_vip, _sale, _trade]);
        Workshop().WaitWorkshopBuilding.Show(new("start.stage2.workshop.SnO", "start.button.workshop"));
    }

    public void Material()
    {
        Stock(148, 96, 68, percent: 78);
        window.CurrentWorkshopOrder.SetOrderValue(Filled(new WorkshopOrder(20, Panel), 7));
        window.SetActiveIdleLoaderWorkshopButton(true);
        // Passes this object as the source of materials, which the other moments leave out. _sale
        // is listed twice as the same object, so a piece collected for one would count for both.
        window.NewOrders.SetOrdersList([_trade, _sale, _sale], this);
    }

    public void Delivery()
    {
        Stock(9, 0, 0, percent: 36);
        window.CurrentSaleOrder.SetOrderValue(Filled(new SalesOrder(8, Panel, 12_400, 5, isGoodDeal: false), 3));
        window.SetActiveIdleLoaderButton(true);
        Keeper("status.order3.SnO");
    }

    /// <summary>
    /// Collects the pieces one by one and returns the same order, not a copy, so the call can stand
    /// inside SetOrderValue. The count is not checked against the order's size.
    /// </summary>
    private static IOrder Filled(IOrder order, int pieces)
    {
        for (int i = 0; i < pieces; i++) order.CollectItem();
        return order;
    }

    /// <summary>
    /// The last figure of the load is 23,700 for each piece: 148 + 96 + 68 = 312 pieces give
    /// 7,394,400. It is an int product and would overflow above 90,611 pieces. percent is not
    /// worked out from the pieces, so a change to the counts does not move it.
    /// </summary>
    private void Stock(int panels, int slices, int tempered, int percent)
    {
        int pieces = panels + slices + tempered;
        window.SetCurrentLoad(pieces, percent, pieces * 23_700);
        window.SetLoaded(panels, Panel);
        window.SetLoaded(slices, Slice);
        window.SetLoaded(tempered, Tempered);
    }

    private void Boosters(bool isRunning)
    {
        window.SetBoostersVisible(true);
        foreach (var booster in (WarehouseBoosterPanel[])[window.SuddenSaleBooster, window.SpeedUpBooster]) booster.Init(25, static () => { });
        // Only this booster follows isRunning; the one below stands at 0 and is not running in
        // either case.
        window.SuddenSaleBooster.Show((412, 600, isRunning));
        window.SpeedUpBooster.Show((0, 600, false));
    }

    private void Keeper(string says)
    {
        window.SetCharacterVisible(true);
        window.CharacterPanel.SetBubbleText(says);
    }

    /// <summary>
    /// Turns the manager block on before it returns the panel, so the caller only has to choose its
    /// state: a countdown in Waiting, a place in the queue in Claim.
    /// </summary>
    private WaitNewManagerOrderPanel Manager()
    {
        window.SetManagerOrderBlockVisible(true);
        window.ManagerOrderState.Object.SetActive(true);
        window.ManagerOrderState.SetAutomationEnabled(true);
        return window.ManagerOrderState;
    }

    /// <summary>
    /// Returns the whole window because the workshop panels are members of it. Going through this
    /// method makes their block active before one of them is filled.
    /// </summary>
    private WarehouseUiView Workshop()
    {
        window.WorkshopOrderBlock.Object.SetActive(true);
        return window;
    }
}
