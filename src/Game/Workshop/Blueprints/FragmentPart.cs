using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Which part of its blueprint's picture a fragment is.</summary>
/// <param name="Position">From 0, row by row.</param>
/// <param name="Count">The fragments of the whole picture.</param>
public sealed record FragmentPart(BlueprintInfoItem Blueprint, int Position, int Count)
{
    private static StringKeyArray<BlueprintUpgradeData> _blueprints = new([]);

    static FragmentPart() => Host.AddReset(nameof(FragmentPart), static () => _blueprints = new([]));

    /// <summary>The sheet tells how many fragments each blueprint has.</summary>
    public static void SetBlueprints(StringKeyArray<BlueprintUpgradeData> blueprints) => _blueprints = blueprints;

    /// <summary>Null for one that is not in the sheet.</summary>
    public static FragmentPart? Of(string fragmentID)
    {
        string blueprint = BlueprintFragment.BlueprintOf(fragmentID);
        int position = BlueprintFragment.PositionOf(fragmentID);
        return _blueprints.TryGetValue(blueprint) is { } data && position < data.Fragments
            ? new(BlueprintLooks.Of(blueprint), position, data.Fragments) : null;
    }
}
