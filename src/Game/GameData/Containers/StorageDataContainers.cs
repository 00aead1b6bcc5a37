namespace Velmora.Game;

/// <summary>The data of depot and pit.</summary>
public sealed class StorageDataContainers : IPartialGameDataContainer;
