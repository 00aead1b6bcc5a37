/*
 * Finds what a machine needs before it can be built, in a table keyed by the prefix of its kind
 * and its number counted from 1. Index 0 of kind 1 is looked up as "Furnace1", and a required
 * building's name is turned back into kind and index the same way.
 */
using System.Globalization;

namespace Velmora.Game;

/// <summary>What a machine waits for.</summary>
public sealed partial class PrestigeController
{
    /// <summary>What the names of machines begin with, by kind.</summary>
    private static readonly string[] Prefixes = ["syrup", "Furnace", "Slicing", "Tempering"];

    public int RequiredPrestigeIndexFor(ManufacturingType type, int index) => UnlockOf(type, index).RequiredPrestige;

    public (ManufacturingType Type, int Index, int Level)? RequiredBuildingIndexFor(ManufacturingType type, int index)
    {
        var unlock = UnlockOf(type, index);
        string id = unlock.RequiredBuildingId;
        if (id.Length < 2) return null;
        // Only the last character is read, so numbers must have one digit: "Furnace3" gives index
        // 2.
        int number = int.Parse(id.AsSpan(id.Length - 1), CultureInfo.InvariantCulture);
        return (KindOf(id), number - 1, unlock.RequiredBuildingLevel);
    }

    /// <summary>The kind of a machine by its name.</summary>
    internal static ManufacturingType KindOf(string id) =>
        (ManufacturingType)Math.Max(Array.FindIndex(Prefixes, prefix => id.StartsWith(prefix, StringComparison.Ordinal)), 0);

    private TierListData UnlockOf(ManufacturingType type, int index) => Enum.IsDefined(type)
        ? _data.TierData[$"{Prefixes[(int)type]}{index + 1}"]
        : throw new NotImplementedException($"Unknown manufacturing type: {type}, id {index}");
}
