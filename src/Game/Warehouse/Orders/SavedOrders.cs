using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Writes the book of orders into a save, and reads it back. A record that makes no sense is logged and left out.</summary>
internal sealed class SavedOrders(OrderBook book, CityEventType city, int mostOffers)
{
    /// <param name="offerDeliveryAgain">The lesson about the workshop begins anew after a restart, and needs its order untaken.</param>
    public WarehouseControllerSnapshot GetSnapshot(WarehouseSnapshot[] stacks, bool offerDeliveryAgain)
    {
        var delivery = book.Deliveries.Order?.GetSnapshot();
        if (offerDeliveryAgain && delivery is not null) delivery.OrderState = OrderState.Created;
        IEnumerable<IOrder> line = book.Line.SetAside is { } delivered ? book.Line.Queue.Append(delivered) : book.Line.Queue;
        bool Stays(IOrder order) => !offerDeliveryAgain || order.Type != OrderType.Workshop;

        return new()
        {
            Snapshots = stacks,
            ManualOrderCooldownRemaining = book.Sales.Wait.Remaining,
            ManagerOrderCooldownRemaining = book.ManagerSales.Wait.Remaining,
            WorkshopOrderCooldownRemaining = book.Deliveries.Wait.Remaining,
            ManualOrdersAvailable = book.Sales.IsAvailable,
            WorkshopOrderAvailable = delivery is not null,
            SalesOrders = [.. book.Sales.Offers.Select(static offer => offer.GetSnapshot())],
            WorkshopOrder = delivery,
            ManagerOrder = book.ManagerSales.Running?.GetSnapshot(),
            CurrentOrder = book.Line.Current is { } current && Stays(current) ? current.GetSnapshot() : null,
            OrderQueue = [.. line.Where(Stays).Select(static order => order.GetSnapshot())],
        };
    }

    public void Restore(WarehouseControllerSnapshot saved)
    {
        book.Sales.RestoreWait(saved.ManualOrderCooldownRemaining);
        book.ManagerSales.RestoreWait(saved.ManagerOrderCooldownRemaining);
        book.Deliveries.RestoreWait(saved.WorkshopOrderCooldownRemaining);

        // The manager's order and the workshop's are saved twice: by themselves, which counts, and at their place in the line.
        var managerSale = Read(saved.ManagerOrder);
        var delivery = Read(saved.WorkshopOrder);
        IOrder?[] line = [Read(saved.CurrentOrder), .. (saved.OrderQueue ?? []).Select(Read)];
        foreach (var order in line)
            LineUp(order?.Type switch
            {
                OrderType.ManagerSale => managerSale ?? order,
                OrderType.Workshop => delivery ?? order,
                _ => order,
            });
        LineUp(managerSale);
        if (delivery is WorkshopOrder { State: OrderState.Created } offer) book.Deliveries.Offer = offer;
        else LineUp(delivery);

        if (saved.ManualOrdersAvailable) book.Sales.RestoreOffers([.. ReadOffers(saved.SalesOrders ?? []).Take(mostOffers)]);
    }

    private IEnumerable<IOrder> ReadOffers(OrderSnapshot?[] saved) =>
        saved.Select(Read).OfType<IOrder>().Where(static offer => offer.IsManual() && offer.State is OrderState.Created or OrderState.Cancelled);

    /// <summary>What is over stays out, and so does a second order from the same source.</summary>
    private void LineUp(IOrder? order)
    {
        if (order is null || order.State > OrderState.Completed || book.CycleOf(order).Running is not null) return;
        order.State = order.CollectedProduct >= order.ProductCount ? OrderState.Completed : OrderState.Accepted;
        book.Line.AddOrderToQueue(order);
    }

    private IOrder? Read(OrderSnapshot? saved)
    {
        if (saved is null) return null;
        if (MakesSense(saved)) return BaseOrder.CreateOrderFormSnapshot(saved, city);
        Journal.Warning($"A saved order makes no sense and is dropped: {saved.OrderType}, {saved.OrderState}, "
            + $"{saved.CollectedProduct} of {saved.ProductCount} {saved.ProductType}.");
        return null;
    }

    private static bool MakesSense(OrderSnapshot saved)
    {
        bool isKnownKind = saved.OrderType switch
        {
            OrderType.ManualSale => saved.ManagerPointReward >= 0,
            OrderType.ManualSaleForMaterial => (ProductType)saved.ManagerPointReward is ProductType.BuildMaterial1 or ProductType.BuildMaterial2,
            OrderType.ManualSaleVip or OrderType.ManagerSale or OrderType.Workshop => true,
            _ => false,
        };
        bool canBeFilled = WarehouseStock.Holds(saved.ProductType) && saved.ProductCount > 0 && saved.CollectedProduct >= 0;
        return isKnownKind && canBeFilled && Enum.IsDefined(saved.OrderState) && double.IsFinite(saved.Reward) && saved.Reward >= 0;
    }
}
