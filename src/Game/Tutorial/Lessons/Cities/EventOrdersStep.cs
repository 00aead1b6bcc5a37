namespace Velmora.Game;

/// <summary>The first goods of a city are in stock, and the player finds the orders for them.</summary>
internal sealed class EventOrdersStep(CityEventType city) : WarehouseStepBase
{
    [Inject] private IWarehouse _warehouseController = null!;

    private readonly CityLessons _lessons = CityLessons.Of(city);

    public override TutorialStep StepType => _lessons.Orders;

    public override bool CanStart => _warehouseController.GetStoredProductTypeCount(ProductType.ProductType1) > 1;

    protected override void OnStepStarted() => Tutorial.SetStepCompletedFlag(StepType, track: true);

    protected override IEnumerable<ICommand> CreateCommands() => [.. Talk(_lessons.OrdersLine), OpenWarehouse()];
}
