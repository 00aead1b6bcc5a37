using System.Numerics;
using Velmora.Engine;
using static Velmora.Game.TutorialStep;

namespace Velmora.Game.Tests;

/// <summary>Single lessons, for a player who has had all others.</summary>
public sealed class LessonTests
{
    [Fact]
    public void A_lesson_that_was_broken_off_begins_anew_whatever_its_condition_says_and_is_reported_once()
    {
        List<string> reports = [];
        var analytics = new StandIn<IAnalyticsController>()
            .Instead(it => it.OnTutorialStepStart(""), name => reports.Add($"start {name[0]}"))
            .Instead(it => it.OnTutorialStepEnd(""), name => reports.Add($"end {name[0]}"));
        using var game = new GameDriver(InTheMiddleOf(BuyOven, tier: 1).Replace(analytics));
        game.Restart();

        Finish(game, BuyOven);

        Assert.NotNull(game.Get<IOven>().Manufacturer(0));
        Assert.Equal(["start BuyOven", "end BuyOven"], reports);
    }

    [Fact]
    public void The_investor_comes_and_pays_also_when_his_lesson_begins_anew()
    {
        using var game = new GameDriver(InTheMiddleOf(InvestorAndAdTickets, tier: 1));
        double money = game.Purse.Money;
        game.Until(static () => Pupil.Awaited() == Pupil.Tutor);
        Finish(game, InvestorAndAdTickets);
        Assert.InRange(game.Purse.Money - money, game.Get<IGetProductionIncome>().ProductionIncome, double.MaxValue);
    }

    [Fact]
    public void Escape_closes_a_window_that_opens_before_a_lesson_begins_anew()
    {
        var club = new VipCLubSnapshot { VipClubTypeShouldReset = true };
        using var game = new GameDriver(InTheMiddleOf(Prestige, tier: 5).Saved("vipClub.snapshot", club));
        game.Until(() => game.Window is VipClubOfferWindow);
        game.Pass(1);
        Assert.Equal(None, game.Get<ITutorialBehaviour>().CurrentStep);

        game.Host.Press(Key.Escape);
        game.Until(() => game.Get<ITutorialBehaviour>().CurrentStep == Prestige);
    }

    [Fact]
    public void No_words_of_the_tutor_are_clicked_away_as_soon_as_they_come()
    {
        using var game = new GameDriver(new GameSetup { Lessons = true });
        string Line() => string.Join(" ", game.Texts(nameof(TutorialDialogueView)));
        game.Until(static () => Pupil.Awaited() == Pupil.Tutor);
        string first = Line();
        game.Host.Click(Screen.Size / 2);
        string second = Line();
        Assert.NotEqual(first, second);
        game.Host.Click(Screen.Size / 2);
        Assert.Equal(second, Line());
    }

    [Fact]
    public void The_first_click_beside_words_that_nobody_has_asked_for_leaves_them_there()
    {
        using var game = new GameDriver(new GameSetup { Lessons = true });
        string Line() => string.Join(" ", game.Texts(nameof(TutorialDialogueView)));
        game.Until(static () => Pupil.Awaited() == Pupil.Tutor);
        string first = Line();
        game.Host.Click(Vector2.One);
        game.Pass(1);
        Assert.Equal(first, Line());
        game.Host.Click(Vector2.One);
        Assert.NotEqual(first, Line());
    }

    [Fact]
    public void A_lesson_waits_until_the_players_hand_rests_and_whoever_clicks_on_still_sees_its_words()
    {
        using var game = BeforeUnaskedWords();
        TutorialStep Lesson() => game.Get<ITutorialBehaviour>().CurrentStep;
        var middle = Screen.Size / 2;
        for (int clicks = 0; clicks < 5; clicks++)
        {
            game.Host.Click(Screen.Size - Vector2.One);
            game.Pass(1);
            Assert.Equal(None, Lesson());
        }
        for (int ways = 0; ways < 20; ways++)
        {
            game.Host.Move(new Vector2(100, 20 * ways)); // he reaches for something
            game.Pass(.1);
            Assert.Equal(None, Lesson());
        }
        game.Until(() => Lesson() == CleanGP1, within: 10);

        game.Until(AreWordsSeen);
        string first = Line();
        for (int clicks = 0; clicks < 10; clicks++)
        {
            game.Host.Click(middle);
            game.Pass(.15);
        }
        game.Host.Press(middle);
        game.Pass(3);
        game.Host.Release(middle);
        Assert.Equal(first, Line());

        game.Host.Click(middle);
        Assert.NotEqual(first, Line());
    }

