/*
 * Compares three things for each offer: the catalogue's row, the texts in its window and what the
 * player holds after buying. Texts are read before the purchase and amounts after it, in several
 * tests after a kill, so that a gift which was not saved is noticed. Amounts turns differences in
 * holdings into the form the tiles use. The last test leaves prices aside: MoveClock shifts the
 * device's time and UseGifts measures what a day's gifts have become.
 */
using static Velmora.Game.Tests.OfferPlay;

namespace Velmora.Game.Tests;

/// <summary>The rows of the catalogue that are sold outside the shop's tabs: what their windows show is what they cost and give.</summary>
public sealed class OfferCatalogueTests
{
    [Fact]
    public void While_everything_runs_every_window_shows_the_price_of_its_row()
    {
        using var game = new GameDriver(new GameSetup { Offers = true, Tier = 5 }.Saved("workshop.stage", 3));
        // The days away and the calls below bring the campaigns to run together, so that every
        // window in the list has an offer to show.
        game.Restart(away: 4 * Day);
        game.Get<ISpecialOffer>().ActivateSpecialOffer();
        game.Get<IShopController>().ShowWorkshopCampaignOffer(isBig: true);
        game.CompleteOrder();
        game.Settle();
        PanelBase[] windows =
        [
            game.Get<SpecialOfferWindow>(), game.Get<ReinforcementCampaignOfferWindow>(), game.Get<WorkshopCampaignOfferWindow>(),
            game.Get<ParkCampaignOfferWindow>(), game.Get<WeekOfferPopup>(), game.Get<VipClubOfferWindow>(), game.Get<PigBankWindow>(),
        ];
        List<string> sold = [];
        foreach (var window in windows)
        {
            window.Activate();
            game.Skip(1);
            foreach (var button in window.Object.GetAllBelow<RealMoneyButton>())
            {
                // A button still waiting for its price would make the next check meaningless, so
                // that is ruled out first, with the offer named in the failure.
                Assert.False(button.WaitingState, button.OfferName);
                // Only the end of the first text is compared, as other words may stand before the
                // price.
                Assert.EndsWith(game.Catalogue[button.OfferName].PriceText, Sight.TextsOf(button.Object)[0]);
                sold.Add(button.OfferName);
            }
            game.CloseWindows();
        }
        // The order counts: it follows the list of windows and, within one, its buttons. Seven
        // windows give eight offers because the pig bank has two buttons.
        Assert.Equal(["Special.Offer", "ReinforcementCampaign", "WorkshopMaterialOfferBig", "ParkAction", "WeekAction3",
            "Vip.Club", "PigBank", "PigBankUpgrade"], sold);
    }

    [Fact]
    public void The_club_on_sale_and_a_larger_pig_bank_give_what_they_show_and_outlast_a_kill()
    {
        using var game = new GameDriver(new GameSetup { Offers = true, Crystals = 0 });
        game.ComeBack(away: 73 * Hour);
        const string Sale = $"{nameof(VipClubOfferWindow)}/buy on sale";
        // The price on the sale button must be that of the sale's own row, not that of the regular
        // club.
        Assert.Contains(game.Catalogue[VipClubOfferFamily.SaleOfferId].PriceText, game.Texts(Sale));
        game.Click(Sale);
        game.Settle();

        game.Click(nameof(ActivatePigBankPanelButton));
        // Read before the upgrade is bought, as these texts are the promise that the purse is held
        // against.
        string[] shown = game.Texts(nameof(PigBankWindow));
        game.Click($"{nameof(PigBankWindow)}/upgrade");
        game.Pass(1.2);
        game.Kill();
        Assert.Equal((true, 1), (game.Get<IVipClub>().Purchased, game.CardsOf("hard.manager")));
        // The purse began at 0, so what it holds is just what the bank paid out: its full
        // capacity, as read after the kill.
        Assert.Equal(game.Get<IPigBank>().Capacity(), game.Purse.Crystals);
        Assert.Contains(Money.Of("currency/hard", $"{game.Purse.Crystals}"), shown);
    }

    [Fact]
    public void The_small_materials_and_the_second_weeks_paid_step_give_what_their_tiles_show_once()
    {
        using var game = new GameDriver(new GameSetup { Offers = true, Tier = 3, Crystals = 0 }.Saved("workshop.stage", 3));
        // Asks for the workshop at each call, so it can also be used after the game was killed.
        int Wood() => game.Get<IWorkshop>().GetCollectedMaterialByType(ProductType.BuildMaterial1);
        game.Restart(away: 11 * Day);
        game.Settle();
        // Takes steps 5 and 6 without clicks, so that the paid step 7, third in its week, is the
        // next one.
        foreach (int number in (int[])[5, 6]) game.Get<WeekOfferPopup>().StepTaken.Raise(number);
        game.Settle();
        var (crystals, boxes, wood) = (game.Purse.Crystals, game.Held.GetStackCount("PremiumLootbox"), Wood());

        game.Click(nameof(ActivateWeekOfferButton));
        string[] step = game.Texts($"{nameof(WeekOfferPopup)}/step 3");
        game.Click($"{nameof(WeekOfferPopup)}/step 3/buy");
        // Buys again what was just bought with the click. If it paid twice, the differences would
        // be double and match no text on the tile.
        game.Buy("WeekAction7");
        game.Settle();
        // The tile may show more texts than these; Superset asks only that both amounts are among
        // them.
        Assert.Superset(Amounts(game.Purse.Crystals - crystals, game.Held.GetStackCount("PremiumLootbox") - boxes), step.ToHashSet());

        game.Get<IShopController>().ShowWorkshopCampaignOffer(isBig: false);
        ShopController.EndPause();
        game.Until(() => game.Window is WorkshopCampaignOfferWindow);
        string[] materials = game.Texts(nameof(WorkshopCampaignOfferWindow));
        game.Click($"{nameof(WorkshopCampaignOfferWindow)}/buy");
        // A second purchase here as well: the wood gained must still be the amount shown, not
        // twice that.
        game.Buy(WorkshopCampaignFamily.SmallOffer);
        game.Pass(1.2);
        game.Kill();
        Assert.Superset(Amounts(Wood() - wood), materials.ToHashSet());
        // Step 7 was bought twice but moves the week on only once, to 8.
        Assert.Equal(8, game.Family<WeekOfferFamily>().NextStep!.Number);
    }

