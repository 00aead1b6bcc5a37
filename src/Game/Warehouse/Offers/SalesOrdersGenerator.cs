using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Makes the offers that the player chooses from: sales with one great deal among them, a VIP order, an order for building material.</summary>
internal sealed class SalesOrdersGenerator(
    WarehouseDataContainer data, CityEventType city, OrderDemand demand, SalePricing pricing, MaterialRewards materials)
{
    private const int NoSlot = -1;

    /// <summary>A sale that pays less than this share of what its goods are worth by now is out of date.</summary>
    private const double LeastShareOfWorth = .5;

    [Inject] private ISalesManagers _salesManagers = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private IVipClub _vipClub = null!;
    [Inject] private IVipClubLimits _vipLimits = null!;

    private bool _canGenerateVip;

    private double Enlargement =>
        1 + (_salesManagers.GetActiveSalesManagers.FirstOrDefault(static one => one.ManagerType == SaleManagerType.Product)?.Modifier ?? 0) / 100;

    /// <summary>In the cities of events they always may come.</summary>
    public void SetCanGenerateVip(bool value) => _canGenerateVip = value;

    /// <param name="least">What each sale pays at least.</param>
    public IReadOnlyList<IOrder> GetSalesOrders(double least = 0)
    {
        float[] dealChances = data.OrdersBasicGameData[0].GreatDealChancesData.ToArray();
        int vipSlot = RollVip() ? 0 : NoSlot;
        int materialSlot = _workshop.IsCompleted ? Chance.Shared.Range(vipSlot + 1, dealChances.Length) : NoSlot;
        if (materialSlot != NoSlot) dealChances[materialSlot] = 0;
        int dealSlot = vipSlot == NoSlot ? dealChances.RandomIndexFromProbabilities() : NoSlot;

        var orders = new IOrder[data.SaleOrdersCount];
        for (int slot = 0; slot < orders.Length; slot++)
        {
            if (slot == vipSlot) orders[slot] = Ask((count, type) => new VipOrder(count, type, city));
            else if (slot == materialSlot) orders[slot] = Ask(materials.CreateOrder);
            else orders[slot] = CreateSale(isGoodDeal: slot == dealSlot, least);
        }
        return orders;
    }

    /// <summary>Offers pay what goods were worth when they were made. Sales that have fallen far behind give way to new ones; without any it is the same list.</summary>
    public IReadOnlyList<IOrder> Renew(IReadOnlyList<IOrder> offers)
    {
        IOrder[] renewed = [.. offers.Select(offer => offer is SalesOrder sale && IsOutdated(sale) ? CreateSale(sale.IsGoodDeal, least: 0) : offer)];
        return renewed.SequenceEqual(offers) ? offers : renewed;
    }

    private bool IsOutdated(SalesOrder sale) => sale.Reward < LeastShareOfWorth * pricing.WorthOf(sale);

    private SalesOrder CreateSale(bool isGoodDeal, double least) => Ask((count, type) => pricing.CreateOrder(count, type, isGoodDeal, least));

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
