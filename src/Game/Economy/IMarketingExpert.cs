namespace Velmora.Game;

/// <summary>Sells more for a player who has the expert.</summary>
public interface IMarketingExpert;
