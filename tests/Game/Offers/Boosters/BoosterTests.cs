/*
 * Plays the side offers through a whole game and checks when a booster is offered, how long it
 * runs and what it costs. Most tests shorten the sheet's delays with Soon, then use Open or Take
 * to reach the offer by way of the panel and its window. Left reads the remaining time from the
 * offer's timer, and the tests compare it before and after adverts, absences, kills and purchases.
 * Ranges rather than exact values are used wherever the game's clock moves on between two
 * readings.
 */
using static Velmora.Game.SideOfferType;

namespace Velmora.Game.Tests;

/// <summary>When boosters are offered, and how they keep their time.</summary>
public sealed class BoosterTests
{
    [Fact]
    public void A_declined_booster_returns_sooner_than_an_ignored_one()
    {
        using var game = new GameDriver(Soon("TimerSpeedBoost"));
        Open(game, SpeedUp);
        game.Host.Press(Engine.Key.Escape);
        // The delay after a rejection is 5, so the offer must still be away at 4 and be back at 8.
        game.Skip(4);
        Assert.False(IsOffered(game, SpeedUp));
        game.Skip(4);
        Assert.True(IsOffered(game, SpeedUp));

        // Nobody touches the offer this time: it leaves by itself after its 10 on screen. Being
        // still away 12 later shows that the short delay of 5 was not used.
        game.SkipUntil(() => !IsOffered(game, SpeedUp), within: 12);
        game.Skip(12);
        Assert.False(IsOffered(game, SpeedUp));
    }

    [Fact]
    public void Speed_runs_on_through_restarts_and_absences_but_loses_nothing_to_adverts()
    {
        using var game = new GameDriver(Soon("TimerSpeedBoost"));
        Take(game, SpeedUp);
        Assert.InRange(Left(game, SpeedUp), 177, 181);

        game.Skip(10);
        var adverts = game.Get<IAdController>();
        adverts.ShowRewardedAd(new AdInfo(AdInfo.AdType.Rewarded, "test", "test"), static _ => { });
        // The time is read only once the advert is on, so whatever passes before it starts does
        // not count against the 2 of tolerance.
        game.Until(() => adverts.WatchingAd);
        float before = Left(game, SpeedUp);
        game.SkipUntil(() => !adverts.WatchingAd);
        Assert.InRange(Left(game, SpeedUp), before - 2, before + 2);

        game.Kill(away: 100);
        game.Settle();
        Assert.True(game.Get<ISpeedMod>().SpeedModeState);
        // About 170 were left before the kill, and 100 away leave 70. The lower bound grants 20
        // more for the restart and for settling.
        Assert.InRange(Left(game, SpeedUp), 50, 71);
        // At most 71 were left, so an absence of 90 must end the boost.
        game.Leave(90);
        game.Settle();
        Assert.False(game.Get<ISpeedMod>().SpeedModeState);
    }

    [Theory]
    [InlineData(SpeedUp)]
    [InlineData(SuddenSale)]
    public void Time_bought_for_crystals_is_kept_and_needs_the_crystals(SideOfferType type)
    {
        using var game = new GameDriver(new GameSetup { Tier = 2, Crystals = 30 });
        // The first purchase takes 25 of the 30 crystals and gives 600. The second finds only 5,
        // so it must change neither the crystals nor the time.
        for (int i = 0; i < 2; i++) game.Get<ISideOffers>().HardBuyBooster(type);
        Assert.Equal((5, 600), (game.Purse.Crystals, Left(game, type)));

        game.Leave(20);
        game.Kill();
        game.Settle();
        // 600 less the 20 away is 580; the 20 below that are for the kill and for settling.
        Assert.InRange(Left(game, type), 560, 581);
        Assert.True(game.Get<ISideOffers>().GetOfferTimer(type).DoubleTimeUsed);
        Assert.True(type == SpeedUp ? game.Get<ISpeedMod>().SpeedModeState : game.Get<ISuddenSale>().IsSuddenSaleActive);
    }