    [Fact]
    public void Whoever_has_had_time_to_read_goes_on_with_his_first_click()
    {
        using var game = BeforeUnaskedWords();
        game.Until(AreWordsSeen, within: 60);
        string first = Line();
        game.Pass(4);
        game.Host.Click(Screen.Size - Vector2.One);
        Assert.NotEqual(first, Line());
    }

    [Fact]
    public void Whoever_turns_away_from_a_lesson_time_and_again_has_to_hear_it()
    {
        using var game = BeforeUnaskedWords();
        var shop = TestHost.PointOf(ViewHolder.GetView<ActivateShopWindowButton>()!.Object);
        for (int refusals = 0; refusals < 2; refusals++)
        {
            game.Until(AreWordsSeen, within: 60);
            game.Pass(4);
            game.Host.Click(shop);
            Assert.IsType<ShopWindow>(game.Window);
            game.Host.Move(Vector2.One);
            game.CloseWindows();
        }
        game.Until(AreWordsSeen, within: 60);
        string first = Line();
        game.Pass(4);
        game.Host.Click(shop);
        Assert.Equal(first, Line());
        game.Pass(1);
        game.Host.Click(shop);
        Assert.NotEqual(first, Line());
    }

    [Fact]
    public void Whoever_has_put_off_his_managers_finds_the_way_back_to_them()
    {
        using var game = new GameDriver(Before(Managers, tier: 1, money: 0).Saved($"tutorialFinished.{OrdersClaimReward}", false));
        game.Get<ITutorialBehaviour>().ForceCompleteStep(OrdersClaimReward, track: false);
        game.Until(AreWordsSeen, within: 60);
        game.Pass(4);
        game.Host.Click(TestHost.PointOf(ViewHolder.GetView<ActivateShopWindowButton>()!.Object));
        game.CloseWindows();
        Assert.Equal(None, game.Get<ITutorialBehaviour>().CurrentStep);
        game.Click(nameof(ActivateManagersWindowButton));
        game.Until(() => game.Get<ITutorialBehaviour>().CurrentStep == Managers, within: 2);
    }

    [Fact]
    public void Whoever_never_stops_clicking_is_taught_all_the_same()
    {
        using var game = new GameDriver(new GameSetup { Lessons = true });
        var tutorial = game.Get<ITutorialBehaviour>();
        while (!tutorial.IsTutorialStepCompleted(HirePickers)) Pupil.Follow(game);
        for (int clicks = 0; clicks < 60 && tutorial.CurrentStep == None; clicks++)
        {
            game.Host.Click(Screen.Size - Vector2.One);
            game.Pass(1);
        }
        Assert.Equal(HireBerryTruck, tutorial.CurrentStep);
    }

    /// <summary>There is no truck, no order, no delivery, no money for the tier, and nothing in the warehouse.</summary>
    [Theory]
    [InlineData(TruckCycle)]
    [InlineData(TruckCycleSecond)]
    [InlineData(OrdersClaimReward)]
    [InlineData(Prestige)]
    [InlineData(Workshop)]
    [InlineData(FullWarehouse)]
    public void A_lesson_begins_with_words_and_ends_and_frees_its_windows_when_it_finds_nothing_to_point_at(TutorialStep step)
    {
        using var game = new GameDriver(InTheMiddleOf(step, tier: 1));

        game.Until(static () => Pupil.Awaited() is not null);
        Assert.Equal(Pupil.Tutor, Pupil.Awaited());
        Finish(game, step);

        game.CloseWindows();
        game.Click(nameof(ActivateWarehousePanelButton));
        Assert.IsType<WarehouseUiView>(game.Window);
    }

