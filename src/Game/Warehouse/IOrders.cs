namespace Velmora.Game;

/// <summary>The orders that products leave with.</summary>
public interface IOrders
{
    /// <summary>The current order, when the loaders of that fleet deliver it.</summary>
    IOrder? GetCurrentOrderFor(TransportType loaders);

    /// <summary>What the current order wants; null when there is none or it has everything.</summary>
    ProductType? GetCurrentOrderProductType();

    /// <summary>Hands products over, one after the other.</summary>
    void SubmitProduct(IReadOnlyList<FinishedProduct> products, IFinishedProductLoaderView view, Action? onCompleted);
}
