namespace Velmora.Game;

/// <summary>The card of a pack of manager coins.</summary>
public sealed class ManagerCoinsOffer : OfferTile
{
    public void Show(ShopOfferData offer, Action buy)
    {
        ShowHeap("currency/manager", Tint.Green, HeapOfThree(offer));
        NameText.Text = $"{offer.Amount:N0}";
        ShowPrice(offer, buy);
    }
}
