/*
 * Collects the rewards, bots and settings of rankings and picks those that belong to one city.
 * EventOf, GetModsData and BotsTableOf all go through Of, which returns the three parts as one
 * tuple, so the choice by city is made in a single place. The test switches stand apart from this
 * and do not depend on the city.
 */
namespace Velmora.Game;

/// <summary>The data of rankings.</summary>
public sealed class LeaderboardDataContainer : IPartialGameDataContainer
{
    public readonly StringKeyArray<EventsRewardData> EventRewards = new([]);
    public readonly StringKeyArray<LootboxData> Lootboxes = new([]);
    public readonly StringKeyArray<PlayerOfficeLootboxData> OfficeLootboxes = new([]);
    public readonly StringKeyArray<NewBotsMods> NewBotsMods = new([]);
    public readonly StringKeyArray<NewBotsMods_Old> OldBotsMods = new([]);
    public readonly StringKeyArray<ModBotsStage1> ModBotsStage1 = new([]);
    public readonly StringKeyArray<ModBotsStage2> ModBotsStage2 = new([]);
    public readonly StringKeyArray<ModBotsStage3> ModBotsStage3 = new([]);
    public readonly StringKeyArray<ModBotsStage4> ModBotsStage4 = new([]);
    public readonly StringKeyArray<LeaderboardRankRangesData> RankRanges = new([]);
    /// <summary>
    /// Each city's bots have their own row type. Of hands these arrays out as LeaderboardBotsData[]
    /// by array covariance, so storing a row of another city's type in one throws.
    /// </summary>
    public readonly SpaceLeaderboardBotsData[] SpaceLeaderboardBotsDatas = [];
    public readonly SkyLeaderboardBotsData[] SkyLeaderboardBotsDatas = [];
    public readonly AsiaLeaderboardBotsData[] AsiaLeaderboardBotsDatas = [];
    public readonly WaterLeaderboardBotsData[] WaterLeaderboardBotsDatas = [];
    public readonly EventGameDataCommon[] EventsBasic = [];
    public readonly StringKeyArray<ABTestData> ABData = new([]);

    public bool IsAdDependentCohortActiveInTest => ABData.IsOn("0.7.2", static row => row.A2);

    public bool IsADLogicInTest => ABData.IsOn("0.8.4", static row => row.A1);

    public bool IsADBotsDataStagesInTest => ABData.IsOn("0.8.9", static row => row.A6);

    public BaseEventData EventOf(CityEventType city) => Of(city).Event;

    public EventGameDataCommon.EventBotsMods GetModsData(CityEventType city) => Of(city).Mods;

    public LeaderboardBotsData[] BotsTableOf(CityEventType city) => Of(city).Table;

    /// <summary>
    /// A new city needs one arm here with all three parts; the public methods above then serve it
    /// unchanged.
    /// </summary>
    private (BaseEventData Event, EventGameDataCommon.EventBotsMods Mods, LeaderboardBotsData[] Table) Of(CityEventType city)
    {
        // Read before the city is checked, so a first row is needed whatever the city.
        var all = EventsBasic[0];
        // Sky, for example, gives SkyEventGameData, SkyBotsMods and the Sky table; a city outside
        // the four throws and gets no fallback.
        return city switch
        {
            CityEventType.Space => (all.SpaceEventGameData, all.SpaceBotsMods, SpaceLeaderboardBotsDatas),
            CityEventType.Sky => (all.SkyEventGameData, all.SkyBotsMods, SkyLeaderboardBotsDatas),
            CityEventType.Asia => (all.AsiaEventGameData, all.AsiaBotsMods, AsiaLeaderboardBotsDatas),
            CityEventType.Water => (all.WaterEventGameData, all.WaterBotsMods, WaterLeaderboardBotsDatas),
            _ => throw new ArgumentOutOfRangeException(nameof(city), "You shouldn't be here"),
        };
    }
}
