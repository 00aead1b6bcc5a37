namespace Velmora.Game;

/// <summary>Hands what a loader brings to the current order.</summary>
internal sealed class OrderDelivery(OrderLine line, OrderRewards rewards, WarehouseView place)
{
    [Inject] private IWorkshop _workshop = null!;

    /// <summary>Without a current order nothing happens, and the loader is not called back.</summary>
    public void SubmitProduct(
        IReadOnlyList<FinishedProduct> products, IFinishedProductLoaderView loader, Action<FinishedProduct>? onEach, Action? onCompleted)
    {
        if (line.Current is not { } order) return;
        FinishedProduct[] load = [.. products.Where(piece => IsWanted(piece, order))];
        place.Run(Handover.ToOrder.Move(load.Length, order.ProductType, i => TryDeliver(load[i]), onCompleted));

        // The order may be cancelled, or filled by another loader, while this one unloads.
        bool TryDeliver(FinishedProduct piece)
        {
            if (line.Current != order || order.Missing() < 1 || !loader.Products.Contains(piece)) return false;
            loader.TakeProduct(piece);
            onEach?.Invoke(piece);
            Collect(order);
            return true;
        }
    }

    /// <summary>Without a loader.</summary>
    /// <param name="most">How many pieces there are.</param>
    /// <returns>How many the order has got.</returns>
    public int DeliverAtOnce(IOrder? order, ProductType type, int most)
    {
        if (order is not { State: OrderState.Accepted } || order.ProductType != type) return 0;
        int count = Math.Min(order.Missing(), most);
        for (int i = 0; i < count; i++) Collect(order);
        return count;
    }

    private static bool IsWanted(FinishedProduct piece, IOrder order)
    {
        if (piece.ProductType == order.ProductType) return true;
        Log.EmptyTraceLog($"WAREHOUSE CONTROLLER SUBMITTING PRODUCT TYPE MISMATCH: ITEM IS {piece.ProductType}, ORDER IS {order.ProductType}");
        return false;
    }

    private void Collect(IOrder order)
    {
        order.CollectItem();
        if (order.State == OrderState.Completed) rewards.CountCompleted(order);
        if (order.Type == OrderType.Workshop) _workshop.CollectMaterials(order.ProductType, 1);
        else rewards.CountSoldPiece();
    }
}
