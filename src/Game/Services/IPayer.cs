namespace Velmora.Game;

/// <summary>Knows whether the player has ever paid.</summary>
public interface IPayer;
