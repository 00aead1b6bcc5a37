namespace Velmora.Game;

/// <summary>Finds the camera that is looking.</summary>
public interface IGetCameraInstance;
