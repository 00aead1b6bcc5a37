namespace Velmora.Game;

/// <summary>The first panels are in stock, and the player finds the orders for them.</summary>
internal sealed class OrdersTutorialStep : WarehouseStepBase
{
    [Inject] private IWarehouse _warehouseController = null!;
    [Inject] private IOrderLoader _loaders = null!;

    public override TutorialStep StepType => TutorialStep.Orders;

    public override bool CanStart => _warehouseController.GetStoredProductTypeCount(ProductType.ProductType1) > 1;

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        LookAtWarehouse(),
        .. Talk(20),
        OpenWarehouse(),
        new ActivateEntityCommand(ExecuteCallback, _loaders),
    ];
}
