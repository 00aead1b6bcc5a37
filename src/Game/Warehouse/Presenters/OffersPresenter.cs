namespace Velmora.Game;

/// <summary>Shows the sales to choose from; while there are none, why not and how long it takes.</summary>
internal sealed class OffersPresenter(OrderBook book, WarehouseStock stock, OfferWaitSkip skip) : WindowPresenter
{
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private IVipClub _vipClub = null!;

    private ManualOrders Sales => book.Sales;

    /// <summary>While there is nothing to choose from, the keeper speaks.</summary>
    private string KeeperSays => Sales.IsAvailable ? "status.order3.SnO" : stock.IsEmpty ? "status.order4.SnO" : "status.order2.description.SnO";

    protected override void Connect()
    {
        Window.SetOnOpenCallBack(Sales.ReplaceOutdated);
        Window.NewOrders.SetTakeOrderCallBack(() => Take(doubled: false), () => Take(doubled: true));
        Window.NewOrders.SetCancelOrderCallback(Sales.CancelOrders);
        Window.WaitNewOrders.SetOnClickGetNow(skip.SkipForCrystals, SkipForAdvert);
        Window.WaitNewOrders.LockAdvert(skip.AdvertLockedUntil);
    }

    protected override void OnOpen()
    {
        Refresh();
        Window.NewOrders.Refresh();
    }

    protected override void Refresh()
    {
        Window.NewOrders.SetOrdersList(Sales.Offers, _workshop.Materials, _vipClub.Purchased);
        Window.SetCharacterVisible(Sales.Offers.Count == 0);
        Window.CharacterPanel.SetBubbleText(KeeperSays);
        Window.WaitNewOrders.Show(Sales.IsWaiting && !stock.IsEmpty ? new(skip.SecondsLeft, skip.Price, skip.OffersAdvert) : null);
    }

    private void Take(bool doubled) => Sales.TakeSaleOrder(Window.NewOrders.CurrentOrderSelected, doubled);

    private void SkipForAdvert()
    {
        skip.SkipForAdvert();
        Window.WaitNewOrders.LockAdvert(skip.AdvertLockedUntil);
    }
}
