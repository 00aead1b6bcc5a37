namespace Velmora.Game;

/// <summary>The data of boxes of rewards.</summary>
public sealed class LootboxesDataContainer : IPartialGameDataContainer;
