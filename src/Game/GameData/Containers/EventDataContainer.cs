/*
 * Gathers the tables that event cities draw on, from surroundings and rewards to offers and boxes.
 * Its two switches ask one test table under different keys and columns.
 */
namespace Velmora.Game;

/// <summary>The data of event cities.</summary>
public sealed class EventDataContainer : IPartialGameDataContainer
{
    public readonly StringKeyArray<EnvironmentData> EnvironmentData = new([]);
    public readonly StringKeyArray<EventsRewardData> EventRewards = new([]);
    public readonly StringKeyArray<EventLeaderboardRewards> EventLeaderboardRewardsData = new([]);
    public readonly StringKeyArray<DiceGameRewardsData> EventDiceGameRewardsData = new([]);
    public readonly StringKeyArray<SpecialOfferData> SpecialOffers = new([]);
    public readonly StringKeyArray<LootboxData> Lootboxes = new([]);
    public readonly StringKeyArray<ABTestData> ABDatas = new([]);
    public readonly EventGameDataCommon[] EventsBasic = [];

    /// <summary>
    /// LeaderboardDataContainer asks its own table for the same key and column, so a change here
    /// belongs there too.
    /// </summary>
    public bool IsAdDependentCohortActiveInTest => ABDatas.IsOn("0.7.2", static row => row.A2);

    public bool IsLegendaryOfferInTest => ABDatas.IsOn("0.8.6", static row => row.A3);
}
