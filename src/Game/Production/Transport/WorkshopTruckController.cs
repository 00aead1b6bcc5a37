namespace Velmora.Game;

/// <summary>Drives products to the workshop.</summary>
[Pending]
public sealed class WorkshopTruckController : TransportsController, IWorkshopTruck
{
    public bool IsAnyTruckWaitingLoad => false;
}
