namespace Velmora.Game;

/// <summary>Carries products from the production lines to the warehouse.</summary>
[Pending]
public sealed class ManufacturingLineLoadingController : TransportsController, IManufacturingLoader
{
    public bool AnyLoaderHasProductTypeLoaded(ProductType type) => false;

    public IReadOnlyList<FinishedProduct> InstantRemoveProduct(ProductType type) => [];
}
