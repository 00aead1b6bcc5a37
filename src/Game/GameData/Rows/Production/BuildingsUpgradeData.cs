namespace Velmora.Game;

/// <summary>What a machine's income is multiplied by at its milestones, whose levels rise.</summary>
public sealed class BuildingsUpgradeData : IGDDDataTypeString
{
    public string BuildingID = "";
    public BuildingUpgradeLevelData[] LevelData = [];
    private double[]? _totalMods;

    public string ID => BuildingID;

    /// <summary>The product of all milestones reached.</summary>
    public double GetTotalModAtLevel(int level) => Reached(level) is > 0 and var reached ? (_totalMods ??= TotalMods())[reached - 1] : 1;

    /// <summary>-1 unless a milestone lies at exactly this level.</summary>
    public double GetLevelMod(int level) => level >= 0 && PreviousModLevel(level) == level ? LevelData[Reached(level) - 1].Mod : -1;

    /// <summary>Where the last milestone reached lies; -1 before the first.</summary>
    public int PreviousModLevel(int level) => Reached(level) is > 0 and var reached ? LevelData[reached - 1].MicroCountRequired : -1;

    /// <summary>Where the next milestone lies; -1 after the last.</summary>
    public int NextModLevel(int level) => Reached(level) is var next && next < LevelData.Length ? LevelData[next].MicroCountRequired : -1;

    /// <summary>How many milestones this level has passed.</summary>
    private int Reached(int level)
    {
        int reached = LevelData.Length;
        while (reached > 0 && LevelData[reached - 1].MicroCountRequired > level) reached--;
        return reached;
    }

    private double[] TotalMods()
    {
        double total = 1;
        return Array.ConvertAll(LevelData, milestone => total *= milestone.Mod);
    }
}

/// <summary>One milestone.</summary>
public sealed class BuildingUpgradeLevelData
{
    public int MicroCountRequired;
    public double Mod;
}
