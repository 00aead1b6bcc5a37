using Velmora.Engine;
using static Velmora.Game.Tests.OfferPlay;

namespace Velmora.Game.Tests;

/// <summary>When an offer opens by itself.</summary>
public sealed class UninvitedOfferTests
{
    [Fact]
    public void An_offer_comes_when_the_player_closes_a_window_and_never_to_a_resting_mouse()
    {
        using var game = new GameDriver(new GameSetup { Offers = true });
        game.Get<ISpecialOffer>().ActivateSpecialOffer();
        game.Skip(4 * Minute);
        Assert.Null(game.Window);
        game.TakeBreak();
        Assert.IsType<SpecialOfferWindow>(game.Window);
    }

    [Fact]
    public void An_offer_leaves_alone_whoever_is_on_his_way()
    {
        using var game = new GameDriver(new GameSetup { Offers = true });
        game.Get<ISpecialOffer>().ActivateSpecialOffer();

        // From one machine to the next.
        game.Tap("tank 1");
        game.Click($"{nameof(ManufacturePanelView)}/WindowCloser");
        game.Pass(2);
        Assert.Null(game.Window);

        // From a window to what he has closed it for.
        game.Click(nameof(ActivateSettingsWindow));
        game.Click($"{nameof(SettingsWindow)}/WindowCloser");
        game.Host.Press(Screen.Size / 2);
        game.Pass(2);
        Assert.Null(game.Window);
    }

    [Fact]
    public void Whoever_comes_home_from_the_park_has_a_break()
    {
        using var game = new GameDriver(ParkPlay.Open());
        game.EnterPark();
        game.Get<IRateUs>().ShowRateUsWindow();
        game.Pass(10);
        Assert.Null(game.Window);
        game.Click(nameof(GoHomeButton));
        game.Pass(.5);
        Assert.IsType<RateUsPopup>(game.Window);
    }

    [Fact]
    public void No_offer_opens_between_the_first_lessons()
    {
        using var game = new GameDriver(new GameSetup { Offers = true }
            .Saved($"tutorialFinished.{TutorialStep.OrdersClaimReward}", false)
            .Saved($"tutorialFinished.{TutorialStep.Managers}", false));
        game.Get<ISpecialOffer>().ActivateSpecialOffer();
        game.TakeBreak();
        Assert.Null(game.Window);

        game.Get<ITutorialBehaviour>().ForceCompleteStep(TutorialStep.Managers, track: false);
        game.TakeBreak();
        Assert.IsType<SpecialOfferWindow>(game.Window);
    }

    [Fact]
    public void An_offer_that_the_player_has_opened_himself_does_not_open_again()
    {
        using var game = new GameDriver(new GameSetup { Offers = true });
        game.CompleteOrder();
        game.Click(nameof(CascadeOfferActivateButton));
        game.Until(() => game.Window is CascadeOfferWindow);
        game.CloseWindows();
        Interruptions.Forget();
        game.TakeBreak();
        Assert.Null(game.Window);
    }

    [Fact]
    public void An_offer_comes_neither_before_a_reward_nor_right_after_another()
    {
        using var game = new GameDriver(new GameSetup { Offers = true, Money = 1e6 });
        var tanks = game.Get<IGetManufacturer>().GetManufactureController(ManufacturingType.Recycling);
        while (game.Get<ITaskBehaviour>().GetAllTasks()[0]!.IsOpen) tanks.UpgradeManufacturer(0);
        game.Get<ISpecialOffer>().ActivateSpecialOffer();
        game.TakeBreak();
        Assert.Null(game.Window);

        game.Click("TasksWindowView/primary/claim");
        game.SkipUntil(static () => !QuietMoment.IsRewardShowing);
        game.TakeBreak();
        Assert.IsType<SpecialOfferWindow>(game.Window);
        game.CloseWindows();
        game.Get<IShop>().Family<CascadeOfferFamily>().First!.Activate(GameTime.Now.ToDateTime(), GameTime.Now.AddHours(24));
        game.Skip(Interruptions.Pause - 30);
        game.TakeBreak();
        Assert.Null(game.Window);
        game.Skip(30);
        game.TakeBreak();
        Assert.IsType<CascadeOfferWindow>(game.Window);
    }

    [Fact]
    public void A_newcomer_is_left_in_peace()
    {
        using var game = new GameDriver(new GameSetup { Offers = true }.Saved<GameTimestamp?>("analytics.first.start.time", null));
        game.Get<ISpecialOffer>().ActivateSpecialOffer();
        game.Skip(Interruptions.PeaceForNewcomers - 30);
        game.TakeBreak();
        Assert.Null(game.Window);
        game.Skip(30);
        game.TakeBreak();
        Assert.IsType<SpecialOfferWindow>(game.Window);
    }

    [Fact]
    public void Nobody_stays_a_newcomer_because_his_save_does_not_know_when_he_began()
    {
        using var game = new GameDriver(new GameSetup { Offers = true }
            .Saved<GameTimestamp?>("analytics.first.start.time", null).Saved("analytics.session.number", 7).Saved("firstGameEnter", false));
        game.Get<ISpecialOffer>().ActivateSpecialOffer();
        game.Skip(Interruptions.PeaceForNewcomers + 30);
        game.TakeBreak();
        Assert.IsType<SpecialOfferWindow>(game.Window);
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
