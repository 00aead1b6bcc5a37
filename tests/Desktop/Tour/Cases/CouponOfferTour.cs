/*
 * Brings a club member to zero coupons and buys the offer that this brings up. Prepare makes the
 * state, and Play closes the offer once, reopens it from its button and pays; popup and button
 * must then both be gone.
 */
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>A member of the club has no coupons left.</summary>
public sealed class CouponOfferTour() : TourCase(typeof(CouponOfferPopup))
{
    protected override GameSetup Setup =>
        new GameSetup().Sheet<BasicGameData>(static basic => basic.VipClubVersionData.VipClubVersion = (int)VipClubType.Tickets);

    protected override void Prepare(GameDriver game)
    {
        game.Get<IShopController>().OnProductPurchase(VipClubOfferFamily.OfferId);
        var tickets = game.Get<IAdSkipTickets>();
        // Tickets arrive some time after the purchase. Removing them before that would leave the
        // later ones in place.
        game.SkipUntil(() => tickets.TicketCount > 0);
        tickets.RemoveTickets(tickets.TicketCount);
    }

    protected override void Play()
    {
        LookAt<CouponOfferPopup>();
        Close<CouponOfferPopup>();
        Game.Click(nameof(ActivateCouponOfferPopup));
        Game.Click($"{nameof(CouponOfferPopup)}/{nameof(RealMoneyButton)}");
        Game.SeeNo(nameof(CouponOfferPopup));
        Game.SeeNo(nameof(ActivateCouponOfferPopup));
    }
}
