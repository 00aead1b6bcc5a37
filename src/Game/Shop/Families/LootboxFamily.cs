namespace Velmora.Game;

/// <summary>Boxes.</summary>
public sealed class LootboxFamily : OfferFamily;
