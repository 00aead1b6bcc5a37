namespace Velmora.Game;

/// <summary>The data of the dice game.</summary>
public sealed class DiceGameDataContainer : IPartialGameDataContainer;
