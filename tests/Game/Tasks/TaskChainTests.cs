/*
 * Checks the chain of factory tasks: which three are shown, what counts for them, what a claim
 * pays and what survives a restart, a kill or a changed sheet. Chain writes a few rows into the
 * game's tables, Report sends progress as the factory would, and Shown reads the current tasks
 * back in the order of their places. Claims go through the window or through ITask, and tests that
 * end a game look at the same values again afterwards. Other tests follow the hints to their
 * windows, or let the real sheets and an automatic player run through.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class TaskChainTests
{
    /// <summary>
    /// Paths of the first two places in the window. They stand for a place and not for a task:
    /// after a claim another task may lie there.
    /// </summary>
    private const string Primary = "TasksWindowView/primary", Secondary = "TasksWindowView/secondary";

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Reports_count_for_the_shown_tasks_and_a_claim_pays_once_however_the_game_ends(bool inBlocks)
    {
        using var game = new GameDriver(Chain(inBlocks, Sell(1), Row(2, "Orders", "Make", "Client", 2), Sell(3), Sell(4)));
        int crystals = game.Purse.Crystals;
        // Right type and object but another progression, so task 2 stays at 0. The next report
        // fails on the small letter of "product"; just the third counts, for tasks 1 and 3 alike.
        Report(game, TaskType.Make, Progression.Workshop, "Orders", 1);
        Report(game, TaskType.Sell, Progression.Product, "product", 1);
        Report(game, TaskType.Sell, Progression.Product, "Product", 7);
        game.Restart();
        Assert.Equal([7, 0, 7], Shown(game, static task => task.CurrentValue));
        Assert.Contains("7/10", game.Texts(Primary));

        // Brings both sales tasks to 12 of 10. Progress is not cut off at the goal.
        Report(game, TaskType.Sell, Progression.Product, "Product", 5);
        var claimed = game.Get<ITaskBehaviour>().GetAllTasks()[0]!;
        game.Click($"{Primary}/claim");
        // Claims the same entity a second time while the first claim is under way; the reward of 5
        // crystals must come once.
        game.Get<ITask>().HandleTaskRewardClaim(claimed);
        game.Pass(1.1);
        game.Kill();

        Assert.Equal(crystals + 5, game.Purse.Crystals);
        Assert.Equal([2, 3, 4], Shown(game, static task => task.TaskNumber));
        // Task 4 asks for the same sales but starts at 0, since it was not on show when they were
        // reported.
        Assert.Equal([0, 12, 0], Shown(game, static task => task.CurrentValue));
        game.Click(Secondary); // its words do what the button does
        Assert.Equal([2, 4], Shown(game, static task => task.TaskNumber));
    }

    [Fact]
    public void A_tuned_sheet_moves_nobody_on()
    {
        // Goals differ from row to row, as 10 plus the number modulo 5: task 4 needs 14 and task 6
        // needs 11, the ends stored in the snapshot. The reward is the one thing that changes
        // between the two sheets.
        static TaskData[] Sheet(double reward) =>
            [.. Enumerable.Range(1, 30).Select(number => Row(number, "Orders", "Make", "Client", 10 + number % 5, reward: ("Hard", reward)))];
        // Saved under the sheet with reward 1, with task 5 done ahead of task 4 and the third
        // place empty. Under the sheet with reward 2 the progress must stay, and 7 is the next
        // number free to fill the gap.
        var saved = new TasksSnapshot
        {
            TaskBlockClaimedRewardTasks = [1, 2, 3, 5], TaskBlockCompletedTasks = [1, 2, 3, 5],
            ActiveTask = new() { TaskNumber = 4, TaskCurrentValue = 7, TaskEndValue = 14, Data = Sheet(1)[3] },
            SecondaryTask = new() { TaskNumber = 6, TaskCurrentValue = 3, TaskEndValue = 11, Data = Sheet(1)[5] },
        };
        using var game = new GameDriver(Chain(true, Sheet(2)).Saved("tasks.snapshot", saved));
        // Kill runs after the first check, so the second one sees what the first start has written
        // and not the snapshot given here.
        for (int start = 0; start < 2; start++, game.Kill())
            Assert.Equal([(4, 7d), (6, 3d), (7, 0d)], Shown(game, static task => (task.TaskNumber, task.CurrentValue)));
    }

    [Fact]
    public void What_is_left_of_a_tier_comes_before_the_tasks_of_the_next_and_begins_anew()
    {
        TaskData[] old = [Row(1, "Orders", "Make", "Client", 5), Sell(2), Row(3, "Location", "MoveOn", "Prestige", 2)];
        using var game = new GameDriver(Chain(true, old).Data(static data => data.GetAll<TaskBlockData>()[1].Tasks = [Sell(41), Sell(42)]));
        // Leaves task 1 unfinished at 4 of 5 and finishes task 2, so that both cases are carried
        // into the next tier.
        Report(game, TaskType.Make, Progression.Client, "Orders", 4);
        Report(game, TaskType.Sell, Progression.Product, "Product", 10);
        (game.Purse.Money, game.Purse.Medals) = (1e12, 100);
        game.Get<IPrestige>().UpgradePrestige();
        game.AwaitScene();

        // The unfinished task falls from 4 back to 0, the finished one keeps its 10, and the move
        // itself has completed task 3 with a value of 2.
        Assert.Equal([(1, 0d), (2, 10d), (3, 2d)], Shown(game, static task => (task.TaskNumber, task.CurrentValue)));
        // Shown has copied the tasks into an array, so claiming inside the loop does not disturb
        // it. Tasks 2 and 3 go, and the next tier's 41 and 42 take their places behind the
        // leftover task 1.
        foreach (var done in Shown(game, static task => task).Where(static task => !task.IsOpen)) game.Get<ITask>().HandleTaskRewardClaim(done);
        for (int start = 0; start < 2; start++, game.Kill()) Assert.Equal([1, 41, 42], Shown(game, static task => task.TaskNumber));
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
        // The claim is through but its box has not been opened, which makes it a debt that must
        // survive the kill.
        Assert.Equal(0, Opened());

        game.Kill();
        game.Until(() => Opened() == 1);
        game.Pass(1.1);
        // A second kill after the box was opened: had the debt not been struck off, the next start
        // would open it again and the count would be 2.
        game.Kill();
        game.Pass(3);
        Assert.Equal(1, Opened());
    }

    [Fact]
    public void An_owed_box_that_nobody_knows_any_more_holds_up_no_other()
    {
        // The debts are stored as names with a space between them. The unknown one comes first on
        // purpose, as it has to be reported and skipped before the free box can open.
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
        // Paid in only after the claim, because the money is what lets the lesson begin; earlier,
        // the lesson could start before the box is owed.
        game.Purse.Money = 1e6;

        game.Until(() =>
        {
            game.Get<ITutorialController>().SetStartAttemptState(true); // it begins with the first quiet frame
            return tutorial.IsShowingTutorial;
        });
        game.Pass(3);
        Assert.False(LootboxesController.IsLootboxWindowActive);

        // The limit of 600 frames keeps a stuck lesson from looping for ever. The box window must
        // then open without a further claim.
        for (int frames = 0; frames < 600 && tutorial.IsShowingTutorial; frames++) Pupil.Follow(game);
        game.Until(static () => LootboxesController.IsLootboxWindowActive);
    }

    [Fact]
    public void A_hint_does_not_replace_a_window_that_was_opened_on_its_way()
    {
        using var game = new GameDriver(Chain(true, Row(1, "Pickers", "Hire", "None", 9)));
        game.Click($"{Primary}/go");
        // Follows the hint without any time between, so the settings open while the hint is still
        // on its way to its own window.
        game.Click(nameof(ActivateSettingsWindow));

        game.Pass(1);

        Assert.IsType<SettingsWindow>(game.Window);
    }

    [Fact]
    public void A_hint_leaves_camera_and_windows_to_a_lesson_that_has_begun_on_its_way()
    {
        // The row gives a hint to follow, and the saved cheat names the lesson that F5 starts. The
        // cheats must be active at the start of the game, or the key does nothing.
        using var game = new GameDriver(BeforeLessonOfOven(Row(1, "Pickers", "Hire", "None", 9))
            .Saved("selectedTutorialCheat", TutorialStep.BuyOven, SaveType.CityDependent)
            .AtStart(static () => CheatsController.IsCheatsButtonActive = true));
        game.Click($"{Primary}/go");
        game.Host.Press(Engine.Key.F5); // begins the lesson
        Assert.True(game.Get<ITutorialBehaviour>().IsShowingTutorial);
        // Taken once the lesson is running, so any later movement of the camera would be the
        // hint's doing.
        var sight = game.Get<ICamera>().GetMovingObjectPosition();

        game.Pass(1);

        Assert.Equal(sight, game.Get<ICamera>().GetMovingObjectPosition());
        Assert.Null(game.Window);
    }

    [Fact]
    public void A_goal_of_coins_is_fixed_when_it_is_first_seen()
    {
        double perMinute = 2e6;
        // The answer is a function that reads perMinute at every call, so setting the variable to
        // 0 later changes what the game is told.
        var income = new StandIn<IGetProductionIncome>().Answer(it => it.ProductionIncome, _ => perMinute);
        using var game = new GameDriver(Chain(true, Row(1, "Soft", "Collect", "None", 30)).Replace(income));
        perMinute = 0;
        game.Restart();
        // 30 minutes at 2e6 make 6e7. Worked out anew after the restart the goal would follow the
        // income of 0; it has to stay as first seen.
        Assert.True(game.Get<ITaskBehaviour>().GetAllTasks()[0] is { EndValue: 6e7, IsOpen: true });
    }

    [Fact]
    public void A_goal_of_coins_is_no_gift_in_a_new_factory()
    {
        var income = new StandIn<IGetProductionIncome>().Answer(it => it.ProductionIncome, 0d);
        using var game = new GameDriver(Chain(true, Row(1, "Soft", "Collect", "None", 30)).Replace(income));
        // 30 times an income of 0 would be a goal that is met at once, so there has to be a lower
        // bound of at least 10,000.
        Assert.InRange(game.Get<ITaskBehaviour>().GetAllTasks()[0]!.EndValue, 10_000, 1e6);
    }

    [Fact]
    public void A_task_about_a_machine_that_is_gone_leads_to_where_it_is_sold_and_counts_from_there()
    {
        using var game = new GameDriver(Chain(true, Row(1, "Furnace1", "Optimize", "None", 10), Row(2, "Furnace1", "Increase", "Macro", 10)));
        // The furnace is not there yet, so both hints must lead to the window that sells it.
        // Closing the window lets the second hint start from a bare screen.
        foreach (string task in (string[])[Primary, Secondary])
        {
            game.Click($"{task}/go");
            Assert.IsType<EquipmentWindow>(game.Window);
            game.CloseWindows();
        }
        game.Purse.Money = 1e6;
        game.Get<IGetManufacturer>().GetManufactureController(ManufacturingType.Oven).PurchaseManufacturer(0, isFromEquipmentWindow: true);
        // The purchase alone gives both tasks a 1, without a separate report from the test.
        Assert.Equal([1, 1], Shown(game, static task => task.CurrentValue));
    }

    [Fact]
    public void A_changed_row_begins_anew_and_one_that_is_gone_or_cannot_be_counted_is_passed_over()
    {
        // Three stored tasks against a sheet whose goals are 10: number 999 no longer exists, task
        // 2 was saved with 10.2 and counts as changed, and task 3 with 10.05 is near enough to be
        // the same row and keeps its 4.
        var stored = new TasksSnapshot
        {
            ActiveTask = new() { TaskNumber = 999, Data = Sell(999) },
            SecondaryTask = new() { TaskNumber = 2, TaskCurrentValue = 4, Data = Row(2, "Product", "Sell", "Product", 10.2) },
            TertiaryTask = new() { TaskNumber = 3, TaskCurrentValue = 4, Data = Row(3, "Product", "Sell", "Product", 10.05) },
        };
        // Rows 1 and 4 name things that cannot be counted, and an error is expected for both.
        using var game = new GameDriver(Chain(true, Row(1, "Pickers", "Hire", "Time", 1), Sell(2), Sell(3), Row(4, "BerryVan", "Hire", "None", 1))
            .Saved("tasks.snapshot", stored).ExpectError("Task 1 is left out").ExpectError("Task 4 is left out"));

        Assert.Equal([(2, 0d), (3, 4d)], Shown(game, static task => (task.TaskNumber, task.CurrentValue)));
        // With the first row left out and the stored first task gone, the primary place must still
        // be filled by what remains.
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
        // Accepts a type derived from the expected one, and goes on waiting while no window is
        // open, so a hint may take its time.
        game.Until(() => window.IsInstanceOfType(game.Window));
    }

    [Fact]
    public void Vehicles_and_their_levels_count_as_soon_as_they_are_bought_and_after_a_restart()
    {
        using var game = new GameDriver(Chain(true, Row(1, "TankLoader", "Increase", "Macro", 3), Row(2, "BerryTruck", "Hire", "None", 2)));
        game.Purse.Money = 1e6;
        game.Click($"{Primary}/go");
        // The loader stands at 2 after one upgrade, since its first level counts as well; the
        // truck counts from 0 and gets to 1.
        Buy(Tab.UpgradeTankLoader);
        Buy(Tab.BuyBerryTruck);
        game.Restart();
        Assert.Equal([2, 1], Shown(game, static task => task.CurrentValue));

        // The restart has closed the window, so the second hint opens it again. One more purchase
        // of either kind reaches the goals of 3 and 2.
        game.Click($"{Secondary}/go");
        Buy(Tab.BuyBerryTruck);
        Buy(Tab.UpgradeTankLoader);
        Assert.Equal([false, false], Shown(game, static task => task.IsOpen));

        void Buy(Tab row) => game.Click($"{nameof(TransportingWindow)}/{row}/{nameof(AutoTapSoftMoneyButton)}");
    }

    [Fact]
    public void Every_task_of_the_sheets_can_be_shown_and_paid()
    {
        var cheats = new StandIn<IAddCheatTab>();
        using var game = new GameDriver(new GameSetup { Tier = 15 }
            .Saved("workshop.stage", 3).Saved("tasks.snapshot", new TasksSnapshot()).Replace(cheats));
        var data = game.Tables<TaskDataContainer>();
        // The sheet exists twice, as one flat list and cut into blocks by tier. Both must hold the
        // same tasks in the same order, or the switch between them would change a player's chain.
        Assert.Equal(data.FactoryTasks.Select(Describe), data.TaskBlocks.SelectMany(static block => block.Tasks).Select(Describe));
        int claims = 0;
        // Ends when the first place is empty, so a claim that failed to move the chain on would
        // keep the loop running.
        while (game.Get<ITaskBehaviour>().GetAllTasks()[0] is { } task)
        {
            // A key left in the text or a brace that was not filled in shows that a task has no
            // proper words.
            Assert.DoesNotContain(game.Texts(Primary), static text => text.Contains(".tasks") || text.Contains(".builds") || text.Contains('{'));
            cheats.Press("Tasks", "Complete Primary");
            game.Get<ITask>().HandleTaskRewardClaim(task);
            claims++;
        }
        // Up to two rows may go unclaimed; more claims than rows would mean that a task came
        // twice.
        Assert.InRange(claims, data.FactoryTasks.Length - 2, data.FactoryTasks.Length);
        Assert.False(game.Sees(nameof(TasksWindowView)));

        static string Describe(TaskData row) => $"{row.TaskNumber} {row.MainAction} {row.Object} {row.Levels} {row.Reward} {row.RewardType}";
    }

    [Fact]
    public void A_working_factory_sends_every_report_that_tasks_wait_for()
    {
        // Takes the place of the real tasks, so reports are recorded whatever task would be
        // current.
        var tasks = new StandIn<ITaskBehaviour>();
        using var game = new GameDriver(new GameSetup { Tier = 7, Money = 2e15 }.Replace(tasks));
        // Written as type, progression and object, the first three arguments of a report. The
        // amount is left out of the comparison.
        string[] expected =
        [
            "Produce Product Product0", "Produce Product Product1", "Produce Product Product2", "Produce Product Product3", "Produce Product Product",
            "TreesPick Product Pick", "TreesWater Product Water", "Transport Product BerryTruck", "Time Time BerryTruck", "Sell Product Product",
            "Make Client Orders", "Collect None Soft", "Collect None CoinsManagers", "Collect CardManagers CardManagers", "Open Lootbox Lootboxes",
            "Optimize None Furnace1", "Increase None syrup1.Manager",
        ];
        // The test opens a box itself, so that reports about boxes and their contents do not hang
        // on the player's choices.
        game.Get<ILootboxes>().Generate("FreeLootbox", LootboxActionBy.free);
        var player = new AutoPlayer(game);
        player.Play(minutes: 10);

        // Except leaves what was expected and never came. Repeated or additional reports do no
        // harm, and a failure lists the missing ones.
        Assert.Empty(expected.Except(tasks.Calls(it => it.ProcessActiveTaskChange(default, default, "", 0))
            .Select(static call => string.Join(' ', call[..3]))));
        Assert.Contains(player.Diary.Entries, static entry => entry.What.StartsWith(TasksHabit.Claim, StringComparison.Ordinal));
    }

    [Fact]
    public void Workshop_office_and_chests_count_for_tasks_of_their_own()
    {
        // Seven chest games are already behind the player, so the third task with its goal of 8
        // starts at 7 and one more game completes it.
        var setup = ChestPlay.ChestSetup(tickets: 1, sessions: 7).Hiding("KK").Saved("workshop.stage", 3);
        using var game = new GameDriver(setup.Data(static data => data.GetAll<TaskBlockData>()[0].Tasks =
        [
            Row(1, "buildmat1", "Collect", "WorkProduct", 5), Row(2, "OfficeModule2", "Increase", "None", 1),
            Row(3, "MiniGame", "Play", "None", 8),
        ]));
        var office = game.Get<IPlayerOfficeInventory>();
        foreach (string module in (string[])["MayorCharacter", "DjGarden", "DjLogo", "EngineerWall"])
            office.CollectPlayerOfficeModuleItem("test", module, 1);
        // Collecting the modules has not moved the office task from 0: it counts upgrades and not
        // pieces.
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
        // The list is copied before the first claim, so the loop handles the same three tasks
        // throughout. The check comes before the claim: even with two claimed, the dice stay
        // hidden.
        foreach (var task in Shown(game, static task => task))
        {
            Assert.Equal((true, false), (game.Sees("TasksWindowView/primary tab"), game.Sees("TasksWindowView/dice")));
            game.Get<ITask>().HandleTaskRewardClaim(task);
            game.Settle();
        }
        Assert.Equal([1, 2, 3], Shown(game, static task => task.TaskNumber));
        // The group's reward is 2 dice moves, handed over in one call, and only then do tasks 4 to
        // 6 move in.
        game.Click("TasksWindowView/dice");
        Assert.Equal([2], Assert.Single(dice.Calls(it => it.CollectGameMoves(0))));
        Assert.Equal([4, 5, 6], Shown(game, static task => task.TaskNumber));
    }

    private static TaskData Sell(int number) => Row(number, "Product", "Sell", "Product", 10);

    /// <summary>
    /// Pays 5 crystals and nothing second unless told otherwise; the second reward, when named, has
    /// an amount of 1.
    /// </summary>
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
        // Both tables get the rows whatever the switch says, so one setup serves the chain in
        // blocks and the flat one.
        data.GetAll<TaskBlockData>()[0].Tasks = rows;
        var chain = data.GetAll<TaskData>();
        // The array keeps its length. Places after the given rows are filled with blank tasks that
        // have a number but no action, so nothing playable follows.
        for (int i = 0; i < chain.Length; i++) chain[i] = i < rows.Length ? rows[i] : Row(i + 1, "", "", "", 0);
    });

    /// <summary>It begins as soon as the player can pay for the oven.</summary>
    private static GameSetup BeforeLessonOfOven(TaskData row) => Chain(true, row).Saved($"tutorialFinished.{TutorialStep.BuyOven}", false);

    private static void Report(GameDriver game, TaskType type, Progression progression, string obj, double amount) =>
        game.Get<ITaskBehaviour>().ProcessActiveTaskChange(type, progression, obj, amount);

    /// <summary>
    /// Empty places are dropped, so with fewer than three tasks an index here no longer tells the
    /// place in the window.
    /// </summary>
    private static T[] Shown<T>(GameDriver game, Func<TaskEntity, T> fact) =>
        [.. game.Get<ITaskBehaviour>().GetAllTasks().OfType<TaskEntity>().Select(fact)];
}
