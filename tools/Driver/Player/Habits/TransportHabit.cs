/*
 * Act feeds a FleetWatch for each fleet in the city and wakes the sleepers; Describe and Offers
 * turn what was watched into numbers for the factory model. Both go through Enter, which works out
 * a fleet's rate for a given count and level and writes it under the fleet's stage name. Describe
 * passes the present values, Offers one vehicle or some levels more, so that GainOf can weigh the
 * change.
 */
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Wakes the fleets, and buys more and better vehicles.</summary>
public sealed class TransportHabit : PlayerHabit
{
    /// <summary>Every so many levels a vehicle carries more.</summary>
    private const int LevelsPerPlace = 10;

    /// <summary>
    /// The keys also decide which fleets are watched and offered, and in what order.
    /// </summary>
    private static readonly Dictionary<TransportType, string> Stages = new()
    {
        [TransportType.FieldToBoxesDepotTransport] = "trucks",
        [TransportType.BoxesDepotToTankTransport] = "tank loader",
        [TransportType.TankToPitTransport] = "pit loader",
        [TransportType.PitToOvenTransport] = "oven loaders",
        [TransportType.ProductToWarehouseTransport] = "line loaders",
        [TransportType.WarehouseToExitTransport] = "selling",
    };

    [Inject] private IGetTransportByType _fleets = null!;
    [Inject] private IAwakeEntities[] _sleepers = [];
    [Inject] private ITutorialBehaviour _tutorial = null!;

    public IReadOnlyDictionary<TransportType, FleetWatch> Watches { get; } =
        Stages.Keys.ToDictionary(static type => type, static _ => new FleetWatch());

    private TasksHabit Tasks => Player.HabitOf<TasksHabit>();

    private TransportingPanelController Dealer => (TransportingPanelController)_fleets;

    private IEnumerable<ITransportsController> Fleets => Stages.Keys.Select(_fleets.GetController).Where(static fleet => fleet.IsInCity);

    public override void Act()
    {
        foreach (var fleet in Fleets) Watches[fleet.Type].Watch((TransportsController)fleet);
        // The look is asked for after the need and the lesson, because asking uses it up. All
        // sleepers share it, so a person wakes one fleet per look.
        foreach (var fleet in _sleepers)
            if (fleet.NeedsAwaking() && !IsLessonDue && Hands.TryLook("fleets") && Hands.TryAct()) fleet.AwakeEntities();
    }

    public override void Describe(FactoryModel factory)
    {
        foreach (var fleet in Fleets) Enter(factory, fleet, fleet.Count, fleet.Level);
    }

    public override IEnumerable<Purchase> Offers(FactoryModel factory) => Fleets.SelectMany(fleet => OffersOf(factory, fleet));

    private IEnumerable<Purchase> OffersOf(FactoryModel factory, ITransportsController fleet)
    {
        string stage = Stages[fleet.Type];
        // Only trucks are offered from nothing, with infinite gain. A task for vehicles is weighed
        // by the price of one, whatever number it names.
        if (Dealer.PriceOfNext(fleet) is { } price && (fleet.Count > 0 || fleet.Type == TransportType.FieldToBoxesDepotTransport))
            yield return new Purchase($"{stage}: vehicle {fleet.Count + 1}", price, () => Dealer.PurchaseTransport(fleet.Type))
            {
                Gain = fleet.Count == 0 || Tasks.Urges(NameOf(fleet), Progression.None, factory, _ => price)
                    ? double.PositiveInfinity
                    : factory.GainOf(changed => Enter(changed, fleet, fleet.Count + 1, fleet.Level)),
            };
        if (fleet.Count == 0 || TransportingPanelController.PriceOfLevel(fleet) is null) yield break;
        bool isUrged = Tasks.Urges(NameOf(fleet), Progression.Macro, factory, level => PriceOfLevels(fleet, level));
        // Level 7 offers 8 and 10, since capacity grows only at the tens; level 9 offers 10 twice.
        // Price covers the whole way to the target, while the action upgrades once.
        foreach (int level in (int[])[fleet.Level + 1, (fleet.Level / LevelsPerPlace + 1) * LevelsPerPlace])
            yield return new Purchase(
                $"{stage}: level {fleet.Level / LevelsPerPlace * LevelsPerPlace}+", fleet.UpgradePrice, () => Dealer.UpgradeLoader(fleet.Type))
            {
                Price = PriceOfLevels(fleet, level),
                Gain = isUrged ? double.PositiveInfinity : factory.GainOf(changed => Enter(changed, fleet, fleet.Count, level)),
            };
    }

    private void Enter(FactoryModel factory, ITransportsController fleet, int vehicles, int level)
    {
        var row = RowOf(fleet);
        // Whole division: going from level 9 to 10 adds one ModCapacity, from 11 to 19 none.
        double places = Math.Min(fleet.Capacity + row.ModCapacity * (level / LevelsPerPlace - fleet.Level / LevelsPerPlace), fleet.MaxCapacity);
        // The present speed already holds its level's bonus, which is divided out before the new
        // one goes in.
        double speed = fleet.Speed * (1 + row.ModSpeed * (level - 1)) / (1 + row.ModSpeed * (fleet.Level - 1));
        double rate = Watches[fleet.Type].Rate(vehicles, places, speed);
        bool sells = fleet.Type == TransportType.WarehouseToExitTransport;
        // Orders have a pause between them, so sales grow more slowly than the loaders' rate.
        factory.Stages[Stages[fleet.Type]] = sells && vehicles > 0 ? Player.HabitOf<WarehouseHabit>().SalesRate(rate) : rate;
    }

    /// <summary>As the sheets of tasks call it.</summary>
    private static string NameOf(ITransportsController fleet) =>
        TransportingWindow.Rows.Where(row => row.Type == fleet.Type).Select(static row => $"{row.Tab}")
            .First(static tab => tab.StartsWith("Upgrade", StringComparison.Ordinal))["Upgrade".Length..];

    /// <summary>
    /// Each level costs ModCostLevel times the one before: with a factor of 2, levels 7 to 10 cost
    /// 1 + 2 + 4 = 7 times UpgradePrice. A level already reached costs 0.
    /// </summary>
    private double PriceOfLevels(ITransportsController fleet, int upTo) =>
        Enumerable.Range(0, Math.Max(upTo - fleet.Level, 0)).Sum(step => fleet.UpgradePrice * Math.Pow(RowOf(fleet).ModCostLevel, step));

    private LoadersData RowOf(ITransportsController fleet) => Game.Tables<TransportationContainer>().GetData(fleet.Type);

    /// <summary>The player does not know that a fleet can be woken before the tutor has shown it, which happens at home.</summary>
    private bool IsLessonDue =>
        Player.City == CityEventType.None
        && !_tutorial.IsTutorialStepCompleted(TutorialStep.TruckCycle) && !_tutorial.IsTutorialStepCompleted(TutorialStep.OrderLoader);
}