    [Fact]
    public void Boosters_and_the_royal_case_cost_the_crystals_they_show_and_lead_on_when_those_are_missing()
    {
        const string Boosters = $"{nameof(WarehouseUiView)}/{nameof(WarehouseBoosterPanel)}";
        // The case is made to hold a medal, so that no crystals won from it disturb the check for
        // an empty purse.
        using var game = new GameDriver(new GameSetup { Tier = 2, Crystals = 0 }
            .Sheet<SpecialDeliveryPoolData>(static row => row.LevelData[1] = row.RewardID == "MedalPrestige" ? 100 : 0));
        // Both boosters use the same kind of panel, and the #2 tells the second from the first.
        foreach (var (id, opener, card) in new[]
                 {
                     ("SuddenSaleBoostHard", nameof(ActivateWarehousePanelButton), Boosters),
                     ("TimerSpeedBoostHard", nameof(ActivateWarehousePanelButton), Boosters + "#2"),
                     ("SpecialDelivery3", nameof(ActivateSpecialDeliveryButton), $"{nameof(SpecialDeliveryWindow)}/SpecialDelivery3"),
                 })
        {
            string button = $"{card}/{nameof(HardMoneyButton)}";
            int price = (int)game.Catalogue[id].Price;
            // One crystal short is the nearest case that must fail: the window for buying crystals
            // opens and nothing is taken.
            game.Purse.Crystals = price - 1;
            game.Click(opener);
            Assert.Contains($"<sprite=1> {price}", game.Texts(button));
            game.Click(button);
            Assert.Equal((typeof(OfferBuyHardWindow), price - 1), (game.Window?.GetType(), game.Purse.Crystals));

            // Closes only the window on top. The card below is still open, so its button can be
            // clicked again without the opener.
            game.Window!.CloseQuiet();
            game.Purse.Crystals = price;
            game.Click(button);
            Assert.Equal(0, game.Purse.Crystals);
            game.Settle();
        }
        Assert.True(game.Get<ISpeedMod>().SpeedModeState && game.Get<ISuddenSale>().IsSuddenSaleActive);
    }

    /// <summary>
    /// Without a time server a start believes the clock: set ahead, it brings the gifts of that day, but setting it back and forth brings no others.
    /// </summary>
    [Fact]
    public void A_moved_clock_repeats_no_free_case_and_no_coupons_of_the_club()
    {
        using var game = new GameDriver(new GameSetup { Tier = 2 }
            .Sheet<BasicGameData>(static basic => basic.VipClubVersionData.VipClubVersion = (int)VipClubType.Tickets));
        game.Buy(VipClubOfferFamily.OfferId);
        // The first day gives 10 coupons and opens the first of 5 cases.
        Assert.Equal((10, "1/5"), UseGifts(game));
        MoveClock(game, days: 7);
        // Moving the clock while the game runs brings nothing; only the start after the kill
        // accepts the new day.
        Assert.Equal((0, "1/5"), UseGifts(game));
        game.Kill();
        Assert.Equal((10, "2/5"), UseGifts(game));
        // The clock stands at day 7 when the loop begins, and the moves take it to -7, 7, 0 and 7.
        // No start lies beyond the day already reached, so none may bring gifts.
        foreach (int days in (int[])[-14, 14, -7, 7])
        {
            MoveClock(game, days);
            game.Kill();
            Assert.Equal((0, "2/5"), UseGifts(game));
        }
    }

    private static HashSet<string> Amounts(params int[] counts) => [.. counts.Select(static count => $"×{count}")];

    private static void MoveClock(GameDriver game, int days) => game.Host.DeviceTime = game.Host.DeviceTime.AddDays(days);

    /// <summary>
    /// Takes the free case if it is available, then removes all coupons, so that the next call
    /// counts only new ones. A repeated call on the same day therefore returns 0 and an unchanged
    /// caption.
    /// </summary>
    private static (int Coupons, string Cases) UseGifts(GameDriver game)
    {
        ((SpecialDeliveryController)game.Get<ISpecialDelivery>()).OnCaseClick("SpecialDelivery1");
        game.Settle();
        int coupons = game.Get<IAdSkipTickets>().TicketCount;
        game.Get<IAdSkipTickets>().RemoveTickets(coupons);
        game.Settle();
        return (coupons, game.Get<ActivateSpecialDeliveryButton>().Caption.Text);
    }
}
