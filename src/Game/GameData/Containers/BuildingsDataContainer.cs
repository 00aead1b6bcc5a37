namespace Velmora.Game;

/// <summary>The data of machines.</summary>
public sealed class BuildingsDataContainer : IPartialGameDataContainer;
