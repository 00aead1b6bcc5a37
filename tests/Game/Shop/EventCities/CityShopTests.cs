using Velmora.Engine;
using static Velmora.Game.PurchaseAmountType;
using static Velmora.Game.Tests.OfferPlay;

namespace Velmora.Game.Tests;

/// <summary>What the shop always has, in the city of an event.</summary>
public sealed class CityShopTests
{
    private const string FinishedTask = $"{nameof(TasksWindowView)}/claim";

    private readonly StandIn<IDiceGame> _dice = new();

    [Fact]
    public void Every_card_of_a_city_gives_the_citys_own_things_and_none_of_them_comes_home()
    {
        var boxes = ShopPlay.UnseenBoxes();
        using var game = new GameDriver(new GameSetup { Event = CityEventType.Sky, Crystals = 5000 }.Earning(1000).Replace(boxes).Replace(_dice));
        var home = (game.Purse.ManagerCoins, game.Held.GetStackCount("FreeLootbox"));
        game.Enter(CityEventType.Sky);
        game.Settle();
        var offers = game.Catalogue.Where(offer => offer.PriceType is PriceTypes.Real or PriceTypes.Hard
            && game.Shop.GetOfferPanel<OfferTile>(offer.ItemID) is not null).ToList();
        Assert.Equal([AdSkipTicket, Hard, Time, Lootbox, CoinsManagerSky, Cubes], offers.Select(static offer => offer.AmountType).Distinct().Order());

        foreach (var offer in offers.Where(static offer => offer.AmountType != Hard))
        {
            var shop = game.Get<ShopWindow>();
            shop.SmoothScrollTo(game.Shop.GetOfferPanel<OfferTile>(offer.ItemID)!.Rect);
            game.SkipUntil(static () => !InputFeed.IsDeaf);
            var (had, crystals) = (CountOf(offer), game.Purse.Crystals);
            game.Press(offer.ItemID);
            if (game.Window is PurchaseMultipleLootboxesPopup) game.Click("PurchaseMultipleLootboxesPopup/buy one");
            Assert.True(CountOf(offer) >= had + offer.Amount * (offer.AmountType == Time ? 1000 : 1), offer.ItemID);
            int found = offer.AmountType == Lootbox ? 8 : 0; // at most, in a box
            if (offer.PriceType == PriceTypes.Hard) Assert.InRange(game.Purse.Crystals, crystals - offer.Price, crystals - offer.Price + found);
        }
        Assert.Equal(["PremiumLootboxSky", "SalesLootboxSky"], boxes.Calls(it => it.Generate("", default)).Select(static arguments => arguments[0]));
        Assert.NotEmpty(game.Get<ISalesManagers>().GetActiveSalesManagers);

        game.Skip(1.5);
        game.Kill();
        Assert.Equal(home, (game.Purse.ManagerCoins, game.Held.GetStackCount("FreeLootbox")));

        double CountOf(ShopOfferData offer) => offer.AmountType switch
        {
            AdSkipTicket => game.Get<IAdSkipTickets>().TicketCount,
            Time => game.Purse.Money,
            Lootbox => boxes.Filled(),
            Cubes => _dice.Collected(),
            _ => game.Purse.ManagerCoins,
        };
    }

    [Fact]
    public void Every_plus_of_a_city_opens_its_shop()
    {
        using var game = new GameDriver(new GameSetup { City = CityEventType.Space });
        game.Settle();
        var pluses = game.Get<CurrencyPanelView>().Object.GetAllBelow<Pill>().Select(static pill => pill.Plus)
            .Where(static plus => plus is { Object.ActiveInScene: true }).ToList();
        Assert.NotEmpty(pluses);
        foreach (var plus in pluses)
        {
            game.Click(plus);
            game.SkipUntil(() => game.Window is ShopWindow);
            game.CloseWindows();
        }
    }

    [Fact]
    public void Prizes_that_do_not_name_the_city_are_used_in_its_shop()
    {
        var boxes = ShopPlay.UnseenBoxes();
        using var game = new GameDriver(new GameSetup { City = CityEventType.Sky }.Earning(1000).Replace(boxes));
        game.Settle();
        game.Held.TryStackOffer("FreeLootbox", 1);
        game.Held.TryStackOffer("SkipTime1", 1);
        game.OpenShop(ShopTabSwitcherType.Lootboxes);
        game.Press("FreeLootboxSky", "use");
        game.OpenShop(ShopTabSwitcherType.Others);
        game.Press("SkipTime1Sky", "use");
        Assert.Equal((1, 0, 0), (boxes.Filled(), game.Held.GetStackCount("FreeLootbox"), game.Held.GetStackCount("SkipTime1")));
    }

