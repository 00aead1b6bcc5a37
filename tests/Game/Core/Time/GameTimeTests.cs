/*
 * Checks how GameTime finds the time: from servers asked over UDP on this machine, from the
 * device's clock when they fail, and from its own running clock in between. A test sets
 * Platform.TimeServers, starts a synchronisation and waits for the callback that _callbacks
 * counts. Sockets need real time while limits and pauses are tested in game time, so WaitFor lets
 * the first run with hardly any of the second, and _host.Pass and _host.Sleep move the game on
 * purpose.
 */
using System.Diagnostics;
using System.Globalization;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class GameTimeTests : IDisposable
{
    private static readonly DateTime NetworkNoon = new(2026, 7, 1, 12, 0, 0);
    private readonly TestHost _host = new();
    private int _callbacks;

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Setting_the_devices_clock_moves_no_game_time()
    {
        var before = GameTime.Now;
        _host.DeviceTime = _host.DeviceTime.AddDays(3);
        _host.Step(31);
        // The 31 frames last a little over one second, which is all that may show, not the three
        // days.
        Assert.Equal(1, before.SecondsUntil(GameTime.Cache()));
    }

    [Fact]
    public void The_first_server_with_a_usable_answer_sets_the_clock()
    {
        using var withoutClock = LocalTimeServer.Telling(0);
        using var good = LocalTimeServer.Telling(NetworkNoon);
        using var spare = LocalTimeServer.Telling(NetworkNoon.AddDays(1));
        using var closed = LocalTimeServer.Silent();
        // Disposing frees the port, so this address belongs to nobody. The list then holds a dead
        // address, a host name that is too long and a server that tells zero, all before the good
        // one.
        closed.Dispose();
        _host.DeviceTime = NetworkNoon.AddHours(-20);
        Platform.TimeServers = [closed.Address, new TimeServer(new string('x', 300)), withoutClock.Address, good.Address, spare.Address];

        Synchronise(10);

        Assert.True(GameTime.TimeSynced);
        // Servers are asked in the order of the list and the first usable answer ends the search,
        // so the spare, a day ahead, is not asked.
        Assert.Equal((1, 1, 0), (withoutClock.Requests, good.Requests, spare.Requests));
        Assert.Equal(NetworkNoon, GameTime.Cache().ToDateTime(), TimeSpan.FromSeconds(1));
        Assert.True(GameTime.Now.IsNetworkTimeSynced);
    }

    [Fact]
    public void A_silent_server_is_given_up_and_two_who_ask_together_get_one_answer()
    {
        using var silent = LocalTimeServer.Silent();
        using var good = LocalTimeServer.Telling(3_900_000_000, 1u << 31);
        Platform.TimeServers = [silent.Address, good.Address];

        var answers = new List<NetworkTimeAnswer>();
        async void Ask() => answers.Add(await NTPUtilities.GetNtpNow(500));
        // Ask runs up to its first await and returns, so the second question comes while the first
        // is still open. Both must share one round, which is why the silent server counts a single
        // request.
        Ask();
        Ask();
        WaitFor(() => answers.Count == 2);

        Assert.Equal(answers[0], answers[1]);
        // The fraction 2^31 of 2^32 is half a second, hence the 500 milliseconds at the end.
        Assert.Equal((NetworkTimeStatus.Success, new DateTime(1900, 1, 1).AddMilliseconds(3_900_000_000_500)), (answers[0].Status, answers[0].Time));
        WaitFor(() => silent.Requests > 0); // on a busy machine it notes them later than it is given up
        Assert.Equal(1, silent.Requests);
    }

    [Fact]
    public void While_servers_keep_silent_the_devices_clock_answers_a_second_and_a_half_after_the_first_question()
    {
        using var silent = LocalTimeServer.Silent();
        Platform.TimeServers = [silent.Address];

        GameTime.TrySyncTime(10, () => _callbacks++);
        // The limit of 10 seconds plays no part here: at 1.4 seconds nothing is settled, at 1.6
        // the device's clock has been taken and the callback has run once.
        _host.Pass(1.4);
        Assert.False(GameTime.TimeSynced);
        _host.Pass(.2);
        Assert.Equal((true, 1), (GameTime.TimeSynced, _callbacks));
        Assert.Equal(_host.DeviceTime, GameTime.Cache().ToDateTime(), TimeSpan.FromSeconds(.01));

        // From then on only servers count.
        _host.DeviceTime = _host.DeviceTime.AddDays(1);
        // Longer than the fifteen seconds during which a new question would be answered without
        // asking a server.
        _host.Pass(20);
        GameTime.TrySyncTime(1, () => _callbacks++);
        _host.Pass(1.1);
        Assert.Equal(2, _callbacks);
        // The device is now a day ahead and the server still silent. The callback comes at its
        // limit, but the game keeps its own clock.
        Assert.Equal(1, (_host.DeviceTime - GameTime.Cache().ToDateTime()).TotalDays, .001);
    }

    [Fact]
    public void Whoever_waits_only_half_a_second_is_called_back_then()
    {
        using var silent = LocalTimeServer.Silent();
        Platform.TimeServers = [silent.Address];

        GameTime.TrySyncTime(.5f, () => _callbacks++);
        _host.Pass(.4);
        Assert.Equal(0, _callbacks);
        _host.Pass(.2);
        // The limit ends the wait before the second and a half after which the device's clock
        // would count, so the caller is told while the time is still unsynchronised.
        Assert.Equal((1, false), (_callbacks, GameTime.TimeSynced));
        Assert.Contains(_host.Lines, line => line.Text.StartsWith("Error synchronizing time: SocketException", StringComparison.Ordinal));
    }

    [Fact]
    public void Servers_are_asked_again_only_fifteen_seconds_after_a_success_and_never_without_a_network()
    {
        using var server = LocalTimeServer.Telling(NetworkNoon);
        Platform.TimeServers = [server.Address];

        ((LocalNetwork)Platform.Network).IsReachable = false;
        GameTime.TrySyncTime(1, () => _callbacks++);
        // Without a network the callback runs inside TrySyncTime itself.
        Assert.Equal((1, false), (_callbacks, GameTime.TimeSynced));

        ((LocalNetwork)Platform.Network).IsReachable = true;
        Synchronise(1);
        _host.Sleep(14);
        GameTime.TrySyncTime(1, () => _callbacks++);
        // Three callbacks are the one offline, the one from Synchronise and this one, which is
        // called at once because only 14 seconds have passed; the server still has one request.
        Assert.Equal((3, 1), (_callbacks, server.Requests));
        _host.Sleep(1);
        Synchronise(1);
        Assert.Equal(2, server.Requests);
    }

    [Fact]
    public void A_server_that_lives_in_the_past_is_passed_over_for_another_or_for_the_devices_clock()
    {
        using var wrong = LocalTimeServer.Telling(new DateTime(2022, 12, 31));
        using var good = LocalTimeServer.Telling(NetworkNoon);
        _host.DeviceTime = new DateTime(1970, 1, 1, 0, 0, 0, DateTimeKind.Utc);
        Platform.TimeServers = [wrong.Address];
        Synchronise(1);
        // An answer from 2022 is refused even though the device's own date is older still, and the
        // device's clock is taken as it is.
        Assert.Equal((true, 1970), (GameTime.TimeSynced, GameTime.Cache().ToDateTime().Year));

        _host.Sleep(15);
        Platform.TimeServers = [wrong.Address, good.Address];
        Synchronise(1);
        Assert.Equal(NetworkNoon, GameTime.Cache().ToDateTime(), TimeSpan.FromSeconds(1));
    }

    [Theory]
    [InlineData("wrong good", 0)]
    [InlineData("wrong wrong good good", 100)]
    [InlineData("good wrong silent", 100)]
    [InlineData("silent good", 100)]
    public void A_date_that_neither_the_device_nor_another_server_knows_counts_only_when_there_is_no_better(string answers, int daysAhead)
    {
        // Two different wrong dates, so that two wrong servers cannot confirm each other while two
        // good ones can. With "wrong wrong good good" and a device 100 days off, the agreement of
        // the last two decides.
        DateTime[] wrong = [NetworkNoon.AddYears(30), NetworkNoon.AddYears(9)];
        int wrongs = 0;
        LocalTimeServer[] servers = [.. answers.Split(' ').Select(answer => answer switch
        {
            "good" => LocalTimeServer.Telling(NetworkNoon),
            "wrong" => LocalTimeServer.Telling(wrong[wrongs++]),
            _ => LocalTimeServer.Silent(),
        })];
        _host.DeviceTime = NetworkNoon.AddDays(daysAhead);
        Platform.TimeServers = [.. servers.Select(static server => server.Address)];
        // In "good wrong silent" no two clocks agree and the earlier answer wins; in "silent good"
        // the only answer counts although the device contradicts it.
        Synchronise(1);
        Array.ForEach(servers, static server => server.Dispose());
        Assert.Equal(NetworkNoon, GameTime.Cache().ToDateTime(), TimeSpan.FromSeconds(1));
    }

    [Theory]
    [InlineData(uint.MaxValue, "2036-02-07 06:28:15")]
    [InlineData(1000, "2036-02-07 06:44:56")]
    [InlineData(3600 * 24 * 365, "2037-02-06 06:28:16")]
    public void The_count_of_the_servers_runs_over_in_2036_and_goes_on(uint seconds, string time)
    {
        // The counter has 32 bits and starts in 1900, so it returns to zero at 06:28:16 on 7
        // February 2036. A small count is read as time after that: 1000 seconds give 06:44:56.
        using var server = LocalTimeServer.Telling(seconds);
        Platform.TimeServers = [server.Address];
        Synchronise(1);
        Assert.Equal(DateTime.Parse(time, CultureInfo.InvariantCulture), GameTime.Cache().ToDateTime(), TimeSpan.FromSeconds(1));
    }

    /// <summary>The game began by the device's clock, and hears the right time sixteen seconds later.</summary>
    [Theory]
    [InlineData(-3600, 300)]
    [InlineData(-2, 0)]
    [InlineData(3600, 3600)]
    public void A_clock_that_is_set_right_holds_up_no_work_and_makes_up_no_absence(int secondsOnTheClock, int absence)
    {
        Synchronise(1);
        var before = GameTime.Cache();
        int done = 0;
        var work = new GameTimeTimer(() => done++);
        work.Reset(30);

        _host.Sleep(16);
        using var server = LocalTimeServer.Telling(before.ToDateTime().AddSeconds(secondsOnTheClock));
        Platform.TimeServers = [server.Address];
        Synchronise(1);
        GameTime.Cache();
        // After 16 of its 30 seconds the timer must not be done, even when the clock has just
        // leapt an hour ahead.
        work.Tick();
        Assert.Equal(0, done);
        // The time counted since the start follows the corrected clock only within bounds: an hour
        // ahead counts in full, two seconds back count as 0 and an hour back as 300 seconds. The
        // range leaves one second for rounding.
        Assert.InRange(GameTime.TicksSince(before) / TimeSpan.TicksPerSecond, Math.Max(0, absence - 1), absence);

        // 16 + 15 = 31 seconds of real running finish the work, whichever way the clock was moved.
        _host.Sleep(15);
        GameTime.Cache();
        work.Tick();
        Assert.Equal(1, done);
    }

    /// <summary>
    /// Usable only when a server will really be asked, that is with a network and not within
    /// fifteen seconds of a success: otherwise the callback comes at once and the assertion before
    /// the wait fails.
    /// </summary>
    private void Synchronise(float limit)
    {
        int before = _callbacks;
        GameTime.TrySyncTime(limit, () => _callbacks++);
        Assert.Equal(before, _callbacks);
        WaitFor(() => _callbacks > before);
    }

    /// <summary>Lets real time pass for the sockets, and next to none for the game.</summary>
    private void WaitFor(Func<bool> test)
    {
        // A round takes at least a millisecond of real time but gives the game 0.00001 seconds, so
        // a thousand rounds cost it a hundredth of a second. Twenty real seconds end a wait for
        // something that does not come.
        for (var watch = Stopwatch.StartNew(); !test(); _host.Step(1, 1e-5))
        {
            Assert.True(watch.Elapsed.TotalSeconds < 20, "Nothing came of it.");
            Thread.Sleep(1);
        }
    }
}
