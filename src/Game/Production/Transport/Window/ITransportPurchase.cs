namespace Velmora.Game;

/// <summary>Buys vehicles for whoever asks.</summary>
public interface ITransportPurchase
{
    void PurchaseBerryLoader();

    /// <summary>One more vehicle or better ones, whichever costs less; null when money can buy neither.</summary>
    Remedy? CheapestFor(ITransportsController fleet);
}
