namespace Velmora.Game;

/// <summary>
/// The numbers of the places on each fleet's roads, and the ids of machines in the game data. Lists of parking places and decision points
/// are indexed by vehicle, all others by store.
/// </summary>
public static class CommonData
{
    public const int BerryTruckDecisionPointIndex = 9, BerryTruckUnloadStorageIndex = 6, BerryTruckTutorialSpawnIndex = 2;

    public const int TankLoaderLoadIndex = 1, TankLoaderParkIndex = 0;

    /// <summary>Of the loaders between tanks and pit.</summary>
    public const int ParkingIndex = 0, PitIndex = 11;

    public const int OrderLoaderParkingIndex = 0, OrderLoaderTruckIndex = 14, OrderLoaderDecisionPointIndex = 15;

    public const int WorkshopLoaderParkingIndex = 17;

    /// <summary>While the workshop is being built.</summary>
    public const int WorkshopLoaderUnloadToTruckIndex = 16, WorkshopLoaderTurnNearTruckIndex = 20, WorkshopLoaderDecisionPointNearTruckIndex = 15;

    /// <summary>Once it stands.</summary>
    public const int WorkshopLoaderUnloadToBuildingIndex = 19, WorkshopLoaderTurnNearBuildingIndex = 18;
    public const int WorkshopLoaderDecisionPointNearBuildingIndex = 0;

    public const int OrderTruckLeaving = 0, OrderTruckWarehouseEntrance = 2, OrderTruckWarehouseParking = 5;

    public const int WorkshopTruckIdleParking = 0, WorkshopTruckLoadingParking = 5;

    public static IReadOnlyList<int> BushStorageIndex { get; } = [3, 26, 28, 32];

    public static IReadOnlyList<int> BerryTruckParkingIndex { get; } = [0, 18, 15, 12];

    public static IReadOnlyList<int> TankLoaderUnloadIndexes { get; } = [5, 3];

    public static IReadOnlyList<int> TankIndex { get; } = [4, 3];

    public static IReadOnlyList<int> StorageLoadingIndex { get; } = [5];

    public static IReadOnlyList<int> OvenUnloadingIndex { get; } = [13, 16, 17];

    public static IReadOnlyList<int> OvenLoaderParkingIndex { get; } = [0, 20];

    public static IReadOnlyList<int> ManufacturingParkingIndexes { get; } = [0, 32];

    public static IReadOnlyList<int> ManufacturingDecisionPointIndexes { get; } = [8, 30];

    /// <summary>Ovens, slicing and tempering machines, each by their lines.</summary>
    public static IReadOnlyList<int> ManufacturingLoadingIndexes { get; } = [2, 5, 9, 37, 40, 39, 57, 64, 66];

    public static IReadOnlyList<int> ManufacturingStorageIndexes { get; } = [16, 19, 20];

    public static IReadOnlyList<int> OrderLoaderStorageIndex { get; } = [8, 7, 6];

    public static IReadOnlyList<int> WorkshopLoaderStorageIndex { get; } = [4, 5, 6];

    /// <summary>The game data's ids of a kind of machines in a city.</summary>
    public static IReadOnlyList<string> EventDependentGdId(ManufacturingType type, CityEventType eventType) =>
        [.. Enumerable.Range(0, MachinePlan.CountOf(type)).Select(number => eventType.IdOf(MachinePlan.IdOf(type, number)))];
}
