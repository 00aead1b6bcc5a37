using static Velmora.Game.Tests.OfferPlay;

namespace Velmora.Game.Tests;

/// <summary>The sale of the club, and the coupon offer for its members.</summary>
public sealed class ClubOfferTests
{
    [Fact]
    public void The_club_costs_half_only_during_its_sale_and_brings_its_manager_once()
    {
        // These locals are the club's memory. They live outside the game, so membership and the
        // claimed card survive its restarts.
        bool isMember = false, hasCard = false;
        var club = new StandIn<IVipClub>()
            .Answer(static it => it.Purchased, _ => isMember).Instead(static it => it.SetPurchased(true, false), _ => isMember = true)
            .Answer(static it => it.ManagerCardClaimed, _ => hasCard).Instead(static it => it.ClaimCard(), _ => hasCard = true);
        using var game = new GameDriver(new GameSetup { Offers = true }.Replace(club));
        game.Get<IAdSkipTickets>().AddTickets(3);
        // The sale has not begun, so its offer id must not sell the club yet.
        game.Buy(VipClubOfferFamily.SaleOfferId);
        Assert.False(game.Get<IVipClub>().Purchased);

        game.Restart(away: 73 * Hour);
        Assert.Equal([typeof(VipClubOfferWindow)], game.Settle());
        game.Buy(VipClubOfferFamily.SaleOfferId);
        // The regular offer is bought on top of the sale; the manager's card must still come only
        // once. The 3 tickets given at the start are gone by then.
        game.Buy(VipClubOfferFamily.OfferId);
        game.Pass(1.2);
        game.Kill();
        Assert.Empty(game.Settle());
        Assert.True(game.Get<IVipClub>().Purchased);
        Assert.Equal((1, 0), (game.CardsOf("hard.manager"), game.Get<IAdSkipTickets>().TicketCount));
        Assert.False(game.Sees(nameof(ActivateVipOffer)));
    }

    [Theory]
    [InlineData(CityEventType.None)]
    [InlineData(CityEventType.Water)]
    public void Used_up_coupons_double_one_pack_and_only_once_a_day(CityEventType city)
    {
        using var game = MemberWithoutCoupons(city);
        var tickets = game.Get<IAdSkipTickets>();
        game.Click($"{nameof(CouponOfferPopup)}/ADS.Skip1/{nameof(RealMoneyButton)}");
        Assert.Equal(20, tickets.TicketCount);

        // Uses up the doubled pack on the same day. No second offer may come, so the next pack
        // brings its plain 10.
        tickets.RemoveTickets(20);
        Assert.Empty(game.Settle());
        game.Buy("ADS.Skip1");
        Assert.Equal(10, tickets.TicketCount);
        Assert.Equal("ad coupons", CouponPackFamily.CheckVipTicketsBuy("ad coupons"));
    }

    [Fact]
    public void The_coupon_offer_ends_with_its_hour_and_comes_once_more_as_a_last_chance()
    {
        using var game = MemberWithoutCoupons();
        Assert.Equal([typeof(CouponOfferPopup)], game.Settle());
        game.OpenShop(ShopTabSwitcherType.Others);
        game.Skip(61 * Minute); // the last chance waits for the shop to close
        game.Buy("ADS.Skip1");
        Assert.Equal(10, game.Get<IAdSkipTickets>().TicketCount);

        game.ComeBack(away: Minute);
        Assert.Contains("Last chance!", game.Texts(nameof(CouponOfferPopup)));
        game.Settle();
        // The last chance has been closed, so this pack is not doubled: 10 + 10 = 20, where a
        // doubled one would make 30.
        game.Buy("ADS.Skip1");
        Assert.Equal(20, game.Get<IAdSkipTickets>().TicketCount);
    }

    /// <summary>
    /// Builds a game for a ticket-type member; the caller owns it and must dispose it.
    /// </summary>
    private static GameDriver MemberWithoutCoupons(CityEventType city = CityEventType.None)
    {
        var club = new StandIn<IVipClub>().Answer(static it => it.Purchased, true).Answer(static it => it.Type, VipClubType.Tickets);
        var game = new GameDriver(new GameSetup { City = city }.Replace(club.Answer(static it => it.ManagerCardClaimed, true)));
        // One ticket is added and taken away so that the count falls to zero during play, which
        // brings up the coupon offer.
        game.Get<IAdSkipTickets>().AddTickets(1);
        game.Get<IAdSkipTickets>().RemoveTickets(1);
        return game;
    }
}
