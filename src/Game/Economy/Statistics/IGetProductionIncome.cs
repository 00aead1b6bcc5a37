namespace Velmora.Game;

/// <summary>Tells what the factory earns in a minute.</summary>
public interface IGetProductionIncome
{
    double ProductionIncome { get; }

    /// <summary>As if nothing made the machines faster.</summary>
    double ProductionIncomeWithoutSpeedMod { get; }
}
