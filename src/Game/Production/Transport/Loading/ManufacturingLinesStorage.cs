namespace Velmora.Game;

/// <summary>What waits at all machines, as one store. Its zones are the ovens, the slicing and then the tempering machines, by their lines.</summary>
public sealed class ManufacturingLinesStorage(params IReadOnlyList<IManufacturingLineBehaviour> productionLines)
{
    private const int Lines = 3;

    public IReadOnlyList<int> GetStorageToTakeList { get; } = [.. Enumerable.Range(0, productionLines.Count * Lines)];

    public ProductType GetStorageProductType(int id) => productionLines[id / Lines].ProductType;

    public int ItemsInStorage(int id) => productionLines[id / Lines].ItemsInStorage(id % Lines);

    /// <summary>The next machine of the line needs what this one makes.</summary>
    public bool IsBlockedByNextLine(int id) =>
        id / Lines + 1 < productionLines.Count && productionLines[id / Lines + 1].Manufacturer(id % Lines) is not null;

    /// <summary>Takes products at once, so that nobody else gets them. Their way onto the vehicle takes its time.</summary>
    public IReadOnlyList<FinishedProduct> TakeFromStorage(int count, int id, ManufacturingLoaderView view, Action onLoaded)
    {
        var stage = productionLines[id / Lines];
        var products = stage.GetFinishedProductStorage(id % Lines)?.Take(count) ?? [];
        stage.TakeFromStorage(-1, id % Lines, view, onLoaded, onEach: null, instant: false, products);
        return products;
    }
}
