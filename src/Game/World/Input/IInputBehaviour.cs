namespace Velmora.Game;

/// <summary>Learns whether a window is open, which keeps taps from the world.</summary>
public interface IInputBehaviour;
