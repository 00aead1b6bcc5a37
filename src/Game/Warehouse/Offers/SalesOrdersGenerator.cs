using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Makes the offers to choose from: sales with one great deal among them, a VIP order, and one for building material.</summary>
internal sealed class SalesOrdersGenerator(
    WarehouseDataContainer data, CityEventType city, WarehouseStock stock, OrderDemand demand, SalePricing pricing, MaterialRewards materials)
{
    private const int NoSlot = -1;

    [Inject] private ISalesManagers _salesManagers = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private IVipClub _vipClub = null!;
    [Inject] private IVipClubLimits _vipLimits = null!;

    private bool _canGenerateVip;

    private double Enlargement =>
        1 + (_salesManagers.GetActiveSalesManagers.FirstOrDefault(static one => one.ManagerType == SaleManagerType.Product)?.Modifier ?? 0) / 100;

    /// <summary>In the cities of events they always may come.</summary>
    public void SetCanGenerateVip(bool value) => _canGenerateVip = value;

    public IReadOnlyList<IOrder> GetSalesOrders()
    {
        float[] dealChances = data.OrdersBasicGameData[0].GreatDealChancesData.ToArray();
        int vipSlot = RollVip() ? 0 : NoSlot;
        int materialSlot = _workshop.IsCompleted ? Chance.Shared.Range(vipSlot + 1, dealChances.Length) : NoSlot;
        if (materialSlot != NoSlot) dealChances[materialSlot] = 0;
        int dealSlot = vipSlot == NoSlot ? dealChances.RandomIndexFromProbabilities() : NoSlot;

        var orders = new IOrder[data.SaleOrdersCount];
        for (int slot = 0; slot < orders.Length; slot++)
        {
            if (slot == vipSlot) orders[slot] = CreateVipOrder();
            else if (slot == materialSlot) orders[slot] = Ask(materials.CreateOrder);
            else orders[slot] = CreateSale(isGoodDeal: slot == dealSlot);
        }
        return MakeRoom(orders);
    }

    /// <summary>
    /// Offers pay what goods were worth when they were made, and ask for what was there then. Sales that have fallen behind give way to new ones;
    /// without any it is the same list.
    /// </summary>
    public IReadOnlyList<IOrder> Renew(IReadOnlyList<IOrder> offers) =>
        MakeRoom(Change(offers, offer => offer is SalesOrder sale ? Renew(sale) : offer));

    /// <summary>Some offers give way to others of their sort; without any it is the same list.</summary>
    public IReadOnlyList<IOrder> Replace(IReadOnlyList<IOrder> offers, Predicate<IOrder> givesWay) =>
        Change(offers, offer => givesWay(offer) ? SuccessorOf(offer) : offer);

    private static IReadOnlyList<IOrder> Change(IReadOnlyList<IOrder> offers, Func<IOrder, IOrder> successorOf)
    {
        IOrder[] changed = [.. offers.Select(successorOf)];
        return changed.SequenceEqual(offers) ? offers : changed;
    }

    /// <summary>Who came while little lay there takes more of it by now, and pays no less than he has said.</summary>
    private SalesOrder Renew(SalesOrder sale) =>
        LeavesMuch(sale) ? CreateLargeSale(sale.ProductType, sale.IsGoodDeal, least: sale.Reward)
        : IsOutdated(sale) ? CreateSale(sale.IsGoodDeal)
        : sale;

    /// <summary>It takes less than half of all that lies there of its kind, and pays less than that half would bring.</summary>
    private bool LeavesMuch(SalesOrder sale) =>
        demand.HalfOf(sale.ProductType) is var half && sale.ProductCount < half
        && sale.Reward < pricing.WorthOf(half, sale.ProductType, sale.IsGoodDeal);

    /// <summary>It pays less than its goods are worth by now; or somebody could pay more who does not pay extra.</summary>
    private bool IsOutdated(SalesOrder sale) =>
        sale.Reward < pricing.WorthOf(sale.ProductCount, sale.ProductType)
        || (sale.IsGoodDeal && sale.Reward < pricing.MostOf(sale.ProductCount, sale.ProductType));

    /// <summary>While the warehouse is nearly full, somebody wants what fills it: the last customer who pays no extra gives way to him.</summary>
    private IReadOnlyList<IOrder> MakeRoom(IReadOnlyList<IOrder> offers)
    {
        if (stock.Clog is not { } clog || offers.Any(offer => offer.ProductType == clog)) return offers;
        var givesWay = offers.LastOrDefault(static offer => offer is SalesOrder { IsGoodDeal: false, State: OrderState.Created });
        return Change(offers, offer => offer == givesWay ? CreateLargeSale(clog, isGoodDeal: false) : offer);
    }

    private IOrder SuccessorOf(IOrder offer) => offer switch
    {
        SalesOrder sale => CreateSale(sale.IsGoodDeal),
        VipOrder => CreateVipOrder(),
        _ => Ask(materials.CreateOrder),
    };

    /// <summary>Of at least half of what lies there of a kind.</summary>
    private SalesOrder CreateLargeSale(ProductType type, bool isGoodDeal, double least = 0) =>
        pricing.CreateOrder(Math.Max(demand.GetProductCount(type, Enlargement), demand.HalfOf(type)), type, isGoodDeal, least);

    private VipOrder CreateVipOrder() => Ask((count, type) => new VipOrder(count, type, city));

    private SalesOrder CreateSale(bool isGoodDeal) => Ask((count, type) => pricing.CreateOrder(count, type, isGoodDeal));

    /// <summary>Some client asks for something.</summary>
    private T Ask<T>(Func<int, ProductType, T> createOrder)
    {
        var type = demand.GetProductType();
        return createOrder(demand.GetProductCount(type, Enlargement), type);
    }

    private bool RollVip()
    {
        int percent = _vipClub.AdRestrictionsState ? _vipLimits.VipOfferPercent : data.OrdersBasicGameData[0].VipOrderData.VipOrderDropChance;
        return Chance.Shared.Value * 100 < percent && (_canGenerateVip || city != CityEventType.None);
    }
}
