namespace Velmora.Game;

/// <summary>The loader that brings boxes to the tanks.</summary>
public sealed class TankStorageLoaderView : BaseLoaderView
{
    public override TransportType Type => TransportType.BoxesDepotToTankTransport;
}
