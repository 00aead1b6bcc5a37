namespace Velmora.Game;

/// <summary>Goes along the line from who waits to the step that keeps him waiting: the last one with more to do than it can.</summary>
internal sealed class SupplyChain
{
    /// <summary>A price is far away while the player has less than this part of it.</summary>
    private const double NearShare = .25;

    /// <summary>With less than this part of a price, nobody is told to save for it.</summary>
    private const double ReachShare = .05;

    [Inject] private IBrigadesController _farm = null!;
    [Inject] private IBerryFields _land = null!;
    [Inject] private IBerryFieldStorage _fields = null!;
    [Inject] private IBerryTruckController _trucks = null!;
    [Inject] private IBoxesDepotStorages _depot = null!;
    [Inject] private IRecyclingStatistics _tanks = null!;
    [Inject] private ISyrupTankStorages _capsules = null!;
    [Inject] private IPitStorage _pit = null!;
    [Inject] private IGetManufacturer _machines = null!;
    [Inject] private IGetTransportByType _fleets = null!;
    [Inject] private ITransportPurchase _dealer = null!;
    [Inject] private ISoftCurrency _money = null!;
    [Inject] private IWarehouse _warehouse = null!;
    [Inject] private IOrders _orders = null!;

    /// <summary>Null while the machine has what it needs, and room for what it makes.</summary>
    public Holdup? HoldupOf(IProductManufacturer machine, ManufacturingType type) =>
        machine.LacksMaterial ? Before(machine, type) : machine.LacksRoom ? After(machine, type) : null;

    /// <summary>The fleet that keeps the warehouse waiting; none while another step does, or the fleet only has to be woken.</summary>
    public TransportType SlowestFleet() =>
        _warehouse.TotalFreeSpace >= 1 && BeforeWarehouse() is { Kind: HoldupKind.Slow } holdup ? holdup.Step.Fleet : TransportType.None;

    /// <summary>Goes the longest way and compares what it finds, also while nobody waits: then the first who does finds the code compiled.</summary>
    public bool Rehearse() => BeforeTrucks() == BeforeTrucks() && BeforeWarehouse() == BeforeWarehouse();

    /// <summary>All lines get their berries from the same fields, so the first one, which is always built, stands for them.</summary>
    private Holdup BeforeWarehouse()
    {
        var lines = new ManufacturingLinesStorage(_machines.Oven, _machines.Slicer, _machines.Tempering);
        var ends = lines.GetStorageToTakeList.Where(id => lines.ItemsInStorage(id) > 0 && !lines.IsBlockedByNextLine(id)
            && OrderedBefore(lines.GetStorageProductType(id)) is null);
        int made = (int)ends.Sum(id => lines.GetFinishedProductStorage(id).CurrentLoadWeight);
        if (PiledUp(made, TransportType.ProductToWarehouseTransport) is { } loaders) return loaders;
        var last = Enum.GetValues<ManufacturingType>().Last(type => _machines.GetManufactureController(type).Manufacturer(0) is not null);
        return At(_machines.GetManufactureController(last).Manufacturer(0)!, last);
    }

    private Holdup Before(IProductManufacturer machine, ManufacturingType type) => type switch
    {
        ManufacturingType.Recycling => BeforeTanks(),
        ManufacturingType.Oven => BeforeOvens(),
        _ => At(_machines.GetManufactureController(type - 1).Manufacturer(machine.Id)!, type - 1),
    };

    /// <summary>Who has nothing for his next piece is not slow himself, even if he is at work just now.</summary>
    private Holdup At(IProductManufacturer machine, ManufacturingType type) => machine.HasNoStock ? Before(machine, type) : Slow(machine, type);

    /// <summary>What is made last in a line goes to the warehouse.</summary>
    private Holdup After(IProductManufacturer machine, ManufacturingType type)
    {
        if (type == ManufacturingType.Recycling) return AfterTanks();
        var next = type == ManufacturingType.Tempering ? null : _machines.GetManufactureController(type + 1).Manufacturer(machine.Id);
        if (next is { LacksRoom: true }) return After(next, type + 1);
        if (next is not null) return Slow(next, type + 1);
        if (_warehouse.TotalFreeSpace < 1) return new(SupplyStep.Warehouse, HoldupKind.Full);
        return OrderedBefore(_machines.GetManufactureController(type).ProductType) is { } ordered
            ? new(SupplyStep.Warehouse, HoldupKind.Unordered, Ordered: ordered)
            : Slow(_fleets.GetController(TransportType.ProductToWarehouseTransport));
    }

