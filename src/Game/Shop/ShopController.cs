namespace Velmora.Game;

/// <summary>Sells offers and hands out what they hold.</summary>
[Pending]
public sealed class ShopController :
    IInit, ILateInit, IFocus, ITick, IInternetUser, IDatabaseUser, IGameDataConsumer, IResetEventData, IShopController, IOffersCollector,
    IRealOfferPurchase, ISpecialOffer, ISpecialOfferState
{
    [Inject] private ActivateShopWindowButton? _activateButton = null;
    [Inject] private ShopWindow? _window = null;
    [Inject] private CurrencyPanelView? _currencyPanel = null;

    public Type ContainerType => typeof(ShopDataContainer);

    public int GetEventStartOfferOfflineMod => 0;

    public int GetEventStartOfferProductionMod => 1;

    /// <summary>Whoever wants more of a currency finds it here.</summary>
    public void Init()
    {
        _activateButton?.SetButtonCallback(Open);
        _currencyPanel?.SetSoftCurrencyAddButtonCallback(Open);
        _currencyPanel?.SetHardCurrencyAddButtonCallback(Open);
        _currencyPanel?.SetManagerCoinsAddButtonCallback(Open);
        _currencyPanel?.SetParkSoftCurrencyAddButtonCallback(Open);
        _currencyPanel?.SetAdCouponsAddButtonCallback(Open);
        _currencyPanel?.SetDicesAddButtonCallback(Open);
    }

    public void LateInit() { }

    public void FocusChange(bool status) { }

    public void Tick() { }

    public void OnNetworkStateChanged(bool available) { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void ResetEventData(ICityEvent startedEvent) { }

    private void Open() => _window?.Activate();

    public void StartEventSpecialOfferTimer() { }

    public void TriggerEventStartOffer() { }

    public void ActivateSpecialOffer() { }

    public int GetHardPrice(string offerId) => 0;

    public bool IsBlockingInterstitials => false;

    /// <summary>What the reports call a purchase that would go by this name.</summary>
    public static string CheckVipTicketsBuy(string actionName) => actionName;

    public bool FirstShowSpecialOfferIsWillActivated => false;

    public void SetCallbackSpecialOfferStateChanged(Action callback) { }

    public long TimeUntilLootboxAppear => -1;
}
