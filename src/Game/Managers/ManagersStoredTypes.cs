/*
 * Ties the two snapshot classes to their stored type names and field lists, so a field added to
 * ManagerSnapshot belongs in its list too.
 */
using Velmora.Records;

namespace Velmora.Game;

/// <summary>How managers lie in files.</summary>
internal static class ManagersStoredTypes
{
    public static readonly StoredType[] All =
    [
        StoredType.Of<ManagersSnapshot>("Data.Snapshots.ManagersSnapshot", "Snapshots"),
        StoredType.Of<ManagerSnapshot>("Data.Snapshots.ManagerSnapshot",
            "Level CardsCollected IsUnlocked IsActive UnlockConditionCounter CooldownEnd ID"),
    ];
}
