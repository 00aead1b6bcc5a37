namespace Velmora.Game;

/// <summary>Knows the player's trees and what they add.</summary>
public interface ITrees;
