/*
 * Runs a whole game through GameDriver to check how the pig bank gains crystals, pays them out and
 * loses them. Each test sets its starting state with GameSetup, then acts on IPigBank directly,
 * through Buy, which hands an offer id straight to the shop controller, or through clicks on the
 * bank's button and window. Results are read from both the purse and Collected, so a payout has to
 * fill one and empty the other.
 */
using System.Numerics;
using static Velmora.Game.Tests.OfferPlay;

namespace Velmora.Game.Tests;

/// <summary>How the pig bank fills, pays and is emptied, in both designs.</summary>
public sealed class PigBankTests
{
    [Theory]
    [InlineData(false, 15, 100)]
    [InlineData(true, 50, 1000)]
    public void It_fills_by_spending_and_pays_once_it_holds_enough(bool hasOneSize, int saved, int enough)
    {
        using var game = new GameDriver(new GameSetup { Crystals = 5 }.Switch("0.8.1", row => row.A5 = hasOneSize));
        game.Get<IHardCurrency>().HardCurrencyPurchase("shop", "test", "test", 5);
        var bank = game.Get<IPigBank>();
        Assert.Equal(saved, bank.Collected);
        // Leaves the bank one short, so the purchase below must pay nothing. In the first case 100
        // - 15 - 1 = 84 is added, which makes 99, and the 1 added later completes the 100.
        bank.Add(enough - saved - 1, "");
        game.Buy(PigBankController.OfferId);
        Assert.Equal(0, game.Purse.Crystals);

        bank.Add(1, "");
        game.Click(nameof(ActivatePigBankPanelButton));
        game.Click($"{nameof(PigBankWindow)}/open");
        game.Pass(1.2);
        game.Kill();
        Assert.Equal((enough, 0), (game.Purse.Crystals, game.Get<IPigBank>().Collected));
    }

    [Theory]
    [InlineData(1, 340)]
    [InlineData(10, 2180)]
    public void An_upgrade_pays_all_that_the_new_level_holds(int level, int capacity)
    {
        // The 7 already saved must not come on top: the first case pays 340, not 347. Capacity is
        // read after the purchase and so belongs to the new level.
        using var game = new GameDriver(new GameSetup { Crystals = 0 }.Saved("PigBank", new PigBankSnapshot { Level = level, Collected = 7 }));
        game.Buy(PigBankController.UpgradeOfferId);
        Assert.Equal((capacity, capacity, 0), (game.Purse.Crystals, game.Get<IPigBank>().Capacity(), game.Get<IPigBank>().Collected));
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 200)]
    public void A_full_bank_is_emptied_after_three_days_unless_the_club_makes_room(bool joins, int left)
    {
        using var game = new GameDriver(new GameSetup { Crystals = 0 });
        game.Get<IPigBank>().Add(500, "");
        game.Pass(1.5);
        Assert.Contains("2d 23h", game.Texts(nameof(ActivatePigBankPanelButton)));
        // 71 hours keep the bank inside its three days; the 2 hours of the later restart make 73,
        // past the 72 at which a bank that is still full loses its content without paying.
        game.Restart(away: 71 * Hour);
        game.Settle();
        Assert.True(game.Get<ActivatePigBankPanelButton>().IsShowing);
        if (joins) game.Buy(VipClubOfferFamily.OfferId);
        game.Restart(away: 2 * Hour);
        Assert.Equal((left, 0), (game.Get<IPigBank>().Collected, game.Purse.Crystals));
        Assert.False(game.Get<ActivatePigBankPanelButton>().IsShowing);
    }

    [Fact]
    public void It_comes_along_to_a_city_and_is_filled_and_opened_there()
    {
        // The purchase below spends all 500, so at the end the purse holds nothing but what the
        // bank paid.
        using var game = new GameDriver(new GameSetup { City = CityEventType.Asia, Crystals = 500 });
        game.Settle();
        game.Get<IHardCurrency>().HardCurrencyPurchase("shop", "test", "test", 500);
        int saved = game.Get<IPigBank>().Collected;
        game.Settle();
        game.Click(nameof(ActivatePigBankPanelButton));
        game.Click($"{nameof(PigBankWindow)}/open");
        game.Pass(1.2);
        game.Kill();
        Assert.Equal((saved, 0), (game.Purse.Crystals, game.Get<IPigBank>().Collected));
    }

    [Fact]
    public void The_backdrop_and_escape_close_its_window()
    {
        using var game = new GameDriver();
        // Both ways out run in one game, so the second round also needs the window to open again
        // after it was closed.
        foreach (var leave in (Action[])[() => game.Host.Click(new Vector2(3, Engine.Screen.Height / 2f)), () => game.Host.Press(Engine.Key.Escape)])
        {
            game.Click(nameof(ActivatePigBankPanelButton));
            game.Pass(1);
            Assert.IsType<PigBankWindow>(game.Window);
            leave();
            game.Until(() => game.Window is null);
        }
    }
}
