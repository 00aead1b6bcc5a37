namespace Velmora.Game;

/// <summary>The automatic sales, which the warehouse's manager makes while they are switched on. They pay by themselves.</summary>
internal sealed class ManagerOrders(
    OrderLine line, WarehouseStock stock, ManagerOrderGeneration generation, OrderRewards rewards, IWarehouseStorageManager manager)
    : OrderCycle(line, static order => order.Type == OrderType.ManagerSale)
{
    public IWarehouseStorageManager Manager => manager;

    protected override float Pause => manager.IsAutomated ? manager.StorageModifier3 : 0;

    public override void Tick()
    {
        if (Running is { } order)
        {
            if (order.State == OrderState.Completed) Finish();
        }
        else if (manager.IsAutomated && !Wait.IsRunning && !stock.IsEmpty && generation.GetManagerOrder() is { } next)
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

    /// <summary>A pause comes before the first sale.</summary>
    public void OnAutomationChanged(bool isOn) => Wait.Start(isOn ? manager.StorageModifier3 : 0);
}
