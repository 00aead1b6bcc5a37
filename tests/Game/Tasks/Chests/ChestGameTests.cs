using System.Numerics;
using Velmora.Engine;
using static Velmora.Game.Tests.ChestPlay;

namespace Velmora.Game.Tests;

public sealed class ChestGameTests
{
    private const string Entrance = nameof(ActivateMiniGameButton);

    [Fact]
    public void Five_tickets_play_five_games_at_once_and_the_prize_survives_a_kill()
    {
        var boxes = new StandIn<ILootboxes>();
        using var game = new GameDriver(ChestSetup(tickets: 6, sessions: 7).Hiding("QRKQRK").Replace(boxes));
        game.Click(Entrance);
        game.Click($"{Table}/play five");
        Assert.Equal(["×5"], game.Texts($"{Table}/boxes"));
        Assert.False(game.Sees($"{Table}/close"));

        game.FinishChestGame(title: "Small office box ×10");
        Assert.Equal(10, boxes.Filled());
        Assert.True(game.Sees($"{Table}/play") && game.Sees($"{Table}/buy five") && !game.Sees($"{Table}/play five"));
        int modules = game.OfficeThings.Modules.Count;
        Assert.True(modules >= 10);

        game.Kill();
        Assert.Equal((1, 8, modules), (game.ChestTickets, game.Chests.SessionCount, game.OfficeThings.Modules.Count));
    }

    [Fact]
    public void Whoever_has_no_tickets_reads_when_the_next_free_one_comes()
    {
        using var game = new GameDriver(ChestSetup(tickets: 0, sessions: 7).Sheet<DailyTaskData>(static row =>
        {
            foreach (var task in row.Tasks) task.Levels = 0;
        }));
        AssertRoomSays("Next free ticket: daily task 2");
        game.Get<IParkCityState>().UnlockPark();
        AssertRoomSays("Next free ticket: daily task 2", namesPark: true);
        Claim();
        AssertRoomSays("A free ticket waits in your daily tasks!");
        for (int task = 2; task <= 4; task++) Claim();
        AssertRoomSays("Two keys open the chest.");
        game.Get<IMiniGameTicketsCurrency>().SpendMiniGameTickets("", "", "", game.ChestTickets);
        AssertRoomSays("New daily tasks with free tickets in", namesPark: true);

        void Claim() => game.All<IInit>().OfType<DailyTaskController>().Single().ClaimDailyTask();

        void AssertRoomSays(string advice, bool namesPark = false)
        {
            game.Chests.OpenMiniGame();
            game.Pass(.1);
            string text = Assert.Single(game.Texts(Table), text => text.StartsWith(advice, StringComparison.Ordinal));
            Assert.Equal(namesPark, text.Contains("more in the park", StringComparison.Ordinal));
            game.Chests.CloseMiniGame();
        }
    }

    [Theory]
    [InlineData(3, true)]
    [InlineData(5, false)]
    public void Tickets_that_come_before_their_game_say_which_tier_brings_it(int tier, bool isEarly)
    {
        using var game = new GameDriver(new GameSetup { Tier = tier });
        game.Get<RewardEffectContainer>().EnableRewardEffect(1, "MinigameTickets");
        game.Pass(.3);
        Assert.Equal(isEarly, game.Texts(nameof(RewardEffectContainer)).Contains("The key chest opens in tier 5."));
    }

    [Fact]
    public void Nothing_of_the_game_is_seen_or_hit_before_its_room_is_drawn()
    {
        using var game = new GameDriver(ChestSetup(tickets: 1, sessions: 7));
        game.Chests.OpenMiniGame();
        for (int frame = 0; frame < 20; frame++)
        {
            Host.WorldProgress = 0;
            game.Host.Step();
            Assert.False(game.Sees($"{Table}/play"));
        }
        Host.WorldProgress = 1;
        game.Click($"{Table}/play");
        Assert.NotNull(game.ChestRoom.Session);
    }

