/*
 * Follows a player into an event city and out again, and checks that the city's money, coins and
 * buildings stay apart from those of the factory. GameSetup.Event starts him outside the city and
 * GameSetup.City inside it; the tests travel by clicks and call AwaitScene before they read the
 * new place. Kill, Restart and MoveClock interrupt a visit or let the event run out at awkward
 * moments. Stock takes the snapshots that are compared, and two tests leave steps to an
 * AutoPlayer.
 */
using Velmora.Driver;
using Velmora.Engine;
using static Velmora.Game.CityEventState;
using static Velmora.Game.CityEventType;
using static Velmora.Game.Tests.EventPlay;

namespace Velmora.Game.Tests;

public sealed class EventVisitTests
{
    [Fact]
    public void What_is_built_in_a_city_outlasts_a_kill_on_the_way_and_reaches_neither_the_factory_nor_the_next_event()
    {
        using var game = new GameDriver(new GameSetup { Event = Space, Schedule = true, Money = 777, ManagerCoins = 5 }
            .WithPlainRewards().Sheet<EventGameDataCommon>(NoDice));
        game.Get<ILeaderboard>().ForceSetPlayerNickname("Ann");
        var home = Stock(game);
        game.ClickAction();
        game.Pass(.1);
        // A tenth of a second after the click the journey is still under way, so the kill must
        // find the player at home with his stock unchanged.
        game.Kill();
        Assert.Equal((None, home), (game.Place(), Stock(game)));

        game.ClickAction();
        game.AwaitScene();
        // Taken before the purse is filled, these are the values of an untouched city, which the
        // next event in Space must show again.
        var (fresh, emptyCity) = (Stock(game), CityValues.Of(game, Space));
        (game.Purse.Money, game.Purse.ManagerCoins) = (1e9, 999);
        var player = new AutoPlayer(game);
        player.Play(minutes: .2);
        player.PlayUntil(() => !DiceGameController.IsGameActive && Stock(game).Pickers > fresh.Pickers, withinMinutes: 3);
        game.ClearScreen();
        game.Click(nameof(LeaveEventButton));
        // Read straight after the click, while the city is still the current place; the kill then
        // falls on the way home.
        var built = Stock(game);
        game.Pass(.1);
        game.Kill();
        Assert.Equal(home, Stock(game));
        Assert.True(built.Pickers > fresh.Pickers && built.TankLevel > fresh.TankLevel);

        game.Enter(Space);
        // Money is set to 0 on both sides and so left out; the other values, manager coins
        // included, must match.
        Assert.Equal(built with { Money = 0 }, Stock(game) with { Money = 0 });
        Assert.NotEqual(emptyCity, CityValues.Of(game, Space));
        // The 1e9 given above lies beyond the fourth goal of 1,000,000, so the stage is 4.
        Assert.Equal((4, 1), (game.EventOf(Space).CurrentRewardsStage, game.Get<ICityEvents>().EventNumber));

        // Three other events come and go meanwhile.
        game.Restart(away: 25 * Day);
        game.ClearScreen();
        // Goals two and four pay 100 manager coins each; the 999 given in the city do not come
        // home.
        Assert.Equal(home.ManagerCoins + 200, game.Purse.ManagerCoins);
        game.Enter(Space);
        Assert.Equal(fresh, Stock(game));
        Assert.Equal(emptyCity, CityValues.Of(game, Space));
        Assert.Equal((0, 2), (game.EventOf(Space).CurrentRewardsStage, game.Get<ICityEvents>().EventNumber));
    }

    [Fact]
    public void Nobody_is_welcomed_back_to_a_city_where_he_has_never_been()
    {
        using var game = new GameDriver(new GameSetup { Event = Asia });
        game.Restart(away: 5 * Hour);
        game.Enter(Asia);
        for (int seconds = 0; seconds < 60; seconds++)
        {
            Assert.IsNotType<WelcomeDialogView>(game.Window);
            game.Skip(1);
        }
    }

    [Fact]
    public void A_greeting_shows_the_coins_of_the_place_where_it_is_given()
    {
        using var game = new GameDriver(new GameSetup { City = Asia });
        Assert.Equal("currency/asia", CoinOfGreeting());
        game.Click(nameof(LeaveEventButton));
        game.AwaitScene();
        Assert.Equal("currency/soft", CoinOfGreeting());

        // The view is looked up at each call, because the scene changes when the player leaves,
        // and it is searched even while hidden.
        static string CoinOfGreeting() => ((WelcomeDialogView)ViewHolder.GetView<WelcomeDialogViewBase>()!).Object
            .GetAllBelow<Image>(inactiveToo: true).Select(static image => image.Sprite?.Name ?? "")
            .First(static name => name.StartsWith("currency/", StringComparison.Ordinal));
    }

