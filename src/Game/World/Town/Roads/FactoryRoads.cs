using System.Numerics;

namespace Velmora.Game;

/// <summary>The roads of the factory's fleets on the plan of its town, as <see cref="RoadTable"/> reads them.</summary>
public static class FactoryRoads
{
    private const int LastTier = 15;

    /// <summary>Points along all of them, close to one another, by places on the plan.</summary>
    public static Vector2[] Trace()
    {
        const int Points = 12;
        RoadPath[] all =
        [
            ForBerryTrucks(), ForTankStorageLoaders(), ForTankToPitLoaders(), ForOvenLoaders(), ForManufacturingLoaders(LastTier), ForOrderLoaders(),
            ForOrderTrucks(), ForWorkshopLoaders(), ForWorkshopTrucks(),
        ];
        return [.. all.SelectMany(static roads => roads.Trace(Points)).Select(FactoryTown.ToPlan)];
    }

    /// <summary>
    /// From the truck park in the west of Main Road to the fields on both sides of Berry Lane, whose bays lead back to Main Road, and up to
    /// the crane of the depot.
    /// </summary>
    public static RoadPath ForBerryTrucks() => RoadTable.Read("berry trucks", """
        0   -124.5    9    south  14
        18  -131      9    south  16
        15  -137.5    9    south  17
        12  -144      9    south  19
        2   -116     48    south  14
        14  -116    -14    south  20
        19  -136    -10.5  east   17
        17  -129.5  -10.5  east   16
        16  -124    -10.5  east   20
        20  -116    -21    south  21
        21  -116    -64    south  22 29

        22  -124    -76    west   23
        23  -164    -76    west   24 25
        24  -165    -65.4  east   3
        3   -147.1  -65.4  east   27
        27  -126    -65.4  east   31
        25  -164    -92.6  east   28
        28  -147.1  -92.6  east   30
        30  -126    -92.6  east   33
        29  -103    -82    east   34
        34  -56     -82    east   35 36
        35  -56     -65.4  west   26
        26  -72.4   -65.4  west   37
        37  -98     -65.4  west   31
        36  -54.5   -92.6  west   32
        32  -72.4   -92.6  west   38
        38  -98     -92.6  west   33

        33  -110    -76    north  31
        31  -110    -49    north  4
        4   -110    -25    north  5
        5   -100.2   -2    north  6
        6   -100.2    8    north  9
        9   -100.2   14    north  7
        7   -107.2   21    west   8
        8   -116.5   21    west   0 10
        10  -123     21    west   18 11
        11  -129.5   21    west   15 13
        13  -136     21    west   12
        """);

    /// <summary>Round the track between the depot and the tanks.</summary>
    public static RoadPath ForTankStorageLoaders() => RoadTable.Read("tank loaders", """
        0   -92      31.8  east   1
        1   -86      31.8  east   2
        2   -73      31.8  east   4
        4   -73      37.4  west   3
        3   -79      37.4  west   5
        5   -91.5    37.4  west   0
        """);

    /// <summary>Past the backs of the tanks, and past the pit, which lies to the right.</summary>
    public static RoadPath ForTankToPitLoaders() => RoadTable.Read("pit loaders", """
        0   -93      67    south  4
        4   -87      61.4  east   3
        3   -79      61.4  east   1
        1   -69      61.4  east   2
        2   -63.6    68    north  5
        5   -63.6    71    north  6
        6   -69      77.6  west   11
        11  -85.9    77.6  west   7
        7   -93      72    south  0
        """);

    /// <summary>From the crane of the pit up the yard's edge, past the ovens and back on the track through all yards.</summary>
    public static RoadPath ForOvenLoaders() => RoadTable.Read("oven loaders", """
        0   -78.5   110.5  west   5
        5   -87.5   101.5  west   1
        1   -97.2   109    north  2
        2   -97.2   119    north  13
        13  -91     125.5  east   16
        16  -79.9   125.5  east   3
        3   -72     125.5  east   4 6
        4   -66.3   119    south  10
        6   -58     125.5  east   17
        17  -51     125.5  east   7
        7   -49     125.5  east   8
        8   -49     121    west   9
        9   -59     121    west   10
        10  -66.3   114    south  0 11
        11  -66.3   107.5  south  12 14
        12  -73     101.5  west   5
        14  -66.3   104    south  15
        15  -61.7   104    north  20
        20  -61.7   109    north  18
        18  -61.7   114    north  19
        19  -66.3   114    south  11
        """);

