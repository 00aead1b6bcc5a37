namespace Velmora.Game;

/// <summary>All orders of the warehouse: three sources share one line.</summary>
internal sealed class OrderBook(OrderLine line, ManualOrders sales, ManagerOrders managerSales, WorkshopOrders deliveries)
{
    public OrderLine Line => line;

    public ManualOrders Sales => sales;

    public ManagerOrders ManagerSales => managerSales;

    public WorkshopOrders Deliveries => deliveries;

    /// <summary>In the order in which they have their turn.</summary>
    public OrderCycle[] Cycles { get; } = [managerSales, sales, deliveries];

    public void Tick()
    {
        line.Advance();
        foreach (var cycle in Cycles) cycle.Tick();
    }

    /// <summary>What has been delivered is lost. An order that has all its pieces can no longer be cancelled.</summary>
    public void Cancel(OrderCycle cycle)
    {
        if (cycle.Running is not { State: OrderState.Accepted } order) return;
        if (order != line.Current) order.CancelOrder();
        cycle.Finish();
    }

    public OrderCycle CycleOf(IOrder order) => Cycles.First(cycle => cycle.Owns(order));
}