    [Fact]
    public void Who_is_in_the_city_when_it_closes_is_taken_home_and_paid_there_once_also_if_killed_during_the_claim()
    {
        var analytics = new StandIn<IAnalyticsController>();
        using var game = new GameDriver(new GameSetup { City = Water }.WithPlainRewards().Replace(analytics));
        int crystals = game.Purse.Crystals;
        game.Purse.Money += 200_000;
        // 200,000 passes the goals at 1000, 10,000 and 100,000 but not the one at 1,000,000. The
        // zeros in the expression merely name the method; call holds the arguments that were
        // really passed.
        Assert.Equal([1, 2, 3], analytics.Calls(it => it.OnEventGoalReached(None, 0, 0, 0)).Select(static call => call[3]));

        game.MoveClock(72 * Hour);
        game.AwaitScene();
        Assert.Equal((None, Completed), (game.Place(), game.EventOf(Water).State));
        game.CloseWindows();
        // Manager coins are counted after the return, because the city has its own. Crystals could
        // be read inside it, as both places share them.
        int coins = game.Purse.ManagerCoins;
        game.Click(nameof(ActivateCityEventButton));
        game.ClickAction();
        game.Pass(1);
        game.Kill();
        game.ClearScreen();

        // Goals one and three pay 10 crystals each and goal two pays 100 coins. A kill one second
        // into the claim must neither lose nor double them.
        Assert.Equal((crystals + 20, coins + 100), (game.Purse.Crystals, game.Purse.ManagerCoins));
        Assert.Equal((Unavailable, 1), (game.EventOf(Water).State, game.Get<ICityEvents>().FinishedEvents));
        Assert.Single(analytics.Calls(it => it.OnEventFinish(None, 0, 0, 0, 0)));
        Assert.Single(analytics.Calls(it => it.OnEventRewardClaim(None, 0, 0, 0, 0)));
    }

    [Theory]
    [InlineData(Sky)]
    [InlineData(None)]
    public void A_game_that_is_never_closed_leads_from_one_event_to_the_next_wherever_the_end_finds_the_player(CityEventType place)
    {
        using var game = new GameDriver(new GameSetup { Schedule = true }.WithPlainRewards().Saved("cheat.globaltime", true));
        game.Get<ILeaderboard>().ForceSetPlayerNickname("Ann");
        game.ClearScreen();
        // This is one hour after Sky's start, so the later steps of 3 and 4 days land one hour
        // after Sky's end and one hour after Asia's start.
        game.MoveClock((new DateTime(2026, 3, 6, 1, 0, 0) - game.Host.DeviceTime).TotalSeconds);
        Assert.IsType<CityEventsWindow>(game.Window);
        game.ClickAction();
        game.AwaitScene();
        game.Purse.Money += 200_000;
        game.ClearScreen();
        // Both cases visit the city and earn there; they differ in where the player stands when it
        // closes.
        if (place == None) game.Click(nameof(LeaveEventButton));
        game.AwaitScene();

        game.MoveClock(3 * Day);
        game.AwaitScene();
        Assert.Equal((None, Completed), (game.Place(), game.EventOf(Sky).State));
        game.ClearScreen();
        game.Click(nameof(ActivateCityEventButton));
        int crystals = game.Purse.Crystals;
        game.ClickAction();
        game.ClearScreen();
        Assert.Equal((crystals + 20, Unavailable, Available), (game.Purse.Crystals, game.EventOf(Sky).State, game.EventOf(Asia).State));

        game.MoveClock(4 * Day);
        Assert.IsType<CityEventsWindow>(game.Window);
        game.ClickAction();
        game.AwaitScene();
        Assert.Equal((Asia, 0), (game.Place(), game.EventOf(Asia).CurrentRewardsStage));
    }

    [Fact]
    public void A_city_that_closes_lets_an_advert_end_first()
    {
        using var game = new GameDriver(new GameSetup { City = Asia }.WithPlainRewards());
        AdWatchResult? result = null;
        game.Get<IAdSkipTickets>().ShowRewardedAd(new AdInfo(AdInfo.AdType.Rewarded, "test", "test", "test"), outcome => result = outcome);
        // The advert has to be on before the clock passes the end, otherwise there would be
        // nothing for the closing city to wait for.
        game.MoveClock(72 * Hour);
        game.SkipUntil(() => result is not null, within: 60);
        game.Pass(1.5);
        game.AwaitScene();
        Assert.Equal((None, AdWatchResult.Watched, false), (game.Place(), result, game.Get<IGamePaused>().IsPaused));
    }

    [Fact]
    public void The_automatic_player_is_reminded_visits_the_city_goes_home_and_claims()
    {
        using var game = new GameDriver(new GameSetup { Event = Asia }.WithPlainRewards().Sheet<EventGameDataCommon>(NoDice));
        var player = new AutoPlayer(game, new Manner { SittingMinutes = .2, SittingsADay = 0 });
        player.PlayUntil(() => player.City == Asia, withinMinutes: 1);
        // Exactly enough for the first goal at 1000, so that a prize is left to claim after the
        // event.
        game.Purse.Money += 1000;
        player.PlayUntil(() => player.City == None, withinMinutes: 3);

        game.Host.Hide();
        Assert.Contains(((LocalNotifications)Platform.Notifications).Scheduled,
            static it => it.Title == LocalizationController.Localize("Push.EndEventAsia.Title"));
        game.Leave(4 * Day);
        player.PlayUntil(() => game.EventOf(Asia).State == Unavailable, withinMinutes: 1);
        Assert.Contains(player.Diary.Entries, static entry => entry.What == EventsHabit.Claim);
    }

    /// <summary>Rolling them would take the player minutes.</summary>
    private static void NoDice(EventGameDataCommon settings) => settings.DiceGameBasicData.DefaultGameMovesAmount = 0;

    /// <summary>
    /// Describes the place where the player is now: the purse and the fields change with it, and a
    /// city's tank has the city's name after a dot. Tuples compare by value, so one Assert.Equal
    /// checks a whole snapshot.
    /// </summary>
    private static (double Money, int ManagerCoins, int Pickers, int Fields, int TankLevel) Stock(GameDriver game)
    {
        var fields = game.Get<IBrigadesController>();
        var tank = game.Get<IGetBuilding>().GetBuilding(game.Place() == None ? "syrup1" : $"syrup1.{game.Place().LowerName()}");
        return (game.Purse.Money, game.Purse.ManagerCoins, fields.PickersBrigades.Count, fields.Fields.Count, tank.Level);
    }
}
