/*
 * Gathers the game-wide settings in one row, where each group is an object of its own that is
 * created together with the row. The attribute on a group's field names the line of the sheet it
 * belongs to, and the nested class of the field lists the values of that line. A group is
 * therefore there from the start, with its numbers at zero and its switches off until something is
 * filled in. RowTypes is worked out from the class itself and needs no row.
 */
namespace Velmora.Game;

/// <summary>The settings that concern the whole game: one row, and each group of settings is a line of its sheet.</summary>
public sealed partial class BasicGameData : IGDDDataTypeString
{
    /// <summary>
    /// Readonly keeps the group object in place, while the fields inside it stay writable, so
    /// values can still be set after the row is made.
    /// </summary>
    [SheetGroup("IncomeOffline")] public readonly OfflineIncome OfflineIncomeData = new();
    [SheetGroup("AutoTap")] public readonly AutoTap AutoTapData = new();
    [SheetGroup("Price.x3.Back")] public readonly OfflineMultPrice OfflineMultPriceData = new();
    [SheetGroup("ConstructWorkshop")] public readonly WorkshopConstruction WorkshopConstructionData = new();
    [SheetGroup("UnlockWorkshop")] public readonly WorkshopUnlock WorkshopUnlockData = new();
    [SheetGroup("TimeOrderWorkshop")] public readonly WorkshopOrderCooldown WorkshopOrderCooldownData = new();
    [SheetGroup("AdsCampaign")] public readonly AdsCampaign AdsCampaignData = new();
    [SheetGroup("AdsSettings")] public readonly AdsSettings AdsSettingsData = new();
    [SheetGroup("Investor")] public readonly InvestorData InvestorDataData = new();
    [SheetGroup("SkipTimeBuildWorkshop")] public readonly SkipTimeBuildWorkshop SkipTimeBuildWorkshopData = new();
    [SheetGroup("MarketingExpert")] public readonly MarketingExpert MarketingExpertData = new();
    [SheetGroup("Economist")] public readonly Economist EconomistData = new();
    [SheetGroup("SpecialOffer")] public readonly SpecialOffer SpecialOfferData = new();
    [SheetGroup("VIP-Club")] public readonly VipClubOffer VipClubOfferData = new();
    [SheetGroup("RewardBlock")] public readonly RewardAdTimeSkipsTimeouts RewardAdTimeSkipsTimeoutsData = new();
    [SheetGroup("PigBank")] public readonly PigBank PigBankData = new();
    [SheetGroup("UpdateManagersPark")] public readonly RefreshParkMangersOffer RefreshParkMangersOfferData = new();
    [SheetGroup("ReinforcementCampaign")] public readonly ReinforcementCampaign ReinforcementCampaignData = new();
    [SheetGroup("WorkshopMaterialTime")] public readonly WorkshopCampaign WorkshopCampaignData = new();
    [SheetGroup("BattlePass")] public readonly BattlePass BattlePassData = new();
    [SheetGroup("DynamicWeight")] public readonly DynamicWeights DynamicWeightsData = new();
    [SheetGroup("Interstitials")] public readonly Interstitials InterstitialsData = new();
    [SheetGroup("BattlePassBigAction")] public readonly BattlePassBigAction BattlePassBigActionData = new();
    [SheetGroup("ParkAction")] public readonly ParkAction ParkActionData = new();
    [SheetGroup("BattlePassAction")] public readonly BattlePassAction BattlePassActionData = new();
    /// <summary>
    /// VipClubVersion is held as a plain number and checked only when GetVipClubType is read, which
    /// throws if VipClubType has no such value.
    /// </summary>
    [SheetGroup("VIPVersion")] public readonly VipVersion VipClubVersionData = new();
    [SheetGroup("Minigame")] public readonly MiniGameData MiniGame = new();
    [SheetGroup("MinigameOffer")] public readonly MiniGameOfferData MiniGameOffer = new();

    public static IReadOnlyDictionary<string, Type> RowTypes { get; } = SheetGroupAttribute.RowTypesOf(typeof(BasicGameData));

    /// <summary>
    /// Fixed in code and the same for every instance, so a table keyed by ID has room for one such
    /// row.
    /// </summary>
    public string ID => "Basic";
}
