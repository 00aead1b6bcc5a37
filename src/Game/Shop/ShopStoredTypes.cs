using Velmora.Records;

namespace Velmora.Game;

/// <summary>How the shop and its offers lie in files.</summary>
internal static class ShopStoredTypes
{
    public static readonly StoredType[] All =
    [
        StoredType.Of<ShopOfferSnapshots>("Data.Snapshots.ShopOfferSnapshots", "ManagerCardsOffers Snapshots"),
        StoredType.Of<ShopOfferSnapshot>("Data.Snapshots.ShopOfferSnapshot", "ID"),
        StoredType.Of<StackedOffers>("Data.Snapshots.StackedOffers", "Offers ID"),
        StoredType.Of<ReinforcementCampaignSnapshot>("Data.Snapshots.ReinforcementCampaignSnapshot", """
            Activated CurrentVariation CurrentVariationManagers PurchasedVariations UpdatedPlayerChecked
            LastChanceTriggered VariationRefreshTimestamp
            """),
        StoredType.Of<WorkshopCampaignSnapshot>("Data.Snapshots.WorkshopCampaignSnapshot",
            "CurrentOfferID Activated EndTime CooldownTime IsExpress"),
        StoredType.Of<ParkCampaignSnapshot>("Data.Snapshots.ParkCampaignSnapshot", "IsPurchased"),
        StoredType.Of<WeekOfferSnapshot>("Data.Snapshots.WeekOfferSnapshot",
            "CurrentVariation LastClaimedRewardIndex IsPurchasedOrExpired StartDate EndingTime"),
        StoredType.Of<VipClubSaleSnapshot>("Data.Snapshots.VipClubSaleSnapshot", "StartTime EndTime IsPurchasedOrExpired Activated"),
        StoredType.Of<EventBigLegendaryOfferSnapshot>("Data.Snapshots.EventBigLegendaryOfferSnapshot", "EndTime"),
        StoredType.Of<CouponOfferSnapshot>("Data.Snapshots.CouponOfferSnapshot", "Active LastChanceUsed ActivationForbiddenUntil EndTime"),
        StoredType.Of<SuperSetOfferSnapshots>("Data.Snapshots.SuperSetOfferSnapshots", "Snapshots"),
        StoredType.Of<SuperSetOfferSnapshot>("Data.Snapshots.SuperSetOfferSnapshot", "IsPurchased"),
        StoredType.Of<MiniGameOffersSnapshot>("Data.Snapshots.MiniGameOffersSnapshot",
            "ActiveOffers EndTimestamp CooldownTimestamp MiniGameSessionCount FirstTriggerActivated"),
    ];
}
