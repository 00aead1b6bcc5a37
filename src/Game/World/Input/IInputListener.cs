namespace Velmora.Game;

/// <summary>Tells of taps anywhere.</summary>
public interface IInputListener;
