/*
 * Groups the tables of machines, their upgrades and tiers without any logic: three are found by
 * string key, the other two are plain arrays.
 */
namespace Velmora.Game;

/// <summary>The data of ovens, slicing and tempering machines.</summary>
public sealed class BuildingsDataContainer : IPartialGameDataContainer
{
    public readonly BasicGameData[] BasicGameData = [];
    public readonly StringKeyArray<BuildingsData> Buildings = new([]);
    public readonly StringKeyArray<BuildingsUpgradeData> BuildingsUpgrade = new([]);
    public readonly StringKeyArray<TierListData> TierListData = new([]);
    public readonly TimeTempering[] TimeTempering = [];
}
