/*
 * Builds sample records in memory for the benchmarks of saving: two large dictionaries, Money and
 * Fleets, and All, which adds one small dictionary for each further kind of record. The static
 * properties are filled once, from top to bottom, so Cities must stand above Money and Fleets, and
 * these above All, which would otherwise hold nulls. The private methods below make the nested
 * records.
 */
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>A save as a player has it after some months: as many values and records, in as many kinds.</summary>
internal static class SaveSamples
{
    /// <summary>
    /// The length must stay 5 to match the i % 5 below. The order matters too: SaveWork asks for
    /// fleet7.snapshots_Sky by name, which exists because 7 % 5 = 2 picks the third ending.
    /// </summary>
    private static readonly string[] Cities = ["", "_Space", "_Sky", "_Asia", "_Water"];

    /// <summary>
    /// 300 numbers from 0 to 2.99e11, with 60 keys to each ending; number 8 becomes
    /// currency.value8_Asia with 8e9.
    /// </summary>
    public static Dictionary<string, double> Money { get; } =
        Enumerable.Range(0, 300).ToDictionary(i => $"currency.value{i}{Cities[i % 5]}", i => i * 1e9);

    /// <summary>
    /// Fleet runs anew for each key, so that changing the level of one fleet leaves the other 44 as
    /// they are.
    /// </summary>
    public static Dictionary<string, TransportSnapshots> Fleets { get; } =
        Enumerable.Range(0, 45).ToDictionary(i => $"fleet{i}.snapshots{Cities[i % 5]}", _ => Fleet());

    /// <summary>Everything that can stand in a file is in one of these.</summary>
    public static object[] All { get; } =
    [
        Money,
        Fleets,
        Keyed(new WarehouseControllerSnapshot
        {
            SalesOrders = [Order(), null, Order()],
            CurrentOrder = Order(),
            Snapshots = [new() { ID = 1, StackContent = [Product(), Product()] }],
        }),
        Keyed(new WorkshopControllerSnapshot
        {
            Snapshots = [new() { EndTimestamp = default(GameTimestamp), MultipleStageRequirementsCached = new() { [ProductType.Capsule] = 3 } }],
        }),
        Keyed(new VipCLubSnapshot { VipDays = new GameTimestamp[3], InstallData = new(default(GameTimestamp), "1.0.0"), OldPlayer = true }),
        Keyed(new ShopOfferSnapshots { ManagerCardsOffers = new() { { "Economist", 3 }, { "Gardener", 5 } } }),
        Keyed(new LeaderboardSnapshot
        {
            Bots = Enumerable.Range(0, 50).ToDictionary(i => $"Bot {i}", i => new LeaderboardBot { Name = $"Bot {i}", ModMin = 1, ModMax = 2 }),
            Participants = [.. Enumerable.Range(0, 50).Select(i => new Participant($"Bot {i}", i * 1e6, "face"))],
        }),
        Keyed(new TasksSnapshot
        {
            CompletedTasks = [.. Enumerable.Range(0, 200)],
            ActiveTask = new() { Data = new TaskData { TaskNumber = 201, Object = "syrup1" } },
        }),
    ];

    /// <summary>
    /// One record stands under both keys, so each kind is present with and without a city's ending.
    /// </summary>
    private static Dictionary<string, T> Keyed<T>(T record) => new() { ["key"] = record, ["key_Sky"] = record };

    /// <summary>
    /// Four vehicles with the IDs 0 to 3, which makes 180 vehicles over the 45 fleets.
    /// </summary>
    private static TransportSnapshots Fleet() => new()
    {
        Level = 30,
        Snapshots = [.. Enumerable.Range(0, 4).Select(Vehicle)],
    };

    private static TransportSnapshot Vehicle(int id) => new()
    {
        ID = id,
        Data = new() { StateName = "HeadingToLoadingState", Speed = 12 },
        Rotation = new(0, 90, 0),
    };

    /// <summary>
    /// Makes a new order at each call, so the orders in a warehouse are equal in content but
    /// separate objects.
    /// </summary>
    private static OrderSnapshot Order() => new() { OrderType = OrderType.ManualSale, ProductCount = 40, Reward = 1e12 };

    private static FinishedProduct Product() => new() { ProductType = ProductType.ProductType2, Color = new(200, 120, 40) };
}
