namespace Velmora.Game;

/// <summary>Shows the packs of coupons while they are doubled.</summary>
[Window]
public sealed partial class CouponOfferPopup : TimedOfferWindow
{
    /// <summary>The packs never change, so only the first call adds their cards.</summary>
    public void ShowPacks(IEnumerable<ShopOfferData> packs)
    {
        if (_packs.Object.Children.Count > 0) return;
        foreach (var pack in packs)
        {
            var card = _packs.Add<AdCouponOffer>().Named(pack.ItemID);
            card.Show(pack);
            card.SetSale(true);
        }
    }

    public void SetTicketCount(int count) => _ticketCount.Say("coupon.offer.held", Money.AdTickets(count));
}
