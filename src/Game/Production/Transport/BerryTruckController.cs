namespace Velmora.Game;

/// <summary>Drives boxes from the fields to the depot.</summary>
[Pending]
public sealed class BerryTruckController : TransportsController, IBerryTruckController;
