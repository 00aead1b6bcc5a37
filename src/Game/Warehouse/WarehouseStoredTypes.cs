/*
 * Lists the stored form of products, stacks and orders: each type gets the name it has in files
 * and, unless it is an enum, the names of its stored members.
 */
using Velmora.Records;

namespace Velmora.Game;

/// <summary>How products, stacks and orders lie in files.</summary>
internal static class WarehouseStoredTypes
{
    /// <summary>
    /// Member names are separated by spaces or line breaks and have to match the classes, so a
    /// member that is renamed or added needs its entry here too. Snapshots and ID are inherited
    /// from the base snapshots.
    /// </summary>
    public static readonly StoredType[] All =
    [
        StoredType.Of<ProductType>("Controllers.ProductType"),
        StoredType.Of<OrderType>("Controllers.OrderType"),
        StoredType.Of<OrderState>("Controllers.OrderState"),
        StoredType.Of<FinishedProduct>("Controllers.FinishedProduct",
            "ProductType ManufactureId CreatedAtLevel CreatedAtOptimizationLevel _colorArray ID"),
        StoredType.Of<WarehouseControllerSnapshot>("Data.Snapshots.WarehouseControllerSnapshot", """
            ManagerOrderCooldownRemaining ManualOrderCooldownRemaining WorkshopOrderCooldownRemaining
            ManualOrdersAvailable WorkshopOrderAvailable SalesOrders WorkshopOrder ManagerOrder OrderQueue CurrentOrder
            Snapshots
            """),
        StoredType.Of<WarehouseSnapshot>("Data.Snapshots.WarehouseSnapshot", "StackContent ID"),
        StoredType.Of<OrderSnapshot>("Data.Snapshots.OrderSnapshot",
            "OrderType OrderState ProductType ProductCount Reward CollectedProduct ManagerPointReward IsGoodDeal"),
    ];
}
