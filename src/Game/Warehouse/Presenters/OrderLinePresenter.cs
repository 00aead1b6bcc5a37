namespace Velmora.Game;

/// <summary>Shows the current order and the queue, and lets the player claim or cancel.</summary>
internal sealed class OrderLinePresenter(OrderBook book, CityEventType city) : WindowPresenter
{
    [Inject] private RewardEffectContainer _rewardEffects = null!;
    [Inject] private IWorkshop _workshop = null!;

    protected override void Connect()
    {
        Window.AcceptedOrders.CompletedSale.SetClaimRewardCallback(Claim);
        Window.AcceptedOrders.Sale.SetCancelCallback(() => book.Cancel(book.Sales));
        Window.AcceptedOrders.ManagerSale.SetCancelCallback(() => book.Cancel(book.ManagerSales));
        Window.AcceptedOrders.Delivery.SetCancelCallback(() => book.Cancel(book.Deliveries));
    }

    protected override void OnOpen()
    {
        bool hasDeliveries = _workshop.State is > WorkshopStage.Stage1Locked and < WorkshopStage.NonExists;
        Window.AcceptedOrders.SetQueue(book.ManagerSales.Manager.CanBeAutomated, hasDeliveries);
        Refresh();
    }

    protected override void Refresh() =>
        Window.AcceptedOrders.Show(book.Sales.Running, book.ManagerSales.Running, book.Deliveries.Running, book.Line.Current);

    private void Claim()
    {
        bool paysMoney = book.Sales.Completed is SalesOrder;
        book.Sales.ClaimManualOrderReward();
        if (paysMoney) _rewardEffects.FlyingMoney.EnableRewardEffect(city.Money().ToString().ToLowerInvariant());
    }
}
