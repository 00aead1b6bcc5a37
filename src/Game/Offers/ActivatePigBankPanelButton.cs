namespace Velmora.Game;

/// <summary>Opens the pig bank.</summary>
public sealed class ActivatePigBankPanelButton : ButtonWithAttentionSticker;
