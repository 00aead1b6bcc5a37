namespace Velmora.Game;

/// <summary>Shows all production lines at once.</summary>
[Pending]
public sealed class ProductionPanelController : IInit, IProductionPanelController, ITutorialControlled
{
    [Inject] private ActivateProductionWindowButton? _activateButton = null;
    [Inject] private EquipmentWindow? _machines = null;
    [Inject] private TransportingWindow? _transport = null;

    /// <summary>The tabs of both windows lead from one to the other.</summary>
    public void Init()
    {
        _activateButton?.SetButtonCallback(() => _machines?.Activate());
        _machines?.TransportTabToggle.SetButtonCallback(() => Show(_transport));
        _transport?.ManufacturingTabToggle.SetButtonCallback(() => Show(_machines));
    }

    private static void Show(PanelBase? window)
    {
        window?.Activate();
        window?.OpenFast();
    }

    public void SnapToTransportingWindowItem(TransportType type) { }
}
