namespace Velmora.Game;

/// <summary>The shop, as others see it. Its offer at the start of an event counts only in the event's city.</summary>
public interface IShopController
{
    /// <summary>Minutes more of paid absence that the offer gives.</summary>
    int GetEventStartOfferOfflineMod { get; }

    /// <summary>What the offer multiplies the income by; 1 without it.</summary>
    int GetEventStartOfferProductionMod { get; }

    /// <summary>The first tank of an event's city has grown enough for the city's offers.</summary>
    void StartEventSpecialOfferTimer();

    /// <inheritdoc cref="StartEventSpecialOfferTimer"/>
    void TriggerEventStartOffer();

    /// <summary>0 for an offer that the catalogue does not have.</summary>
    int GetHardPrice(string offerId);

    /// <summary>From the purchase of the special offer until its reward is claimed.</summary>
    bool IsBlockingInterstitials { get; }

    /// <summary>Seconds until an advert brings a box again; -1 when there is no wait.</summary>
    long TimeUntilLootboxAppear { get; }
}
