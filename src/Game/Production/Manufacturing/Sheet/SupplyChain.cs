namespace Velmora.Game;

/// <summary>Why a machine stands still.</summary>
/// <param name="Icon">The step before it that keeps it waiting.</param>
/// <param name="News">A key: what is wrong there.</param>
public readonly record struct Holdup(string Icon, string News);

/// <summary>Goes back from a machine that waits to the step that keeps it waiting: the last one with more to do than it can.</summary>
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

    /// <summary>Null while the machine has what it needs.</summary>
    public Holdup? HoldupOf(IProductManufacturer machine, ManufacturingType type) => !machine.LacksMaterial ? null : type switch
    {
        ManufacturingType.Recycling => BeforeTanks(),
        ManufacturingType.Oven => BeforeOvens(),
        _ => At(_machines.GetManufactureController(type - 1).Manufacturer(machine.Id)!, type - 1),
    };

    private Holdup At(IProductManufacturer machine, ManufacturingType type) =>
        HoldupOf(machine, type) ?? Slow(MachineTexts.IconOf(type), !machine.IsMaxOptimizationLevel);

    private Holdup BeforeOvens() =>
        PiledUp(StockOf(_pit), TransportType.PitToOvenTransport)
        ?? PiledUp(StockOf(_capsules), TransportType.TankToPitTransport)
        ?? At(_tanks.SyrupTanks.FirstOrDefault(static tank => tank.LacksMaterial) ?? _tanks.SyrupTanks[0], ManufacturingType.Recycling);

    private Holdup BeforeTanks()
    {
        if (PiledUp(_depot.TotalStoredItems, TransportType.BoxesDepotToTankTransport) is { } loaders) return loaders;
        int picked = StockOf(_fields);
        if (picked > 0 && _trucks.HasIdleAndInactiveEntities) return new(TransportingWindow.IconOf(_trucks.Type), "asleep.hud");
        return PiledUp(picked, _trucks.Type) ?? (_farm.IsThirsty
            ? Slow("field/can", _farm.WateringManBrigades.CanImprove)
            : Slow("people/worker.orange", _farm.PickersBrigades.CanImprove));
    }

    /// <summary>A fleet is too slow where more is waiting than it takes with its next trip.</summary>
    private Holdup? PiledUp(int waiting, TransportType type)
    {
        var fleet = _fleets.GetController(type);
        return waiting > fleet.Count * fleet.Capacity ? Slow(TransportingWindow.IconOf(type), fleet.CanAddLoader || !fleet.IsMaxUpgradeLevel) : null;
    }

    /// <summary>Nobody is told to improve what is as good as it can be.</summary>
    private static Holdup Slow(string icon, bool canImprove) => new(icon, canImprove ? "slow.builds" : "waits.builds");

    private static int StockOf<T>(ITakeStorageBehaviour<T> store) where T : class
    {
        int stock = 0;
        foreach (int id in store.GetStorageToTakeList()) stock += store.ItemsInStorage(id);
        return stock;
    }
}
