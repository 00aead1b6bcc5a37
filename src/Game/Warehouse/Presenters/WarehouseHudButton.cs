namespace Velmora.Game;

/// <summary>Shows on the HUD how the orders stand: how many wait, how far the current one has come, when the next ones come.</summary>
internal sealed class WarehouseHudButton(ActivateWarehousePanelButton button, WarehouseStock stock, OrderBook book, ITutorialBehaviour tutorial)
{
    private Status? _shown;

    public void Tick()
    {
        var current = book.Line.Current;
        var status = new Status(
            IsUsable: tutorial.IsTutorialStepStartedOrCompleted(TutorialStep.Orders),
            Progress: current is { State: OrderState.Accepted } && book.Sales.Completed is null ? (current.CollectedProduct, current.ProductCount) : null,
            SecondsLeft: current is null && book.Sales.IsWaiting ? (int)book.Sales.Wait.SecondsLeft : null,
            CanClaim: book.Sales.Completed is not null,
            Offers: current is null ? CountOffers() : 0);
        if (status != _shown) Show(status);
    }

    private int CountOffers()
    {
        var offers = book.Sales.Offers;
        if (stock.IsEmpty || offers.Count == 0) return 0;
        int count = book.Deliveries.Offer is null ? 0 : 1;
        for (int i = 0; i < offers.Count; i++)
            if (offers[i].State == OrderState.Created) count++;
        return count;
    }

    private void Show(Status status)
    {
        _shown = status;
        if (status.Progress is var (collected, required)) button.UpdateOrderProgress(collected, required);
        if (status.SecondsLeft is { } seconds) button.UpdateTimerText(seconds);
        button.SetInteractable(status.IsUsable);
        button.SetOrderInProgressIconActive(status.Progress is not null);
        button.SetTimerActive(status.SecondsLeft is not null);
        button.SetCompletedIconActive(status.CanClaim);
        button.UpdateCreatedOrdersCountText(status.Offers);
    }

    private readonly record struct Status(bool IsUsable, (int Collected, int Required)? Progress, int? SecondsLeft, bool CanClaim, int Offers);
}
