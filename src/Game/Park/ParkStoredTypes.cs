using Velmora.Records;

namespace Velmora.Game;

/// <summary>How the park lies in files.</summary>
internal static class ParkStoredTypes
{
    public static readonly StoredType[] All =
    [
        StoredType.Of<ParkTradePostsSnapshot>("Data.Snapshots.ParkTradePostsSnapshot",
            "IsUnlocked LastVisit AdCampaignEndTime AdState Snapshots"),
        StoredType.Of<ParkTradePostSnapshot>("Data.Snapshots.ParkTradePostSnapshot", "IsUnlocked Level CycleEndTime ID"),
        StoredType.Of<ParkDecorationsSnapshot>("Data.Snapshots.ParkDecorationsSnapshot",
            "IsUnlocked ActiveDecoration UnlockedDecorations ID"),
        StoredType.Of<ParkCurrencyAccumulator>("Data.Snapshots.ParkCurrencyAccumulator", "ResetDay Accumulated Stage"),
    ];
}
