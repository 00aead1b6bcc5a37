namespace Velmora.Game;

/// <summary>Opens the tasks of the day.</summary>
public sealed class ActivateDailyPanelButton : ButtonWithAttentionSticker;
