namespace Velmora.Game;

/// <summary>The data of warehouse and orders.</summary>
public sealed class WarehouseDataContainer : IPartialGameDataContainer
{
    public readonly BasicGameData[] BasicGameData = [];
    public readonly OrdersBasicGameData[] OrdersBasicGameData = [];
    public readonly OrderDelaySkipHardPriceData[] OrderDelaySkipData = [];
    public readonly StringKeyArray<StorageBasicData> Storages = new([]);
    public readonly StringKeyArray<OrderProductData> OrderProductData = new([]);
    public readonly StringKeyArray<OrderProductPriceModifierData> OrderProductPriceMods = new([]);
    public readonly StringKeyArray<WorkshopMaterialData> WorkshopMaterialsCount = new([]);
    public readonly StringKeyArray<WorkshopMaterialDataNew> WorkshopMaterialsCountNew = new([]);
    public readonly StringKeyArray<ABTestData> ABData = new([]);
    public readonly StringKeyArray<BoosterData> RewardedDetails = new([]);

    public string StorageId => "BasicStorage";

    /// <summary>How likely each size of order is, here and in all lists like it.</summary>
    public Dictionary<float, OrderSize> DropChance { get; } = new() { [46.6f] = OrderSize.Big, [33] = OrderSize.Medium, [23.4f] = OrderSize.Little };

    /// <summary>How likely each kind of product is, counted from 0.</summary>
    public Dictionary<float, int> DropChanceProductsTypes { get; } = new() { [56.6f] = 0, [43.4f] = 1 };

    public Dictionary<OrderSize, int> BerryCoinsByOrderSize { get; } = new()
        { [OrderSize.Big] = 12, [OrderSize.Medium] = 9, [OrderSize.Little] = 6 };

    public float VIPDropRate => 5;

    public Dictionary<float, OrderSize> VipDropChance { get; } = new() { [66] = OrderSize.Big, [33] = OrderSize.Medium, [1] = OrderSize.Little };

    public Dictionary<float, OrderSize> GoodDealDropChance { get; } = new()
        { [97] = OrderSize.Big, [3] = OrderSize.Medium, [1.5f] = OrderSize.Little };

    public Dictionary<OrderSize, (int, int)> MaterialsByOrderSize { get; } = new()
        { [OrderSize.Big] = (8, 9), [OrderSize.Medium] = (5, 6), [OrderSize.Little] = (3, 4) };

    public int SaleOrdersCount => 3;

    public float ManagerItemInOrderPercent => 10;

    public BoosterData SuddenSaleReward => RewardedDetails["SuddenSaleBoost"];

    public bool IsWorkshopOrderDynamicWeightsInTest => ABData.IsOn("0.7.3", static row => row.A2);

    public bool IsWorkshopBoostersActiveInTest => ABData.IsOn("0.8.2", static row => row.A1);

    public bool IsWorkshopOrderNewCalculationInTest => ABData.IsOn("0.8.7", static row => row.A3);
}

/// <summary>The sizes of orders.</summary>
public enum OrderSize
{
    Little = 24,
    Medium = 25,
    Big = 50,
}
