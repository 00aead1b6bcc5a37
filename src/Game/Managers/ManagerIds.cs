namespace Velmora.Game;

/// <summary>What the ids of managers say. One sheet serves all cities: the ids of an event city end in its name.</summary>
public static class ManagerIds
{
    public const string WorkshopStorage = "Storage.Workshop.Manager", WorkshopLoader = "Workshop.Loader.Manager";

    /// <summary>Those whom the lessons hire.</summary>
    public const string Tutorial = "syrup1.Manager", ParkTutorial = "BasePrint.Manager";

    /// <summary>A legendary manager, and also the row of storage levels that tells the places which that manager adds.</summary>
    public const string OrderStorage = "order.storage.manager";

    private static readonly string[] EventCities = [.. Enum.GetNames<CityEventType>().Skip(1)];

    /// <summary>What the ids of epic managers begin with: those of sales and of the park.</summary>
    private static readonly string[] Epic =
    [
        "coins", "income", "product", "sale", "time", "baseprint", "print2", "print3", "print4", "print5", "print6", "print7", "print8", "print9",
        "print10",
    ];

    public static IReadOnlyDictionary<string, VipManagerType> VipManagerTypes { get; } = new OrderedDictionary<string, VipManagerType>
    {
        ["hard.manager"] = VipManagerType.Hard,
        ["medal.prestige.manager"] = VipManagerType.PrestigeMedals,
        ["offline.manager"] = VipManagerType.Offline,
        ["material.order.manager"] = VipManagerType.MaterialOrder,
        ["income.order.manager"] = VipManagerType.IncomeOrder,
        ["income.positions.manager"] = VipManagerType.IncomePositions,
        ["fields.manager"] = VipManagerType.Fields,
        ["card.workshop.manager"] = VipManagerType.CardWorkshop,
        ["card.sales.manager"] = VipManagerType.CardSales,
        ["card.trees.manager"] = VipManagerType.CardTrees,
        ["module.manager"] = VipManagerType.Module,
        [OrderStorage] = VipManagerType.OrderStorage,
        ["incomefactory.medalprestige.manager"] = VipManagerType.IncomeAndMedals,
        ["incomeposition.speedposition.manager"] = VipManagerType.IncomeAndSpeed,
        ["medal.orderstorage.manager"] = VipManagerType.MedalOrderStorage,
        ["medal.exp.manager"] = VipManagerType.MedalExp,
        ["income.park.manager"] = VipManagerType.IncomePark,
        ["syrup.medal.manager"] = VipManagerType.SyrupMedal,
        ["furnace.medal.manager"] = VipManagerType.FurnaceMedal,
        ["slicing.medal.manager"] = VipManagerType.SlicingMedal,
        ["tempering.medal.manager"] = VipManagerType.TemperingMedal,
    };

    public static bool AppropriateEventId(string id, CityEventType city) =>
        city == CityEventType.None ? !EventCities.Any(id.Contains) : id.Contains(city.ToString());

    /// <summary>The manager of a building or a fleet in a city.</summary>
    public static string EventAffectedId(string entityId, CityEventType city)
    {
        string entity = EventCities.Aggregate(entityId, static (id, name) => id.Replace("." + name.ToLowerInvariant(), ""));
        return city == CityEventType.None ? $"{entity}.Manager" : $"{entity}.Manager.{city}";
    }

    public static string EventAdjustedAnalyticsId(string analyticsId, string managerId) =>
        analyticsId + EventCities.FirstOrDefault(managerId.Contains);

    public static bool IsOfWorkshop(string id) => id.Contains("Workshop", StringComparison.Ordinal);

    public static string FirstPartOf(string id) => id.Split('.')[0];

    public static string NameKeyOf(string id) => $"name.{id.ToLowerInvariant()}s";

    /// <summary>Also of a manager who is not in this city.</summary>
    public static Rarity RarityOf(string id) => VipManagerTypes.ContainsKey(id) ? Rarity.Legendary
        : Epic.Contains(FirstPartOf(id).ToLowerInvariant()) && !id.Contains("workshop", StringComparison.OrdinalIgnoreCase) ? Rarity.Epic
        : Rarity.Rare;

    /// <summary>The sprite of a manager's own face.</summary>
    public static string FaceOf(string id) => "manager/" + id.ToLowerInvariant();
}
