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
    public void A_lesson_begins_after_an_advert_and_a_second_without_a_press_and_the_next_one_at_once()
    {
        var warehouse = new StandIn<IWarehouse>().Answer(it => it.GetStoredProductTypeCount(default), 2);
        var setup = new GameSetup { Tier = 3 }.Saved($"tutorialFinished.{OrderLoader}", false).Saved($"tutorialFinished.{DailyTasksMeetStep}", false);
        using var game = new GameDriver(setup.Replace(warehouse));
        var tutorial = game.Get<ITutorialBehaviour>();
        game.Until(() => tutorial.CurrentStep == DailyTasksMeetStep);
        game.Get<IOrderLoader>().SendToSleep();
        while (tutorial.CurrentStep == DailyTasksMeetStep) Pupil.Follow(game);
        for (int clicks = 0; clicks < 5; clicks++)
        {
            game.Host.Click(Screen.Size - Vector2.One);
            game.CloseWindows();
            game.Pass(.8);
            Assert.Equal(None, tutorial.CurrentStep);
        }
        ViewHolder.AdActive = true;
        game.Pass(2);
        Assert.Equal(None, tutorial.CurrentStep);
        ViewHolder.AdActive = false;
        game.Until(() => tutorial.CurrentStep == OrderLoader, within: 1);
    }

    [Fact]
    public void The_next_tier_is_taught_as_soon_as_it_can_be_paid_and_its_last_click_is_not_asked_again()
    {
        using var game = new GameDriver(Before(Prestige, tier: 1, money: 0));
        var tutorial = game.Get<ITutorialBehaviour>();
        game.Pass(3);
        Assert.Equal(None, tutorial.CurrentStep);
        (game.Purse.Money, game.Purse.Medals) = (1e9, 100);
        game.Until(() => tutorial.CurrentStep == Prestige, within: 1);

        for (int frames = 0; frames < 3000 && game.Get<IPrestige>().CurrentTier == 1; frames++) Pupil.Follow(game);
        Assert.Equal(2, game.Get<IPrestige>().CurrentTier);
    }

    [Fact]
    public void The_next_tier_is_not_taught_while_the_move_would_cost_a_sale_or_what_the_piggy_bank_holds()
    {
        bool isSaleOpen = true;
        var warehouse = new StandIn<IWarehouse>().Answer(it => it.HasOpenSale, _ => isSaleOpen);
        using var game = new GameDriver(Before(Prestige, tier: 1, money: 0).Replace(warehouse));
        game.Get<IPigBank>().Add(5000, "");
        (game.Purse.Money, game.Purse.Medals) = (1e9, 100);
        AssertNoLesson();
        isSaleOpen = false;
        AssertNoLesson();
        game.Get<IShopController>().OnProductPurchase(PigBankController.OfferId);
        game.Until(() => game.Get<ITutorialBehaviour>().CurrentStep == Prestige);

        isSaleOpen = true; // as in saves from before
        game.Pass(1.5);
        game.Kill();
        AssertNoLesson();

        void AssertNoLesson()
        {
            game.Pass(3);
            Assert.Equal(None, game.Get<ITutorialBehaviour>().CurrentStep);
        }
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

    /// <summary>There is no truck, no order, no delivery, no money for the tier, and nothing in the warehouse.</summary>
    [Theory]
    [InlineData(TruckCycle)]
    [InlineData(TruckCycleSecond)]
    [InlineData(OrdersClaimReward)]
    [InlineData(Prestige)]
    [InlineData(Workshop)]
    [InlineData(FullWarehouse)]
    public void A_lesson_ends_and_frees_its_windows_when_it_finds_nothing_to_point_at(TutorialStep step)
    {
        using var game = new GameDriver(InTheMiddleOf(step, tier: 1));

        Finish(game, step);

        game.CloseWindows();
        game.Click(nameof(ActivateWarehousePanelButton));
        Assert.IsType<WarehouseUiView>(game.Window);
    }

    /// <summary>A tall screen has no room beside its windows: there only the tutor's head is seen.</summary>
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

    /// <summary>A sale may take every panel as it comes.</summary>
    [Fact]
    public void An_empty_warehouse_shows_the_first_delivery_in_its_lesson()
    {
        var menu = new StandIn<IAddCheatTab>();
        using var game = new GameDriver(Before(Workshop, tier: 2, money: 1e10).Replace(menu));
        new AutoPlayer(game).PlayUntil(() => game.Window is null && game.Get<IOrders>().IsWorkshopOrderGenerated, withinMinutes: 10);
        Empty();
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
        game.Pass(1.1);
        game.Kill();

        Assert.False(game.Get<ITutorialBehaviour>().IsShowingTutorial);
        Assert.Equal([kinds], sales);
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
