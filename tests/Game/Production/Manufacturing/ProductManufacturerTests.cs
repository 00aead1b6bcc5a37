using System.Numerics;

namespace Velmora.Game.Tests;

public sealed class ProductManufacturerTests
{
    private readonly Neighbours _neighbours = new Neighbours()
        .Answer((IIncomeMod it) => it.IncomeModifier(default, 0), 3d)
        .Answer((ITrees it) => it.GetTreeEffect("", default), 1.5f)
        .Answer((IPlayerOfficeModifiers it) => it.GetOfficeEffectByType(default), 2f)
        .Answer((IParkCityTradePosts it) => it.GetTradePosts(default, ""), [])
        .Answer((IParkCityTradePosts it) => it.GetTradePostEffectValue(default, ""),
            static type => type[0] is ParkTradePostEffectType.Income ? 1f : .25f);

    [Theory]
    [InlineData(1, 2.2, 30)]
    [InlineData(2, 2.3, 46.5)]
    [InlineData(3, 2.5, 72.1)]
    [InlineData(1000, 5.07e30, 4.15e191)]
    [InlineData(3998, 7.01e121, double.PositiveInfinity)]
    [InlineData(3999, 7e122, double.PositiveInfinity)]
    public void Every_level_and_every_step_of_speed_costs_more_than_the_one_before(int level, double price, double optimizationPrice)
    {
        _neighbours.Answer((IParkCityTradePosts it) => it.GetTradePostEffectValue(default, ""), 0f);
        var machine = new Machine(_neighbours);
        Assert.Equal((price, optimizationPrice),
            (Rounded(machine.UpgradePriceAtLevel(level)), Rounded(machine.UpgradeOptimizationPriceAtLevel(level))));
    }

    [Fact]
    public void Trade_posts_take_a_share_off_every_price_but_the_last()
    {
        var machine = new Machine(_neighbours);
        Assert.Equal((22.5, 7e122), (machine.UpgradeOptimizationPrice, machine.UpgradePriceAtLevel(3999)));
    }

    [Theory]
    [InlineData(1, 1, 20)]
    [InlineData(24, 1, 250)]
    [InlineData(25, 1, 520)]
    [InlineData(50, 1, 3060)]
    [InlineData(50, 21, 3060)]
    public void A_product_pays_by_the_level_and_its_milestones_however_fast_it_is_made(int level, int optimization, double plain)
    {
        const double Everything = 3 * 1.5 * 1.5 * 2 * 2, Minutes = 30 / 60d;
        Assert.Equal(plain * Everything * Minutes, new Machine(_neighbours).IncomeAtLevel(level, optimization), plain * 1e-5);
    }

    [Fact]
    public void A_manager_who_is_missing_takes_away_what_those_before_him_add()
    {
        var effects = new Dictionary<VipManagerType, float>
        {
            [VipManagerType.IncomePositions] = 7, [VipManagerType.IncomeAndSpeed] = 3, [VipManagerType.FurnaceMedal] = 5,
        };
        _neighbours.Answer((IVipManagers it) => it.GetVipManagerByType(default),
            asked => effects.TryGetValue((VipManagerType)asked[0]!, out float effect)
            ? new Neighbours().Answer((IVipManager it) => it.Effect1, effect).Get<IVipManager>()
            : null);
        var manager = new Neighbours().Answer((IManufacturerManager it) => it.Modifier, 4d).Get<IManufacturerManager>();
        _neighbours.Answer((IManufacturerManagers it) => it.GetManufacturerManager(""), manager);
        var machine = new Machine(_neighbours);
        _ = machine.Income;
        Assert.Equal((4, 15, 2.25f, 4, 540),
            (machine.ManagerMod, machine.VipManagersMod, machine.TreesMod, machine.PlayerOfficeMod, machine.OverallMod));
    }

