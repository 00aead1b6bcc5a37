using System.Numerics;
using Velmora.Engine;
using static Velmora.Game.RoadTable;

namespace Velmora.Game;

/// <summary>The lanes of all fleets, as <see cref="RoadTable"/> reads them; <see cref="CommonData"/> says what the numbered places are.</summary>
public static class FactoryRoads
{
    /// <summary>From the truck yard down Main Road, through the bay of a field and round into Berry Lane, up to the depot and across again.</summary>
    private const string BerryTrucks = """
        0=-128.5,16   -128.5,-2  -128.5,-11  street=-122,-11
        18=-136.5,16  -136.5,-2  -136.5,-11  street
        15=-144.5,16  -144.5,-2  -144.5,-11  street
        12=-152.5,16  -152.5,-2  -152.5,-11  street
        street  -116,-11  2=-116,-45  south=-116,-58
        south  -116,-66.2  -124,-66.2  3=-147.1,-66.2  -168,-66.2  -168,-82  fromWest=-118,-82
        south  -116,-82  -51.5,-82  -51.5,-66.2  26=-72.4,-66.2  -102,-66.2  -110,-66.2  north=-110,-58
        south  -116,-76  -168,-76  -168,-91.8  28=-147.1,-91.8  -123,-91.8  -110,-91.8  north
        south  -116,-91.8  -103,-91.8  32=-72.4,-91.8  -51.5,-91.8  -51.5,-76  -110,-76  north
        fromWest  -110,-82  north
        north  -110,-19  -99.6,-6  -99.6,-2  6=-99.6,12.3  -99.6,35  -108,35  9=-119,35  yard=-122,35
        yard  -128.5,35  0
        yard  -136.5,35  18
        yard  -144.5,35  15
        yard  -152.5,35  12
        """;

    /// <summary>One loop between the depot's boxes and the tanks.</summary>
    private const string TankLoader = """
        0=-74,28.5  1=-86,28.5  -92.6,28.5  -92.6,37.2  5=-89,37.2  3=-79.5,37.2  -65.4,37.2  -65.4,28.5  0
        """;

    /// <summary>One loop behind the tanks and along the rim of the pit.</summary>
    private const string PitLoader = """
        0=-66.4,69  -66.4,60.4  3=-76,60.4  4=-92.5,60.4  -100.5,60.4  -100.5,77.6  11=-86.5,77.6  -66.4,77.6  0
        """;

    /// <summary>Under the crane of the pit, along the ovens, and back to two places side by side.</summary>
    private const string OvenLoaders = """
        0=-66.9,110   -66.9,100.9  pit=-72,100.9
        20=-61.1,110  -61.1,100.9  pit
        pit  5=-84.9,100.9  -101.8,100.9  -101.8,125.9  13=-92.5,125.9  16=-76,125.9  ovens=-72,125.9
        ovens  -66.9,125.9  0
        ovens  -61.1,125.9  20
        ovens  17=-47,125.9  -43.5,125.9  -43.5,121.1  return=-57,121.1
        return  -66.9,121.1  0
        return  -61.1,121.1  20
        """;

    /// <summary>Down the track through the works, a loop behind each row of machines, and up again to the piles and the parking places.</summary>
    private const string WarehouseLoaders = """
        down3=-66.4,191  down2=-66.4,180  down1=-66.4,156
        up1=-61.6,152  up2=-61.6,177  up3=-61.6,192
        down1  -66.4,150.9  west1=-70.5,150.9  -102,150.9  -102,146.1  2=-92.5,146.1  5=-76,146.1  -61.6,146.1  up1
        west1  -82,150.9  -82,146.1  5
        down1  -66.4,146.1  9=-47,146.1  -43.5,146.1  -43.5,150.9  east1=-52,150.9  -61.6,150.9  up2
        down2  -66.4,175.9  west2=-70.5,175.9  -102,175.9  -102,171.1  37=-92.5,171.1  40=-76,171.1  -61.6,171.1  up2
        west2  -82,175.9  -82,171.1  40
        up3  -61.6,200.9  16=-65.5,200.9  19=-72,200.9  20=-79,200.9  piles=-81,200.9
        piles  -85,200.9  -85,196.1  64=-76,196.1  30=-73,196.1  8=-71,196.1  -66.4,196.1  down3
        piles  -102,200.9  -102,196.1  57=-92.5,196.1  64
        8  66=-47,196.1  -43.5,196.1  -43.5,200.9  east3=-59,200.9  16
        66  -43.5,196.1  -43.5,206.3  0=-51,206.3  -53.5,206.3  -56.5,200.9  east3
        piles  -85,200.9  -88,206.3  32=-93,206.3  -102,206.3  -102,196.1  57
        """;

