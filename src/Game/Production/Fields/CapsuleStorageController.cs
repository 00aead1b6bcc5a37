namespace Velmora.Game;

/// <summary>Stores capsules of syrup until the ovens have room.</summary>
[Pending]
public sealed class CapsuleStorageController : IInit, IDatabaseUser, IGameDataConsumer, ISavable, IResetEventData, IPitStorage, IReserveStorage
{
    public Type ContainerType => typeof(StorageDataContainers);

    public void Init() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void Save() { }

    public void Reset() { }

    public void ResetEventData(ICityEvent startedEvent) { }
}
