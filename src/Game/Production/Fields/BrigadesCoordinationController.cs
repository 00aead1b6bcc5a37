/*
 * Runs the fields of a city and the two brigades that serve them. AcquireDatabase and
 * AcquireGameData must come before Init, which restores fields, buildings and workers and then, if
 * there is a panel view, wires the presenter. Tick moves berries and growth, FixedTick moves the
 * workers, and events of the fields call workers to bushes. Finished work comes back through
 * PayPicker and PayWaterer as money. Purchases take the money first, then change the state, save
 * it and renew the panel.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Keeps the fields and the people who work there: sells both, brings them together, and pays for what was done.</summary>
public sealed class BrigadesCoordinationController :
    IInit, ITick, IFixedTick, IDatabaseUser, IGameDataConsumer, ISavable, IResetEventData, IBerryFields, IBerryFieldStorage, IBrigadesController,
    ITutorialControlled
{
    /// <summary>
    /// NextFieldPrice reads price entries below this number and RegisterBuildings reads as many
    /// places in the view, so a higher value needs longer data there, and more ids in
    /// _storagesList.
    /// </summary>
    public const int MaxFields = 4;

    /// <summary>From this tier on the first picker is a gift.</summary>
    private const int TierWithFreePicker = 2;

    private const double Minute = 60;

    /// <summary>The fields that a truck may load from.</summary>
    private static readonly int[] _storagesList = [0, 1, 2, 3];

    [Inject] private IFieldWorkerLoaderView _fieldWorkerLoader = null!;
    [Inject] private IGetBuilding _getBuilding = null!;
    [Inject] private ISoftCurrency _softCurrency = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IInvestor _investor = null!;
    [Inject] private IPrestige _prestigeController = null!;
    [Inject] private ISpeedMod _speedMod = null!;
    [Inject] private IParkCityTradePosts _parkCityTradePosts = null!;
    [Inject] private IIncomeMod _incomeMod = null!;
    [Inject] private ITaskBehaviour _task = null!;
    [Inject] private IVipManagers _vipManagers = null!;
    [Inject] private IPlayerOfficeModifiers _playerOfficeModifiers = null!;
    [Inject] private ICloudSave _cloudSave = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private ITrees _trees = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private FieldsView? _fieldsView = null;
    [Inject] private IWorldTaps _taps = null!;
    [Inject] private BerryGenerationPanelView? _berryGenerationView = null;

    private BerryGenerationDataContainer _gameData = null!;
    private FieldsSave _saved = null!;
    private FieldEffects _effects = null!;
    /// <summary>
    /// Null until the end of Init, and for good without a panel view, which is why other methods
    /// call it with a null check.
    /// </summary>
    private FieldsPanelPresenter? _panel;

    public event Action? OnWatering, OnPickBerry;

    public Type ContainerType => typeof(BerryGenerationDataContainer);

    /// <summary>In the order in which they were bought; their numbers are their places. None in a city without a view of them.</summary>
    public List<BerryFieldController> Fields { get; } = [];

    /// <summary>
    /// Made in AcquireGameData, because its table depends on the city. AddField binds events to
    /// this very object, so replacing it later would leave the fields calling the old one.
    /// </summary>
    public BerryPickersBrigadesController PickersBrigades { get; private set; } = null!;

    public WateringManBrigadesController WateringManBrigades { get; private set; } = null!;

    /// <summary>
    /// BuyField has no limit test of its own: with four fields it offers this 0 and counts on the
    /// purchase being refused.
    /// </summary>
    public double NextFieldPrice =>
        Fields.Count < MaxFields ? _gameData.BerryFieldPriceData[Fields.Count].FieldPriceByEvent(_cityEvents.CurrentCityEvent) : 0;

    /// <summary>
    /// Income per minute. It evaluates IncomeOfPicker even with no picker hired, and the average
    /// there throws on an empty list, so at least one field must exist.
    /// </summary>
    public double IncomeOfWorkers => PickersBrigades.Count * IncomeOfPicker + WateringManBrigades.Count * IncomeOfWaterer;

    /// <summary>What each picker earns in a minute of work, as the mean of all fields.</summary>
    public double IncomeOfPicker => PickersBrigades.IncomeAfterWork
        * Fields.Average(each => each.CurrentTreeParameters.IncomeMod * Minute / each.ActualWorkingTime(PickersBrigades.WorkingTime));

    /// <summary>What each waterer earns in a minute of work.</summary>
    public double IncomeOfWaterer => WateringManBrigades.IncomeAfterWork * Minute / WateringManBrigades.WorkingTime;

    /// <summary>
    /// True when there are fewer ripe bushes than pickers: 3 ripe for 4 pickers is bare, 4 for 4 is
    /// not. Without pickers it is false.
    /// </summary>
    public bool IsPickedBare
    {
        get
        {
            int ripe = 0;
            foreach (var each in Fields) ripe += each.GetBushesWithBerriesCount();
            return ripe < PickersBrigades.Count;
        }
    }

    public bool IsThirsty
    {
        get
        {
            int dry = 0, bushes = 0;
            foreach (var each in Fields)
            {
                dry += each.GetDryBushesCount();
                bushes += each.BerryBushControllers.Length;
            }
            // The division drops the remainder: with 10 bushes the bound is 2, so 3 dry ones are
            // enough, provided that the pickers are short of ripe bushes as well.
            return IsPickedBare && dry > bushes / 4;
        }
    }

    IReadOnlyList<IFieldController> IBrigadesController.Fields => Fields;

    IBrigade IBrigadesController.PickersBrigades => PickersBrigades;

    IBrigade IBrigadesController.WateringManBrigades => WateringManBrigades;

    public void AcquireDatabase(IDataBase db) => _saved = new FieldsSave(db);

    /// <summary>
    /// The effects are built before the brigades, which take them in their constructors, and the
    /// worker tables are chosen for the city that is current now.
    /// </summary>
    public void AcquireGameData(IPartialGameDataContainer container)
    {
        _gameData = (BerryGenerationDataContainer)container;
        _effects = new FieldEffects(
            _speedMod, _incomeMod, _parkCityTradePosts, _vipManagers, _playerOfficeModifiers, _trees, _gameData.IsAccumulatedIncomeForWorkersInTest);
        var city = _cityEvents.CurrentCityEvent;
        PickersBrigades = new BerryPickersBrigadesController(WorkerTables.Of("Pickers", _gameData, city), _effects, _fieldsView);
        WateringManBrigades = new WateringManBrigadesController(WorkerTables.Of("Waterers", _gameData, city), _effects);
    }

    public void Init()
    {
        // Without a view no field, building or worker is made. Fields stays empty, and Save relies
        // on that to leave the saved data alone.
        if (_fieldsView is null) return;
        // Fields come first: RegisterBuildings marks those below Fields.Count as owned, and
        // RestoreWorkers may bring in workers for their bushes.
        RestoreFields();
        RegisterBuildings();
        RestoreWorkers();
        _analytics.OnFieldPurchase(Fields.Count, sendEvent: false);
        if (_berryGenerationView is null) return;
        _berryGenerationView.ShowPeopleOf(_cityEvents.CurrentCityEvent);
        // The last character of the object's name is read as the field's number: a name ending in
        // 2 gives '2' - '0' = 2. The handler reads _panel when a tap comes, so it can be
        // registered before the next line sets it.
        _taps.Listen(TapLayer.Field, field => _panel!.Tap(field.Name[^1] - '0'));
        _panel = new FieldsPanelPresenter(_berryGenerationView, this, new TreeCards(_gameData, _cityEvents, _prestigeController, _trees));
        _softCurrency.AddSoftCurrencyListener(_ => _berryGenerationView.CheckStickers());
        // These two bind the method to the present _panel at once, so they must stay below its
        // creation.
        _speedMod.SetOnSpeedModChange(_panel.UpdateUI);
        _incomeMod.SetOnIncomeModChange(GameLocation.Factory, _panel.UpdateUI);
    }

    public void Tick()
    {
        // One ripe bush a frame is enough. As long as the first field with one has no room, the others wait.
        foreach (var field in Fields)
            if (field.TakeBerry()) break;
        // Each step runs over all fields before the next begins, and the panel comes last, after
        // the frame's changes.
        foreach (var field in Fields) field.UnloadBush();
        foreach (var field in Fields) field.BushGrowing();
        _panel?.Tick();
    }

    public void FixedTick()
    {
        WateringManBrigades.Work();
        PickersBrigades.Work();
    }

    public void Save()
    {
        // Without a view nothing was restored, and what is saved stays as it is.
        if (Fields.Count == 0) return;
        _saved.FirstFieldTree.Save(Fields[0].CurrentTreeParameters.TreeID);
        // Snapshots keep the order of the list. RestoreFields numbers fields by position, so
        // another order would give them other numbers.
        _saved.Fields.Save(new FieldsSnapShots { Snapshots = [.. Fields.Select(static field => field.GetSnapshot())] });
        SaveWorkers();
    }

    public void Reset() => _saved.Reset();

    public void ResetEventData(ICityEvent startedEvent) => _saved.Reset(startedEvent.Type);

    public void EnableTutorial(TutorialStep stepName)
    {
        // HirePickers turns the pickers' tutorial on, HireBerryTruck turns it off, and other steps
        // leave it as it is.
        if (stepName is TutorialStep.HirePickers or TutorialStep.HireBerryTruck) PickersBrigades.SetTutorial(stepName == TutorialStep.HirePickers);
        _panel?.EnableTutorial(stepName);
    }

    public void DisableTutorial(TutorialStep stepName) => _panel?.DisableTutorial();

    public IReadOnlyList<int> GetStorageToTakeList() => _storagesList;

    /// <summary>
    /// GetStorageToTakeList names all four fields, bought or not, so an id beyond the list counts
    /// as empty instead of failing.
    /// </summary>
    public int ItemsInStorage(int id) => id < Fields.Count ? Fields[id].CountInStorage : 0;

    /// <summary>
    /// The id is not tested here: it must belong to a field that was bought.
    /// </summary>
    public void TakeFromStorage(
        int count, int id, BerryTruckView? loaderView, Action? loadCallBack, Action? onEach,
        bool instant = false, IReadOnlyList<FinishedProduct>? toTake = null) =>
        Fields[id].GetBoxesFromStorage(count, loaderView!, loadCallBack, onEach);

    public void AddToStorage(int id, int count)
    {
        // Stops as soon as the field is full: of 5 boxes with room for 3, only 3 are stored, and
        // the caller is not told of the rest.
        for (int i = 0; i < count && Fields[id].HasFreeSpace; i++) Fields[id].AddBoxToStorage();
    }

    public void BuyField()
    {
        if (!_softCurrency.SoftCurrencyPurchase(NextFieldPrice)) return;
        // The tree is chosen before the field is added, while Fields.Count is still the new
        // field's number. From here on the count includes it, hence the minus one below.
        AddField(null, TreeOfNewField());
        RegisterField(Fields.Count - 1);
        _task.UpdateBuildingTask($"Field{Fields.Count}");
        // The new field is saved locally before the cloud save is requested.
        Save();
        _cloudSave.SaveOnCloud();
        _analytics.OnFieldPurchase(Fields.Count, sendEvent: true);
        _panel?.UpdateUI();
    }

    public void BuyPickers() => Hire(PickersBrigades);

    public void BuyWateringMan()
    {
        // The investor is asked to come only when the hire succeeded and that tutorial step is
        // still open.
        if (Hire(WateringManBrigades) && !_tutorial.IsTutorialStepCompleted(TutorialStep.InvestorAndAdTickets)) _investor.Arrive();
    }

    public void UpgradePickers() => Upgrade(PickersBrigades);

    public void UpgradeWatering() => Upgrade(WateringManBrigades);

    public void CheatSetTrees(string treeId)
    {
        // An empty id means the first tree. An unknown one changes nothing.
        if ((treeId.Length == 0 ? _gameData.TreesData[0] : _gameData.FindTree(treeId)) is not { } tree) return;
        foreach (var field in Fields) field.CheatUpdateBushModels(tree);
        _panel?.UpdateUI();
    }

    public void CheatSetState(BerryBushState state)
    {
        foreach (var bush in Fields.SelectMany(static field => field.BerryBushControllers)) bush.CheatSetState(state);
    }

    private void RestoreFields()
    {
        // Takes at most four fields, as the view and the prices are read for no more. A missing
        // save and a save without a list both count as empty, and then one new field is made.
        foreach (var saved in _saved.Fields.Value?.Snapshots?.Take(MaxFields) ?? []) AddField(saved, _gameData.TreesData[0]);
        if (Fields.Count == 0) AddField(null, FirstFieldTree());
    }

    private void AddField(FieldSnapshot? saved, TreeParametersData tree)
    {
        var field = new BerryFieldController(Fields.Count, saved, tree, _gameData, _fieldsView!, _effects, _task);
        // The brigades are bound here, so they must exist already, though their workers are
        // restored only later.
        field.FullBushEvent += PickersBrigades.SendToBush;
        field.NeedWateringEvent += WateringManBrigades.SendToBush;
        // Looks _panel up at the time of the event, because fields are restored before the panel
        // is made.
        field.AnyBushStateChange += () => _panel?.UpdateSoon();
        Fields.Add(field);
    }

    /// <summary>A factory that begins anew grows what it grew before.</summary>
    private TreeParametersData FirstFieldTree()
    {
        var saved = _saved.FirstFieldTree;
        // Saves the first tree's id when none is known, so the lookup below has an id to work
        // with.
        if (string.IsNullOrEmpty(saved.Value)) saved.Save(_gameData.TreesData[0].TreeID);
        if (_gameData.FindTree(saved.Value) is { } tree) return tree;

        // An id that is no longer in the table is logged and reported, yet the player still gets a
        // field with the first tree.
        string message = $"Trees Data did not contain requested tree ID {saved.Value}, how did this come to be?...";
        Log.EmptyTraceLog(message, JournalLevel.Error);
        Platform.CrashReporting.Report(message, new KeyNotFoundException(message));
        return _gameData.TreesData[0];
    }

    /// <summary>The fields of event cities begin with trees of their own.</summary>
    private TreeParametersData TreeOfNewField()
    {
        var trees = _gameData.TreesData;
        // Fields.Count is the number of the field about to be added: with two fields, the tree
        // whose defaults contain 2 is taken. Without a match, or in the factory, it is the first
        // tree.
        return (_cityEvents.InEventCity ? Array.Find(trees, tree => tree.EventFieldDefaults.Contains(Fields.Count)) : null) ?? trees[0];
    }

    private void RegisterBuildings()
    {
        for (int id = 0; id < MaxFields; id++) RegisterField(id);
        _getBuilding.AddBuilding(new EmptyBuilding("Workers", true, _fieldsView!.Fields[0].CameraPosition, Opening(BerryGenerationTabType.Workers)));
    }

    /// <summary>
    /// Also called after a purchase, when the id has fallen below Fields.Count and the field is
    /// registered as owned.
    /// </summary>
    private void RegisterField(int id) => _getBuilding.AddBuilding(
        new EmptyBuilding(id, "Field", id < Fields.Count, _fieldsView!.Fields[id].CameraPosition, Opening(BerryGenerationTabType.Fields)));

    private Action<int> Opening(BerryGenerationTabType tab) => _ => _berryGenerationView?.Activate(tab);

    /// <summary>An event city begins with one of each, and a new tier with a picker.</summary>
    private void RestoreWorkers()
    {
        // The template is looked up inside the function, so only when the brigade asks for a
        // worker.
        PickersBrigades.Init(() => MakeWorker(_fieldWorkerLoader.GetPickerView()!), PayPicker, _saved.Pickers.Value);
        WateringManBrigades.Init(() => MakeWorker(_fieldWorkerLoader.GetWatererView()!), PayWaterer, _saved.Waterers.Value);
        bool isEvent = _cityEvents.InEventCity;
        // No saved fields means a fresh beginning. Save writes that value, so a call to it before
        // this line would cost the player the free picker.
        bool isNewTier = _prestigeController.CurrentTier >= TierWithFreePicker && _saved.Fields.Value is null;
        // Free workers come from BuyBrigade without a purchase before it. The count test keeps
        // restored brigades from getting another.
        if (PickersBrigades.Count == 0 && (isEvent || isNewTier)) PickersBrigades.BuyBrigade();
        if (WateringManBrigades.Count == 0 && isEvent) WateringManBrigades.BuyBrigade();
    }

    private SceneObject MakeWorker(SceneObject template) => SceneObject.Copy(template, _fieldsView!.WorkerBase.Object);

    private bool Hire<T>(BrigadesController<T> brigade) where T : FieldWorker
    {
        // The limit is tested first, so a complete brigade costs nothing. The result tells
        // BuyWateringMan whether anybody was hired.
        if (brigade.IsComplete || !_softCurrency.SoftCurrencyPurchase(brigade.HirePrice)) return false;
        brigade.BuyBrigade();
        SaveWorkers();
        _task.UpdateHireWorkersTask();
        _panel?.UpdateUI();
        return true;
    }

    private void Upgrade<T>(BrigadesController<T> brigade) where T : FieldWorker
    {
        // The upgrade price is read before Upgrade runs, so the player pays for the step being
        // taken.
        if (brigade.IsMaxLevel || !_softCurrency.SoftCurrencyPurchase(brigade.UpgradePrice)) return;
        brigade.Upgrade();
        SaveWorkers();
        _panel?.UpdateUI();
    }

    /// <summary>The money for them is gone from the disk at once, so they must be there at once.</summary>
    private void SaveWorkers() => _saved.SaveWorkers(PickersBrigades.GetSnapshots(), WateringManBrigades.GetSnapshots());

    private void PayPicker(FieldWorker worker, Vector3 position)
    {
        // With an income of 10 and a tree modifier of 1.5 the player gets 15. The worker must
        // still have its bush here.
        Pay("picker", PickersBrigades.IncomeAfterWork * worker.CurrentBush!.CurrentTreeParameters.IncomeMod, position);
        OnPickBerry?.Invoke();
    }

    private void PayWaterer(FieldWorker worker, Vector3 position)
    {
        // Unlike picking, watering pays the same for each tree. Listeners are told after the money
        // has been added.
        Pay("watering", WateringManBrigades.IncomeAfterWork, position);
        OnWatering?.Invoke();
    }

    private void Pay(string who, double amount, Vector3 position)
    {
        // The same amount is credited and shown, so the effect on screen matches what was passed
        // on as earned.
        _softCurrency.EarnSoftCurrency(who, "afterWork", amount);
        _fieldsView!.EnableMoneyEffect(amount, position);
    }
}
