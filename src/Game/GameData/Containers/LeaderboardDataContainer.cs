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
    public readonly SpaceLeaderboardBotsData[] SpaceLeaderboardBotsDatas = [];
    public readonly SkyLeaderboardBotsData[] SkyLeaderboardBotsDatas = [];
    public readonly AsiaLeaderboardBotsData[] AsiaLeaderboardBotsDatas = [];
    public readonly WaterLeaderboardBotsData[] WaterLeaderboardBotsDatas = [];
    public readonly EventGameDataCommon[] EventsBasic = [];
    public readonly StringKeyArray<ABTestData> ABData = new([]);

    public bool IsAdDependentCohortActiveInTest => ABData.IsOn("0.7.2", static row => row.A2);

    public bool IsADLogicInTest => ABData.IsOn("0.8.4", static row => row.A1);

    public bool IsADBotsDataStagesInTest => ABData.IsOn("0.8.9", static row => row.A6);
}
