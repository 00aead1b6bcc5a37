using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What a sale pays in money and in coins for managers, with everything that adds to it.</summary>
internal sealed class SalePricing(OrdersBasicGameData settings, CityEventType city, MarketPrice market)
{
    [Inject] private ISalesManagers _salesManagers = null!;
    [Inject] private IVipManagers _vipManagers = null!;
    [Inject] private IVipClub _vipClub = null!;
    [Inject] private IParkCityTradePosts _tradePosts = null!;
    [Inject] private IPlayerOfficeModifiers _office = null!;

    private double Bonus => (double)_vipClub.OrderRewardModifier
        * _tradePosts.GetTradePostEffectValue(ParkTradePostEffectType.Income, "SoftOrder")
        * _office.GetOfficeEffectByType(PlayerOfficeItemEffectType.IncomeOrders)
        * _vipManagers.GetVipMangerEffect1ByType(VipManagerType.OrderStorage)
        * _vipManagers.GetVipMangerEffect2ByType(VipManagerType.MedalOrderStorage)
        * _vipManagers.GetVipMangerEffect1ByType(VipManagerType.IncomeOrder)
        * ModifiersOf(SaleManagerType.Income).Aggregate(1d, static (all, one) => all * one);

    public SalesOrder CreateOrder(int count, ProductType type, bool isGoodDeal)
    {
        double money = market.Roll(count, type) * Bonus * (isGoodDeal ? settings.GreatDealChancesData.GreatDealMod : 1);
        int coins = CoinsFor(count, type);
        foreach (double modifier in ModifiersOf(SaleManagerType.Coins))
            coins = (int)Math.Round(modifier * coins * _vipClub.OrderRewardModifier, MidpointRounding.AwayFromZero);
        return new SalesOrder(count, type, money, coins, isGoodDeal);
    }

    private IEnumerable<double> ModifiersOf(SaleManagerType type) =>
        _salesManagers.GetActiveSalesManagers.Where(manager => manager.ManagerType == type).Select(static manager => manager.Modifier);

    private int CoinsFor(int count, ProductType type)
    {
        var coins = settings.OrderMangerPointsRewardData;
        var (middling, large) = SizesOf(type);
        bool inFactory = city == CityEventType.None;
        if (count >= large) return inFactory ? coins.ThirdIntervalReward : coins.EventThirdIntervalReward;
        if (count >= middling) return inFactory ? coins.SecondIntervalReward : coins.EventSecondIntervalReward;
        return inFactory ? coins.FirstIntervalReward : coins.EventFirstIntervalReward;
    }

    /// <summary>From how many pieces an order counts as middling, and as large.</summary>
    private static (int Middling, int Large) SizesOf(ProductType type) => type switch
    {
        ProductType.ProductType1 => (8, 10),
        ProductType.ProductType2 => (18, 30),
        ProductType.ProductType3 => (12, 30),
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
    };
}
