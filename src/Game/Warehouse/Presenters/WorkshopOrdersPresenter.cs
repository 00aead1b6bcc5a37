/*
 * Wires the workshop part of the window once in Connect, then derives its whole look anew from the
 * order book in each Refresh, keeping no state between calls. Offer, countdown and status text are
 * each set every time, with null where there is nothing to tell.
 */
namespace Velmora.Game;

/// <summary>Shows the delivery that the workshop asks for, the wait for the next one, or why there is none.</summary>
internal sealed class WorkshopOrdersPresenter(OrderBook book, WarehouseStock stock) : WindowPresenter
{
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private IWorkshopWindow _workshopWindow = null!;

    protected override void Connect()
    {
        Window.NewWorkshopOrder.SetTakeOrderCallBack(book.Deliveries.TakeWorkshopOrder);
        Window.WaitWorkshopBuilding.SetClickListener(GoToWorkshop);
    }

    protected override void Refresh()
    {
        var deliveries = book.Deliveries;
        var offer = deliveries.ShownOffer;
        bool isWaiting = deliveries.CanCreateOrder && deliveries.Wait.IsRunning;
        bool isUnderWay = book.Line.Current?.Type == OrderType.Workshop;
        // A sales order on the line does not count as under way here. The status is then still
        // asked for, with isIdle false, unless an offer or a running wait takes its place.
        bool isSilent = offer is null && !isWaiting && !isUnderWay;
        Window.WorkshopOrderBlock.SetActiveOptimize(deliveries.AreKnown && !isUnderWay);
        Window.NewWorkshopOrder.SetOrderValue(offer);
        Window.WaitNewWorkshopOrder.SetTimeInSeconds(isWaiting ? (int)deliveries.Wait.SecondsLeft : null);
        Window.WaitWorkshopBuilding.Show(
            isSilent
                ? WorkshopStatus.Of(_workshop, isQueued: deliveries.Running is not null, stock.IsEmpty, isIdle: book.Line.Current is null)
                : null);
    }

    private void GoToWorkshop()
    {
        Window.Close();
        _workshopWindow.OpenWindow();
    }
}
