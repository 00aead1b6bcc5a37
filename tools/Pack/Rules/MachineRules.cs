/*
 * Checks that each machine has its rows in every city and that its numbers stay within what the
 * game can work with. The table of kinds drives it: the ids are built from the names and counts,
 * and each row finds its least steps and store there again by the start of its id. Check asks for
 * the missing rows first, then goes through the rows that exist, and ends with the tempering times
 * and the first upgrade row. A fault does not stop the later checks.
 */
using Velmora.Game;

namespace Velmora.Pack;

/// <summary>Machines of the factory, and of the event cities with the city's name behind theirs.</summary>
internal static class MachineRules
{
    public static readonly string[] Cities = ["", ".space", ".sky", ".asia", ".water"];

    /// <summary>Levels below this one cost e to the power of a number that must not run out of digits.</summary>
    private const int LastLevel = 3999, LargestPower = 700;

    /// <summary>Each kind with its number of machines, the steps of speed it needs and the places in its store.</summary>
    private static readonly (string Name, int Count, int Steps, int Store)[] Kinds =
        [("syrup", 2, 51, 1), ("Furnace", 3, 51, 2), ("Slicing", 3, 51, 8), ("Tempering", 3, 31, 6)];

    /// <summary>
    /// Gives syrup1, syrup2, Furnace1 and so on, 11 names in all. Static fields are filled from top
    /// to bottom, so this must stay below Kinds. ManagerRules builds its manager ids from the same
    /// list.
    /// </summary>
    public static readonly string[] Machines =
        [.. Kinds.SelectMany(static kind => Enumerable.Range(1, kind.Count), static (kind, number) => kind.Name + number)];

    public static void Check(Inspector tables)
    {
        // 11 machines in 5 cities make 55 ids, such as Furnace2.sky; the factory itself adds
        // nothing to the name.
        string[] everywhere = [.. Cities.SelectMany(static _ => Machines, static (city, machine) => machine + city)];
        tables.ExpectRows<BuildingsData>(everywhere);
        tables.ExpectRows<BuildingsUpgradeData>(everywhere);
        tables.ExpectRows<TierListData>(everywhere);

        foreach (var row in tables.All<BuildingsData>()) CheckMachine(tables, row);
        foreach (var row in tables.All<BuildingsUpgradeData>())
            tables.ExpectRise(row.LevelData, static level => level.MicroCountRequired, nameof(BuildingUpgradeLevelData.MicroCountRequired));
        foreach (var row in tables.All<TierListData>()) CheckCondition(tables, row);
        CheckTempering(tables);

        var first = tables.All<BuildingsUpgradeData>()[0];
        tables.Expect(first.BuildingID == Machines[0], first, nameof(first.BuildingID), $"{Machines[0]} must come first: it measures all tanks.");
    }

    private static void CheckMachine(Inspector tables, BuildingsData row)
    {
        // Capitals count here. When no kind fits, Find returns an empty entry: the name is null
        // and steps and store are 0, so the row is reported just below and the later checks go on
        // with those zeros.
        var (kind, _, steps, store) = Array.Find(Kinds, kind => row.BuildingID.StartsWith(kind.Name, StringComparison.Ordinal));
        tables.Expect(kind is not null, row, nameof(row.BuildingID), "There is no such kind of machine.");

        // Only the first kind takes the time saved by a step from its row; the others save 0.5.
        // The first step saves nothing, so a Slicing row with 51 steps loses 0.5 * 50 = 25 and its
        // base time must be above 25.
        float savedByStep = kind == Kinds[0].Name ? row.ModPerformance : 0.5f;
        tables.Expect(row.BaseManufactureTime > savedByStep * (row.MaximumOptimizationLevel - 1),
            row, nameof(row.BaseManufactureTime), "At full speed no time would be left.");
        tables.Expect(row.MaximumOptimizationLevel >= steps,
            row, nameof(row.MaximumOptimizationLevel), $"It takes {steps} steps to reach the last look of the machine.");
        tables.Expect(row.ProduceStorageCapacity >= store, row, nameof(row.ProduceStorageCapacity), $"It works only with {store} places.");
        tables.Expect(row.RawMaterialStorageCapacity >= 1, row, nameof(row.RawMaterialStorageCapacity), "Nothing could be brought to it.");

        // The power grows by ModLevelCost for each level after the first, 3998 times in all. With
        // a base of 0 the growth must stay below 700 / 3998, about 0.175. A double overflows
        // shortly after e to the power of 709.
        tables.Expect(row.BaseLevelCost + row.ModLevelCost * (LastLevel - 1) < LargestPower,
            row, nameof(row.ModLevelCost), "High levels would cost more than there are numbers.");
        foreach (var (price, column) in new[]
        {
            (row.CostBuy, nameof(row.CostBuy)),
            (row.BaseCostUpdatePerformance, nameof(row.BaseCostUpdatePerformance)),
            (row.MaxLevelUpgradePrice, nameof(row.MaxLevelUpgradePrice)),
        }) tables.Expect(price > 0, row, column, "A price of 0 can never be paid.");
    }

    /// <summary>Machines of a kind are found by their place, so they must be bought in turn.</summary>
    private static void CheckCondition(Inspector tables, TierListData row)
    {
        // Furnace3.sky is split into .sky and Furnace3. Without a dot the city is empty and the
        // whole id is the machine.
        string city = row.Id.Contains('.') ? row.Id[row.Id.IndexOf('.')..] : "", machine = row.Id[..^city.Length];
        var condition = Array.Find(tables.All<TierListData>(), other => other.Id == row.RequiredBuildingId);
        tables.Expect(row.RequiredBuildingId == "" || condition is not null, row, nameof(row.RequiredBuildingId), "There is no such machine.");
        // Furnace3.sky must wait for Furnace2.sky. One is taken from the last character, so this
        // works for numbers of one digit. Number 1 may wait for another machine or, with an empty
        // id, for none.
        if (machine[^1] > '1')
            tables.Expect(row.RequiredBuildingId == $"{machine[..^1]}{(char)(machine[^1] - 1)}{city}",
                row, nameof(row.RequiredBuildingId), "It must wait for the machine of its kind before it.");

        // A row of the factory finds itself here and passes; a city's row is held against the
        // factory's machine of the same name.
        var plain = Array.Find(tables.All<TierListData>(), other => other.Id == machine);
        tables.Expect(plain is null || plain.RequiredBuildingLevel == row.RequiredBuildingLevel,
            row, nameof(row.RequiredBuildingLevel), "The window shows the factory's level in every city.");
    }

    private static void CheckTempering(Inspector tables)
    {
        var times = tables.All<TimeTempering>();
        tables.ExpectCount(times, static time => time.Id, nameof(TimeTempering.Id));
        // Tempering is taken as the last kind and syrup above as the first, so the order of Kinds
        // matters. As CheckMachine asks for at least 31 steps, a Tempering row can only pass both
        // checks when there are 31 times or more.
        foreach (var row in tables.All<BuildingsData>().Where(static row => row.BuildingID.StartsWith(Kinds[^1].Name, StringComparison.Ordinal)))
            tables.Expect(row.MaximumOptimizationLevel <= times.Length,
                row, nameof(row.MaximumOptimizationLevel), $"There are only {times.Length} tempering times.");
    }
}
