using Velmora.Game;

namespace Velmora.Pack;

/// <summary>Manager cards, trees, blueprints and trade posts.</summary>
internal static class ManagerRules
{
    private static readonly string[] Cities = ["", ".Space", ".Sky", ".Asia", ".Water"];

    public static void Check(Inspector tables)
    {
        CheckLevels<ManufacturerManagerData, ManufacturerManagerLevelData>(tables);
        CheckLevels<WorkshopManagerData, WorkshopManagerLevelData>(tables);
        CheckLevels<TransportationManagerData, TransportationManagerLevelData>(tables);
        CheckLevels<StorageManagerData, StorageManagerLevelData>(tables);
        CheckLevels<SalesManagerData, SalesManagerLevelData>(tables);
        CheckLevels<VipManagerData, VipManagerLevelData>(tables);
        CheckLevels<ParkManagerData, ParkManagerLevelData>(tables);

        string[] machines = InEveryCity(MachineRules.Machines);
        string[] fleets = [.. InEveryCity("Transportation.Boxes", "Order.Loader"), "Workshop.Loader.Manager"];
        tables.ExpectRows<ManufacturerManagerData>(machines);
        tables.ExpectRows<TransportationManagerData>(fleets);
        tables.ExpectRows<StorageManagerData>([.. InEveryCity("Storage"), "Storage.Workshop.Manager"]);
        tables.ExpectRows<ManagerTierData>([.. machines, .. fleets, .. InEveryCity("Storage")]);
        int tiers = tables.All<LocationsData>().Length - 1;
        foreach (var row in tables.All<ManagerTierData>())
        {
            tables.ExpectCount(row.LevelData, static tier => tier.Tier, nameof(ManagerTierLevelData.Tier));
            tables.Expect(row.LevelData.Length >= tiers, row, nameof(ManagerTierLevelData.Tier), $"There are {tiers} tiers to play.");
        }
    }

    private static string[] InEveryCity(params string[] names) => [.. Cities.SelectMany(_ => names, static (city, name) => $"{name}.Manager{city}")];

    /// <summary>The price of a level is looked up by its number.</summary>
    private static void CheckLevels<T, TLevel>(Inspector tables) where T : ManagerData<TLevel> where TLevel : ManagerLevelData
    {
        foreach (var manager in tables.All<T>())
        {
            tables.Expect(manager.LevelData.Length > 0, manager, nameof(manager.LevelData), "A manager needs at least one level.");
            tables.ExpectCount(manager.LevelData, static level => level.Level, nameof(ManagerLevelData.Level));
        }
    }
}
