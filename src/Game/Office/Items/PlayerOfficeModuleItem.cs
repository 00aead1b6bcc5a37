namespace Velmora.Game;

/// <summary>One copy of a piece of furnishing, with its level and the points that it has towards the next.</summary>
public sealed class PlayerOfficeModuleItem(PlayerOfficeModuleData data, StringKeyArray<PlayerOfficeModuleUpgradeData> upgrades) : IOfficeItem
{
    public PlayerOfficeModuleItem(
        PlayerOfficeModuleData data, StringKeyArray<PlayerOfficeModuleUpgradeData> upgrades, PlayerOfficeModuleItemSnapshot saved)
        : this(data, upgrades)
    {
        ForceSetLevel(saved.Level);
        UpgradePoints = saved.UpgradePoints;
        IsNew = saved.IsNew;
    }

    public PlayerOfficeModuleData ModuleData => data;
    public string ID => data.ItemID;
    public string SetName => data.SetID;
    public PlayerOfficeItemRarity Rarity => data.Rarity;
    public PlayerOfficeItemSlotType SlotType => data.ItemSlot;
    public PlayerOfficeItemEffectType[] EffectTypes => data.EffectTypes;
    public int MaximumLevel => data.MaximumLevel;

    public int Level { get; private set; } = 1;
    public int UpgradePoints { get; private set; }
    public bool IsEquipped { get; internal set; }
    public bool IsNew { get; internal set; } = true;

    public bool IsMaximumLevel => Level == MaximumLevel;

    /// <summary>The points that it can still take on its way to the top level.</summary>
    public int MaximumUpgradePointsTaken => Enumerable.Range(Level + 1, MaximumLevel - Level).Sum(CostOf) - UpgradePoints;

    /// <summary>The points that it gives to another module.</summary>
    public int UpgradePointsValue => data.BaseUpgradePoints * Level;

    public int GetEffectValue(PlayerOfficeItemEffectType type) => GetEffectValueAtLevel(type, Level);

    public int GetEffectValueAtLevel(PlayerOfficeItemEffectType type, int level) =>
        data.GetEffectBaseValue(type) + data.GetEffectUpgradeValue(type) * (level - 1);

    public int GetLevelReachedWithPoints(int points) => With(points).Level;

    /// <summary>The share of the way from the level that so many points reach to the one after it; 1 at the top.</summary>
    public float GetUpgradeProgressAfterUpgrading(int points)
    {
        var (level, left) = With(points);
        return level == MaximumLevel ? 1 : left / (float)CostOf(level + 1);
    }

    /// <summary>What is left over counts towards the next level, and is lost at the top.</summary>
    public void CollectUpgradePoints(int points)
    {
        if (!IsMaximumLevel) (Level, UpgradePoints) = With(points);
    }

    public void ForceSetLevel(int level) => Level = Math.Clamp(level, 0, MaximumLevel);

    public PlayerOfficeModuleItemSnapshot GetSnapshot() =>
        new() { ID = ID, Level = Level, UpgradePoints = UpgradePoints, IsEquipped = IsEquipped, IsNew = IsNew };

    private (int Level, int Points) With(int points)
    {
        int level = Level, total = UpgradePoints + points;
        while (level < MaximumLevel && total >= CostOf(level + 1)) total -= CostOf(++level);
        return (level, level == MaximumLevel ? 0 : total);
    }

    private int CostOf(int level) => upgrades.ContainsIndex(level) ? upgrades[level].GetUpgradeCost(Rarity) : 0;
}
