/*
 * Sets the kind of club in the sheets, buys the membership and checks adverts, incomes, coupons
 * and limits, mostly again after a kill or restart. ClubOf picks the kind for most tests; others
 * leave the sheets' own kind or force restrictions on top of it. Purchases go through the window
 * where its path matters, and through game.Buy where only the result does. Settle follows most
 * steps, so that pending windows and rewards are dealt with before the next check.
 */
using static Velmora.Game.Tests.OfferPlay;

namespace Velmora.Game.Tests;

/// <summary>What the three kinds of club give, and what happens when the sheets change the kind.</summary>
public sealed class VipClubTests
{
    [Theory]
    [InlineData(VipClubType.Permanent, false, 2f, 0)]
    [InlineData(VipClubType.Limited, false, 2f, 0)]
    [InlineData(VipClubType.Tickets, true, 1f, 10)]
    public void A_member_has_what_his_kind_of_club_gives_also_after_a_kill(VipClubType type, bool hasAdverts, float orders, int tickets)
    {
        using var game = new GameDriver(ClubOf(type));
        // The state before joining, without which the checks below could pass for a purchase that
        // changed nothing.
        Assert.Equal((true, 1f), (AdController.AdsEnabled, game.Get<IVipClub>().OfflineIncomeModifier));
        game.Click(nameof(ActivateVipOffer));
        game.Click($"{nameof(VipClubOfferWindow)}/buy");
        game.SeeRewards();
        Assert.Null(game.Window);
        game.Settle();
        // Checked before the kill as well as after it, so that a benefit which appears only on
        // loading would be noticed.
        Assert.Equal(hasAdverts, AdController.AdsEnabled);
        game.Kill();
        game.Settle();

        var club = game.Get<IVipClub>();
        Assert.Equal((true, type, 2f, orders), (club.Purchased, club.Type, club.OfflineIncomeModifier, club.OrderRewardModifier));
        // One manager card, not two: loading a saved membership must not hand out the joining gift
        // again.
        Assert.Equal((hasAdverts, tickets, 1), (AdController.AdsEnabled, game.Get<IAdSkipTickets>().TicketCount, game.CardsOf("hard.manager")));
    }

    [Theory]
    [InlineData(VipClubType.Permanent, "No ads")]
    [InlineData(VipClubType.Tickets, "10 every day")]
    public void Its_banner_below_an_offer_promises_what_that_club_gives(VipClubType type, string promise)
    {
        using var game = new GameDriver(ClubOf(type));
        game.Get<SpeedUpOfferWindow>().Activate(hasBanner: true);

        Assert.Contains(promise, string.Join('|', game.Texts($"{nameof(SpeedUpOfferWindow)}/{nameof(VipClubOfferBanner)}")));
    }

    [Fact]
    public void Coupons_are_refilled_once_a_day_and_do_not_pile_up()
    {
        using var game = new GameDriver(ClubOf(VipClubType.Tickets));
        game.Buy(VipClubOfferFamily.OfferId);
        game.Settle();
        game.Get<IAdSkipTickets>().RemoveTickets(4);
        game.Settle();
        // Settling on the same day refills nothing, so 10 less 4 stays 6.
        Assert.Equal(6, game.Get<IAdSkipTickets>().TicketCount);
        game.Restart(away: 3 * Day);
        game.Settle();
        // Three days away fill the coupons up to 10. Adding 10 for each day would have given 36.
        Assert.Equal(10, game.Get<IAdSkipTickets>().TicketCount);
    }

    [Fact]
    public void The_days_coupons_come_at_midnight_and_show_when_the_player_is_done_with_his_window()
    {
        using var game = new GameDriver(ClubOf(VipClubType.Tickets));
        game.Buy(VipClubOfferFamily.OfferId);
        game.Settle();
        game.Get<IAdSkipTickets>().RemoveTickets(4);
        game.Click(nameof(ActivateShopWindowButton));
        // The day changes while the shop window is open. The coupons are counted at once, but
        // their effect is held back until no window covers it.
        game.MoveClock(Day);
        game.Pass(1.5);
        Assert.Equal(10, game.Get<IAdSkipTickets>().TicketCount);
        Assert.False(game.Sees(nameof(RewardEffect)));

        game.CloseWindows();
        game.Until(() => game.Sees(nameof(RewardEffect)));
    }

