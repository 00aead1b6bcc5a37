namespace Velmora.Game;

/// <summary>The loader between production and warehouse.</summary>
public sealed class ManufacturingLoaderView : BaseProductLoaderView
{
    public override TransportType Type => TransportType.ProductToWarehouseTransport;
}
