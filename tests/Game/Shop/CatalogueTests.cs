/*
 * The shop's catalogue is bought through, card by card, and the player's holdings are compared
 * with what each card shows. Owned.In takes a snapshot of the balances, boxes and permanent
 * purchases, After works out the snapshot that one purchase should lead to, and the two are
 * compared as records. Everything fixes the incomes and replaces the lootbox service, so nothing
 * but the shop moves these numbers. Other tests cover purchases without enough money, offers that
 * have no taker, and prices that never finish loading.
 */
using static Velmora.Game.PurchaseAmountType;

namespace Velmora.Game.Tests;

public sealed class CatalogueTests
{
    /// <summary>
    /// Offers of time pay their amount times these rates: an amount of 60 gives 60,000 money in the
    /// factory and 180 credits in the park.
    /// </summary>
    private const double Income = 1000, ParkIncome = 3;

    [Fact]
    public void Every_card_costs_and_grants_what_it_shows_once_and_a_kill_takes_nothing_back()
    {
        var boxes = ShopPlay.UnseenBoxes();
        using var game = new GameDriver(Everything(boxes, crystals: 5000));
        // Park offers are paid from this balance, so it has to cover all of them together.
        game.Get<IParkSoftCurrency>().AddParkSoftCurrency(1e7);
        var offers = OffersWithCards(game);
        // Guards the loop below, which would pass without checking anything if the filter returned
        // an empty list.
        Assert.True(offers.Count >= 33, $"Only {offers.Count} offers have a card");
        foreach (var offer in offers)
        {
            ScrollTo(game, offer);
            string card = $"ShopWindow/{offer.ItemID}";
            // Real prices are compared with the offer's own text, the others with the shortened
            // number. Only the end is compared, so something may stand in front of the price.
            Assert.EndsWith(offer.PriceType == PriceTypes.Real ? offer.PriceText : Utils.ShortString(offer.Price),
                game.Texts(card + "/buy")[0]);
            if (ShownGain(offer) is { } gain) Assert.Contains(game.Texts(card), text => text.EndsWith(gain, StringComparison.Ordinal));
            // Worked out from the holdings right before the press, so the effects of earlier
            // purchases are already included.
            var expected = After(offer, Owned.In(game, boxes));

            game.Press(offer.ItemID);
            // Some boxes ask first how many to buy. One is chosen, because After adds exactly one
            // box.
            if (game.Window is PurchaseMultipleLootboxesPopup) game.Click("PurchaseMultipleLootboxesPopup/buy one");
            if (game.Window is NoticeWindow) game.Click($"{nameof(NoticeWindow)}/WindowCloser");
            var owned = Owned.In(game, boxes);
            // The id is the same on both sides and is there only to name the offer when the
            // comparison fails.
            Assert.Equal((offer.ItemID, expected), (offer.ItemID, owned));
        }

        // Lets the last purchase reach the save before the kill.
        game.Pass(1.5);
        var before = Owned.In(game, boxes);
        game.Kill();
        Assert.Equal(before, Owned.In(game, boxes));
    }

    [Fact]
    public void With_too_little_nothing_is_taken_and_nothing_granted()
    {
        var boxes = ShopPlay.UnseenBoxes();
        using var game = new GameDriver(Everything(boxes, crystals: 5));
        game.Get<IParkSoftCurrency>().AddParkSoftCurrency(5);
        var before = Owned.In(game, boxes);
        foreach (var offer in game.Catalogue.Where(offer => offer.PriceType is PriceTypes.Hard or PriceTypes.Park))
            game.Shop.OnProductPurchase(offer.ItemID);
        // Boxes can also be bought through their family, a second way in that must refuse just the
        // same.
        game.Get<IShop>().Family<LootboxFamily>().Buy("PremiumLootbox", 1);
        Assert.Equal(before, Owned.In(game, boxes));
    }

    [Fact]
    public void What_nobody_grants_here_costs_nothing()
    {
        using var game = new GameDriver(new GameSetup { Crystals = 1000 });
        // These ids get no reward in this setup, so their price must not be taken either.
        foreach (string id in (string[])["LegendaryCardOffer", "CoinsManager1Space", "SkipTime1Space", "SkipTime1Park"])
            game.Shop.OnProductPurchase(id);
        Assert.Equal(1000, game.Purse.Crystals);
    }

    [Fact]
    public void No_price_in_the_shop_is_left_spinning()
    {
        using var game = new GameDriver(new GameSetup { Tier = 3 });
        foreach (var tab in Enum.GetValues<ShopTabSwitcherType>())
        {
            game.OpenShop(tab);
            // Looks at the buttons right after the tab opens; one still waiting for its price
            // fails the test.
            Assert.DoesNotContain(Sight.FindAll("ShopWindow/RealMoneyButton"), it => it.Get<RealMoneyButton>()!.WaitingState);
        }
    }

