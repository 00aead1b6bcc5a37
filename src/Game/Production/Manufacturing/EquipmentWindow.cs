namespace Velmora.Game;

/// <summary>The machines: those to buy, those that stand, and those to come.</summary>
public sealed partial class EquipmentWindow : ProductionWindowBase
{
    private Area _panels = null!;

    public EquipmentPanelView AddPanel(EquipmentItem item)
    {
        var panel = _panels.Add<EquipmentPanelView>().Sized(height: ListRow.Height);
        panel.Show(item);
        return panel;
    }
}
