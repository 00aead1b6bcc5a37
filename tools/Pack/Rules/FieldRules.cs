/*
 * Checks the tables of field workers, fields, trees and stores, and reports broken rules to the
 * Inspector. Check handles workers and fields itself, then calls CheckTrees and CheckStores. Some
 * rules span tables: worker rows are tied to the cities in MachineRules, and the collecting time
 * of trees to the best pickers. Price rules are shared with TransportRules.
 */
using Velmora.Game;

namespace Velmora.Pack;

/// <summary>Berry fields, the people who work there, the trees and the stores.</summary>
internal static class FieldRules
{
    private const int Fields = 4, Workers = 15, Levels = 20, MostTrees = 24, BasicTrees = 3;

    private static readonly string[] Brigades = ["Pickers", "Waterers"];

    public static void Check(Inspector tables)
    {
        // Each city needs a row for both brigades, and its ID is the brigade's name followed
        // directly by the city's.
        tables.ExpectRows<FieldWorkerData>(MachineRules.Cities.SelectMany(static _ => Brigades, static (city, brigade) => brigade + city));
        foreach (var row in tables.All<FieldWorkerData>())
        {
            tables.ExpectCount(row.FieldWorkerParametersData, static level => level.Level, nameof(FieldWorkerParametersData.Level));
            tables.Expect(row.FieldWorkerParametersData.Length >= Levels, row, nameof(row.WorkerID), $"Workers must reach level {Levels}.");
        }

        tables.ExpectRows<WorkersPriceData>(Brigades);
        foreach (var row in tables.All<WorkersPriceData>())
        {
            tables.ExpectCount(row.WorkerPriceDatas, static price => price.Number, nameof(WorkerPriceData.Number));
            tables.Expect(row.Count == Workers, row, nameof(row.WorkerID), $"There is room for {Workers} workers, and {row.Count} have a price.");
            TransportRules.CheckPrices(tables, row.WorkerPriceDatas);
        }

        var fields = tables.All<BerryFieldsData>();
        tables.Expect(fields.Length == Fields, typeof(BerryFieldsData), nameof(BerryFieldsData.Id), $"There are {Fields} fields.");
        TransportRules.CheckPrices(tables, fields);
        CheckTrees(tables, tables.All<TreeParametersData>());
        CheckStores(tables);
    }

    private static void CheckTrees(Inspector tables, TreeParametersData[] trees)
    {
        // With three basic trees this allows 4 to 24, so at least one tree is not basic.
        tables.Expect(trees.Length is > BasicTrees and <= MostTrees,
            typeof(TreeParametersData), nameof(TreeParametersData.TreeID), $"There must be {BasicTrees + 1} to {MostTrees} trees.");
        foreach (var tree in trees.Take(BasicTrees))
            tables.Expect(tree.TreeID.StartsWith("Base", StringComparison.Ordinal) || tree.TreeID.StartsWith("Common", StringComparison.Ordinal),
                tree, nameof(tree.TreeID), $"The first {BasicTrees} trees are basic ones.");
        // The split goes by position: trees from the fourth on need a TreeData row with their ID,
        // so the order of the tree table matters.
        tables.ExpectRows<TreeData>(trees.Skip(BasicTrees).Select(static tree => tree.TreeID));
        foreach (var tree in tables.All<TreeData>())
            tables.ExpectRise(tree.LevelDatas, static level => level.ValueEffect, nameof(TreeLevelData.ValueEffect));

        // The highest value of any picker level in any city. The prefix is compared because the
        // IDs end in the city's name.
        float saved = tables.All<FieldWorkerData>().Where(static row => row.WorkerID.StartsWith(Brigades[0], StringComparison.Ordinal))
            .SelectMany(static row => row.FieldWorkerParametersData).Max(static level => level.ProcessingTime);
        // Strictly greater, so that some time remains even with the best pickers: if they save 3
        // and a tree's CollectMod is 2, its CollectTime must be above 6.
        foreach (var tree in trees)
            tables.Expect(tree.CollectTime > tree.CollectMod * saved, tree, nameof(tree.CollectTime), $"The best pickers save {saved} of it.");

        // Sorted, the field numbers of all trees together must be exactly 0, 1, 2, 3. A missing
        // field fails, and so does one claimed twice, as in 0, 1, 1, 2, 3.
        int[] covered = [.. trees.SelectMany(static tree => tree.EventFieldDefaults.Objects).Order()];
        tables.Expect(covered.SequenceEqual(Enumerable.Range(0, Fields)),
            typeof(TreeParametersData), nameof(TreeParametersData.EventFieldDefaults), "Every field of an event city needs one tree to begin with.");
    }

    private static void CheckStores(Inspector tables)
    {
        tables.ExpectRows<StorageBasicData>("BerryFieldStorage", "BerryStorage", "SyrupStorage", "BasicStorage");
        // The other two stores only need to have a row; their count and capacity are not checked
        // here.
        foreach (var store in tables.All<StorageBasicData>().Where(static store => store.IdStorage is "BerryStorage" or "SyrupStorage"))
        {
            tables.Expect(store.StoragesCount == 1, store, nameof(store.StoragesCount), "Vehicles serve only one.");
            tables.Expect(store.MaxCapacity >= 5, store, nameof(store.MaxCapacity), "The lessons need 5 places.");
        }
    }
}