    [Fact]
    public void A_module_out_of_the_chest_is_equipped_by_mouse()
    {
        using var game = new GameDriver(ChestSetup(tickets: 1, sessions: 7));
        Assert.Empty(game.OfficeThings.Modules);
        game.Click(Entrance);
        game.Click($"{Table}/play");
        game.FinishChestGame();
        game.Click($"{Table}/close");
        string prize = game.OfficeThings.Modules[0].ID;

        game.Click(nameof(ActivatePlayerOfficeInventory));
        game.Click($"{nameof(PlayerOfficeInventoryWindow)}/{prize}");
        game.Click($"{nameof(PlayerOfficeModuleItemWindow)}/equip");
        game.Pass(1.1);
        game.Kill();

        Assert.Equal(prize, Assert.Single(game.OfficeThings.Modules, static module => module.IsEquipped).ID);
    }

    [Fact]
    public void The_game_before_the_lesson_on_upgrades_pays_its_six_modules()
    {
        using var game = new GameDriver(ChestSetup(tickets: 1, sessions: 2));
        var before = game.OfficeThings.Modules.ToArray();
        game.Click(Entrance);
        game.Click($"{Table}/play");
        Assert.Equal("3_1", game.ChestRoom.Session!.Roll.Name);
        game.FinishChestGame(title: "Lucky box");
        Assert.Equal(["ActorGarden", "ArtistCharacter", "CourierCharacter", "EngineerCharacter", "MayorWall", "SurvivorFurniture"],
            game.OfficeThings.Modules.Except(before).Select(static module => module.ID).Order());
    }

    [Fact]
    public void Crystals_pay_instead_of_tickets_and_too_few_lead_to_the_shop_and_back()
    {
        using var game = new GameDriver(ChestSetup(tickets: 4, crystals: 140).Hiding("KK"));
        game.Click(Entrance);
        game.Click($"{Table}/buy five");
        Assert.Equal(140, game.Purse.Crystals);
        game.Pass(1);
        game.Click($"{Table}/buy five");
        game.FinishChestGame();
        Assert.Equal((4, 10), (game.ChestTickets, game.Purse.Crystals));

        game.Click($"{Table}/buy five");
        Assert.IsType<ShopWindow>(game.Window);
        Assert.Equal((false, 10), (MiniGameController.IsGameActive, game.Purse.Crystals));
        game.Host.Press(Key.Escape);
        game.Until(static () => MiniGameController.IsGameActive);
        game.Click($"{Table}/close");

        game.Click(nameof(ActivateShopWindowButton));
        game.Host.Press(Key.Escape);
        game.Pass(2);
        Assert.False(MiniGameController.IsGameActive);
    }

    [Fact]
    public void After_the_last_ticket_a_click_or_two_on_the_price_in_crystals_only_tell_it()
    {
        using var game = new GameDriver(ChestSetup(tickets: 1, sessions: 7, crystals: 100).Hiding("KK"));
        game.Click(Entrance);
        game.Click($"{Table}/play");
        game.FinishChestGame();
        game.Pass(1);
        var price = game.Find($"{Table}/buy");
        game.Host.Click(price);
        game.Pass(.2);
        game.Host.Click(price);
        game.Pass(1);
        Assert.Equal((100, null), (game.Purse.Crystals, game.ChestRoom.Session));

        game.Host.Click(price);
        Assert.NotNull(game.ChestRoom.Session);
        Assert.InRange(game.Purse.Crystals, 0, 99);
    }

    [Fact]
    public void Every_game_for_crystals_asks_first_however_rich_the_player_is()
    {
        using var game = new GameDriver(ChestSetup(tickets: 0, sessions: 7, crystals: 5000).Hiding("KK"));
        game.Click(Entrance);
        for (int i = 0; i < 2; i++)
        {
            int crystals = game.Purse.Crystals;
            game.Click($"{Table}/buy");
            game.Pass(1);
            Assert.Equal((crystals, null), (game.Purse.Crystals, game.ChestRoom.Session));
            game.Click($"{Table}/buy");
            Assert.True(game.Purse.Crystals < crystals);
            game.FinishChestGame();
        }
    }

    [Fact]
    public void Whoever_has_clicked_on_something_else_since_the_question_is_asked_again()
    {
        using var game = new GameDriver(ChestSetup(tickets: 0, sessions: 7, crystals: 500));
        game.Click(Entrance);
        for (int i = 0; i < 2; i++)
        {
            game.Click($"{Table}/buy");
            game.Pass(1);
            Assert.Equal((500, null), (game.Purse.Crystals, game.ChestRoom.Session));
            game.Host.Click(new Vector2(Screen.Width / 2, Screen.Height / 2));
            game.Pass(1);
        }
    }

