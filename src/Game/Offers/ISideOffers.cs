namespace Velmora.Game;

/// <summary>Sells the short boosts at the edge of the screen.</summary>
public interface ISideOffers;
