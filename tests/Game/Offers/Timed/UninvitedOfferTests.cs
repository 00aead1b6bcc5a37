using System.Numerics;
using Velmora.Engine;
using static Velmora.Game.Tests.OfferPlay;

namespace Velmora.Game.Tests;

/// <summary>When an offer opens by itself.</summary>
public sealed class UninvitedOfferTests
{
    [Fact]
    public void An_offer_opens_once_nobody_has_pressed_anything_for_a_second()
    {
        using var game = new GameDriver(new GameSetup { Offers = true });
        game.Get<ISpecialOffer>().ActivateSpecialOffer();
        for (int press = 0; press < 10; press++)
        {
            game.Host.Press(Key.A);
            game.Pass(.5);
            Assert.Null(game.Window);
        }
        game.Pass(2.5);
        Assert.IsType<SpecialOfferWindow>(game.Window);
    }

    [Fact]
    public void Ten_minutes_lie_between_two_offers_and_nothing_else_delays_one()
    {
        using var game = new GameDriver(new GameSetup { Offers = true, Money = 1e6 });
        var tanks = game.Get<IGetManufacturer>().GetManufactureController(ManufacturingType.Recycling);
        while (game.Get<ITaskBehaviour>().GetAllTasks()[0]!.IsOpen) tanks.UpgradeManufacturer(0); // its reward stays where it is
        game.Get<ISpecialOffer>().ActivateSpecialOffer();
        game.Until(() => game.Window is SpecialOfferWindow);
        game.CloseWindows();

        game.Family<CascadeOfferFamily>().First!.Activate(GameTime.Now.ToDateTime(), GameTime.Now.AddHours(24));
        game.Skip(590);
        Assert.Null(game.Window);
        game.SkipUntil(() => game.Window is CascadeOfferWindow, within: 15);
    }

    [Fact]
    public void Of_all_that_a_start_has_to_offer_the_first_opens_and_the_next_waits()
    {
        using var game = new GameDriver(new GameSetup { Offers = true, Tier = 3 });
        game.CompleteOrder();
        game.Restart();
        Assert.IsType<ReinforcementCampaignOfferWindow>(game.Window);
        game.CloseWindows();
        game.Skip(590);
        Assert.Null(game.Window);
        game.SkipUntil(() => game.Window is CascadeOfferWindow, within: 15);
    }

    [Fact]
    public void An_offer_that_waits_outlasts_a_change_of_scenes()
    {
        using var game = new GameDriver(new GameSetup { Offers = true, Event = CityEventType.Space });
        game.Settle();
        game.Get<ISpecialOffer>().ActivateSpecialOffer();
        game.Until(() => game.Window is SpecialOfferWindow);
        game.CloseWindows();
        game.Family<CascadeOfferFamily>().First!.Activate(GameTime.Now.ToDateTime(), GameTime.Now.AddHours(24));
        game.Enter(CityEventType.Space);
        game.CloseWindows();
        game.Click(nameof(LeaveEventButton));
        game.AwaitScene();
        ShopController.EndPause();
        game.Until(() => game.Window is CascadeOfferWindow);
    }

    [Fact]
    public void An_offer_that_the_player_has_opened_himself_does_not_open_again()
    {
        using var game = new GameDriver(new GameSetup { Offers = true });
        game.CompleteOrder();
        game.Click(nameof(CascadeOfferActivateButton));
        game.Until(() => game.Window is CascadeOfferWindow);
        game.CloseWindows();
        game.Pass(5);
        Assert.Null(game.Window);
    }

    [Fact]
    public void An_offer_follows_the_greeting_or_the_start()
    {
        using var game = new GameDriver(new GameSetup { Offers = true });
        game.CompleteOrder();
        game.Settle();
        game.Restart(away: 3 * Hour);
        Assert.IsType<WelcomeDialogView>(game.Window);
        while (game.Window is WelcomeDialogView) game.Host.Press(Key.Escape);
        game.Until(() => game.Window is not null);
        game.Host.Press(Key.Escape); // still meant for the greeting
        game.Pass(.5);
        Assert.IsType<CascadeOfferWindow>(game.Window);

        game.Restart();
        Assert.IsType<CascadeOfferWindow>(game.Window);
    }

    [Fact]
    public void A_lesson_that_was_broken_off_goes_on_before_any_offer()
    {
        using var game = new GameDriver(new GameSetup { Offers = true, Tier = 2 }.Saved($"tutorialFinished.{TutorialStep.OrderLoader}", false));
        var tutorial = game.Get<ITutorialBehaviour>();
        game.CompleteOrder();
        game.Get<IOrderLoader>().SendToSleep();
        game.SkipUntil(() =>
        {
            if (game.Window is not null) game.Host.Press(Key.Escape);
            return tutorial.CurrentStep == TutorialStep.OrderLoader;
        }, within: 200);
        game.Kill();
        Assert.Null(game.Window);
        Assert.Equal(TutorialStep.OrderLoader, game.Get<ITutorialBehaviour>().CurrentStep);
    }
}
