namespace Velmora.Game;

/// <summary>The data of tasks.</summary>
public sealed class TaskDataContainer : IPartialGameDataContainer;
