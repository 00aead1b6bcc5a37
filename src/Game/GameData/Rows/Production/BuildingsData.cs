namespace Velmora.Game;

/// <summary>The economy of one machine: a syrup tank, an oven, a slicing or a tempering machine.</summary>
public sealed class BuildingsData : IGDDDataTypeString
{
    /// <summary>The highest level of any machine.</summary>
    public const int MaxLevel = 4000;

    public string BuildingID = "";
    public float BaseIncome, IncomeMod;

    /// <summary>Seconds at the first step of speed.</summary>
    public float BaseManufactureTime;

    /// <summary>Seconds that each further step saves.</summary>
    public float ModPerformance;
    public float BaseCostUpdatePerformance, ModCostUpdatePerformance;
    public double CostBuy;

    /// <summary>A level costs e to the power of base + mod x level.</summary>
    public float BaseLevelCost, ModLevelCost;
    public int MacroMod, RawMaterialStorageCapacity, ProduceStorageCapacity, MaximumOptimizationLevel;

    /// <summary>The price of the last level alone.</summary>
    public double MaxLevelUpgradePrice;

    public string ID => BuildingID;

    /// <summary>What a level earns in a minute at the first step of speed, before anything multiplies it.</summary>
    public double LevelIncome(int level) => (double)BaseIncome * level + IncomeMod;

    /// <summary>What it takes to leave a level.</summary>
    /// <param name="reduction">The share that trade posts take off.</param>
    public double LevelPrice(int level, double reduction) =>
        level == MaxLevel - 1 ? MaxLevelUpgradePrice : Math.Round(Math.Exp(BaseLevelCost + ModLevelCost * level) * (1 - reduction), 1);

    /// <summary>The price of a machine's next step of speed.</summary>
    public double OptimizationPrice(int optimizationLevel, double reduction) =>
        Math.Round(Math.Pow(ModCostUpdatePerformance, optimizationLevel - 1) * BaseCostUpdatePerformance * (1 - reduction), 1);
}
