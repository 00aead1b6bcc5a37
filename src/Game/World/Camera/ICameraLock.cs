namespace Velmora.Game;

/// <summary>Holds the camera still.</summary>
public interface ICameraLock;
