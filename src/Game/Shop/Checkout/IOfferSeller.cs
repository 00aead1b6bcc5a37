namespace Velmora.Game;

/// <summary>Sells the offers of the catalogue by their ids.</summary>
public interface IOfferSeller
{
    /// <summary>The price in real money; empty for any other offer.</summary>
    string GetPriceText(string offerId);

    /// <summary>Takes the price or a copy that the player holds, and grants the offer. Adverts and real money count as paid.</summary>
    /// <param name="restore">The player had bought it before.</param>
    void OnProductPurchase(string id, string? orderName = null, string? orderId = null, bool restore = false);
}
