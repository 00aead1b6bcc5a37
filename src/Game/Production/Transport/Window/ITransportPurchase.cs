namespace Velmora.Game;

/// <summary>Buys vehicles for the player.</summary>
public interface ITransportPurchase
{
    void PurchaseBerryLoader();
}
