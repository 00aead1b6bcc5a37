namespace Velmora.Game;

/// <summary>A stack of products: last in, first out.</summary>
public interface IFinishedProductStorage : IStorage
{
    /// <summary>A panel weighs 1, a slice a quarter.</summary>
    float CurrentLoadWeight { get; }

    /// <summary>Ignores the capacity: the caller checks for room.</summary>
    void Load(params IEnumerable<FinishedProduct> products);

    int ProductCount(ProductType type);

    /// <summary>Null when there is nothing.</summary>
    FinishedProduct? Take();

    void Take(FinishedProduct product);

    /// <summary>The last ones, the oldest of them first; fewer when there are not so many.</summary>
    IReadOnlyList<FinishedProduct> Take(int count);

    /// <summary>The last ones, the oldest of them first, left where they are.</summary>
    IReadOnlyList<FinishedProduct> Peek(int count);

    /// <summary>All of them, the oldest first.</summary>
    FinishedProduct[] GetArray();
}
