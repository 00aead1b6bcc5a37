using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class InvestorTests : IDisposable
{
    private readonly PlayedGame game = new();

    /// <summary>The rewards that were shown after the last answer.</summary>
    private readonly List<string> cards = [];

    public void Dispose() => game.Dispose();

    [Fact]
    public void An_accepted_offer_is_paid_once_and_every_fifth_brings_crystals()
    {
        int crystals = game.Game.Hard.HardCurrBalance;
        for (int visit = 1; visit <= 5; visit++)
        {
            double before = game.Money;
            Answer("get.investor");
            Assert.InRange(game.Money - before, 2 * game.Income, 4 * game.Income);
            Assert.Equal(visit < 5 ? 0 : 15, game.Game.Hard.HardCurrBalance - crystals);
            Assert.Equal(visit < 5 ? ["soft"] : ["soft", "hard"], cards);
        }
    }

    [Fact]
    public void The_greeting_takes_the_place_of_an_open_offer_which_still_stands_afterwards()
    {
        OpenOffer();
        game.Leave(120);
        Assert.Equal((false, true), (Window.Activated, game.Game.Reward.IsWindowActive));
        game.Dialog.Accept();
        game.Host.Pass(1);
        game.Host.Click(Entry);
        Assert.True(Window.Activated);
    }

    [Fact]
    public void Who_declines_is_paid_nothing_and_asked_again_later()
    {
        double before = game.Money;
        Answer("later.investor");
        Answer("later.investor");
        Assert.Equal(before, game.Money);
        Assert.Empty(cards);
    }

    [Fact]
    public void Nobody_offers_anything_to_a_factory_that_earns_nothing()
    {
        game.Income = 0;
        game.Host.Step(3 * 1300, 1 / 3d);
        Assert.False(Entry.Object.ActiveSelf);
    }

    private static Booster Entry => ViewHolder.GetView<SideOffersPanel>()!.GetEntry(SideOfferType.Investor);

    private static InvestorPanelView Window => ViewHolder.GetView<InvestorPanelView>()!;

    private void OpenOffer()
    {
        game.Host.Step(3 * 610, 1 / 3d);
        game.Host.Click(Entry);
        game.Host.Pass(.5);
        Assert.True(Window.Activated);
    }

    /// <summary>Waits for the investor, opens his offer, presses a button twice, and watches what follows.</summary>
    private void Answer(string key)
    {
        OpenOffer();
        var button = Window.ButtonSaying(key);
        button.Clicked.Raise();
        button.Clicked.Raise();
        game.Host.StepUntil(static () => !ViewHolder.AdActive);
        cards.Clear();
        for (int look = 0; look < 40; look++)
        {
            var card = ViewHolder.GetView<RewardEffectContainer>()!.Object.GetBelow<RewardEffect>();
            if (card is not null && !cards.Contains(card.CurrentRewardType)) cards.Add(card.CurrentRewardType);
            game.Host.Pass(.2);
        }
        Assert.False(Window.Activated);
    }
}
