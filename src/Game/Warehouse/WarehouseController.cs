/*
 * Builds the warehouse from its parts and passes calls from the rest of the game on to them: the
 * stock of products, the bay where loaders come and go, the book of orders and their delivery.
 * Game data and database have to be acquired before Init, which opens stock and book, restores the
 * saved orders and connects the views. From then on Tick drives the orders and then the views,
 * while changes in the order cycles lead to a save. _savedOrders doubles as the switch for all
 * this: while it is null, Tick and Save do nothing.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Stacks finished products and sells them by orders. It puts the parts of the warehouse together and answers for them.</summary>
public sealed class WarehouseController :
    IInit, ISavable, IDatabaseUser, IWarehouse, IWarehouseWindow, ITick, IGameDataConsumer, IOrders, ISuddenSale, IResetEventData, IExit,
    IDestroy, IPauseBehavior, IPause
{
    /// <summary>
    /// Stack numbers in the order in which they are to be emptied; they index the stock, so they
    /// have to match the stacks it holds.
    /// </summary>
    private static readonly int[] StacksFromTop = [0, 1, 2], StacksFromBottom = [2, 1, 0];

    [Inject] private IGetBuilding _buildings = null!;
    [Inject] private IOrderLoader _orderLoaders = null!;
    [Inject] private IWorkshopLoader _workshopLoaders = null!;
    [Inject] private IProductCarriers[] _carriers = [];
    [Inject] private IStorageManagers _storageManagers = null!;
    [Inject] private IVipManagers _vipManagers = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private IWorldTaps _taps = null!;
    [Inject] private LocationView? _location = null;
    [Inject] private WarehouseUiView _window = null!;
    [Inject] private ActivateWarehousePanelButton _activateButton = null!;

    private WarehouseDataContainer _gameData = null!;
    private WarehouseSaves _saves = null!;
    /// <summary>
    /// Made in AcquireDatabase rather than in Init, because it needs the saved end time; OpenBook
    /// then hands it to the player's sales.
    /// </summary>
    private SuddenSale _suddenSale = null!;
    private WarehouseStock _stock = null!;
    private LoadingBay _bay = null!;
    private OrderBook _book = null!;
    private OrderDelivery _delivery = null!;
    /// <summary>
    /// Stays null when Init finds no location, which is why Pause and OnExit reach it with a null
    /// check.
    /// </summary>
    private OfferWaitSkip? _waitSkip;
    private ProductPhaseOut _phaseOut = null!;

    /// <summary>Null until the orders are restored: before that there is nothing to save or to run.</summary>
    private SavedOrders? _savedOrders;

    /// <summary>Lets the window, the button and the pointer follow.</summary>
    private Action? _updateViews;

    public event Action? OnOrderComplete;

    public Type ContainerType => typeof(WarehouseDataContainer);

    // ---------- stock ----------

    public int TotalCapacity => _stock.TotalCapacity;

    /// <summary>
    /// Capacity less the weight of the load, so it can be a fraction, unlike the whole number of
    /// TotalCapacity.
    /// </summary>
    public float TotalFreeSpace => _stock.TotalCapacity - _stock.CurrentLoadWeight;

    public int TotalStoredItems => _stock.TotalStoredItems;

    public int CurrentLoadPercent => _stock.CurrentLoadPercent;

    public int? GetStorageToAdd() => _stock.GetStorageToAdd();

    public IReadOnlyList<int> GetStorageToTakeList(bool fromTop) => fromTop ? StacksFromTop : StacksFromBottom;

    public float GetLoadWeight(int stack) => _stock[stack].LoadWeight;

    public int GetStorageAvailableSpace(int stack, ProductType type) => _stock[stack].GetAvailableSpaceByType(type);

    public int ItemsInStorage(int stack, ProductType type) => _stock[stack].GetProductCountByType(type);

    public int GetStoredProductTypeCount(ProductType type) => _stock.Count(type);

    public double GetEstimatedCostByType(ProductType type) => _stock.GetEstimatedCostByType(type);

    public bool LoadersHaveProductTypeLoaded(ProductType type) => Array.Exists(_carriers, fleet => fleet.AnyLoaderHasProductTypeLoaded(type));

    public void AddToStorage(
        int stack, IReadOnlyList<FinishedProduct> products, IFinishedProductLoaderView view, Action<FinishedProduct>? onEach, Action? onCompleted) =>
        _bay.Unload(stack, products, view, onEach, onCompleted);

    public void TakeFromStorage(
        int stack, int count, ProductType type, IFinishedProductLoaderView view, Action<FinishedProduct>? onEach, Action? onCompleted) =>
        _bay.Load(stack, count, type, view, onEach, onCompleted);

    /// <summary>
    /// Takes the types out through _phaseOut and saves right away. An empty list returns before the
    /// save, so a new building that ends no product costs nothing.
    /// </summary>
    public void RemoveProductType(params IReadOnlyList<ProductType> types)
    {
        if (types.Count == 0) return;
        _phaseOut.RemoveProductType(types);
        SaveChange();
    }

    // ---------- orders ----------

    /// <summary>None once the factory begins anew, while vehicles of the old one still ask.</summary>
    public IOrder? CurrentOrder => _savedOrders is null ? null : _book.Line.Current;

    /// <summary>What the window's buttons call; so does the automatic player.</summary>
    internal ManualOrders Sales => _book.Sales;

    internal WorkshopOrders Deliveries => _book.Deliveries;

    public bool ManualOrderIsAvailable => _book.Sales.IsAvailable;

    /// <summary>
    /// The check of _savedOrders comes first: _book is set only in Init, and after Reset its orders
    /// no longer count.
    /// </summary>
    public bool HasOpenSale => _savedOrders is not null && _book.Sales.Running is not null;

    public bool HasUnclaimedSale => _savedOrders is not null && _book.Sales.Completed is not null;

    public bool IsWorkshopOrderGenerated => _book.Deliveries.Offer is not null;

    public bool IsSuddenSaleActive => _suddenSale.IsActive;

    public IOrder? GetCurrentOrderFor(TransportType loaders) => CurrentOrder is { } order && order.Loaders() == loaders ? order : null;

    /// <summary>
    /// The cast is needed because GetAcceptedOrderFor is reached through the interface. Workshop
    /// loaders also count a running delivery that is not the accepted order found there, so that
    /// they have work while it is under way.
    /// </summary>
    public bool HasOrderFor(TransportType loaders) => ((IOrders)this).GetAcceptedOrderFor(loaders) is not null
        || (loaders == TransportType.WarehouseToWorkshopTransport && _savedOrders is not null && _book.Deliveries.Running is not null);

    /// <summary>
    /// Names the product that the stacks lack for the current order, or null when they hold enough.
    /// If 10 are missing and loaders carry 4, 6 are to be fetched: with 5 in stock the type is
    /// returned, with 6 it is null.
    /// </summary>
    public ProductType? GetCurrentOrderProductType() =>
        CurrentOrder is { } order && ToFetch(order.ProductType, order.Missing(), LoadersOf(order)) > _stock.Count(order.ProductType)
            ? order.ProductType
            : null;

    public void SubmitProduct(
        IReadOnlyList<FinishedProduct> products, IFinishedProductLoaderView view, Action<FinishedProduct>? onEach, Action? onCompleted) =>
        _delivery.SubmitProduct(products, view, onEach, onCompleted);

    /// <summary>
    /// Starting a sale also ends the current wait for offers, so that they come at once; stopping
    /// leaves the wait alone. Before the orders are restored, or after a reset, only the sale
    /// itself is switched.
    /// </summary>
    public void SetActiveSuddenSale(bool value, float seconds)
    {
        if (value) _suddenSale.Start(seconds);
        else _suddenSale.Stop();
        if (value && _savedOrders is not null) _book.Sales.Wait.Clear();
    }

    /// <summary>
    /// Clears the wait for offers and the queue of accepted orders, so that neither holds up the
    /// tutorial step. Needs the book that Init builds.
    /// </summary>
    public void PrepareForFullWorkshopTutorialStep()
    {
        _book.Sales.Wait.Clear();
        _book.Line.ClearQueue();
    }

    public void OpenWindow() => _window.Activate();

    // ---------- life ----------

    public void AcquireGameData(IPartialGameDataContainer container) => _gameData = (WarehouseDataContainer)container;

    /// <summary>
    /// Has to run before Init, which reads the saved snapshot and passes the sudden sale on.
    /// </summary>
    public void AcquireDatabase(IDataBase db)
    {
        _saves = new WarehouseSaves(db);
        _suddenSale = EntryPoint.DirectInject(new SuddenSale(_saves.SuddenSaleEnd));
    }

    public void Init()
    {
        // Without a location nothing is built and _savedOrders stays null, so Tick and Save return
        // early and leave the stored snapshot untouched.
        if (_location is null) return;
        _taps.Listen(TapLayer.Warehouse, _ => OpenWindow());
        var place = _location.GetWarehouseView();
        var saved = _saves.Snapshot.Value;
        var prices = EntryPoint.DirectInject(new ProductPrices(Settings.StoredProductPriceMarkupData));
        // The order matters: the book needs the stock, restoring needs the book, and the phase-out
        // needs them all. Views come last, since they draw once as soon as they are connected.
        OpenStock(saved?.Snapshots ?? [], prices, place);
        OpenBook(place);
        RestoreOrders(saved);

        _phaseOut = EntryPoint.DirectInject(new ProductPhaseOut(City, _stock, prices, _book, _delivery));
        _buildings.AddBuilding(new EmptyBuilding("Orders", isBuilt: true, place.CameraPosition, _ => OpenWindow()));
        // A new building may end some product types; EndedBy names them, and their removal is
        // saved with it.
        _buildings.SetOnBuildingAdded(building => RemoveProductType(_phaseOut.EndedBy(building)));
        ConnectViews(place);
    }

    public void Tick()
    {
        if (_savedOrders is null) return;
        // The views go last, so they show the result of this tick and not of the one before.
        // Orders that can no longer be filled are dropped before the book runs, so it does not
        // work on them.
        _suddenSale.Tick();
        _phaseOut.DropHopelessOrders();
        _book.Tick();
        _updateViews?.Invoke();
    }

    public void Pause(bool pauseStatus, GamePauseReason reason)
    {
        // A pause for a rewarded advert does not count as leaving the game, so the skipping of
        // waits carries on through it.
        if (reason == GamePauseReason.Rewarded) return;
        if (pauseStatus) _waitSkip?.Leave();
        else _waitSkip?.ComeBack();
    }

    public void OnExit() => _waitSkip?.Leave();

    /// <summary>What pieces look like is kept for one scene.</summary>
    public void OnDestroy() => FinishedProductStorageItemView.ResetMaterials();

    public void Save()
    {
        // Before the restore and after a reset there is nothing valid to write, and a save would
        // replace the stored state.
        if (_savedOrders is null) return;
        try
        {
            // Building the snapshot lies inside the try as well: if it fails, the stored value is
            // not replaced, and the error goes to the journal, so that the caller can go on.
            _saves.Snapshot.Save(_savedOrders.GetSnapshot(_stock.GetSnapshots(), _tutorial.CurrentStep == TutorialStep.Workshop));
        }
        catch (Exception error)
        {
            Journal.Unhandled(error);
        }
    }

    /// <summary>The factory begins anew. Until its scene has gone, this one neither runs orders nor saves them again.</summary>
    public void Reset()
    {
        _savedOrders = null;
        _saves.Snapshot.Reset();
    }

    /// <summary>
    /// Clears the stored values of the event's city, which need not be the current one; the running
    /// orders and stacks are not touched.
    /// </summary>
    public void ResetEventData(ICityEvent startedEvent) => _saves.ResetCity(startedEvent.Type);

    // ---------- putting it together ----------

    private OrdersBasicGameData Settings => _gameData.OrdersBasicGameData[0];

    private CityEventType City => _cityEvents.CurrentCityEvent;

    private IWarehouseStorageManager Manager => _storageManagers.GetWarehouseManager;

    private void OpenStock(WarehouseSnapshot[] saved, ProductPrices prices, WarehouseView place)
    {
        _stock = new WarehouseStock(saved, CapacityOf, prices, place);
        _bay = new LoadingBay(_stock, place);
        // Capacity is the sum of what both managers give, so a change in either has to recompute
        // it. The VIP manager may be absent, and then only the first one is followed.
        Manager.AddOnManagerAnyStateChangeCallback(_stock.UpdateCapacity);
        _vipManagers.GetVipManagerByType(VipManagerType.OrderStorage)?.AddOnManagerAnyStateChangeCallback(_stock.UpdateCapacity);
    }

    /// <summary>
    /// Adds the VIP manager's bonus to the capacity that the storage manager gives: 100 and a bonus
    /// of 20 make 120.
    /// </summary>
    private int CapacityOf(int stack) => Manager.GetStorageCapacity(stack) + _vipManagers.GetWarehouseManagerStorageCapacityMod(stack);

    private void OpenBook(WarehouseView place)
    {
        // IsStuck reads _book, which is set only further down. That works because the line merely
        // keeps the method here; it must not ask before _book is assigned. For a manager's sale
        // with nothing on board, 5 missing for the player and 10 for the manager make 15 to fetch:
        // with 14 in stock it is stuck, with 15 it is not.
        var line = new OrderLine(IsStuck);
        // Market, rewards and line are made once and shared by the sources of orders, so that they
        // use the same prices and queue in the same line.
        var market = new MarketPrice(_gameData, _stock);
        var rewards = EntryPoint.DirectInject(new OrderRewards(City));
        var cooldown = EntryPoint.DirectInject(new OfferCooldown(Settings.OrderTimersData));
        var sales = EntryPoint.DirectInject(new ManualOrders(line, _stock, CreateGenerator(market), rewards, cooldown, _suddenSale));
        var managerSales = new ManagerOrders(line, _stock, new(_stock, market, Manager), rewards, Manager);
        var deliveries = EntryPoint.DirectInject(
            new WorkshopOrders(line, _stock, _gameData.BasicGameData[0].WorkshopOrderCooldownData.OrderCooldown));

        _book = new OrderBook(line, sales, managerSales, deliveries);
        _delivery = EntryPoint.DirectInject(new OrderDelivery(line, rewards, place));
        _waitSkip = EntryPoint.DirectInject(new OfferWaitSkip(sales, cooldown, _gameData, _saves));
        // The event is read when a reward is claimed, not now, so listeners that subscribe later
        // are told too.
        rewards.Claimed += () => OnOrderComplete?.Invoke();
        Manager.AddOnAutomationStateChangeCallback(managerSales.OnAutomationChanged);
        _cheats.RegisterTab(new WarehouseCheats(_stock, rewards, sales).Tab);
    }

    /// <summary>
    /// A sale waits for its claim, a delivery for goods or for its loaders to be woken, and the manager's sale while there is not enough for the
    /// player's too. Loaders start after the warehouse, so a restored line stays as it was until then.
    /// </summary>
    private bool IsStuck(IOrder order) => order.Type switch
    {
        OrderType.ManagerSale or OrderType.Workshop when !EntryPoint.GameLoaded => false,
        OrderType.ManagerSale => !_orderLoaders.AnyLoaderHasProductTypeLoaded(order.ProductType) // they would throw it away
            && _book.Sales.Missing(order.ProductType) is > 0 and var wanted
            && ToFetch(order.ProductType, wanted + order.Missing(), _orderLoaders) > _stock.Count(order.ProductType),
        OrderType.Workshop => !_workshopLoaders.AnyLoaderHasProductTypeLoaded(order.ProductType)
            && (_workshopLoaders.RestsUntilWoken || _stock.Count(order.ProductType) == 0),
        _ => order.IsClaimable(),
    };

    /// <summary>
    /// Workshop deliveries and sales are carried by different fleets, and only the fleet that
    /// serves an order may count its load towards it.
    /// </summary>
    private IProductCarriers LoadersOf(IOrder order) => order.Type == OrderType.Workshop ? _workshopLoaders : _orderLoaders;

    /// <summary>What loaders have on board for an order has left the stacks already.</summary>
    private static int ToFetch(ProductType type, int missing, IProductCarriers loaders) => Math.Max(0, missing - loaders.CountLoaded(type));

    /// <summary>
    /// Puts together what an offer is made of: what is in demand, its price, and the building
    /// materials that may come with it. The draw of materials keeps its weights in the database,
    /// across cities, so the chances survive a change of city.
    /// </summary>
    private SalesOrdersGenerator CreateGenerator(MarketPrice market)
    {
        var demand = EntryPoint.DirectInject(new OrderDemand(_gameData, _stock));
        var pricing = EntryPoint.DirectInject(new SalePricing(Settings, City, market));
        var draw = EntryPoint.DirectInject(new MaterialDraw(Settings.BuildMaterialChancesData, _saves.MaterialWeights));
        var materials = EntryPoint.DirectInject(new MaterialRewards(_gameData, _stock, draw));
        return EntryPoint.DirectInject(new SalesOrdersGenerator(_gameData, City, demand, pricing, materials));
    }

    /// <summary>Only what happens afterwards is saved, and told to the workshop.</summary>
    private void RestoreOrders(WarehouseControllerSnapshot? saved)
    {
        // Without a snapshot, as in a new city, the book stays as it was built. The field is set
        // only after Restore, so a save asked for meanwhile returns early and cannot store a
        // half-restored state.
        var savedOrders = new SavedOrders(_book, City, _gameData.SaleOrdersCount);
        if (saved is not null) savedOrders.Restore(saved);
        _savedOrders = savedOrders;
        foreach (var cycle in _book.Cycles) cycle.Changed += SaveChange;
    }

    /// <summary>The vehicles follow within a second, so that a piece is not found both in their save and in this one.</summary>
    private void SaveChange()
    {
        Save();
        AutoSaver.SaveSoon();
    }

    /// <summary>
    /// Each view is initialised before its Tick joins _updateViews, and they tick in the order in
    /// which they are added.
    /// </summary>
    private void ConnectViews(WarehouseView place)
    {
        // Opening by the button resets the window's position, whereas OpenWindow leaves it as it
        // was.
        _activateButton.SetButtonCallback(_window.ActivateWithResetPosition);
        // The presenters come from an iterator, so each is created, injected and initialised
        // before the next is made.
        foreach (var presenter in CreatePresenters())
        {
            EntryPoint.DirectInject(presenter).Init();
            _updateViews += presenter.Tick;
        }
        var button = EntryPoint.DirectInject(new WarehouseHudButton(_stock, _book));
        var pointer = EntryPoint.DirectInject(new FullWarehousePointer(place, _stock));
        button.Init();
        pointer.Init();
        _updateViews += button.Tick;
        _updateViews += pointer.Tick;
        // Draws at once, so that nothing stale shows until the first tick.
        _updateViews();
    }

    /// <summary>
    /// Relies on OpenBook having set _waitSkip; the boosters' presenter is made only when the test
    /// that brings them is active.
    /// </summary>
    private IEnumerable<WindowPresenter> CreatePresenters()
    {
        yield return new StockPresenter(_stock);
        yield return new OrderLinePresenter(_book, City);
        yield return new OffersPresenter(_book, _stock, _waitSkip!);
        yield return new ManagerOrdersPresenter(_book);
        yield return new WorkshopOrdersPresenter(_book, _stock);
        if (_gameData.IsWorkshopBoostersActiveInTest) yield return new BoostersPresenter();
    }
}
