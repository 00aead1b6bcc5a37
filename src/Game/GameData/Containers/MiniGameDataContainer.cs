namespace Velmora.Game;

/// <summary>The data of the game of chests and the tasks of the day.</summary>
public sealed class MiniGameDataContainer : IPartialGameDataContainer;
