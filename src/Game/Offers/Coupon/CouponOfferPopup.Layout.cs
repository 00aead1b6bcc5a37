/*
 * Builds the coupon popup's dialog from top to bottom, and keeps the grid and the label that
 * ShowPacks and SetTicketCount fill later.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class CouponOfferPopup : ILayout
{
    private Area _packs = null!;
    private TextLabel _ticketCount = null!;

    public void Build(Area area)
    {
        var content = area.In(Theme.Vip).Dialog("FeverCoupons.shop").Content;
        var stage = content.Stage(Backdrop.Teal, 560, words: 130);
        stage.Prop("ticket/advert", -305, 80, 230, -24);
        stage.Prop("ticket/advert", 305, 80, 230, 24);
        stage.Hero("ticket/advert");
        stage.Label(Phrase.Plain($"×{AdCouponOffer.SaleFactor}"), TextSize.Number);
        CountDownIn(stage.Timer());

        var body = content.Body();
        body.Message("coupon.offer.desc");
        // Left empty here, because ShowPacks takes any child as a sign that the packs are already
        // in place.
        _packs = body.Centred().Grid(3, 280, OfferTile.Height);
        _ticketCount = body.Description(size: TextSize.Medium, align: TextAlign.Middle);
    }
}
