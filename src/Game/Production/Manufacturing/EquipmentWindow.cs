namespace Velmora.Game;

/// <summary>The machines of the production window: those to buy, those that stand, and those to come.</summary>
public sealed partial class EquipmentWindow : PanelBase
{
    private Area _panels = null!;

    public ButtonWithAttentionSticker ManufacturingTabToggle { get; private set; } = null!;
    public ButtonWithAttentionSticker TransportTabToggle { get; private set; } = null!;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public EquipmentPanelView AddPanel(EquipmentItem item)
    {
        var panel = _panels.Add<EquipmentPanelView>().Sized(height: EquipmentPanelView.Height);
        panel.Show(item);
        return panel;
    }

    public void UpdateStickersState(bool manufacture, bool transport)
    {
        ManufacturingTabToggle.ShowSticker(manufacture);
        TransportTabToggle.ShowSticker(transport);
    }
}
