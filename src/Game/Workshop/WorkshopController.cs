namespace Velmora.Game;

/// <summary>Builds the workshop, and then from blueprints.</summary>
[Pending]
public sealed class WorkshopController :
    IInit, IPause, IExit, ITick, IDatabaseUser, IGameDataConsumer, ISavable, IWorkshop, IWorkshopBlueprintExperience, IWorkshopWindow,
    IPauseBehavior
{
    public Type ContainerType => typeof(WorkshopGameDataContainer);

    public WorkshopStage State => WorkshopStage.Stage1Locked;

    public void Init() { }

    public void Pause(bool pauseStatus, GamePauseReason reason) { }

    public void OnExit() { }

    public void Tick() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public (string Icon, string LocKey) GetBlueprintInfo(string id) => (BlueprintLooks.Of(id).Model, BlueprintLooks.Of(id).LocKey);

    public event Action? OnOrderTakeReward { add { } remove { } }

    public event Action? OnBluePrintUpgrade { add { } remove { } }

    public event Action? OnBehaviourChange { add { } remove { } }

    public int Level => 0;

    public (string? Key, long Seconds) TimeUntilComplete => default;

    public bool IsWorkshopInConstructionBuildingEnded => false;

    public int GetCompletedOrders => 0;

    public string[]? AvailableBlueprints => null;

    public void WorkshopInConstructionStartBuild() { }

    public void AddPurchasedMaterials(ProductType type, int count) { }

    public void UnlockBlueprint(string blueprintID) { }

    public void AddBlueprintFragment(string blueprintID, string fragmentID) { }

    public void AddAllBlueprintFragments(string blueprintID) { }

    public string GetRandomBlueprintFragment(string blueprintID) => "";

    public float GetBlueprintFragmentRatio(string fragmentID) => 0;

    public void CenterCamera(Action? onCompleted = null) { }

    public int GetBlueprintExperience(string id) => 0;

    public bool BlueprintHasExperience(string id, int exp) => false;

    public bool BlueprintExperiencePurchase(string id, int exp) => false;

    public bool CanUpgradeBlueprint(string id) => false;

    public void ShowBlueprint(string id) { }

    public void Save() { }

    public void Reset() { }

    public void ProcessInput() { }

    public void OpenWindow() { }

    public bool CanCreateWarehouseToWorkshopOrder => false;

    public bool CollectedEqualsRequired => false;

    public bool TimeIsUp => false;

    public IWorkshopMaterials? Materials => null;

    public void CollectMaterials(ProductType type, int count) { }

    public int GetCollectedMaterialByType(ProductType type) => 0;

    public int GetStorageAvailableSpaceByType(ProductType type) => 0;

    public bool AnyOrderDone => false;

    public int GetStorageCapacityByType(ProductType type) => 0;
}
