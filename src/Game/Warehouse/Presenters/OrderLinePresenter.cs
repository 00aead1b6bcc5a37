namespace Velmora.Game;

/// <summary>Shows the current order and the queue, and lets the player claim or cancel.</summary>
/// <param name="lacksGoods">The order waits for goods that are still to be made.</param>
internal sealed class OrderLinePresenter(OrderBook book, CityEventType city, Predicate<IOrder> lacksGoods) : WindowPresenter
{
    [Inject] private RewardEffectContainer _rewardEffects = null!;
    [Inject] private IOrders _orders = null!;
    [Inject] private IOrderLoader _orderLoaders = null!;

    protected override void Connect()
    {
        Window.AcceptedOrders.CompletedSale.SetClaimRewardCallback(Claim);
        Window.AcceptedOrders.Sale.SetCancelCallback(() => book.Cancel(book.Sales));
        Window.AcceptedOrders.ManagerSale.SetCancelCallback(() => book.Cancel(book.ManagerSales));
        Window.AcceptedOrders.Delivery.SetCancelCallback(() => book.Cancel(book.Deliveries));
    }

    protected override void OnOpen()
    {
        Window.AcceptedOrders.SetSources(book.ManagerSales.Manager.CanBeAutomated, book.Deliveries.AreKnown);
        Refresh();
    }

    protected override void Refresh()
    {
        Window.AcceptedOrders.Show(book.Sales.Running, book.ManagerSales.Running, book.Deliveries.Running, book.Line.Current);
        Window.AcceptedOrders.Sale.SetHindrance(HindranceOf(book.Sales.Running));
        Window.AcceptedOrders.ManagerSale.SetHindrance(HindranceOf(book.ManagerSales.Running));
        Window.AcceptedOrders.Delivery.SetHindrance(HindranceOf(book.Deliveries.Running));
    }

    /// <summary>What loaders have on board is still delivered, even if they fetch no more.</summary>
    private string? HindranceOf(IOrder? order) => order is null ? null
        : lacksGoods(order) ? "autoorder.stage2.SnO"
        : _orders.IsHeldBack(order) && _orderLoaders.CountLoaded(order.ProductType) == 0 ? "autoorder.choice.SnO"
        : null;

    private void Claim()
    {
        bool paysMoney = book.Sales.Completed is SalesOrder;
        book.Sales.ClaimManualOrderReward();
        if (paysMoney) _rewardEffects.FlyingMoney.EnableRewardEffect(city.Money().ToString().ToLowerInvariant());
    }
}
