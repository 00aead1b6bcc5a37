namespace Velmora.Game;

/// <summary>Tells how near and how far the camera can go.</summary>
public interface IGetCameraZoomInterval;
