/*
 * Turns tanks, ovens, slicing and packing lines into model machines and into purchases with a
 * price and a gain. Places lists every line of each type, built or not: Describe enters the built
 * ones, while Offers sends those to Growth and the empty ones to Building. Gains come from GainOf
 * with the changed machine put in its place, or are infinite when a task or a rule of thumb urges
 * the purchase. All model entries pass through Model, which brings different machines to the same
 * terms.
 */
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Buys tanks and machines, their levels and their speed.</summary>
internal sealed class MachinesHabit : PlayerHabit
{
    private const int SlicesOfABox = 4;

    /// <summary>Seconds that a machine takes to be fed.</summary>
    private const double CraneSeconds = 1.65, OvenDoorSeconds = 1;

    /// <summary>Before long the pit is full without one, and everything stands.</summary>
    private const double SecondsWithoutOven = 5 * 60;

    /// <summary>For this share of the player's money a machine is bought without reckoning, since it opens the way to the next.</summary>
    private const double Trifle = .2;

    /// <summary>A new machine is worth what it earns at one of these levels.</summary>
    private static readonly int[] FirstLevels = [10, 25, 50, 75, 100, 150, 200, 300, 400, 600];

    [Inject] private IGetManufacturer _machines = null!;
    [Inject] private IIncomeMod _incomeMod = null!;

    private TasksHabit Tasks => Player.HabitOf<TasksHabit>();

    /// <summary>
    /// Reads the game anew on each enumeration, so a machine just bought shows up without any
    /// bookkeeping here.
    /// </summary>
    private IEnumerable<Place> Places =>
        from type in Enum.GetValues<ManufacturingType>()
        from line in Enumerable.Range(0, MachinePlan.CountOf(type))
        select new Place(type, line, _machines.GetManufactureController(type));

    public override void Describe(FactoryModel factory)
    {
        foreach (var place in Places)
            if (place.Machine is { } machine)
                Enter(factory, place, machine.ManufactureTime(machine.OptimizationLevel), machine.Income);
    }

    public override IEnumerable<Purchase> Offers(FactoryModel factory) =>
        Places.SelectMany(place => place.Machine is { } machine ? Growth(factory, place, machine) : Building(factory, place));

    private IEnumerable<Purchase> Growth(FactoryModel factory, Place place, IProductManufacturer machine)
    {
        double seconds = machine.ManufactureTime(machine.OptimizationLevel);
        // Sums a geometric series from the present price. If each level doubles the cost and the
        // next costs 100, three levels cost 100 * (8 - 1) / (2 - 1) = 700.
        double PriceUpTo(int level) => PriceOfLevels(RowOf(place), machine.UpgradePrice, level - machine.Level);
        bool isUrged = Tasks.Urges(machine.StringID, Progression.Macro, factory, PriceUpTo);
        // The second target lets a distant jump in income justify levels that are poor value one
        // by one. Price and gain both span the whole way to the target, but the action makes a
        // single upgrade call, so the choice is reckoned again after it.
        int[] targets = machine.IsMaxUpgradeLevel ? [] : [machine.Level + 1, machine.NextMacroStartLevel];
        foreach (int level in targets.Where(level => level > machine.Level))
            yield return new Purchase(
                $"{machine.StringID} level {Rounded(machine.Level)}", machine.UpgradePrice, () => place.Seller.UpgradeManufacturer(place.Line))
            {
                Price = PriceUpTo(level),
                Gain = isUrged
                    ? double.PositiveInfinity
                    : factory.GainOf(changed => Enter(changed, place, seconds, machine.IncomeAtLevel(level, machine.OptimizationLevel))),
            };
        if (!machine.CanUpgradeOptimization) yield break;

        yield return new Purchase(
            $"{machine.StringID} speed", machine.UpgradeOptimizationPrice, () => place.Seller.UpgradeManufacturerOptimization(place.Line))
        {
            Gain = Tasks.Urges(machine.StringID, Progression.Optimization, factory, _ => machine.UpgradeOptimizationPrice)
                ? double.PositiveInfinity
                : factory.GainOf(changed => Enter(changed, place, machine.NextManufactureTime, machine.Income)),
        };
    }

