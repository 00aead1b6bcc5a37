namespace Velmora.Game;

/// <summary>The orders that products leave with.</summary>
public interface IOrders;
