namespace Velmora.Game;

/// <summary>The levels of a blueprint.</summary>
public sealed class BlueprintUpgradeData : IGDDDataTypeString
{
    public string BlueprintID = "";

    /// <summary>The parts that make it whole.</summary>
    public int Fragments;
    public int ConditionPrestige;
    public BlueprintLevelUpgradeData[] LevelData = [];

    public string ID => BlueprintID;
}

/// <summary>One level of a blueprint.</summary>
public sealed class BlueprintLevelUpgradeData
{
    public int Level;
    public float SoftMod, MedalMod, HardMod;
    public int Exp, ManagerCoinsCost, MedalCost;
}
