namespace Velmora.Game;

/// <summary>Keeps the fields and the people who work there: brings both together, and pays for what was done.</summary>
public sealed partial class BrigadesCoordinationController :
    IInit, ITick, IFixedTick, IDatabaseUser, IGameDataConsumer, ISavable, IResetEventData, IBerryFields, IBerryFieldStorage, IBrigadesController,
    ITutorialControlled
{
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

    private BerryGenerationDataContainer _gameData = null!;
    private FieldEffects _effects = null!;

    public Type ContainerType => typeof(BerryGenerationDataContainer);

    /// <summary>In the order in which they were bought; their numbers are their places. None in a city without a view of them.</summary>
    public List<BerryFieldController> Fields { get; } = [];

    public BerryPickersBrigadesController PickersBrigades { get; private set; } = null!;

    public WateringManBrigadesController WateringManBrigades { get; private set; } = null!;

    IReadOnlyList<IFieldController> IBrigadesController.Fields => Fields;

    IBrigade IBrigadesController.PickersBrigades => PickersBrigades;

    IBrigade IBrigadesController.WateringManBrigades => WateringManBrigades;

    public void AcquireGameData(IPartialGameDataContainer container)
    {
        _gameData = (BerryGenerationDataContainer)container;
        _effects = new FieldEffects(
            _speedMod, _incomeMod, _parkCityTradePosts, _vipManagers, _playerOfficeModifiers, _trees, _gameData.IsAccumulatedIncomeForWorkersInTest);
        PickersBrigades = new BerryPickersBrigadesController(LevelsOf("Pickers"), _effects, _fieldsView);
        WateringManBrigades = new WateringManBrigadesController(LevelsOf("Waterers"), _effects);
    }

    public void Tick()
    {
        // One ripe bush a frame is enough. As long as the first field with one has no room, the others wait.
        foreach (var field in Fields)
            if (field.TakeBerry()) break;
        foreach (var field in Fields) field.UnloadBush();
        foreach (var field in Fields) field.BushGrowing();
    }

    public void FixedTick()
    {
        WateringManBrigades.Work();
        PickersBrigades.Work();
    }

    public IReadOnlyList<int> GetStorageToTakeList() => _storagesList;

    public int ItemsInStorage(int id) => id < Fields.Count ? Fields[id].CountInStorage : 0;

    public void TakeFromStorage(
        int count, int id, BerryTruckView? loaderView, Action? loadCallBack, Action? onEach, bool instant = false, IReadOnlyList<FinishedProduct>? toTake = null) =>
        Fields[id].GetBoxesFromStorage(count, loaderView!, loadCallBack, onEach);

    /// <summary>Every city has its own people.</summary>
    private FieldWorkerData LevelsOf(string worker)
    {
        var city = _cityEvents.CurrentCityEvent;
        return _gameData.FieldWorkers[city == CityEventType.None ? worker : $"{worker}.{city.ToString().ToLowerInvariant()}"];
    }
}
