/*
 * Meets its interfaces with empty methods: calls to start, load, save or reset it change nothing,
 * and only ContainerType gives an answer, the type StorageDataContainers.
 */
namespace Velmora.Game;

/// <summary>Stores boxes of berries until the tanks have room.</summary>
[Pending]
public sealed class BoxesDepotController : IInit, IDatabaseUser, IGameDataConsumer, ISavable, IResetEventData, IBoxesDepotStorages, IReserveStorage
{
    public Type ContainerType => typeof(StorageDataContainers);

    public void Init() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void Save() { }

    public void Reset() { }

    public void ResetEventData(ICityEvent startedEvent) { }
}
