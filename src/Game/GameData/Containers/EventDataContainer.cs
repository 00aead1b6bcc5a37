namespace Velmora.Game;

/// <summary>The data of event cities.</summary>
public sealed class EventDataContainer : IPartialGameDataContainer;
