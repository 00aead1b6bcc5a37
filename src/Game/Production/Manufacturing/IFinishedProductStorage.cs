namespace Velmora.Game;

/// <summary>A stack of products; who takes without choosing gets what came last.</summary>
public interface IFinishedProductStorage : IStorage
{
    /// <summary>A panel weighs 1, a slice a quarter.</summary>
    float CurrentLoadWeight { get; }

    /// <summary>Takes any number: look for room first.</summary>
    void Load(params IEnumerable<FinishedProduct> products);

    int ProductCount(ProductType type);

    /// <summary>Null when there is nothing.</summary>
    FinishedProduct? Take();

    void Take(FinishedProduct product);

    /// <summary>The last ones, the oldest of them first; fewer when there are not so many.</summary>
    IReadOnlyList<FinishedProduct> Take(int count);

    /// <summary>The same, left where they are.</summary>
    IReadOnlyList<FinishedProduct> Peek(int count);

    /// <summary>All of them, the oldest first.</summary>
    FinishedProduct[] GetArray();
}
