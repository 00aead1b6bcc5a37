using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>A warehouse in a town that has nothing else. Every machine of the first line earns 10 with a piece; others are not built.</summary>
internal sealed class Depository : IDisposable
{
    private readonly WarehouseDataContainer gameData = GameDataBase.Load<GameData>(GameDataBase.GameDataID).PrepareContainer<WarehouseDataContainer>();

    public Depository()
    {
        Neighbours.Answers["get_GetWarehouseManager"] = _ => Neighbours.Get<IStorageManager>();
        Neighbours.Answers["GetStorageCapacity"] = static stack => stack[0] is 2 ? 5 : 10;
        Neighbours.Answers["GetManufactureController"] = _ => Neighbours.Get<IPurchaseManufacturer>();
        Neighbours.Answers["Manufacturer"] = line => line[0] is 0 ? Neighbours.Get<IProductManufacturer>() : null;
        Neighbours.Answers["IncomeAtLevel"] = static level => 10d * (int)level[0]!;
        foreach (var type in Products) Neighbours.Answers[$"GetProductType{(int)type + 1}Prefab"] = _ => Template(type);
        Start();
    }

    public static ProductType[] Products { get; } = [ProductType.ProductType1, ProductType.ProductType2, ProductType.ProductType3];

    public TestHost Host { get; } = new();

    public Neighbours Neighbours { get; } = new();

    public WarehouseController Warehouse { get; private set; } = null!;

    public WarehouseView View { get; private set; } = null!;

    /// <summary>The process ends, and goes on with what was saved.</summary>
    public void Restart()
    {
        Host.Restart();
        Start();
    }

    public void Pass(double seconds)
    {
        for (double passed = 0; passed < seconds; passed += TestHost.FrameLength) Step();
    }

    public void Step()
    {
        Host.Step();
        GameTime.Cache();
        Warehouse.Tick();
    }

    /// <summary>A loader comes and leaves everything there.</summary>
    public Loader Store(int stack, ProductType type, int count)
    {
        var loader = new Loader();
        for (int i = 0; i < count; i++) loader.AddProduct(new FinishedProduct { ProductType = type });
        Warehouse.AddToStorage(stack, [.. loader.Products], loader, null, () => loader.IsDone = true);
        while (!loader.IsDone) Step();
        return loader;
    }

    public void Dispose() => Host.Dispose();

    private void Start()
    {
        Neighbours.Surround(new ProducePoolController()).Init();
        var town = Host.Add(new SceneObject("town"));
        WarehouseView.Build(new SceneObject("warehouse", town));
        LocationView.Build(town);
        View = town.GetBelow<WarehouseView>()!;
        Warehouse = Neighbours.Surround(new WarehouseController(), town.Get<LocationView>()!);
        Warehouse.AcquireDatabase(new DataBaseController(CityEventType.None));
        Warehouse.AcquireGameData(gameData);
        Warehouse.Init();
    }

    private static SceneObject Template(ProductType type)
    {
        var produce = new SceneObject($"{type}");
        FinishedProductStorageItemView.Build(produce, type, produce.Add(new ModelView()));
        return produce;
    }

    /// <summary>Takes everything that it is given.</summary>
    internal sealed class Loader : IFinishedProductLoaderView
    {
        private readonly List<FinishedProduct> products = [];

        public bool IsDone { get; set; }

        public IReadOnlyList<FinishedProduct> Products => products;

        public bool AddProduct(FinishedProduct product)
        {
            products.Add(product);
            return true;
        }

        public void TakeProduct(FinishedProduct product) => products.Remove(product);

        public void FlushStorage() => products.Clear();
    }
}
