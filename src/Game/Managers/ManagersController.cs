namespace Velmora.Game;

/// <summary>Keeps the managers, and tells what each of them adds.</summary>
[Pending]
public sealed class ManagersController :
    IInit, IFixedTick, IDatabaseUser, IGameDataConsumer, ISavable, IResetEventData, IManufacturerManagers, IWorkshopManagers,
    ITransportationManagers, IStorageManagers, ISalesManagers, IParkManagers, ICardInventory, IManagersStatistics, IVipManagers,
    IManagerWindowTabActivator, IManagerController, IGetManager, IManagersSaveOnUnlocked, ITutorialControlled
{
    public Type ContainerType => typeof(ManagersDataContainer);

    public void Init() { }

    public void FixedTick() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void Save() { }

    public void Reset() { }

    public void ResetEventData(ICityEvent startedEvent) { }

    public float GetVipMangerEffect1ByType(VipManagerType type) => 1;

    public void TryClaimVipManagerReward(VipManagerType type) { }
}
