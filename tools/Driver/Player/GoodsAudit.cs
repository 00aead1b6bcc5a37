using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Counts the boxes that are picked and those that are sold, and compares the difference with what the save holds.</summary>
public sealed class GoodsAudit
{
    private const string AtBushes = "bushes";

    private static readonly string[] Fleets =
    [
        "transporting.snapshots", "tank_loader.snapshots", "capsule_loader.snapshots", "oven_loader.snapshots", "manufacturing_loader.snapshots",
        "order_loader.snapshots", "workshop_loader.snapshots",
    ];

    private readonly GameDriver _game;
    private ControllerRegistry? _scene;
    private IOrder? _order;
    private int _delivered;

    /// <summary>Counts from now on.</summary>
    public GoodsAudit(GameDriver game)
    {
        _game = game;
        Picked = Stock().Values.Sum() - CutOfPanelsInWork();
        game.FramePassed += Watch;
        Watch();
    }

    /// <summary>What was there at the beginning counts as picked. A slice is a quarter of a box.</summary>
    public double Picked { get; private set; }

    public double Sold { get; private set; }

    /// <summary>Boxes that waited at their bushes when the game was closed. By its rules it does not bring those back.</summary>
    public double LeftBehind { get; private set; }

    /// <summary>Boxes that the rules add: a restored slicer cuts its whole panel, whatever it had cut of it before.</summary>
    public double CutAgain { get; private set; }

    /// <summary>Saves the game, and tells how many boxes lie where.</summary>
    public Dictionary<string, double> Stock()
    {
        _game.Get<IGameSaver>().SaveAll();
        var fields = Saved<FieldsSnapShots>("fields.fields")?.Snapshots ?? [];
        var stock = new Dictionary<string, double>
        {
            [AtBushes] = fields.Sum(static field => field.BushesSnapShots!.Snapshots.Count(IsWaiting)),
            ["fields"] = fields.Sum(static field => field.BoxesInStorage),
            ["depot"] = Saved<BoxesDepotSnapshots>("boxes_depot")?.Snapshots.Sum(static zone => zone.BoxesInStorage) ?? 0,
            ["tanks"] = Saved<RecyclingSnapshot>("recycling.snapshot")?.Snapshots.Sum(InTank) ?? 0,
            ["pit"] = Saved<CapsuleStorageSnapshots>("capsule_storage.snapshots")?.Snapshots.Sum(static zone => zone.CurrentLoad) ?? 0,
            ["warehouse"] = Saved<WarehouseControllerSnapshot>("warehouse.snapshot")?.Snapshots.Sum(static stack => Weigh(stack.StackContent)) ?? 0,
        };
        foreach (var kind in (MachineKind[])[MachineKind.Oven, MachineKind.Slicer, MachineKind.Temperer])
            stock[$"{kind.Type}"] = Saved<ManufacturerSnapshots>(kind.SnapshotsKey)?.Snapshots.Sum(machine => InMachine(kind, machine)) ?? 0;
        foreach (string fleet in Fleets) stock[fleet] = Saved<TransportSnapshots>(fleet)?.Snapshots.Sum(OnVehicle) ?? 0;
        return stock;
    }

    /// <summary>Boxes that there are too many; lost ones count below 0.</summary>
    public double Surplus() => Stock().Values.Sum() - CutOfPanelsInWork() + Sold + LeftBehind - CutAgain - Picked;

    /// <summary>Closes the game and starts it again.</summary>
    public void Restart()
    {
        LeftBehind += Stock()[AtBushes];
        CutAgain += CutOfPanelsInWork();
        _game.Restart();
    }

    private static bool IsWaiting(BushSnapshot bush) => bush.BushParameters == BerryBushesParameters.AwaitingUnload;

    private static int InTank(SyrupTankSnapshot tank) => tank.BoxesInTank + tank.CapsuleInstorage + (tank.HasProductInProgress ? 1 : 0);

    private static double InMachine(MachineKind kind, ManufacturerSnapshot machine)
    {
        double inWork = !machine.HasProductsInProgress ? 0 : kind == MachineKind.Temperer ? Weigh(kind.Product) : 1;
        return machine.CapsulesStored + inWork + Weigh(machine.StoredFinishedProduct);
    }

    private static double OnVehicle(TransportSnapshot vehicle) => vehicle.FinishedProducts is { } cargo ? Weigh(cargo) : vehicle.CurrentLoad;

    private static double Weigh(FinishedProduct[]? pieces) => pieces?.Sum(static piece => Weigh(piece.ProductType)) ?? 0;

    private static double Weigh(ProductType type) => FinishedProductStorage.ConvertCountToWeight(1, type);

    private double CutOfPanelsInWork() => Weigh(ProductType.ProductType2) * Enumerable.Range(0, MachinePlan.Lines)
        .Select(_game.Get<IGetManufacturer>().Slicer.Manufacturer).OfType<PanelSlicingManufacturer>().Sum(static slicer => slicer.SlicesCut);

    private T? Saved<T>(string key) where T : class => _game.Get<IDataBase>().GetValue<T?>(key, null, SaveType.CityDependent);

    /// <summary>Follows the order that is being filled; an order that a new scene has restored keeps what it had.</summary>
    private void Watch()
    {
        if (!EntryPoint.IsPlaying) return;
        var current = _game.Get<IWarehouse>().CurrentOrder;
        bool isNewScene = _scene != EntryPoint.Controllers;
        if (isNewScene) _game.Get<IBrigadesController>().OnPickBerry += () => Picked++;
        else if (_order is not null) Sold += (_order.CollectedProduct - _delivered) * Weigh(_order.ProductType);
        _scene = EntryPoint.Controllers;
        _order = current;
        _delivered = current?.CollectedProduct ?? 0;
    }
}
