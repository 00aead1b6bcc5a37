namespace Velmora.Game;

/// <summary>Asks players how they like the game.</summary>
public interface IRateUs;
