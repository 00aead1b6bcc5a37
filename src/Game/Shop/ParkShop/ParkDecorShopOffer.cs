using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The card of a fountain for the park.</summary>
public sealed class ParkDecorShopOffer : OfferTile
{
    private Area _sold = null!;

    public void Show(ShopOfferData offer, Action buy)
    {
        ShowHeap(ParkDecorations.ModelOf(offer.ItemID), Tint.Teal);
        NameText.Size = TextSize.Medium;
        NameText.Wrap = true;
        NameText.Say(offer.ItemID);
        ShowPrice(offer, buy);
        _sold = AddFoot("sold").AsRow(Gap.Tight, align: TextAlign.Middle).Hidden();
        _sold.Icon("sign/tick", 56);
        _sold.Good("sold.shop.park", TextSize.Medium);
    }

    public void SetSold(bool value)
    {
        Prices.Object.SetActive(!value);
        _sold.Object.SetActive(value);
    }
}
