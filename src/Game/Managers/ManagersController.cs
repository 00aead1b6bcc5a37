namespace Velmora.Game;

/// <summary>Keeps the managers, and tells what each of them adds.</summary>
[Pending]
public sealed class ManagersController :
    IInit, IFixedTick, IDatabaseUser, IGameDataConsumer, ISavable, IResetEventData, IManufacturerManagers, IWorkshopManagers,
    ITransportationManagers, IStorageManagers, ISalesManagers, IParkManagers, ICardInventory, IManagersStatistics, IVipManagers,
    IManagerWindowTabActivator, IManagerController, IGetManager, IManagersSaveOnUnlocked, ITutorialControlled
{
    /// <summary>The managers that members of the club can have, by their ids.</summary>
    public static IReadOnlyDictionary<string, VipManagerType> VipManagerTypes { get; } = new Dictionary<string, VipManagerType>
    {
        ["hard.manager"] = VipManagerType.Hard, ["medal.prestige.manager"] = VipManagerType.PrestigeMedals,
        ["offline.manager"] = VipManagerType.Offline, ["material.order.manager"] = VipManagerType.MaterialOrder,
        ["income.order.manager"] = VipManagerType.IncomeOrder, ["income.positions.manager"] = VipManagerType.IncomePositions,
        ["fields.manager"] = VipManagerType.Fields,
    };

    public Type ContainerType => typeof(ManagersDataContainer);

    public IStorageManager GetWarehouseManager { get; } = new VacantWarehouse();

    public void Init() { }

    public void FixedTick() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void Save() { }

    public void Reset() { }

    public void ResetEventData(ICityEvent startedEvent) { }

    public float GetVipMangerEffect1ByType(VipManagerType type) => 1;

    public void TryClaimVipManagerReward(VipManagerType type) { }

    public event Action? OnUpgrade { add { } remove { } }

    public event Action? OnAnyVipManagerStateChange { add { } remove { } }

    public ITransportationManager? GetBerryTruckManager => null;

    public ITransportationManager? GetWarehouseLoaderManager => null;

    public ITransportationManager? GetWorkshopLoaderManager => null;

    public IManufacturerManager? GetManufacturerManager(string buildingId) => null;

    public double GetManufacturerManagerModifier(string buildingId) => 1;

    public bool CanUpgradeToOptimization1(string buildingId) => false;

    public bool CanUpgradeToOptimization2(string buildingId) => false;

    public int ManagerRequiredForOptimization(string buildingId, int optimizationMacroLevel) => 0;

    public void OnManufacturerPurchase(string buildingId) { }

    public IVipManager? GetVipManagerByType(VipManagerType type) => null;

    public float GetVipMangerEffect2ByType(VipManagerType type) => 1;

    public int GetWarehouseManagerStorageCapacityMod(int id) => 0;

    public void SaveOnUnlocked() { }

    public IReadOnlyList<ISalesManager> GetActiveSalesManagers => [];

    public ISalesManager? GetActiveSalesManager(SaleManagerType type) => null;

    public void OpenCommonTab() { }
}
