/*
 * Keeps the count of boxes in each bay of the depot and runs the coroutines that change it.
 * AcquireDatabase and AcquireGameData have to come before Init, which builds the bays from both.
 * Trucks come in through AddToStorage, loaders fetch through TakeFromStorage, and the helicopter
 * comes through FillStorages. Loaders and the landing share one queue, flights have another, and
 * trucks wait in neither. Boxes still in the air are counted apart, so that Save can include them.
 */
using System.Collections;
using Velmora.Engine;
using Bay = Velmora.Game.UnloadZone<Velmora.Game.RecyclingBoxStorageView>;

namespace Velmora.Game;

/// <summary>Stores boxes of berries until the tanks have room. Trucks bring them, and now and then a helicopter.</summary>
public sealed class BoxesDepotController : IInit, IDatabaseUser, IGameDataConsumer, ISavable, IResetEventData, IBoxesDepotStorages
{
    private const int EventStartBoxes = 5;

    /// <summary>Seconds for a box onto a loader, and off the helicopter.</summary>
    private const double LoaderPace = .3, HelicopterPace = .05;

    /// <summary>Vehicles serve the first bay alone.</summary>
    private static readonly int[] _storagesList = [0];

    [Inject] private ITransportationManagers _transportationManagers = null!;
    [Inject] private IManagersSaveOnUnlocked _managersSaveOnUnlocked = null!;
    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private LocationView? _locationView = null;

    /// <summary>Loaders and the helicopter take turns; trucks deliver beside them.</summary>
    private readonly Turns _turns = new();

    /// <summary>There is one helicopter, which has to be gone before it can come again.</summary>
    private readonly Turns _flights = new();

    private DbValue<BoxesDepotSnapshots?> _depotSnapshot = null!;
    private StorageBasicData _gameData = null!;
    private Bay[] _unloadZones = [];

    /// <summary>Boxes that the helicopter has promised and not set down yet. They are paid for, so a game that ends meanwhile has them.</summary>
    private int _inTheAir;

    public Type ContainerType => typeof(StorageDataContainers);

    /// <summary>
    /// Sums over the bays, so it is 0 as long as there are none.
    /// </summary>
    public int TotalCapacity => _unloadZones.Sum(static zone => zone.StorageItemCapacity);

    public int TotalStoredItems => _unloadZones.Sum(static zone => zone.ItemInStorage);

    public void AcquireDatabase(IDataBase db)
    {
        _depotSnapshot = new(db, "boxes_depot", null, SaveType.CityDependent);
    }

    public void AcquireGameData(IPartialGameDataContainer container) => _gameData = ((StorageDataContainers)container).BoxDepotStorage;

    public void Init()
    {
        if (_locationView is null) return;
        _cheats.RegisterTab(new CheatTab("Manufacturers", new ButtonCheatItem("Add boxes", () => FillStorages(_gameData.MaxCapacity, null))));
        _unloadZones = [.. Enumerable.Range(0, _gameData.StoragesCount)
            .Select(id => new Bay(id, _gameData.MaxCapacity, _locationView.GetRecyclingBoxStorageView(id)))];
        // Saved entries are matched by place, not by ID. Zip stops at the shorter list, so a bay
        // without an entry keeps its starting count; a null entry or a negative count becomes 0.
        foreach (var (zone, saved) in _unloadZones.Zip(_depotSnapshot.Value?.Snapshots ?? []))
            zone.ItemInStorage = Math.Max(saved?.BoxesInStorage ?? 0, 0);
    }

    public void Save()
    {
        // Without bays nothing is written, so an earlier save is not replaced by an empty one.
        if (_unloadZones is not [var first, ..]) return;
        BoxesDepotSnapshot[] saved = [.. _unloadZones.Select(static zone => new BoxesDepotSnapshot { BoxesInStorage = zone.ItemInStorage })];
        // Boxes in the air go to the first bay, but only as many as fit: with 5 in the air and 2
        // places free, 2 are added. Only the saved copy changes; the bay itself gets its boxes at
        // the landing.
        saved[0].BoxesInStorage += Math.Clamp(_inTheAir, 0, Math.Max(first.FreeSpace, 0));
        _depotSnapshot.Save(new() { Snapshots = saved });
    }

    public void Reset() => _depotSnapshot.Reset();

    /// <summary>
    /// Writes null under the type of the event that starts, so its city begins without an old
    /// depot.
    /// </summary>
    public void ResetEventData(ICityEvent startedEvent) => _depotSnapshot.SaveIn(startedEvent.Type, null);

    public IReadOnlyList<int> GetStorageToAddList() => _storagesList;

    public IReadOnlyList<int> GetStorageToTakeList() => _storagesList;

    public int GetStorageAvailableSpace(int id) => id < _unloadZones.Length ? _unloadZones[id].FreeSpace : 0;

