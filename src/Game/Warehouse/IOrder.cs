namespace Velmora.Game;

/// <summary>Something that somebody wants from the warehouse.</summary>
public interface IOrder
{
    OrderState State { get; }

    ProductType ProductType { get; }

    int ProductCount { get; }

    /// <summary>Those already delivered.</summary>
    int CollectedProduct { get; }
}
