namespace Velmora.Game;

/// <summary>Tells when something was bought for real money.</summary>
public interface IRealOfferPurchase
{
    event Action? OnRealPurchase;
}
