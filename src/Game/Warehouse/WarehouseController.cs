namespace Velmora.Game;

/// <summary>Stacks finished products, and sells them by orders. The orders are still to come.</summary>
[Pending]
public sealed partial class WarehouseController :
    IInit, IPause, IExit, ITick, IDatabaseUser, IGameDataConsumer, ISavable, IResetEventData, IWarehouse, IWarehouseWindow, IOrders, ISuddenSale,
    IPauseBehavior
{
    [Inject] private IStorageManagers _storageManagers = null!;
    [Inject] private IVipManagers _vipManagers = null!;
    [Inject] private IGetManufacturer _getManufacturer = null!;
    [Inject] private IProductCarriers[] _carriers = [];
    [Inject] private ISpeedMod _speedMod = null!;
    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private LocationView? _location = null;

    private WarehouseDataContainer _gameData = null!;
    private IStorageManager _warehouseManager = null!;
    private WarehouseView _warehouseView = null!;

    public Type ContainerType => typeof(WarehouseDataContainer);

    private OrdersBasicGameData Settings => _gameData.OrdersBasicGameData[0];

    public void AcquireGameData(IPartialGameDataContainer container) => _gameData = (WarehouseDataContainer)container;

    public void Init()
    {
        InitWindow();
        if (_location is null) return;
        _warehouseView = _location.GetWarehouseView();
        _warehouseManager = _storageManagers.GetWarehouseManager;
        AddCheats();
        BuildStacks();
        foreach (var stack in _warehouseStacks) UpdateStackView(stack.Id);
        UpdateLoadedView();
    }

    public void Tick()
    {
        if (_suddenSaleEnd.Value is { } end && end.IsBefore(GameTime.Now)) SetActiveSuddenSale(false, 0);
    }

    public void Pause(bool pauseStatus, GamePauseReason reason) { }

    public void OnExit() { }

    public IOrder? GetCurrentOrderFor(TransportType loaders) => null;

    public ProductType? GetCurrentOrderProductType() => null;

    public void SubmitProduct(
        IReadOnlyList<FinishedProduct> products, IFinishedProductLoaderView view, Action<FinishedProduct>? onEach, Action? onCompleted)
    { }

    public event Action? OnOrderComplete { add { } remove { } }

    public IOrder? CurrentOrder => null;

    public bool ManualOrderIsAvailable => false;

    public bool IsWorkshopOrderGenerated => false;

    public void RemoveProductType(params IReadOnlyList<ProductType> types) { }

    public void PrepareForFullWorkshopTutorialStep() { }
}