    private IEnumerable<Purchase> Building(FactoryModel factory, Place place)
    {
        // Lines are offered in order: one whose predecessor is not yet built is passed over.
        if ((place.Line > 0 && place.Seller.Manufacturer(place.Line - 1) is null) || !place.Seller.CanBePurchased(place.Line)) yield break;
        var row = RowOf(place);
        var milestones = Game.Tables<BuildingsDataContainer>().BuildingsUpgrade[row.ID];
        double price = place.Seller.PurchasePrice(place.Line);
        // The base time as a part of a minute, times the income modifier: 30 seconds at a modifier
        // of 2 gives 1.
        double share = _incomeMod.IncomeModifier(GameLocation.Factory, -1) * row.BaseManufactureTime / 60;

        bool isOverdue = place is { Type: ManufacturingType.Oven, Line: 0 } && Player.PlayedInTier > SecondsWithoutOven;
        // With 1000 in the purse, a machine below 200 is bought without reckoning.
        bool isNeeded = isOverdue || price < Trifle * Game.Purse.Money || Tasks.Urges(row.ID, Progression.Building, factory, _ => price);

        // A new machine is soon made as fast as the first tank or oven.
        var first = (place.Type == ManufacturingType.Recycling ? place.Type : ManufacturingType.Oven, 0);
        // Without that first machine in the model, the rate falls back to one product per base
        // time. It replaces the rate that Model works out from the 1 second passed in below, so
        // only the pay is kept from there.
        double rate = factory.Machines.TryGetValue(first, out var model) ? model.Rate : 60 / row.BaseManufactureTime;
        // Yields one offer per level, all with the same purchase action. Level 10 is priced as the
        // machine plus nine levels, since the first comes with it, and is credited with the pay of
        // level 10.
        foreach (int level in FirstLevels)
        {
            double pay = (row.BaseIncome * level + row.IncomeMod) * milestones.GetTotalModAtLevel(level) * share;
            yield return new Purchase(row.ID, price, () => place.Seller.PurchaseManufacturer(place.Line, isFromEquipmentWindow: false))
            {
                Price = price + PriceOfLevels(row, row.LevelPrice(1, 0), level - 1),
                Gain = isNeeded
                    ? double.PositiveInfinity
                    : factory.GainOf(changed => changed.Machines[place.Key] = Model(place, 1, pay) with { Rate = rate }),
            };
        }
    }

    /// <summary>Each level costs the same factor more than the last.</summary>
    private static double PriceOfLevels(BuildingsData row, double first, int levels) =>
        first * (Math.Exp(row.ModLevelCost * levels) - 1) / (Math.Exp(row.ModLevelCost) - 1);

    /// <summary>The diary notes only every twenty-fifth level.</summary>
    private static string Rounded(int level) => $"{level / 25 * 25}+";

    private void Enter(FactoryModel factory, Place place, double seconds, double pay) => factory.Machines[place.Key] = Model(place, seconds, pay);

    /// <param name="seconds">For one product.</param>
    /// <param name="pay">For one product.</param>
    private FactoryModel.Machine Model(Place place, double seconds, double pay)
    {
        // Rates are counted in whole boxes, so a machine that makes slices needs several products
        // for each. At 3.35 seconds a slice and 1.65 of feeding, a box takes 4 * 5 = 20 seconds,
        // which is 3 a minute, and pays for four slices.
        var (pieces, feeding) = place.Type switch
        {
            ManufacturingType.Recycling => (1, 0),
            ManufacturingType.Oven => (1, OvenDoorSeconds),
            ManufacturingType.Slicing => (1, CraneSeconds),
            _ => (SlicesOfABox, CraneSeconds),
        };
        // Recycling adds no markup; the others take it from the first warehouse row by the
        // seller's product type.
        double markup = place.Type == ManufacturingType.Recycling
            ? 0
            : Game.Tables<WarehouseDataContainer>().OrdersBasicGameData[0].StoredProductPriceMarkupData.PriceMarkup(place.Seller.ProductType);
        return new FactoryModel.Machine(60 / (pieces * (seconds + feeding)), pieces * pay, pieces * pay * markup);
    }

    /// <summary>
    /// The id is fitted to the player's city, so an event's city reads its own rows.
    /// </summary>
    private BuildingsData RowOf(Place place) =>
        Game.Tables<BuildingsDataContainer>().Buildings[Player.City.IdOf(MachinePlan.IdOf(place.Type, place.Line))];

    /// <summary>
    /// Machine asks the seller each time it is read, and is null while the line is not built.
    /// </summary>
    private sealed record Place(ManufacturingType Type, int Line, IPurchaseManufacturer Seller)
    {
        public (ManufacturingType, int) Key => (Type, Line);

        public IProductManufacturer? Machine => Seller.Manufacturer(Line);
    }
}
