using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>What the HUD shows, and when it comes to a newcomer.</summary>
public sealed class HudArrivalTests
{
    /// <summary>Seconds from one thing to the next.</summary>
    private const double Pace = 120;

    private static readonly string[] InTurn =
    [
        nameof(ActivateShopWindowButton), nameof(ActivatePrestigeWindowButton), nameof(ActivateFactoryAdCampaignPanelButton),
        nameof(ActivateWarehousePanelButton), nameof(ActivatePigBankPanelButton), nameof(ActivateWorkshopButton), nameof(ActivateVipOffer),
        nameof(ActivatePlayerOfficeInventory), nameof(GoToParkButton),
    ];

    [Fact]
    public void After_the_first_truck_one_thing_comes_every_two_minutes_and_a_kill_changes_nothing()
    {
        using var game = new GameDriver(BeforeTheTruck());
        Assert.Empty(Shown(game));
        FollowLesson(game);
        Assert.True(game.Sees(nameof(TasksWindowView)));

        for (int count = 1; count <= InTurn.Length; count++)
        {
            game.Skip(Pace - 15);
            Assert.Equal(InTurn[..(count - 1)], Shown(game));
            game.SkipUntil(() => Shown(game).Length >= count, within: 20);
            Assert.Equal(InTurn[..count], Shown(game));
            if (count == 3)
            {
                game.Until(() => game.Sees("bubble"), within: 1);
                Assert.Equal(["Ad campaign", "While it runs, you earn more here."], game.Texts("bubble"));
                game.Pass(1);
                var words = game.Find("bubble/tooltip").Rect;
                Assert.InRange(words.ToScreen(words.High).X, 0, Screen.Width);
            }
            if (count % 3 != 1) continue;
            game.Kill();
            Assert.Equal(InTurn[..count], Shown(game));
        }
    }

    [Fact]
    public void What_is_new_says_what_it_is_for_while_the_player_goes_on_and_once_more_if_a_window_cuts_it_short()
    {
        const string About = "Boxes, crystals and coins, some of them for free.";
        using var game = new GameDriver(BeforeTheTruck());
        bool IsSaid() => game.Sees("bubble") && game.Texts("bubble").Contains(About);
        FollowLesson(game);
        for (int times = 0; times < 2; times++)
        {
            game.SkipUntil(IsSaid, within: Pace + 5);
            for (int clicks = 0; clicks < 3; clicks++)
            {
                game.Host.Click(Screen.Size - Vector2.One);
                game.Pass(1);
                Assert.True(IsSaid());
            }
            game.Click(nameof(ActivateProductionWindowButton));
            Assert.False(IsSaid());
            game.CloseWindows();
        }
        for (int seconds = 0; seconds < 60; seconds++)
        {
            game.Skip(1);
            Assert.False(IsSaid());
        }
    }

    /// <summary>He clicks on the shop before it has spoken, and finds the warehouse in the town before its button has come.</summary>
    [Fact]
    public void What_the_player_has_found_by_himself_says_nothing_also_after_a_restart()
    {
        using var game = new GameDriver(BeforeTheTruck());
        FollowLesson(game);
        game.Get<IWarehouseWindow>().OpenWindow();
        game.Pass(.5);
        game.CloseWindows();
        game.SkipUntil(() => game.Sees(nameof(ActivateShopWindowButton)), within: Pace + 5);
        game.Click(nameof(ActivateShopWindowButton));
        game.CloseWindows();
        game.Kill();

        HashSet<string> said = [];
        for (int seconds = 0; seconds < 4 * Pace; seconds++)
        {
            game.Skip(1);
            if (game.Sees("bubble")) said.UnionWith(game.Texts("bubble"));
        }
        Assert.True(game.Sees(nameof(ActivateWarehousePanelButton)));
        Assert.Contains("Ad campaign", said);
        Assert.DoesNotContain("Boxes, crystals and coins, some of them for free.", said);
        Assert.DoesNotContain("Here you sell what your factory makes.", said);
    }

    [Fact]
    public void A_booster_that_comes_for_a_moment_says_what_it_is_for()
    {
        using var game = new GameDriver(BeforeTheTruck());
        FollowLesson(game);
        game.SkipUntil(() => game.Sees("bubble"), within: 10);
        Assert.Equal("Call a helicopter with berries for the depot.", game.Texts("bubble").Single());
        game.SkipUntil(() => !game.Sees("bubble"), within: 15);
    }

