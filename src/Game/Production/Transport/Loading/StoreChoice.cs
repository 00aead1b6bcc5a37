namespace Velmora.Game;

/// <summary>Chooses among the zones of a store. Vehicles that wait for work ask every frame, so it makes no garbage.</summary>
/// <param name="rank">The higher the better; null for a zone that is of no use now.</param>
public sealed class StoreChoice(Func<int, float?> rank)
{
    /// <param name="storages">Those to choose from. Of equals the first is the best.</param>
    /// <param name="after">Only those behind this one count.</param>
    /// <param name="others">So many of the best are left to other vehicles.</param>
    public int? Best(IReadOnlyList<int> storages, int? after = null, int others = 0)
    {
        int first = 0;
        for (int i = 0; i < storages.Count; i++)
            if (storages[i] == after) first = i + 1;
        for (int i = first; i < storages.Count; i++)
        {
            if (rank(storages[i]) is not { } own) continue;
            int better = 0;
            for (int j = first; j < storages.Count; j++)
                if (j != i && rank(storages[j]) is { } other && (other > own || (other == own && j < i))) better++;
            if (better == others) return storages[i];
        }
        return null;
    }
}
