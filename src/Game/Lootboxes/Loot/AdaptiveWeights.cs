using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Something that a draw may bring, and its weight before any draw.</summary>
public readonly record struct Candidate(string Id, float BaseWeight);

/// <summary>The chances of all that boxes hold: what has just come gets rarer, what has long stayed away likelier. All boxes share them.</summary>
public sealed class AdaptiveWeights
{
    private const float InsteadOfInfinity = 100_000;

    private readonly OrderedDictionary<string, DynamicWeightItem> _items = [];

    public AdaptiveWeights(DynamicWeightsSnapshot? saved)
    {
        foreach (var item in saved?.Snapshots ?? [])
            _items[item.ID] = new() { Weight = item.Weight, MissedRollsCount = item.MissedRollsCount, LootboxCount = item.LootboxCount };
    }

    public DynamicWeightsSnapshot GetSnapshot() => new()
    {
        Snapshots =
        [
            .. _items.Select(static item => new DynamicWeightItemSnapshot
            {
                ID = item.Key, Weight = item.Value.Weight, MissedRollsCount = item.Value.MissedRollsCount, LootboxCount = item.Value.LootboxCount,
            }),
        ],
    };

    /// <summary>May bring nothing, even of many candidates.</summary>
    /// <param name="includesEdge">A draw that falls exactly between two candidates brings the first.</param>
    public string? Draw(IReadOnlyList<Candidate> candidates, bool includesEdge = false) =>
        Draw(candidates, candidate => ItemOf(candidate).Weight, includesEdge);

    /// <summary>Brings something whenever there is a candidate, however low the weights have sunk.</summary>
    public string? DrawSurely(IReadOnlyList<Candidate> candidates) => candidates.Count == 0
        ? null
        : Draw(candidates)
          ?? candidates.LastOrDefault(candidate => ItemOf(candidate).Weight > 0).Id
          ?? Draw(candidates, static candidate => candidate.BaseWeight, includesEdge: true)
          ?? candidates[^1].Id;

    /// <summary>After a draw: the one that came loses weight, all others gain.</summary>
    public void Adjust(IReadOnlyList<Candidate> candidates, string? drawn, float step)
    {
        foreach (var candidate in candidates)
        {
            var item = ItemOf(candidate);
            (item.MissedRollsCount, item.LootboxCount) = candidate.Id == drawn ? (0, item.LootboxCount + 1) : (item.MissedRollsCount + 1, 0);
            item.Weight = candidate.BaseWeight + step * item.MissedRollsCount - step * item.LootboxCount;
            Cap(item, "Got infinity weight, capping at 100000");
        }
    }

    /// <summary>After a box: counts it for all that did not lie in it.</summary>
    public void CountBox(IEnumerable<Candidate> candidates, IReadOnlySet<string> dropped)
    {
        foreach (var candidate in candidates)
            if (!dropped.Contains(candidate.Id)) ItemOf(candidate).LootboxCount++;
    }

    public void Forget(IEnumerable<string> ids)
    {
        foreach (string id in ids) _items.Remove(id);
    }

    public void Clear() => _items.Clear();

    /// <summary>Mends what older versions have saved.</summary>
    public void CapInfinities()
    {
        foreach (var item in _items.Values) Cap(item, "Found infinity weight on update, capping at 100000");
    }

    private static string? Draw(IReadOnlyList<Candidate> candidates, Func<Candidate, float> weightOf, bool includesEdge)
    {
        float rest = Chance.Shared.Range(0f, candidates.Sum(weightOf));
        foreach (var candidate in candidates)
        {
            rest -= weightOf(candidate);
            if (rest < 0 || (includesEdge && rest == 0)) return candidate.Id;
        }
        return null;
    }

    private static void Cap(DynamicWeightItem item, string notice)
    {
        if (!float.IsInfinity(item.Weight)) return;
        Journal.Log(notice);
        item.Weight = InsteadOfInfinity;
    }

    private DynamicWeightItem ItemOf(Candidate candidate)
    {
        if (!_items.TryGetValue(candidate.Id, out var item)) _items[candidate.Id] = item = new() { Weight = candidate.BaseWeight };
        return item;
    }

    private sealed class DynamicWeightItem
    {
        public float Weight;
        public int MissedRollsCount, LootboxCount;
    }
}
