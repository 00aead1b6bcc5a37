namespace Velmora.Game;

/// <summary>Drives finished orders away.</summary>
[Pending]
public sealed class OrderTruckController : TransportsController, IOrderTruck
{
    public bool IsAnyTruckWaitingLoad => false;
}
