using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class InvestorTests : IDisposable
{
    private readonly PlayedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void An_accepted_offer_is_paid_once_and_every_fifth_brings_crystals()
    {
        int crystals = game.Game.Hard.HardCurrBalance;
        for (int visit = 1; visit <= 5; visit++)
        {
            double before = game.Money;
            Answer("get.investor");
            Assert.InRange(game.Money - before, 5 * game.Income, 15 * game.Income);
            Assert.Equal(visit < 5 ? 0 : 15, game.Game.Hard.HardCurrBalance - crystals);
        }
    }

    [Fact]
    public void Who_declines_is_paid_nothing_and_asked_again_later()
    {
        double before = game.Money;
        Answer("later.investor");
        Answer("later.investor");
        Assert.Equal(before, game.Money);
    }

    [Fact]
    public void Nobody_offers_anything_to_a_factory_that_earns_nothing()
    {
        game.Income = 0;
        game.Host.Step(3 * 1300, 1 / 3d);
        Assert.False(Entry.Object.ActiveSelf);
    }

    private static Booster Entry => ViewHolder.GetView<SideOffersPanel>()!.GetEntry(SideOfferType.Investor);

    /// <summary>Waits for the investor, opens his offer, and presses a button twice.</summary>
    private void Answer(string key)
    {
        game.Host.Step(3 * 610, 1 / 3d);
        game.Host.Click(Entry);
        game.Host.Pass(.5);
        var window = ViewHolder.GetView<InvestorPanelView>()!;
        Assert.True(window.Activated);
        var button = window.ButtonSaying(key);
        game.Host.Click(button);
        game.Host.Click(button);
        game.Host.Pass(1);
        Assert.False(window.Activated);
    }
}
