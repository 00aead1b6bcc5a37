namespace Velmora.Game;

/// <summary>The layers of what can be tapped in the world: each leads its taps to one feature.</summary>
public static class TapLayer
{
    public const int
        None = 0,
        Field = 6,
        Transport = 8,
        ManufacturingWindow = 9,
        TransportingWindow = 10,
        Recycling = 11,
        Workshop = 12,
        Investor = 13,
        Warehouse = 14,
        HardManager = 15,
        ParkTradePost = 16,
        ParkDecoration = 17,
        PlayerOffice = 18,
        ParkGate = 19,
        CityEmblem = 20,
        TreeManager = 21,
        WorkshopManager = 22,
        ModuleManager = 23,
        SalesManager = 24;
}
