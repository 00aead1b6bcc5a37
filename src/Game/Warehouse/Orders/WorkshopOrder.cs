namespace Velmora.Game;

/// <summary>Brings pieces to the workshop, and pays nothing.</summary>
public sealed class WorkshopOrder(int productCount, ProductType productType) : BaseOrder(productCount, productType)
{
    public override OrderType Type => OrderType.Workshop;
}
