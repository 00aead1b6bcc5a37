namespace Velmora.Game;

/// <summary>Shows the current order and the queue, and lets the player claim or cancel.</summary>
internal sealed class OrderLinePresenter(OrderBook book, CityEventType city) : WindowPresenter
{
    [Inject] private RewardEffectContainer _rewardEffects = null!;

    protected override void Connect()
    {
        Window.CompletedSaleOrder.SetClaimRewardCallback(Claim);
        Window.CurrentSaleOrder.SetCancelCallBack(book.CancelCurrentOrder);
        Window.CurrentWorkshopOrder.SetCancelCallBack(book.CancelCurrentOrder);
        foreach (var (place, panel) in Window.QueueOrders.Index()) panel.SetRejectCallback(() => book.CancelOrderInQueue(place));
    }

    protected override void Refresh()
    {
        var current = book.Line.Current;
        var running = current?.State == OrderState.Accepted ? current : null;
        bool isDelivery = current?.Type == OrderType.Workshop;
        Window.EmptyCurrentOrder.SetActiveOptimize(book.Sales.Completed is null && (current is null || !current.IsManual()));
        Window.CompletedSaleOrder.SetOrderValue(book.Sales.Completed);
        Window.CurrentSaleOrder.SetOrderValue(isDelivery ? null : running);
        Window.CurrentWorkshopOrder.SetOrderValue(isDelivery ? running : null);
        Window.SetQueue(book.Line.Queue);
    }

    private void Claim()
    {
        bool paysMoney = book.Sales.Completed is SalesOrder;
        book.Sales.ClaimManualOrderReward();
        if (paysMoney) _rewardEffects.FlyingMoney.EnableRewardEffect(city.Money().ToString().ToLowerInvariant());
    }
}
