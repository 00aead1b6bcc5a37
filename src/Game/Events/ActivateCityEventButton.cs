namespace Velmora.Game;

/// <summary>Leads to the city whose event comes next or runs.</summary>
public sealed class ActivateCityEventButton : ButtonWithAttentionSticker;
