namespace Velmora.Game;

/// <summary>The sales that the warehouse's manager makes while he is told to. They pay by themselves.</summary>
/// <param name="isPlayerChoosing">The player looks at the offers: whoever sold from under them would spoil his choice.</param>
internal sealed class ManagerOrders(
    OrderLine line, WarehouseStock stock, ManagerOrderGeneration generation, OrderRewards rewards, IWarehouseStorageManager manager,
    Func<bool> isPlayerChoosing)
    : OrderCycle(line, static order => order.Type == OrderType.ManagerSale)
{
    public IWarehouseStorageManager Manager => manager;

    /// <summary>He could sell, but the player looks at the offers.</summary>
    public bool LetsPlayerChoose => CanBegin && isPlayerChoosing();

    protected override float Pause => manager.IsAutomated ? manager.StorageModifier3 : 0;

    private bool CanBegin => manager.IsAutomated && Running is null && !Wait.IsRunning && !stock.IsEmpty;

    public override void Tick()
    {
        if (Running is { } order)
        {
            if (order.State == OrderState.Completed) Finish();
        }
        else if (CanBegin && !isPlayerChoosing() && generation.GetManagerOrder() is { } next)
        {
            Accept(next);
        }
    }

    /// <summary>An order that has not got all its pieces pays nothing.</summary>
    public override void Finish()
    {
        var order = Running;
        base.Finish();
        if (order is IManagerOrder { State: OrderState.Completed } sold) rewards.PayManagerSale(sold);
    }

    public override void PhaseOut(ProductType type)
    {
        if (Running is { } order && order.ProductType == type && !rewards.Settle(order)) Finish();
    }

    /// <summary>Switched on, he pauses before his first sale.</summary>
    public void OnAutomationChanged(bool isOn) => Wait.Start(isOn ? manager.StorageModifier3 : 0);
}
