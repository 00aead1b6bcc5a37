namespace Velmora.Game;

public sealed partial class EquipmentWindow : ILayout
{
    public void Build(Area area)
    {
        var list = BuildFrame(area, 0);
        _panels = [.. MachineOrder.All.Select(machine =>
        {
            var panel = list.Add<EquipmentPanelView>().Sized(height: ListRow.Height).Named(MachineTexts.NameIdOf(machine.Type, machine.Id));
            panel.Initialize(machine.Type, machine.Id);
            return panel;
        })];
    }
}
