namespace Velmora.Game;

/// <summary>The loader that brings products to the workshop.</summary>
public sealed class WorkshopLoaderView : OrderLoaderView
{
    public override TransportType Type => TransportType.WarehouseToWorkshopTransport;
}
