namespace Velmora.Game;

/// <summary>Stacks finished products, and sells them by orders.</summary>
[Pending]
public sealed class WarehouseController :
    IInit, IPause, IExit, ITick, IDatabaseUser, IGameDataConsumer, ISavable, IResetEventData, IWarehouse, IWarehouseWindow, IOrders, ISuddenSale,
    IPauseBehavior
{
    [Inject] private ActivateWarehousePanelButton? _activateButton = null;
    [Inject] private WarehouseUiView? _window = null;

    public Type ContainerType => typeof(WarehouseDataContainer);

    public void Init() => _activateButton?.SetButtonCallback(OpenWindow);

    public void Pause(bool pauseStatus, GamePauseReason reason) { }

    public void OnExit() { }

    public void Tick() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void Save() { }

    public void Reset() { }

    public void ResetEventData(ICityEvent startedEvent) { }

    public void OpenWindow() => _window?.Activate();

    public bool IsSuddenSaleActive => false;

    public int? GetStorageToAdd() => null;

    public IReadOnlyList<int> GetStorageToTakeList(bool fromTop) => [];

    public float GetLoadWeight(int stack) => 0;

    public int GetStorageAvailableSpace(int stack, ProductType type) => 0;

    public int ItemsInStorage(int stack, ProductType type) => 0;

    public void AddToStorage(
        int stack, IReadOnlyList<FinishedProduct> products, IFinishedProductLoaderView view, Action<FinishedProduct>? onEach, Action? onCompleted)
    { }

    public void TakeFromStorage(
        int stack, int count, ProductType type, IFinishedProductLoaderView view, Action<FinishedProduct>? onEach, Action? onCompleted)
    { }

    public IOrder? GetCurrentOrderFor(TransportType loaders) => null;

    public ProductType? GetCurrentOrderProductType() => null;

    public void SubmitProduct(
        IReadOnlyList<FinishedProduct> products, IFinishedProductLoaderView view, Action<FinishedProduct>? onEach, Action? onCompleted)
    { }
}
