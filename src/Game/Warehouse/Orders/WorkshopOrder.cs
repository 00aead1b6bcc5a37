namespace Velmora.Game;

/// <summary>Brings pieces to the workshop, and pays nothing.</summary>
public sealed class WorkshopOrder(int productCount, ProductType productType) : BaseOrder(productCount, productType)
{
    private readonly int _wanted = productCount;

    public override OrderType Type => OrderType.Workshop;

    /// <summary>Goods go elsewhere while it is on offer: it asks for no more than are left, and for all again when there are more.</summary>
    public void AskFor(int available) => ProductCount = Math.Clamp(available, 1, _wanted);
}
