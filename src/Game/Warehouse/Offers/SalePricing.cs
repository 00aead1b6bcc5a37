using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What a sale pays in money and in coins for managers, with everything that adds to it.</summary>
internal sealed class SalePricing(
    OrdersBasicGameData settings, CityEventType city, MarketPrice market, ISalesManagers salesManagers, IVipManagers vipManagers, IVipClub vipClub,
    IParkCityTradePosts tradePosts, IPlayerOfficeModifiers office)
{
    private double Bonus => (double)vipClub.OrderRewardModifier
        * tradePosts.GetTradePostEffectValue(ParkTradePostEffectType.Income, "SoftOrder")
        * office.GetOfficeEffectByType(PlayerOfficeItemEffectType.IncomeOrders)
        * vipManagers.GetVipMangerEffect1ByType(VipManagerType.OrderStorage)
        * vipManagers.GetVipMangerEffect2ByType(VipManagerType.MedalOrderStorage)
        * vipManagers.GetVipMangerEffect1ByType(VipManagerType.IncomeOrder);

    public SalesOrder CreateOrder(int count, ProductType type, bool isGoodDeal, double least)
    {
        double money = Math.Max(market.Roll(count, type) * Bonus, least) * (isGoodDeal ? settings.GreatDealChancesData.GreatDealMod : 1);
        int coins = CoinsFor(count, type);
        foreach (var manager in salesManagers.GetActiveSalesManagers)
        {
            if (manager.ManagerType == SaleManagerType.Income) money *= manager.Modifier;
            if (manager.ManagerType == SaleManagerType.Coins)
                coins = Chance.Shared.Round(manager.Modifier * coins * vipClub.OrderRewardModifier);
        }
        return new SalesOrder(count, type, money, coins, isGoodDeal);
    }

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