    [Theory]
    [InlineData(23, false, false, 24, "grade 0")]
    [InlineData(24, false, true, 24, "")]
    [InlineData(24, true, false, 25, "grade 1, manager 2, Add 3,")]
    [InlineData(49, true, false, 49, "")]
    [InlineData(49, false, true, 50, "grade 2, manager 2, Add 3,")]
    [InlineData(50, false, false, 51, "grade 2")]
    [InlineData(51, true, true, 51, "")]
    public void The_step_to_another_look_takes_a_manager_and_fills_the_pig_bank(int level, bool first, bool second, int reached, string told)
    {
        _neighbours.Answer((IManufacturerManagers it) => it.CanUpgradeToOptimization1(""), _ => first);
        _neighbours.Answer((IManufacturerManagers it) => it.CanUpgradeToOptimization2(""), _ => second);
        _neighbours.Answer((IManufacturerManagers it) => it.FigureAt("", 0), static asked => (int)asked[1]! + 1);
        var machine = new Machine(_neighbours, level);
        machine.UpgradeOptimization();
        Assert.Equal((reached, told), (machine.OptimizationLevel, string.Join(", ", machine.Shown.Concat(_neighbours.Told()))));
    }

    [Theory]
    [InlineData(23, 0)]
    [InlineData(24, 1)]
    [InlineData(49, 0)]
    [InlineData(4000, 0)]
    public void A_milestone_fills_the_pig_bank_unless_it_is_the_last(int level, int times)
    {
        _neighbours.Answer((IPigBank it) => it.Is081ActiveInTest, true);
        var machine = new Machine(_neighbours);
        machine.CheatSetLevel(level);
        machine.UpgradeLevel();
        Assert.Equal(Math.Min(level + 1, 4000), machine.Level);
        Assert.Equal(Enumerable.Repeat("Add 10,", times), _neighbours.Told());
    }

    private static double Rounded(double price) => double.Parse($"{price:g3}", System.Globalization.CultureInfo.InvariantCulture);

    /// <summary>An oven in the second line that writes down what it is to show.</summary>
    private sealed class Machine : ProductManufacturer
    {
        private static readonly BuildingsData Data = new()
        {
            BuildingID = "Furnace2", BaseIncome = 10, IncomeMod = 10, BaseManufactureTime = 30,
            BaseCostUpdatePerformance = 30, ModCostUpdatePerformance = 1.55f,
            BaseLevelCost = .7f, ModLevelCost = .07f, MaximumOptimizationLevel = 51, MaxLevelUpgradePrice = 7e122,
        };

        private static readonly BuildingsUpgradeData Milestones = new()
        {
            BuildingID = "Furnace2", LevelData = [new() { MicroCountRequired = 25, Mod = 2 }, new() { MicroCountRequired = 50, Mod = 3 }],
        };

        public Machine(Neighbours neighbours, int optimization = 1) : base(1, Data, Milestones, neighbours.Surround(new ManufacturerServices()),
            new(VipManagerType.FurnaceMedal, ["Furnace2", "line2"],
                PlayerOfficeItemEffectType.IncomeFactory, PlayerOfficeItemEffectType.IncomeLine2)) =>
            OptimizationLevel = optimization;

        public List<string> Shown { get; } = [];

        public override int AnalyticsItemNumber => 3;
        public override Vector3 ViewCameraPosition => default;
        public override bool LacksMaterial => false;

        public override bool LacksRoom => false;

        public override bool HasNoStock => false;
        public override double IncomeWithoutSpeedMod => 0;
        public override double IncomePerMinuteWithoutSpeedMod => 0;
        public override float ManufactureTimeWithoutSpeedMod => 0;

        public override float ManufactureTime(int optimizationLevel) => 30 - .5f * (optimizationLevel - 1);

        public override void ActivateWindowView() { }

        protected override void OnOptimized(int grade) => Shown.Add($"grade {grade}");

        protected override void ShowManager(int figure) => Shown.Add($"manager {figure}");
    }
}
