/*
 * Keeps four keyed tables for the tanks; three of the row types also occur in
 * BuildingsDataContainer, but the tables are separate objects.
 */
namespace Velmora.Game;

/// <summary>The data of syrup tanks.</summary>
public sealed class RecyclingDataContainer : IPartialGameDataContainer
{
    public readonly StringKeyArray<BuildingsData> Buildings = new([]);
    public readonly StringKeyArray<BuildingsUpgradeData> BuildingsUpgrade = new([]);
    public readonly StringKeyArray<StorageBasicData> Storages = new([]);
    public readonly StringKeyArray<TierListData> TierListData = new([]);
}