    /// <summary>The pickers work for nothing, so that only the shop changes the money.</summary>
    private static GameSetup Everything(StandIn<ILootboxes> boxes, int crystals) => new GameSetup { Tier = 3, Crystals = crystals }
        .Earning(Income)
        .Sheet<FieldWorkerData>(static row => Array.ForEach(row.FieldWorkerParametersData, static level => level.IncomePerBush = 0))
        .Replace(new StandIn<IParkIncome>().Answer(it => it.ParkIncomePerMinute, ParkIncome)
            .Answer(it => it.ParkIncomePerMinuteWithAdCampaign, ParkIncome))
        .Replace(boxes.Answer(it => it.Generate("", default), arguments => new LootboxInstance { ID = (string)arguments[0]! }));

    /// <summary>All that the shop always has and that has a price, also the boxes that later features bring out.</summary>
    private static List<ShopOfferData> OffersWithCards(GameDriver game)
    {
        // These boxes belong to later features and must be brought out before the catalogue is
        // filtered for cards.
        game.Shop.ShowWorkshopLootbox();
        game.Shop.ShowRecipeLootbox();
        game.Shop.ShowParkManagersLootbox();
        game.Shop.ShowPlayerOfficeLootboxes(true);
        // The three helper kinds are accepted by their type alone, while all others need an
        // OfferTile. Both ways also require one of the three price types.
        return [.. game.Catalogue.Where(offer => offer.PriceType is PriceTypes.Real or PriceTypes.Hard or PriceTypes.Park
            && (offer.AmountType is ManagerTime or MarketingExpert or Economist || game.Shop.GetOfferPanel<OfferTile>(offer.ItemID) is not null))];
    }

    private static void ScrollTo(GameDriver game, ShopOfferData offer)
    {
        var shop = game.Get<ShopWindow>();
        // The offer must have a panel, or the null-forgiving access throws.
        shop.SmoothScrollTo(game.Shop.GetOfferPanel<ShopOfferPanel>(offer.ItemID)!.Rect);
    }

    /// <summary>
    /// Null means that the card has no amount to compare, and the caller then skips that check.
    /// </summary>
    private static string? ShownGain(ShopOfferData offer) => offer.AmountType switch
    {
        Hard or CoinsManager or AdSkipTicket => $"{offer.Amount:N0}",
        Time => Utils.ShortString(offer.Amount * Income),
        ParkTime => Utils.ShortString(offer.Amount * ParkIncome),
        _ => null,
    };

    /// <summary>
    /// The price is taken first and the reward is added to that result, so an offer may pay into
    /// the balance it was bought from. A park time offer of amount 60 for 50 crystals gives 50
    /// crystals less and 180 credits more. Real prices change no balance, and a kind without its
    /// own case counts as one permanent purchase.
    /// </summary>
    private static Owned After(ShopOfferData offer, Owned owned)
    {
        if (offer.PriceType == PriceTypes.Hard) owned = owned with { Crystals = owned.Crystals - (int)offer.Price };
        if (offer.PriceType == PriceTypes.Park) owned = owned with { Credits = owned.Credits - offer.Price };
        return offer.AmountType switch
        {
            Hard => owned with { Crystals = owned.Crystals + offer.Amount },
            CoinsManager => owned with { Coins = owned.Coins + offer.Amount },
            AdSkipTicket => owned with { Coupons = owned.Coupons + offer.Amount },
            Time => owned with { Money = owned.Money + offer.Amount * Income },
            ParkTime => owned with { Credits = owned.Credits + offer.Amount * ParkIncome },
            Lootbox => owned with { Boxes = owned.Boxes + 1 },
            _ => owned with { ForGood = owned.ForGood + 1 },
        };
    }

    /// <param name="ForGood">Helpers and decorations.</param>
    private sealed record Owned(double Money, int Crystals, int Coins, double Credits, int Coupons, int Boxes, int ForGood)
    {
        public static Owned In(GameDriver game, StandIn<ILootboxes> boxes)
        {
            // Only the number of true entries is kept, so After can add one without knowing which
            // helper or decoration it was.
            bool[] bought =
            [
                game.Get<IOfflineManagerOffer>().IsManagerActive, game.Get<IMarketingExpert>().IsMarketingExpertEnabled,
                game.Get<IParkOfflineManager>().IsManagerActive, game.Get<IEconomist>().IsEconomistPurchased,
                .. game.Catalogue.Where(offer => offer.AmountType == Decoration)
                    .Select(offer => game.Get<IParkDecoration>().IsDecorationPurchased(offer.ItemID)),
            ];
            return new(game.Purse.Money, game.Purse.Crystals, game.Purse.ManagerCoins, game.Get<IParkSoftCurrency>().ParkSoftBalance,
                game.Get<IAdSkipTickets>().TicketCount, boxes.Filled(), bought.Count(it => it));
        }
    }
}
