namespace Velmora.Game;

/// <summary>Shows the current order and the queue, and lets the player claim or cancel.</summary>
/// <param name="lacksGoods">The order waits for goods that are still to be made.</param>
internal sealed class OrderLinePresenter(OrderBook book, CityEventType city, Predicate<IOrder> lacksGoods) : WindowPresenter
{
    [Inject] private RewardEffectContainer _rewardEffects = null!;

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
        Window.AcceptedOrders.Sale.SetLacksGoods(book.Sales.Running is { } sale && lacksGoods(sale));
        Window.AcceptedOrders.Delivery.SetLacksGoods(book.Deliveries.Running is { } delivery && lacksGoods(delivery));
    }

    private void Claim()
    {
        bool paysMoney = book.Sales.Completed is SalesOrder;
        book.Sales.ClaimManualOrderReward();
        if (paysMoney) _rewardEffects.FlyingMoney.EnableRewardEffect(city.Money().ToString().ToLowerInvariant());
    }
}
