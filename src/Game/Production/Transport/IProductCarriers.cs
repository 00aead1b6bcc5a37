namespace Velmora.Game;

/// <summary>A fleet that carries products, when one kind of them is given up.</summary>
public interface IProductCarriers
{
    bool AnyLoaderHasProductTypeLoaded(ProductType type);

    /// <summary>Takes all of a kind off the vehicles at once.</summary>
    IReadOnlyList<FinishedProduct> InstantRemoveProduct(ProductType type);
}
