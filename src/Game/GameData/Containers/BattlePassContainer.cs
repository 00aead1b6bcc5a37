/*
 * Keeps the pass's rewards, tasks, offers and boxes in tables with string keys, beside a plain
 * array of settings. Its two properties are shortcuts into the first row of that array.
 */
namespace Velmora.Game;

/// <summary>The data of the season's pass.</summary>
public sealed class BattlePassContainer : IPartialGameDataContainer
{
    public readonly BasicGameData[] BasicGameData = [];
    public readonly StringKeyArray<BattlePassRewardsData> BattlePassRewards = new([]);
    public readonly StringKeyArray<BattlePassTasksData> BattlePassTasks = new([]);
    public readonly StringKeyArray<SpecialOfferData> SpecialOffers = new([]);
    public readonly StringKeyArray<LootboxData> Lootboxes = new([]);
    public readonly StringKeyArray<PlayerOfficeLootboxData> OfficeLootboxes = new([]);
    public readonly StringKeyArray<ShopOfferData> Offers = new([]);
    public readonly StringKeyArray<ABTestData> ABDatas = new([]);

    /// <summary>
    /// Reads row 0 at each call, so the array must not be empty by then.
    /// </summary>
    public BasicGameData.BattlePass BattlePassData => BasicGameData[0].BattlePassData;

    public BasicGameData.BattlePassBigAction BattlePassBigActionData => BasicGameData[0].BattlePassBigActionData;
}
