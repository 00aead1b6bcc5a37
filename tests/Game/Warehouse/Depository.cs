namespace Velmora.Game.Tests;

/// <summary>
/// A whole game in which the test does the work of machines and loaders. A machine earns 10 with a piece for each of its levels; at first
/// there is one of each kind, on the first line.
/// </summary>
internal sealed class Depository : IDisposable
{
    public const ProductType Panel = ProductType.ProductType1, Slice = ProductType.ProductType2, Tempered = ProductType.ProductType3;

    public Depository(GameSetup? setup = null)
    {
        var machines = new StandIn<IGetManufacturer>()
            .Answer(all => all.GetManufactureController(default(ProductType)), arguments => MachinesFor((ProductType)arguments[0]!));
        Game = new GameDriver((setup ?? new()).Replace(machines));
    }

    public GameDriver Game { get; }

    /// <summary>How many lines make each kind.</summary>
    public int[] Lines { get; set; } = [1, 1, 1];

    public IWarehouse Warehouse => Game.Get<IWarehouse>();

    public IOrder? Current => Warehouse.CurrentOrder;

    public WarehouseUiView Window => Game.Get<WarehouseUiView>();

    public IWarehouseStorageManager Manager => Game.Get<IStorageManagers>().GetWarehouseManager;

    public bool HasOffers => Warehouse.ManualOrderIsAvailable;

    /// <summary>A game that was left with these orders, and with so many panels on the first stack.</summary>
    public static GameSetup Saved(WarehouseControllerSnapshot orders, int panels = 10, GameSetup? setup = null)
    {
        orders.Snapshots = [new() { ID = 0, StackContent = [.. new Loader(Panel, panels).Products] }];
        return (setup ?? new()).Saved("warehouse.snapshot", orders);
    }

    public static GameSetup Offering(params IOrder[] offers) =>
        Saved(new() { ManualOrdersAvailable = true, SalesOrders = [.. offers.Select(static offer => offer.GetSnapshot())] });

    public static OrderSnapshot Accepted(IOrder order, int collected = 0)
    {
        var saved = order.GetSnapshot();
        saved.OrderState = OrderState.Accepted;
        saved.CollectedProduct = collected;
        return saved;
    }

    public static SalesOrder Sale(int count = 3, ProductType type = Panel) => new(count, type, 1000, 3, isGoodDeal: false);

    /// <summary>A loader comes and leaves what fits.</summary>
    public Loader Store(int stack, ProductType type, int count) =>
        Await(new Loader(type, count), (loader, done) => Warehouse.AddToStorage(stack, loader.Products, loader, null, done));

    /// <summary>A loader brings the current order so many pieces, or all that it lacks.</summary>
    public Loader Deliver(int? count = null) => Await(
        new Loader(Current!.ProductType, count ?? Current.Missing()),
        (loader, done) => Game.Get<IOrders>().SubmitProduct(loader.Products, loader, null, done));

    /// <summary>Clicks in the warehouse window, which is opened for it.</summary>
    public void Click(string widget)
    {
        Open();
        Game.Click($"{nameof(WarehouseUiView)}/{widget}");
        Game.Until(static () => !ViewHolder.AdActive, within: 20);
        Game.Pass(.1);
    }

    /// <summary>Sends all clients away.</summary>
    public void TurnDown() => Click("other offers");

    public bool Shows(string widget)
    {
        Open();
        return Game.Sees($"{nameof(WarehouseUiView)}/{widget}");
    }

    /// <summary>Hires the warehouse's manager, and upgrades until sales are automatic.</summary>
    public void HireManager()
    {
        RaiseManager();
        Game.CloseWindows();
    }

    /// <summary>The same, and what is open stays so.</summary>
    public void RaiseManager()
    {
        Game.Purse.ManagerCoins = 10_000;
        while (!Manager.IsUnlocked) Manager.IncrementUnlockCondition();
        Game.Get<ICardInventory>().CollectCards(Manager.ID, 200);
        for (int level = 0; level < Manager.AutomationLevelRequirement; level++) Game.Get<IManagerController>().HandleUpgradeManager(Manager.ID);
    }

    public void Dispose() => Game.Dispose();

    private void Open()
    {
        if (Game.Window is not WarehouseUiView) Game.Click(nameof(ActivateWarehousePanelButton));
    }

    private Loader Await(Loader loader, Action<Loader, Action> work)
    {
        bool isDone = false;
        work(loader, () => isDone = true);
        Game.SkipUntil(() => isDone);
        Game.Pass(.1);
        return loader;
    }

    private IPurchaseManufacturer MachinesFor(ProductType type)
    {
        var machine = Relay.Make(typeof(IProductManufacturer), static (member, arguments) =>
            member.Name == nameof(IProductManufacturer.IncomeAtLevel) ? 10d * (int)arguments[0]! : (object)1);
        return (IPurchaseManufacturer)Relay.Make(typeof(IPurchaseManufacturer), (_, line) => (int)line[0]! < Lines[(int)type] ? machine : null);
    }

    /// <summary>Takes everything that it is given.</summary>
    internal sealed class Loader(ProductType type, int count) : IFinishedProductLoaderView
    {
        private readonly List<FinishedProduct> _products = [.. Enumerable.Range(0, count).Select(_ => new FinishedProduct(type, 0, 1, 1))];

        public IReadOnlyList<FinishedProduct> Products => _products;

        public bool AddProduct(FinishedProduct product)
        {
            _products.Add(product);
            return true;
        }

        public void TakeProduct(FinishedProduct product) => _products.Remove(product);

        public void FlushStorage() => _products.Clear();
    }
}
