namespace Velmora.Game;

/// <summary>The data of the season's pass.</summary>
public sealed class BattlePassContainer : IPartialGameDataContainer;
