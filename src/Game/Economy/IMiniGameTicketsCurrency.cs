namespace Velmora.Game;

/// <summary>The tickets for the game of chests.</summary>
public interface IMiniGameTicketsCurrency;