    /// <summary>Down the track from the warehouse, round the rows of machines, and up again to its stacks.</summary>
    private const string Works = """
        16  -72     200.8  west   19
        19  -78     200.8  west   20
        20  -84     200.8  west   1
        1   -95     200.8  west   3
        3   -95     196.2  east   8
        8   -84     196.2  east   30
        30  -78     196.2  east   4
        4   -72     196.2  east   6 7
        6   -58     196.2  east   10
        10  -49     196.2  east   11
        11  -49     200.8  west   0
        0   -52     200.8  west   12
        12  -60     200.8  west   7
        7   -66.3   189    south  13
        13  -66.3   181    south  14
        14  -66.3   157    south  15 17 18
        15  -73     150.8  west   40
        40  -79.9   150.8  west   37
        37  -94     150.8  west   21
        21  -98     150.8  west   22
        22  -98     146.2  east   2
        2   -94     146.2  east   5
        5   -79.9   146.2  east   23
        23  -69     146.2  east   24
        24  -61.6   153    north  28
        17  -58     146.2  east   9
        9   -51     146.2  east   25
        25  -49     146.2  east   26
        26  -49     150.8  west   39
        39  -51     150.8  west   27
        27  -56     150.8  west   28
        28  -61.6   158    north  31
        18  -66.3   139    south  29
        29  -61.6   139    north  32
        32  -61.6   143    north  24
        31  -61.6   180    north  33
        33  -61.6   193    north  34
        34  -69     200.8  west   16
        """;

    /// <summary>What the second area adds: the way to the first temperers.</summary>
    private const string SecondArea = """
        13  also  61
        61  -73     175.8  west   64
        64  -79.9   175.8  west   57
        57  -94     175.8  west   62
        62  -98     175.8  west   63
        63  -98     171.2  east   65
        65  -69     171.2  east   31
        """;

    /// <summary>What the third area adds: the way to the last temperer.</summary>
    private const string ThirdArea = """
        13  also  67
        67  -58     171.2  east   68
        68  -51     171.2  east   69
        69  -51     175.8  west   66
        66  -53     175.8  west   70
        70  -57     175.8  west   33
        """;

    /// <summary>The works grow in two steps.</summary>
    public static RoadPath ForManufacturingLoaders(int tier) => RoadTable.Read("manufacturing loaders", tier switch
    {
        < 3 => [Works],
        < 6 => [Works, SecondArea],
        _ => [Works, SecondArea, ThirdArea],
    });

    /// <summary>From the doors of the warehouse to the truck that stands beside it.</summary>
    public static RoadPath ForOrderLoaders() => RoadTable.Read("order loaders", """
        0   -46     212    south  1
        1   -51     206.5  west   2
        2   -56     211    north  8
        8   -56     212    north  7
        7   -56     215.5  north  6
        6   -56     219    north  3
        3   -53     224.5  east   14
        14  -52.5   224.5  east   4
        4   -46     219    south  15
        15  -46     216    south  0
        """);

    /// <summary>In from Order Road, backwards to the ramp, and away to where they wait.</summary>
    public static RoadPath ForOrderTrucks() => RoadTable.Read("order trucks", """
        0   62      255    west   1
        1   -40     255    west   2
        2   -66     255    west   <5
        5   -53     236    north  3
        3   -40     249    east   4
        4   66      247.8  east   6
        6   66      255.5  west   0
        """);

    /// <summary>From the warehouse over Main Road to the workshop: first to the truck there, later to the building.</summary>
    public static RoadPath ForWorkshopLoaders() => RoadTable.Read("workshop loaders", """
        4   -72     200.8  west   5
        5   -78     200.8  west   6
        6   -84     200.8  west   1
        1   -104    199.4  west   2
        2   -116    187    south  3
        3   -116    181    south  7
        7   -124    173.3  west   8
        8   -142    173.3  west   9
        9   -152.3  162    south  16 10
        16  -152.3  151    south  <20
        20  -160    168.7  east   15
        15  -142    168.7  east   17
        10  -149.5  152    south  19
        19  -152.5  139.5  west   <18
        18  -147.3  131    north  0
        0   -147.3  152    north  11
        11  -141    168.7  east   17
        17  -128    168.7  east   12
        12  -120    168.7  east   13
        13  -110    180    north  14
        14  -110    188    north  21
        21  -102    195.8  east   22
        22  -72     196.2  east   4
        """);

    /// <summary>Round the workshop's block.</summary>
    public static RoadPath ForWorkshopTrucks() => RoadTable.Read("workshop trucks", """
        0   -212    140    north  1
        1   -212    160    north  2
        2   -202    170    east   3
        3   -163    170    east   4
        4   -152.3  158    south  5
        5   -152.3  138    south  6
        6   -152.3  120    south  7
        7   -163    109    west   8
        8   -202    109    west   9
        9   -212    119    north  0
        """);
}
