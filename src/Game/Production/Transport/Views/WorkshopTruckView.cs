namespace Velmora.Game;

/// <summary>The truck that drives materials to the workshop's building site.</summary>
public sealed class WorkshopTruckView : OrderTruckView
{
    public override TransportType Type => TransportType.WorkshopExitTransport;
}
