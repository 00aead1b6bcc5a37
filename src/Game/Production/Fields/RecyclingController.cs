namespace Velmora.Game;

/// <summary>Cooks berries to syrup.</summary>
[Pending]
public sealed class RecyclingController :
    IInit, ITick, IDatabaseUser, IGameDataConsumer, ISavable, IResetEventData, ISyrupTankStorages, ISyrupTanksController, IPurchaseManufacturer,
    ITutorialControlled, IRecyclingStatistics
{
    public Type ContainerType => typeof(RecyclingDataContainer);

    public IReadOnlyList<IProductManufacturer> SyrupTanks => [];

    public void Init() { }

    public void Tick() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void Save() { }

    public void Reset() { }

    public void ResetEventData(ICityEvent startedEvent) { }

    public IProductManufacturer? Manufacturer(int id) => null;
}