    [Fact]
    public void The_city_of_an_event_has_boosters_of_its_own()
    {
        // Equal delays of 5 after accepting and rejecting keep the wait for the next offer short,
        // as two boosters are taken one after the other.
        using var game = new GameDriver(new GameSetup { City = CityEventType.Asia, Crystals = 100 }
            .Sheet<BoosterData>(static row => (row.ShowTimeAfterAccept, row.ShowTimeAfterReject) = (5, 5))
            .Sheet<BoosterData>("ExtraBerryBoost", static row => row.Condition.Objects[0] = 100));
        var depot = game.Get<IBoxesDepotStorages>();
        game.Settle();
        Take(game, SpeedUp);
        Take(game, AddBerries);
        // Counted after the booster was taken, so only boxes that arrive from here on satisfy the
        // wait below.
        int boxes = depot.TotalStoredItems;
        game.SkipUntil(() => depot.TotalStoredItems > boxes + 3, within: 40);
        game.Get<ISideOffers>().HardBuyBooster(SuddenSale);
        Assert.True(game.Get<ISpeedMod>().SpeedModeState && game.Get<ISuddenSale>().IsSuddenSaleActive);

        // The restart leaves the city, where neither booster may be active. Entering Asia again
        // must bring both back, which shows that their state is kept for the city and not lost
        // with the restart.
        game.Restart();
        game.Settle();
        Assert.False(game.Get<ISpeedMod>().SpeedModeState || game.Get<ISuddenSale>().IsSuddenSaleActive);
        game.Enter(CityEventType.Asia);
        game.Settle();
        Assert.True(game.Get<ISpeedMod>().SpeedModeState && game.Get<ISuddenSale>().IsSuddenSaleActive);
    }

    [Fact]
    public void Crystals_add_their_time_to_a_running_booster()
    {
        using var game = new GameDriver(Soon("TimerSpeedBoost"));
        game.Purse.Crystals = 25;
        Take(game, SpeedUp);
        game.Skip(20);
        float before = Left(game, SpeedUp);
        game.Get<ISideOffers>().HardBuyBooster(SpeedUp);
        // The purchase adds 600 to what was left instead of replacing it: some 160 left become
        // some 760.
        Assert.InRange(Left(game, SpeedUp), before + 600, before + 601);
    }

    [Fact]
    public void The_warehouse_sells_a_booster_once_and_then_shows_how_long_it_runs()
    {
        const string Booster = $"{nameof(WarehouseUiView)}/head.time.speed.boost";
        using var game = new GameDriver(Soon("TimerSpeedBoost"));
        game.Purse.Crystals = 25;
        Take(game, SpeedUp);
        game.Get<WarehouseUiView>().Activate();
        game.Pass(1);
        game.Click($"{Booster}/buy");
        game.Pass(1);
        // The booster from the advert was already running when the button was clicked, so it is
        // the purchase that removes the button and puts minutes in its place.
        Assert.False(game.Sees($"{Booster}/buy"));
        Assert.Contains(game.Texts(Booster), static text => text.Contains("min", StringComparison.Ordinal));
    }

    [Fact]
    public void The_helicopter_brings_the_boxes_that_the_window_promised()
    {
        using var game = new GameDriver(Soon("ExtraBerryBoost"));
        Take(game, AddBerries);
        // Take returns with the window closed, so the promise is read from the window object
        // afterwards.
        int promised = game.Get<AddBerriesOfferWindow>().Count;
        Assert.InRange(promised, 1, Math.Min(28, game.Get<IBoxesDepotStorages>().TotalCapacity));
        game.SkipUntil(() => game.Get<IBoxesDepotStorages>().TotalStoredItems == promised, within: 90);
    }

    /// <summary>
    /// The three delays are 15 after accepting, 5 after rejecting and 10 on screen. They lie far
    /// enough apart for a test to tell from the waiting time which of them applied.
    /// </summary>
    private static GameSetup Soon(string booster) => new GameSetup().Sheet<BoosterData>(booster,
        static row => (row.ShowTimeAfterAccept, row.ShowTimeAfterReject, row.TimeOnScreen) = (15, 5, 10));

    private static bool IsOffered(GameDriver game, SideOfferType type) => game.Sees($"{nameof(SideOffersPanel)}/{type}");

    private static float Left(GameDriver game, SideOfferType type) => game.Get<ISideOffers>().GetOfferTimer(type).Remaining;

    private static void Open(GameDriver game, SideOfferType type)
    {
        game.SkipUntil(() => IsOffered(game, type), within: 20);
        game.Click($"{nameof(SideOffersPanel)}/{type}");
        Assert.IsAssignableFrom<BoosterOfferWindow>(game.Window);
    }

    /// <summary>
    /// Accepting may start an advert, so this waits until the window is closed and no advert is
    /// active. Without that, callers would read the timer before the booster was granted.
    /// </summary>
    private static void Take(GameDriver game, SideOfferType type)
    {
        Open(game, type);
        game.Click($"{game.Window!.GetType().Name}/accept");
        game.SkipUntil(() => game.Window is null && !ViewHolder.AdActive, within: 60);
    }
}
