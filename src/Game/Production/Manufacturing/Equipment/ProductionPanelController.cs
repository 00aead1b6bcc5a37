using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Runs the two tabs of the production window, machines and vehicles; the one that was open last opens again.</summary>
public sealed class ProductionPanelController : IInit, IProductionPanelController, ITutorialControlled
{
    /// <summary>Seconds between two looks at what the player could buy.</summary>
    private const float RefreshPeriod = .5f;

    [Inject] private IGetManufacturer _getManufacturer = null!;
    [Inject] private IPrestige _prestige = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IUpdateSubscription _subscription = null!;
    [Inject] private ITransportingWindow _fleets = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IAwakeEntities[] _awakeTransport = [];
    [Inject] private IWorldTaps _taps = null!;
    [Inject] private EquipmentWindow? _equipmentWindow = null;
    [Inject] private TransportingWindow? _transportingWindow = null;
    [Inject] private StatisticsViewBase? _statistics = null;
    [Inject] private ActivateProductionWindowButton? _productionWindowButton = null;
    [Inject] private ActivateManufactureTabButton[] _activateManufactureTabButtons = [];
    [Inject] private ActivateTransportTabButton[] _activateTransportTabButtons = [];

    private bool _isEquipmentWindowActive = true, _canOpen = true;

    public void Init()
    {
        if (_equipmentWindow is null || _transportingWindow is null) return;
        _taps.Listen(TapLayer.Transport, TapVehicle);
        _taps.Listen(TapLayer.TransportingWindow, _ => _fleets.OpenWindow());
        foreach (var tab in _activateManufactureTabButtons) tab.SetButtonCallback(() => SwitchTo(machines: true));
        foreach (var tab in _activateTransportTabButtons) tab.SetButtonCallback(() => SwitchTo(machines: false));
        _productionWindowButton?.SetButtonCallback(() => OpenWindow(isFast: false));
        _equipmentWindow.Initialize(_prestige, _getManufacturer, _cityEvents);
        _subscription.Every(RefreshPeriod, Refresh);
    }

    public void SnapToTransportingWindowItem(TransportType type)
    {
        if (_transportingWindow?.Lists(type) != true) return;
        _isEquipmentWindowActive = false;
        OpenWindow(isFast: false);
        _transportingWindow.SnapToTransportViewItem(type);
    }

    /// <summary>Only the lessons on the first oven and the first truck may open the window, each on its own tab.</summary>
    public void EnableTutorial(TutorialStep stepName)
    {
        _isEquipmentWindowActive = stepName == TutorialStep.BuyOven;
        _canOpen = stepName is TutorialStep.BuyOven or TutorialStep.HireBerryTruck;
        SetTabsInteractable(false);
        _equipmentWindow?.EnableTutorial();
    }

    public void DisableTutorial(TutorialStep stepName)
    {
        _canOpen = true;
        SetTabsInteractable(true);
        _equipmentWindow?.DisableTutorial();
    }

    /// <summary>Wakes its fleet, or shows what the fleet can do.</summary>
    private void TapVehicle(SceneObject thing)
    {
        if (thing.Get<TransportViewBase>() is not { } vehicle) return;
        // A lesson does not wait for the vehicle to be parked.
        var fleet = vehicle is IWakeable sleeper
            ? Array.Find(_awakeTransport, fleet => fleet.HasEntity(sleeper) && fleet.NeedsAwaking(_tutorial.IsShowingTutorial ? null : sleeper.Id))
            : null;
        if (fleet is null) SnapToTransportingWindowItem(vehicle.Type);
        else fleet.AwakeEntities();
    }

    private void SetTabsInteractable(bool value)
    {
        _equipmentWindow?.SetInteractableTabToggle(value);
        _transportingWindow?.SetInteractableTabToggle(value);
    }

    private void SwitchTo(bool machines)
    {
        _isEquipmentWindowActive = machines;
        OpenWindow(isFast: true);
    }

    private void OpenWindow(bool isFast)
    {
        if (!_canOpen) return;
        ProductionWindowBase next = _isEquipmentWindowActive ? _equipmentWindow! : _transportingWindow!;
        next.Activate();
        if (isFast) next.OpenFast();
    }

    /// <summary>Puts a sticker on every button that leads to something the player can pay for now.</summary>
    private void Refresh()
    {
        _equipmentWindow!.UpdateUI();
        if (_transportingWindow!.Activated) _transportingWindow.ShowAdvice();
        bool manufacture = _equipmentWindow.OffersMachine, transport = _transportingWindow.OffersVehicle;
        _equipmentWindow.UpdateStickersState(manufacture, transport);
        _transportingWindow.UpdateStickersState(manufacture, transport);
        (_statistics as StatisticsView)?.UpdateStickersState(manufacture, transport);
        _productionWindowButton?.ShowSticker(manufacture || transport);
    }
}
