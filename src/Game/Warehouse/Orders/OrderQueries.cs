namespace Velmora.Game;

/// <summary>What several features ask about an order.</summary>
public static class OrderQueries
{
    /// <summary>The player has chosen it, and claims its reward by hand.</summary>
    public static bool IsManual(this IOrder order) =>
        order.Type is OrderType.ManualSale or OrderType.ManualSaleVip or OrderType.ManualSaleForMaterial;

    /// <summary>The fleet that brings it what it wants.</summary>
    public static TransportType Loaders(this IOrder order) =>
        order.Type == OrderType.Workshop ? TransportType.WarehouseToWorkshopTransport : TransportType.WarehouseToExitTransport;

    /// <summary>It has all its pieces, and the player its reward still to come.</summary>
    public static bool IsClaimable(this IOrder order) => order.State == OrderState.Completed && order.IsManual();

    /// <summary>Pieces that it still waits for; none unless it is being filled.</summary>
    public static int Missing(this IOrder order) => order.State == OrderState.Accepted ? order.ProductCount - order.CollectedProduct : 0;
}
