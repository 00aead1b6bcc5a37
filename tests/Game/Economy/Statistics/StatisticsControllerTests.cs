using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class StatisticsControllerTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Neighbours _neighbours = new();
    private readonly Factory _factory = new();
    private readonly Window _window;
    private readonly Button _button;
    private readonly StatisticsController _statistics;

    public StatisticsControllerTests()
    {
        var canvas = SceneObject.Ui("canvas");
        canvas.Add<Canvas>();
        var area = Area.On(canvas, Theme.Factory);
        _button = area.Button("").At(0, 0, 200);
        var opener = _button.Object.Add(new ActivateStatisticsWindowButton());
        _window = SceneObject.Ui("window", canvas).Add<Window>();
        _window.Object.SetActive(false);
        _host.Add(canvas);

        _neighbours.Answer((IPrestige it) => it.CurrentTier, 2);
        _neighbours.Answer((IPrestige it) => it.RequiredPrestigeIndexFor(default, 0), static arguments => (int)arguments[1]! + 1);
        _neighbours.Answer((IGetManufacturer it) => it.GetManufactureController(default(ManufacturingType)),
            arguments => LineOf((ManufacturingType)arguments[0]!));
        _neighbours.Answer((IWelcomeReward it) => it.TimeLimitMinutes, 90f);
        _statistics = _neighbours.Surround(new StatisticsController(), _factory, _window, new[] { opener });
        _statistics.AcquireGameData(GameDataBase.Load<GameData>(GameDataBase.GameDataID).PrepareContainer<BasicGameDataContainer>());
        _statistics.Init();
    }

    public void Dispose() => _host.Dispose();

    private IPurchaseManufacturer LineOf(ManufacturingType type)
    {
        var line = new Neighbours();
        line.Answer((IPurchaseManufacturer it) => it.Manufacturer(0), arguments => (type switch
        {
            ManufacturingType.Oven => _factory.Ovens,
            ManufacturingType.Slicing => _factory.Slicers,
            _ => _factory.Temperers,
        })[(int)arguments[0]!]);
        return line.Get<IPurchaseManufacturer>();
    }

    [Fact]
    public void An_empty_factory_earns_nothing()
    {
        Assert.Equal(2, _window.OfflineLimit);
        Assert.Equal((0, 0), (_statistics.ProductionIncome, _statistics.ProductionIncomeWithoutSpeedMod));
        _host.Click(_button);
        Assert.Equal((0, 0, 0), (_window.General.ProductIncome, _window.Lines[0].TotalProductionTime, _window.Lines[1].TotalProductionTime));
        Assert.Null(_window.Best);
    }

    [Fact]
    public void A_factory_earns_what_its_machines_and_its_people_earn()
    {
        _factory.Tanks = [Machine(5, 30, 10), Machine(7, 42, 10)];
        _factory.Ovens[0] = Machine(60, 450, 8);
        _factory.Slicers[0] = Machine(25, 200, 6);
        _factory.Temperers[0] = Machine(15, 240, 4);
        _factory.Ovens[2] = Machine(300, 450, 8);
        _factory.Slicers[1] = Machine(0, 0, 2);
        _factory.Pickers = new Brigade(3, 20, 4);
        _factory.Waterers = new Brigade(0, 9, 2);
        const double Machines = 30 + 42 + 450 + 200 + 240 + 450;

        Assert.Equal(Machines + 20, _statistics.ProductionIncome);
        Assert.Equal(Machines / 2 + 20, _statistics.ProductionIncomeWithoutSpeedMod);
        Assert.Empty(_window.Lines);

        _host.Click(_button);
        Assert.Equal([5, 4, 0, 8], Enumerable.Range(0, 4).Select(line => _window.Lines[line].TotalProductionTime));
        Assert.Equal((Machines + 20, 6 + (100 + 300) / 2), (_window.General.ProductionIncome, _window.General.ProductIncome));
        Assert.Equal(5400, _window.General.OfflineLimit);
        Assert.Equal((_factory.Ovens[0]!.Income, 30), (_window.Best!.Income, _window.Worst!.IncomePerMinute));
        Assert.Equal([true, true, false], Enumerable.Range(1, 3).Select(line => _window.Lines[line].Get(ManufacturingType.Oven).Available));
        Assert.False(_window.Lines[2].Get(ManufacturingType.Slicing).Working);
    }

    [Fact]
    public void A_bush_takes_as_long_as_its_picking_and_its_watering()
    {
        _factory.Fields = [new Field(5, 1.5f), new Field(7, 1)];
        _factory.Pickers = new Brigade(2, 20, 4);
        _factory.Waterers = new Brigade(0, 9, 3);
        _host.Click(_button);
        Assert.Equal(new FieldsStats(2, 12, 2, 2.5, 0, 0, 5 - 10000, 29), _window.Fields);
        _factory.Waterers = new Brigade(2, 9, 3);
        _ = _statistics.ProductionIncome;
        Assert.Equal(new FieldsStats(2, 12, 2, 2.5, 2, 1.5, 8, 29), _window.Fields);
    }

    /// <summary>Works twice as fast as it would by itself.</summary>
    private static IProductManufacturer Machine(double income, double perMinute, float seconds)
    {
        var machine = new Neighbours();
        machine.Answer((IProductManufacturer it) => it.Income, _ => income);
        machine.Answer((IProductManufacturer it) => it.IncomePerMinute, _ => perMinute);
        machine.Answer((IProductManufacturer it) => it.IncomePerMinuteWithoutSpeedMod, _ => perMinute / 2);
        machine.Answer((IBuilding it) => it.OptimizationLevel, 3);
        machine.Answer((IProductManufacturer it) => it.ManufactureTime(0), arguments => (int)arguments[0]! == 3 ? seconds : 0);
        return machine.Get<IProductManufacturer>();
    }

    private sealed record Brigade(int Count, double IncomePerMinute, float WorkingTime) : IBrigade;

    private sealed record Field(int Bushes, float Slowness) : IFieldController
    {
        public float ActualWorkingTime(float processingTime) => processingTime * Slowness;

        public int GetBushesWithBerriesCount() => Bushes;
    }

    private sealed class Factory : IRecyclingStatistics, IBrigadesController
    {
        public IProductManufacturer[] Tanks { get; set; } = [];
        public IProductManufacturer?[] Ovens { get; } = new IProductManufacturer[3];
        public IProductManufacturer?[] Slicers { get; } = new IProductManufacturer[3];
        public IProductManufacturer?[] Temperers { get; } = new IProductManufacturer[3];
        public IReadOnlyList<IFieldController> Fields { get; set; } = [];
        public IBrigade Pickers { get; set; } = new Brigade(0, 0, 0);
        public IBrigade Waterers { get; set; } = new Brigade(0, 0, 0);
        public double IncomeOfWorkers => 0;
        public bool IsPickedBare => false;

        public bool IsThirsty => false;

        public IBrigade PickersBrigades => Pickers;
        public IBrigade WateringManBrigades => Waterers;
        public IReadOnlyList<IProductManufacturer> SyrupTanks => Tanks;

        public event Action? OnWatering { add { } remove { } }
        public event Action? OnPickBerry { add { } remove { } }

        public void BuyPickers() { }
        public void BuyWateringMan() { }
        public void UpgradePickers() { }
        public void UpgradeWatering() { }
        public void CheatSetTrees(string treeId) { }

        public void CheatSetState(BerryBushState state) { }
    }

    /// <summary>Keeps what it is shown.</summary>
    private sealed class Window : StatisticsViewBase
    {
        public int OfflineLimit { get; private set; }
        public GeneralStats General { get; private set; }
        public FieldsStats Fields { get; private set; }
        public Dictionary<int, ProductionLineStats> Lines { get; } = [];
        public ManufacturerStats? Best { get; private set; }
        public ManufacturerStats? Worst { get; private set; }

        public override void Initialize() { }

        public override void SetOfflineLimit(int hours) => OfflineLimit = hours;

        public override void UpdateStats(GeneralStats stats) => General = stats;

        public override void UpdateStats(FieldsStats stats) => Fields = stats;

        public override void UpdateStats(int line, ProductionLineStats stats) => Lines[line] = stats;

        public override void SetMarks(ManufacturerStats? best, ManufacturerStats? worst) => (Best, Worst) = (best, worst);
    }
}
