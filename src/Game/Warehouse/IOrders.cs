namespace Velmora.Game;

/// <summary>The orders that products leave with.</summary>
public interface IOrders
{
    /// <summary>A delivery to the workshop is on offer.</summary>
    bool IsWorkshopOrderGenerated { get; }

    /// <summary>The current order, when the loaders of that fleet deliver it.</summary>
    IOrder? GetCurrentOrderFor(TransportType loaders);

    /// <summary>The order that the loaders of a fleet deliver, while it is being filled.</summary>
    IOrder? GetAcceptedOrderFor(TransportType loaders) => GetCurrentOrderFor(loaders) is { State: OrderState.Accepted } order ? order : null;

    /// <summary>The loaders of a fleet have work, or would have if they were awake.</summary>
    bool HasOrderFor(TransportType loaders) => GetAcceptedOrderFor(loaders) is not null;

    /// <summary>
    /// What the current order waits for: the machines keep all else until it is there. Null when there is no order, or enough for it in the stacks.
    /// </summary>
    ProductType? GetCurrentOrderProductType();

    /// <summary>Hands products over, one after the other. What the order does not want stays on the loader.</summary>
    /// <param name="onEach">Called when the order has got one.</param>
    void SubmitProduct(
        IReadOnlyList<FinishedProduct> products, IFinishedProductLoaderView view, Action<FinishedProduct>? onEach, Action? onCompleted);
}
