/*
 * Plays whole games whose clock is wrong for a while and checks that seasons, daily gifts and city
 * events neither end early nor stay locked. Offline prepares a game whose only time server is the
 * shared _server, which is silent until a test sets Tells. A test then moves Host.DeviceTime or
 * Tells, restarts the game so that it meets the new time, and puts the clock right again. Restart
 * with away lets true time pass as well, so a leap of the clock and a real absence can be told
 * apart.
 */
using System.Globalization;
using Velmora.Driver;
using Velmora.Engine;
using static Velmora.Game.CityEventState;
using static Velmora.Game.CityEventType;
using static Velmora.Game.Tests.EventPlay;

namespace Velmora.Game.Tests;

/// <summary>No time server answers, so the device's clock counts, and it is not always right.</summary>
public sealed class WrongClockTests
{
    private const string Case = "SpecialDelivery1", WeekPoints = "MG_weekPointsClaimed";

    private readonly Teller _server = new();

    [Theory]
    [InlineData(3, true)]
    [InlineData(3, false)]
    [InlineData(60, true)]
    [InlineData(60, false)]
    [InlineData(4000, true)]
    [InlineData(4000, false)]
    public void A_clock_that_was_ahead_for_one_start_ends_no_season_and_locks_nothing_for_longer_than_usual(int days, bool restarts)
    {
        using var game = new GameDriver(Offline(new() { Tier = 3, Schedule = true, Crystals = 100 }).Saved(WeekPoints, 10));
        game.RiseTo(4);
        game.Shop.OnProductPurchase(BattlePassOfferFamily.Premium);
        game.SeeRewards();
        long season = game.Season.SecondsLeft;

        game.Host.DeviceTime = game.Host.DeviceTime.AddDays(days);
        game.Restart();
        // Taken under the wrong date, so the save now holds a day that lies ahead of the true one.
        TakeGifts(game);
        game.Skip(40);
        if (restarts)
        {
            // The error is ended in one of two ways: the device is set right and the game started
            // again, or a server tells the true time while the game runs on.
            game.Host.DeviceTime = game.Host.DeviceTime.AddDays(-days);
            game.Restart();
        }
        else _server.Tells = () => game.Host.DeviceTime.AddDays(-days);
        game.Skip(70);
        game.ClearScreen();

        var db = game.Get<IDataBase>();
        Assert.Equal((4, true, 10), (game.Season.Level, game.BattlePass.Premium.IsOwned, db.GetValue(WeekPoints, 0, SaveType.CityIndependent)));
        // The two skips take 110 seconds. The season may lose that and some minutes of handling,
        // but none of the days the clock was ahead.
        Assert.InRange(season - game.Season.SecondsLeft, 60, 600);
        Assert.Equal((Available, new DateTime(2026, 3, 6)), (game.EventOf(Sky).State, game.EventOf(Sky).GetStartTime!.Value.ToDateTime()));

        // However often the game is started, the gifts come at midnight.
        long halfDay = DayChecker.GetSecondsUntilNextDay() / 2;
        game.Restart(away: halfDay);
        Assert.False(HasGifts(game));
        // Together with the half day before, this ends about 600 seconds short of midnight. The
        // 1200 that follow cross it, and only then may the gifts be there.
        game.Restart(away: halfDay - 600);
        Assert.False(HasGifts(game));
        game.Restart(away: 1200);
        game.Skip(3);
        Assert.True(HasGifts(game));
        // The new day must have its normal length, both for the tasks and in the saved end of the
        // day below; a renewal still set by the wrong date would lie much further off.
        Assert.InRange(game.BattlePass.Tasks.SecondsToRenewal, Day - Hour, Day);
        var dayEnd = game.Get<IDataBase>().GetValue<GameTimestamp?>("MG_DailyTasksTimer", null, SaveType.CityIndependent);
        Assert.InRange(GameTime.Now.SecondsUntil(dayEnd!.Value), Day - Hour, Day);
    }

    /// <summary>Each step is a start: how many days it comes after the last one, and by how many the clock is ahead then.</summary>
    [Theory]
    [InlineData("0|3 0|0 3|0")]
    [InlineData("0|3 1.5|3 0|0 3|0")]
    [InlineData("0|0.9 0|0 0.9|0")]
    [InlineData("0|60 0|4 1|4 0|0 4|0")]
    [InlineData("2|3 0|0 0|-60 3|0")]
    public void Gifts_that_were_taken_by_a_wrong_date_are_not_locked_again_when_that_date_comes(string starts)
    {
        using var game = new GameDriver(Offline(new() { Tier = 3 }));
        double ahead = 0;
        foreach (string start in starts.Split(' '))
        {
            double[] days = [.. start.Split('|').Select(static number => double.Parse(number, CultureInfo.InvariantCulture))];
            // DeviceTime already contains the last error, so only the difference is added: going
            // from 60 days ahead to 4 moves it by -56.
            game.Host.DeviceTime = game.Host.DeviceTime.AddDays(days[1] - ahead);
            ahead = days[1];
            game.Restart(away: days[0] * Day);
            // Gifts are taken only while the clock is ahead. In "0|3 0|0 3|0" they are taken for a
            // date three days off, left alone at the true date, and must be there when that date
            // really comes.
            if (ahead > 0 && HasGifts(game)) TakeGifts(game);
        }
        Assert.True(HasGifts(game));
        Assert.True(game.BattlePass.Tasks.SecondsToRenewal < Day);

        // Those of the true day are taken once.
        TakeGifts(game);
        // A minute later on the same day the gifts stay gone, so forgetting the wrong date has not
        // opened the true day twice.
        game.Restart(away: 60);
        Assert.False(HasGifts(game));
    }

