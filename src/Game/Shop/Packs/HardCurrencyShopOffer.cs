namespace Velmora.Game;

/// <summary>The card of a pack of crystals.</summary>
public sealed class HardCurrencyShopOffer : OfferTile
{
    /// <param name="smallest">The pack against which this one tells how much more it gives for the money.</param>
    public void Show(ShopOfferData offer, ShopOfferData smallest)
    {
        const int Step = 5;
        ShowHeap("currency/hard", Tint.Blue, offer.ItemID.ExtractInt() - 1);
        NameText.Text = $"{offer.Amount:N0}";
        ShowPrice(offer, null);
        double percentMore = 100 * (offer.Amount / offer.Price / (smallest.Amount / smallest.Price) - 1);
        int shown = (int)(percentMore / Step) * Step;
        if (shown > 0) AddSticker(Tint.Green).Text = $"+{shown}%";
    }
}
