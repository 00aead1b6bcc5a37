namespace Velmora.Game;

/// <summary>Shows all balances for the first time.</summary>
public interface IInitCurrency;
