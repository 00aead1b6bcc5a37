/*
 * Ties the saved lootbox types to their stored names and, except for LootboxesType, to a list of
 * stored members; Others and Name of a LootboxInstance are not listed.
 */
using Velmora.Records;

namespace Velmora.Game;

/// <summary>How lootboxes lie in files.</summary>
internal static class LootboxesStoredTypes
{
    public static readonly StoredType[] All =
    [
        StoredType.Of<LootboxInstance>("Controllers.LootboxInstance", "ID LootboxID Loot"),
        StoredType.Of<LootboxesType>("Controllers.LootboxesType"),
        StoredType.Of<DynamicWeightsSnapshot>("Data.Snapshots.DynamicWeightsSnapshot", "Snapshots"),
        StoredType.Of<DynamicWeightItemSnapshot>("Data.Snapshots.DynamicWeightItemSnapshot", "Weight MissedRollsCount LootboxCount ID"),
    ];
}
