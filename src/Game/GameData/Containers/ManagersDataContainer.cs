namespace Velmora.Game;

/// <summary>The data of managers.</summary>
public sealed class ManagersDataContainer : IPartialGameDataContainer;
