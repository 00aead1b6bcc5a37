namespace Velmora.Game;

/// <summary>Knows the player's tier, and raises it.</summary>
public interface IPrestige;