    [Fact]
    public void Whoever_is_never_online_sees_a_season_end_a_day_after_he_has_missed_its_end()
    {
        using var game = new GameDriver(Offline(new() { Tier = 3 }));
        game.RiseTo(4);
        game.Restart(away: 40 * Day);
        Assert.Equal(4, game.Season.Level);
        // The season should be over after 40 days, but one leap of the clock is not proof enough:
        // it keeps its level and is given at most one more day.
        Assert.InRange(game.Season.SecondsLeft, Day - 60, Day);

        game.Restart(away: Day / 2);
        Assert.Equal(4, game.Season.Level);
        // The second half completes that day, and level 1 shows that a new season has begun.
        game.Restart(away: Day / 2);
        Assert.Equal(1, game.Season.Level);

        // Or sooner, when the player comes so seldom that every visit looks like a leap.
        game.RiseTo(4);
        game.Restart(away: 40 * Day);
        // A second long absence right after the first ends the season at once, without the further
        // day.
        game.Restart(away: 5 * Day);
        Assert.Equal(1, game.Season.Level);
    }

    [Fact]
    public void Without_any_time_server_a_start_with_a_clock_ahead_ends_no_season()
    {
        // With an empty list there is nobody to ask, unlike the silent server of the other tests.
        using var game = new GameDriver(Offline(new() { Tier = 3 }).AtStart(static () => Platform.TimeServers = []));
        game.RiseTo(4);
        game.Host.DeviceTime = game.Host.DeviceTime.AddDays(60);
        game.Restart();
        game.Host.DeviceTime = game.Host.DeviceTime.AddDays(-60);
        game.Restart();
        Assert.Equal(4, game.Season.Level);
    }

