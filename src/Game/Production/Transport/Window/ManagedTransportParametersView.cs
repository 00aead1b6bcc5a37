using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The row of a fleet that gets better with its manager: it sells nothing, leads to the manager instead, and wakes the fleet.</summary>
public sealed class ManagedTransportParametersView : TransportParametersView
{
    private TransportWindowManagerPanel _managerPanel = null!;

    public Button WakeButton { get; private set; } = null!;

    public override void Build(Area area)
    {
        base.Build(area);
        WakeButton = Card.Button("wake.equip", Tint.Yellow, size: ButtonSize.Small).Named("wake").Hidden();
        _managerPanel = Card.Add<TransportWindowManagerPanel>().Hidden();
    }

    public void Show(ITransportationManager? manager)
    {
        _managerPanel.Object.SetActive(manager is not null);
        if (manager is not null) _managerPanel.Initialize(manager);
    }

    protected override void SetActiveButton(bool value) { }

    protected override void SetAsleep(bool value)
    {
        base.SetAsleep(value);
        WakeButton.Object.SetActive(value);
    }
}
