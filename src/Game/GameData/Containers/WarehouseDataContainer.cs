namespace Velmora.Game;

/// <summary>The data of warehouse and orders.</summary>
public sealed class WarehouseDataContainer : IPartialGameDataContainer;
