namespace Velmora.Game;

/// <summary>Sells the pass of the season.</summary>
public interface IBattlePassPurchase;
