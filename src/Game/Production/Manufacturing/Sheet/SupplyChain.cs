namespace Velmora.Game;

/// <summary>Finds the step that keeps a machine waiting: the last one with more to do than it can.</summary>
internal sealed class SupplyChain
{
    [Inject] private IBrigadesController _farm = null!;
    [Inject] private IBerryFieldStorage _fields = null!;
    [Inject] private IBerryTruckController _trucks = null!;
    [Inject] private IBoxesDepotStorages _depot = null!;
    [Inject] private IRecyclingStatistics _tanks = null!;
    [Inject] private ISyrupTankStorages _capsules = null!;
    [Inject] private IPitStorage _pit = null!;
    [Inject] private IGetManufacturer _machines = null!;
    [Inject] private IGetTransportByType _fleets = null!;
    [Inject] private IWarehouse _warehouse = null!;
    [Inject] private IOrders _orders = null!;

    /// <summary>Null while the machine has what it needs, and room for what it makes.</summary>
    public Holdup? HoldupOf(IProductManufacturer machine, ManufacturingType type) =>
        machine.LacksMaterial ? Before(machine, type) : machine.LacksRoom ? After(machine, type) : null;

    private Holdup Before(IProductManufacturer machine, ManufacturingType type) => type switch
    {
        ManufacturingType.Recycling => BeforeTanks(),
        ManufacturingType.Oven => BeforeOvens(),
        _ => BeforeInLine(machine.Id, type - 1),
    };

    /// <summary>A line can be bought from its end.</summary>
    private Holdup BeforeInLine(int line, ManufacturingType type) =>
        _machines.GetManufactureController(type).Manufacturer(line) is { } machine ? At(machine, type) : new(SupplyStep.Of(type, line));

    /// <summary>A machine with nothing for its next piece is not slow itself, even if it is at work just now.</summary>
    private Holdup At(IProductManufacturer machine, ManufacturingType type) =>
        machine.HasNoStock ? Before(machine, type) : new(SupplyStep.Of(type, machine.Id));

    /// <summary>What is made last in a line goes to the warehouse.</summary>
    private Holdup After(IProductManufacturer machine, ManufacturingType type)
    {
        if (type == ManufacturingType.Recycling) return AfterTanks();
        var next = type == ManufacturingType.Tempering ? null : _machines.GetManufactureController(type + 1).Manufacturer(machine.Id);
        if (next is { LacksRoom: true }) return After(next, type + 1);
        if (next is not null) return new(SupplyStep.Of(type + 1, next.Id));
        if (_warehouse.TotalFreeSpace < 1) return new(SupplyStep.Warehouse, HoldupKind.Full);
        return OrderedBefore(_machines.GetManufactureController(type).ProductType) is { } ordered
            ? new(SupplyStep.Warehouse, HoldupKind.Unordered, Ordered: ordered)
            : new(SupplyStep.Of(TransportType.ProductToWarehouseTransport));
    }

    /// <summary>What loaders fetch while they leave this kind with its machines.</summary>
    private ProductType? OrderedBefore(ProductType type) => _orders.GetCurrentOrderProductType() is { } ordered && ordered != type ? ordered : null;

    private Holdup AfterTanks()
    {
        var first = new Holdup(SupplyStep.Of(ManufacturingType.Oven, 0));
        if (_machines.Oven.Manufacturer(0) is not { } oven) return first;
        return oven.LacksRoom ? After(oven, ManufacturingType.Oven) : SlowCrane() ?? first;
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
    private Holdup BeforeTrucks() => new(_farm.IsThirsty ? SupplyStep.Waterers : _farm.IsPickedBare ? SupplyStep.Bushes : SupplyStep.Pickers);

    /// <summary>A fleet is too slow where more is waiting than it takes with its next trip.</summary>
    private Holdup? PiledUp(int waiting, TransportType type)
    {
        var fleet = _fleets.GetController(type);
        return waiting > fleet.Count * fleet.Capacity ? new(SupplyStep.Of(type)) : null;
    }

    private static int StockOf<T>(ITakeStorageBehaviour<T> store) where T : class
    {
        int stock = 0;
        foreach (int id in store.GetStorageToTakeList()) stock += store.ItemsInStorage(id);
        return stock;
    }
}
