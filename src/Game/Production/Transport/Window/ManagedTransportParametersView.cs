namespace Velmora.Game;

/// <summary>The row of a fleet that gets better with its manager: it sells nothing, and leads to the manager instead.</summary>
public sealed class ManagedTransportParametersView : TransportParametersView
{
    private TransportWindowManagerPanel _managerPanel = null!;

    public override void Build(Area area)
    {
        base.Build(area);
        _managerPanel = Card.Add<TransportWindowManagerPanel>().Hidden();
    }

    public void Show(ITransportationManager? manager)
    {
        _managerPanel.Object.SetActive(manager is not null);
        if (manager is not null) _managerPanel.Initialize(manager);
    }

    protected override void SetActiveButton(bool value) { }
}
