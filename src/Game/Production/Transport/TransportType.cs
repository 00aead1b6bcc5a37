namespace Velmora.Game;

/// <summary>The fleets, by where they drive from and to.</summary>
public enum TransportType
{
    None,
    FieldToBoxesDepotTransport,
    BoxesDepotToTankTransport,
    TankToPitTransport,
    PitToOvenTransport,
    ProductToWarehouseTransport,
    WarehouseToWorkshopTransport,
    WarehouseToExitTransport,
    WarehouseExitTransport,
    WorkshopExitTransport,
}
