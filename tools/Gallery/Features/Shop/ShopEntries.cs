/*
 * Opens the shop in its various fillings, and the windows for lootboxes, missing crystals and
 * helpers. ShowShop hands the opened window to one method of ShopSample, which adds the cards. The
 * other entries prepare their data themselves, from the sheets, the shared crystal packs or
 * HelperLooks.
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The shop, and the windows that its cards open.</summary>
internal static class ShopEntries
{
    [Entry("shop", "offers", "parkoffers", "boxes", "crystals", "coupons", "park", "locked", "event", "empty")]
    private static void ShowShop(Stage stage)
    {
        var window = stage.Open<ShopWindow>();
        // The state "empty" has no case on purpose of its name: nothing is added, and the shop
        // stays as it was opened.
        switch (stage.View.State)
        {
            case "offers": ShopSample.AddFactoryOffers(window); break;
            case "parkoffers": ShopSample.AddParkOffers(window); break;
            case "boxes": ShopSample.AddBoxes(window); break;
            case "crystals": ShopSample.AddCrystalsAndSkips(window); break;
            case "coupons": ShopSample.AddCoinsAndCoupons(window); break;
            case "park": ShopSample.AddParkShop(window); break;
            case "event": ShopSample.AddDice(window); break;
            case "locked":
                // The factory offers give the shop some content; the loop then closes three other
                // tabs, so open and locked ones stand side by side.
                ShopSample.AddFactoryOffers(window);
                foreach (var tab in (ShopTabSwitcherType[])[ShopTabSwitcherType.ParkOffers, ShopTabSwitcherType.Lootboxes, ShopTabSwitcherType.Park])
                    window[tab].SetOpen(false);
                break;
        }
    }

    [Entry("shopboxes", "buy", "open", "office")]
    private static void ShowBoxes(Stage stage)
    {
        var popup = stage.Open<PurchaseMultipleLootboxesPopup>();
        // "buy" and "open" share the premium box and differ in the form of the popup. "office"
        // changes the box but is shown to buy, as it falls to the else branch below.
        string id = stage.View.State == "office" ? "ModuleBigLootbox" : "PremiumLootbox";
        var box = UnifiedLootboxData.Of(id, new TimedOfferEntries.Sheets().Data);
        if (stage.View.State == "open") popup.ShowToOpen(box, 4);
        else popup.ShowToBuy(box, 120);
    }

    [Entry("shortfall")]
    private static void ShowShortfall(Stage stage)
    {
        var window = stage.Open<OfferBuyHardWindow>();
        // Keeps the packs at even positions 0, 2 and 4, which are Hard2, Hard4 and Hard6. The
        // first pack goes along separately, as it does for the cards in AddCrystalsAndSkips.
        // Reordering CrystalPacks therefore changes this window too.
        window.SetOffers(ShopSample.CrystalPacks.Where(static (_, index) => index % 2 == 0), ShopSample.CrystalPacks[0]);
        window.Activate(85, leadsToShop: true);
    }

    [Entry("helper", "manager", "expert")]
    private static void ShowHelper(Stage stage)
    {
        var expert = HelperLooks.MarketingExpert(2);
        // The expert's look also supplies the deal text. In the other state the time phrase is
        // made from 6 * 3600 = 21,600.
        if (stage.View.State == "expert") stage.Open<MarketingExpertOfferWindow>().Show(HelperFamily.MarketingExpert, expert, expert.Deal);
        else
            stage.Open<FactoryManagerOfferWindow>()
                .Show(HelperFamily.OfflineManager, HelperLooks.OfflineManager(360), Phrase.Time(6 * 3600, units: 1));
    }
}
