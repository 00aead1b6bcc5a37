namespace Velmora.Game;

/// <summary>Looks at the chest of the mini-game.</summary>
public sealed class MiniGameCameraView : BaseCameraView;