    [Fact]
    public void Forced_limits_hold_from_the_purchase_on_and_move_one_day_at_a_time()
    {
        using var game = new GameDriver(new GameSetup().Sheet<BasicGameData>(static basic => basic.VipClubVersionData.ForceAdRestrictions = true));
        // Forcing the restrictions in the sheets is not enough by itself; they begin with the
        // purchase.
        Assert.False(game.Get<IVipClub>().AdRestrictionsState);
        game.Buy(VipClubOfferFamily.OfferId);
        game.Settle();
        Assert.True(game.Get<IVipClub>().AdRestrictionsState);
        // Each round lies three days after the one before, yet the limit goes down one step only:
        // 10, 8, 6. The second 6 shows that the last step holds.
        foreach (int boxes in (int[])[10, 8, 6, 6])
        {
            Assert.Equal(boxes, game.Get<IVipClubLimits>().DailyLootboxesCount);
            game.Restart(away: 3 * Day);
        }
    }

    [Fact]
    public void A_payer_who_lets_his_sale_pass_has_the_last_limits_until_he_joins()
    {
        using var game = new GameDriver(ClubOf(VipClubType.Limited).Switch("0.8.6", static row => row.A4 = true).ExpectError("OFFER FORCE START"));
        // This purchase makes him a payer without making him a member, and the restrictions apply
        // to him all the same.
        game.Buy("Hard2");
        game.Settle();
        Assert.True(game.Get<IVipClub>().AdRestrictionsState);
        game.Restart(away: 6 * Day);
        // Once the sale has passed, the limit is 5. Joining raises it to 8 at once, with no
        // restart between.
        Assert.Equal(5, game.Get<IVipClubLimits>().DailyLootboxesCount);
        game.Buy(VipClubOfferFamily.OfferId);
        Assert.Equal(8, game.Get<IVipClubLimits>().DailyLootboxesCount);
    }

    [Fact]
    public void A_member_whose_coupons_are_abolished_is_told_once()
    {
        // The saved membership is of the coupon kind while the sheets keep their own kind, and
        // this difference makes the club's window open by itself.
        using var game = new GameDriver(new GameSetup()
            .Saved("vipClub.purchased", true).Saved("vipClub.cardClaimed", true)
            .Saved("vipClub.snapshot", new VipCLubSnapshot { GDType = VipClubType.Tickets }));
        game.Until(() => game.Window is VipClubOfferWindow);
        // He has already paid, so the window offers no purchase and adverts stay off.
        Assert.False(game.Sees($"{nameof(VipClubOfferWindow)}/buy") || AdController.AdsEnabled);
        game.Settle();
        game.Restart();
        // An empty result means that nothing came up while settling, so the notice was not
        // repeated after the restart.
        Assert.Empty(game.Settle());
    }

    [Fact]
    public void The_banners_of_the_investor_and_the_greeting_lead_to_the_club_and_the_greetings_money_is_not_lost()
    {
        using var game = new GameDriver(new GameSetup { Tier = 2, Money = 0 }.Earning(1000));
        game.Get<SideOffersPanel>().SetOfferEnabled(SideOfferType.Investor, true);
        game.Click($"{nameof(SideOffersPanel)}/{SideOfferType.Investor}");
        game.Click($"{nameof(InvestorPanelView)}/{nameof(VipClubOfferBanner)}");
        Assert.IsType<VipClubOfferWindow>(game.Window);
        game.Settle();

        game.Restart(away: 5 * Hour);
        game.Until(() => game.Window is WelcomeDialogView);
        // Read while the greeting is still open and its money not yet collected. The banner then
        // leads away from the greeting, and the last check shows that the money arrived
        // nevertheless.
        double before = game.Purse.Money;
        game.Click($"{nameof(WelcomeDialogView)}/{nameof(VipClubOfferBanner)}");
        game.Click($"{nameof(VipClubOfferWindow)}/buy");
        game.SeeRewards();
        // A member sees no button on the banner, as there is nothing left to sell him.
        Assert.False(game.Sees($"{nameof(VipClubOfferBanner)}/{nameof(Engine.Button)}"));
        game.Settle();
        Assert.True(game.Get<IVipClub>().Purchased);
        Assert.True(game.Purse.Money > before);
    }

    /// <summary>
    /// The sheet holds the kind as a number, so the value of the enum member is written into it.
    /// </summary>
    private static GameSetup ClubOf(VipClubType type) =>
        new GameSetup().Sheet<BasicGameData>(basic => basic.VipClubVersionData.VipClubVersion = (int)type);
}
