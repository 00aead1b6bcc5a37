using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What the cubes of one game hide, in the order in which they are turned over.</summary>
public sealed record ChestRoll(int Set, int Result, ItemType[] Items)
{
    /// <summary>As the reports name it.</summary>
    public string Name => $"{Set}_{Result}";

    /// <summary>Set and result count from 1; null when the sheet has no such place.</summary>
    public static ChestRoll? At(IEnumerable<ChestItemsVariantData> sets, (int Set, int Result) place) =>
        sets.ElementAtOrDefault(place.Set - 1) is { } set && set.ChestItemVariantCollectionData.ElementAtOrDefault(place.Result - 1) is { } result
            ? Of(set, result) : null;

    /// <summary>A draw that the results of its set do not reach goes on into the next set; what no set reaches gets the very last result.</summary>
    public static ChestRoll Draw(IReadOnlyList<ChestItemsVariantData> sets)
    {
        float setDraw = Chance.Shared.Range(0f, 100f), resultDraw = Chance.Shared.Range(0f, 100f);
        float setSum = 0, resultSum = 0;
        foreach (var set in sets)
        {
            setSum += set.PercentItemSet;
            if (setDraw >= setSum) continue;
            foreach (var result in set.ChestItemVariantCollectionData)
            {
                resultSum += result.PercentResult;
                if (resultDraw <= resultSum) return Of(set, result);
            }
        }
        return Of(sets[^1], sets[^1].ChestItemVariantCollectionData[^1]);
    }

    private static ChestRoll Of(ChestItemsVariantData set, ChestItemVariantCollectionData result) =>
        new(set.ItemSet, result.Result, Array.ConvertAll(result.ItemSequence, static entry => entry.Item));
}
