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
