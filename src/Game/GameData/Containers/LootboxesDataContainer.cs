/*
 * Keeps the tables of boxes and their contents, together with the office's boxes and modules,
 * beside two arrays of settings. ManagersCoins and DynamicWeightsData are shortcuts into the first
 * rows of these arrays.
 */
namespace Velmora.Game;

/// <summary>The data of boxes of rewards.</summary>
public sealed class LootboxesDataContainer : IPartialGameDataContainer
{
    public readonly BasicGameData[] BasicGameData = [];
    public readonly StringKeyArray<LootboxData> Lootboxes = new([]);
    public readonly StringKeyArray<LootboxContentsData> LootboxContents = new([]);
    public readonly StringKeyArray<PlayerOfficeLootboxData> OfficeLootboxes = new([]);
    public readonly StringKeyArray<PlayerOfficeModuleData> OfficeModules = new([]);
    public readonly OrdersBasicGameData[] OrdersBasicGameData = [];
    public readonly StringKeyArray<ABTestData> ABDatas = new([]);

    /// <summary>
    /// ManagersDataContainer has the same shortcut over an array of its own, so each container
    /// needs its own first row.
    /// </summary>
    public OrdersBasicGameData.OrderMangerCoinsReward ManagersCoins => OrdersBasicGameData[0].OrderMangerPointsRewardData;

    public BasicGameData.DynamicWeights DynamicWeightsData => BasicGameData[0].DynamicWeightsData;

    public bool IsAccumulatedIncomeModForSoftInTest => ABDatas.IsOn("0.8.3", static row => row.A3);
}