    [Fact]
    public void The_first_manager_coins_and_medals_say_what_they_are_for()
    {
        using var game = new GameDriver(BeforeTheTruck());
        FollowLesson(game);
        var cards = game.Get<RewardEffectContainer>();
        foreach (string kind in (string[])["managercoins", "prestigemedals"])
        foreach (bool isExplained in (bool[])[true, true, false])
        {
            cards.EnableRewardEffect(5, kind);
            Assert.Equal(isExplained ? 3 : 2, game.Texts(nameof(RewardEffect)).Count(static text => text.Length > 0));
            game.Until(() => !cards.Showing);
        }
    }

    [Fact]
    public void The_card_of_a_manager_says_what_he_does_until_he_is_hired()
    {
        using var game = new GameDriver(new GameSetup { Tier = 2 });
        var cards = game.Get<RewardEffectContainer>();
        var manager = game.Get<IGetManager>().GetManagerByID(ManagerIds.Tutorial)!;
        foreach (bool isHired in (bool[])[false, true])
        {
            cards.EnableRewardEffect(1, LootKeys.Of(LootKeys.ManagerCard, manager.ID));
            Assert.Equal(!isHired, game.Texts(nameof(RewardEffect)).Any(static text => text.Contains("In charge of")));
            game.Until(() => !cards.Showing);
            game.Get<ICardInventory>().CollectCards(manager.ID, manager.UpgradeCardCost);
            game.Get<IManagerController>().HandleUpgradeManager(manager.ID);
        }
    }

    [Fact]
    public void Nothing_comes_behind_a_window_and_an_offer_waits_for_its_turn_though_it_runs()
    {
        using var game = new GameDriver(BeforeTheTruck());
        FollowLesson(game);
        game.Get<SideOffersPanel>().SetOfferEnabled(SideOfferType.SpecialOffer, true);
        game.Click(nameof(ActivateProductionWindowButton));
        game.Skip(Pace * 2);
        game.CloseWindows();
        Assert.Empty(Shown(game));
        Assert.False(game.Sees($"{SideOfferType.SpecialOffer}"));

        game.Skip(Pace * 9);
        game.Click(nameof(ActivateProductionWindowButton));
        game.CloseWindows();
        game.Pass(1);
        Assert.Equal(1, game.Find($"{SideOfferType.SpecialOffer}").Pose.LocalScale.X, .01);
    }

    [Fact]
    public void What_a_lesson_points_at_comes_at_once()
    {
        using var game = new GameDriver(BeforeTheTruck());
        FollowLesson(game);
        game.Get<TutorialIndicatorsView>().ShowTutorialHand(() => game.Get<GoToParkButton>().Rect);
        game.Pass(.1);
        Assert.Equal([nameof(GoToParkButton)], Shown(game));
    }

    [Fact]
    public void Whoever_had_his_first_truck_before_there_were_turns_has_it_all()
    {
        using var game = new GameDriver(new GameSetup { Tier = 1 });
        game.Pass(1);
        Assert.Equal(InTurn, Shown(game));
    }

    [Theory]
    [InlineData(CityEventType.None)]
    [InlineData(CityEventType.Space)]
    public void Every_button_tells_a_resting_mouse_what_it_is_for(CityEventType city)
    {
        using var game = new GameDriver(new GameSetup { Tier = 5, City = city });
        var tiles = game.Get<PanelHolder>().Object.GetAllBelow<ActivatePanelSimpleButton>(inactiveToo: true)
            .Where(static button => button.Get<HudTile>() is not null);
        Assert.Empty(tiles.Where(static tile => tile.Get<PartHint>() is null).Select(static tile => tile.GetType().Name));

        game.Pass(3);
        game.Host.Move(TestHost.PointOf(game.Find(nameof(ActivateShopWindowButton))));
        game.Pass(1);
        Assert.StartsWith("Boxes, crystals and coins", game.Texts("bubble").Single());
    }

    /// <summary>All else has been taught, so that only the truck's lesson runs.</summary>
    private static GameSetup BeforeTheTruck() => new GameSetup { Tier = 1 }
        .Saved($"tutorialFinished.{TutorialStep.HireBerryTruck}", false).Saved($"tutorialFinished.{TutorialStep.Prestige}", false);

    private static void FollowLesson(GameDriver game)
    {
        var tutorial = game.Get<ITutorialBehaviour>();
        game.Get<IBerryFieldStorage>().AddToStorage(0, 1);
        game.SkipUntil(() => tutorial.CurrentStep == TutorialStep.HireBerryTruck);
        for (int i = 0; i < 5000 && tutorial.IsShowingTutorial; i++) Pupil.Follow(game);
        Assert.False(tutorial.IsShowingTutorial);
        game.CloseWindows();
    }

    private static string[] Shown(GameDriver game) => [.. InTurn.Where(game.Sees)];
}