    /// <summary>
    /// Shows nothing while a loader or the helicopter has its turn, so no further loader is drawn
    /// to boxes that are just being handed out.
    /// </summary>
    public int ItemsInStorage(int id) => _turns.IsBusy || id >= _unloadZones.Length ? 0 : _unloadZones[id].ItemInStorage;

    public void AddToStorage(int count, int id, BerryTruckView? transportView, Action? unloadCallBack, Action? onEachUnload)
    {
        var zone = _unloadZones[id];
        transportView!.SetPositionUnderFieldCrane(zone.View.Transport);
        zone.View.Run(Deliver(count, zone, transportView, unloadCallBack, onEachUnload));
    }

    public void TakeFromStorage(
        int count, int id, TankStorageLoaderView? loaderView, Action? loadCallBack,
        Action? onEach, bool instant = false, IReadOnlyList<FinishedProduct>? toTake = null) =>
        _unloadZones[id].View.Run(_turns.Take(HandOut(count, _unloadZones[id], loaderView!, onEach), loadCallBack));

    public void FillStorages(int count, Action? callback)
    {
        // Counted before the save is asked for, so that the save already includes the promised
        // boxes.
        _inTheAir += count;
        AutoSaver.SaveSoon();
        // A second call waits in the queue until the first helicopter has flown off.
        _unloadZones[0].View.Run(_flights.Take(Fly(count), callback));
    }

    public void FillStorageAtEventStart()
    {
        if (_unloadZones is [var first, ..]) first.ItemInStorage += EventStartBoxes;
    }

    private IEnumerator Deliver(int count, Bay zone, BerryTruckView truck, Action? onUnloaded, Action? onEach)
    {
        for (int i = 0; i < count; i++)
        {
            zone.View.AddCargoFrom(truck);
            // A box takes at least LoadRate seconds, and longer if the crane is still carrying it
            // then.
            yield return Wait.Seconds(zone.View.LoadRate);
            while (zone.View.IsCraneCarrying) yield return null;
            // The count and onEach change in the same step, without a yield between them, so a
            // save finds the box either on the truck or in the depot.
            zone.ItemInStorage++;
            onEach?.Invoke();
            _managersSaveOnUnlocked.CountTowardsUnlock(_transportationManagers.GetBerryTruckManager);
        }
        onUnloaded?.Invoke();
    }

    private static IEnumerator HandOut(int count, Bay zone, TankStorageLoaderView loader, Action? onEach)
    {
        // Ends early when the bay runs empty; the loader then gets fewer than count, and onEach
        // has told it how many.
        for (int i = 0; i < count && zone.ItemInStorage > 0; i++)
        {
            // Has to come before HandOver, which lets the box jump from the place that has just
            // become free.
            zone.ItemInStorage--;
            onEach?.Invoke();
            zone.View.HandOver(loader, LoaderPace);
            yield return Wait.Seconds(LoaderPace);
            loader.AddCargo();
        }
    }

    private IEnumerator Fly(int count)
    {
        var helicopter = _locationView!.GetAddBerriesHelicopter();
        // Only the landing holds the turn that loaders wait for. The departure lies outside it, so
        // they can work again while the helicopter leaves.
        yield return _turns.Take(Land(count, helicopter));
        if (helicopter is not null) yield return WaitFor(helicopter.Depart);
    }

    /// <summary>Shares the boxes out among the bays, one for each in turn.</summary>
    /// <param name="helicopter">Where a city has none, the boxes come all the same.</param>
    private IEnumerator Land(int count, HelicopterAnimations? helicopter)
    {
        helicopter?.SetBoxCount(count);
        if (helicopter is not null) yield return WaitFor(helicopter.Arrive);
        // Read after the arrival, since the bays may have changed during the flight.
        int[] room = [.. _unloadZones.Select(static zone => zone.FreeSpace)];
        while (count > 0 && room.Max() > 0)
        {
            foreach (var zone in _unloadZones)
            {
                // Each pass gives one box to each bay with room. With 6 boxes and room for 3 and
                // 1, the passes set down 2, 1 and 1, and 2 boxes are left over. The test for 0
                // stops a pass halfway when the boxes run out.
                if (count == 0 || room[zone.Id] <= 0) continue;
                room[zone.Id]--;
                count--;
                // Falls together with the rise of the bay's count, so a save in between passes has
                // each box once.
                _inTheAir--;
                zone.ItemInStorage++;
            }
            helicopter?.SetBoxCount(count);
            yield return Wait.Seconds(HelicopterPace);
        }
        // It takes the others away again.
        _inTheAir -= count;
    }

    private static Wait WaitFor(Action<Action> flight)
    {
        bool isOver = false;
        flight(() => isOver = true);
        return Wait.Until(() => isOver);
    }
}
