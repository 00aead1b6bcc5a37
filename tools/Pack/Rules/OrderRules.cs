/*
 * Works out every size that the warehouse can have and checks that orders and workshop materials
 * are listed for each. Growth finds how many places the managers can add, and Check turns that
 * into the list of sizes which ExpectSizes compares with the tables. The rows themselves are
 * checked for rising counts and for chances that come to 100. The same list of sizes serves both
 * the orders and the newer material table, so a change to a storage manager can ask for new rows
 * in both.
 */
using Velmora.Game;

namespace Velmora.Pack;

/// <summary>Orders of the warehouse. Its managers make it larger, and every size that it can reach has orders of its own.</summary>
internal static class OrderRules
{
    /// <summary>What the three stacks hold without a manager.</summary>
    private const int SmallestWarehouse = 25;

    public static void Check(Inspector tables)
    {
        // The one more is for the warehouse without a manager: a growth of 15 gives the 16 sizes
        // from 25 to 40.
        int[] sizes = [.. Enumerable.Range(SmallestWarehouse, Growth(tables) + 1)];
        // A missing size has no row to point at, so the fault is put down to the table's type.
        ExpectSizes(tables, typeof(OrderProductData), tables.All<OrderProductData>().Select(static row => row.StorageCapacity), sizes);
        foreach (var row in tables.All<OrderProductData>())
        {
            CheckOrders(tables, row, static item => item.Product1Count, static item => item.Product1CountChance, 1);
            CheckOrders(tables, row, static item => item.Product2Count, static item => item.Product2CountChance, 2);
            CheckOrders(tables, row, static item => item.Product3Count, static item => item.Product3CountChance, 3);
        }

        var luck = tables.All<OrderProductPriceModifierData>();
        tables.ExpectCount(luck, static row => row.Number, nameof(OrderProductPriceModifierData.Number));
        tables.ExpectHundred(luck, static row => row.Chance, nameof(OrderProductPriceModifierData.Chance));
        CheckMaterials(tables, sizes);
    }

    /// <summary>A city's manager may make more room than that of the factory. The legend only ever works there.</summary>
    private static int Growth(Inspector tables)
    {
        var managers = tables.All<StorageManagerData>();
        // Only the largest of the city managers counts, while the other one is added to it: rooms
        // of 8, 10 and 9 with 5 more give 15. Max needs at least one manager to look at; Sum gives
        // 0 without one.
        return managers.Where(static manager => manager.ManagerID.StartsWith("Storage.Manager", StringComparison.Ordinal)).Max(RoomOf)
            + managers.Where(static manager => manager.ManagerID is "order.storage.manager").Sum(RoomOf);
    }

    /// <summary>
    /// Adds up all levels, so this is the room of a manager at his highest. Levels with a negative
    /// stack are left out, just as in ManagerRules.StorageEffect, and the two must agree.
    /// </summary>
    private static int RoomOf(StorageManagerData manager) =>
        manager.LevelData.Where(static level => level.AffectedStackId >= 0).Sum(static level => level.StorageModifier1);

    /// <summary>
    /// Called once per product, because the three stand side by side in the same items. The number
    /// serves only to name the column in a fault.
    /// </summary>
    private static void CheckOrders(
        Inspector tables, OrderProductData row, Func<OrderProductDataItem, int> count, Func<OrderProductDataItem, float> chance, int product)
    {
        tables.ExpectRise(row.OrderProductDataItems, item => count(item), $"Product{product}Count");
        tables.ExpectHundred(row.OrderProductDataItems, chance, $"Product{product}CountChance");
        // The counts must rise, so the first is the smallest. An empty list does not match the
        // pattern and is passed over.
        if (row.OrderProductDataItems is [var first, ..])
            tables.Expect(count(first) == 1, first, $"Product{product}Count", "The smallest order must be 1, or last pieces could never be sold.");
    }

    private static void CheckMaterials(Inspector tables, int[] sizes)
    {
        tables.ExpectCount(tables.All<WorkshopMaterialData>(), static row => row.MaterialID, nameof(WorkshopMaterialData.MaterialID));
        foreach (var row in tables.All<WorkshopMaterialData>())
        {
            // Each material is looked at for itself; both counts must grow from step to step.
            tables.ExpectRise(row.MaterialsData, static step => step.GP1Count, nameof(WorkshopMaterialByCountData.GP1Count));
            tables.ExpectRise(row.MaterialsData, static step => step.GP2Count, nameof(WorkshopMaterialByCountData.GP2Count));
        }

        tables.ExpectCount(tables.All<WorkshopMaterialDataNew>(), static row => row.TypeProduct, nameof(WorkshopMaterialDataNew.TypeProduct));
        foreach (var row in tables.All<WorkshopMaterialDataNew>())
        {
            // Each product needs the full list of sizes, so here the fault is put down to its row.
            ExpectSizes(tables, row, row.MaterialsData.Select(static size => size.MaxProduct), sizes);
            foreach (var size in row.MaterialsData)
            {
                // Three sizes of order with two materials each make six lists, and a single empty
                // one is a fault.
                ObjectArray<int>[] rewards =
                    [size.LowOrderBM1, size.MidOrderBM1, size.BigOrderBM1, size.LowOrderBM2, size.MidOrderBM2, size.BigOrderBM2];
                tables.Expect(rewards.All(static list => list.Length > 0), size, nameof(size.MaxProduct), "Every order needs both materials.");
            }
        }
    }

    private static void ExpectSizes(Inspector tables, object place, IEnumerable<int> listed, int[] sizes)
    {
        // Only gaps count: for the sizes 25 to 27 a list of 25, 27 and 30 lacks 26, and the 30
        // does no harm. A size that is listed twice is not reported here.
        int[] missing = [.. sizes.Except(listed)];
        tables.Expect(missing.Length == 0, place, "Capacity", $"The warehouse can grow to {string.Join(", ", missing)} places, which are missing.");
    }
}
