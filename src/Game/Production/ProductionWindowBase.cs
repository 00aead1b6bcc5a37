using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One of the two windows of the production; its tabs lead from one to the other.</summary>
public abstract partial class ProductionWindowBase : PanelBase
{
    private protected ScrollView _scrollRect = null!;
    private ActivateStatisticsWindowButton _statisticsButton = null!;

    public ButtonWithAttentionSticker ManufacturingTabToggle { get; private set; } = null!;
    public ButtonWithAttentionSticker TransportTabToggle { get; private set; } = null!;
    public ButtonWithAttentionSticker FieldsTabToggle { get; private set; } = null!;

    public override bool KeepsMoneyInSight => true;

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        ManufacturingTabToggle.Initialize();
        TransportTabToggle.Initialize();
        FieldsTabToggle.Initialize();
        _statisticsButton.Initialize();
        UpdateStickersState(false, false, false);
    }

    public void UpdateStickersState(bool manufacture, bool transport, bool fields)
    {
        ManufacturingTabToggle.ShowSticker(manufacture);
        TransportTabToggle.ShowSticker(transport);
        FieldsTabToggle.ShowSticker(fields);
    }

    public void SetInteractableTabToggle(bool value)
    {
        ManufacturingTabToggle.SetInteractable(value);
        TransportTabToggle.SetInteractable(value);
        FieldsTabToggle.SetInteractable(value);
    }

    private protected static bool IsPayable(SoftMoneyButton price) => price.Object.ActiveSelf && price.CanPress;
}
