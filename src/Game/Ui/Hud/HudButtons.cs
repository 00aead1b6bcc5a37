namespace Velmora.Game;

// Buttons that differ only in what they open.

public sealed class ActivateShopWindowButton : ButtonWithAttentionSticker;

public sealed class ActivateManagersWindowButton : ButtonWithAttentionSticker;

public sealed class ActivateProductionWindowButton : ButtonWithAttentionSticker;

public sealed class ActivatePrestigeWindowButton : ButtonWithAttentionSticker;

public sealed class ActivatePlayerOfficeInventory : ButtonWithAttentionSticker;

public sealed class GoToParkButton : ButtonWithAttentionSticker;

public sealed class ActivateSettingsWindow : ActivatePanelSimpleButton;

public sealed class ActivateStatisticsWindowButton : ActivatePanelSimpleButton;

public sealed class ActivateManufactureTabButton : ButtonWithAttentionSticker;

public sealed class ActivateTransportTabButton : ButtonWithAttentionSticker;
