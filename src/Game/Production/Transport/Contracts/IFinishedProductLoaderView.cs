namespace Velmora.Game;

/// <summary>A vehicle that carries products, as the warehouse sees it. It carries one kind at a time.</summary>
public interface IFinishedProductLoaderView
{
    IReadOnlyList<FinishedProduct> Products { get; }

    /// <summary>False when it does not take this one.</summary>
    bool AddProduct(FinishedProduct product);

    void TakeProduct(FinishedProduct product);

    void FlushStorage();
}
