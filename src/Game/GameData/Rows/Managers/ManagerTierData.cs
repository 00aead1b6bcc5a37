namespace Velmora.Game;

/// <summary>Which levels of a manager let his machine grow faster, tier by tier.</summary>
public sealed class ManagerTierData : IGDDDataTypeString
{
    public string ManagerID = "";

    /// <summary>One row for each tier, from the first.</summary>
    public ManagerTierLevelData[] LevelData = [];

    public string ID => ManagerID;
}

/// <summary>The levels that one tier asks for.</summary>
public sealed class ManagerTierLevelData
{
    public int Tier, Level1Tier = 1, Level2Tier;

    public int LevelAtMacroLevel(int level) => level < 2 ? Level1Tier : Level2Tier;
}
