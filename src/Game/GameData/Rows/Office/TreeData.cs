namespace Velmora.Game;

/// <summary>A tree card: what it helps, and how much at each level.</summary>
public sealed class TreeData : IGDDDataTypeString
{
    public string Name = "";

    /// <summary>A machine, "Pickers", a line, "WorkshopOrder" or a product.</summary>
    public string Entity = "";
    public TreeEffectType Effect;
    public TreeLevelData[] LevelDatas = [];
    public string IconId = "";

    public string ID => Name;
}

/// <summary>One level of a tree card, with the price of reaching it.</summary>
public sealed class TreeLevelData
{
    public int Level, CostCard, CostMedalPrestige;
    public float ValueEffect;
}

/// <summary>What a tree does: it multiplies income or medals, or adds materials.</summary>
public enum TreeEffectType
{
    None,
    Income,
    MedalPrestige,
    Material,
}
