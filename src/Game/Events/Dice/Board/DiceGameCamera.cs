namespace Velmora.Game;

/// <summary>Looks at the board of the dice game.</summary>
public sealed class DiceGameCamera : BaseCameraView;
