namespace Velmora.Game;

/// <summary>The data of tiers.</summary>
public sealed class PrestigeDataContainer : IPartialGameDataContainer;
