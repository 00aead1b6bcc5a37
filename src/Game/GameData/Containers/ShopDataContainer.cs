/*
 * Gathers everything the shop can offer, from boxes and managers to weekly and cascade offers,
 * with the settings and test switches that govern them. The properties are of two sorts: some read
 * the first row of a settings array and throw when it is empty, the others ask ABDatas for a key
 * and a column. Nearly all are worked out at each read; the cascade switches alone are worked out
 * once and kept.
 */
namespace Velmora.Game;

/// <summary>The data of the shop.</summary>
public sealed class ShopDataContainer : IPartialGameDataContainer
{
    public readonly BasicGameData[] BasicGameData = [];
    public readonly PlayerOfficeBasicGameData[] PlayerOfficeBasicGameData = [];
    public readonly StringKeyArray<ShopOfferData> Offers = new([]);
    public readonly StringKeyArray<LootboxData> DefaultLootboxes = new([]);
    public readonly StringKeyArray<LootboxContentsData> LootboxContents = new([]);
    public readonly StringKeyArray<PlayerOfficeLootboxData> OfficeLootboxes = new([]);
    public readonly StringKeyArray<PlayerOfficeModuleData> OfficeModules = new([]);
    public readonly StringKeyArray<SpecialOfferData> SpecialOffers = new([]);
    /// <summary>
    /// Has rows of ManufacturerManagerData only; the other kinds of manager have their tables in
    /// ManagersDataContainer.
    /// </summary>
    public readonly StringKeyArray<ManufacturerManagerData> Managers = new([]);
    public readonly EventGameDataCommon[] EventGameData = [];
    public readonly WeekOfferBasicGameData[] WeekOfferBasicGameDatas = [];
    public readonly StringKeyArray<WeekOfferData> WeekOffers = new([]);
    public readonly StringKeyArray<CascadeOffersData> CascadeOffers = new([]);
    public readonly StringKeyArray<ABTestData> ABDatas = new([]);
    public readonly StringKeyArray<CascadeOffersBasicGameData> CascadeOffersBasicGameDatas = new([]);
    /// <summary>
    /// Filled at the first read of CascadeOffersActiveInTest and then kept, so later changes to
    /// ABDatas do not reach it. Callers get this very dictionary, and what one of them writes is
    /// seen by the others.
    /// </summary>
    private Dictionary<string, bool>? _cascadeOffersActiveInTestImpl;

    public PlayerOfficeBasicGameData OfficeBasic => PlayerOfficeBasicGameData[0];

    /// <summary>
    /// Like the other event offers and durations below, this depends on row 0 of EventGameData.
    /// </summary>
    public EventGameDataCommon.SpecialOffer EventSpecialOffer => EventGameData[0].SpecialOfferData;

    public EventGameDataCommon.CityEventStartOfferData EventStartOfferData => EventGameData[0].CityEventStartOffer;

    public WeekOfferBasicGameData.WeekOfferBasic WeekOfferBasic => WeekOfferBasicGameDatas[0].WeekOfferBasicData;

    /// <summary>
    /// The number is passed on as it stands in the row, without any conversion.
    /// </summary>
    public int EventLegendaryOfferBigDurationHours => EventGameData[0].LegendaryOfferBigDuration.OfferDuration;

    public int EventSetCubesDurationHours => EventGameData[0].EventSetCubesDuration.OfferDuration;

    /// <summary>How long the small, the middle and the big set are on offer.</summary>
    public BaseOfferDurationData[] EventSetOffersDurationDatas =>
        [EventGameData[0].EventSmallSetOfferDuration, EventGameData[0].EventMiddleSetOfferDuration, EventGameData[0].EventBigSetOfferDuration];

    /// <summary>By the names of the cascades.</summary>
    public Dictionary<string, bool> CascadeOffersActiveInTest => _cascadeOffersActiveInTestImpl ??= new()
    {
        ["Starter"] = ABDatas.IsOn("0.8.1", static row => row.A1),
        ["Production"] = ABDatas.IsOn("0.8.1", static row => row.A2),
        ["Business"] = ABDatas.IsOn("0.8.1", static row => row.A3),
        ["Industrial"] = ABDatas.IsOn("0.8.1", static row => row.A4),
    };

    /// <summary>
    /// A switch is told apart by key and column together: A1 under 0.7 and A1 under 0.7.2 are
    /// different switches. A new one needs a pair that is not yet taken.
    /// </summary>
    public bool IsWeekOfferInTest => ABDatas.IsOn("0.7", static row => row.A1);

    public bool IsReinforcementCampaignActiveInTest => ABDatas.IsOn("0.7.2", static row => row.A1);

    public bool IsVipClubSaleOfferActiveInTest => ABDatas.IsOn("0.7.3", static row => row.A1);

    public bool IsAdsCampaignAndBoosterModRemovalInTest => ABDatas.IsOn("0.7.3", static row => row.A3);

    /// <summary>
    /// The same pair as in EventDataContainer, but asked of this container's own table, so the two
    /// agree only if both tables do.
    /// </summary>
    public bool IsLegendaryOfferInTest => ABDatas.IsOn("0.8.6", static row => row.A3);

    public bool IsMarketingExpertTriggerInTest => ABDatas.IsOn("0.8.7", static row => row.A1);

    /// <summary>
    /// ParkCityDataContainer.IsParkOfflineManagerOfferActive uses this key and column as well.
    /// </summary>
    public bool IsParkOfflineManagerInTest => ABDatas.IsOn("0.8.8", static row => row.A1);

    public bool IsEventSetCubesInTest => ABDatas.IsOn("0.8.8", static row => row.A2);

    public bool IsEventSetOffersInTest => ABDatas.IsOn("0.8.8", static row => row.A4);

    public bool IsEventSpecialOfferOldInTest => ABDatas.IsOn("0.8.8", static row => row.A7);

    public bool IsEconomistOfferInTest => ABDatas.IsOn("0.8.9", static row => row.A2);

    public bool IsStageSetOffersInTest => ABDatas.IsOn("0.8.9", static row => row.A3);

    public bool IsSuperSetOffersInTest => ABDatas.IsOn("0.8.9", static row => row.A4);

    /// <summary>
    /// Independent of IsEventSetCubesInTest, which reads A2 under 0.8.8; either can be on without
    /// the other.
    /// </summary>
    public bool IsEventSetCubesStartDelayed => ABDatas.IsOn("0.8.9", static row => row.A5);

    public bool IsMiniGameInTest => ABDatas.IsOn("0.9", static row => row.A1);

    public bool IsMiniGameOffersInTest => ABDatas.IsOn("0.9", static row => row.A2);
}
