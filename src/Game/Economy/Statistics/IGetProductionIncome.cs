namespace Velmora.Game;

/// <summary>Tells what the factory earns in a minute.</summary>
public interface IGetProductionIncome
{
    double ProductionIncome { get; }

    /// <summary>The income without any speed booster.</summary>
    double ProductionIncomeWithoutSpeedMod { get; }
}
