namespace Velmora.Game;

/// <summary>The data of short boosts.</summary>
public sealed class BoosterOfferDataContainer : IPartialGameDataContainer;
