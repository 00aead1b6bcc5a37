namespace Velmora.Game;

public sealed partial class EquipmentWindow : ILayout
{
    public void Build(Area area) => (ManufacturingTabToggle, TransportTabToggle, _panels) = ProductionFrame.Build(area, 0);
}
