using Velmora.Game;

namespace Velmora.Pack;

/// <summary>Trucks and loaders, and everything that costs something else in each city.</summary>
internal static class TransportRules
{
    /// <summary>The fleets with the most vehicles that there is road for; whether they fall asleep.</summary>
    private static readonly (string Name, int Most, bool Sleeps)[] Fleets =
    [
        ("BerryTruck", 4, true), ("BoxinSyrup", 1, false), ("SyrupinStorage", 1, false), ("StorageinFurnace", 2, false),
        ("FinishProductinStorage", 2, false), ("LoaderOrdersWorkshop", 1, true), ("LoaderOrders", 1, true), ("OrdersTruck", 1, false),
    ];

    /// <summary>A thing that costs more times the one before is out of sight for a player who has just bought that one.</summary>
    private const double MostRise = 1000;

    public static void Check(Inspector tables)
    {
        tables.ExpectRows<LoadersData>(Fleets.Select(static fleet => fleet.Name));
        var fleets = tables.All<LoadersData>();
        tables.ExpectRows<LoadersPriceData>(fleets.Where(static fleet => fleet.LoadersMaxCount > 1).Select(static fleet => fleet.LoaderId));
        foreach (var row in fleets)
        {
            var (_, most, sleeps) = Array.Find(Fleets, fleet => fleet.Name == row.LoaderId);
            tables.Expect(row.LoadersMaxCount >= 1 && row.LoadersMaxCount <= most, row, nameof(row.LoadersMaxCount), $"There is road for {most}.");
            tables.Expect(!sleeps || row.ActiveStateTimer > 0, row, nameof(row.ActiveStateTimer), "A woken vehicle would fall asleep at once.");
            tables.Expect(row.LoaderId != Fleets[0].Name || row.TutorialMovementSpeed > 0,
                row, nameof(row.TutorialMovementSpeed), "The first lesson waits for this truck.");

            if (Array.Find(tables.All<LoadersPriceData>(), prices => prices.LoaderID == row.LoaderId) is not { } prices) continue;
            tables.ExpectCount(prices.LoaderPriceData, static price => price.Number, nameof(LoaderPriceData.Number));
            tables.Expect(prices.LoaderPriceData.Length == row.LoadersMaxCount,
                prices, nameof(prices.LoaderID), $"{row.LoadersMaxCount} vehicles need a price each.");
            CheckPrices(tables, prices.LoaderPriceData);
        }
    }

    /// <param name="prices">Of the first of a kind, which may be a present, and of those after it.</param>
    public static void CheckPrices(Inspector tables, IReadOnlyList<CityPrice> prices)
    {
        foreach (var (place, price) in prices.Index())
            foreach (var city in Enum.GetValues<CityEventType>())
            {
                string column = city == CityEventType.None ? nameof(price.Price) : $"Event{city}Price";
                tables.Expect(price.In(city) > 0, price, column, "A price of 0 can never be paid.");
                tables.Expect(place < 2 || price.In(city) <= MostRise * prices[place - 1].In(city),
                    price, column, $"It is more than {MostRise} times the one before.");
            }
    }
}
