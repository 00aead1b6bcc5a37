namespace Velmora.Game;

/// <summary>Presses a button again and again while a finger rests on it.</summary>
public interface IAutoTap;
