namespace Velmora.Game;

/// <summary>The first order has all its pieces, and the player takes its reward.</summary>
internal sealed class OrdersClaimRewardTutorialStep : WarehouseStepBase
{
    [Inject] private IOrders _orderController = null!;

    public override TutorialStep StepType => TutorialStep.OrdersClaimReward;

    public override bool CanStart => _orderController.GetCurrentOrderFor(TransportType.WarehouseToExitTransport) is { State: OrderState.Completed };

    /// <summary>The order must still be complete after a kill.</summary>
    protected override void OnStepStarted() => AutoSaver.SaveSoon();

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        LookAtWarehouse(),
        OpenWarehouse(),
        Lock(Window),
        ClickOn(() => Window.OrderClaimButtonPosition),
        Do(Window.CompletedSaleOrder.Claim),
        Unlock(Window),
        Close(Window),
    ];
}
