/*
 * Answers as a store that has no zones, no room and no capsules, whatever it is asked. The lists
 * of places to fill or empty are empty, so a caller that goes by them finds nowhere to go.
 */
namespace Velmora.Game;

/// <summary>Stores capsules of syrup until the ovens have room.</summary>
[Pending]
public sealed class CapsuleStorageController : IInit, IDatabaseUser, IGameDataConsumer, ISavable, IResetEventData, IPitStorage
{
    public Type ContainerType => typeof(StorageDataContainers);

    public void Init() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void Save() { }

    public void Reset() { }

    public void ResetEventData(ICityEvent startedEvent) { }

    public IReadOnlyList<int> GetStorageToAddList() => [];

    public int GetStorageAvailableSpace(int id) => 0;

    /// <summary>
    /// Keeps no count and calls neither callback, so ItemsInStorage remains 0 afterwards.
    /// </summary>
    public void AddToStorage(int count, int id, TankToPitLoaderView? transportView, Action? unloadCallBack, Action? onEachUnload) { }

    public IReadOnlyList<int> GetStorageToTakeList() => [];

    public int ItemsInStorage(int id) => 0;

    public void TakeFromStorage(
        int count, int id, OvenLoaderView? loaderView, Action? loadCallBack, Action? onEach, bool instant = false, IReadOnlyList<FinishedProduct>? toTake = null)
    { }
}
