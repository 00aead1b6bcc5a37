namespace Velmora.Game;

/// <summary>
/// Once every line works a kind of product further, the warehouse gives that kind up. What is left of it goes to the player's client, and the
/// rest is sold at once.
/// </summary>
internal sealed class ProductPhaseOut(CityEventType city, WarehouseStock stock, ProductPrices prices, OrderBook book, OrderDelivery delivery)
{
    private const double LeastPayment = .1;

    /// <summary>In the factory a lesson does it the first time.</summary>
    private static readonly (string Machine, TutorialStep Lesson, ProductType[] Kinds)[] Triggers =
    [
        ("Slicing3", TutorialStep.CleanGP1, [ProductType.ProductType1]),
        ("Tempering3", TutorialStep.CleanGP2, [ProductType.ProductType1, ProductType.ProductType2]),
    ];

    [Inject] private IGetManufacturer _machines = null!;
    [Inject] private IProductCarriers[] _fleets = [];
    [Inject] private ISoftCurrency _money = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private RewardEffectContainer _effects = null!;

    /// <summary>The kinds that a new building ends; none for most.</summary>
    public IReadOnlyList<ProductType> EndedBy(IBuilding building)
    {
        bool inEventCity = city != CityEventType.None;
        foreach (var (machine, lesson, kinds) in Triggers)
            if (building.IsBuilt && building.StringID == city.IdOf(machine) && (inEventCity || _tutorial.IsTutorialStepCompleted(lesson)))
                return kinds;
        return [];
    }

    public void RemoveProductType(IReadOnlyList<ProductType> types)
    {
        string names = string.Join(", ", types);
        Log.EmptyTraceLog($"PHASE-OUT START Remove {names} from warehouse");
        List<FinishedProduct> leftovers = [];
        foreach (var type in types)
        {
            var pieces = TakeLeftovers(type);
            leftovers.AddRange(pieces.Skip(delivery.DeliverAtOnce(book.Sales.Running, type, pieces.Count)));
            foreach (var cycle in book.Cycles) cycle.PhaseOut(type);
            Log.EmptyTraceLog($"PHASE-OUT START Remove Orders {names} from warehouse");
        }

        double worth = prices.Sum(leftovers);
        if (worth <= LeastPayment) return;
        _money.AddSoftCurrency("", "", worth);
        _effects.EnableRewardEffect(worth, city.Money());
    }

    /// <summary>
    /// The loaders fetch only what is ordered, so an order for a kind that will never come again, or that finds no room beside the others,
    /// would stop the whole factory.
    /// </summary>
    public void DropHopelessOrders()
    {
        if (book.Line.Current is not { State: OrderState.Accepted, ProductType: var type } || stock.Count(type) > 0) return;
        bool arrives = HasRoomFor(type) && (IsCarried(type, _fleets) || !_machines.IsWorkedFurther(type));
        var others = _fleets.Where(static fleet => fleet is not ITransportsController { Type: TransportType.ProductToWarehouseTransport });
        if (arrives || IsCarried(type, others)) return;
        foreach (var cycle in book.Cycles) cycle.PhaseOut(type);
    }

    private static bool IsCarried(ProductType type, IEnumerable<IProductCarriers> by) => by.Any(fleet => fleet.AnyLoaderHasProductTypeLoaded(type));

    private bool HasRoomFor(ProductType type)
    {
        for (int stack = 0; stack < WarehouseStock.StackCount; stack++)
            if (stock[stack].GetAvailableSpaceByType(type) > 0) return true;
        return false;
    }

    private List<FinishedProduct> TakeLeftovers(ProductType type)
    {
        List<FinishedProduct> pieces = [];
        for (int stack = 0; stack < WarehouseStock.StackCount; stack++)
        {
            var taken = stock.Take(stack, int.MaxValue, type);
            Log.EmptyTraceLog($"PHASE-OUT  Removed {taken.Count} from warehouse");
            pieces.AddRange(taken);
        }
        foreach (var fleet in _fleets) pieces.AddRange(fleet.InstantRemoveProduct(type));
        Log.EmptyTraceLog($"Removed {type} from warehouse");
        return pieces;
    }
}
