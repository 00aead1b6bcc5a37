namespace Velmora.Game;

/// <summary>The data of promoted games.</summary>
public sealed class CrossPromoDataContainer : IPartialGameDataContainer;
