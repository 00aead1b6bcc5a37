namespace Velmora.Game;

/// <summary>Flies over a city that the player enters for the first time.</summary>
public interface ICameraNewCityEffect;
