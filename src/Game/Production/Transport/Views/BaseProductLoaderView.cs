namespace Velmora.Game;

/// <summary>A vehicle that carries a stack of products on a lift.</summary>
public abstract class BaseProductLoaderView : TransportViewBase, IFinishedProductLoaderView
{
    public IReadOnlyList<FinishedProduct> Products => [];

    public bool AddProduct(FinishedProduct product) => false;

    public void TakeProduct(FinishedProduct product) { }

    public void FlushStorage() { }

    /// <summary>Takes everything off at once; what is just being loaded comes too late.</summary>
    public void ClearProducts() { }
}
