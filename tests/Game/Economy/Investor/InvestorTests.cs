using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class InvestorTests : IDisposable
{
    private readonly PlayedGame _game = new();

    /// <summary>The rewards that were shown after the last answer.</summary>
    private readonly List<string> _cards = [];

    public void Dispose() => _game.Dispose();

    [Fact]
    public void An_accepted_offer_is_paid_once_and_every_fifth_brings_crystals()
    {
        int crystals = _game.Game.Hard.HardCurrBalance;
        for (int visit = 1; visit <= 5; visit++)
        {
            double before = _game.Money;
            Answer("get.investor");
            Assert.InRange(_game.Money - before, 2 * _game.Income, 4 * _game.Income);
            Assert.Equal(visit < 5 ? 0 : 15, _game.Game.Hard.HardCurrBalance - crystals);
            Assert.Equal(visit < 5 ? ["soft"] : ["soft", "hard"], _cards);
        }
    }

    [Fact]
    public void The_greeting_opens_over_an_open_offer_which_still_stands_afterwards()
    {
        OpenOffer();
        _game.Leave(120);
        Assert.Equal((true, true), (Window.Activated, _game.Game.Reward.IsWindowActive));
        _game.Dialog.Accept();
        _game.Host.Pass(1);
        Assert.Equal((true, false), (Window.Activated, _game.Game.Reward.IsWindowActive));
    }

    [Fact]
    public void Who_declines_is_paid_nothing_and_asked_again_later()
    {
        double before = _game.Money;
        Answer("later.investor");
        Answer("later.investor");
        Assert.Equal(before, _game.Money);
        Assert.Empty(_cards);
    }

    [Fact]
    public void Nobody_offers_anything_to_a_factory_that_earns_nothing()
    {
        _game.Income = 0;
        _game.Host.Step(3 * 1300, 1 / 3d);
        Assert.False(Entry.Object.ActiveSelf);
    }

    private static Booster Entry => ViewHolder.GetView<SideOffersPanel>()!.GetEntry(SideOfferType.Investor);

    private static InvestorPanelView Window => ViewHolder.GetView<InvestorPanelView>()!;

    private void OpenOffer()
    {
        _game.Host.Step(3 * 610, 1 / 3d);
        _game.Host.Click(Entry);
        _game.Host.Pass(.5);
        Assert.True(Window.Activated);
    }

    /// <summary>Waits for the investor, opens the offer, presses a button twice, and watches what follows.</summary>
    private void Answer(string key)
    {
        OpenOffer();
        var button = Window.ButtonSaying(key);
        button.Clicked.Raise();
        button.Clicked.Raise();
        _game.Host.StepUntil(static () => !ViewHolder.AdActive);
        _cards.Clear();
        for (int look = 0; look < 40; look++)
        {
            var card = ViewHolder.GetView<RewardEffectContainer>()!.Object.GetBelow<RewardEffect>();
            if (card is not null && !_cards.Contains(card.CurrentRewardType)) _cards.Add(card.CurrentRewardType);
            _game.Host.Pass(.2);
        }
        Assert.False(Window.Activated);
    }
}
