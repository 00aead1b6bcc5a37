namespace Velmora.Game;

/// <summary>Opens the season's battle pass.</summary>
public sealed class ActivateBattlePassPanelButton : ButtonWithAttentionSticker;
