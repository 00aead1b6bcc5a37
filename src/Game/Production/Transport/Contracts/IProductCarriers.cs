namespace Velmora.Game;

/// <summary>A fleet that carries products, when one kind of them is given up.</summary>
public interface IProductCarriers
{
    IReadOnlyList<TransportController> Vehicles { get; }

    bool AnyLoaderHasProductTypeLoaded(ProductType type) => LoadersWith(type).Any();

    /// <summary>Pieces of a kind that are on the road.</summary>
    int CountLoaded(ProductType type)
    {
        int count = 0;
        for (int i = 0; i < Vehicles.Count; i++)
            if (Vehicles[i] is FinishedProductLoader loader && loader.LoadedProductType == type) count += loader.CurrentLoad;
        return count;
    }

    /// <summary>Takes all of a kind off the vehicles at once.</summary>
    IReadOnlyList<FinishedProduct> InstantRemoveProduct(ProductType type)
    {
        var removed = new List<FinishedProduct>();
        foreach (var loader in LoadersWith(type))
        {
            removed.AddRange(loader.Cargo.Take(loader.CurrentLoad));
            loader.View.FlushStorage();
        }
        return removed;
    }

    private IEnumerable<FinishedProductLoader> LoadersWith(ProductType type) =>
        Vehicles.OfType<FinishedProductLoader>().Where(loader => loader.CurrentLoad > 0 && loader.LoadedProductType == type);
}
