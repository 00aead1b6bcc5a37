/*
 * Turns the rows of the data sheets into manager objects for one city and finds them by id, by
 * legendary type or by building. The constructor does all the making: it keeps the rows whose ids
 * fit the city and joins each with its saved state and its tier's levels. Lookups by building fill
 * a cache as they are asked for.
 */
namespace Velmora.Game;

/// <summary>The cards of one city, in the order in which they are saved and listed. None is added or removed after the start.</summary>
public sealed class ManagerRoster
{
    private readonly OrderedDictionary<string, IManager> _managers = [];

    /// <summary>Those who were asked for by their building or fleet; machines ask at every payment.</summary>
    private readonly Dictionary<string, IManager?> _byEntity = [];

    /// <summary>
    /// Indexed by the number of the type, so the enum's values must run from 0 without gaps.
    /// </summary>
    private readonly IVipManager?[] _vipByType = new IVipManager?[Enum.GetValues<VipManagerType>().Length];
    private readonly ManagersDataContainer _data;
    private readonly Origin _origin;

    public ManagerRoster(ManagersDataContainer data, Origin origin)
    {
        // Both fields are set before the loops, because OfCity and SetupOf read them.
        _data = data;
        _origin = origin;
        foreach (var row in OfCity(data.ManufacturerManagersData)) Add(new ManufacturerManager(row, SetupOf(row, "Production")));
        foreach (var row in OfCity(data.WorkshopManagersData)) Add(new WorkshopManager(row, SetupOf(row, "Workshop")));
        foreach (var row in OfCity(data.TransportationManagersData)) Add(new TransportationManager(row, SetupOf(row, GroupOf(row)), origin.Fleets));
        // The row with the OrderStorage id is skipped: its manager is made from the legendary
        // rows, and a second one under the same id would make Add throw.
        foreach (var row in OfCity(data.StorageManagersData).Where(static row => row.ID != ManagerIds.OrderStorage)) Add(StorageManagerOf(row));
        foreach (var row in OfCity(data.SalesManagersData)) Add(new SalesManager(row, SetupOf(row, "Sales")));
        foreach (var row in OfCity(data.VipManagersData)) AddVip(row);
        foreach (var row in OfCity(data.ParkManagersData)) AddParkManager(row);
        All = [.. _managers.Values];
    }

    public IManager[] All { get; }

    public IManager? Find(string id) => _managers.GetValueOrDefault(id);

    public IVipManager? Find(VipManagerType type) => _vipByType[(int)type];

    /// <summary>Who runs a building or a fleet in this city.</summary>
    public IManager? OfEntity(string entityId)
    {
        // A missing manager is cached as null too, so the id is built once for each building:
        // "Storage" becomes "Storage.Manager" outside events.
        if (!_byEntity.TryGetValue(entityId, out var manager))
            _byEntity[entityId] = manager = Find(ManagerIds.EventAffectedId(entityId, _origin.City));
        return manager;
    }

    public ManagersSnapshot GetSnapshot() => new() { Snapshots = [.. All.Select(static manager => manager.GetSnapshot())] };

    private IEnumerable<T> OfCity<T>(IEnumerable<T> rows) where T : IManagerData =>
        rows.Where(row => ManagerIds.AppropriateEventId(row.ID, _origin.City));

    private void Add(IManager manager) => _managers.Add(manager.ID, manager);

    /// <summary>
    /// Takes the last level row whose tier is not above the city's: with rows for tiers 1, 3 and 5
    /// and a city at tier 4, that of tier 3. The rows must therefore rise by tier, and one must
    /// fit, or Last throws; an id without tier data gets null.
    /// </summary>
    private ManagerSetup SetupOf(IManagerData row, string group) => new(
        ManagerIds.EventAdjustedAnalyticsId(group, row.ID),
        _origin.Tier,
        _data.GetTierData(row.ID)?.LevelData.Last(levels => levels.Tier <= _origin.Tier),
        _origin.Saved?.GetManagerSnapshot(row.ID));

    private static string GroupOf(IManagerData row) => ManagerIds.IsOfWorkshop(row.ID) ? "Workshop" : "Production";

    private IManager StorageManagerOf(StorageManagerData row) => ManagerIds.IsOfWorkshop(row.ID)
        ? new WorkshopStorageManager(row, SetupOf(row, GroupOf(row)), _origin.WorkshopCapacity)
        : new WarehouseStorageManager(row, SetupOf(row, GroupOf(row)));

    /// <summary>
    /// A row whose id is not in VipManagerTypes makes no manager.
    /// </summary>
    private void AddVip(VipManagerData row)
    {
        if (ManagerIds.VipManagerTypes.TryGetValue(row.ID, out var type))
            Add(_vipByType[(int)type] = new VipManager(row, SetupOf(row, "Legendary"), type));
    }

    /// <summary>Their lesson begins anew when it was cut short, and so do they.</summary>
    private void AddParkManager(ParkManagerData row)
    {
        var setup = SetupOf(row, "Park");
        Add(new ParkManager(row, _origin.IsParkLessonOver ? setup : setup with { Snapshot = null }, _origin.OnParkManagerUnlocked));
    }

    /// <summary>Where the cards are made, and what they need of their neighbours.</summary>
    public sealed record Origin(
        CityEventType City, int Tier, ManagersSnapshot? Saved, IGetTransportByType Fleets, Func<ProductType, int> WorkshopCapacity,
        bool IsParkLessonOver, Action OnParkManagerUnlocked);
}
