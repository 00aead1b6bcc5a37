/*
 * Holds what both windows of the production do with their tabs: start them, show or hide their
 * attention stickers, and lock them. The toggles and the statistics button are null until
 * BuildFrame has made them, so Initialize comes after it.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One of the two windows of the production; its tabs lead from one to the other.</summary>
public abstract partial class ProductionWindowBase : PanelBase
{
    private protected ScrollView _scrollRect = null!;
    private ActivateStatisticsWindowButton _statisticsButton = null!;

    public ButtonWithAttentionSticker ManufacturingTabToggle { get; private set; } = null!;
    public ButtonWithAttentionSticker TransportTabToggle { get; private set; } = null!;

    public override bool KeepsMoneyInSight => true;

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        ManufacturingTabToggle.Initialize();
        TransportTabToggle.Initialize();
        _statisticsButton.Initialize();
        // Both stickers start hidden, until a caller of UpdateStickersState knows better.
        UpdateStickersState(false, false);
    }

    public void UpdateStickersState(bool manufacture, bool transport)
    {
        ManufacturingTabToggle.ShowSticker(manufacture);
        TransportTabToggle.ShowSticker(transport);
    }

    public void SetInteractableTabToggle(bool value)
    {
        ManufacturingTabToggle.SetInteractable(value);
        TransportTabToggle.SetInteractable(value);
    }

    /// <summary>
    /// A hidden price button counts as not payable, even if it could be pressed.
    /// </summary>
    private protected static bool IsPayable(SoftMoneyButton price) => price.Object.ActiveSelf && price.CanPress;
}
