/*
 * Groups the settings, locations, tiers and boosters without any logic: one plain array and three
 * tables with string keys.
 */
namespace Velmora.Game;

/// <summary>The data of tiers.</summary>
public sealed class PrestigeDataContainer : IPartialGameDataContainer
{
    public readonly BasicGameData[] BasicGameData = [];
    public readonly StringKeyArray<LocationsData> Locations = new([]);
    public readonly StringKeyArray<TierListData> TierData = new([]);
    public readonly StringKeyArray<BoosterData> Boosters = new([]);
}
