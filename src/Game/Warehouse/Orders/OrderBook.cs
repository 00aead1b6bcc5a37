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
        line.TryDequeueOrder();
        foreach (var cycle in Cycles) cycle.Tick();
    }

    /// <summary>What has been delivered is lost. An order that has all its pieces can no longer be cancelled.</summary>
    public void CancelCurrentOrder()
    {
        if (line.Current is { State: OrderState.Accepted } order) CycleOf(order).Finish();
    }

    public void CancelOrderInQueue(int index)
    {
        if (index >= line.Queue.Count) return;
        var order = line.Queue[index];
        order.CancelOrder();
        CycleOf(order).Finish();
    }

    public OrderCycle CycleOf(IOrder order) => Cycles.First(cycle => cycle.Owns(order));
}
