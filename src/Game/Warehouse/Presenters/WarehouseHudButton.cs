/*
 * Condenses the orders and the stock into one Status value per Tick and passes it to the HUD
 * button only when it differs from the last one shown. Status is a record struct, so the
 * comparison goes by its values, and a new thing to display must become part of it to trigger an
 * update.
 */
namespace Velmora.Game;

/// <summary>Shows on the HUD how the orders stand: how many wait, how far the current one has come, when the next ones come.</summary>
internal sealed class WarehouseHudButton(WarehouseStock stock, OrderBook book)
{
    [Inject] private ActivateWarehousePanelButton _button = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;

    private Status? _shown;

    public void Init() => _button.SetLock("awaits.warehouse.hud");

    public void Tick()
    {
        var current = book.Line.Current;
        // A completed sale hides the progress even while the line holds an accepted order. Seconds
        // are cut to whole ones: 12.9 and 12.1 both give 12, so the button is left alone between
        // them.
        var status = new Status(
            IsUsable: _tutorial.IsTutorialStepStartedOrCompleted(TutorialStep.Orders),
            Progress: current is { State: OrderState.Accepted } && book.Sales.Completed is null
                ? (current.CollectedProduct, current.ProductCount) : null,
            SecondsLeft: current is null && book.Sales.IsWaiting ? (int)book.Sales.Wait.SecondsLeft : null,
            CanClaim: book.Sales.Completed is not null,
            Offers: current is null ? CountOffers() : 0);
        // Before the first Tick nothing has been shown, so the first status always gets through.
        if (status != _shown) Show(status);
    }

    private int CountOffers()
    {
        var offers = book.Sales.Offers;
        if (stock.IsEmpty || offers.Count == 0) return 0;
        // The shown delivery counts as one more: with it and two of three sales offers still in
        // Created, the result is 3.
        int count = book.Deliveries.ShownOffer is null ? 0 : 1;
        for (int i = 0; i < offers.Count; i++)
            if (offers[i].State == OrderState.Created) count++;
        return count;
    }

    private void Show(Status status)
    {
        _shown = status;
        if (status.Progress is var (collected, required)) _button.UpdateOrderProgress(collected, required);
        if (status.SecondsLeft is { } seconds) _button.UpdateTimerText(seconds);
        _button.SetInteractable(status.IsUsable);
        _button.SetOrderInProgressIconActive(status.Progress is not null);
        _button.SetTimerActive(status.SecondsLeft is not null);
        _button.SetCompletedIconActive(status.CanClaim);
        _button.UpdateCreatedOrdersCountText(status.Offers);
    }

    private readonly record struct Status(bool IsUsable, (int Collected, int Required)? Progress, int? SecondsLeft, bool CanClaim, int Offers);
}
