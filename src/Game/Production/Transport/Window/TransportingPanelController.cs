namespace Velmora.Game;

/// <summary>
/// Sells vehicles, and better ones, in the transport window. There the player wakes the trucks, too, and from any other that he has open: without
/// them the factory stands still.
/// </summary>
public sealed class TransportingPanelController : ControllerBase, IGameDataConsumer, ITransportingWindow, ITransportPurchase, IGetTransportByType
{
    [Inject] private ISoftCurrency _softCurrency = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private ITransportationManagers _transportationManagers = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private ISpeedMod _speed = null!;
    [Inject] private ITaskBehaviour _tasks = null!;
    [Inject] private IGetManufacturer _machines = null!;
    [Inject] private IOrders _orders = null!;
    [Inject] private IPrestige _prestige = null!;
    [Inject] private ITransportsController[] _controllers = [];
    [Inject] private TransportingWindow? _transportingWindow = null;

    private TransportationContainer _gameData = null!;
    private SupplyChain _supplies = null!;
    private StandstillWarning _warning = null!;
    private ManufacturingLinesStorage _lines = null!;
    private bool _isShownAsleep;
    private ProductType? _shownPreferred;
    private int _shownFleets;

    public Type ContainerType => typeof(TransportationContainer);

    /// <summary>The only fleet that sleeps and is sold by the vehicle.</summary>
    private ISleepingFleet Trucks => field ??= (ISleepingFleet)GetController(TransportType.FieldToBoxesDepotTransport);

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
        _supplies = EntryPoint.DirectInjectNow<SupplyChain>();
        _lines = new ManufacturingLinesStorage(_machines.Oven, _machines.Slicer, _machines.Tempering);
        foreach (var view in window.AllViews)
        {
            var type = view.Type;
            view.BuyButton.onClick.Add(view.Buys ? () => PurchaseTransport(type) : () => UpgradeLoader(type));
        }
        window.TruckRow.WakeButton.Clicked.Add(Trucks.WakeByHand);
        _warning = EntryPoint.DirectInject(new StandstillWarning(Standstill.SleepingDrivers, typeof(TransportingWindow)));
        _warning.Init("drivers.asleep.hud", Trucks.WakeByHand);
        window.SetOnOpenCallBack(() =>
        {
            UpdateUI();
            window.ShowWhatCalls();
        });
        window.Rehearse(() =>
        {
            window.Advise(_supplies.SlowestFleet());
            window.ShowWhatCalls();
        });
        foreach (var manager in Managers) manager?.AddOnManagerAnyStateChangeCallback(UpdateUI);
        _speed.SetOnSpeedModChange(UpdateUI);
        UpdateUI();
    }

    /// <summary>Trucks fall asleep and orders come while the player looks at the prices, and his money grows.</summary>
    public override void Tick()
    {
        if (_transportingWindow is not { } window) return;
        _warning.Tick(Trucks.HasIdleAndInactiveEntities);
        if (CountFleetsWithWork() != _shownFleets || (window.Activated && HasNews)) UpdateUI();
        else if (window.Activated) window.ShowAdvice();
    }

    public void OpenWindow() => _transportingWindow?.Activate();

    public void OpenAt(Tab row, Func<bool> isNeeded)
    {
        OpenWindow();
        _transportingWindow?.SnapTo(_transportingWindow[row], isNeeded);
    }

    public void OpenAt(TransportType fleet)
    {
        OpenWindow();
        if (_transportingWindow is not { } window) return;
        if (_isShownAsleep && GetController(fleet) == Trucks) window.SnapTo(window.TruckRow, () => Trucks.HasIdleAndInactiveEntities);
        else window.SnapTo(window.BestBuyOf(fleet));
    }

    public ITransportsController GetController(TransportType type) => Array.Find(_controllers, fleet => fleet.Type == type)!;

    public void PurchaseBerryLoader() => PurchaseTransport(TransportType.FieldToBoxesDepotTransport);

    public void PurchaseTransport(TransportType type)
    {
        var fleet = GetController(type);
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

    public double? PriceOfNext(ITransportsController fleet) =>
        fleet.CanAddLoader ? _gameData.GetPrice(fleet.Type, fleet.Count + 1, _cityEvents.CurrentCityEvent) : null;

    /// <summary>Fleets that sleep get better with their managers only.</summary>
    public static double? PriceOfLevel(ITransportsController fleet) => fleet is ISleepingFleet || fleet.IsMaxUpgradeLevel ? null : fleet.UpgradePrice;

    public Remedy? CheapestFor(ITransportsController fleet) => Remedy.Cheaper(
        PriceOfLevel(fleet) is { } level ? new Remedy(level, Improves: true) : null,
        PriceOfNext(fleet) is { } vehicle ? new Remedy(vehicle) : null);

    /// <summary>Nothing is paid where nothing is left to buy.</summary>
    private bool Pay(double? price) => price is not null && _softCurrency.SoftCurrencyPurchase(price.Value);

    private bool HasNews => Trucks.HasIdleAndInactiveEntities != _isShownAsleep || _lines.PreferredBy(_orders) != _shownPreferred;

    private int CountFleetsWithWork()
    {
        int count = 0;
        foreach (var fleet in _controllers)
            if (HasWork(fleet)) count++;
        return count;
    }

    /// <summary>A newcomer hears of a fleet when he has built what it works for.</summary>
    private bool HasWork(ITransportsController fleet) => fleet.IsInCity && (_cityEvents.InEventCity || _prestige.CurrentTier > 1 || fleet.Type switch
    {
        TransportType.FieldToBoxesDepotTransport or TransportType.BoxesDepotToTankTransport or TransportType.TankToPitTransport => true,
        TransportType.WarehouseToWorkshopTransport => false,
        _ => _machines.Oven.Manufacturer(0) is not null,
    });

    private void UpdateUI()
    {
        (_isShownAsleep, _shownFleets) = (Trucks.HasIdleAndInactiveEntities, CountFleetsWithWork());
        _shownPreferred = _lines.PreferredBy(_orders);
        foreach (var view in _transportingWindow!.AllViews)
        {
            var fleet = GetController(view.Type);
            if (!HasWork(fleet)) continue;
            double? price = view.Buys ? PriceOfNext(fleet) : PriceOfLevel(fleet);
            view.Show(FleetOffer.Of(fleet) with
            {
                Price = price,
                Worth = !view.Buys ? fleet.WorthOfLevel : price is { } cost ? 1 / (fleet.Count * cost) : 0,
                IsAsleep = view == _transportingWindow.TruckRow && _isShownAsleep,
                Preferred = view.Tab == Tab.UpgradeWarehouseLoader ? _shownPreferred : null,
            });
        }
        _transportingWindow.ShowManagers(Managers, withCards: _tutorial.IsTutorialStepCompleted(TutorialStep.Managers));
        if (_transportingWindow.Activated) _transportingWindow.Advise(_supplies.SlowestFleet());
    }
}
