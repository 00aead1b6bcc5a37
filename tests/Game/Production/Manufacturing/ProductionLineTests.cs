using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class ProductionLineTests
{
    private readonly StandIn<ITaskBehaviour> _tasks =
        new StandIn<ITaskBehaviour>().Instead(tasks => tasks.ProcessActiveTaskChange(default, default, "", 0));

    [Fact]
    public void An_oven_bakes_what_is_delivered_pays_for_each_panel_and_rests_when_its_stack_is_full()
    {
        using var game = new GameDriver(Lines().Saved("ovens.snapshots", Machines(Machine(0)))
            .Sheet<BuildingsData>(row => row.ProduceStorageCapacity = 2));
        var (ovens, oven) = (game.Get<IOven>(), Oven(game));
        int unloaded = 0;

        ovens.AddToStorage(3, 0, null, null, () => unloaded++);
        game.Pass(.9);
        Assert.Equal((3, 0, 3, 3), (unloaded, oven.Capsules, oven.GetSnapshot().CapsulesStored, ovens.GetStorageAvailableSpace(0)));
        game.Skip(100);

        Assert.Equal((1, 2, MachineState.IdleState), (oven.Capsules, ovens.ItemsInStorage(0), oven.CurrentState));
        Assert.Equal(2 * (8.88 + 17.8) / 2, game.Purse.Money, .001);
        Assert.Equal("Product1 Product Product1 Product", Produced());
        Assert.Equal(0, ovens.GetStorageAvailableSpace(1));
    }

    [Fact]
    public void A_whole_line_makes_four_tempered_slices_of_a_capsule_in_the_colours_of_their_cuts()
    {
        using var game = new GameDriver(WholeLine());
        double pay = Oven(game).Income + game.Get<IPanelSlicing>().Manufacturer(0)!.Income + 4 * game.Get<IPanelBurning>().Manufacturer(0)!.Income;

        game.SkipUntil(() => game.Get<IPanelBurning>().ItemsInStorage(0) == 4, within: 80);

        Assert.Equal(pay, game.Purse.Money, pay * 1e-6);
        Assert.Equal((1, 4, 4, 4), (Count("Product1"), Count("Product2"), Count("Product3"), Count("Product")));
        var (tempered, town) = (game.Get<IPanelBurning>().GetFinishedProductStorage(0)!.GetArray(), game.Get<LocationView>());
        Assert.All(tempered, static slice => Assert.Equal((ProductType.ProductType3, 255), (slice.ProductType, slice.Color.A)));
        Assert.Equal(tempered, town.GetTemperingManufacturerView(0).Products);
        Assert.Empty(town.GetOvenManufacturerView(0).Products.Concat(town.GetSlicingManufacturerView(0).Products));
    }

    [Theory]
    [InlineData(ManufacturingType.Oven, MachineState.ManufacturingState)]
    [InlineData(ManufacturingType.Slicing, MachineState.LoadingState)]
    [InlineData(ManufacturingType.Tempering, MachineState.LoadingState)]
    [InlineData(ManufacturingType.Tempering, MachineState.ManufacturingState)]
    public void A_restart_neither_loses_nor_doubles_what_is_in_a_machine_or_on_its_crane(ManufacturingType type, MachineState state)
    {
        using var game = new GameDriver(WholeLine());
        Manufacturer At(ManufacturingType kind) => (Manufacturer)game.Get<IGetManufacturer>().GetManufactureController(kind).Manufacturer(0)!;
        game.SkipUntil(() => At(type).CurrentState == state);
        // A slicer cuts four new slices after a restart, whatever it had cut before.
        int cut = type == ManufacturingType.Tempering ? Count("Product2") : 0;

        game.Restart();
        game.Skip(90);

        Assert.Equal(4 + cut, At(ManufacturingType.Tempering).Products.CurrentLoad);
    }

    [Fact]
    public void A_slicer_waits_for_four_free_places()
    {
        var slicer = Machine(0);
        slicer.StoredFinishedProduct = [.. Enumerable.Range(0, 9).Select(static _ => new FinishedProduct(ProductType.ProductType2, 0, 1, 1))];
        using var game = new GameDriver(Lines().Saved("ovens.snapshots", Machines(Machine(0, capsules: 1)))
            .Saved("slicing.snapshots", Machines(slicer)));
        game.Skip(35);
        Assert.Equal((1, 9), (game.Get<IOven>().ItemsInStorage(0), game.Get<IPanelSlicing>().ItemsInStorage(0)));

        game.Get<IPanelSlicing>().GetFinishedProductStorage(0)!.Take();
        game.Skip(35);
        Assert.Equal((0, 12), (game.Get<IOven>().ItemsInStorage(0), game.Get<IPanelSlicing>().ItemsInStorage(0)));
    }

    [Fact]
    public void Only_the_next_machine_is_sold_once_and_it_survives_a_kill()
    {
        using var game = new GameDriver(Lines(money: 10_000));
        var ovens = game.Get<IOven>();
        foreach (int id in (int[])[1, 0, 0]) ovens.PurchaseManufacturer(id, isFromEquipmentWindow: false);
        ovens.UpgradeManufacturer(0);
        double left = 10_000 - ovens.PurchasePrice(0) - ovens.Manufacturer(0)!.UpgradePriceAtLevel(1);
        game.Pass(2.5);

        game.Kill();

        Assert.Equal((2, null, left), (Oven(game).Level, game.Get<IOven>().Manufacturer(1), game.Purse.Money));
        Assert.Same(Oven(game), game.Get<IGetBuilding>().GetBuilding("Furnace1"));
    }

    [Fact]
    public void Saved_machines_that_make_no_sense_are_set_right()
    {
        var odd = new ManufacturerSnapshot
        {
            ID = 1, Level = -4, OptimizationLevel = 900, CapsulesStored = 70, StateName = "manufacturingstate",
            StoredFinishedProduct = [null!, new(ProductType.ProductType3, 0, 1, 1), new(ProductType.ProductType1, 0, 1, 1)],
        };
        using var game = new GameDriver(Lines().Saved("ovens.snapshots", Machines(Machine(7), odd, Machine(1))));
        game.Pass(.1);

        var mended = Oven(game, 1);
        Assert.Equal((1, 1, 51, 5, 1), (Oven(game).Level, mended.Level, mended.OptimizationLevel, mended.Capsules, mended.Products.CurrentLoad));
        Assert.Null(game.Get<IOven>().Manufacturer(2));
    }

    [Fact]
    public void In_an_event_city_later_machines_double_the_income_of_those_before_them()
    {
        var inEventCity = false;
        using var game = new GameDriver(WholeLine().Replace(new StandIn<ICityEvents>().Answer(events => events.InEventCity, _ => inEventCity)));
        IPurchaseManufacturer[] stages = [game.Get<IOven>(), game.Get<IPanelSlicing>(), game.Get<IPanelBurning>()];
        double[] usual = [.. stages.Select(static stage => stage.Manufacturer(0)!.Income)];

        inEventCity = true;

        Assert.Equal([4, 2, 1], stages.Select((stage, i) => stage.Manufacturer(0)!.Income / usual[i]));
    }

    [Fact]
    public void The_first_oven_is_quick_during_its_lesson_and_no_machine_is_thrown_by_a_clock_that_stands_still()
    {
        using var game = new GameDriver(Lines(money: 300));
        ((OvenController)game.Get<IOven>()).EnableTutorial(TutorialStep.BuyOven);
        game.Get<IOven>().PurchaseManufacturer(0, isFromEquipmentWindow: false);
        Assert.Equal(10, Oven(game).ManufactureTime(1));

        ((OvenController)game.Get<IOven>()).DisableTutorial(TutorialStep.BuyOven);
        Clock.Scale = 0;
        Assert.Equal(30, Oven(game).ManufactureTime(1));
        Assert.True(double.IsFinite(Oven(game).Income));
    }

    [Theory]
    [InlineData("Build all available factories", 7, "666 666 666 666 666 666 666 666 666 666 666")]
    [InlineData("Build all available factories", 1, "666 666 666 0 0 666 0 0 0 0 0")]
    [InlineData("Build for playtest", 7, "333 333 333 333 333 333 333 0 0 0 0")]
    public void Testers_build_what_the_tier_allows(string cheat, int tier, string levels)
    {
        var menu = new StandIn<IAddCheatTab>().Instead(menu => menu.RegisterTab(null!));
        using var game = new GameDriver(new GameSetup { Tier = tier }.Replace(menu));

        menu.Calls(menu => menu.RegisterTab(null!)).SelectMany(static call => ((CheatTab)call[0]!).CheatItems).OfType<ButtonCheatItem>()
            .Last(item => item.Name.EndsWith(cheat, StringComparison.Ordinal)).OnClick();

        var machines = game.Get<IGetManufacturer>();
        Assert.Equal(levels,
            string.Join(' ', MachineOrder.All.Select(one => machines.GetManufactureController(one.Type).Manufacturer(one.Id)?.Level ?? 0)));
    }

    internal static ManufacturerSnapshot Machine(int id, int capsules = 0, int level = 1, int optimization = 1) =>
        new() { ID = id, Level = level, OptimizationLevel = optimization, CapsulesStored = capsules };

    internal static ManufacturerSnapshots Machines(params ManufacturerSnapshot[] machines) => new() { Snapshots = machines };

    private static OvenManufacturer Oven(GameDriver game, int id = 0) => (OvenManufacturer)game.Get<IOven>().Manufacturer(id)!;

    /// <summary>The warehouse has no room, so no loader fetches anything.</summary>
    private GameSetup Lines(double money = 0) => new GameSetup { Money = money }.Replace(_tasks)
        .Replace(new StandIn<IWarehouse>().Answer(warehouse => warehouse.GetStorageToAdd(), (int?)null));

    private GameSetup WholeLine() => Lines().Saved("ovens.snapshots", Machines(Machine(0, capsules: 1)))
        .Saved("slicing.snapshots", Machines(Machine(0))).Saved("tempering.snapshots", Machines(Machine(0)));

    private string Produced() => string.Join(' ', _tasks.Calls(tasks => tasks.ProcessActiveTaskChange(default, default, "", 0))
        .Where(static call => call[0] is TaskType.Produce).Select(static call => call[2]));

    private int Count(string product) => Produced().Split(' ').Count(name => name == product);
}
