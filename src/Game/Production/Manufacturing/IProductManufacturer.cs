namespace Velmora.Game;

/// <summary>A machine that pays for what it makes: a tank, an oven, a slicing or a tempering machine.</summary>
public interface IProductManufacturer : IBuilding, IManufacturerMods
{
    /// <summary>The production line, from 0; tanks count for themselves.</summary>
    int Id { get; }

    /// <summary>What one product pays.</summary>
    double Income { get; }

    double IncomePerMinute { get; }

    /// <summary>The figures "WithoutSpeedMod" are those of the statistics: they ignore the speed booster and the time scale.</summary>
    double IncomeWithoutSpeedMod { get; }

    double IncomePerMinuteWithoutSpeedMod { get; }

    /// <summary>Seconds.</summary>
    float ManufactureTimeWithoutSpeedMod { get; }

    double UpgradePrice { get; }

    /// <summary>The last level that brought a bonus; -1 for none.</summary>
    int PrevMacroStartLevel { get; }

    /// <summary>The next level that brings a bonus; -1 for none.</summary>
    int NextMacroStartLevel { get; }

    /// <summary>What the next bonus multiplies the income by.</summary>
    double NextLevelMacroMod { get; }

    bool IsMaxUpgradeLevel { get; }

    double UpgradeOptimizationPrice { get; }

    int PrevMacroStartOptimizationLevel { get; }

    int NextMacroStartOptimizationLevel { get; }

    /// <summary>It stands still, for nothing is left that it could work on.</summary>
    bool LacksMaterial { get; }

    /// <summary>It stands still, for its products wait to be taken away.</summary>
    bool LacksRoom { get; }

    /// <summary>Nothing lies ready for its next product: it lives from hand to mouth.</summary>
    bool HasNoStock { get; }

    /// <summary>From 1 to 3: how the machine looks, and which manager it takes to go on.</summary>
    int OptimizationUpgradeMacroLevel { get; }

    bool CanUpgradeOptimization { get; }

    bool IsMaxOptimizationLevel { get; }

    /// <summary>Seconds that one product takes.</summary>
    float ManufactureTime(int optimizationLevel);

    /// <summary>The same after the next step of speed.</summary>
    float NextManufactureTime { get; }

    /// <summary>What one product made at other levels is worth.</summary>
    double IncomeAtLevel(int level, int optimizationLevel);
}
