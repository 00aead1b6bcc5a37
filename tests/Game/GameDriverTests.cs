using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class GameDriverTests
{
    [Fact]
    public void A_setup_gives_progress_changes_sheets_and_replaces_answers()
    {
        var income = new StandIn<IGetProductionIncome>().Answer(factory => factory.ProductionIncome, 480);
        var setup = new GameSetup { Tier = 3, Money = 5, Crystals = 1234 }.Sheet<LocationsData>(tier => tier.PriceMedals = 77).Replace(income);
        using var game = new GameDriver(setup);
        game.Restart();

        Assert.Equal((3, 77), (game.Get<IPrestige>().CurrentTier, game.Get<IPrestige>().NextTierMedalCurrencyCost));
        Assert.Equal((5, 1234), (game.Purse.Money, game.Purse.Crystals));
        Assert.Equal(480, game.Get<IGetProductionIncome>().ProductionIncome);
        Assert.Equal(game.All<IGetProductionIncome>()[0].ProductionIncomeWithoutSpeedMod,
            game.Get<IGetProductionIncome>().ProductionIncomeWithoutSpeedMod);
    }

    [Fact]
    public void Clicks_and_taps_reach_only_what_a_mouse_would()
    {
        using var game = new GameDriver();

        game.Tap(nameof(WarehouseView));
        Assert.IsType<WarehouseUiView>(game.Window);
        Assert.Throws<OutOfReachException>(() => game.Tap(nameof(WarehouseView)));
        Assert.Throws<OutOfReachException>(() => game.Click(nameof(ActivatePrestigeWindowButton)));

        game.CloseWindows();
        game.Click(nameof(ActivatePrestigeWindowButton));
        Assert.IsType<PrestigeWindow>(game.Window);
    }

    [Fact]
    public void An_error_in_the_journal_fails_the_test_unless_it_is_expected()
    {
        using var game = new GameDriver();

        Journal.Error("The crane fell over");
        Assert.Contains("The crane fell over", Assert.Throws<InvalidOperationException>(() => game.Pass(1)).Message);

        game.ExpectError("crane");
        Journal.Error("The crane fell over");
        game.Pass(1);
    }

    [Fact]
    public void A_misspelt_name_of_the_art_and_a_forgotten_view_are_errors()
    {
        using var game = new GameDriver();

        Sprites.Get("currency/sofft");
        game.Host.Add(new SceneObject("house")).Add(new ModelView { Model = "town/hoose" });
        EntryPoint.DirectInjectNow<Forgetful>();

        string complaints = Assert.Throws<InvalidOperationException>(() => game.Pass(1)).Message;
        Assert.All(["currency/sofft", "town/hoose", nameof(ForgottenView)], name => Assert.Contains(name, complaints));
    }

    private sealed class ForgottenView : Component;

    private sealed class Forgetful
    {
        [Inject] public ForgottenView? Needed { get; set; }
    }
}
