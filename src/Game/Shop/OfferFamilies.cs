namespace Velmora.Game;

/// <summary>
/// All families of offers, in the order in which they start, count their seconds and put their banners into the shop. Of two offers that are due,
/// that of the earlier family opens first.
/// </summary>
internal static class OfferFamilies
{
    public static OfferFamily[] Create() =>
    [
        // Offers for a while.
        Create<SpecialOfferFamily>(),
        Create<ReinforcementCampaignFamily>(),
        Create<WorkshopCampaignFamily>(),
        Create<ParkCampaignFamily>(),
        Create<WeekOfferFamily>(),
        Create<CascadeOfferFamily>(),
        Create<MiniGameOfferFamily>(),
        Create<CouponOfferFamily>(),
        Create<VipClubOfferFamily>(),
        Create<BattlePassOfferFamily>(),

        // The cities of events.
        Create<EventStartOfferFamily>(),
        Create<EventSpecialOfferFamily>(),
        Create<BuildingSetFamily>(),
        Create<EventSetCubesFamily>(),
        Create<EventSetOfferFamily>(),
        Create<SuperSetFamily>(),
        Create<BigLegendaryOfferFamily>(),

        // What the shop always has.
        Create<HeldOffers>(),
        Create<DailyAdverts>(),
        Create<HelperFamily>(),
        Create<CrystalPackFamily>(),
        Create<TimeSkipFamily>(),
        Create<ManagerCoinsFamily>(),
        Create<CouponPackFamily>(),
        Create<DicePackFamily>(),
        Create<LootboxFamily>(),
        Create<ManagerCardsFamily>(),
        Create<DecorationFamily>(),
    ];

    private static T Create<T>() where T : OfferFamily => EntryPoint.DirectCreate<T>();
}
