namespace Velmora.Game;

/// <summary>A trade post of the park, which belongs to the blueprint of the same name, and what it does for the factory.</summary>
public sealed class ParkTradePostData : IGDDDataTypeString
{
    public string PostID = "";

    /// <summary>From level 1 to the highest.</summary>
    public ParkTradePostLevelData[] LevelData = [];
    public ParkTradePostEffectType EffectType;

    /// <summary>What the effect reaches: machines, "Pickers", "SoftOrder" and others.</summary>
    public ObjectArray<string> Entities = new();

    public string ID => PostID;
}

/// <summary>One level of a trade post.</summary>
public sealed class ParkTradePostLevelData
{
    public int Level;
    public double IncomePerHour;

    /// <summary>Minutes.</summary>
    public int CycleTime;
    public float Effect;

    /// <summary>The blueprint's experience that this level takes.</summary>
    public int ExperienceCost;
}

/// <summary>What a trade post does: income and speed are factors, the others are added.</summary>
public enum ParkTradePostEffectType
{
    Income,
    UpgradeCost,
    Speed,
    Time,
    None,
}
