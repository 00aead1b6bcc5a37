namespace Velmora.Game;

/// <summary>The economy of one machine: a syrup tank, an oven, a slicing or a tempering machine.</summary>
public sealed class BuildingsData : IGDDDataTypeString
{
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
}