    /// <summary>What loaders fetch while they leave this kind with its machines.</summary>
    private ProductType? OrderedBefore(ProductType type) => _orders.GetCurrentOrderProductType() is { } ordered && ordered != type ? ordered : null;

    private Holdup AfterTanks()
    {
        if (_machines.Oven.Manufacturer(0) is not { } oven)
            return Slow(SupplyStep.Of(ManufacturingType.Oven, 0), canImprove: true, new Remedy(_machines.Oven.PurchasePrice(0)));
        return oven.LacksRoom ? After(oven, ManufacturingType.Oven) : SlowCrane() ?? Slow(oven, ManufacturingType.Oven);
    }

    private Holdup BeforeOvens() => SlowCrane()
        ?? At(_tanks.SyrupTanks.FirstOrDefault(static tank => tank.HasNoStock) ?? _tanks.SyrupTanks[0], ManufacturingType.Recycling);

    private Holdup? SlowCrane() =>
        PiledUp(StockOf(_pit), TransportType.PitToOvenTransport) ?? PiledUp(StockOf(_capsules), TransportType.TankToPitTransport);

    private Holdup BeforeTanks()
    {
        if (PiledUp(_depot.TotalStoredItems, TransportType.BoxesDepotToTankTransport) is { } loaders) return loaders;
        int picked = StockOf(_fields);
        if (picked > 0 && _trucks.HasIdleAndInactiveEntities) return new(SupplyStep.Of(_trucks.Type), HoldupKind.Asleep);
        return PiledUp(picked, _trucks.Type) ?? BeforeTrucks();
    }

    /// <summary>Quicker pickers fill no more boxes where nothing is ripe, and quicker waterers none where all bushes are growing.</summary>
    private Holdup BeforeTrucks()
    {
        if (_farm.IsThirsty) return Slow(SupplyStep.Waterers, _farm.WateringManBrigades.CanImprove, _farm.WateringManBrigades.Cheapest);
        double field = _land.NextFieldPrice;
        return _farm.IsPickedBare
            ? Slow(SupplyStep.Bushes, canImprove: field > 0, new Remedy(field))
            : Slow(SupplyStep.Pickers, _farm.PickersBrigades.CanImprove, _farm.PickersBrigades.Cheapest);
    }

    /// <summary>A fleet is too slow where more is waiting than it takes with its next trip.</summary>
    private Holdup? PiledUp(int waiting, TransportType type)
    {
        var fleet = _fleets.GetController(type);
        return waiting > fleet.Count * fleet.Capacity ? Slow(fleet) : null;
    }

    private Holdup Slow(ITransportsController fleet) =>
        Slow(SupplyStep.Of(fleet.Type), fleet.CanAddLoader || !fleet.IsMaxUpgradeLevel, _dealer.CheapestFor(fleet));

    private Holdup Slow(IProductManufacturer machine, ManufacturingType type) => Slow(SupplyStep.Of(type, machine.Id),
        !machine.IsMaxOptimizationLevel,
        machine.CanUpgradeOptimization ? new Remedy(machine.UpgradeOptimizationPrice, Improves: true) : null);

    /// <param name="cheapest">None where money buys no help.</param>
    private Holdup Slow(SupplyStep step, bool canImprove, Remedy? cheapest)
    {
        if (!canImprove) return new(step, HoldupKind.AtItsBest);
        double share = cheapest is { Price: > 0 and var price } ? _money.SoftCurrBalance / price : 1;
        return share < ReachShare ? new(step, HoldupKind.OutOfReach) : new(step, Goal: share < NearShare ? cheapest : null);
    }

    private static int StockOf<T>(ITakeStorageBehaviour<T> store) where T : class
    {
        int stock = 0;
        foreach (int id in store.GetStorageToTakeList()) stock += store.ItemsInStorage(id);
        return stock;
    }
}
