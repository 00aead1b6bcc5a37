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

    /// <param name="least">Of the money.</param>
    public SalesOrder CreateOrder(int count, ProductType type, bool isGoodDeal, double least = 0)
    {
        double money = Math.Max(market.Roll(count, type) * Bonus * Extra(isGoodDeal), least);
        int coins = CoinsFor(count, type);
        foreach (double modifier in ModifiersOf(SaleManagerType.Coins)) coins = Chance.Shared.Round(modifier * coins * _vipClub.OrderRewardModifier);
        return new SalesOrder(count, type, money, coins, isGoodDeal);
    }

    /// <summary>What goods would fetch now without any luck or markup.</summary>
    public double WorthOf(int count, ProductType type, bool isGoodDeal = false) => market.Worth(count, type) * Bonus * Extra(isGoodDeal);

    /// <summary>What a client pays at most who does not pay extra.</summary>
    public double MostOf(int count, ProductType type) => market.Most(count, type) * Bonus;

    private double Extra(bool isGoodDeal) => isGoodDeal ? settings.GreatDealChancesData.GreatDealMod : 1;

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
