/*
 * Shows the club, pig bank, booster and special delivery windows in fixed states. An entry opens
 * its window through the stage first and then pushes values into it, choosing them by
 * stage.View.State where there are several states. The perks of the club and the contents of the
 * delivery come from the game data through Sheets, while counts and times are written here.
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The club, the pig bank, the boosters and the special delivery.</summary>
internal static class ClubEntries
{
    [Entry("club", "sale", "usual", "tickets", "notice")]
    private static void ShowClub(Stage stage)
    {
        var window = stage.Open<VipClubOfferWindow>();
        window.ShowPerks(Sheets<VipClubDataContainer>().Default.VipClubOfferData);
        window.SetOfferId(VipClubOfferFamily.OfferId);
        window.SetSaleOfferId(VipClubOfferFamily.SaleOfferId);
        window.SetVipClubTicketsState(stage.View.State == "tickets");
        window.SetSale(stage.View.State == "sale");
        window.SetTimeText(Phrase.Time(85_200));
        // Without this line "notice" would look like "usual", since the ticket and sale flags
        // above are false for both.
        if (stage.View.State == "notice") window.SetDescLocaleAndBuyButtonState("VIP.without.tickets", false);
    }

    [Entry("pig-bank", "ready", "saving", "full", "one size")]
    private static void ShowPigBank(Stage stage)
    {
        var window = stage.Open<PigBankWindow>();
        // The other states copy this one, except "one size", which has no levels and the same
        // number for its second and third figures. "full" raises Collected to 500, the second
        // figure here.
        var bank = new PigBankState(380, 500, 750, IsVip: false, IsWaiting: false, new PigBankLevels(3, 10, 100, 680));
        window.Show(stage.View.State switch
        {
            "saving" => bank with { Collected = 45 },
            "full" => bank with { Collected = 500, IsWaiting = true },
            "one size" => new PigBankState(620, 1500, 1500, IsVip: true, IsWaiting: false, null),
            _ => bank,
        });
        window.UpdateTimer(190_000);
    }

    [Entry("booster-speed")]
    private static void ShowSpeedUp(Stage stage) => OpenBooster<SpeedUpOfferWindow>(stage).SetTime(180);

    [Entry("booster-sale")]
    private static void ShowSuddenSale(Stage stage) => OpenBooster<SuddenSaleWindow>(stage).SetTime(210);

    [Entry("booster-berries")]
    private static void ShowBerries(Stage stage) => OpenBooster<AddBerriesOfferWindow>(stage).SetBerriesCount(24);

    [Entry("delivery", "on the way", "prize")]
    private static void ShowDelivery(Stage stage)
    {
        var data = Sheets<SpecialDeliveryDataContainer>();
        var window = stage.Open<SpecialDeliveryWindow>();
        bool hasPrize = stage.View.State == "prize";
        foreach (var offer in data.Offers.Where(static offer => offer.AmountType == PurchaseAmountType.Case))
        {
            // The test flips with the state: a FreeTime case gives true on the way (true != false)
            // and false with the prize (true != true), and the other cases the reverse. An opened
            // case gets a time some nine hours ahead, the rest get null.
            bool isOpened = (offer.PriceType == PriceTypes.FreeTime) != hasPrize;
            window.CreateOffer(offer, isOpened ? GameTime.Now.AddHours(9.09f) : null, static _ => { });
        }
        window.Refresh(3, hasPrize ? 7 : 5, 7, data.Data.First());
        window.ShowContents(data.GetRewardsAtLevel(3));
    }

    /// <summary>
    /// The popup receives the lookup method and not a finished list, so it can ask for the rewards
    /// of levels other than 3.
    /// </summary>
    [Entry("delivery-chances")]
    private static void ShowChances(Stage stage) =>
        stage.Open<SpecialDeliveryChancesPopup>().Activate(3, Sheets<SpecialDeliveryDataContainer>().GetRewardsAtLevel);

    /// <summary>
    /// Returns the window in its own type, so that an entry can go on to set the time or the berry
    /// count.
    /// </summary>
    private static T OpenBooster<T>(Stage stage) where T : BoosterOfferWindow, ILayout, new()
    {
        var window = stage.Open<T>();
        window.UpdateBannerState(true);
        return window;
    }

    private static T Sheets<T>() where T : IPartialGameDataContainer, new() =>
        GameDataBase.Load<GameData>(GameDataBase.GameDataID).PrepareContainer<T>();
}
