namespace Velmora.Game;

/// <summary>Moves the camera over the location.</summary>
public interface ICamera;
