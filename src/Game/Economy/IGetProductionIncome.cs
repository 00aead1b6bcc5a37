namespace Velmora.Game;

/// <summary>Tells what the factory earns in a minute.</summary>
public interface IGetProductionIncome;
