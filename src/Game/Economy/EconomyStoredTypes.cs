/*
 * Lists how SoftMoneyGainedSnapshot is stored: under a fixed name, with its four fields named in
 * one string.
 */
using Velmora.Records;

namespace Velmora.Game;

/// <summary>How the economy lies in files.</summary>
internal static class EconomyStoredTypes
{
    public static readonly StoredType[] All =
    [
        StoredType.Of<SoftMoneyGainedSnapshot>("Data.Snapshots.SoftMoneyGainedSnapshot", "Amount ActionGroup ActionName Count"),
    ];
}
