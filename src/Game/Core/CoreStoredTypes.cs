/*
 * Lists how timestamps and clock leaps are stored, giving each type a stored name and its member
 * names in one space-separated string.
 */
using Velmora.Records;

namespace Velmora.Game;

/// <summary>How time lies in files.</summary>
internal static class CoreStoredTypes
{
    public static readonly StoredType[] All =
    [
        StoredType.Of<GameTimestamp>("Utilities.GameTimestamp",
            "OSStartCreationTime TargetOSStartTime LocalOSCreationTime TargetLocalOSTime NetworkTime IsNetworkTimeSynced Leap"),
        StoredType.Of<ClockLeap>("Utilities.ClockLeap", "From To TakenBackTo"),
    ];
}
