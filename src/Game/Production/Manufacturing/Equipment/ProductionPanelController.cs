namespace Velmora.Game;

/// <summary>Runs the two tabs of the production window, machines and vehicles; the one that was open last opens again.</summary>
public sealed class ProductionPanelController : IInit, IProductionPanelController, ITutorialControlled
{
    /// <summary>Seconds between two looks at what the player could buy.</summary>
    private const float RefreshPeriod = .5f;

    [Inject] private IGetManufacturer _getManufacturer = null!;
    [Inject] private IManufacturingWindow _sheet = null!;
    [Inject] private IPrestige _prestige = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IUpdateSubscription _subscription = null!;
    [Inject] private EquipmentWindow? _equipmentWindow = null;
    [Inject] private TransportingWindow? _transportingWindow = null;
    [Inject] private StatisticsViewBase? _statistics = null;
    [Inject] private ActivateProductionWindowButton? _productionWindowButton = null;
    [Inject] private ActivateManufactureTabButton[] _activateManufactureTabButtons = [];
    [Inject] private ActivateTransportTabButton[] _activateTransportTabButtons = [];
    [Inject] private ActivateFieldsWindowButton[] _activateFieldsButtons = [];
    [Inject] private BerryGenerationPanelView? _fields = null;

    private bool _isEquipmentWindowActive = true, _canOpen = true;

    public void Init()
    {
        if (_equipmentWindow is null || _transportingWindow is null) return;
        foreach (var tab in _activateManufactureTabButtons) tab.SetButtonCallback(() => SwitchTo(machines: true));
        foreach (var tab in _activateTransportTabButtons) tab.SetButtonCallback(() => SwitchTo(machines: false));
        foreach (var tab in _activateFieldsButtons) tab.SetButtonCallback(OpenFields);
        _productionWindowButton?.SetButtonCallback(() => OpenWindow(isFast: false));
        _equipmentWindow.Initialize(_prestige, _getManufacturer, _sheet, _cityEvents);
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

    private void OpenFields() => _fields?.OpenAtNews();

    /// <summary>Puts a sticker on every button that leads to something the player can pay for now.</summary>
    private void Refresh()
    {
        _equipmentWindow!.UpdateUI();
        int machines = _equipmentWindow.MachinesOnOffer, vehicles = _transportingWindow!.VehiclesOnOffer;
        bool manufacture = machines > 0, transport = vehicles > 0;
        bool fields = _fields is { CallsForAttention: true };
        _equipmentWindow.UpdateStickersState(manufacture, transport, fields);
        _transportingWindow.UpdateStickersState(manufacture, transport, fields);
        (_statistics as StatisticsView)?.UpdateStickersState(manufacture, transport, fields);
        _productionWindowButton?.ShowWaiting(machines + vehicles);
    }
}
