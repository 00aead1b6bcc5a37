namespace Velmora.Game;

/// <summary>Buys vehicles for whoever asks.</summary>
public interface ITransportPurchase
{
    void PurchaseBerryLoader();

    /// <summary>Of one more vehicle or a better one, whichever costs less; null when money can buy neither.</summary>
    double? LeastPriceOf(ITransportsController fleet);
}
