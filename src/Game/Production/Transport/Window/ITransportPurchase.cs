namespace Velmora.Game;

/// <summary>Buys vehicles for whoever asks.</summary>
public interface ITransportPurchase
{
    void PurchaseBerryLoader();
}
