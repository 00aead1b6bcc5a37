/*
 * Joins the fleets' controllers to the rows of the transport window. A tap on a row's button asks
 * for the price, pays it in soft currency, changes the fleet and then redraws the window through
 * Finish. The same two price methods serve the redraw and the purchase, so the sum shown and the
 * sum paid follow one rule. Game data must be acquired before Init, whose first UpdateUI may
 * already look up prices.
 */
namespace Velmora.Game;

/// <summary>Sells vehicles, and better ones, in the transport window.</summary>
public sealed class TransportingPanelController : ControllerBase, IGameDataConsumer, ITransportingWindow, ITransportPurchase, IGetTransportByType
{
    [Inject] private ISoftCurrency _softCurrency = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private ITransportationManagers _transportationManagers = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private ISpeedMod _speed = null!;
    [Inject] private ITaskBehaviour _tasks = null!;
    [Inject] private ITransportsController[] _controllers = [];
    [Inject] private TransportingWindow? _transportingWindow = null;

    private TransportationContainer _gameData = null!;

    public Type ContainerType => typeof(TransportationContainer);

    /// <summary>
    /// Stands in the order of the window's ManagedRows, with which ShowManagers zips it. In an
    /// event city the null holds the third place: a shorter list would end the Zip early and leave
    /// the workshop's row and card as they were.
    /// </summary>
    private ITransportationManager?[] Managers =>
    [
        _transportationManagers.GetBerryTruckManager,
        _transportationManagers.GetWarehouseLoaderManager,
        _cityEvents.InEventCity ? null : _transportationManagers.GetWorkshopLoaderManager,
    ];

    public void AcquireGameData(IPartialGameDataContainer container) => _gameData = (TransportationContainer)container;

    public override void Init()
    {
        base.Init();
        if (_transportingWindow is not { } window) return;
        foreach (var view in window.AllViews)
        {
            var type = view.Type;
            view.BuyButton.onClick.Add(view.Buys ? () => PurchaseTransport(type) : () => UpgradeLoader(type));
        }
        window.SetOnOpenCallBack(UpdateUI);
        foreach (var manager in Managers) manager?.AddOnManagerAnyStateChangeCallback(UpdateUI);
        _speed.SetOnSpeedModChange(UpdateUI);
        UpdateUI();
    }

    public void OpenWindow() => _transportingWindow?.Activate();

    public void OpenAt(Tab row)
    {
        OpenWindow();
        // A row that is still hidden is neither scrolled to nor marked; the window is then merely
        // open.
        _transportingWindow?.SnapTo(_transportingWindow[row]);
    }

    public ITransportsController GetController(TransportType type) => Array.Find(_controllers, fleet => fleet.Type == type)!;

    public void PurchaseBerryLoader() => PurchaseTransport(TransportType.FieldToBoxesDepotTransport);

    public void PurchaseTransport(TransportType type)
    {
        var fleet = GetController(type);
        // Pay comes last of the checks, since the money is gone once it returns true. A full fleet
        // has a null price and stops here, unpaid.
        if (!Pay(PriceOfNext(fleet))) return;
        if (!_tutorial.IsShowingTutorial) (fleet as IAwakeEntities)?.StartShift();
        fleet.AddTransport(fleet.Count);
        _tasks.UpdateHireWorkersTask();
        Finish(AudioController.BuyButtonClickTrigger);
    }

    public void UpgradeLoader(TransportType type)
    {
        var fleet = GetController(type);
        if (!Pay(PriceOfLevel(fleet))) return;
        fleet.UpgradeTransport();
        _tasks.UpdateBuildingTask($"{type}");
        Finish(AudioController.UpgradeButtonClickTrigger);
    }

    private void Finish(string sound)
    {
        UpdateUI();
        AudioController.CallTrigger(sound);
    }

    /// <summary>
    /// Null when the fleet takes no more, which makes the row show its tick. With 3 vehicles it
    /// asks for the price of number 4, while PurchaseTransport hands AddTransport the 3.
    /// </summary>
    public double? PriceOfNext(ITransportsController fleet) =>
        fleet.CanAddLoader ? _gameData.GetPrice(fleet.Type, fleet.Count + 1, _cityEvents.CurrentCityEvent) : null;

    /// <summary>Fleets that sleep get better with their managers only.</summary>
    public static double? PriceOfLevel(ITransportsController fleet) => fleet is ISleepingFleet || fleet.IsMaxUpgradeLevel ? null : fleet.UpgradePrice;

    /// <summary>Nothing is paid where nothing is left to buy.</summary>
    private bool Pay(double? price) => price is not null && _softCurrency.SoftCurrencyPurchase(price.Value);

    private void UpdateUI()
    {
        foreach (var view in _transportingWindow!.AllViews)
        {
            var fleet = GetController(view.Type);
            // Show is what reveals a row that Init hid, so a fleet that has not been in the city
            // yet keeps its row out of sight.
            if (fleet.IsInCity) view.Show(FleetOffer.Of(fleet) with { Price = view.Buys ? PriceOfNext(fleet) : PriceOfLevel(fleet) });
        }
        // Comes after the rows: a manager's card appears only if its row is active, and the advice
        // compares prices that Show has just put on the buttons.
        _transportingWindow.ShowManagers(Managers, withCards: _tutorial.IsTutorialStepCompleted(TutorialStep.Managers));
        _transportingWindow.ShowAdvice();
    }
}
