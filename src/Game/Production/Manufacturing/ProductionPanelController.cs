namespace Velmora.Game;

/// <summary>Shows all production lines at once.</summary>
[Pending]
public sealed class ProductionPanelController : IInit, IProductionPanelController, ITutorialControlled
{
    public void Init() { }
}
