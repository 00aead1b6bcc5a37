/*
 * Holds together the managers of the current city and answers the rest of the game's questions
 * about them. Data and database arrive first; Init then builds the roster and hands it to the
 * helpers for upgrades, legendary rewards and windows. Lookups go to the roster, and a paid
 * upgrade comes back through OnUpgraded, which reports it, updates tasks and saves. The state
 * lives in the manager objects, and Save writes it to the snapshot. Paid upgrades and claimed
 * rewards save at once, while collected cards wait for the next save.
 */
namespace Velmora.Game;

/// <summary>Owns the managers of the city: makes and saves their cards, and tells what they add.</summary>
public sealed class ManagersController :
    IInit, IFixedTick, IDatabaseUser, IGameDataConsumer, ISavable, IResetEventData, IManufacturerManagers, IWorkshopManagers,
    ITransportationManagers, IStorageManagers, ISalesManagers, IParkManagers, ICardInventory, IManagersStatistics, IVipManagers,
    IManagerWindowTabActivator, IManagerController, IGetManager, IManagersSaveOnUnlocked, ITutorialControlled
{
    [Inject] private ITutorialBehaviour _tutorialBehaviour = null!;
    [Inject] private ITaskBehaviour _taskBehaviour = null!;
    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private IPrestige _prestige = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private ICloudSave _cloudSave = null!;
    [Inject] private IPlayerOfficeInventory _playerOffice = null!;
    [Inject] private IGetTransportByType _getTransportByType = null!;
    [Inject] private IWorldTaps _taps = null!;
    /// <summary>
    /// May be null; then no figures are shown and no reward effects are looked for, while the
    /// managers work as usual.
    /// </summary>
    [Inject] private LocationView? _locationView = null;

    private ManagersDataContainer _gameData = null!;
    private DbValue<ManagersSnapshot?> _snapshot = null!;

    /// <summary>Where older saves kept the cooldown of the manager who gives crystals.</summary>
    private DbValue<GameTimestamp?> _hardManagerCooldownEnd = null!;

    private ManagerRoster _roster = null!;
    private ManagerUpgrades _upgrades = null!;
    private VipRewards _vipRewards = null!;
    private ManagerWindows _windows = null!;
    private bool _isInTutorial;

    /// <summary>
    /// Raised only after a paid upgrade; the debug menu raises levels on the manager itself and
    /// passes this by.
    /// </summary>
    public event Action? OnUpgrade;

    public Type ContainerType => typeof(ManagersDataContainer);

    // ---------- life ----------

    public void AcquireGameData(IPartialGameDataContainer container) => _gameData = (ManagersDataContainer)container;

    public void AcquireDatabase(IDataBase db)
    {
        _snapshot = new(db, "managers.snapshot", null, SaveType.CityDependent);
        _hardManagerCooldownEnd = new(db, "managers.hardManagerCooldownEnd", null, SaveType.CityDependent);
    }

    /// <summary>
    /// The order matters: the roster comes first because the helpers take it, and the upgrades come
    /// before the windows that use them. The saved snapshot is read here to fill the roster, so the
    /// database and the game data must already be there.
    /// </summary>
    public void Init()
    {
        _roster = new ManagerRoster(_gameData, new(
            _cityEvents.CurrentCityEvent, _prestige.CurrentTier, _snapshot.Value, _getTransportByType, _workshop.GetStorageCapacityByType,
            _tutorialBehaviour.IsTutorialStepCompleted(TutorialStep.ParkManagers), SaveOnUnlocked));
        _upgrades = EntryPoint.DirectInject(new ManagerUpgrades(_gameData, OnUpgraded));
        _vipRewards = EntryPoint.DirectInject(new VipRewards(_roster));
        _windows = EntryPoint.DirectInject(new ManagerWindows(_roster, _upgrades));
        TakeOverOldCooldown();
        _windows.Init();
        foreach (var manager in _roster.All) Welcome(manager);
        if (_locationView is not null) _vipRewards.FindEffects(_locationView);
        foreach (var (layer, giver) in VipRewards.Givers) _taps.Listen(layer, _ => TryClaimVipManagerReward(giver));
        _cheats.RegisterTab(new ManagerCheats(_roster, this, _cheats).Tab);
    }

    public void FixedTick()
    {
        if (!_tutorialBehaviour.IsTutorialStepCompleted(TutorialStep.Managers)) return;
        _windows.RefreshStickers();
        _vipRewards.ShowWhatIsDue();
    }

    public void Save() => _snapshot.Save(_roster.GetSnapshot());

    /// <summary>
    /// Writes the snapshot before asking for the cloud save, so that the cloud is not asked to keep
    /// the old state. It needs the roster, so it cannot run before Init has set it.
    /// </summary>
    public void SaveOnUnlocked()
    {
        Save();
        _cloudSave.SaveOnCloud();
    }

    /// <summary>
    /// Counts one step for a locked manager and saves only when that step unlocks him; until then
    /// the count waits in memory for the next Save.
    /// </summary>
    public void CountTowardsUnlock(IManager? manager)
    {
        if (manager is null || manager.IsUnlocked) return;
        manager.IncrementUnlockCondition();
        if (!manager.IsUnlocked) return;
        SaveOnUnlocked();
        ReportIfHired(manager);
    }

    /// <summary>Managers stay when the factory is given up for a new tier.</summary>
    public void Reset() { }

    /// <summary>
    /// Clears the saves of the event that starts, which need not be the city now loaded; the
    /// managers in memory are left as they are.
    /// </summary>
    public void ResetEventData(ICityEvent startedEvent)
    {
        _snapshot.SaveIn(startedEvent.Type, null);
        _hardManagerCooldownEnd.SaveIn(startedEvent.Type, null);
    }

    public void EnableTutorial(TutorialStep stepName) => _isInTutorial = true;

    public void DisableTutorial(TutorialStep stepName) => _isInTutorial = false;

    // ---------- any manager ----------

    /// <summary>Those of this city.</summary>
    public IReadOnlyList<IManager> All => _roster.All;

    public IManager? GetManagerByID(string managerId) => _roster.Find(managerId);

    /// <summary>
    /// Counts managers at this level or above: with levels 0, 2 and 5, asking for 2 gives 2.
    /// </summary>
    public int ManagersOfLevel(int level) => _roster.All.Count(manager => manager.Level >= level);

    public void OpenManagerWindow(string managerId) => _windows.OpenManagerWindow(managerId);

    public void HandleUpgradeManager(string managerId)
    {
        if (_roster.Find(managerId) is { } manager) _upgrades.Upgrade(manager);
    }

    public bool CanDropManagerCards(string managerId) => _roster.Find(managerId) is { IsUnlocked: true, IsMaxLevel: false };

    /// <summary>
    /// Unlike the rule for other managers' cards, a locked park manager may get cards too.
    /// </summary>
    public bool CanDropParkManagerCards(string managerId) => _roster.Find(managerId) is { IsMaxLevel: false };

    public void CollectCards(string managerId, int cardCount)
    {
        if (cardCount <= 0 || _roster.Find(managerId) is not { } manager) return;
        // Cards can themselves unlock a manager, so the state before is kept to tell whether this
        // call did it.
        bool wasLocked = !manager.IsUnlocked;
        manager.CollectCards(cardCount);
        _taskBehaviour.ProcessActiveTaskChange(TaskType.Collect, Progression.CardManagers, "CardManagers", cardCount);
        if (wasLocked && manager.IsUnlocked) ReportIfHired(manager);
    }

    public void OpenManagersWindow(ManagersTab tab, GameLocation location) => _windows.OpenManagersWindow(tab, location);

    public void SetActiveTabBlocks(ManagersTab tab, bool state) => _windows.SetActiveTabBlocks(tab, state);

    // ---------- machines ----------

    public IManufacturerManager[] GetActiveManufacturerManagers => Active<IManufacturerManager>();
    public string[] GetUnlockedManufacturerManagerStrArr => IdsOf(GetActiveManufacturerManagers);
    public string[] GetAllManufacturerManagers => IdsOf(_roster.All.OfType<IManufacturerManager>());

    public IManufacturerManager? GetManufacturerManager(string buildingId) => _roster.OfEntity(buildingId) as IManufacturerManager;

    public double GetManufacturerManagerModifier(string buildingId) => GetManufacturerManager(buildingId)?.Modifier ?? 1;

    public bool CanUpgradeToOptimization1(string buildingId) => GetManufacturerManager(buildingId) is { CanUpgradeToOptimization1: true };

    public bool CanUpgradeToOptimization2(string buildingId) => GetManufacturerManager(buildingId) is { CanUpgradeToOptimization2: true };

    /// <summary>
    /// Throws when the building has no manager, so ask only for buildings that have one.
    /// </summary>
    public int ManagerRequiredForOptimization(string buildingId, int optimizationMacroLevel) =>
        Required<ManufacturerManager>(_roster.OfEntity(buildingId), buildingId).LevelRequiredFor(optimizationMacroLevel);

    public void OnManufacturerPurchase(string buildingId)
    {
        if (GetManufacturerManager(buildingId) is not { } manager) return;
        // Unlock is called even for an unlocked manager, but only the purchase that finds him
        // locked goes on to save and report.
        bool wasLocked = !manager.IsUnlocked;
        manager.Unlock();
        if (!wasLocked) return;
        SaveOnUnlocked();
        ReportIfHired(manager);
    }

    public void OpenTutorialManagerWindow() => OpenInLesson(ManagerIds.Tutorial);

    public void UpgradeTutorialManager()
    {
        // Only the step from level 0 is made here, so once he has level 1 further calls do
        // nothing.
        if (_isInTutorial && _roster.Find(ManagerIds.Tutorial) is { Level: 0 } manager) _upgrades.Upgrade(manager);
    }

    // ---------- workshop, vehicles, stores and sales ----------

    public IManager[] GetAllWorkshopManagers => [.. _roster.All.Where(static manager => ManagerIds.IsOfWorkshop(manager.ID))];
    public IWorkshopStorageManager GetStorageManager =>
        Required<IWorkshopStorageManager>(_roster.Find(ManagerIds.WorkshopStorage), "the workshop's store");
    /// <summary>
    /// OfEntity adds ".Manager" and, in an event city, the city's name: "Transportation.Boxes"
    /// becomes "Transportation.Boxes.Manager". The workshop's loader is found by his full id
    /// instead.
    /// </summary>
    public ITransportationManager? GetBerryTruckManager => _roster.OfEntity("Transportation.Boxes") as ITransportationManager;
    public ITransportationManager? GetWarehouseLoaderManager => _roster.OfEntity("Order.Loader") as ITransportationManager;
    public ITransportationManager? GetWorkshopLoaderManager => _roster.Find(ManagerIds.WorkshopLoader) as ITransportationManager;
    /// <summary>
    /// Workshop managers are left out by Active, so the workshop's loader is not among these even
    /// when unlocked.
    /// </summary>
    public ITransportationManager[] GetActiveTransportationManagers => Active<ITransportationManager>();
    public string[] GetAllTransportationManagers => IdsOf(_roster.All.OfType<ITransportationManager>());
    public IWarehouseStorageManager GetWarehouseManager => Required<IWarehouseStorageManager>(_roster.OfEntity("Storage"), "the warehouse");
    public IStorageManager[] GetActiveStorageManagers => Active<IStorageManager>();
    public string[] GetAllStorageManagers => IdsOf(_roster.All.OfType<IStorageManager>());
    /// <summary>
    /// Sorted by the order of the enum, from Coins to Sale, and not by the order of the roster.
    /// </summary>
    public ISalesManager[] GetActiveSalesManagers => [.. Active<ISalesManager>().OrderBy(static manager => manager.ManagerType)];
    public string[] GetActiveSalesManagersStr => IdsOf(GetActiveSalesManagers);

    /// <summary>
    /// Gives the manager even while he is locked, so the caller must look at IsUnlocked. The enum's
    /// name serves as the entity: Income is looked up as "Income.Manager" outside events.
    /// </summary>
    public ISalesManager? GetActiveSalesManager(SaleManagerType type) => _roster.OfEntity(Enum.GetName(type)!) as ISalesManager;

    public IWorkshopManager GetManagerByType(WorkshopManagerType type) =>
        Required<IWorkshopManager>(_roster.All.OfType<IWorkshopManager>().FirstOrDefault(manager => manager.ManagerType == type),
            $"the workshop's {type}");

    // ---------- the park ----------

    public bool IsParkManagersTabStickerVisible => _windows.IsStickerVisible(ManagersTab.Park);

    public IParkManager? GetTradePostManager(string tradePostId) => _roster.OfEntity(tradePostId) as IParkManager;

    public void TryUpgradeParkManager(string tradePostId) => HandleUpgradeManager(tradePostId + ".Manager");

    public void ActivateManagerWindowForTutorial() => OpenInLesson(ManagerIds.ParkTutorial);

    // ---------- legends ----------

    public IVipManager[] GetAllAvailableVipManagers =>
        [.. _roster.All.OfType<IVipManager>().Where(manager => manager.ManagerType != VipManagerType.Module || _playerOffice.IsInit)];

    public IVipManager? GetVipManagerByType(VipManagerType type) => _roster.Find(type);

    public float GetVipMangerEffect1ByType(VipManagerType type) => _roster.Find(type)?.Effect1 ?? 1;

    public float GetVipMangerEffect2ByType(VipManagerType type) => _roster.Find(type)?.Effect2 ?? 1;

    public void TryClaimVipManagerReward(VipManagerType type) => _vipRewards.TryClaim(type);

    /// <summary>
    /// The storage row that the roster skips is used here: it tells how many places the legendary
    /// manager adds for this id at his level. Without him the answer is 0.
    /// </summary>
    public int GetWarehouseManagerStorageCapacityMod(int id) =>
        _roster.Find(VipManagerType.OrderStorage) is { } manager ? _gameData.StorageManagersData[manager.ID].PlacesAdded(id, manager.Level) : 0;

    // ---------- steps ----------

    private void TakeOverOldCooldown()
    {
        // Goes on only when an old cooldown exists and the manager has none of his own, so a newer
        // time is not overwritten.
        if (_hardManagerCooldownEnd.Value is not { } end || _roster.Find(VipManagerType.Hard) is not { CooldownEnd: null } giver) return;
        if (_snapshot.Value?.GetManagerSnapshot(giver.ID) is null) return;
        giver.CooldownEnd = end;
        Save();
        // Dropped only after the new snapshot holds the time, so a stop between the two steps
        // loses nothing.
        _hardManagerCooldownEnd.Reset();
    }

    private void Welcome(IManager manager)
    {
        ShowFigure(manager);
        manager.AddOnManagerAnyStateChangeCallback(() => ShowFigure(manager));
        // A sales manager can already be unlocked when he is made. One who is unlocked now, but is
        // locked in the snapshot or has no entry there, is new to the player and is reported here.
        bool cameWithTier = manager is ISalesManager { IsUnlocked: true }
            && _snapshot.Value?.GetManagerSnapshot(manager.ID) is not { IsUnlocked: true };
        if (cameWithTier) ReportIfHired(manager);
    }

    private void OpenInLesson(string managerId)
    {
        if (_isInTutorial) _windows.OpenManagerWindow(managerId);
    }

    /// <summary>
    /// An unlocked manager still at level 0 is not yet hired, so his figure stays hidden.
    /// </summary>
    private void ShowFigure(IManager manager) => _locationView?.SetManagerViewActive(manager.ID, manager.Level > 0);

    /// <summary>
    /// Called by ManagerUpgrades once the price is paid and the level raised, so the new level is
    /// what gets reported and saved.
    /// </summary>
    private void OnUpgraded(IManager manager)
    {
        OnUpgrade?.Invoke();
        ReportIfHired(manager);
        _taskBehaviour.UpdateManagerTask();
        _taskBehaviour.ProcessActiveTaskChange(TaskType.Increase, Progression.None, manager.ID, 1);
        SaveOnUnlocked();
    }

    private void ReportIfHired(IManager manager)
    {
        if (manager.Level > 0) _analytics.OnManagerAction(manager.ID, manager.AnalyticsId, manager.Level);
    }

    /// <summary>Unlocked, and not in the workshop.</summary>
    private T[] Active<T>() where T : IManager =>
        [.. _roster.All.OfType<T>().Where(static manager => manager.IsUnlocked && !ManagerIds.IsOfWorkshop(manager.ID))];

    private static string[] IdsOf(IEnumerable<IManager> managers) => [.. managers.Select(static manager => manager.ID)];

    /// <summary>
    /// A manager of the wrong type counts as missing: the cast gives null and the call throws.
    /// </summary>
    private static T Required<T>(IManager? found, string of) where T : class, IManager =>
        found as T ?? throw new InvalidOperationException($"This city has no manager for {of}.");
}
