namespace Velmora.Game;

/// <summary>The data of rankings.</summary>
public sealed class LeaderboardDataContainer : IPartialGameDataContainer;
