/*
 * Holds the settings of the city events: a schedule and a set of rival factors for each of four
 * events, and groups that are not tied to one of them. The four events differ in values, not in
 * shape, because their groups inherit the fields from BaseEventData and EventBotsMods. All groups
 * are created with the row, and their attributes name the lines of the sheet.
 */
namespace Velmora.Game;

/// <summary>The settings of all city events: one row, and each group of settings is a line of its sheet.</summary>
public sealed partial class EventGameDataCommon : IGDDDataTypeString
{
    [SheetGroup("EventSpace")] public readonly SpaceEventData SpaceEventGameData = new();
    [SheetGroup("EventSky")] public readonly SkyEventData SkyEventGameData = new();
    [SheetGroup("EventAsia")] public readonly AsiaEventData AsiaEventGameData = new();
    [SheetGroup("EventWater")] public readonly WaterEventData WaterEventGameData = new();
    [SheetGroup("LegendaryCardOffer")] public readonly LegendaryCardOffer LegendaryCardOfferData = new();
    /// <summary>
    /// Counted in hours, unlike the group of the same type name in BasicGameData, whose limit is in
    /// minutes.
    /// </summary>
    [SheetGroup("SpecialOfferEvent")] public readonly SpecialOffer SpecialOfferData = new();
    [SheetGroup("EventsStart")] public readonly EventPrestigeCondition PrestigeCondition = new();
    /// <summary>
    /// GetRange picks the first band whose upper end is not below the rank: 20 takes the factors of
    /// 11 to 20, 21 those of 21 to 50, and 667 throws.
    /// </summary>
    [SheetGroup("SoftModBotsSpace")] public readonly SpaceEventBotsMods SpaceBotsMods = new();
    [SheetGroup("SoftModBotsSky")] public readonly SkyEventBotsMods SkyBotsMods = new();
    [SheetGroup("SoftModBotsAsia")] public readonly AsiaEventBotsMods AsiaBotsMods = new();
    [SheetGroup("SoftModBotsWater")] public readonly WaterEventBotsMods WaterBotsMods = new();
    [SheetGroup("DiceGame")] public readonly DiceGameBasicGameData DiceGameBasicData = new();
    [SheetGroup("StartOfferEvents")] public readonly CityEventStartOfferData CityEventStartOffer = new();
    [SheetGroup("LeaderboardNew")] public readonly NewLeaderboardData NewLeaderboard = new();
    [SheetGroup("LegendaryOfferBig")] public readonly LegendaryOfferBigDurationData LegendaryOfferBigDuration = new();
    [SheetGroup("SetCubes")] public readonly EventSetCubesDurationData EventSetCubesDuration = new();
    [SheetGroup("SetSmall")] public readonly EventSmallSetOfferDurationData EventSmallSetOfferDuration = new();
    [SheetGroup("SetMiddle")] public readonly EventMiddleSetOfferDurationData EventMiddleSetOfferDuration = new();
    [SheetGroup("SetBig")] public readonly EventBigSetOfferDurationData EventBigSetOfferDuration = new();
    [SheetGroup("ModBotsStages")] public readonly ModBotsStages ModBotsStagesData = new();

    public static IReadOnlyDictionary<string, Type> RowTypes { get; } = SheetGroupAttribute.RowTypesOf(typeof(EventGameDataCommon));

    public string ID => "EventsBasic";
}