    [Fact]
    public void Whoever_can_pay_for_the_next_tier_has_time_to_spend_his_money_otherwise()
    {
        using var game = new GameDriver(Before(Prestige, tier: 1, money: 1e9));
        game.Purse.Medals = 100;
        var tutorial = game.Get<ITutorialBehaviour>();
        game.Skip(150);
        game.Purse.Money = 0;
        game.Skip(60);
        game.Purse.Money = 1e9;
        game.Skip(150);
        Assert.Equal(None, tutorial.CurrentStep);

        game.SkipUntil(() => tutorial.CurrentStep == Prestige, within: 60);
        while (game.Window is not PrestigeWindow) Pupil.Follow(game);
        Assert.False(game.Sees($"{nameof(PrestigeWindow)}/WindowCloser"));

        // The tutor has said what stays behind, so nothing asks again; the gift waits in the new factory.
        for (int frames = 0; frames < 3000 && !LootboxesController.IsLootboxWindowActive; frames++) Pupil.Follow(game);
        Assert.Equal((2, true), (game.Get<IPrestige>().CurrentTier, LootboxesController.IsLootboxWindowActive));
    }

    /// <summary>A tall window has no room beside its windows, and he bows down before them.</summary>
    [Theory]
    [InlineData(2560, 1080, true)]
    [InlineData(1366, 768, true)]
    [InlineData(1280, 960, true)]
    [InlineData(1080, 1920, false)]
    [InlineData(960, 1080, false)]
    public void The_tutor_leaves_the_window_in_sight_of_which_he_speaks(int width, int height, bool isBeside)
    {
        using var game = new GameDriver(InTheMiddleOf(Prestige, tier: 1));
        Screen.SetPixels(width, height);
        while (game.Window is not PrestigeWindow) Pupil.Follow(game);
        game.Until(static () => Pupil.Awaited() == Pupil.Tutor);
        game.Pass(.5);

        var (bubble, frame) = (game.Get<TutorialCharacterView>().DialogueView.Rect, game.Window.Object.GetBelow<WindowFrame>()!.Rect);
        var (corner, window) = (bubble.ToScreen(bubble.High), frame.ToScreen(frame.Low));
        Assert.Equal(isBeside, corner.X < window.X);
        Assert.True(isBeside || corner.Y < Screen.Height / 3);
        Assert.True(bubble.ToScreen(bubble.Low).X >= 0);
    }

    [Theory]
    [InlineData(2560, 1080)]
    [InlineData(1920, 1080)]
    [InlineData(1920, 1200)]
    public void In_a_wide_window_the_tutor_stands_between_the_tasks_and_the_dock(int width, int height)
    {
        using var game = new GameDriver(new GameSetup { Tier = 3 }.Saved($"tutorialFinished.{TutorialStep.DailyTasksMeetStep}", false));
        Screen.SetPixels(width, height);
        game.Until(static () => Pupil.Awaited() == Pupil.Tutor);
        game.Pass(.5);

        var tutor = game.Get<TutorialCharacterView>().Object.GetAllBelow<Image>()
            .Single(static image => image is { Object.ActiveInScene: true, Sprite.Name: "tutor/explains" or "tutor/waves" }).Rect;
        var (tasks, dock) = (game.Get<TasksWindowView>().PrimaryTaskView.Rect, game.Get<ActivateShopWindowButton>().Rect);
        float middle = tutor.ScreenMiddle().X, body = tutor.Size.X / 4;
        Assert.InRange(middle, tasks.ToScreen(tasks.High).X + body, dock.ToScreen(dock.Low).X - body);
    }

    [Fact]
    public void The_tutor_is_there_as_soon_as_his_words_are()
    {
        using var game = new GameDriver(new GameSetup { Tier = 3 }.Saved($"tutorialFinished.{TutorialStep.DailyTasksMeetStep}", false));
        game.Until(AreWordsSeen);

        var tutor = game.Get<TutorialCharacterView>().Object.GetAllBelow<Image>()
            .Single(static image => image is { Object.ActiveInScene: true, Sprite.Name: "tutor/explains" or "tutor/waves" }).Rect;
        Assert.True(tutor.ToScreen(tutor.High).Y > 0);
    }

    [Fact]
    public void A_full_warehouse_makes_the_player_take_a_sale()
    {
        using var game = new GameDriver(Before(FullWarehouse, tier: 2, money: 1e6));
        var warehouse = game.Get<IWarehouse>();
        new AutoPlayer(game).PlayUntil(() => game.Get<IOven>().Manufacturer(0) is not null, withinMinutes: 10);
        game.SkipUntil(() =>
        {
            game.Get<IBerryTruckController>().AwakeEntities();
            return game.Get<ITutorialBehaviour>().IsShowingTutorial;
        }, within: 1800);

        Finish(game, FullWarehouse);

        Assert.True(warehouse.CurrentOrder!.IsManual());
        Assert.Null(game.Window);
    }

