namespace Velmora.Game;

/// <summary>The data of trees.</summary>
public sealed class TreesDataContainer : IPartialGameDataContainer;
