using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class PrestigeWindowTests : IDisposable
{
    private readonly PlayedGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Whoever_pays_for_the_next_tier_gets_it_once_after_he_was_asked()
    {
        var build = Open();
        _game.Host.Click(build);
        _game.Host.Pass(1);
        Assert.False(GameController.ReloadingGame);
        _game.Host.Click(build);
        Assert.Equal((1, 30), (_game.Game.Prestige.CurrentTier, _game.Game.Medals.MedalBalance));
        _game.Game.Soft.AddSoftCurrency("", "", 3 * _game.Game.Prestige.NextTierSoftCurrencyCost);
        for (int clicks = 0; clicks < 3 && build.Exists(); clicks++)
        {
            _game.Host.Click(build);
            _game.Host.Pass(1);
        }
        _game.Host.Pass(5);
        Assert.Equal((2, 3000, 20), (_game.Game.Prestige.CurrentTier, _game.Money, _game.Game.Medals.MedalBalance));
    }

    [Fact]
    public void What_could_still_be_saved_is_named_before_a_move()
    {
        const string PigBank = $"{nameof(PrestigeWindow)}/pig bank";
        bool isSaleWaiting = false;
        using var game = new GameDriver(new GameSetup { Tier = 2, Money = 3e9, Medals = 40 }
            .Replace(new StandIn<IWarehouse>().Answer(static it => it.HasUnclaimedSale, _ => isSaleWaiting)));
        string question = Question();
        Assert.DoesNotContain("×2", question, StringComparison.Ordinal);
        Assert.DoesNotContain("warehouse", question, StringComparison.Ordinal);
        Assert.False(game.Sees(PigBank));
        game.CloseWindows();
        ((AdCampaignController)game.Get<IAdCampaign>()).OnAdWatched();
        for (int advert = 0; advert < 2; advert++)
            ((AdCampaignController)game.Get<IAdCampaignsHolder>().AdCampaignAt(GameLocation.Park)!).OnAdWatched();
        game.Get<IPigBank>().Add(150, "");
        isSaleWaiting = true;
        game.Pass(31);
        question = Question();
        Assert.Contains("\n×2 time: 20min", question, StringComparison.Ordinal);
        Assert.Contains("Park: ×2 time: 40min", question, StringComparison.Ordinal);
        Assert.Contains("your sale in the warehouse", question, StringComparison.Ordinal);
        Assert.Contains("Gift for ads: 1/3", question, StringComparison.Ordinal);
        Assert.Contains("Piggy bank: ", question, StringComparison.Ordinal);

        Assert.Contains(game.Texts(PigBank), static text => text.Contains("150", StringComparison.Ordinal));
        game.Click(PigBank);
        game.Get<IShopController>().OnProductPurchase(PigBankController.OfferId);
        game.Pass(5);
        game.CloseWindows();
        game.Click(nameof(ActivatePrestigeWindowButton));
        Assert.False(game.Sees(PigBank));

        string Question()
        {
            game.Click(nameof(ActivatePrestigeWindowButton));
            game.Click($"{nameof(PrestigeWindow)}/build.prestige");
            game.Pass(.1);
            return game.Texts(nameof(PrestigeWindow)).Last(static text => text.Contains("start over", StringComparison.Ordinal));
        }
    }

    [Fact]
    public void A_new_tier_is_celebrated_and_its_gift_opens_once_also_after_a_kill()
    {
        using var game = new GameDriver(new GameSetup { Tier = 2, Money = 3e9, Medals = 40 });
        const string Build = $"{nameof(PrestigeWindow)}/build.prestige", Welcome = nameof(NewTierWindow);
        const string Box = nameof(LootboxOpenAnimationView);
        int crystals = game.Purse.Crystals;
        game.Click(nameof(ActivatePrestigeWindowButton));
        game.Click(Build);
        game.Pass(1);
        game.Click(Build);
        game.Until(() => game.Window is NewTierWindow);
        game.Kill();
        game.Until(() => game.Window is NewTierWindow);
        game.Leave(10); // nothing begins beside it
        Assert.Contains("Tier 3 · Syrup Works", game.Texts(Welcome));

        game.Click($"{Welcome}/gift");
        game.Click($"{Box}/show all");
        game.Click($"{Box}/close");
        game.Pass(3);
        Assert.False(LootboxesController.IsLootboxWindowActive);
        game.Kill();
        game.Pass(5);
        Assert.Equal((3, false), (game.Get<IPrestige>().CurrentTier, game.Window is NewTierWindow || LootboxesController.IsLootboxWindowActive));
        Assert.InRange(game.Purse.Crystals, crystals, crystals + 20); // the box may draw a few more
    }

    [Fact]
    public void A_price_tells_how_much_there_is_of_what_is_short()
    {
        using var game = new GameDriver(new GameSetup { Tier = 1, Money = 4e6, Medals = 30 });
        game.Click(nameof(ActivatePrestigeWindowButton));
        game.Pass(1);
        string price = Assert.Single(game.Texts("PrestigeWindow/offer"), static text => text.Contains("currency/medal"));
        Assert.Matches(@"currency/soft.*>4m</color>/19m    .*currency/medal""> 10$", price);
    }

    [Fact]
    public void The_ladder_shows_what_is_built_the_next_tier_and_a_mystery()
    {
        Open();
        var shown = Window.Object.GetAllBelow<PrestigePanelView>();
        Assert.Equal([1, 2, 3, -1], shown.Select(static panel => panel.Tier));
    }

    [Fact]
    public void A_long_ladder_opens_where_the_next_tier_is()
    {
        _game.Game.Prestige.ChangeToLevel(9);
        _game.Host.Pass(5);
        // From this tier on an event is always announced.
        ViewHolder.GetView<CityEventsWindow>()!.CloseInstant();
        var build = Open().Object;
        Assert.InRange(TestHost.PointOf(build).Y, 400, 1500);
        var next = Window.Object.GetAllBelow<PrestigePanelView>().Single(static panel => panel.Tier == 10);
        Assert.InRange(TestHost.PointOf(next.Object).Y, 700, 1100);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_ladder_glides_to_the_next_tier(bool isForTask)
    {
        _game.Game.Prestige.ChangeToLevel(9);
        _game.Host.Pass(5);
        ViewHolder.GetView<CityEventsWindow>()!.CloseInstant();
        if (isForTask) Window.LeadTo(10);
        else _game.Host.Click(ViewHolder.GetView<ActivatePrestigeWindowButton>()!);
        var list = Window.Object.GetBelow<ScrollView>()!;
        var places = new List<float>();
        for (int i = 0; i < 12; i++)
        {
            _game.Host.Pass(.02);
            places.Add(list.Position.Y);
        }
        Assert.Equal(places.Order(), places);
        Assert.InRange(places.Distinct().Count(), 5, 12);
    }

    private static PrestigeWindow Window => ViewHolder.GetView<PrestigeWindow>()!;

    private Button Open()
    {
        _game.Host.Click(ViewHolder.GetView<ActivatePrestigeWindowButton>()!);
        _game.Host.Pass(1);
        return Window.ButtonSaying("build.prestige");
    }
}
