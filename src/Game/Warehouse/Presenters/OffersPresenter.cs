namespace Velmora.Game;

/// <summary>Shows the sales to choose from; while there are none, why not and how long it takes.</summary>
internal sealed class OffersPresenter(OrderBook book, WarehouseStock stock, OfferWaitSkip skip, DbValue<bool> isRefusalTold) : WindowPresenter
{
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private IVipClub _vipClub = null!;
    [Inject] private IOrderLoader _loaders = null!;

    private ManualOrders Sales => book.Sales;

    /// <summary>He speaks while there is nothing to choose from.</summary>
    private string KeeperSays => Sales.Completed is not null ? "status.order6.SnO"
        : Sales.Running is not null && _loaders.HasIdleAndInactiveEntities ? "status.order5.SnO"
        : Sales.IsAvailable ? "status.order3.SnO"
        : stock.IsEmpty ? "status.order4.SnO"
        : "status.order2.description.SnO";

    protected override void Connect()
    {
        Window.SetOnOpenCallBack(Sales.RenewOffers);
        Window.Rehearse(Sales.RenewOffers);
        Window.NewOrders.SetWorth(order => stock.PiecePrice(order.ProductType) * order.ProductCount);
        Window.NewOrders.SetTakeOrderCallBack(() => Take(doubled: false), () => Take(doubled: true));
        Window.NewOrders.SetCancelOrderCallback(() => isRefusalTold.Value, Refuse);
        Window.WaitNewOrders.SetOnClickGetNow(skip.SkipForCrystals, SkipForAdvert);
        Window.WaitNewOrders.LockAdvert(skip.AdvertLockedUntil);
    }

    protected override void OnOpen()
    {
        Window.NewOrders.BeginAnew();
        Refresh();
    }

    protected override void Refresh()
    {
        Window.NewOrders.SetOrdersList(Sales.Offers, _workshop.Materials, _vipClub.Purchased);
        Window.SetClog(stock.Clog is { } clog && Sales.HasBuyer(clog) ? clog : null);
        Window.SetCharacterVisible(Sales.Offers.Count == 0);
        Window.CharacterPanel.SetBubbleText(KeeperSays);
        Window.WaitNewOrders.Show(Sales.IsWaiting && !stock.IsEmpty ? new(skip.SecondsLeft, skip.Price, skip.OffersAdvert) : null);
    }

    private void Take(bool doubled) => Sales.TakeSaleOrder(Window.NewOrders.CurrentOrderSelected, doubled);

    private void Refuse()
    {
        isRefusalTold.SaveWithNext(true);
        Sales.CancelOrders();
    }

    private void SkipForAdvert()
    {
        skip.SkipForAdvert();
        Window.WaitNewOrders.LockAdvert(skip.AdvertLockedUntil);
    }
}
