namespace Velmora.Game;

/// <summary>The offer in three stages that follows the first order.</summary>
[Pending]
public sealed class SpecialOfferFamily : OfferFamily, ISpecialOffer, ISpecialOfferState
{
    public bool IsBlockingInterstitials => false;

    public bool FirstShowSpecialOfferIsWillActivated => false;

    public void ActivateSpecialOffer() { }

    public void SetCallbackSpecialOfferStateChanged(Action callback) { }
}
