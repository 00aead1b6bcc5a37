using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class TaskChainTests
{
    private const string Primary = "TasksWindowView/primary", Secondary = "TasksWindowView/secondary";

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Reports_count_for_the_shown_tasks_and_a_claim_pays_once_however_the_game_ends(bool inBlocks)
    {
        using var game = new GameDriver(Chain(inBlocks, Sell(1), Row(2, "Orders", "Make", "Client", 2), Sell(3), Sell(4)));
        int crystals = game.Purse.Crystals;
        Report(game, TaskType.Make, Progression.Workshop, "Orders", 1);
        Report(game, TaskType.Sell, Progression.Product, "product", 1);
        Report(game, TaskType.Sell, Progression.Product, "Product", 7);
        game.Restart();
        Assert.Equal([7, 0, 7], Shown(game, static task => task.CurrentValue));
        Assert.Contains("7/10", game.Texts(Primary));

        Report(game, TaskType.Sell, Progression.Product, "Product", 5);
        var claimed = game.Get<ITaskBehaviour>().GetAllTasks()[0]!;
        game.Click($"{Primary}/claim");
        game.Get<ITask>().HandleTaskRewardClaim(claimed);
        game.Pass(1.1);
        game.Kill();

        Assert.Equal(crystals + 5, game.Purse.Crystals);
        Assert.Equal([2, 3, 4], Shown(game, static task => task.TaskNumber));
        Assert.Equal([0, 12, 0], Shown(game, static task => task.CurrentValue));
        game.Click(Secondary); // its words do what the button does
        Assert.Equal([2, 4], Shown(game, static task => task.TaskNumber));
    }

    [Fact]
    public void Under_the_mouse_the_next_task_comes_a_moment_after_the_claim()
    {
        using var game = new GameDriver(Chain(true, Sell(1), Sell(2), Sell(3), Sell(4)));
        Report(game, TaskType.Sell, Progression.Product, "Product", 12);
        game.Click($"{Primary}/claim");
        game.Pass(1);
        Assert.False(game.Sees($"{Primary}/go"));
        game.Pass(3);
        Assert.True(game.Sees($"{Primary}/go"));
    }

    [Fact]
    public void A_task_keeps_its_card_and_the_next_one_comes_where_the_claimed_one_stood()
    {
        using var game =
            new GameDriver(Chain(true, Sell(1), Row(2, "Orders", "Make", "Client", 20), Row(3, "Orders", "Make", "Client", 30), Sell(4)));
        for (int claims = 0; claims < 2; claims++)
        {
            Assert.Equal(("0/20", "0/30"), (Progress(Secondary), Progress("TasksWindowView/tertiary")));
            Report(game, TaskType.Sell, Progression.Product, "Product", 12);
            game.Click($"{Primary}/claim");
            game.Host.Move(default);
            game.Pass(.1);
        }
        Assert.Equal(("0/20", "0/30"), (Progress(Secondary), Progress("TasksWindowView/tertiary")));
        Assert.False(game.Sees($"{Primary}/go"));

        game.Click(nameof(ActivateShopWindowButton));
        game.Pass(1);
        game.CloseWindows();
        game.Pass(1);
        Assert.Equal(("0/20", "0/30"), (Progress(Primary), Progress(Secondary)));

        string? Progress(string card) => game.Texts(card).FirstOrDefault(static text => text.Contains('/'));
    }

    [Fact]
    public void A_task_that_asks_for_more_of_the_same_comes_after_the_one_before_it()
    {
        using var game = new GameDriver(Chain(true, Row(1, "syrup1", "Increase", "Macro", 10), Sell(2), Row(3, "Orders", "Make", "Client", 2),
            Row(4, "syrup1", "Increase", "Macro", 25), Row(5, "Furnace1", "Buy", "Building", 1)));
        Report(game, TaskType.Sell, Progression.Product, "Product", 12);
        game.Click($"{Secondary}/claim");
        Assert.Equal([1, 3, 5], Shown(game, static task => task.TaskNumber));
        game.Get<IGetManufacturer>().Recycler.CheatUpgrade(0, 10);
        game.Get<ITaskBehaviour>().UpdateBuildingTask("syrup1");
        game.Click($"{Primary}/claim");
        Assert.Equal([3, 4, 5], Shown(game, static task => task.TaskNumber));
    }

    [Theory]
    [InlineData("Pickers", "Hire")]
    [InlineData("BerryTruck", "Hire")]
    [InlineData("syrup1", "Optimize")]
    [InlineData("Workshop", "Build")]
    public void Only_one_task_at_a_time_is_about_the_same_thing(string obj, string action)
    {
        using var game = new GameDriver(Chain(true, Row(1, obj, action, "None", 11), Row(2, obj, action, "None", 12), Sell(3), Sell(4)));
        Assert.Equal([1, 3, 4], Shown(game, static task => task.TaskNumber));
    }

    [Fact]
    public void A_box_that_was_still_owed_when_the_game_was_killed_comes_once_after_the_start()
    {
        var boxes = new StandIn<ILootboxes>();
        using var game = new GameDriver(Chain(true, Row(1, "Product", "Sell", "Product", 1, second: "FreeLootbox"), Sell(2)).Replace(boxes));
        int Opened() => boxes.Calls(it => it.Open("", LootboxActionBy.free, null, false)).Count;
        Report(game, TaskType.Sell, Progression.Product, "Product", 1);
        game.Get<ITask>().HandleCurrentTaskRewardClaim();
        game.Pass(1.1);
        Assert.Equal(0, Opened());

        game.Kill();
        game.Until(() => Opened() == 1);
        game.Pass(1.1);
        game.Kill();
        game.Pass(3);
        Assert.Equal(1, Opened());
    }

    [Fact]
    public void An_owed_box_that_nobody_knows_any_more_holds_up_no_other()
    {
        using var game = new GameDriver(new GameSetup().Saved("tasks.pendingLootboxes", "OldLootbox FreeLootbox").ExpectError("OldLootbox"));
        game.Until(static () => LootboxesController.IsLootboxWindowActive);
    }

    [Fact]
    public void A_box_waits_for_a_lesson_that_has_begun_after_the_reward_before_it()
    {
        using var game = new GameDriver(BeforeLessonOfOven(Row(1, "Product", "Sell", "Product", 1, second: "FreeLootbox")));
        var tutorial = game.Get<ITutorialBehaviour>();
        Report(game, TaskType.Sell, Progression.Product, "Product", 1);
        game.Get<ITask>().HandleCurrentTaskRewardClaim();
        game.Purse.Money = 1e6;

        game.Until(() =>
        {
            game.Get<ITutorialController>().SetStartAttemptState(true); // it begins with the first quiet frame
            return tutorial.IsShowingTutorial;
        });
        game.Pass(3);
        Assert.False(LootboxesController.IsLootboxWindowActive);

        for (int frames = 0; frames < 600 && tutorial.IsShowingTutorial; frames++) Pupil.Follow(game);
        game.Until(static () => LootboxesController.IsLootboxWindowActive);
    }

    [Fact]
    public void A_hint_does_not_replace_a_window_that_was_opened_on_its_way()
    {
        using var game = new GameDriver(Chain(true, Row(1, "Pickers", "Hire", "None", 9)));
        game.Click($"{Primary}/go");
        game.Click(nameof(ActivateSettingsWindow));

        game.Pass(1);

        Assert.IsType<SettingsWindow>(game.Window);
    }

    [Fact]
    public void A_hint_leaves_camera_and_windows_to_a_lesson_that_has_begun_on_its_way()
    {
        using var game = new GameDriver(BeforeLessonOfOven(Row(1, "Pickers", "Hire", "None", 9))
            .Saved("selectedTutorialCheat", TutorialStep.BuyOven, SaveType.CityDependent)
            .AtStart(static () => CheatsController.IsCheatsButtonActive = true));
        game.Click($"{Primary}/go");
        game.Host.Press(Engine.Key.F5); // begins the lesson
        Assert.True(game.Get<ITutorialBehaviour>().IsShowingTutorial);
        var sight = game.Get<ICamera>().GetMovingObjectPosition();

        game.Pass(1);

        Assert.Equal(sight, game.Get<ICamera>().GetMovingObjectPosition());
        Assert.Null(game.Window);
    }

    [Fact]
    public void A_goal_of_coins_is_fixed_when_it_is_first_seen()
    {
        double perMinute = 2e6;
        var income = new StandIn<IGetProductionIncome>().Answer(it => it.ProductionIncome, _ => perMinute);
        using var game = new GameDriver(Chain(true, Row(1, "Soft", "Collect", "None", 30)).Replace(income));
        perMinute = 0;
        game.Restart();
        Assert.True(game.Get<ITaskBehaviour>().GetAllTasks()[0] is { EndValue: 6e7, IsOpen: true });
    }

    /// <summary>Told at an income, done at a later one.</summary>
    [Theory]
    [InlineData(50, 50, 1000)]
    [InlineData(7012, 50, 7100)]
    [InlineData(7000, 60_000, 7000)]
    [InlineData(90_000, 7000, 90_000)]
    public void Money_is_worth_a_minute_s_income_when_the_task_comes_and_its_card_tells_what_it_pays(double income, double later, double paid)
    {
        var now = new StandIn<IGetProductionIncome>().Answer(it => it.ProductionIncome, _ => income);
        using var game = new GameDriver(Chain(true, Row(1, "Orders", "Make", "Client", 1, reward: ("Soft", 1000))).Replace(now));
        AssertTold();
        income = later;
        game.Pass(1.1);
        AssertTold();
        game.Kill();
        AssertTold();
        Report(game, TaskType.Make, Progression.Client, "Orders", 1);
        income = 1e9;
        game.Pass(1.1);
        game.Kill();
        AssertTold();
        double money = game.Purse.Money;
        game.Click($"{Primary}/claim");
        Assert.Equal(money + paid, game.Purse.Money);

        void AssertTold() => Assert.Contains(game.Texts(Primary), text => text.Contains(Utils.ShortString(paid)));
    }

    [Fact]
    public void What_an_open_task_pays_rises_only_before_it_becomes_a_joke_and_never_to_what_it_was_worth_when_it_came()
    {
        double income = 2000;
        var now = new StandIn<IGetProductionIncome>().Answer(it => it.ProductionIncome, _ => income);
        using var game = new GameDriver(Chain(true, Row(1, "Orders", "Make", "Client", 1, reward: ("Soft", 1000))).Replace(now));
        Assert.Equal([2000, 2000, 10_000, 10_000], ((double[])[2000, 20_000, 40_000, 100_000]).Select(PaidAt));
        Report(game, TaskType.Make, Progression.Client, "Orders", 1);
        Assert.Equal(10_000, PaidAt(1e9));

        double PaidAt(double minute)
        {
            income = minute;
            game.Pass(1.1);
            return game.Get<ITaskBehaviour>().GetAllTasks()[0]!.Rewards.Single().Amount;
        }
    }

    [Fact]
    public void A_running_task_keeps_its_count_and_the_sum_that_it_has_told_when_the_sheet_changes_what_it_pays()
    {
        static TaskData Orders(double reward) => Row(1, "Orders", "Make", "Client", 9, reward: ("Soft", reward));
        var saved = new TasksSnapshot
        {
            ActiveTask = new() { TaskNumber = 1, TaskCurrentValue = 4, TaskEndValue = 9, Data = Orders(900), IncomeWhenDone = 1200 },
        };
        using var game = new GameDriver(Chain(true, Orders(50)).Saved("tasks.snapshot", saved));
        Assert.Equal((4, 1200), Shown(game, static task => (task.CurrentValue, task.Rewards.Single().Amount))[0]);
    }

    [Fact]
    public void A_minute_of_the_old_factory_is_not_paid_in_the_new_one()
    {
        double income = 1e9;
        var now = new StandIn<IGetProductionIncome>().Answer(it => it.ProductionIncome, _ => income);
        using var game = new GameDriver(Chain(true, Row(1, "Orders", "Make", "Client", 1, reward: ("Soft", 1000))).Replace(now));
        Report(game, TaskType.Make, Progression.Client, "Orders", 1);
        (game.Purse.Money, game.Purse.Medals) = (1e12, 100);
        game.Get<IPrestige>().UpgradePrestige();
        income = 0;
        game.AwaitScene();
        Assert.Equal(1000, Shown(game, static task => task).Single(static task => task.TaskNumber == 1).Rewards.Single().Amount);
    }

    [Fact]
    public void A_mouse_on_the_coins_of_a_task_learns_that_waiting_does_not_pay()
    {
        using var game = new GameDriver(Chain(true, Row(1, "Orders", "Make", "Client", 1, reward: ("Soft", 1000))));
        game.Pass(1);
        game.Host.Move(TestHost.PointOf(game.Find(Primary).GetAllBelow<MoneyHint>()[0].Object));
        game.Pass(1);
        Assert.Contains("Waiting doesn't pay", game.Texts("bubble").Single());
    }

    [Fact]
    public void Money_is_worth_as_much_in_a_city()
    {
        var income = new StandIn<IGetProductionIncome>().Answer(it => it.ProductionIncome, 7000d);
        using var game = new GameDriver(new GameSetup { City = CityEventType.Water }.Replace(income));
        var task = game.Get<ITaskBehaviour>().GetAllTasks()[0]!;
        Assert.True(task is { RewardType: "Soft", Data.Reward: < 7000 });
        double money = game.Purse.Money;
        game.Get<IGetManufacturer>().Recycler.CheatUpgrade(0, (int)task.EndValue);
        game.Click($"{Primary}/claim");
        Assert.Equal(money + 7000, game.Purse.Money);
    }

    [Fact]
    public void A_goal_of_coins_is_no_gift_in_a_new_factory()
    {
        var income = new StandIn<IGetProductionIncome>().Answer(it => it.ProductionIncome, 0d);
        using var game = new GameDriver(Chain(true, Row(1, "Soft", "Collect", "None", 30)).Replace(income));
        Assert.InRange(game.Get<ITaskBehaviour>().GetAllTasks()[0]!.EndValue, 10_000, 1e6);
    }

    [Fact]
    public void A_new_tier_keeps_what_is_done_and_puts_its_own_tasks_before_what_was_left_of_the_old_factory()
    {
        TaskData[] old =
        [
            Row(1, "Furnace1", "Increase", "Macro", 50), Sell(2), Row(3, "Orders", "Make", "None", 1), Row(4, "managers.1", "Hire", "Managers", 9),
            Row(5, "Location", "MoveOn", "Prestige", 2),
        ];
        TaskData[] own = [Row(41, "Pickers", "Hire", "None", 1)];
        using var game = new GameDriver(Chain(true, old).Data(data => data.GetAll<TaskBlockData>()[1].Tasks = own));
        Report(game, TaskType.Sell, Progression.Product, "Product", 4);
        Report(game, TaskType.Make, Progression.Client, "Orders", 1);
        (game.Purse.Money, game.Purse.Medals) = (1e12, 100);
        game.Get<IPrestige>().UpgradePrestige();
        game.AwaitScene();

        Assert.Equal([(3, false), (4, true), (5, false)], Shown(game, static task => (task.TaskNumber, task.IsOpen)));
        foreach (var done in Shown(game, static task => task).Where(static task => !task.IsOpen)) game.Get<ITask>().HandleTaskRewardClaim(done);
        Assert.Equal([4, 41, 1], Shown(game, static task => task.TaskNumber));

        game.Restart();
        Assert.Equal([4, 41, 1], Shown(game, static task => task.TaskNumber));
    }

    /// <summary>Without her, a warehouse that nobody looks after fills up.</summary>
    [Fact]
    public void What_was_done_in_the_old_factory_says_so_until_the_new_one_has_come_as_far()
    {
        using var game = new GameDriver(Chain(true, Row(1, "syrup1", "Increase", "Macro", 10), Row(2, "Location", "MoveOn", "Prestige", 2)));
        game.Get<IGetManufacturer>().Recycler.CheatUpgrade(0, 10);
        Assert.False(Shown(game, static task => task.WasDoneBefore)[0]);
        (game.Purse.Money, game.Purse.Medals) = (1e12, 100);
        game.Get<IPrestige>().UpgradePrestige();
        game.AwaitScene();
        Assert.Equal([true, false, false], Shown(game, static task => task.WasDoneBefore));

        game.Get<IGetManufacturer>().Recycler.CheatUpgrade(0, 10);
        Assert.False(Shown(game, static task => task.WasDoneBefore)[0]);
    }

    [Theory]
    [InlineData("Furnace1", 1, "syrup1")]
    [InlineData("Slicing1", 1, "syrup1")]
    [InlineData("Slicing1", 10, "Furnace1")]
    public void A_hint_to_a_machine_that_nobody_can_buy_yet_leads_to_what_has_to_grow_or_be_bought_first(string wanted, int tankLevel, string marked)
    {
        using var game = new GameDriver(Chain(true, Row(1, wanted, "Buy", "Building", 1)));
        game.Get<IGetManufacturer>().Recycler.CheatUpgrade(0, tankLevel);
        game.Click($"{Primary}/go");
        var panels = game.Get<EquipmentWindow>().Panels;
        Assert.Equal([marked], panels.Where(static panel => panel.IsHighlighted).Select(static panel => MachinePlan.IdOf(panel.Type, panel.Id)));
    }

    [Fact]
    public void A_manager_who_was_promised_in_the_old_factory_can_be_won_in_the_new_one_with_what_was_done_for_her_and_then_the_next()
    {
        const string Keeper = "Storage.Manager";
        TaskData[] old =
        [
            Row(1, "Orders", "Make", "Client", 5, reward: (Keeper, 2)), Sell(2), Sell(3), Row(4, "Orders", "Make", "Client", 9, reward: (Keeper, 2)),
            Row(5, "Location", "MoveOn", "Prestige", 2),
        ];
        using var game = new GameDriver(Chain(true, old).Data(static data => data.GetAll<TaskBlockData>()[1].Tasks = [Sell(41), Sell(42), Sell(43)]));
        for (int order = 0; order < 4; order++) Report(game, TaskType.Make, Progression.Client, "Orders", 1);
        (game.Purse.Money, game.Purse.Medals) = (1e12, 100);
        game.Get<IPrestige>().UpgradePrestige();
        game.AwaitScene();

        for (int start = 0; start < 2; start++, game.Restart())
            Assert.Equal([(1, 4d), (5, 2d), (41, 0d)], Shown(game, static task => (task.TaskNumber, task.CurrentValue)));
        Report(game, TaskType.Make, Progression.Client, "Orders", 1);
        game.Get<ITask>().HandleCurrentTaskRewardClaim();
        Assert.Equal(2, game.Get<IGetManager>().GetManagerByID(Keeper)!.CardsCollected);
        game.Get<ITask>().HandleTaskRewardClaim(Shown(game, static task => task).Single(static task => !task.IsOpen));
        Assert.Equal([4, 41, 42], Shown(game, static task => task.TaskNumber));
    }

    [Fact]
    public void What_was_left_of_the_old_factory_waits_for_its_turn_also_when_it_is_done_and_the_game_starts_again()
    {
        TaskData[] old = [Row(1, "syrup1", "Increase", "Macro", 2), Row(2, "Location", "MoveOn", "Prestige", 2)];
        TaskData[] own = [Sell(41), Sell(42), Sell(43)];
        using var game = new GameDriver(Chain(true, old).Data(data => data.GetAll<TaskBlockData>()[1].Tasks = own));
        (game.Purse.Money, game.Purse.Medals) = (1e12, 100);
        game.Get<IPrestige>().UpgradePrestige();
        game.AwaitScene();
        game.Get<ITask>().HandleTaskRewardClaim(Shown(game, static task => task).Single(static task => !task.IsOpen));
        var level = Deal.Kinds["machine level"]().First();
        level.Prepare();
        level.Make();

        for (int start = 0; start < 2; start++, game.Restart()) Assert.Equal([41, 42, 43], Shown(game, static task => task.TaskNumber));
    }

    [Fact]
    public void A_task_about_a_machine_that_is_gone_leads_to_where_it_is_sold_and_counts_from_there()
    {
        using var game = new GameDriver(Chain(true, Row(1, "Furnace1", "Optimize", "None", 10), Row(2, "Furnace1", "Increase", "Macro", 10)));
        foreach (string task in (string[])[Primary, Secondary])
        {
            game.Click($"{task}/go");
            Assert.IsType<EquipmentWindow>(game.Window);
            game.CloseWindows();
        }
        game.Purse.Money = 1e6;
        game.Get<IGetManufacturer>().GetManufactureController(ManufacturingType.Oven).PurchaseManufacturer(0, isFromEquipmentWindow: true);
        Assert.Equal([1, 1], Shown(game, static task => task.CurrentValue));
    }

    [Fact]
    public void A_changed_row_begins_anew_and_one_that_is_gone_or_cannot_be_counted_is_passed_over()
    {
        var stored = new TasksSnapshot
        {
            ActiveTask = new() { TaskNumber = 999, Data = Sell(999) },
            SecondaryTask = new() { TaskNumber = 2, TaskCurrentValue = 4, Data = Row(2, "Product", "Sell", "Product", 10.2) },
            TertiaryTask = new() { TaskNumber = 3, TaskCurrentValue = 4, Data = Row(3, "Product", "Sell", "Product", 10.05) },
        };
        using var game = new GameDriver(Chain(true, Row(1, "Pickers", "Hire", "Time", 1), Sell(2), Sell(3), Row(4, "BerryVan", "Hire", "None", 1))
            .Saved("tasks.snapshot", stored).ExpectError("Task 1 is left out").ExpectError("Task 4 is left out"));

        Assert.Equal([(2, 0d), (3, 4d)], Shown(game, static task => (task.TaskNumber, task.CurrentValue)));
        Assert.True(game.Sees(Primary));
    }

    [Theory]
    [InlineData("syrup1", "Increase", "Macro", typeof(ManufacturePanelView))]
    [InlineData("Furnace1", "Buy", "Building", typeof(EquipmentWindow))]
    [InlineData("Field2", "Buy", "Building", typeof(BerryGenerationPanelView))]
    [InlineData("Waterers", "Hire", "None", typeof(BerryGenerationPanelView))]
    [InlineData("OvenLoader", "Increase", "Macro", typeof(TransportingWindow))]
    [InlineData("BerryTruck", "Hire", "None", typeof(TransportingWindow))]
    [InlineData("Orders", "Make", "Client", typeof(WarehouseUiView))]
    [InlineData("Location", "MoveOn", "Prestige", typeof(PrestigeWindow))]
    [InlineData("syrup1.Manager", "Increase", "None", typeof(ManagerWindow))]
    [InlineData("managers.2", "Hire", "Managers", typeof(ManagersWindow))]
    [InlineData("Lootboxes", "Open", "Lootbox", typeof(ShopWindow))]
    public void A_hint_leads_to_where_the_task_is_done(string obj, string action, string progression, Type window)
    {
        using var game = new GameDriver(Chain(true, Row(1, obj, action, progression, 9)));
        game.Click($"{Primary}/go");
        game.Until(() => window.IsInstanceOfType(game.Window));
    }

    [Theory]
    [InlineData("Increase", "Macro", "pay")]
    [InlineData("Optimize", "Optimization", "speed")]
    public void On_the_sheet_of_a_machine_what_the_task_asks_for_is_golden_until_it_is_done(string action, string progression, string sought)
    {
        const string Sheet = nameof(ManufacturePanelView);
        using var game = new GameDriver(Chain(true, Row(1, "syrup1", action, progression, 3)));
        game.Purse.Money = 1e9;
        game.Tap("tank 1");
        string better = Golden();
        game.CloseWindows();

        game.Click($"{Primary}/go");
        game.Until(() => game.Window is ManufacturePanelView);
        Assert.Equal(sought, Golden());
        for (int i = 0; i < 2; i++) game.Click($"{Sheet}/{sought}/{nameof(AutoTapSoftMoneyButton)}");
        Assert.Equal(game.Get<ManufacturePanelView>().Sheet!.Figures!.MarksLevel ? "pay" : "speed", Golden());
        Assert.Equal("pay", better);

        string Golden() => Assert.Single((string[])["pay", "speed"], way => game.Find($"{Sheet}/{way}").GetAllBelow<Image>()
            .Any(static image => image.Sprite?.Name == "card/yellow"));
    }

    [Fact]
    public void Among_the_people_of_the_fields_those_stand_out_whom_the_task_asks_for()
    {
        using var game = new GameDriver(Chain(true, Row(1, "Waterers", "Hire", "None", 2)));
        game.Click($"{Primary}/go");
        game.Until(() => game.Window is BerryGenerationPanelView);
        Assert.Equal((false, true), Golden());
        game.CloseWindows();
        game.Tap("field 1");
        Assert.Equal((false, false), Golden());

        (bool, bool) Golden() => (IsGolden("hire pickers"), IsGolden("hire waterers"));
        bool IsGolden(string card) => game.Find($"{nameof(BerryGenerationPanelView)}/{card}").GetAllBelow<Image>()
            .Any(static image => image.Sprite?.Name.StartsWith("card/yellow", StringComparison.Ordinal) == true);
    }

    [Theory]
    [InlineData("Waterers", "Hire", "hire waterers/AutoTapSoftMoneyButton")]
    [InlineData("BerryTruck", "Hire", "BuyBerryTruck/AutoTapSoftMoneyButton")]
    [InlineData("TankLoader", "Increase", "UpgradeTankLoader/AutoTapSoftMoneyButton")]
    [InlineData("Furnace1", "Buy", "furnace1/buy")]
    public void The_mark_of_what_a_task_asks_for_goes_with_the_last_purchase_that_it_needs(string obj, string action, string price)
    {
        using var game = new GameDriver(Chain(true, Row(1, obj, action, "None", 2), Row(2, "Orders", "Make", "Client", 9)));
        game.Get<IGetManufacturer>().Recycler.CheatUpgrade(0, 10);
        game.Purse.Money = 1e9;
        game.Click($"{Primary}/go");
        game.Until(() => game.Window is not null);
        while (Shown(game, static task => task.IsOpen)[0])
        {
            Assert.True(IsMarked());
            game.Click($"{game.Window!.GetType().Name}/{price}");
        }
        game.Pass(.1);
        Assert.False(IsMarked());

        bool IsMarked() => game.Window switch
        {
            BerryGenerationPanelView fields => fields.Waterers.Hire.IsAdvised,
            TransportingWindow fleets => fleets.AllViews.Any(static view => view.IsHighlighted),
            _ => game.Get<EquipmentWindow>().Panels.Any(static panel => panel.IsHighlighted),
        };
    }

    [Fact]
    public void A_task_that_was_done_before_it_came_says_so()
    {
        using var game = new GameDriver(Chain(true, Sell(1), Sell(2), Sell(3), Row(4, "syrup1", "Increase", "Macro", 1)));
        Report(game, TaskType.Sell, Progression.Product, "Product", 10);
        game.Pass(.1);
        Assert.Contains("Done!", game.Texts(Primary));
        game.Click($"{Primary}/claim");
        game.Host.Move(default);
        game.Pass(4);
        Assert.Contains("Already done!", game.Texts(nameof(TasksWindowView)));
    }

    [Fact]
    public void Tasks_that_a_new_sheet_adds_before_those_of_the_player_are_behind_him()
    {
        static TaskData Orders(int number, double goal) => Row(number, "Orders", "Make", "Client", goal);
        var saved = new TasksSnapshot
        {
            TaskBlockClaimedRewardTasks = [1, 3], TaskBlockCompletedTasks = [1, 3],
            ActiveTask = new() { TaskNumber = 2, TaskCurrentValue = 7, TaskEndValue = 10, Data = Sell(2) },
            SecondaryTask = new() { TaskNumber = 4, TaskCurrentValue = 3, TaskEndValue = 20, Data = Orders(4, 20) },
        };
        using var game = new GameDriver(
            Chain(true, Sell(1), Row(2, "Pickers", "Hire", "None", 1), Row(3, "Pickers", "Hire", "None", 2), Sell(4), Sell(5), Orders(6, 12), Sell(7))
                .Saved("tasks.snapshot", saved));
        Assert.Equal([(4, 7), (6, 0), (7, 0)], Shown(game, static task => (task.TaskNumber, task.CurrentValue)));

        game.Restart();
        Assert.Equal([4, 6, 7], Shown(game, static task => task.TaskNumber));
    }

    [Fact]
    public void A_task_that_two_tiers_ask_for_is_found_again_in_the_player_s_own()
    {
        static TaskData Oven(int number) => Row(number, "Furnace1", "Buy", "Building", 1);
        var saved = new TasksSnapshot { ActiveTask = new() { TaskNumber = 3, TaskEndValue = 1, Data = Oven(3) } };
        using var game = new GameDriver(new GameSetup { Tier = 2 }.Saved("tasks.snapshot", saved).Data(static data =>
        {
            data.GetAll<TaskBlockData>()[0].Tasks = [Sell(1), Sell(2), Sell(3), Oven(4), Row(5, "Location", "MoveOn", "Prestige", 2)];
            data.GetAll<TaskBlockData>()[1].Tasks = [Sell(6), Oven(7), Sell(8)];
        }));
        Assert.Equal([7, 8], Shown(game, static task => task.TaskNumber));
    }

    [Fact]
    public void Vehicles_and_their_levels_count_as_soon_as_they_are_bought_and_after_a_restart()
    {
        using var game = new GameDriver(Chain(true, Row(1, "TankLoader", "Increase", "Macro", 3), Row(2, "BerryTruck", "Hire", "None", 2)));
        game.Purse.Money = 1e6;
        game.Click($"{Primary}/go");
        Buy(Tab.UpgradeTankLoader);
        Buy(Tab.BuyBerryTruck);
        game.Restart();
        Assert.Equal([2, 1], Shown(game, static task => task.CurrentValue));

        game.Click($"{Secondary}/go");
        Buy(Tab.BuyBerryTruck);
        Buy(Tab.UpgradeTankLoader);
        Assert.Equal([false, false], Shown(game, static task => task.IsOpen));

        void Buy(Tab row) => game.Click($"{nameof(TransportingWindow)}/{row}/{nameof(AutoTapSoftMoneyButton)}");
    }

    [Fact]
    public void A_held_price_stops_with_what_a_task_has_asked_for_and_a_new_press_goes_on()
    {
        using var game = new GameDriver(Chain(true, Row(1, "TankLoader", "Increase", "Macro", 3)));
        game.Purse.Money = 1e9;
        game.Click($"{Primary}/go");
        const string Price = $"{nameof(TransportingWindow)}/{nameof(Tab.UpgradeTankLoader)}/{nameof(AutoTapSoftMoneyButton)}";
        var price = game.Find(Price);
        game.Host.Press(price);
        game.Until(() => game.Texts(Price).Contains("Done!"));
        game.Pass(5);
        game.Host.Release(TestHost.PointOf(price));
        Assert.Equal(3, game.Get<ISyrupTankStoragesLoader>().Level);

        game.Hold(Price, 6);
        Assert.True(game.Get<ISyrupTankStoragesLoader>().Level > 5);
    }

    [Fact]
    public void Every_task_of_the_sheets_can_be_shown_and_paid()
    {
        var cheats = new StandIn<IAddCheatTab>();
        using var game = new GameDriver(new GameSetup { Tier = 15 }
            .Saved("workshop.stage", 3).Saved("tasks.snapshot", new TasksSnapshot()).Replace(cheats));
        var data = game.Tables<TaskDataContainer>();
        Assert.Equal(data.FactoryTasks, data.TaskBlocks.SelectMany(static block => block.Tasks));
        int claims = 0;
        while (game.Get<ITaskBehaviour>().GetAllTasks()[0] is { } task)
        {
            Assert.DoesNotContain(game.Texts(Primary), static text => text.Contains(".tasks") || text.Contains(".builds") || text.Contains('{'));
            cheats.Press("Tasks", "Complete Primary");
            game.Get<ITask>().HandleTaskRewardClaim(task);
            claims++;
        }
        Assert.InRange(claims, data.FactoryTasks.Length - 2, data.FactoryTasks.Length);
        Assert.False(game.Sees(nameof(TasksWindowView)));
    }

    [Fact]
    public void A_working_factory_sends_every_report_that_tasks_wait_for()
    {
        var tasks = new StandIn<ITaskBehaviour>();
        using var game = new GameDriver(new GameSetup { Tier = 7, Money = 2e15 }.Replace(tasks));
        string[] expected =
        [
            "Produce Product Product0", "Produce Product Product1", "Produce Product Product2", "Produce Product Product3", "Produce Product Product",
            "TreesPick Product Pick", "TreesWater Product Water", "Transport Product BerryTruck", "Time Time BerryTruck", "Sell Product Product",
            "Make Client Orders", "Collect None Soft", "Collect None CoinsManagers", "Collect CardManagers CardManagers", "Open Lootbox Lootboxes",
            "Optimize None Furnace1", "Increase None syrup1.Manager",
        ];
        game.Get<ILootboxes>().Generate("FreeLootbox", LootboxActionBy.free);
        var player = new AutoPlayer(game);
        player.Play(minutes: 10);

        Assert.Empty(expected.Except(tasks.Calls(it => it.ProcessActiveTaskChange(default, default, "", 0))
            .Select(static call => string.Join(' ', call[..3]))));
        Assert.Contains(player.Diary.Entries, static entry => entry.What.StartsWith(TasksHabit.Claim, StringComparison.Ordinal));
    }

    [Fact]
    public void Workshop_office_and_chests_count_for_tasks_of_their_own()
    {
        var setup = ChestPlay.ChestSetup(tickets: 1, sessions: 7).Hiding("KK").Saved("workshop.stage", 3);
        using var game = new GameDriver(setup.Data(static data => data.GetAll<TaskBlockData>()[0].Tasks =
        [
            Row(1, "buildmat1", "Collect", "WorkProduct", 5), Row(2, "OfficeModule2", "Increase", "None", 1),
            Row(3, "MiniGame", "Play", "None", 8),
        ]));
        var office = game.Get<IPlayerOfficeInventory>();
        foreach (string module in (string[])["MayorCharacter", "DjGarden", "DjLogo", "EngineerWall"])
            office.CollectPlayerOfficeModuleItem("test", module, 1);
        Assert.Equal([0, 0, 7], Shown(game, static task => task.CurrentValue));

        game.Workshop.AddPurchasedMaterials(WorkshopPlay.Wood, 5);
        game.OfficeThings.TryUpgradeModule(game.OfficeThings.Modules[0], [.. game.OfficeThings.Modules.Skip(1)]);
        game.Click("TasksWindowView/tertiary/go");
        game.Click($"{ChestPlay.Table}/play");
        game.FinishChestGame();
        Assert.All(Shown(game, static task => task.TaskStatus), static status => Assert.Equal(TaskStatus.Completed, status));
    }

    [Fact]
    public void In_an_event_three_claimed_tasks_keep_their_places_until_their_group_is_paid()
    {
        var (dice, cheats) = (new StandIn<IDiceGame>(), new StandIn<IAddCheatTab>());
        using var game = new GameDriver(new GameSetup { City = CityEventType.Sky }.Replace(dice).Replace(cheats));
        game.Settle();
        Assert.Equal("syrup1.sky", Shown(game, static task => task.Obj)[0]);

        cheats.Press("Tasks", "Complete All");
        foreach (var task in Shown(game, static task => task))
        {
            Assert.Equal((true, false), (game.Sees("TasksWindowView/primary tab"), game.Sees("TasksWindowView/dice")));
            game.Get<ITask>().HandleTaskRewardClaim(task);
            game.Settle();
        }
        Assert.Equal([1, 2, 3], Shown(game, static task => task.TaskNumber));
        game.Click("TasksWindowView/dice");
        Assert.Equal([2], Assert.Single(dice.Calls(it => it.CollectGameMoves(0))));
        Assert.Equal([4, 5, 6], Shown(game, static task => task.TaskNumber));
    }

    [Fact]
    public void A_task_counts_in_the_numbers_of_its_words()
    {
        using var game = new GameDriver(Chain(true, Row(1, "syrup1", "Increase", "Macro", 1050)));
        string[] texts = game.Texts(nameof(TasksWindowView));
        Assert.Contains(texts, static text => text.EndsWith(" 1050", StringComparison.Ordinal));
        Assert.Contains(texts, static text => text.EndsWith("/1050", StringComparison.Ordinal));
    }

    private static TaskData Sell(int number) => Row(number, "Product", "Sell", "Product", 10);

    private static TaskData Row(
        int number, string obj, string action, string progression, double levels,
        string second = "none", (string Kind, double Amount)? reward = null) => new()
    {
        TaskNumber = number, Object = obj, MainAction = action, Progression = progression, Levels = levels,
        RewardType = reward?.Kind ?? "Hard", Reward = reward?.Amount ?? 5, RewardType2 = second, Reward2 = 1,
    };

    /// <summary>The rows are the whole block of the first tier, or the beginning of the chain with nothing after it.</summary>
    private static GameSetup Chain(bool inBlocks, params TaskData[] rows) => new GameSetup().Switch("0.8.8", row => row.A3 = inBlocks).Data(data =>
    {
        data.GetAll<TaskBlockData>()[0].Tasks = rows;
        var chain = data.GetAll<TaskData>();
        for (int i = 0; i < chain.Length; i++) chain[i] = i < rows.Length ? rows[i] : Row(i + 1, "", "", "", 0);
    });

    /// <summary>It begins as soon as the player can pay for the oven.</summary>
    private static GameSetup BeforeLessonOfOven(TaskData row) => Chain(true, row).Saved($"tutorialFinished.{TutorialStep.BuyOven}", false);

    private static void Report(GameDriver game, TaskType type, Progression progression, string obj, double amount) =>
        game.Get<ITaskBehaviour>().ProcessActiveTaskChange(type, progression, obj, amount);

    private static T[] Shown<T>(GameDriver game, Func<TaskEntity, T> fact) =>
        [.. game.Get<ITaskBehaviour>().GetAllTasks().OfType<TaskEntity>().Select(fact)];
}