    [Fact]
    public void While_a_daily_task_holds_a_ticket_the_price_in_crystals_speaks_of_it()
    {
        using var game = new GameDriver(ChestSetup(tickets: 0, sessions: 7, crystals: 500)
            .Sheet<DailyTaskData>(static row => row.Tasks = [new() { RewardType1 = "MinigameTickets", Reward1 = 1 }]));
        game.Click(Entrance);
        game.Pass(1);
        game.Click($"{Table}/buy");
        game.Pass(1);
        Assert.Equal((500, null), (game.Purse.Crystals, game.ChestRoom.Session));
        Assert.Contains(game.Texts(Table), static text => text.StartsWith("Your daily tasks have a ticket ready", StringComparison.Ordinal));

        game.Click($"{Table}/buy");
        Assert.NotNull(game.ChestRoom.Session);
    }

    [Fact]
    public void Whoever_clicks_on_a_tile_before_he_has_paid_is_told_where_a_game_begins()
    {
        const string Start = "Start here first!";
        using var game = new GameDriver(ChestSetup(tickets: 1, sessions: 7, crystals: 50));
        game.Click(Entrance);
        Assert.DoesNotContain("Best", game.Texts(Table)); // five games are beyond his means
        game.Host.Click(game.Get<MiniGameUILayout>().Btns[6].Object);
        Assert.Contains(Start, game.Texts(Table));
        Assert.Null(game.ChestRoom.Session);
        game.Pass(1);

        game.Click($"{Table}/play");
        game.Pass(1);
        game.Host.Click(game.Get<MiniGameUILayout>().Btns[6].Object);
        game.Pass(1);
        Assert.DoesNotContain(Start, game.Texts(Table));
        Assert.Single(game.ChestRoom.Session!.Turned);
    }

    [Fact]
    public void Escape_leaves_the_room_but_no_running_game()
    {
        using var game = new GameDriver(ChestSetup(tickets: 1));
        game.Click(Entrance);
        game.Host.Press(Key.Escape);
        Assert.False(MiniGameController.IsGameActive);

        game.Click(Entrance);
        game.Click($"{Table}/play");
        game.Host.Press(Key.Escape);
        Assert.True(MiniGameController.IsGameActive);
    }

    [Fact]
    public void Tiles_clicked_in_haste_turn_over_one_after_the_other_until_the_last_key()
    {
        using var game = new GameDriver(ChestSetup(tickets: 1, sessions: 7).Hiding("QRKQRK"));
        game.Click(Entrance);
        game.Click($"{Table}/play");
        var cubes = game.Get<MiniGameUILayout>().Btns;
        int[] clicked = [7, 2, 11, 2, 0, 5, 8, 3, 4];
        foreach (int cube in clicked)
        {
            game.Host.Click(cubes[cube].Object);
            game.Pass(.3);
        }
        Assert.InRange(cubes.Count(static cube => !cube.IsCovered), 1, 2);

        game.Until(() => game.ChestRoom.Session!.CanOpen);
        Assert.Equal([7, 2, 11, 0, 5, 8], game.ChestRoom.Session!.Turned.Select(static turned => turned.Cube));
        Assert.DoesNotContain(cubes, static cube => cube is { IsCovered: true, IsChosen: true });
        game.FinishChestGame();
        Assert.Equal(8, game.Chests.SessionCount);
    }

    [Fact]
    public void A_game_that_is_left_goes_on_with_the_tiles_that_lie_open()
    {
        using var game = new GameDriver(ChestSetup(tickets: 2).Hiding("KK"));
        game.Click(Entrance);
        game.Click($"{Table}/play");
        game.TurnCube(1);
        game.Pass(.5);
        var cubes = game.Get<MiniGameUILayout>().Btns;
        game.Host.Click(cubes[1].Object);

        game.Chests.CloseMiniGame();
        game.Chests.StartSimpleGame();
        game.Skip(5);
        Assert.Equal((1, 0), (game.ChestTickets, game.Chests.SessionCount));
        game.Click(Entrance);
        Assert.Single(cubes, static cube => !cube.IsCovered);
        game.FinishChestGame();
        Assert.Equal((1, 1), (game.ChestTickets, game.Chests.SessionCount));
    }

