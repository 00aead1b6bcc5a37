using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Makes the offers to choose from: sales with one great deal among them, a VIP order, and one for building material.</summary>
internal sealed class SalesOrdersGenerator(
    WarehouseDataContainer data, CityEventType city, OrderDemand demand, SalePricing pricing, MaterialRewards materials)
{
    private const int NoSlot = -1;

    [Inject] private ISalesManagers _salesManagers = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private IVipClub _vipClub = null!;
    [Inject] private IVipClubLimits _vipLimits = null!;

    private bool _canGenerateVip;

    /// <summary>In the cities of events they always may come.</summary>
    public void SetCanGenerateVip(bool value) => _canGenerateVip = value;

    /// <param name="vip">One who is there already.</param>
    public IReadOnlyList<IOrder> GetSalesOrders(VipOrder? vip = null)
    {
        float[] dealChances = data.OrdersBasicGameData[0].GreatDealChancesData.ToArray();
        int vipSlot = vip is not null || RollVip() ? 0 : NoSlot;
        int materialSlot = _workshop.IsCompleted ? Chance.Shared.Range(vipSlot + 1, dealChances.Length) : NoSlot;
        if (materialSlot != NoSlot) dealChances[materialSlot] = 0;
        int dealSlot = vipSlot == NoSlot ? dealChances.RandomIndexFromProbabilities() : NoSlot;

        var orders = new IOrder[data.SaleOrdersCount];
        for (int slot = 0; slot < orders.Length; slot++)
        {
            var type = demand.GetProductType();
            int count = Enlarge(demand.GetProductCount(type));
            if (slot == vipSlot) orders[slot] = vip ?? new VipOrder(count, type, city);
            else if (slot == materialSlot) orders[slot] = materials.CreateOrder(count, type);
            else orders[slot] = pricing.CreateOrder(count, type, isGoodDeal: slot == dealSlot);
        }
        return orders;
    }

    private bool RollVip()
    {
        int percent = _vipClub.AdRestrictionsState ? _vipLimits.VipOfferPercent : data.OrdersBasicGameData[0].VipOrderData.VipOrderDropChance;
        return Chance.Shared.Value * 100 < percent && (_canGenerateVip || city != CityEventType.None);
    }

    private int Enlarge(int count)
    {
        var manager = _salesManagers.GetActiveSalesManagers.FirstOrDefault(static manager => manager.ManagerType == SaleManagerType.Product);
        return manager is null ? count : (int)((manager.Modifier / 100 + 1) * count);
    }
}
