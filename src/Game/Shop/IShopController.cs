namespace Velmora.Game;

/// <summary>The shop, as others see it. Its offer at the start of an event counts only in the event's city.</summary>
public interface IShopController : IOfferSeller
{
    /// <summary>From the purchase of the special offer until its reward is claimed.</summary>
    bool IsBlockingInterstitials { get; }

    /// <summary>Seconds until an advert brings a box again; -1 when there is no wait.</summary>
    long TimeUntilLootboxAppear { get; }

    /// <summary>The first box, in an event's city the first dice, came without an advert.</summary>
    bool IsFreeLootboxClaimed { get; }

    /// <summary>Minutes more of paid absence that the offer gives.</summary>
    int GetEventStartOfferOfflineMod { get; }

    /// <summary>What the offer multiplies the income by; 1 without it.</summary>
    int GetEventStartOfferProductionMod { get; }

    /// <summary>0 for an offer that the catalogue does not have.</summary>
    int GetHardPrice(string offerId);

    /// <summary>Null when the offer has no card of this class.</summary>
    T? GetOfferPanel<T>(string offerId) where T : ShopOfferPanel;

    /// <summary>The listener hears the minutes of every time skip of the factory.</summary>
    void SetOnTimeSkipPurchase(Action<int> callback);

    // ---------- boxes ----------

    LootboxOffer? GetLootboxOffer(string offerId);

    void ShowWorkshopLootbox();

    void ShowRecipeLootbox();

    void ShowParkManagersLootbox();

    void ShowPlayerOfficeLootboxes(bool value);

    // ---------- offers for a while ----------

    void ShowWorkshopCampaignOffer(bool isBig);

    void TryShowParkCampaignOfferWindow();

    /// <returns>When the sale ends.</returns>
    GameTimestamp ForceStartVipClubSaleOffer();

    // ---------- the cities of events ----------

    /// <summary>The first tank of an event's city has grown enough for the city's offers.</summary>
    void StartEventSpecialOfferTimer();

    /// <inheritdoc cref="StartEventSpecialOfferTimer"/>
    void TriggerEventStartOffer();

    void StartEventSetCubesOfferTimer();

    /// <summary>The card of the dice that adverts bring; null outside that city.</summary>
    DiceGameMovePackOffer? GetDiceGameMovePackOffer(CityEventType eventType);

    void EnableEventOffer(string offerId);

    /// <summary>The special offer of the city ends in a few seconds.</summary>
    void ResetSpecialOffer();

    /// <returns>The window to open, if there is one.</returns>
    PanelBase? TryShowEventStartOffer();

    void EnableBigLegendaryOffer();
}
