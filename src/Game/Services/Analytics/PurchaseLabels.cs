/*
 * Turns an offer into the words by which reports sort a purchase: ActionGroup and ActionName look
 * only at its kind, while Type also needs the item's id, the city events and the two offer
 * numbers. Milestone matches exact ids and amounts. Nothing is stored here. A special offer of the
 * space event, for example, has the group "event space", the name "special offer" and the type
 * "event space". A kind added to the enum without an arm here ends up as "shop inapp", "simple"
 * and an empty type.
 */
using System.Globalization;
using static Velmora.Game.PurchaseAmountType;

namespace Velmora.Game;

/// <summary>What the reports call a purchase. An empty text means that they have no word for it.</summary>
internal static class PurchaseLabels
{
    /// <summary>
    /// The special offers share one name here, and ActionGroup and Type tell their events apart.
    /// Hard and ManagerTime are among the kinds that become "simple".
    /// </summary>
    public static string ActionName(PurchaseAmountType kind) => kind switch
    {
        AdSkipTicket => "ad coupons",
        SpecialOffer or SpecialOfferSpace or SpecialOfferSky or SpecialOfferAsia or SpecialOfferWater => "special offer",
        VipClub => "no ads",
        PigBank => "pig bank",
        ReinforcementCampaign => "reinforcement campaign",
        WorkshopMaterialOffer => "workshop offer",
        BattlePassPremium or BattlePassAction or BattlePassBigAction => "battle pass",
        ParkAction => "park offer",
        SetEvent => "manager set",
        WeekAction => "week action",
        VipClubSale => "no ads -50",
        Starter => "starter",
        PurchaseAmountType.Production => "production",
        Business => "business",
        Industrial => "industrial",
        Cubes or StartOfferEventsSpace or StartOfferEventsSky or StartOfferEventsAsia or StartOfferEventsWater => "dice roll",
        LegendaryOfferBig => "legendary offer",
        SetCubesEvent => "development kit",
        SetSmall => "preferential",
        SetMiddle => "anti-crisis",
        SetBig => "investment",
        SuperSetMini => "super set mini",
        SuperSet => "super set",
        MinigameOffer => "boss office",
        _ => "simple",
    };

    /// <summary>
    /// The start offers of events go under "offer", and Type names their event: StartOfferEventsSky
    /// gives "offer" here and "event sky" there.
    /// </summary>
    public static string ActionGroup(PurchaseAmountType kind) => kind switch
    {
        ReinforcementCampaign or WorkshopMaterialOffer or BattlePassAction or ParkAction or BattlePassBigAction
            or StartOfferEventsSpace or StartOfferEventsSky or StartOfferEventsAsia or StartOfferEventsWater
            or LegendaryOfferBig or SetCubesEvent or SetSmall or SetMiddle or SetBig or SuperSetMini or SuperSet or MinigameOffer => "offer",
        SpecialOfferSpace => "event space",
        SpecialOfferSky => "event sky",
        SpecialOfferAsia => "event asia",
        SpecialOfferWater => "event water",
        _ => "shop inapp",
    };

    /// <summary>
    /// Cubes and the sets listed with it take the name of the event running at this moment, so
    /// their text is empty when none runs; LegendaryOfferBig takes the event completed last. The
    /// search for "Park" minds the case, and "Offline.Manager" gives "offline manager".
    /// </summary>
    public static string Type(ShopOfferData offer, ICityEvents events, int weekOfferVariation, int cascadeOfferNum) => offer.AmountType switch
    {
        Hard => "hard",
        ManagerTime => offer.ItemID.Contains("Park") ? "park offline manager" : "offline manager",
        MarketingExpert => "expert",
        CoinsManager => "lead token",
        PigBank => "pig bank",
        ReinforcementCampaign => "reinforcement campaign",
        WorkshopMaterialOffer => "workshop offer",
        BattlePassPremium => "premium",
        BattlePassAction => "battle pass",
        ParkAction => "park offer",
        SetEvent => EventNamedIn(offer.ItemID),
        SpecialOfferSpace or StartOfferEventsSpace => "event space",
        SpecialOfferSky or StartOfferEventsSky => "event sky",
        SpecialOfferAsia or StartOfferEventsAsia => "event asia",
        SpecialOfferWater or StartOfferEventsWater => "event water",
        WeekAction => weekOfferVariation.ToString(CultureInfo.InvariantCulture),
        BattlePassBigAction => "scientific leap",
        Starter or PurchaseAmountType.Production or Business or Industrial => cascadeOfferNum.ToString(CultureInfo.InvariantCulture),
        Cubes or SetCubesEvent or SetSmall or SetMiddle or SetBig or SuperSetMini or SuperSet =>
            events.GetRunningEvent is { } running ? AttributionEvents.NameOf(running.Type) : "",
        LegendaryOfferBig => AttributionEvents.NameOf(events.LastCompletedEventType),
        Economist => "park expert",
        MinigameOffer => "mini-game",
        _ => "",
    };

    /// <summary>The event that the first purchase of this offer sends.</summary>
    public static string Milestone(ShopOfferData offer) => offer switch
    {
        { AmountType: ManagerTime, ItemID: "Offline.Manager" } => "factory manager",
        { AmountType: Hard, Amount: 2600 } => "berrycoins 2600",
        { AmountType: Hard, Amount: 900 } => "berrycoins 900",
        _ => "",
    };

    /// <summary>
    /// If an id holds the names of several events, the last in the order of the enum's values wins;
    /// case does not matter.
    /// </summary>
    private static string EventNamedIn(string itemId) => Enum.GetValues<CityEventType>()
        .Where(city => itemId.Contains(city.ToString(), StringComparison.OrdinalIgnoreCase))
        .Select(AttributionEvents.NameOf)
        .LastOrDefault("");
}