    /// <param name="turned">Cubes turned over before the kill.</param>
    /// <param name="cubes">Those that lie open after it.</param>
    [Theory]
    [InlineData(0, 0, "×5")]
    [InlineData(3, 3, "×10")]
    [InlineData(6, 5, "×10")] // the chest was about to open
    public void A_killed_game_is_paid_once_and_goes_on_as_it_stood(int turned, int cubes, string boxesShown)
    {
        var boxes = new StandIn<ILootboxes>();
        using var game = new GameDriver(ChestSetup(tickets: 0, sessions: 7, crystals: 130).Hiding("QKQRRK").Replace(boxes));
        game.Click(Entrance);
        game.Click($"{Table}/buy five"); // which only asks
        game.Pass(1);
        game.Click($"{Table}/buy five");
        for (int cube = 12; cube > 12 - turned; cube--) game.TurnCube(cube);
        if (turned > 0) game.Pass(.3);

        for (int kill = 0; kill < 2; kill++)
        {
            game.Kill();
            Assert.Equal(["!"], game.Texts(Entrance).Where(static text => text == "!"));
            game.Click(Entrance);
            game.Pass(1);
            Assert.Equal((0, 7), (game.Purse.Crystals, game.Chests.SessionCount));
            Assert.Equal(Enumerable.Range(12 - cubes, cubes),
                game.Get<MiniGameUILayout>().Btns.Index().Where(static cube => !cube.Item.IsCovered).Select(static cube => cube.Index));
            Assert.Equal([boxesShown], game.Texts($"{Table}/boxes"));
        }
        game.FinishChestGame();
        Assert.True(game.Sees($"{Table}/buy five"));
        Assert.Equal(10, boxes.Filled());

        game.Kill();
        game.Click(Entrance);
        game.Pass(.1);
        Assert.True(game.Sees($"{Table}/buy five"));
        Assert.Equal((0, 8), (game.Purse.Crystals, game.Chests.SessionCount));
    }

    /// <param name="away">Seconds; with none the game is killed.</param>
    [Theory]
    [InlineData(0, 1.5)]
    [InlineData(0, 6)]
    [InlineData(5, 1.5)]
    [InlineData(600, 1.5)]
    [InlineData(600, 6)]
    [InlineData(90_000, 1.5)]
    [InlineData(90_000, 6)]
    public void Broken_off_at_the_last_key_or_in_the_show_it_comes_back_with_a_working_HUD(double away, double afterLastCube)
    {
        using var game = new GameDriver(ChestSetup(tickets: 2).Hiding("KK").Earning(100));
        game.Click(Entrance);
        game.Click($"{Table}/play");
        game.TurnCube(1);
        game.TurnCube(2);
        game.Skip(afterLastCube);
        Assert.Equal(afterLastCube > 5 ? 1 : 0, game.Chests.SessionCount);
        if (away == 0) game.Kill();
        else game.Leave(away);

        for (int turn = 0; turn < 3; turn++)
        {
            game.Skip(5);
            game.CloseWindows();
            if (game.Sees($"{Table}/close")) game.Click($"{Table}/close");
        }
        if (game.Chests.SessionCount == 0)
        {
            game.Click(Entrance);
            game.FinishChestGame();
            game.Click($"{Table}/close");
        }
        Assert.Equal((1, 1), (game.ChestTickets, game.Chests.SessionCount));
        game.Click(nameof(ActivateShopWindowButton));
        game.CloseWindows();
        game.Click(Entrance);
        game.Pass(.1);
        Assert.True(game.Sees($"{Table}/play"));
    }

