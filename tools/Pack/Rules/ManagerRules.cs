/*
 * Checks that every level of a manager changes something for the player and that the managers the
 * game asks for have their rows and tiers. CheckLevels does the first for each kind of manager: it
 * is given a function that turns a level into its effect and compares that with the effect before
 * it. Check then builds the ids from machines and cities and asks for their rows. Last it measures
 * the tier list against the number of locations.
 */
using Velmora.Game;

namespace Velmora.Pack;

/// <summary>Manager cards, trees, blueprints and trade posts.</summary>
internal static class ManagerRules
{
    /// <summary>
    /// Ids are compared letter by letter, so these capitals matter; the machines' own ids use small
    /// letters.
    /// </summary>
    private static readonly string[] Cities = ["", ".Space", ".Sky", ".Asia", ".Water"];

    public static void Check(Inspector tables)
    {
        // The value after ?? is what holds without a manager: 1 where the modifier is a factor, 0
        // where it is an amount that is added.
        CheckLevels<ManufacturerManagerData, ManufacturerManagerLevelData>(tables, static (_, level) => level?.Modifier ?? 1);
        CheckLevels<WorkshopManagerData, WorkshopManagerLevelData>(tables,
            static (manager, level) => level?.Modifier ?? (IsOf(manager, "Product") ? 0 : 1));
        // Both parts are compared together, so a level counts as a change when either of them
        // differs.
        CheckLevels<TransportationManagerData, TransportationManagerLevelData>(
            tables, static (_, level) => (level?.CapacityModifier ?? 0, level?.SpeedModifier ?? 1));
        CheckLevels<StorageManagerData, StorageManagerLevelData>(tables, StorageEffect);
        // For Time and Sale the modifier is cut to a whole number first, so a step from 1.2 to 1.8
        // counts as no change.
        CheckLevels<SalesManagerData, SalesManagerLevelData>(tables, SalesEffect);
        CheckLevels<VipManagerData, VipManagerLevelData>(tables, static (_, level) => (level?.Effect1 ?? 1, level?.Effect2 ?? 1));
        CheckLevels<ParkManagerData, ParkManagerLevelData>(tables, static (_, level) => level?.ModIncome ?? 1);
        int wait = tables.All<OrdersBasicGameData>()[0].OrderTimersData.NewOrderCooldown;
        // Only the last level is compared, and it must stay below the wait: with 60 seconds, 59
        // passes and 60 does not.
        foreach (var manager in tables.All<SalesManagerData>().Where(static manager => IsOf(manager, "Time")))
            tables.Expect(
                manager.LevelData[^1].Modifier < wait, manager, nameof(SalesManagerLevelData.Modifier),
                $"Orders are waited for only {wait} seconds.");

        string[] machines = InEveryCity(MachineRules.Machines);
        // Two names in five cities and the workshop's own loader, which has no city, make 11 ids.
        string[] fleets = [.. InEveryCity("Transportation.Boxes", "Order.Loader"), "Workshop.Loader.Manager"];
        tables.ExpectRows<ManufacturerManagerData>(machines);
        tables.ExpectRows<TransportationManagerData>(fleets);
        tables.ExpectRows<StorageManagerData>([.. InEveryCity("Storage"), "Storage.Workshop.Manager"]);
        tables.ExpectRows<ManagerTierData>([.. machines, .. fleets, .. InEveryCity("Storage")]);
        // One location fewer than the table has is the number of tiers. The tiers of a manager
        // count from 1 without a gap, so enough rows means that none is missing; more are allowed.
        int tiers = tables.All<LocationsData>().Length - 1;
        foreach (var row in tables.All<ManagerTierData>())
        {
            tables.ExpectCount(row.LevelData, static tier => tier.Tier, nameof(ManagerTierLevelData.Tier));
            tables.Expect(row.LevelData.Length >= tiers, row, nameof(ManagerTierLevelData.Tier), $"There are {tiers} tiers to play.");
        }
    }

    /// <summary>
    /// The city goes behind the word Manager, as in Storage.Manager.Sky.
    /// </summary>
    private static string[] InEveryCity(params string[] names) => [.. Cities.SelectMany(_ => names, static (city, name) => $"{name}.Manager{city}")];

    /// <summary>
    /// The dot belongs to the test, so a longer word that merely begins like the kind does not
    /// match.
    /// </summary>
    private static bool IsOf<TLevel>(ManagerData<TLevel> manager, string kind) where TLevel : ManagerLevelData =>
        manager.ID.StartsWith(kind + ".", StringComparison.Ordinal);

    /// <summary>Places in a stack add up over the levels.</summary>
    private static object StorageEffect(StorageManagerData manager, StorageManagerLevelData? level)
    {
        // Without a level the comparison is false for every row and the sum is 0. Two levels that
        // add 2 places each give 2 and then 4, so the second counts as a change although its own
        // numbers are the same. Levels with a negative stack add no places.
        int places = manager.LevelData.Where(one => one.Level <= level?.Level && one.AffectedStackId >= 0).Sum(static one => one.StorageModifier1);
        return (places, level?.StorageModifier1, level?.StorageModifier2, level?.StorageModifier3, level?.IncomeModifier);
    }

    /// <summary>Two of them count in whole seconds.</summary>
    private static object SalesEffect(SalesManagerData manager, SalesManagerLevelData? level) =>
        IsOf(manager, "Time") || IsOf(manager, "Sale") ? (int)(level?.Modifier ?? 0) : level?.Modifier ?? (IsOf(manager, "Product") ? 0 : 1);

    /// <summary>The price of a level is looked up by its number.</summary>
    /// <param name="effect">What a level does for the player; without one, what the game is like without the manager.</param>
    private static void CheckLevels<T, TLevel>(Inspector tables, Func<T, TLevel?, object> effect)
        where T : ManagerData<TLevel> where TLevel : ManagerLevelData
    {
        foreach (var manager in tables.All<T>())
        {
            tables.Expect(manager.LevelData.Length > 0, manager, nameof(manager.LevelData), "A manager needs at least one level.");
            tables.ExpectCount(manager.LevelData, static level => level.Level, nameof(ManagerLevelData.Level));
            // The state without the manager comes first, so level 1 must differ from it as well.
            object before = effect(manager, null);
            foreach (var level in manager.LevelData)
            {
                object now = effect(manager, level);
                tables.Expect(!now.Equals(before), level, nameof(ManagerLevelData.Level), "This level changes nothing for the player.");
                // Each level is held against its neighbour: effects of 1.5, 1.5 and 2 give one
                // fault, at the second.
                before = now;
            }
        }
    }
}