    [Fact]
    public void A_wrong_time_server_that_nobody_confirms_ends_no_season()
    {
        using var game = new GameDriver(Offline(new() { Tier = 3 }));
        game.RiseTo(4);
        // The server is 60 days ahead at the start and the device contradicts it, so its date must
        // not end the season.
        _server.Tells = () => game.Host.DeviceTime.AddDays(60);
        game.Restart();
        Assert.Equal(4, game.Season.Level);
        _server.Tells = () => game.Host.DeviceTime;
        game.Restart();
        Assert.Equal(4, game.Season.Level);
        // More than a day left shows that the season was not cut to its last day either.
        Assert.True(game.Season.SecondsLeft > Day);
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 60)]
    public void A_wrong_time_server_is_not_believed_during_play_once_another_clock_has_agreed_with_the_present_time(bool wasConfirmed, int daysAhead)
    {
        using var game = new GameDriver(Offline(new() { Tier = 3 }));
        game.RiseTo(4);
        // With this step server and device agree first, and the later claim of 60 days is ignored.
        // Without it nothing has confirmed the present time, and the game follows the server until
        // it is heard again with the right one.
        if (wasConfirmed) Hear(0);
        Hear(60);
        Assert.Equal(daysAhead, (GameTime.Now.ToDateTime() - game.Host.DeviceTime).TotalDays, .1);
        Hear(0);
        Assert.Equal(0, (GameTime.Now.ToDateTime() - game.Host.DeviceTime).TotalDays, .1);
        Assert.Equal(4, game.Season.Level);

        void Hear(int days)
        {
            _server.Tells = () => game.Host.DeviceTime.AddDays(days);
            // Long enough for the running game to ask the server again.
            game.Skip(70);
        }
    }

    [Fact]
    public void Whoever_comes_back_to_the_next_event_finds_the_one_before_at_its_end()
    {
        using var game = new GameDriver(Offline(new GameSetup { Schedule = true }.WithPlainRewards()));
        game.Restart(away: 5 * Day);
        game.EventOf(Sky).SetParticipationState(true);
        game.Restart(away: 7 * Day);
        game.Skip(3);
        // Seven days after joining Sky the player returns during Asia; the old event must not run
        // beside the new one.
        Assert.Equal((false, Running), (game.EventOf(Sky).State == Running, game.EventOf(Asia).State));
    }

    [Theory]
    [InlineData(-60)]
    [InlineData(-20_000)]
    public void An_event_that_the_player_has_joined_outlasts_a_start_with_a_wrong_clock(int days)
    {
        using var game = new GameDriver(Offline(new() { Event = Space, Crystals = 100 }));
        var joined = game.EventOf(Space);
        joined.SetParticipationState(true);
        joined.SetAccumulateSoft(5000);
        var end = joined.GetEndTime;
        long season = game.Season.SecondsLeft;

        // The clock goes back for one start, by two months or by about 55 years, to a time before
        // the event began.
        game.Host.DeviceTime = game.Host.DeviceTime.AddDays(days);
        game.Restart();
        game.ClearScreen();
        game.Host.DeviceTime = game.Host.DeviceTime.AddDays(-days);
        game.Restart();
        game.ClearScreen();

        joined = game.EventOf(Space);
        // The end must be the identical moment, not merely a near one: the detour may neither
        // shorten nor prolong the event.
        Assert.Equal((Running, true, 5000, end), (joined.State, joined.PlayerParticipated, joined.AccumulatedSoft, joined.GetEndTime));
        Assert.InRange(season - game.Season.SecondsLeft, 0, 600);
        game.Restart(away: 5 * Day);
        game.Restart(away: Day);
        // Six days of true absence, spread over two starts, still complete it.
        Assert.Equal(Completed, game.EventOf(Space).State);
    }

    [Fact]
    public void An_event_that_was_joined_by_a_clock_ahead_lasts_as_long_as_it_would_have_and_comes_again_on_its_day()
    {
        using var game = new GameDriver(Offline(new GameSetup { Schedule = true }.WithPlainRewards()));
        game.Host.DeviceTime = game.Host.DeviceTime.AddDays(33);
        game.Restart();
        game.EventOf(Sky).SetParticipationState(true);
        long left = GameTime.Now.SecondsUntil(game.EventOf(Sky).GetEndTime!.Value);

        game.Host.DeviceTime = game.Host.DeviceTime.AddDays(-33);
        game.Restart();
        Assert.Equal((Running, true), (game.EventOf(Sky).State, game.EventOf(Sky).PlayerParticipated));
        // The tolerance must be a double; an int in its place would mean decimal places.
        Assert.Equal(left, GameTime.Now.SecondsUntil(game.EventOf(Sky).GetEndTime!.Value), 300d);

        game.Restart(away: left - Hour);
        // The absences add up to one hour past the end that was seen under the wrong clock.
        game.Restart(away: 2 * Hour);
        game.ClearScreen();
        // The event counts as finished once and is planned again for its regular day, although it
        // was joined under a date 33 days ahead.
        Assert.Equal((1, Available), (game.Get<ICityEvents>().FinishedEvents, game.EventOf(Sky).State));
        Assert.Equal(new DateTime(2026, 3, 6), game.EventOf(Sky).GetStartTime!.Value.ToDateTime());
    }

    [Fact]
    public void An_event_that_was_planned_by_a_clock_ahead_begins_on_its_day()
    {
        using var game = new GameDriver(Offline(new() { Tier = 3, Schedule = true }));
        game.Restart(away: 7 * Day);
        game.Host.DeviceTime = game.Host.DeviceTime.AddDays(10);
        game.Restart();
        game.Host.DeviceTime = game.Host.DeviceTime.AddDays(-10);
        game.Restart();
        game.Skip(3);
        // The wait is added to the present time, so the test covers how long the player really
        // waits and not only the date in the stamp.
        var untilStart = TimeSpan.FromSeconds(GameTime.Now.SecondsUntil(game.EventOf(Sky).GetStartTime!.Value));
        Assert.Equal(new DateTime(2026, 4, 3), GameTime.Now.ToDateTime() + untilStart, TimeSpan.FromSeconds(1));
    }

    /// <summary>
    /// The Teller belongs to the test and not to the game, so it outlives restarts, and a change of
    /// Tells reaches a game that is already running.
    /// </summary>
    private GameSetup Offline(GameSetup setup) => setup.Switch("0.9", static row => row.A1 = true).AtStart(() => Platform.TimeServers = [_server]);

    private static SpecialDeliveryController Delivery(GameDriver game) => game.All<IInit>().OfType<SpecialDeliveryController>().Single();

    private static bool HasGifts(GameDriver game)
    {
        bool crystals = game.Get<IShop>().Family<CrystalPackFamily>().IsFreePackReady, delivery = Delivery(game).IsAvailable(Case);
        // The free crystals and the delivery case are locked separately but must open together;
        // any test that calls this fails when only one of them is ready.
        Assert.Equal(crystals, delivery);
        return crystals;
    }

    private static void TakeGifts(GameDriver game)
    {
        game.ClearScreen();
        game.Shop.OnProductPurchase(CrystalPackFamily.FreePack);
        Delivery(game).OnCaseClick(Case);
        game.SeeRewards();
        Assert.False(HasGifts(game));
    }

    /// <summary>Keeps silent until it is given something to tell.</summary>
    private sealed record Teller() : TimeServer("teller")
    {
        public Func<DateTime>? Tells { get; set; }

        /// <summary>
        /// Tells is evaluated at each question, so an answer based on DeviceTime moves along with
        /// it. Unset, it gives null, which stands for no answer, and without any delay.
        /// </summary>
        public override Task<DateTime?> Ask(int milliseconds, CancellationToken stop) => Task.FromResult(Tells?.Invoke());
    }
}
