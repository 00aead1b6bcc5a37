namespace Velmora.Game;

/// <summary>The truck that drives an order away; it has doors.</summary>
public class OrderTruckView : TransportViewBase
{
    public override TransportType Type => TransportType.WarehouseExitTransport;

    public void OpenDoors() { }

    public void CloseDoors() { }
}
