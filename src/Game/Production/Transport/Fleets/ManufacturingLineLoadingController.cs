/*
 * Sets up the fleet that takes finished products from the oven, slicing and burning lines to the
 * warehouse. The base class asks the overrides here for path, template, vehicle and state machine,
 * and the state machine then does the work of each loader. This fleet has no sleep logic, unlike
 * those built on AwakeableTransportsController.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Carries products from the production lines to the warehouse.</summary>
public sealed class ManufacturingLineLoadingController : TransportsController, ITransportsController, IProductCarriers
{
    /// <summary>Event cities have the warehouse of a grown factory.</summary>
    private const int EventCityTier = 6;

    [Inject] private IWarehouse _storage = null!;
    [Inject] private IOrders _orders = null!;
    [Inject] private IPrestige _prestige = null!;
    [Inject] private IGetPath _getPath = null!;
    [Inject] private IGetManufacturerLoaderView _getManufacturer = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IOven _oven = null!;
    [Inject] private IPanelSlicing _slicing = null!;
    [Inject] private IPanelBurning _burning = null!;

    public override float Speed => base.Speed * PlayerOfficeMod;

    public override TransportType Type => TransportType.ProductToWarehouseTransport;

    protected override string SnapshotKey => "manufacturing_loader.snapshots";

    protected override bool SavesNewVehicles => true;

    /// <summary>Grows twice up to level 10, and with every tenth level from there.</summary>
    protected override int CapacityAt(int level) => CapacityAfter(level < 10 ? level / 5 : level / 10 + 1);

    /// <summary>
    /// In an event city the player's own tier is ignored: at tier 2 the path is asked for tier 6
    /// there, and for tier 2 elsewhere.
    /// </summary>
    protected override RoadPath? FindPath() => _getPath.GetWarehouseLoaderPath(_cityEvents.InEventCity ? EventCityTier : _prestige.CurrentTier);

    protected override SceneObject? FindTemplate() => _getManufacturer.GetManufacturerLoaderView();

    /// <summary>
    /// Must stay a FinishedProductLoader: CreateStateMachine casts to it, and IProductCarriers
    /// skips vehicles of another type when it counts or removes products.
    /// </summary>
    protected override TransportController CreateVehicle(TransportViewBase view, RoadPath path, int id) =>
        new FinishedProductLoader(this, view, path, id);

    protected override TransportStateMachine CreateStateMachine(TransportController vehicle) => new ManufacturingLoaderStateMachine(
        (FinishedProductLoader)vehicle, new ManufacturingLinesStorage(_oven, _slicing, _burning), _storage, _orders);
}
