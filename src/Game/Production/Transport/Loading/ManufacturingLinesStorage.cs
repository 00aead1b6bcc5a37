namespace Velmora.Game;

/// <summary>What waits at all machines, as one store. Its zones are the ovens, the slicing and then the tempering machines, by their lines.</summary>
public sealed class ManufacturingLinesStorage(params IReadOnlyList<IManufacturingLineBehaviour> productionLines)
{
    private const int Lines = MachinePlan.Lines;

    /// <summary>A lighter pile is not worth the trip.</summary>
    private const float SmallestLoad = 1.4f;

    public IReadOnlyList<int> GetStorageToTakeList { get; } = [.. Enumerable.Range(0, productionLines.Count * Lines)];

    public ProductType GetStorageProductType(int id) => productionLines[id / Lines].ProductType;

    public int ItemsInStorage(int id) => productionLines[id / Lines].ItemsInStorage(id % Lines);

    /// <summary>What waits there for a loader, as it weighs; null when it is too little, or the next machine of the line needs it.</summary>
    public float? WeightToFetch(int id)
    {
        float weight = FinishedProductStorage.ConvertCountToWeight(ItemsInStorage(id), GetStorageProductType(id));
        return weight >= SmallestLoad && !IsBlockedByNextLine(id) ? weight : null;
    }

    /// <summary>The next machine of the line needs what this one makes.</summary>
    public bool IsBlockedByNextLine(int id) =>
        id / Lines + 1 < productionLines.Count && productionLines[id / Lines + 1].Manufacturer(id % Lines) is not null;

    /// <summary>Of a machine that is built.</summary>
    public IFinishedProductStorage GetFinishedProductStorage(int id) => productionLines[id / Lines].GetFinishedProductStorage(id % Lines)!;

    /// <summary>Shows products going onto a loader that has already taken them out of the machine's store.</summary>
    public void TakeFromStorage(IReadOnlyList<FinishedProduct> products, int id, ManufacturingLoaderView view, Action onLoaded) =>
        productionLines[id / Lines].TakeFromStorage(-1, id % Lines, view, onLoaded, onEach: null, instant: false, products);
}
