/*
 * Ties each snapshot type of the office and the trees to a dotted name and a space-separated list
 * of members. Both are plain strings, so renaming a type or member in C# does not change them.
 */
using Velmora.Records;

namespace Velmora.Game;

/// <summary>How the office and its trees lie in files.</summary>
internal static class OfficeStoredTypes
{
    public static readonly StoredType[] All =
    [
        StoredType.Of<PlayerOfficeModuleItemSnapshots>("Data.Snapshots.PlayerOfficeModuleItemSnapshots", "Snapshots"),
        StoredType.Of<PlayerOfficeModuleItemSnapshot>("Data.Snapshots.PlayerOfficeModuleItemSnapshot",
            "Level UpgradePoints IsEquipped IsUnlocked IsNew ID"),
        StoredType.Of<TreeSnapshots>("View.UI.Trees.TreeSnapshots", "Snapshots"),
        StoredType.Of<TreeSnapshot>("View.UI.Trees.TreeSnapshot", "Level Name CardsCount ID"),
    ];
}
