namespace Velmora.Game;

/// <summary>Marks a class that holds the tables which one part of the game reads.</summary>
public interface IPartialGameDataContainer;
