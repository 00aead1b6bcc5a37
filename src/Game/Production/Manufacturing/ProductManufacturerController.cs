/*
 * Gives the controllers of the production stages one common set of answers about machines, prices
 * and finished products. It keeps no state, so its answers do not depend on the order of calls:
 * lookups give null, lists are empty, and amounts and prices are 0.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The machines of one stage, one for each production line.</summary>
public abstract class ProductManufacturerController : ControllerBase, IGameDataConsumer, IDatabaseUser, ISavable, IResetEventData
{
    public Type ContainerType => typeof(BuildingsDataContainer);

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void AcquireDatabase(IDataBase db) { }

    public void Save() { }

    public void Reset() { }

    public void ResetEventData(ICityEvent startedEvent) { }

    /// <summary>
    /// Null for every id, so callers must cope with a machine that is not there.
    /// </summary>
    public IProductManufacturer? Manufacturer(int id) => null;

    public ManufacturingType ManufacturingType => ManufacturingType.Oven;

    public ProductType ProductType => ProductType.ProductType1;

    /// <summary>
    /// Refuses every id, so the price of 0 below does not mean that a machine is free.
    /// </summary>
    public bool CanBePurchased(int id) => false;

    public double PurchasePrice(int id) => 0;

    public void PurchaseManufacturer(int id, bool isFromEquipmentWindow) { }

    public void UpgradeManufacturer(int id) { }

    public void UpgradeManufacturerOptimization(int id) { }

    public void CheatUpgrade(int id, int level) { }

    public void CenterCameraOnManufacturer(int id) { }

    public int TotalFinishedInStorage => 0;

    public float GetFinishedProductStorageLoad(int id) => 0;

    public IFinishedProductStorage? GetFinishedProductStorage(int id) => null;

    public Pose? GetProductViewToTake(int id) => null;

    public IReadOnlyList<int> GetStorageToTakeList() => [];

    public int ItemsInStorage(int id) => 0;

    /// <summary>
    /// Returns without invoking loadCallBack or onEach, so a caller must not wait for either of
    /// them.
    /// </summary>
    public void TakeFromStorage(
        int count, int id, ManufacturingLoaderView? loaderView, Action? loadCallBack, Action? onEach, bool instant = false, IReadOnlyList<FinishedProduct>? toTake = null)
    { }
}
