/*
 * Gives each HUD button a type of its own, so that code can tell them apart by class alone. The
 * bodies are empty but for one override, so behaviour comes from the three bases, and a change to
 * a base reaches the buttons derived from it. Choosing another base is therefore how a button here
 * changes its kind.
 */
namespace Velmora.Game;

// Buttons that differ only in what they open.

public sealed class ActivateShopWindowButton : ButtonWithAttentionSticker;

public sealed class ActivateManagersWindowButton : ButtonWithAttentionSticker;

public sealed class ActivateProductionWindowButton : ButtonWithAttentionSticker;

public sealed class ActivatePrestigeWindowButton : ButtonWithAttentionSticker;

public sealed class ActivatePlayerOfficeInventory : ButtonWithLock
{
    /// <summary>
    /// A fixed answer that depends on no state of the button, so it holds from construction on.
    /// </summary>
    protected override bool NeedsParameter => true;
}

/// <summary>
/// Shares its base with the button above but keeps the inherited NeedsParameter.
/// </summary>
public sealed class GoToParkButton : ButtonWithLock;

public sealed class GoHomeButton : ActivatePanelSimpleButton;

public sealed class ActivateParkShopWindowButton : ButtonWithAttentionSticker;

public sealed class ActivateParkManagersWindowButton : ButtonWithAttentionSticker;

public sealed class ActivateTradePostsWindowButton : ButtonWithAttentionSticker;

public sealed class ActivateCrossPromoWindowButton : ActivatePanelSimpleButton;

public sealed class IdleTransportButton : ActivatePanelSimpleButton;

public sealed class ActivateLeaderboardButton : ActivatePanelSimpleButton;

public sealed class LeaveEventButton : ActivatePanelSimpleButton;

public sealed class ActivateSettingsWindow : ActivatePanelSimpleButton;

public sealed class ActivateStatisticsWindowButton : ActivatePanelSimpleButton;

public sealed class ActivateManufactureTabButton : ButtonWithAttentionSticker;

public sealed class ActivateTransportTabButton : ButtonWithAttentionSticker;

public sealed class ActivateFieldWorkersTabButton : ButtonWithAttentionSticker;

public sealed class ActivateFieldsTabButton : ButtonWithAttentionSticker;

public sealed class ActivateTreeTabButton : ButtonWithAttentionSticker;
