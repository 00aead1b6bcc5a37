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

    public int MaximumLevel
    {
        get
        {
            int top = 0;
            foreach (var row in LevelDatas) top = Math.Max(top, row.Level);
            return top;
        }
    }

    /// <summary>Its name tells.</summary>
    public TreeRarity Rarity => Array.Find(Enum.GetValues<TreeRarity>(), rarity => Name.Contains($"{rarity}", StringComparison.OrdinalIgnoreCase));

    /// <summary>What changes nothing.</summary>
    public static float NeutralValue(TreeEffectType effectType) => effectType switch
    {
        TreeEffectType.Income or TreeEffectType.MedalPrestige => 1,
        TreeEffectType.None or TreeEffectType.Material => 0,
        _ => throw new ArgumentOutOfRangeException(nameof(effectType), effectType, null),
    };

    public float ValueEffectAtLevel(int level) =>
        level >= MaximumLevel ? LevelDatas[^1].ValueEffect : RowOf(level)?.ValueEffect ?? NeutralValue(Effect);

    /// <summary>For the level after this one; 0 at the top.</summary>
    public int UpgradeCardCostAtLevel(int level) => RowOf(level + 1)?.CostCard ?? 0;

    /// <inheritdoc cref="UpgradeCardCostAtLevel"/>
    public int UpgradeMedalsCostAtLevel(int level) => RowOf(level + 1)?.CostMedalPrestige ?? 0;

    private TreeLevelData? RowOf(int level)
    {
        foreach (var row in LevelDatas)
            if (row.Level == level) return row;
        return null;
    }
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
