/*
 * Connects the rows of the transport window with the fleets behind them. A click looks up the
 * fleet by its type, checks its limit, takes the money, changes the fleet and then refreshes every
 * row, since one purchase can shift prices and advice. The price of a new vehicle comes from the
 * game data, that of an upgrade from the fleet itself, so the game data must be acquired before
 * prices are asked.
 */
namespace Velmora.Game;

/// <summary>Sells vehicles, and better ones, in the transport window.</summary>
public sealed class TransportingPanelController : ControllerBase, IGameDataConsumer, ITransportingWindow, ITransportPurchase, IGetTransportByType
{
    [Inject] private ISoftCurrency _softCurrency = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private ITransportationManagers _transportationManagers = null!;
    [Inject] private ITransportsController[] _controllers = [];
    [Inject] private TransportingWindow? _transportingWindow = null;

    private TransportationContainer _gameData = null!;

    public Type ContainerType => typeof(TransportationContainer);

    public void AcquireGameData(IPartialGameDataContainer container) => _gameData = (TransportationContainer)container;

    public override void Init()
    {
        base.Init();
        if (_transportingWindow is not { } window) return;
        foreach (var view in window.AllViews)
        {
            var type = view.Type;
            // Buying or upgrading is chosen here and not at the click, so each row must have its
            // Tab by now.
            view.BuyButton.onClick.Add(view.Buys ? () => PurchaseTransport(type) : () => UpgradeLoader(type));
        }
        window.SetOnOpenCallBack(UpdateUI);
        ITransportationManager?[] managers =
            [_transportationManagers.GetBerryTruckManager, _transportationManagers.GetWarehouseLoaderManager, _transportationManagers.GetWorkshopLoaderManager];
        foreach (var manager in managers) manager?.AddOnManagerAnyStateChangeCallback(UpdateUI);
        UpdateUI();
    }

    public void OpenWindow() => _transportingWindow?.Activate();

    /// <summary>
    /// The first fleet of that type. With no match the result is null despite the return type, and
    /// callers use it unchecked.
    /// </summary>
    public ITransportsController GetController(TransportType type) => Array.Find(_controllers, fleet => fleet.Type == type)!;

    public void PurchaseBerryLoader() => PurchaseTransport(TransportType.FieldToBoxesDepotTransport);

    private void PurchaseTransport(TransportType type)
    {
        var fleet = GetController(type);
        // The limit is tested first, so a full fleet never reaches the payment; a failed payment
        // leaves the fleet as it was.
        if (!fleet.CanAddLoader || !_softCurrency.SoftCurrencyPurchase(PriceOfNext(fleet))) return;
        fleet.AddTransport(fleet.Count);
        Finish(AudioController.BuyButtonClickTrigger);
    }

    private void UpgradeLoader(TransportType type)
    {
        var fleet = GetController(type);
        if (fleet.IsMaxUpgradeLevel || !_softCurrency.SoftCurrencyPurchase(fleet.UpgradePrice)) return;
        fleet.UpgradeTransport();
        Finish(AudioController.UpgradeButtonClickTrigger);
    }

    private void Finish(string sound)
    {
        UpdateUI();
        AudioController.CallTrigger(sound);
    }

    /// <summary>
    /// Priced by the number the vehicle will have: a fleet of 2 asks for the price of number 3.
    /// </summary>
    private double PriceOfNext(ITransportsController fleet) => _gameData.GetPrice(fleet.Type, fleet.Count + 1, _cityEvents.CurrentCityEvent);

    private void UpdateUI()
    {
        foreach (var view in _transportingWindow!.AllViews)
        {
            var fleet = GetController(view.Type);
            view.SetParameters(fleet);
            double price = view.Buys ? PriceOfNext(fleet) : fleet.UpgradePrice;
            // A price of zero or less leaves the button's last price standing, and an unchanged
            // one is not set again.
            if (price > 0 && price != view.BuyButton.CurrentPrice) view.BuyButton.SetPrice(price);
        }
        // Comes last because it compares the prices and the visible buttons that the loop has just
        // set.
        _transportingWindow.AdviseCheapest();
    }
}
