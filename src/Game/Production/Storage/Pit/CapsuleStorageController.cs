/*
 * Keeps the count of capsules in each bay of the pit. Loaders from the tanks drop capsules in
 * through AddToStorage, and loaders of the ovens have them lifted out through TakeFromStorage;
 * both wait in one queue, so a drop and a lift never run together. Init needs the game data and
 * the database first, since it builds the bays from the one and fills them from the other.
 */
using System.Collections;
using Velmora.Engine;
using Bay = Velmora.Game.UnloadZone<Velmora.Game.CapsuleStorageView>;

namespace Velmora.Game;

/// <summary>Stores capsules of syrup until the ovens have room. One loader is served at a time.</summary>
public sealed class CapsuleStorageController : IInit, IDatabaseUser, IGameDataConsumer, ISavable, IResetEventData, IPitStorage
{
    /// <summary>Seconds until a loader stands under the crane.</summary>
    private const double ParkingTime = .25;

    /// <summary>Loaders serve the first bay alone.</summary>
    private static readonly int[] _storagesList = [0];

    [Inject] private LocationView? _locationView = null;

    private readonly Turns _turns = new();
    private DbValue<CapsuleStorageSnapshots?> _storageSnapshots = null!;
    private StorageBasicData _gameData = null!;
    private Bay[] _loadZones = [];

    public Type ContainerType => typeof(StorageDataContainers);

    public void AcquireDatabase(IDataBase db)
    {
        _storageSnapshots = new(db, "capsule_storage.snapshots", null, SaveType.CityDependent);
    }

    public void AcquireGameData(IPartialGameDataContainer container) => _gameData = ((StorageDataContainers)container).SyrupStorage;

    public void Init()
    {
        if (_locationView is null) return;
        _loadZones = [.. Enumerable.Range(0, _gameData.StoragesCount)
            .Select(id => new Bay(id, _gameData.MaxCapacity, _locationView.GetCapsuleStorageView(id)))];
        // Matched by ID, not by place. Null entries, loads of 0 or less and IDs without a bay are
        // passed over: with one bay, an entry with ID 3 finds nothing, and the bay keeps its
        // starting count.
        foreach (var saved in _storageSnapshots.Value?.Snapshots ?? [])
            if (saved is { CurrentLoad: > 0 } && _loadZones.ElementAtOrDefault(saved.ID) is { } zone) zone.ItemInStorage = saved.CurrentLoad;
    }

    public void Save()
    {
        // Without bays the earlier save is left as it is.
        if (_loadZones.Length == 0) return;
        _storageSnapshots.Save(new()
        {
            Snapshots = [.. _loadZones.Select(static zone => new CapsuleStorageSnapshot { ID = zone.Id, CurrentLoad = zone.ItemInStorage })],
        });
    }

    public void Reset() => _storageSnapshots.Reset();

    public void ResetEventData(ICityEvent startedEvent) => _storageSnapshots.SaveIn(startedEvent.Type, null);

    public IReadOnlyList<int> GetStorageToAddList() => _storagesList;

    public IReadOnlyList<int> GetStorageToTakeList() => _storagesList;

    public int GetStorageAvailableSpace(int id) => id < _loadZones.Length ? _loadZones[id].FreeSpace : 0;

    /// <summary>
    /// Does not look at the queue, so a loader may be sent for capsules that one before it takes
    /// away. Lift checks the count again for that reason.
    /// </summary>
    public int ItemsInStorage(int id) => id < _loadZones.Length ? _loadZones[id].ItemInStorage : 0;

    public void AddToStorage(int count, int id, TankToPitLoaderView? transportView, Action? unloadCallBack, Action? onEachUnload) =>
        _loadZones[id].View.Run(_turns.Take(Drop(count, _loadZones[id], transportView!, onEachUnload), unloadCallBack));

    public void TakeFromStorage(
        int count, int id, OvenLoaderView? loaderView, Action? loadCallBack,
        Action? onEach, bool instant = false, IReadOnlyList<FinishedProduct>? toTake = null)
    {
        var zone = _loadZones[id];
        // Done at once, not when the turn comes: a loader that has to wait is already placed at
        // the crane.
        loaderView!.SetPositionUnderFieldCrane(zone.View.Transport);
        zone.View.Run(_turns.Take(Lift(count, zone, loaderView, onEach), loadCallBack));
    }

    private static IEnumerator Drop(int count, Bay zone, TankToPitLoaderView loader, Action? onEach)
    {
        for (int i = 0; i < count; i++)
        {
            // The loader reports through a callback when the capsule has landed; until then the
            // coroutine waits frame by frame and the pit does not count it.
            bool hasFallen = false;
            loader.Unload(() => hasFallen = true);
            while (!hasFallen) yield return null;
            zone.ItemInStorage++;
            onEach?.Invoke();
        }
    }

    /// <summary>Ends early when another loader has taken the capsules meanwhile.</summary>
    private static IEnumerator Lift(int count, Bay zone, OvenLoaderView loader, Action? onEach)
    {
        yield return Wait.Seconds(ParkingTime);
        for (int i = 0; i < count && zone.ItemInStorage > 0; i++)
        {
            zone.View.RemoveCargoTo(loader);
            // LoadRate is the least time for a capsule; if the crane still carries it after that,
            // the loop waits on.
            yield return Wait.Seconds(zone.View.LoadRate);
            while (zone.View.IsCraneCarrying) yield return null;
            // The pit counts the capsule until the crane has finished, then gives it up in the
            // same step in which onEach hands it to the loader. A save during the lift so has it
            // in the pit, and neither twice nor lost.
            zone.ItemInStorage--;
            onEach?.Invoke();
        }
        // Reached after an early end too, and even when there was nothing to lift.
        zone.View.ResetCrane();
    }
}