    [Fact]
    public void The_lesson_of_the_workshop_survives_a_restart_and_ends_with_a_delivery_under_way()
    {
        using var game = new GameDriver(Before(Workshop, tier: 3, money: 1e10));
        new AutoPlayer(game).PlayUntil(() => game.Get<ITutorialBehaviour>().CurrentStep == Workshop, withinMinutes: 10);
        for (int frames = 0; frames < 300 && game.Get<IOrders>().IsWorkshopOrderGenerated; frames++) Pupil.Follow(game);
        game.Restart();

        Finish(game, Workshop);

        Assert.DoesNotContain(game.Host.Lines, static line => line.Text.StartsWith("A lesson goes on without", StringComparison.Ordinal));
        Assert.False(game.Get<IWorkshopLoader>().NeedsAwaking());
        Assert.Equal(1, game.Get<IWorkshopLoader>().Count);
    }

    [Theory]
    [InlineData(false, "Big news")]
    [InlineData(true, "First the builders")]
    public void Who_goes_to_the_site_of_the_workshop_by_himself_is_taught_at_once_what_he_has_not_read_there(bool wasThere, string firstWords)
    {
        using var game = new GameDriver(Before(Workshop, tier: 2, money: 1e10));
        new AutoPlayer(game).PlayUntil(() => game.Window is null && game.Get<IOrders>().IsWorkshopOrderGenerated, withinMinutes: 10);
        if (wasThere) game.Get<WorkshopConstructionWindow>().Activate();
        game.CloseWindows();
        game.Click(nameof(ActivateWorkshopButton));
        game.Pass(.5);
        Assert.Equal(Workshop, game.Get<ITutorialBehaviour>().CurrentStep);
        Assert.Null(game.Window);
        game.Until(AreWordsSeen);
        Assert.Contains(firstWords, Line(), StringComparison.Ordinal);
        Finish(game, Workshop);
        Assert.Equal(OrderType.Workshop, game.Get<IWarehouse>().CurrentOrder!.Type);
    }

    /// <summary>A sale may take every panel as it comes.</summary>
    [Fact]
    public void An_empty_warehouse_shows_the_first_delivery_in_its_lesson_and_nobody_is_sent_there_before_it_is_ordered()
    {
        var menu = new StandIn<IAddCheatTab>();
        using var game = new GameDriver(Before(Workshop, tier: 2, money: 1e10).Replace(menu));
        new AutoPlayer(game).PlayUntil(() => game.Window is null && game.Get<IOrders>().IsWorkshopOrderGenerated, withinMinutes: 10);
        Empty();
        game.Click(nameof(ActivateWorkshopButton));
        game.Until(() => game.Get<ITutorialBehaviour>().CurrentStep == Workshop);
        game.FramePassed += Empty;
        Finish(game, Workshop);
        Assert.DoesNotContain(game.Host.Lines, static line => line.Text.StartsWith("A lesson goes on without", StringComparison.Ordinal));

        void Empty()
        {
            var tabs = menu.Calls(all => all.RegisterTab(null!)).Select(static call => (CheatTab)call[0]!);
            tabs.Last(static tab => tab.TabName == "Warehouse")
                .CheatItems.OfType<ButtonCheatItem>().Single(static button => button.Name == "Empty").OnClick();
        }
    }

    [Theory]
    [InlineData(CleanGP1, ManufacturingType.Slicing, 1)]
    [InlineData(CleanGP2, ManufacturingType.Tempering, 2)]
    public void The_last_machine_of_a_kind_has_the_leftovers_sold_once(TutorialStep step, ManufacturingType machine, int kinds)
    {
        List<int> sales = [];
        var warehouse = new StandIn<IWarehouse>()
            .Answer(it => it.GetStoredProductTypeCount(default), 1)
            .Instead(it => it.RemoveProductType(Array.Empty<ProductType>()),
                arguments => sales.Add(((IReadOnlyList<ProductType>)arguments[0]!).Count));
        using var game = new GameDriver(Before(step, tier: 2, money: 0).Replace(warehouse));
        Assert.False(game.Get<ITutorialBehaviour>().IsShowingTutorial);

        game.Get<IGetBuilding>().AddBuilding(new EmptyBuilding($"{machine}3", isBuilt: true, default, static _ => { }));
        game.Until(static () => Pupil.Awaited() == Pupil.Tutor);
        Assert.Empty(sales);
        Pupil.Follow(game);
        game.Pass(1.1);
        game.Kill();

        Assert.False(game.Get<ITutorialBehaviour>().IsShowingTutorial);
        Assert.Equal([kinds], sales);
    }