    [Fact]
    public void Who_comes_from_the_park_by_the_tickets_of_the_money_bar_returns_to_the_park()
    {
        using var game = new GameDriver(ChestSetup(tickets: 1).Hiding("KK").Saved("workshop.stage", 3)
            .Saved("park.snapshot", new ParkTradePostsSnapshot { IsUnlocked = true }));
        game.Skip(2);
        game.CloseWindows();
        game.Click(nameof(GoToParkButton));
        game.Until(() => game.Get<IParkCityState>().IsParkActive);
        game.Skip(2);
        var seen = game.Get<MainCameraView>().Camera.Pose.Position;
        var menu = game.Get<CurrencyPanelView>().Object.GetBelow<CurrenciesDropdown>()!;
        menu.ToggleDropdown();
        game.Pass(1);
        game.Click(menu.Object.GetBelow<Pill>()!.Plus);
        game.Pass(.1);
        Assert.True(game.Sees($"{Table}/miniGame.sources"));
        game.Click($"{Table}/play");
        Assert.False(game.Sees(nameof(GoHomeButton)));

        game.FinishChestGame();
        game.Click($"{Table}/close");
        var camera = game.Get<MainCameraView>().Camera;
        Assert.Equal((true, seen), (camera.Running, camera.Pose.Position));
        game.Click(nameof(GoHomeButton));
        game.Until(() => !game.Get<IParkCityState>().IsParkActive);
    }

    [Fact]
    public void While_there_are_tickets_the_office_leads_to_the_chest_and_the_chest_back_to_the_office()
    {
        const string Office = nameof(PlayerOfficeInventoryWindow);
        using var game = new GameDriver(ChestSetup(tickets: 1, sessions: 5).Hiding("KK"));
        game.Skip(2);
        game.CloseWindows();
        game.Click(nameof(ActivatePlayerOfficeInventory));
        Assert.False(game.Sees($"{Office}/get more"));
        game.Click($"{Office}/to chest");
        game.Click($"{Table}/play");
        game.FinishChestGame();
        game.Click($"{Table}/close");
        game.Until(() => game.Window is PlayerOfficeInventoryWindow);
        Assert.False(game.Sees($"{Office}/to chest"));
        game.Click($"{Office}/get more");
        Assert.IsType<ShopWindow>(game.Window);
        game.Host.Press(Key.Escape);
        game.Until(() => game.Window is PlayerOfficeInventoryWindow);
        game.CloseWindows();

        game.Click(Entrance);
        game.Click($"{Table}/close");
        game.Pass(1);
        Assert.Null(game.Window);
    }

    [Theory]
    [InlineData(4, true)]
    [InlineData(5, false)]
    public void Below_its_tier_or_switched_off_nothing_leads_to_it(int tier, bool isOn)
    {
        using var game = new GameDriver(new GameSetup { Tier = tier }.Switch("0.9", row => row.A1 = isOn));
        game.Chests.OpenMiniGame();
        Assert.False(MiniGameController.IsGameActive || game.Sees(Entrance));
    }

    [Fact]
    public void The_first_ticket_brings_the_lesson_which_starts_a_game()
    {
        var setup = ChestSetup(tickets: 0, lessons: true);
        foreach (var step in Enum.GetValues<TutorialStep>().Except([TutorialStep.None, TutorialStep.MiniGameMeetStep]))
            setup = setup.Saved($"tutorialFinished.{step}", true);
        using var game = new GameDriver(setup);
        var tutorial = game.Get<ITutorialBehaviour>();
        game.Skip(3);
        Assert.False(tutorial.IsShowingTutorial || game.Sees(Entrance));

        game.Get<IMiniGameTicketsCurrency>().AddMiniGameTicketsCurrency("", "", "", 2);
        game.Until(() => tutorial.CurrentStep == TutorialStep.MiniGameMeetStep, within: 20);
        int hands = 0;
        for (int frame = 0; frame < 3000 && tutorial.IsShowingTutorial; frame++)
        {
            if (Pupil.Awaited() == Pupil.Hand) hands++;
            Pupil.Follow(game);
        }
        Assert.Equal((2, 1, "1_1"), (hands, game.ChestTickets, game.ChestRoom.Session?.Roll.Name));
        game.FinishChestGame();
        game.Click($"{Table}/close");
        game.Click(Entrance);
        game.Click($"{Table}/play");
        Assert.Equal(0, game.ChestTickets);
    }

    [Fact]
    public void The_automatic_player_uses_up_his_tickets()
    {
        using var game = new GameDriver(ChestSetup(tickets: 6).Hiding("KK"));
        new AutoPlayer(game).PlayUntil(() => game.Chests.SessionCount == 2 && !MiniGameController.IsGameActive && !QuietMoment.IsRewardShowing, 2);
        Assert.Equal(0, game.ChestTickets);
    }
}
