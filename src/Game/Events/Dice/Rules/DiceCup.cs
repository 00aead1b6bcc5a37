using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One drawn throw.</summary>
public readonly record struct Rolled(DiceGameCombinationData Combination, DiceGameVariationData Variation);

/// <summary>Draws throws. What has not come for long grows likelier, what comes again and again less likely.</summary>
public sealed class DiceCup(
    IReadOnlyList<DiceGameCombinationData> combinations, EventGameDataCommon.DiceGameBasicGameData rules, DiceGameSnapshot snapshot)
{
    public Rolled Roll()
    {
        var combination = combinations[Draw(WeightsOfCombinations())];
        return new Rolled(combination, combination.Items[Draw(WeightsOfPairs(combination))]);
    }

    /// <summary>For the first throw of a move. The pairs of other combinations keep their weights.</summary>
    public void AdjustWeights(Rolled drawn)
    {
        Adjust(WeightsOfCombinations(), drawn.Combination.Combination, rules.CombinationMod);
        Adjust(WeightsOfPairs(drawn.Combination), drawn.Variation.Variation.Id, rules.VariationMod);
    }

    private DynamicWeight[] WeightsOfCombinations() => [.. combinations.Select(row => WeightOf(row.Combination, row.CombinationChance))];

    private DynamicWeight[] WeightsOfPairs(DiceGameCombinationData combination) =>
        Array.ConvertAll(combination.Items, pair => WeightOf(pair.Variation.Id, pair.VariationChance));

    private DynamicWeight WeightOf(string id, float chance)
    {
        var all = snapshot.DynamicWeights ?? [];
        if (Array.Find(all, weight => weight.EntityID == id) is { } known) return known;
        var added = new DynamicWeight { EntityID = id, BaseWeight = chance, Weight = chance };
        snapshot.DynamicWeights = [.. all, added];
        return added;
    }

    /// <summary>The move is paid for by now, so something is drawn whatever has become of the weights.</summary>
    private static int Draw(DynamicWeight[] group) =>
        Draw(Array.ConvertAll(group, static entry => entry.Weight)) ?? Draw(Array.ConvertAll(group, static entry => entry.BaseWeight)) ?? 0;

    private static int? Draw(float[] weights)
    {
        float rest = Chance.Shared.Range(0, weights.Sum());
        int? lastLikely = null;
        for (int i = 0; i < weights.Length; i++)
        {
            rest -= weights[i];
            if (weights[i] <= 0) continue;
            if (rest < 0) return i;
            lastLikely = i;
        }
        return lastLikely;
    }

    private static void Adjust(DynamicWeight[] group, string drawnId, float mod)
    {
        foreach (var entry in group.Distinct())
        {
            (entry.MissedRollsCount, entry.DropCount) = entry.EntityID == drawnId ? (0, entry.DropCount + 1) : (entry.MissedRollsCount + 1, 0);
            entry.Weight = entry.BaseWeight + mod * (entry.MissedRollsCount - entry.DropCount);
        }
    }
}
