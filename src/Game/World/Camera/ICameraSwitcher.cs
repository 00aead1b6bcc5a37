namespace Velmora.Game;

/// <summary>Turns from one location's camera to another's.</summary>
public interface ICameraSwitcher;
