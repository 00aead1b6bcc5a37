namespace Velmora.Game;

/// <summary>Makes a store larger. What the three numbers mean depends on the store; those of the next level are 0 at the last one.</summary>
public interface IStorageManager : ISingleModifierManager
{
    /// <summary>Warehouse: the places that this level added. Workshop: more room for goods.</summary>
    int StorageModifier1 => CurrentRow?.StorageModifier1 ?? 0;

    /// <summary>Warehouse: the most panels sold at once, of others four times as many. Workshop: more room for the first material.</summary>
    int StorageModifier2 => CurrentRow?.StorageModifier2 ?? 0;

    /// <summary>Warehouse: seconds between two sales. Workshop: more room for the second material.</summary>
    int StorageModifier3 => CurrentRow?.StorageModifier3 ?? 0;

    int NextLevelStorageModifier1 => NextRow?.StorageModifier1 ?? 0;
    int NextLevelStorageModifier2 => NextRow?.StorageModifier2 ?? 0;
    int NextLevelStorageModifier3 => NextRow?.StorageModifier3 ?? 0;

    /// <summary>Null until hired.</summary>
    protected StorageManagerLevelData? CurrentRow { get; }

    /// <summary>Null at the last level.</summary>
    protected StorageManagerLevelData? NextRow { get; }

    /// <summary>What one of the store's three stacks holds.</summary>
    int GetStorageCapacity(int id);
}

/// <summary>Runs the warehouse, and sells from it without the player; the main effect multiplies those sales.</summary>
public interface IWarehouseStorageManager : IStorageManager, IAutomatingManager;

/// <summary>Runs the workshop's store.</summary>
public interface IWorkshopStorageManager : IStorageManager;

public sealed class WarehouseStorageManager(StorageManagerData data, ManagerSetup setup)
    : AutomatingManager<StorageManagerLevelData>(data, setup, setup.TierData!.Level1Tier), IWarehouseStorageManager
{
    private const int TemperedStack = 2, TemperedPlaces = 5, OtherPlaces = 10;

    public override ManagerCardRarity CardRarity => ManagerCardRarity.Rare;
    public double Modifier => Current?.IncomeModifier ?? 1;
    public double NextLevelModifier => Next?.IncomeModifier ?? 0;

    StorageManagerLevelData? IStorageManager.CurrentRow => Current;
    StorageManagerLevelData? IStorageManager.NextRow => Next;

    /// <summary>Orders that the player has completed by hand.</summary>
    protected override int UnlockThreshold => 5;

    public int GetStorageCapacity(int id) => (id == TemperedStack ? TemperedPlaces : OtherPlaces) + data.PlacesAdded(id, Level);

    public override void Upgrade(bool force)
    {
        base.Upgrade(force);
        AnnounceAutomation();
    }
}

public sealed class WorkshopStorageManager(StorageManagerData data, ManagerSetup setup, Func<ProductType, int> capacityOf)
    : ManagerBase<StorageManagerLevelData>(data, setup), IWorkshopStorageManager
{
    public override ManagerCardRarity CardRarity => ManagerCardRarity.Rare;
    public override int HardCurrencyCardCost => WorkshopCardCost;
    public double Modifier => Current?.IncomeModifier ?? 1;
    public double NextLevelModifier => Next?.IncomeModifier ?? 0;

    StorageManagerLevelData? IStorageManager.CurrentRow => Current;
    StorageManagerLevelData? IStorageManager.NextRow => Next;

    public int GetStorageCapacity(int id) => id switch
    {
        0 => capacityOf(ProductType.UnifiedProduct),
        1 => capacityOf(ProductType.BuildMaterial1),
        2 => capacityOf(ProductType.BuildMaterial2),
        _ => -1,
    };
}
