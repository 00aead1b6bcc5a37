namespace Velmora.Game;

/// <summary>Tells when the special offer has been seen.</summary>
public interface ISpecialOfferState
{
    /// <summary>The offer is on, was bought, or its first stage was claimed.</summary>
    bool FirstShowSpecialOfferIsWillActivated { get; }

    void SetCallbackSpecialOfferStateChanged(Action callback);
}
