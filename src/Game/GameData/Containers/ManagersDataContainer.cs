/*
 * Holds a separate table for each kind of manager, and one of tiers that GetTierData searches by
 * the manager's id. The kinds have different row types, so a caller must know the kind to choose
 * the table.
 */
namespace Velmora.Game;

/// <summary>The data of managers.</summary>
public sealed class ManagersDataContainer : IPartialGameDataContainer
{
    public readonly StringKeyArray<ABTestData> ABDatas = new([]);
    public readonly StringKeyArray<ManufacturerManagerData> ManufacturerManagersData = new([]);
    public readonly StringKeyArray<WorkshopManagerData> WorkshopManagersData = new([]);
    public readonly StringKeyArray<TransportationManagerData> TransportationManagersData = new([]);
    public readonly StringKeyArray<StorageManagerData> StorageManagersData = new([]);
    public readonly StringKeyArray<SalesManagerData> SalesManagersData = new([]);
    public readonly StringKeyArray<ParkManagerData> ParkManagersData = new([]);
    public readonly StringKeyArray<VipManagerData> VipManagersData = new([]);
    public readonly StringKeyArray<ManagerTierData> ManagersTierData = new([]);
    public readonly OrdersBasicGameData[] OrdersBasicGameData = [];

    /// <summary>
    /// Throws when OrdersBasicGameData is empty, whereas GetTierData answers a missing id with
    /// null.
    /// </summary>
    public OrdersBasicGameData.OrderMangerCoinsReward ManagersCoins => OrdersBasicGameData[0].OrderMangerPointsRewardData;

    /// <summary>
    /// Asked anew at each read, by the key 0.8.6 and column A2 together.
    /// </summary>
    public bool IsEventManagersInsufficientCardsBuyable => ABDatas.IsOn("0.8.6", static row => row.A2);

    /// <summary>Null for a manager who runs no machine.</summary>
    public ManagerTierData? GetTierData(string managerId) => ManagersTierData.TryGetValue(managerId);
}
