namespace Velmora.Game;

/// <summary>What is saved of the warehouse: its stacks and its orders. Waits are seconds to go; -1 when none runs.</summary>
public sealed class WarehouseControllerSnapshot : BaseSnapshots<WarehouseSnapshot, int>
{
    public float ManagerOrderCooldownRemaining, ManualOrderCooldownRemaining, WorkshopOrderCooldownRemaining;
    public bool ManualOrdersAvailable, WorkshopOrderAvailable;
    public OrderSnapshot?[]? SalesOrders;
    public OrderSnapshot? WorkshopOrder, ManagerOrder;

    /// <summary>Accepted and waiting for their delivery.</summary>
    public OrderSnapshot?[]? OrderQueue;

    /// <summary>Being delivered.</summary>
    public OrderSnapshot? CurrentOrder;
}

/// <summary>One stack of the warehouse.</summary>
public sealed class WarehouseSnapshot : BaseSnapshot<int>
{
    public FinishedProduct[]? StackContent;
}

/// <summary>One order of the warehouse.</summary>
public sealed class OrderSnapshot
{
    public OrderType OrderType;
    public OrderState OrderState;
    public ProductType ProductType;
    public int ProductCount;

    /// <summary>Soft currency.</summary>
    public double Reward;
    public int CollectedProduct;
    public int ManagerPointReward;
    public bool IsGoodDeal;
}
