namespace Velmora.Game;

/// <summary>
/// Shows on the HUD how the orders stand: how many wait, how far the current one has come or that its loaders sleep, when the next ones come.
/// </summary>
internal sealed class WarehouseHudButton(WarehouseStock stock, OrderBook book)
{
    [Inject] private ActivateWarehousePanelButton _button = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IOrderLoader _orderLoaders = null!;
    [Inject] private IWorkshopLoader _workshopLoaders = null!;

    private Status? _shown;

    /// <summary>The tutor opens it. Whoever asks for it gets him at once.</summary>
    public void Init() => _button.SetLock("awaits.warehouse.hud", () => _tutorial.TryTeach(TutorialStep.Orders));

    public void Tick()
    {
        var current = book.Line.Current;
        var status = new Status(
            IsUsable: _tutorial.IsTutorialStepStartedOrCompleted(TutorialStep.Orders),
            Progress: current is { State: OrderState.Accepted } && book.Sales.Completed is null
                ? (current.CollectedProduct, current.ProductCount) : null,
            IsAsleep: current is not null && LoadersOf(current).HasIdleAndInactiveEntities,
            SecondsLeft: current is null && book.Sales.IsWaiting ? (int)book.Sales.Wait.SecondsLeft : null,
            CanClaim: book.Sales.Completed is not null,
            Offers: current is null ? CountOffers() : 0);
        if (status != _shown) Show(status);
    }

    private ISleepingFleet LoadersOf(IOrder order) => order.Type == OrderType.Workshop ? _workshopLoaders : _orderLoaders;

    private int CountOffers()
    {
        var offers = book.Sales.Offers;
        if (stock.IsEmpty || offers.Count == 0) return 0;
        int count = book.Deliveries.ShownOffer is null ? 0 : 1;
        for (int i = 0; i < offers.Count; i++)
            if (offers[i].State == OrderState.Created) count++;
        return count;
    }

    private void Show(Status status)
    {
        _shown = status;
        if (status.Progress is var (collected, required)) _button.UpdateOrderProgress(collected, required, status.IsAsleep);
        if (status.SecondsLeft is { } seconds) _button.UpdateTimerText(seconds);
        _button.SetInteractable(status.IsUsable);
        _button.SetOrderInProgressIconActive(status.Progress is not null, status.IsAsleep);
        _button.SetTimerActive(status.SecondsLeft is not null);
        _button.SetCompletedIconActive(status.CanClaim);
        _button.UpdateCreatedOrdersCountText(status.Offers);
    }

    /// <param name="IsAsleep">The loaders that the current order waits for.</param>
    private readonly record struct Status(
        bool IsUsable, (int Collected, int Required)? Progress, bool IsAsleep, int? SecondsLeft, bool CanClaim, int Offers);
}
