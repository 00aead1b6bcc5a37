/*
 * Answers the interfaces of syrup production with neutral values and keeps no state. Lists are
 * empty, counts and prices are 0, lookups give null, and the methods that return nothing have no
 * effect, so callers can go through their usual calls without a tank existing.
 */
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

    /// <summary>
    /// Null for every id, in line with the empty SyrupTanks; callers have to check for it.
    /// </summary>
    public IProductManufacturer? Manufacturer(int id) => null;

    public ManufacturingType ManufacturingType => ManufacturingType.Recycling;

    public ProductType ProductType => ProductType.Capsule;

    public bool CanBePurchased(int id) => false;

    /// <summary>
    /// The 0 does not mean free: CanBePurchased refuses every id.
    /// </summary>
    public double PurchasePrice(int id) => 0;

    public void PurchaseManufacturer(int id, bool isFromEquipmentWindow) { }

    public void UpgradeManufacturer(int id) { }

    public void UpgradeManufacturerOptimization(int id) { }

    public void CheatUpgrade(int id, int level) { }

    public void CenterCameraOnManufacturer(int id) { }

    public IReadOnlyList<int> GetStorageToAddList() => [];

    public int GetStorageAvailableSpace(int id) => 0;

    /// <summary>
    /// Neither callback is invoked, so nothing that waits for the unloading to end will go on from
    /// here.
    /// </summary>
    public void AddToStorage(int count, int id, TankStorageLoaderView? transportView, Action? unloadCallBack, Action? onEachUnload) { }

    public IReadOnlyList<int> GetStorageToTakeList() => [];

    public int ItemsInStorage(int id) => 0;

    /// <summary>
    /// As with AddToStorage, the callbacks are not called, and toTake is left unfilled.
    /// </summary>
    public void TakeFromStorage(
        int count, int id, TankToPitLoaderView? loaderView, Action? loadCallBack, Action? onEach, bool instant = false, IReadOnlyList<FinishedProduct>? toTake = null)
    { }
}
