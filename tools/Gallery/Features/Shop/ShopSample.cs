/*
 * Fills the shop with sample cards, one method for each state of the gallery. Each adds its cards
 * to the window's sections through the small helpers at the end, which make the offer data, show
 * it and set the price. All but AddFactoryOffers then call TurnTo, so the filled tab is the one in
 * view. Buy handlers are the empty Nothing, so pressing a card buys nothing. ShopEntries chooses
 * the method and also reads CrystalPacks.
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>Fills one tab of the shop at a time, and turns to it.</summary>
internal static class ShopSample
{
    /// <summary>
    /// The order matters: the first pack is passed along with every card, and ShopEntries picks
    /// packs by position. The amount per unit of price grows down the list, from 100 / .99, about
    /// 101, to 3250 / 19.99, about 163.
    /// </summary>
    public static readonly ShopOfferData[] CrystalPacks =
    [
        Offer("Hard2", PriceTypes.Real, .99f, 100), Offer("Hard3", PriceTypes.Real, 2.99f, 335), Offer("Hard4", PriceTypes.Real, 4.99f, 610),
        Offer("Hard5", PriceTypes.Real, 9.99f, 1420), Offer("Hard6", PriceTypes.Real, 19.99f, 3250),
    ];

    private static readonly int[] SkipMinutes = [10, 30, 60];

    /// <summary>
    /// Does not call TurnTo, so the shop stays on the tab that it opened with.
    /// </summary>
    public static void AddFactoryOffers(ShopWindow shop)
    {
        var pack = new BannerLook("PremiumLootbox.name", "reward/lootbox")
        {
            Props = ("currency/soft", "currency/hard"),
            Rewards = [Prize.Of("hard", 800), Prize.Of("adskipticket", 10), Prize.Of("SkipTime", 2)],
            Deal = Phrase.Plain("×5"),
        };
        // AddBanner returns the banner, so this one can be given an end 38.5 hours ahead; the two
        // helpers below get none.
        AddBanner(shop, ShopTabSwitcherType.FactoryOffers, pack).SetEndTime(GameTime.Now.AddHours(38.5f));
        AddBanner(shop, ShopTabSwitcherType.FactoryOffers, HelperLooks.MarketingExpert(2));
        AddBanner(shop, ShopTabSwitcherType.FactoryOffers, HelperLooks.OfflineManager(360));
        shop[ShopTabSwitcherType.Lootboxes].SetSticker(true);
    }

    public static void AddParkOffers(ShopWindow shop)
    {
        AddBanner(shop, ShopTabSwitcherType.ParkOffers, HelperLooks.Economist(2));
        AddBanner(shop, ShopTabSwitcherType.ParkOffers, HelperLooks.ParkOfflineManager(720));
        TurnTo(shop, ShopTabSwitcherType.ParkOffers);
    }

    public static void AddBoxes(ShopWindow shop)
    {
        // AddBox has already shown the box and set its advert price; this second Show, with an
        // AdvertTurn, adds the state of the advert. Its time is null, where the free dice in
        // AddDice have one 42 minutes ahead.
        AddBox(shop.Boxes, "FreeLootbox", PriceTypes.Advert).Show(new AdvertTurn(false, null, 2, 5));
        AddBox(shop.Boxes, "PremiumLootbox", PriceTypes.Hard);
        AddBox(shop.Boxes, "SalesLootbox", PriceTypes.Hard, held: 3);
        // A null price type makes AddBox skip the price, so these boxes appear as held ones, one
        // of each.
        foreach (string id in (string[])["TreesRareLootbox", "TreesEpicLootbox", "LegendaryLootbox"]) AddBox(shop.Boxes, id, null, held: 1);
        foreach (string id in (string[])["WorkshopLootbox", "PMLootbox", "RecipeLootbox"]) AddBox(shop.WorkshopBoxes, id, PriceTypes.Hard);
        AddBox(shop.OfficeBoxes, "ModuleXSLootbox", null);
        foreach (string id in (string[])["ModuleSmallLootbox", "ModuleBigLootbox"]) AddBox(shop.OfficeBoxes, id, PriceTypes.Hard);
        TurnTo(shop, ShopTabSwitcherType.Lootboxes);
    }

    public static void AddCrystalsAndSkips(ShopWindow shop)
    {
        shop.HardPacks.Add<FreeOfferWithTimerPanel>("Hard1").Show(Offer("Hard1", PriceTypes.FreeTime, 0, 10), Nothing);
        // Each card gets the first pack as its second argument, the first card included.
        foreach (var pack in CrystalPacks) shop.HardPacks.Add<HardCurrencyShopOffer>(pack.ItemID).Show(pack, CrystalPacks[0]);
        AddSkips(shop.SkipTimes, 2.4e6);
        TurnTo(shop, ShopTabSwitcherType.Others);
    }

    public static void AddCoinsAndCoupons(ShopWindow shop)
    {
        // Amounts grow with the square of the number: 100, 400 and 900 coins, and 10, 40 and 90
        // coupons.
        for (int pack = 1; pack <= 3; pack++)
        {
            shop.ManagerCoins.Add<ManagerCoinsOffer>("coins").Show(Offer($"CoinsManager{pack}", PriceTypes.Real, 0, 100 * pack * pack), Nothing);
            shop.Coupons.Add(Offer($"ADS.Skip{pack}", PriceTypes.Real, 0, 10 * pack * pack));
        }
        shop.Coupons.SetTicketCount(7);
        shop.Coupons.SetVipDescription("description.vip.back.window");
        shop.Coupons.UpdateLayout(vipClubDescVisible: true, saleVisible: true);
        shop.Coupons.RefreshOfferEndTime(8000);
        shop.Coupons.RefreshRestoreTime(50000);
        TurnTo(shop, ShopTabSwitcherType.Others);
    }

    public static void AddParkShop(ShopWindow shop)
    {
        ParkSoftMoneyButton.OnParkSoftCurrencyChanged(12000);
        // OfType comes before Take, so these are the first three manufacturer managers and not
        // those among the first three of the roster. A shorter roster gives fewer cards.
        foreach (var (place, manager) in SampleManagers.Roster().All.OfType<ManufacturerManager>().Take(3).Index())
        {
            var card = shop.ManagerCards.Section.Add<ManagerCardsOffer>("manager");
            card.BuyButton.SetPrice(3000);
            // The second argument falls with the place: 4, 2 and 0, so the last card shows the
            // case of zero.
            card.Show(manager, 4 - 2 * place);
        }
        shop.ManagerCards.RefreshButton.SetPrice(20);
        shop.ManagerCards.ShowTimeLeft(30000);
        for (int number = 1; number <= 3; number++)
        {
            var card = shop.Decorations.Add<ParkDecorShopOffer>("fountain");
            // Prices are 5,000, 10,000 and 2,500,000; the jump at the third tests a long number,
            // and the first card is marked as sold below.
            card.Show(Offer($"Decoration{number}", PriceTypes.Park, number == 3 ? 2_500_000 : 5000 * number), Nothing);
            card.SetSold(number == 1);
        }
        TurnTo(shop, ShopTabSwitcherType.Park);
    }

    public static void AddDice(ShopWindow shop)
    {
        shop.InitEventShop();
        shop.DiceGameMovesCounter.Text = Money.Of("dice/move", "12");
        var free = shop.DicePacks.Add<DiceGameMovePackOffer>("free");
        // Two overloads on one card: the first gives it the offer, the second the state of its
        // advert. The packs sold for real money below need just the first.
        free.Show(Offer("Cubes.Space", PriceTypes.Advert, 60, 2), Nothing);
        free.Show(new AdvertTurn(false, GameTime.Now.AddMinutes(42), 1, 5));
        for (int pack = 1; pack <= 2; pack++)
            shop.DicePacks.Add<DiceGameMovePackOffer>("dice").Show(Offer($"Cubes{pack}.Space", PriceTypes.Real, 0, 10 * pack), Nothing);
        // Event boxes have ids of their own ending in "Space", but go into the same section as the
        // factory's boxes.
        AddBox(shop.Boxes, "FreeLootboxSpace", null, held: 1);
        AddBox(shop.Boxes, "PremiumLootboxSpace", PriceTypes.Hard);
        AddBox(shop.Boxes, "SalesLootboxSpace", PriceTypes.Hard);
        TurnTo(shop, ShopTabSwitcherType.Lootboxes);
    }

    /// <summary>
    /// Price types are strings taken from PriceTypes. The amount defaults to 1 for callers such as
    /// AddBox, where just the price counts.
    /// </summary>
    private static ShopOfferData Offer(string id, string priceType, float price, int amount = 1) =>
        new() { ItemID = id, PriceType = priceType, Price = price, Amount = amount };

    private static void Nothing() { }

    /// <summary>A closed window turns without a slide.</summary>
    private static void TurnTo(ShopWindow shop, ShopTabSwitcherType tab)
    {
        // Callers come here last, after their cards are in place. Closing must precede Activate,
        // or the turn would slide.
        shop.CloseQuiet();
        shop.Activate(tab);
    }

    private static OfferBanner AddBanner(ShopWindow shop, ShopTabSwitcherType tab, BannerLook look)
    {
        var banner = shop.AddBanner<OfferBanner>(tab);
        banner.Show(look);
        // All banners share this id, so they cannot be told apart by it.
        banner.SetOfferId("sample");
        return banner;
    }

    /// <summary>
    /// Shows the box, prices it if a price type is given, then sets how many are held. The price is
    /// 120 for every type, and 0 held is set explicitly. The card is returned so that a caller can
    /// add to it, as AddBoxes does for the free box.
    /// </summary>
    private static LootboxOffer AddBox(ShopSection section, string id, string? priceType, int held = 0)
    {
        var card = section.Add<LootboxOffer>(id);
        card.Show(UnifiedLootboxData.Of(id, new TimedOfferEntries.Sheets().Data), Nothing);
        if (priceType is not null) card.SetPrice(Offer(id, priceType, 120), Nothing);
        card.SetCollectedAmount(held);
        return card;
    }

    private static void AddSkips(ShopSection section, double income)
    {
        // The index gives the id, counted from one, and the price is the minutes plus 10:
        // SkipTime1 has 10 minutes for 20, SkipTime3 has 60 for 70. The same income goes to each
        // card, and the first alone shows 2 held.
        foreach (var (index, minutes) in SkipMinutes.Index())
        {
            var offer = Offer($"SkipTime{index + 1}", PriceTypes.Hard, minutes + 10, minutes);
            var card = section.Add<TimeSkipOffer>(offer.ItemID);
            card.Show(offer, Nothing);
            card.UpdateReward(income);
            card.SetCollectedAmount(index == 0 ? 2 : 0);
        }
    }
}
