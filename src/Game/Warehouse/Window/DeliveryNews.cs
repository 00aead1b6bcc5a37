namespace Velmora.Game;

/// <summary>What a workshop that lacks goods says of the delivery that will bring them.</summary>
internal static class DeliveryNews
{
    private static readonly Phrase Queued = "status.order1.workshop.SnO", OnTheRoad = "road.SnO";
    private static readonly Phrase WaitsForGoods = "autoorder.stage2.SnO", NothingToSpare = "status.order4.workshop.SnO";

    /// <param name="lacksGoods">The order waits for goods that are still to be made.</param>
    public static Phrase Of(OrderBook book, WarehouseStock stock, Predicate<IOrder> lacksGoods) => book.Deliveries switch
    {
        { Running: { } order } when order != book.Line.Current => Queued,
        { Running: { } order } => lacksGoods(order) ? WaitsForGoods : OnTheRoad,
        _ when stock.IsEmpty => WaitsForGoods,
        { Offer: { } offer } => Phrase.Plain("{0}  {1}", Phrase.Of("workshop.SnO"), GoodsOf(offer)),
        { Wait.IsRunning: true } => "desc.timer.order.workshop.SnO",
        _ => NothingToSpare,
    };

    private static string GoodsOf(WorkshopOrder order) => Money.Of(OrderLooks.IconOf(order.ProductType), $"×{order.ProductCount}");
}
