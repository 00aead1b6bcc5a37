namespace Velmora.Game;

/// <summary>Shows the delivery that the workshop asks for, the wait for the next one, or why there is none.</summary>
internal sealed class WorkshopOrdersPresenter(OrderBook book, WarehouseStock stock) : WindowPresenter
{
    /// <summary>In this tier the player hears of the workshop even while its site is closed.</summary>
    private const int TierOfAnnouncement = 3;

    [Inject] private IWorkshop _workshop = null!;
    [Inject] private IWorkshopWindow _workshopWindow = null!;
    [Inject] private IPrestige _prestige = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;

    private bool IsKnown => _workshop.State != WorkshopStage.NonExists
        && (_workshop.State > WorkshopStage.Stage1Locked || _prestige.CurrentTier == TierOfAnnouncement)
        && _tutorial.IsTutorialStepStartedOrCompleted(TutorialStep.Workshop);

    protected override void Connect()
    {
        Window.NewWorkshopOrder.SetTakeOrderCallBack(book.Deliveries.TakeWorkshopOrder);
        Window.WaitWorkshopBuilding.SetClickListener(GoToWorkshop);
    }

    protected override void Refresh()
    {
        var deliveries = book.Deliveries;
        var offer = stock.IsEmpty ? null : deliveries.Offer;
        bool isWaiting = deliveries.CanCreateOrder && deliveries.Wait.IsRunning;
        bool isSilent = offer is null && !isWaiting;

        Window.WorkshopOrderBlock.SetActiveOptimize(IsKnown);
        Window.NewWorkshopOrder.SetOrderValue(offer);
        Window.WaitNewWorkshopOrder.SetTimeInSeconds(isWaiting ? (int)deliveries.Wait.SecondsLeft : null);
        Window.WaitWorkshopBuilding.Show(isSilent ? WorkshopStatus.Of(_workshop, deliveries.Running, book.Line.Current, stock.IsEmpty) : null);
    }

    private void GoToWorkshop()
    {
        Window.Close();
        _workshopWindow.OpenWindow();
    }
}
