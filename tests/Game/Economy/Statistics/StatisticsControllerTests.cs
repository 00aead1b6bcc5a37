using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class StatisticsControllerTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly Neighbours neighbours = new();
    private readonly Factory factory = new();
    private readonly Window window;
    private readonly Button button;
    private readonly StatisticsController statistics;

    public StatisticsControllerTests()
    {
        var canvas = SceneObject.Ui("canvas");
        canvas.Add<Canvas>();
        var area = Area.On(canvas, Theme.Factory);
        button = area.Button("").At(0, 0, 200);
        var opener = button.Object.Add(new ActivateStatisticsWindowButton());
        window = SceneObject.Ui("window", canvas).Add<Window>();
        window.Object.SetActive(false);
        host.Add(canvas);

        neighbours.Answer((IPrestige it) => it.CurrentTier, 2);
        neighbours.Answer((IPrestige it) => it.RequiredPrestigeIndexFor(default, 0), static arguments => (int)arguments[1]! + 1);
        neighbours.Answer((IGetManufacturer it) => it.GetManufactureController(default(ManufacturingType)),
            arguments => LineOf((ManufacturingType)arguments[0]!));
        neighbours.Answer((IWelcomeReward it) => it.TimeLimitMinutes, 90f);
        statistics = neighbours.Surround(new StatisticsController(), factory, window, new[] { opener });
        statistics.AcquireGameData(GameDataBase.Load<GameData>(GameDataBase.GameDataID).PrepareContainer<BasicGameDataContainer>());
        statistics.Init();
    }

    public void Dispose() => host.Dispose();

    private IPurchaseManufacturer LineOf(ManufacturingType type)
    {
        var line = new Neighbours();
        line.Answer((IPurchaseManufacturer it) => it.Manufacturer(0), arguments => (type switch
        {
            ManufacturingType.Oven => factory.Ovens,
            ManufacturingType.Slicing => factory.Slicers,
            _ => factory.Temperers,
        })[(int)arguments[0]!]);
        return line.Get<IPurchaseManufacturer>();
    }

    [Fact]
    public void An_empty_factory_earns_nothing()
    {
        Assert.Equal(2, window.OfflineLimit);
        Assert.Equal((0, 0), (statistics.ProductionIncome, statistics.ProductionIncomeWithoutSpeedMod));
        host.Click(button);
        Assert.Equal((0, 0, 0), (window.General.ProductIncome, window.Lines[0].TotalProductionTime, window.Lines[1].TotalProductionTime));
        Assert.Null(window.Best);
    }

    [Fact]
    public void A_factory_earns_what_its_machines_and_its_people_earn()
    {
        factory.Tanks = [Machine(5, 30, 10), Machine(7, 42, 10)];
        factory.Ovens[0] = Machine(60, 450, 8);
        factory.Slicers[0] = Machine(25, 200, 6);
        factory.Temperers[0] = Machine(15, 240, 4);
        factory.Ovens[2] = Machine(300, 450, 8);
        factory.Slicers[1] = Machine(0, 0, 2);
        factory.Pickers = new Brigade(3, 20, 4);
        factory.Waterers = new Brigade(0, 9, 2);
        const double Machines = 30 + 42 + 450 + 200 + 240 + 450;

        Assert.Equal(Machines + 20, statistics.ProductionIncome);
        Assert.Equal(Machines / 2 + 20, statistics.ProductionIncomeWithoutSpeedMod);
        Assert.Empty(window.Lines);

        host.Click(button);
        Assert.Equal([5, 4, 0, 8], Enumerable.Range(0, 4).Select(line => window.Lines[line].TotalProductionTime));
        Assert.Equal((Machines + 20, 6 + (100 + 300) / 2), (window.General.ProductionIncome, window.General.ProductIncome));
        Assert.Equal(5400, window.General.OfflineLimit);
        Assert.Equal((factory.Ovens[0]!.Income, 30), (window.Best!.Income, window.Worst!.IncomePerMinute));
        Assert.Equal([true, true, false], Enumerable.Range(1, 3).Select(line => window.Lines[line].Get(ManufacturingType.Oven).Available));
        Assert.False(window.Lines[2].Get(ManufacturingType.Slicing).Working);
    }

    [Fact]
    public void A_bush_takes_as_long_as_its_picking_and_its_watering()
    {
        factory.Fields = [new Field(5, 1.5f), new Field(7, 1)];
        factory.Pickers = new Brigade(2, 20, 4);
        factory.Waterers = new Brigade(0, 9, 3);
        host.Click(button);
        Assert.Equal(new FieldsStats(2, 12, 2, 2.5, 0, 0, 5 - 10000, 29), window.Fields);
        factory.Waterers = new Brigade(2, 9, 3);
        _ = statistics.ProductionIncome;
        Assert.Equal(new FieldsStats(2, 12, 2, 2.5, 2, 1.5, 8, 29), window.Fields);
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
