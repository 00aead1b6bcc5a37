namespace Velmora.Game;

/// <summary>The card of a pack of coupons, which a sale doubles.</summary>
public sealed class AdCouponOffer : OfferTile
{
    public const int SaleFactor = 2;

    private Sign _sale = null!;
    private int _amount;

    public void Show(ShopOfferData offer)
    {
        _amount = offer.Amount;
        ShowHeap("ticket/advert", Tint.Violet, HeapOfThree(offer));
        ShowPrice(offer, null);
        _sale = AddSticker(Tint.Red);
        SetSale(false);
    }

    public void SetSale(bool isOn)
    {
        Card.Recolour(isOn ? Tint.Yellow : Tint.White);
        NameText.Text = isOn ? $"{_amount} {Money.Icon("sign/next")} {SaleFactor * _amount}" : $"{_amount}";
        _sale.Text = isOn ? $"×{SaleFactor}" : "";
    }
}
