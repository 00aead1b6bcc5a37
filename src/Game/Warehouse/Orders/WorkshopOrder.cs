namespace Velmora.Game;

/// <summary>Brings pieces to the workshop, and pays nothing.</summary>
public sealed class WorkshopOrder(int productCount, ProductType productType) : BaseOrder(productCount, productType)
{
    public override OrderType Type => OrderType.Workshop;

    /// <summary>Goods come and go while it is on offer.</summary>
    public void AskFor(int count) => ProductCount = Math.Max(count, 1);
}