    [Fact]
    public void The_first_dice_are_free_the_next_wait_for_an_advert_and_the_club_can_be_joined_there()
    {
        using var game = new GameDriver(new GameSetup { City = CityEventType.Water }.Replace(_dice));
        game.Settle();
        game.OpenShop(ShopTabSwitcherType.Lootboxes);
        game.Press("Cubes.Water", "free");
        game.Buy("Cubes.Water");
        Assert.Equal(2, _dice.Collected());
        game.Restart(away: Hour + Minute);
        game.Enter(CityEventType.Water);
        game.Settle();
        game.OpenShop(ShopTabSwitcherType.Lootboxes);
        game.Press("Cubes.Water", "advert");
        Assert.Equal(4, _dice.Collected());

        game.Settle();
        game.Click(nameof(ActivateVipOffer));
        game.Click($"{nameof(VipClubOfferWindow)}/buy");
        game.Settle();
        game.Kill();
        game.Settle();
        Assert.Equal((true, 1), (game.Get<IVipClub>().Purchased, game.CardsOf("hard.manager")));
    }

    [Theory]
    [InlineData(9, 0)]
    [InlineData(18, 30)]
    public void Whoever_missed_few_goals_may_buy_one_legendary_card_for_as_many_times_its_price(int goals, int price)
    {
        using var game = Claimed(goals);
        Assert.Equal(price > 0, game.Window is EventLegendaryOfferPanel);
        if (price == 0) return;

        game.Kill(away: Hour);
        game.Settle();
        int cards = LegendaryCards(game);
        game.Purse.Crystals = price - 1;
        game.Click(nameof(ActivateLegendaryEventOfferButton));
        game.Click($"{nameof(EventLegendaryOfferPanel)}/buy");
        Assert.IsType<OfferBuyHardWindow>(game.Window);
        game.Window.CloseQuiet();
        game.Purse.Crystals = price;
        game.Click($"{nameof(EventLegendaryOfferPanel)}/buy");
        game.Skip(1.5);
        game.Kill();
        game.Settle();
        Assert.Equal((0, cards + 1, false), (game.Purse.Crystals, LegendaryCards(game), game.Sees(nameof(ActivateLegendaryEventOfferButton))));
    }

    [Fact]
    public void The_legendary_card_is_offered_for_its_whole_time_also_to_somebody_who_is_gone_right_after_the_claim()
    {
        using var game = Completed(goals: 18);
        game.Host.Step();
        game.Kill(away: 13 * Hour);
        Assert.Contains(typeof(EventLegendaryOfferPanel), game.Settle());
        game.Kill(away: 11 * Hour);
        Assert.DoesNotContain(typeof(EventLegendaryOfferPanel), game.Settle());
        Assert.True(game.Sees(nameof(ActivateLegendaryEventOfferButton)));
    }

    [Theory]
    [InlineData(23, 20)]
    [InlineData(25, 0)]
    public void Whoever_reached_every_goal_may_buy_the_champions_set_once_within_a_day(int hours, int gain)
    {
        using var game = Claimed(goals: 20);
        Assert.IsType<EventBigLegendaryOfferWindow>(game.Window);
        game.Kill(away: hours * Hour);
        Assert.Equal(gain > 0, game.Settle().Contains(typeof(EventBigLegendaryOfferWindow)));
        int cards = LegendaryCards(game);
        game.Buy(BigLegendaryOfferFamily.OfferId);
        game.Buy(BigLegendaryOfferFamily.OfferId);
        Assert.Equal((cards + gain, false), (LegendaryCards(game), game.Sees(nameof(ActivateEventBigLegendaryOfferButton))));
    }

    private static int LegendaryCards(GameDriver game) =>
        game.Get<IVipManagers>().GetAllAvailableVipManagers.Sum(static manager => manager.CardsCollected);

    /// <summary>A game in which the rewards of an event have just been seen.</summary>
    private static GameDriver Claimed(int goals)
    {
        var game = Completed(goals);
        for (int quiet = 0, steps = 0; quiet < 3 && game.Window is not CityOfferWindow; steps++)
        {
            Assert.True(steps < 400, $"The rewards do not end: {game.Window?.GetType().Name}");
            ShopController.EndPause();
            quiet = game.IsQuiet() ? quiet + 1 : 0;
            if (game.Window is not null) game.Host.Press(Engine.Key.Escape);
            else if (game.Sees(FinishedTask)) game.Click(FinishedTask); // which the rewards have ended; until it is paid no offer comes
            game.Skip(.6);
        }
        return game;
    }

    /// <summary>A game in which the rewards of an event were claimed in this moment.</summary>
    private static GameDriver Completed(int goals)
    {
        var game = new GameDriver(new GameSetup { Event = CityEventType.Asia, EventState = CityEventState.Completed, Goals = goals });
        game.Until(() => game.Window is CityEventsWindow);
        game.Click($"{nameof(CityEventsWindow)}/action");
        return game;
    }
}
