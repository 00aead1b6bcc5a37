/*
 * Keys each row by its level and lets a piece's rarity pick the cost column.
 */
namespace Velmora.Game;

/// <summary>The points that bring equipment of each rarity to a level.</summary>
public sealed class PlayerOfficeModuleUpgradeData : IGDDDataTypeInt
{
    public int Level, CommonCost, RareCost, EpicCost, LegendaryCost, ExcellentCost;

    public int ID => Level;

    /// <summary>
    /// Disabled has no column and gets 0, as would a new rarity without its own arm.
    /// </summary>
    public int GetUpgradeCost(PlayerOfficeItemRarity rarity) => rarity switch
    {
        PlayerOfficeItemRarity.Common => CommonCost,
        PlayerOfficeItemRarity.Rare => RareCost,
        PlayerOfficeItemRarity.Epic => EpicCost,
        PlayerOfficeItemRarity.Legendary => LegendaryCost,
        PlayerOfficeItemRarity.Excellent => ExcellentCost,
        _ => 0,
    };
}
