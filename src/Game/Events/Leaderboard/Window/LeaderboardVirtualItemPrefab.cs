using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One row of the leaderboard.</summary>
public sealed class LeaderboardVirtualItemPrefab : Component;
