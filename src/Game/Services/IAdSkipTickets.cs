namespace Velmora.Game;

/// <summary>Keeps the tickets that stand in for watching an advert.</summary>
public interface IAdSkipTickets;
