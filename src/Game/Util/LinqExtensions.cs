using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Picks by chance, shuffles and sets of elements.</summary>
public static class LinqExtensions
{
    /// <summary>Every element is as likely as any other. There must be one.</summary>
    public static T RandomElement<T>(this IEnumerable<T> collection)
    {
        var items = ListOf(collection);
        return items.Count > 1 ? items[Chance.Shared.Range(0, items.Count)] : items.Count == 1 ? items[0] : throw NothingToTake();
    }

    /// <summary>A random element; the default value for an empty collection.</summary>
    public static T? RandomElementNullable<T>(this IEnumerable<T> collection)
    {
        var items = ListOf(collection);
        return items.Count > 0 ? items.RandomElement() : default;
    }

    /// <summary>The larger its weight, the likelier an element; a single one is taken whatever it weighs.</summary>
    public static T? RandomElement<T>(this IEnumerable<T> collection, IEnumerable<float> probabilities)
    {
        var items = ListOf(collection);
        if (items.Count == 1) return items[0];
        if (items.Count == 0) throw NothingToTake();
        var weights = ListOf(probabilities);
        if (weights.Count != items.Count) throw new ArgumentException("The number of elements in the collection and probabilities must be the same.");
        int index = Draw(weights);
        return index < 0 ? default : items[index];
    }

    /// <summary>An index, the likelier the larger its weight.</summary>
    public static int RandomIndexFromProbabilities(this IEnumerable<float> probabilities)
    {
        var weights = ListOf(probabilities);
        return weights.Count > 1 ? Math.Max(Draw(weights), 0) : weights.Count == 1 ? 0 : throw NothingToTake();
    }

    /// <summary>Changes the order of the list itself.</summary>
    public static IList<T> Shuffle<T>(this IList<T> list)
    {
        var chance = Chance.New();
        for (int last = list.Count - 1; last > 0; last--)
        {
            int other = chance.Range(0, last + 1);
            (list[last], list[other]) = (list[other], list[last]);
        }
        return list;
    }

    /// <summary>Leaves the elements where they are and gives a list of its own.</summary>
    public static IList<T> Shuffle<T>(this IEnumerable<T> sequence) => new List<T>(sequence).Shuffle();

    /// <summary>Goes through the weights until a share of their sum is used up; -1 when rounding leaves a rest.</summary>
    private static int Draw(IReadOnlyList<float> weights)
    {
        float rest = Chance.Shared.Value * weights.Sum();
        for (int i = 0; i < weights.Count; i++)
            if ((rest -= weights[i]) <= 0) return i;
        return -1;
    }

    private static IReadOnlyList<T> ListOf<T>(IEnumerable<T> sequence) => sequence as IReadOnlyList<T> ?? [.. sequence];

    private static IndexOutOfRangeException NothingToTake() => new("Cannot take random element from empty sequence");
}
