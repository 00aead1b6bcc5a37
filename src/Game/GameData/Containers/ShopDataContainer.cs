namespace Velmora.Game;

/// <summary>The data of the shop.</summary>
public sealed class ShopDataContainer : IPartialGameDataContainer;
