namespace Velmora.Game;

/// <summary>What all orders of the warehouse have in common. It checks nothing: the book of orders decides what may happen to it.</summary>
public abstract class BaseOrder(int productCount, ProductType productType) : IOrder
{
    public OrderState State { get; set; }

    public abstract OrderType Type { get; }

    public ProductType ProductType => productType;

    public int ProductCount { get; private protected set; } = productCount;

    public int CollectedProduct { get; private set; }

    protected double DeliveredShare => CollectedProduct / (double)ProductCount;

    /// <param name="city">Whose lootbox a VIP order pays; that is not saved.</param>
    /// <exception cref="ArgumentOutOfRangeException">The warehouse has no orders of that kind.</exception>
    public static BaseOrder CreateOrderFormSnapshot(OrderSnapshot saved, CityEventType city)
    {
        BaseOrder order = saved.OrderType switch
        {
            OrderType.ManualSale => new SalesOrder(saved.ProductCount, saved.ProductType, saved.Reward, saved.ManagerPointReward, saved.IsGoodDeal),
            OrderType.ManualSaleVip => new VipOrder(saved.ProductCount, saved.ProductType, city),
            OrderType.ManualSaleForMaterial =>
                new WorkshopMaterialOrder(saved.ProductCount, saved.ProductType, saved.Reward, (ProductType)saved.ManagerPointReward),
            OrderType.ManagerSale => new ManagerOrder(saved.ProductCount, saved.ProductType, saved.Reward),
            OrderType.Workshop => new WorkshopOrder(saved.ProductCount, saved.ProductType),
            _ => throw new ArgumentOutOfRangeException(nameof(saved), saved.OrderType, "The warehouse has no orders of this kind."),
        };
        order.State = saved.OrderState;
        order.CollectedProduct = saved.CollectedProduct;
        return order;
    }

    public void CollectItem()
    {
        CollectedProduct++;
        if (CollectedProduct >= ProductCount) State = OrderState.Completed;
    }

    /// <summary>The client takes what has been delivered, and pays for that much.</summary>
    public virtual void Settle()
    {
        ProductCount = CollectedProduct;
        State = OrderState.Completed;
    }

    public void CancelOrder() => State = OrderState.Cancelled;

    public virtual OrderSnapshot GetSnapshot() => new()
    {
        OrderType = Type,
        OrderState = State,
        ProductType = ProductType,
        ProductCount = ProductCount,
        CollectedProduct = CollectedProduct,
    };

    public virtual string GetRewardString(bool withoutDescription) => "";

    public virtual string GetRewardStringForNewOrdersBlock() => "";
}
