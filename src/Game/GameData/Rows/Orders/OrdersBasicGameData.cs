namespace Velmora.Game;

/// <summary>The settings of the warehouse's orders: one row, and each group of settings is a line of its sheet.</summary>
public sealed class OrdersBasicGameData : IGDDDataTypeString
{
    [SheetGroup("TimeOrders")] public readonly OrderTimers OrderTimersData = new();
    [SheetGroup("ClassicOrderPercent")] public readonly ClassicOrderProbabilities OrderProbabilitiesData = new();
    [SheetGroup("ManagersCoins")] public readonly OrderMangerCoinsReward OrderMangerPointsRewardData = new();
    [SheetGroup("PriceMarkupStorage")] public readonly StoredProductPriceMarkup StoredProductPriceMarkupData = new();
    [SheetGroup("PriceMarkupOrder")] public readonly OrderedProductPriceMarkup OrderedProductPriceMarkupData = new();
    [SheetGroup("GreatDeal")] public readonly GreatDealChances GreatDealChancesData = new();
    [SheetGroup("VIPorder")] public readonly VipOrder VipOrderData = new();
    [SheetGroup("MaterialOrder")] public readonly BuildMaterialChances BuildMaterialChancesData = new();

    public static IReadOnlyDictionary<string, Type> RowTypes { get; } = SheetGroupAttribute.RowTypesOf(typeof(OrdersBasicGameData));

    public string ID => "OrdersBasic";

    /// <summary>Seconds between orders, and until an advert may bring new ones again: longer with every advert watched.</summary>
    public sealed class OrderTimers
    {
        public int NewOrderCooldown, BaseCd, ExtraCd, MaxCounter;
    }

    /// <summary>What an order asks for once the second or third product exists, in percent.</summary>
    public sealed class ClassicOrderProbabilities
    {
        public float Product2ChanceWithLine2Built, Product1ChanceWithLine2Built, Product3ChanceWithLine3Built, Product2ChanceWithLine3Built;
    }

    /// <summary>Manager coins for small, middle and large orders, and what coins are sold for.</summary>
    public sealed class OrderMangerCoinsReward
    {
        public int FirstIntervalReward, SecondIntervalReward, ThirdIntervalReward;
        public float ManagerCoinsMod;
        public int EventFirstIntervalReward, EventSecondIntervalReward, EventThirdIntervalReward;
        public float EventManagerCoinsMod;
    }

    /// <summary>What a stored product is worth, as a share of its income; at least so many seconds' income of the factory.</summary>
    public sealed class StoredProductPriceMarkup
    {
        public float Type1, Type2, Type3, LeastSeconds1, LeastSeconds2, LeastSeconds3;

        /// <exception cref="NotImplementedException">Only finished products have a price.</exception>
        public float PriceMarkup(ProductType type) => type switch
        {
            ProductType.ProductType1 => Type1,
            ProductType.ProductType2 => Type2,
            ProductType.ProductType3 => Type3,
            _ => throw new NotImplementedException(type.ToString()),
        };

        public float LeastSeconds(ProductType type) => type switch
        {
            ProductType.ProductType1 => LeastSeconds1,
            ProductType.ProductType2 => LeastSeconds2,
            _ => LeastSeconds3,
        };
    }

    /// <summary>What an order pays on top of the products' worth, in percent.</summary>
    public sealed class OrderedProductPriceMarkup
    {
        public float OrderPriceMarkup;
    }

    /// <summary>How often each place in the list of orders holds a great deal, in percent, and what it pays.</summary>
    public sealed class GreatDealChances
    {
        public float Slot1Chance, Slot2Chance, Slot3Chance, GreatDealMod;

        public float[] ToArray() => [Slot1Chance, Slot2Chance, Slot3Chance];
    }

    /// <summary>How often a VIP order comes, in percent.</summary>
    public sealed class VipOrder
    {
        public int VipOrderDropChance;
    }

    /// <summary>Which building material an order pays with.</summary>
    public sealed class BuildMaterialChances
    {
        public float Product1Chance, Product2Chance;
        public float BuildMat1BaseWeight, BuildMat1ProbabilityMod, BuildMat1MinProbability, BuildMat1MaxProbability;
        public float BuildMat1MaxCounter, BuildMat2MaxCounter;
    }
}
