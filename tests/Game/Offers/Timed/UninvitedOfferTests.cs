using Velmora.Engine;
using static Velmora.Game.Tests.OfferPlay;

namespace Velmora.Game.Tests;

/// <summary>When an offer opens by itself.</summary>
public sealed class UninvitedOfferTests
{
    [Fact]
    public void No_offer_opens_between_the_first_lessons()
    {
        using var game = new GameDriver(new GameSetup { Offers = true }
            .Saved($"tutorialFinished.{TutorialStep.OrdersClaimReward}", false)
            .Saved($"tutorialFinished.{TutorialStep.Managers}", false));
        game.Get<ISpecialOffer>().ActivateSpecialOffer();
        game.Pass(10);
        Assert.Null(game.Window);

        game.Get<ITutorialBehaviour>().ForceCompleteStep(TutorialStep.Managers, track: false);
        game.Until(() => game.Window is SpecialOfferWindow);
    }

    [Fact]
    public void An_offer_that_the_player_has_opened_himself_does_not_open_again()
    {
        using var game = new GameDriver(new GameSetup { Offers = true });
        game.Click(nameof(ActivateShopWindowButton));
        game.CompleteOrder();
        game.CloseWindows();
        game.Click(nameof(CascadeOfferActivateButton));
        game.Until(() => game.Window is CascadeOfferWindow);
        game.CloseWindows();
        game.Pass(10);
        Assert.Null(game.Window);
    }

    [Fact]
    public void An_offer_comes_neither_before_a_reward_nor_right_after_another()
    {
        using var game = new GameDriver(new GameSetup { Offers = true, Money = 1e6 });
        var tanks = game.Get<IGetManufacturer>().GetManufactureController(ManufacturingType.Recycling);
        while (game.Get<ITaskBehaviour>().GetAllTasks()[0]!.IsOpen) tanks.UpgradeManufacturer(0);
        game.Get<ISpecialOffer>().ActivateSpecialOffer();
        game.Pass(10);
        Assert.Null(game.Window);

        game.Click("TasksWindowView/primary/claim");
        game.SkipUntil(() => game.Window is SpecialOfferWindow, within: 20);
        game.CloseWindows();
        game.Get<IShop>().Family<CascadeOfferFamily>().First!.Activate(GameTime.Now.ToDateTime(), GameTime.Now.AddHours(24));
        game.Skip(Interruptions.Pause - 10);
        Assert.Null(game.Window);
        game.SkipUntil(() => game.Window is CascadeOfferWindow, within: 20);
    }

    [Fact]
    public void No_offer_comes_between_a_button_and_the_player_who_reads_it()
    {
        using var game = new GameDriver(new GameSetup { Offers = true });
        game.Pass(5);
        InputFeed.Move(Sight.PointOf(game.Find("TasksWindowView/primary/go")));
        game.Get<ISpecialOffer>().ActivateSpecialOffer();
        game.Pass(3);
        Assert.Null(game.Window);
        game.Until(() => game.Window is SpecialOfferWindow);
    }

    [Fact]
    public void A_newcomer_is_left_in_peace()
    {
        using var game = new GameDriver(new GameSetup { Offers = true }.Saved<GameTimestamp?>("analytics.first.start.time", null));
        game.Get<ISpecialOffer>().ActivateSpecialOffer();
        game.Skip(Interruptions.PeaceForNewcomers - 30);
        Assert.Null(game.Window);
        game.SkipUntil(() => game.Window is SpecialOfferWindow, within: 60);
    }

    [Fact]
    public void Nobody_stays_a_newcomer_because_his_save_does_not_know_when_he_began()
    {
        using var game = new GameDriver(new GameSetup { Offers = true }
            .Saved<GameTimestamp?>("analytics.first.start.time", null).Saved("analytics.session.number", 7).Saved("firstGameEnter", false));
        game.Get<ISpecialOffer>().ActivateSpecialOffer();
        game.SkipUntil(() => game.Window is SpecialOfferWindow, within: Interruptions.PeaceForNewcomers + 60);
    }

    [Fact]
    public void After_the_greeting_an_offer_waits_for_a_moment_of_play()
    {
        using var game = new GameDriver(new GameSetup { Offers = true });
        game.CompleteOrder();
        game.Settle();
        game.Restart(away: 3 * Hour);
        Assert.IsType<WelcomeDialogView>(game.Window);
        game.CloseWindows();
        game.Pass(3);
        Assert.Null(game.Window);
        game.Until(() => game.Window is CascadeOfferWindow);

        game.Restart();
        Assert.IsType<CascadeOfferWindow>(game.Window);
    }
}