    /// <summary>The price hangs there, and he has just been told to buy an oven.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_first_oven_is_built_by_a_click_on_its_place_during_its_lesson(bool clicksHisWordsAwayFirst)
    {
        using var game = new GameDriver(InTheMiddleOf(BuyOven, tier: 1));
        game.Until(static () => Pupil.Awaited() == Pupil.Tutor);
        var place = game.Get<LocationView>().Object.GetAllBelow<ManufacturerView>(inactiveToo: true)
            .First(static view => view is { ManufacturingType: ManufacturingType.Oven, Id: 0 });
        game.Get<ICamera>().SetPositionSmooth(place.CameraPosition, .1f);
        Pupil.Follow(game);
        while (clicksHisWordsAwayFirst && Pupil.Awaited() != Pupil.Hand) Pupil.Follow(game);
        game.Pass(3);
        var spot = game.Get<MainCameraView>().Camera.ToScreen(place.Object.GetBelow<BoxCollider>()!.Pose.Position);
        game.Host.Click(new Vector2(spot.X, spot.Y));
        game.Pass(1);

        Assert.NotNull(game.Get<IOven>().Manufacturer(0));
        game.Until(() => game.Get<ITutorialBehaviour>().IsTutorialStepCompleted(BuyOven));
        Assert.Null(game.Window);
    }

    [Fact]
    public void Windows_and_buttons_are_blocked_while_a_lesson_runs_and_only_then()
    {
        using var game = new GameDriver(InTheMiddleOf(BuyOven, tier: 1));
        var task = game.Get<TasksWindowView>().PrimaryTaskView.ClaimButton;
        bool[] Blocked() => [game.Get<SettingsWindow>().OpenForbidden, !game.Get<ActivatePigBankPanelButton>().IsInteractable, !task.Interactable];
        Assert.Equal([true, true, true], Blocked());

        Finish(game, BuyOven);

        Assert.Equal([false, false, false], Blocked());
    }

    [Fact]
    public void Testers_break_into_a_lesson_with_another_and_skip_the_opening()
    {
        using var game = new GameDriver(new GameSetup { Lessons = true }
            .Saved("selectedTutorialCheat", BuyOven, SaveType.CityDependent)
            .AtStart(static () => CheatsController.IsCheatsButtonActive = true));

        game.Host.Press(Key.F5);
        Assert.Equal(BuyOven, game.Get<ITutorialBehaviour>().CurrentStep);
        game.Host.Press(Key.F8);
        game.AwaitScene();

        Assert.Equal(3, game.Get<IPrestige>().CurrentTier);
    }

    private static GameDriver BeforeUnaskedWords()
    {
        var warehouse = new StandIn<IWarehouse>().Answer(it => it.GetStoredProductTypeCount(default), 1);
        var game = new GameDriver(Before(CleanGP1, tier: 2, money: 0).Replace(warehouse));
        game.Get<IGetBuilding>().AddBuilding(new EmptyBuilding($"{ManufacturingType.Slicing}3", isBuilt: true, default, static _ => { }));
        return game;
    }

    private static bool AreWordsSeen() => ViewHolder.GetView<TutorialCharacterView>()!.DialogueView.Object.ActiveInScene;

    private static string Line() => string.Join(" ", Sight.TextsOf(ViewHolder.GetView<TutorialCharacterView>()!.DialogueView.Object));

    private static GameSetup Before(TutorialStep step, int tier, double money) =>
        new GameSetup { Tier = tier, Money = money }.Saved($"tutorialFinished.{step}", false);

    private static GameSetup InTheMiddleOf(TutorialStep step, int tier) =>
        new GameSetup { Tier = tier }.Saved($"tutorialFinished.{step}", false).Saved("currentTutorialStep", step, SaveType.CityDependent);

    private static void Finish(GameDriver game, TutorialStep step)
    {
        var tutorial = game.Get<ITutorialBehaviour>();
        Assert.Equal(step, tutorial.CurrentStep);
        for (int frames = 0; frames < 600 && tutorial.IsShowingTutorial; frames++) Pupil.Follow(game);
        Assert.True(tutorial.IsTutorialStepCompleted(step) && !tutorial.IsShowingTutorial);
    }
}
