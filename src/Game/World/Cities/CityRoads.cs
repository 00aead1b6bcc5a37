using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The lanes of the event cities. Their numbered places are those of the factory's roads; there is no workshop.</summary>
public static class CityRoads
{
    /// <summary>From the truck yard up between the fields, through a bay, and past the tanks back to the depot.</summary>
    private const string BerryTrucks = """
        0=-102,-159   -102,-141  street=-133,-141
        18=-110,-159  -110,-141  street
        15=-118,-159  -118,-141  street
        12=-126,-159  -126,-141  street
        street  -140,-141  2=-140,-115  fork=-140,-88
        fork  -140,-60  3=-110,-60  -75.6,-60  home=-75.6,-88
        fork  -140,-76  28=-110,-76  -75.6,-76  home
        fork  -140,-60  26=-170,-60  -196,-60  -196,-68  lane=-160,-68
        fork  -140,-76  32=-170,-76  -196,-76  -196,-68  lane
        lane  -75.6,-68  home
        home  6=-75.6,-144.7  9=-75.6,-163  -75.6,-176  yard=-90,-176
        yard  -102,-176  0
        yard  -110,-176  18
        yard  -118,-176  15
        yard  -126,-176  12
        """;

    /// <summary>One loop between the depot's boxes and the tanks, and a shorter one for the first tank.</summary>
    private const string TankLoader = """
        0=-48,-128.5  1=-62,-128.5  -65,-128.5  -65,-122.7  5=-43,-122.7  3=-31.5,-122.7  -25,-122.7  -25,-128.5  0
        5  -37,-122.7  -37,-128.5  0
        """;

    /// <summary>One loop behind the tanks and along the rim of the pit.</summary>
    private const string PitLoader = """
        0=-15,-95.1  -15,-99.5  3=-28,-99.5  4=-44.5,-99.5  -53,-99.5  -53,-90.7  11=-27.6,-90.7  -15,-90.7  0
        """;

    /// <summary>Under the crane of the pit, over one bridge to the ovens, and back over the other.</summary>
    private const string OvenLoaders = """
        0=-2,-37.3  -12,-37.3  bridge=-12,-50
        20=-2,-43.6 -12,-43.6  bridge
        bridge  -12,-67.4  5=-26,-67.4  -33,-67.4  -33,-32.1  13=-16.5,-32.1  16=0,-32.1  ovens=4,-32.1
        ovens  8,-32.1  8,-37.3  0
        ovens  8,-32.1  8,-43.6  20
        ovens  17=16.5,-32.1  24,-32.1  24,-37.3  return=14,-37.3  0
        return  10,-37.3  5.3,-43.6  20
        """;

    /// <summary>Down the west of the platform, behind a row of machines, up its east, and over the bridges to the piles and back.</summary>
    private const string WarehouseLoaders = """
        down=-23.4,37.3  -27,37.3  -27,32.1  57=-16.5,32.1  64=0,32.1  66=16.5,32.1  23.1,32.1  bridge=33,42
        down  -27,37.3  west=-27,20  -27,10.1  37=-16.5,10.1  40=0,10.1  39=16.5,10.1  27,10.1  east=27,20
        west  -27,-11.9  2=-16.5,-11.9  5=0,-11.9  9=16.5,-11.9  27,-11.9  east
        east  27,36  bridge  38,47  38,73.9  16=32.5,73.9  19=26,73.9  20=19,73.9  30=16,73.9  8=14,73.9
        8  10,73.9  return=10,50  10,37.3  down
        aside  return  10,43.6  0=3.4,43.6  1.4,43.6  -4,37.3  down
        aside  return  10,37.3  -4.5,37.3  -11,43.6  32=-12.6,43.6  -14.2,43.6  -20,37.3  down
        """;

    /// <summary>Along the piles to the doors of the truck.</summary>
    private const string OrderLoader = """
        6=16.5,85.8  7=22,85.8  8=29,85.8  44,85.8  14=44,91  44,94  15=40,94
        15  37,94  35,97.5  0=30,97.5  22,97.5  22,90.3  west=18,90.3  13,90.3  13,85.8  6
        15  34,94  30,90.3  west
        8  36,85.8  36,90.3  west
        """;

    /// <summary>Waits at the terminus, passes the warehouse's yard and backs into it.</summary>
    private const string OrderTruck = """
        0=97,122  2=31,122
        back  2  44,122  44,114.9  5=44,106.5
        5  44,114.8  44,128  100,128  109,128  109,122  0
        """;

    private static readonly (string Name, float Radius, string Table)[] All =
    [
        ("FieldTruckPath", RoadTable.Truck, BerryTrucks),
        ("TankLoaderPath", RoadTable.Forklift, TankLoader),
        ("CapsuleToStorageLoaderPath", RoadTable.Forklift, PitLoader),
        ("ManufactureLoaderPath", RoadTable.Forklift, OvenLoaders),
        ("WarehouseLoaderPathPrestige2", RoadTable.Forklift, WarehouseLoaders),
        ("WarehouseLoaderPathPrestige4", RoadTable.Forklift, WarehouseLoaders),
        ("WarehouseLoaderPathPrestige6", RoadTable.Forklift, WarehouseLoaders),
        ("OrderLoaderPath", RoadTable.Forklift, OrderLoader),
        ("OrderTruckPath", RoadTable.Truck, OrderTruck),
    ];

    public static IEnumerable<string> Names => All.Select(static road => road.Name);

    public static string PathOf(string name) => $"Events/Paths/{name}";

    public static RoadPath Build(string name)
    {
        var (_, radius, table) = Array.Find(All, road => road.Name == name);
        return RoadTable.Read(name, radius, table, static _ => CityPlan.Level);
    }

    public static void Register()
    {
        foreach (string name in Names) Resources.Add(PathOf(name), () => Build(name));
    }
}
