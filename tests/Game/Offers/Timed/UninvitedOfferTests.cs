using Velmora.Engine;
using static Velmora.Game.Tests.OfferPlay;

namespace Velmora.Game.Tests;

/// <summary>When an offer opens by itself.</summary>
public sealed class UninvitedOfferTests
{
    [Fact]
    public void An_offer_comes_once_nobody_has_pressed_anything_for_a_second()
    {
        using var game = new GameDriver(new GameSetup { Offers = true });
        game.Get<ISpecialOffer>().ActivateSpecialOffer();
        for (int presses = 0; presses < 10; presses++)
        {
            game.Host.Press(Key.A);
            game.Pass(.5);
            Assert.Null(game.Window);
        }
        game.TakeBreak();
        Assert.IsType<SpecialOfferWindow>(game.Window);
    }

    [Fact]
    public void Between_two_offers_lie_ten_minutes_whatever_else_waits()
    {
        using var game = new GameDriver(new GameSetup { Offers = true, Money = 1e6 });
        var tanks = game.Get<IGetManufacturer>().GetManufactureController(ManufacturingType.Recycling);
        while (game.Get<ITaskBehaviour>().GetAllTasks()[0]!.IsOpen) tanks.UpgradeManufacturer(0); // its reward is never taken
        game.Get<ISpecialOffer>().ActivateSpecialOffer();
        game.TakeBreak();
        Assert.IsType<SpecialOfferWindow>(game.Window);
        game.CloseWindows();
        game.Get<IShop>().Family<CascadeOfferFamily>().First!.Activate(GameTime.Now.ToDateTime(), GameTime.Now.AddHours(24));
        game.Skip(ShopController.Pause - 30);
        Assert.Null(game.Window);
        game.Skip(40);
        Assert.IsType<CascadeOfferWindow>(game.Window);
    }

    [Fact]
    public void An_offer_that_the_player_has_opened_himself_does_not_open_again()
    {
        using var game = new GameDriver(new GameSetup { Offers = true });
        game.CompleteOrder();
        game.Click(nameof(CascadeOfferActivateButton));
        game.Until(() => game.Window is CascadeOfferWindow);
        game.CloseWindows();
        ShopController.EndPause();
        game.TakeBreak();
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
        game.SkipUntil(() => tutorial.CurrentStep == TutorialStep.OrderLoader, within: 200);
        game.Kill();
        Assert.Null(game.Window);
        Assert.Equal(TutorialStep.OrderLoader, game.Get<ITutorialBehaviour>().CurrentStep);
    }
}
