namespace Velmora.Game;

/// <summary>The data of the workshop.</summary>
public sealed class WorkshopGameDataContainer : IPartialGameDataContainer;
