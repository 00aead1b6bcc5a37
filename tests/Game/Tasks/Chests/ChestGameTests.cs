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
        game.FinishChestGame();
        Assert.Equal(["ActorGarden", "ArtistCharacter", "CourierCharacter", "EngineerCharacter", "MayorWall", "SurvivorFurniture"],
            game.OfficeThings.Modules.Except(before).Select(static module => module.ID).Order());
    }

    [Fact]
    public void Crystals_pay_instead_of_tickets_and_too_few_lead_to_the_shop()
    {
        using var game = new GameDriver(ChestSetup(tickets: 4, crystals: 140).Hiding("KK"));
        game.Click(Entrance);
        game.Click($"{Table}/buy five");
        game.FinishChestGame();
        Assert.Equal((4, 10), (game.ChestTickets, game.Purse.Crystals));

        game.Click($"{Table}/buy five");
        Assert.IsType<ShopWindow>(game.Window);
        Assert.Equal((false, 10), (MiniGameController.IsGameActive, game.Purse.Crystals));
    }

    [Fact]
    public void Quick_clicks_on_the_prize_do_not_buy_five_games()
    {
        using var game = new GameDriver(ChestSetup(tickets: 1, crystals: 500).Hiding("KK"));
        game.Click(Entrance);
        game.Click($"{Table}/play");
        game.TurnCube(1);
        game.TurnCube(2);
        game.SkipUntil(static () => LootboxesController.IsLootboxWindowActive, within: 10);
        game.Skip(2);
        game.Get<LootboxOpenAnimationView>().ShowAfterStages();
        game.Skip(2);
        var button = game.Find($"{nameof(LootboxOpenAnimationView)}/close").Rect;
        var right = button.ToScreen(Vector2.Lerp(button.Low, button.High, .75f));
        game.Host.Click(right);
        game.Pass(.5f);
        game.Host.Click(right);
        game.Pass(.5f);
        Assert.Equal((true, 500), (MiniGameController.IsGameActive, game.Purse.Crystals));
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
    public void A_game_that_is_left_goes_on_with_the_tiles_that_lie_open()
    {
        using var game = new GameDriver(ChestSetup(tickets: 2).Hiding("KK"));
        game.Click(Entrance);
        game.Click($"{Table}/play");
        game.TurnCube(1);
        game.Pass(.5);

        game.Chests.CloseMiniGame();
        game.Chests.StartSimpleGame();
        game.Skip(5);
        Assert.Equal((1, 0), (game.ChestTickets, game.Chests.SessionCount));
        game.Click(Entrance);
        Assert.Single(game.Get<MiniGameUILayout>().Btns, static cube => !cube.IsCovered);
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
        game.CloseWindows(); // a pet may have moved in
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
        game.Click($"{Table}/play");
        Assert.False(game.Sees(nameof(GoHomeButton)));

        game.FinishChestGame();
        game.Click($"{Table}/close");
        var camera = game.Get<MainCameraView>().Camera;
        Assert.Equal((true, seen), (camera.Running, camera.Pose.Position));
        game.Click(nameof(GoHomeButton));
        game.Until(() => !game.Get<IParkCityState>().IsParkActive);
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
