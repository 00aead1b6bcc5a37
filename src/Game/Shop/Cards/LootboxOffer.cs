namespace Velmora.Game;

/// <summary>The card of a box.</summary>
public sealed class LootboxOffer : StackableOffer;
