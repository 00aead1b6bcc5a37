namespace Velmora.Game;

/// <summary>Tells how near the camera is.</summary>
public interface ICameraZoomListener;