    /// <summary>While the way behind the third slicer is not built, it is served from the oven's side.</summary>
    private const string SmallWorks = "9  -43.5,146.1  -43.5,150.9  39=-47,150.9  east1";

    private const string GrownWorks = "down2  -66.4,171.1  39=-47,171.1  -43.5,171.1  -43.5,175.9  -61.6,175.9  up3";

    /// <summary>Along the piles to the doors of the truck.</summary>
    private const string OrderLoader = """
        6=-81.5,212.8  7=-76,212.8  8=-69,212.8  -54,212.8  14=-54,218  -54,221  15=-58,221
        15  -61,221  -63,223  0=-68,223  -76,223  -76,217.3  west=-80,217.3  -85,217.3  -85,212.8  6
        15  -64,221  -68,217.3  west
        8  -62,212.8  -62,217.3  west
        """;

    /// <summary>Waits at the kerb of Order Road, passes the yard, backs into it, and turns at the crossing.</summary>
    private const string OrderTruck = """
        0=-96,247.4  -84,247.4  -74,249  2=-41,249
        back  2  -54,249  -54,241.9  5=-54,233.5
        5  -54,241.8  -54,255  -100,255  -106,258  -119,258  -119,247.4  0
        """;

    /// <summary>Along the piles and out into Main Road: to the truck that stands there, or on to the workshop's gate.</summary>
    private const string WorkshopLoader = """
        17=-68,231.5  -76,231.5  -76,217.3  west=-80,217.3  turn=-82,217.3  -85,217.3  -85,212.8  6=-81.5,212.8
        6  5=-76,212.8  4=-69,212.8  east=-66,212.8  -62,212.8  -62,217.3  west
        east  -60,212.8  -60,231.5  17
        turn  -103,217.3  road=-108,217.3  -116.5,217.3  16=-116.5,210
        back  16  20=-116.5,219
        20  -116.5,212.8  15=-107,212.8  -103,212.8  6
        road  -112,217.3  -116,208  -116,173  -148,173  -148,163  -148,139.5  19=-152.5,139.5
        back  19  -147,139.5  18=-147,134
        18  0=-147,150  -147,163  -147,169  -110,169  -110,212.8  15
        """;

    /// <summary>From the workshop's yard round the block to the warehouse.</summary>
    private const string WorkshopTruck = """
        0=-150,121.5  -150,163  -150,171  -110,171  -110,243  -107,247  -107,257  -119,257  -119,247  -116.5,241  5=-116.5,196
        5  -116.5,108  -150,108  0
        """;

    private static readonly (string Name, float Radius, string[] Tables)[] All =
    [
        ("FieldTruckPath", Truck, [BerryTrucks]),
        ("TankLoaderPath", Forklift, [TankLoader]),
        ("CapsuleToStorageLoaderPath", Forklift, [PitLoader]),
        ("ManufactureLoaderPath", Forklift, [OvenLoaders]),
        ("WarehouseLoaderPathPrestige2", Forklift, [WarehouseLoaders, SmallWorks]),
        ("WarehouseLoaderPathPrestige4", Forklift, [WarehouseLoaders, GrownWorks]),
        ("WarehouseLoaderPathPrestige6", Forklift, [WarehouseLoaders, GrownWorks]),
        ("OrderLoaderPath", Forklift, [OrderLoader]),
        ("OrderTruckPath", Truck, [OrderTruck]),
        ("WorkshopLoaderPath", Forklift, [WorkshopLoader]),
        ("WorkshopTruckPath", Truck, [WorkshopTruck]),
    ];

    private static readonly Lanes Lanes = new(Names.Select(Build));

    public static IEnumerable<string> Names => All.Select(static road => road.Name);

    public static string PathOf(string name) => $"Transport/Paths/NewLocationPaths/{name}";

    public static RoadPath Build(string name)
    {
        var (_, radius, tables) = Array.Find(All, road => road.Name == name);
        return RoadTable.Read(name, radius, string.Join('\n', tables), TownPlan.HeightAt);
    }

    /// <summary>The middle of some lane passes a place of the plan within a distance.</summary>
    public static bool IsNear(Vector2 at, float distance) => Lanes.IsNear(at, distance);

    public static void Register()
    {
        foreach (string name in Names) Resources.Add(PathOf(name), () => Build(name));
    }
}
