/*
 * Keeps the workshop of the current location and routes the game's calls to it. Game data and
 * database must arrive before Init, which reads the construction step and begins either the site
 * or the house; in a location without a workshop view it begins neither, and the queries answer
 * with defaults. Become installs a behaviour together with its presenter, and OnBuilt makes the
 * change from site to house during play. The blueprint holder and the build materials belong to
 * the controller, which hands them to the house.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Owns the workshop: first its building site, then the finished house. What the game asks of it goes to whichever is there.</summary>
public sealed class WorkshopController :
    IInit, IPause, IExit, ITick, IDatabaseUser, IGameDataConsumer, ISavable, IWorkshop, IWorkshopBlueprintExperience, IWorkshopWindow,
    IPauseBehavior
{
    internal const string BuildingID = "Workshop";

    /// <summary>The site opens with this building.</summary>
    private const string SecondOven = "Furnace2";

    /// <summary>Seconds that the camera takes to the workshop, and from where on it is there.</summary>
    private const float FlightSeconds = .25f, CloseEnough = .1f;

    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private IPrestige _prestige = null!;
    [Inject] private ITaskBehaviour _taskBehaviour = null!;
    [Inject] private ITutorialBehaviour _tutorialBehaviour = null!;
    [Inject] private ICamera _camera = null!;
    [Inject] private IGetBuilding _buildings = null!;
    [Inject] private IWorkshopLoader _workshopLoader = null!;
    [Inject] private IWorkshopManagers _managers = null!;
    [Inject] private IShopController _shop = null!;
    [Inject] private ICloudSave _cloudSave = null!;
    [Inject] private IWorldTaps _taps = null!;
    /// <summary>
    /// These four may be missing from a scene and then stay null, which is why they are used
    /// through null checks.
    /// </summary>
    [Inject] private LocationView? _locationView = null;
    [Inject] private CurrencyPanelView? _currencyPanel = null;
    [Inject] private ActivateWorkshopButton? _button = null;
    [Inject] private GoToParkButton? _parkButton = null;

    private readonly CameraFlight _flight = new();
    private WorkshopGameDataContainer _data = null!;
    private IDataBase _db = null!;
    private BuildMaterials _materials = null!;
    private ConstructionProgress _progress = null!;
    private DbValue<bool> _startMaterialsGranted = null!;
    private BlueprintsHolder? _holder;
    private WorkshopView? _view;
    private WorkshopPresenter? _presenter;

    public event Action? OnOrderTakeReward;

    public event Action? OnBluePrintUpgrade;

    public event Action? OnBehaviourChange;

    public Type ContainerType => typeof(WorkshopGameDataContainer);

    /// <summary>
    /// Without a behaviour the workshop counts as not existing, at level 0 and with no time left to
    /// wait for.
    /// </summary>
    public WorkshopStage State => CurrentWorkshopBehaviour?.Stage ?? WorkshopStage.NonExists;

    public int Level => CurrentWorkshopBehaviour?.Level ?? 0;

    public (string? Key, long Seconds) TimeUntilComplete => CurrentWorkshopBehaviour?.TimeUntilComplete ?? default;

    /// <summary>Null where the location has no workshop.</summary>
    internal WorkshopBehaviour? CurrentWorkshopBehaviour { get; private set; }

    /// <summary>
    /// Site and House are two views of the same behaviour, so at most one of them is not null. Many
    /// members below rest on that: a call meant for the other age falls through to null, 0 or
    /// false.
    /// </summary>
    internal WorkshopInConstruction? Site => CurrentWorkshopBehaviour as WorkshopInConstruction;

    internal CompletedWorkshop? House => CurrentWorkshopBehaviour as CompletedWorkshop;

    // ---------- life ----------

    public void AcquireGameData(IPartialGameDataContainer container)
    {
        _data = (WorkshopGameDataContainer)container;
        FragmentPart.SetBlueprints(_data.BlueprintUpgradeData);
    }

    public void AcquireDatabase(IDataBase db)
    {
        // The saved values need the database, so this must come before Init, which reads the step
        // and passes the database on.
        _db = db;
        _materials = new(db);
        _progress = new(db);
        _startMaterialsGranted = new(db, "completedWorkshopStartMaterialsGranted", false, SaveType.CityDependent);
    }

    public void Init()
    {
        _view = _locationView?.GetWorkshopView();
        // Leaving here keeps holder, behaviour and presenter null, and no tap, building or cheat
        // is registered.
        if (_view is null) return;
        _taps.Listen(TapLayer.Workshop, _ => ProcessInput());
        _holder = new(_data, _db, _prestige.CurrentTier);
        // Asked for at each Init, but it changes and saves something only while the first
        // blueprint is unopened. The holder must exist by now, and the house created further down
        // receives it with the blueprint open.
        UnlockBlueprint(Blueprint.First);
        OnOrderTakeReward += _cloudSave.SaveOnCloud;
        OnBluePrintUpgrade += _cloudSave.SaveOnCloud;
        EntryPoint.DirectInject(new WorkshopCheats(this, _progress, _materials)).Register();

        if (_progress.Step.Value < ConstructionProgress.Built) BeginSite();
        else BeginHouse();
        _buildings.AddBuilding(new EmptyBuilding(BuildingID, false, _view.CameraPosition, _ => OpenWindow()));
        _buildings.SetOnBuildingAdded(OnBuildingAdded);
        // The shop counts in minutes and the behaviour in seconds: 30 becomes 1800. The behaviour
        // cannot be null here, because one of the two Begin methods has just set it.
        _shop.SetOnTimeSkipPurchase(minutes => CurrentWorkshopBehaviour!.OnTimeSkipPurchase(minutes * 60));
        _button?.SetButtonCallback(() => _presenter!.OnHudButton());
        _parkButton?.SetInteractable(AnyOrderDone);
        // Comes after the site or house has begun, since the tooltip depends on House.
        ExplainParkButton();
        _analytics.OnWorkshopStageBuilt(Level, false);
        ShowBuildMaterials();
    }

    public void Tick()
    {
        // The behaviour goes first, so that the presenter works with the state of this tick and
        // not of the last.
        CurrentWorkshopBehaviour?.Tick();
        _presenter?.Tick();
    }

    public void Pause(bool pauseStatus, GamePauseReason reason)
    {
        // The pause for a rewarded advert is kept from the behaviour, which would otherwise be
        // told that the player is away.
        if (reason != GamePauseReason.Rewarded) CurrentWorkshopBehaviour?.Pause(pauseStatus);
    }

    public void OnExit() => House?.Pause(isAway: true);

    /// <summary>Every value is saved when it changes.</summary>
    public void Save() { }

    public void Reset() => CurrentWorkshopBehaviour?.Reset();

    // ---------- the building site ----------

    public bool CollectedEqualsRequired => Site is { CollectedEqualsRequired: true };

    public bool TimeIsUp => Site is { TimeIsUp: true };

    public bool IsWorkshopInConstructionBuildingEnded => State == WorkshopStage.Stage2Building && TimeIsUp;

    /// <summary>
    /// Runs the site's step for a finished build, whatever the name suggests. On a finished house
    /// it does nothing.
    /// </summary>
    public void WorkshopInConstructionStartBuild() => Site?.ProcessBuildFinished();

    // ---------- materials ----------

    public bool CanCreateWarehouseToWorkshopOrder => CurrentWorkshopBehaviour is { CanCreateWarehouseToWorkshopOrder: true };

    public IWorkshopMaterials? Materials => House;

    public void CollectMaterials(ProductType type, int count) => CurrentWorkshopBehaviour?.CollectMaterials(type, count);

    public void AddPurchasedMaterials(ProductType type, int count)
    {
        // The house takes purchases through its store; before that they go straight to the shared
        // materials, where a type without an entry is ignored. The panel is refreshed by hand
        // because only the store's Changed event is wired to it.
        if (House is { } house) house.Store.AddPurchasedMaterials(type, count);
        else _materials[type]?.AddPurchased(count);
        ShowBuildMaterials();
    }

    public int GetCollectedMaterialByType(ProductType type) => (CurrentWorkshopBehaviour?.Stock ?? default)[type];

    public int GetStorageCapacityByType(ProductType type) => (CurrentWorkshopBehaviour?.Capacity ?? default)[type];

    /// <summary>
    /// Room for 100 with 30 in it gives 70. The result is not held at zero, so 120 in the same room
    /// would give -20.
    /// </summary>
    public int GetStorageAvailableSpaceByType(ProductType type) => GetStorageCapacityByType(type) - GetCollectedMaterialByType(type);

    // ---------- orders and blueprints ----------

    public bool AnyOrderDone => House is { History.AnyOrderDone.Value: true };

    public int GetCompletedOrders => House?.History.CompletedOrders.Value ?? 0;

    /// <summary>
    /// Null means that there is no house yet, which differs from an empty array.
    /// </summary>
    public string[]? AvailableBlueprints =>
        House?.Blueprints.All.Where(static blueprint => blueprint.Snapshot.State != BlueprintState.Locked)
            .Select(static blueprint => blueprint.ID).ToArray();

    public (string Icon, string LocKey) GetBlueprintInfo(string id) => (BlueprintLooks.Of(id).Model, BlueprintLooks.Of(id).LocKey);

    /// <summary>
    /// Reads the holder and not the shelf, so it answers during construction too. An unknown ID
    /// gives the default pair.
    /// </summary>
    public (BlueprintState State, Phrase Condition) GetBlueprintCondition(string id) =>
        _holder?.Find(id) is { } snapshot ? (snapshot.State, snapshot.Condition) : default;

    public bool CanUpgradeBlueprint(string id) => House?.Blueprints is { } shelf && shelf.Find(id) is { } blueprint && shelf.CanUpgrade(blueprint);

    public void UnlockBlueprint(string blueprintID)
    {
        // The pattern fails for an unknown ID as well as for a blueprint that is already opened.
        // Repeated calls therefore cause no further saves.
        if (_holder?.Find(blueprintID) is not { Opened: false } snapshot) return;
        snapshot.Opened = true;
        _holder.Save();
        _cloudSave.SaveOnCloud();
    }

    /// <summary>
    /// The fragment methods log an error when there is no house, through ShelfOrError. The
    /// experience methods further down answer 0 or false without a word.
    /// </summary>
    public void AddBlueprintFragment(string blueprintID, string fragmentID) => ShelfOrError()?.AddBlueprintFragment(blueprintID, fragmentID);

    public void AddAllBlueprintFragments(string blueprintID) => ShelfOrError()?.AddAllBlueprintFragments(blueprintID);

    public string GetRandomBlueprintFragment(string blueprintID) => ShelfOrError()?.GetRandomBlueprintFragment(blueprintID) ?? "";

    public float GetBlueprintFragmentRatio(string fragmentID) => ShelfOrError()?.GetFragmentRatio(fragmentID) ?? 0;

    public int GetBlueprintExperience(string id) => House?.Blueprints.GetBlueprintExperience(id) ?? 0;

    public bool BlueprintHasExperience(string id, int exp) => House?.Blueprints.BlueprintHasExperience(id, exp) ?? false;

    public bool BlueprintExperiencePurchase(string id, int exp) => House?.Blueprints.BlueprintExperiencePurchase(id, exp) ?? false;

    // ---------- the ways to it ----------

    public void OpenWindow()
    {
        CenterCamera();
        _presenter?.OpenWindow();
    }

    public void ProcessInput() => _presenter?.OnTap();

    /// <summary>
    /// The cast yields null for the site's presenter, so during construction the request is
    /// dropped.
    /// </summary>
    public void ShowBlueprint(string id) => (_presenter as CompletedWorkshopPresenter)?.ShowBlueprint(id);

    public void CenterCamera()
    {
        // A flight that is under way is left to finish, so repeated calls do not start a second
        // one against it.
        if (_flight.IsUnderWay || _view is null) return;
        bool isThere = Vector3.Distance(_camera.GetMovingObjectPosition(), _view.CameraPosition) <= CloseEnough;
        // If the camera is within 0.1 of its goal the flight takes 0 seconds, otherwise 0.25. It
        // runs on the view, hence the null check above.
        _view.Run(_flight.To(_camera, _view.CameraPosition, isThere ? 0 : FlightSeconds, Ease.InOut));
    }

    public void NotifyManufacturerBuilt() => Site?.NotifyManufacturerBuilt();

    // ---------- steps ----------

    private void BeginSite()
    {
        var site = EntryPoint.DirectInject(new WorkshopInConstruction(_db, _data, _progress, OnBuilt));
        // Catches up on an oven that was built before this site object existed and for which
        // OnBuildingAdded may not fire again. It comes before Become, so the presenter begins with
        // the updated site.
        if (site.MayCollect && _buildings.GetBuilding(SecondOven).IsBuilt) site.NotifyManufacturerBuilt();
        Become(site, new ConstructionPresenter(site, _view!, _data));
    }

    private void BeginHouse()
    {
        // The house can stand although the tutorial never reached this step, so the step is
        // completed by force before the house begins.
        if (!_tutorialBehaviour.IsTutorialStepCompleted(TutorialStep.WorkshopConstructionEndStep))
            _tutorialBehaviour.ForceCompleteStep(TutorialStep.WorkshopConstructionEndStep, true);
        // Granted before the house is created, so that the materials it receives already include
        // the gift.
        GrantStartMaterials();
        var house = EntryPoint.DirectInject(new CompletedWorkshop(_db, _data, _holder!, _materials));
        house.Store.Changed += ShowBuildMaterials;
        house.OrderPaid += () => OnOrderTakeReward?.Invoke();
        house.Blueprints.Upgraded += _ => OnBluePrintUpgrade?.Invoke();
        foreach (var manager in _managers.GetAllWorkshopManagers) manager.Unlock();
        EntryPoint.DirectInject(new BlueprintCheats(house)).Register();
        Become(house, new CompletedWorkshopPresenter(house, _view!, _data));
    }

    private void Become(WorkshopBehaviour behaviour, WorkshopPresenter presenter)
    {
        // The old presenter ends while its own behaviour is still the current one. The event comes
        // last, so listeners find the new behaviour in place and its presenter begun.
        _presenter?.End();
        CurrentWorkshopBehaviour = behaviour;
        _presenter = EntryPoint.DirectInject(presenter);
        _presenter.Begin();
        OnBehaviourChange?.Invoke();
    }

    private void OnBuildingAdded(IBuilding building)
    {
        // Goes on only if the second oven is finished and the site is still locked but may
        // collect. A later call, or one for another building, changes nothing. Unlike the check in
        // BeginSite, this also adds a transport and starts its shift.
        if (building is not { StringID: SecondOven, IsBuilt: true } || Site is not { Stage: WorkshopStage.Stage1Locked, MayCollect: true } site)
            return;
        site.NotifyManufacturerBuilt();
        _workshopLoader.AddTransport(0);
        _workshopLoader.StartShift();
    }

    private void OnBuilt()
    {
        // Must be read before BeginHouse, after which Site is null. It is the site's whole
        // capacity, so a capacity of 40 for the first material credits 40 to the new house.
        var leftOver = Site!.Capacity;
        BeginHouse();
        CenterCamera();
        _view!.RaiseHouse();
        // The house is current by now, so both amounts go to its store and not straight to the
        // shared materials.
        AddPurchasedMaterials(ProductType.BuildMaterial1, leftOver.Material1);
        AddPurchasedMaterials(ProductType.BuildMaterial2, leftOver.Material2);
        _analytics.OnWorkshopStageBuilt(Level, true);
        _taskBehaviour.ProcessActiveTaskChange(TaskType.Build, Progression.Building, BuildingID, Level);
        // Managers at level 0 are left out of the report, although BeginHouse has unlocked them
        // too.
        foreach (var manager in _managers.GetAllWorkshopManagers)
            if (manager.Level > 0) _analytics.OnManagerAction(manager.ID, manager.AnalyticsId, manager.Level);
        // Saving waits until the materials have been credited, so the saved state holds the house
        // together with them.
        _cloudSave.SaveOnCloud();
        AutoSaver.SaveSoon();
        _shop.ShowWorkshopLootbox();
    }

    private void GrantStartMaterials()
    {
        var start = _data.Default.CapacityData;
        // Both amounts must be at least 1: with 10 and 0 nothing is given, and the flag stays
        // unset, so a later start can still grant them.
        if (_startMaterialsGranted.Value || start.BaseBM1Amount < 1 || start.BaseBM2Amount < 1) return;
        // The flag is saved before the materials are added, so an interruption in between cannot
        // lead to a second gift.
        _startMaterialsGranted.Save(true);
        _materials.First.AddPurchased(start.BaseBM1Amount);
        _materials.Second.AddPurchased(start.BaseBM2Amount);
        _analytics.OnBuildingMaterial(true, "workshop", "reward", "reward", start.BaseBM1Amount, start.BaseBM2Amount);
    }

    private void ExplainParkButton()
    {
        int tier = _data.Default.Stage2Construction.BuildPrestigeRequirement;
        // Once the house stands or the tier is reached, the plain tooltip is enough. Otherwise it
        // names the missing tier, so a requirement of 3 uses the key "prestige.name.3.prestige".
        if (House is not null || _prestige.CurrentTier >= tier) _parkButton?.SetTooltipText("tooltip.button.park", "");
        else _parkButton?.SetTooltipText("finish.stage.workshop", $"prestige.name.{tier}.prestige");
    }

    private void ShowBuildMaterials()
    {
        // Reads the materials that the house shares, which is why BeginHouse can use this method
        // as the handler of the store's changes.
        _currencyPanel?.SetBuildMat1Value($"{_materials.First.Stock}");
        _currencyPanel?.SetBuildMat2Value($"{_materials.Second.Stock}");
    }

    private BlueprintShelf? ShelfOrError()
    {
        // Logs and still returns null, so callers need their own fallback, such as "" for a
        // fragment or 0 for a ratio.
        if (House is null) Journal.Error("Workshop is not built");
        return House?.Blueprints;
    }
}
