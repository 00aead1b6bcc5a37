namespace Velmora.Game;

/// <summary>Shows the delivery that the workshop asks for, the wait for the next one, or why there is none.</summary>
internal sealed class WorkshopOrdersPresenter(OrderBook book, WarehouseStock stock) : WindowPresenter
{
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private IWorkshopWindow _workshopWindow = null!;

    protected override void Connect()
    {
        Window.NewWorkshopOrder.SetTakeOrderCallBack(book.Deliveries.TakeWorkshopOrder);
        Window.AcceptedOrders.OfferedDelivery.SetLeadCallback(Window.ShowDeliveries);
        Window.WaitWorkshopBuilding.SetClickListener(GoToWorkshop);
    }

    protected override void Refresh()
    {
        var deliveries = book.Deliveries;
        var offer = deliveries.ShownOffer;
        bool isWaiting = deliveries.CanCreateOrder && deliveries.Wait.IsRunning;
        bool isSilent = offer is null && !isWaiting;

        Window.WorkshopOrderBlock.SetActiveOptimize(deliveries.AreKnown);
        Window.AcceptedOrders.ShowOffer(deliveries.AreKnown ? offer : null);
        Window.NewWorkshopOrder.SetOrderValue(offer);
        Window.NewWorkshopOrder.SetFollowsStock(_workshop.IsCompleted);
        Window.WaitNewWorkshopOrder.SetTimeInSeconds(isWaiting ? (int)deliveries.Wait.SecondsLeft : null);
        Window.WaitWorkshopBuilding.Show(isSilent ? WorkshopStatus.Of(_workshop, deliveries.Running, book.Line.Current, stock.IsEmpty) : null);
    }

    private void GoToWorkshop()
    {
        Window.Close();
        _workshopWindow.OpenWindow();
    }
}
