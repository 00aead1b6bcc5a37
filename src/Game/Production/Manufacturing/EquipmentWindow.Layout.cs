namespace Velmora.Game;

public sealed partial class EquipmentWindow : ILayout
{
    public void Build(Area area) => _panels = BuildFrame(area, 0);
}
