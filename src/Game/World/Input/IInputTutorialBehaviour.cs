namespace Velmora.Game;

/// <summary>Marks what a lesson may ask of the player's fingers.</summary>
public interface IInputTutorialBehaviour;
