namespace Velmora.Game;

/// <summary>Collects the cards that managers grow by.</summary>
public interface ICardInventory;
