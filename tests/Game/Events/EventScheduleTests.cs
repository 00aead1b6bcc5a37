/*
 * Pushes the clock of a whole game forward and checks which city's event is open on which date.
 * The tests build a GameDriver with Schedule on, move time with EventPlay.MoveClock and read the
 * outcome from ICityEvents or from callbacks. Some rely on the shipped order in Turns and
 * FirstStart; others feed a schedule through WithRemote, for which Pack makes the text that the
 * game reads. Callbacks have to be set before the clock moves, because a start is reported once.
 */
using System.IO.Compression;
using System.Text.Json;
using Velmora.Driver;
using static Velmora.Game.CityEventState;
using static Velmora.Game.CityEventType;
using static Velmora.Game.Tests.EventPlay;

namespace Velmora.Game.Tests;

public sealed class EventScheduleTests
{
    /// <summary>The shipped schedule: a city a week, from Friday to Monday.</summary>
    private static readonly DateTime FirstStart = new(2026, 3, 6);

    /// <summary>
    /// The order repeats after four weeks: week n belongs to Turns[n % 4], so week 5 is Asia again.
    /// </summary>
    private static readonly CityEventType[] Turns = [Sky, Asia, Water, Space];

    /// <summary>
    /// The player joins the third event, the sixth and so on up to the 51st, which makes 17 of 52;
    /// the others pass unvisited.
    /// </summary>
    [Fact]
    public void In_a_game_that_stays_open_for_a_year_every_event_is_announced_runs_as_planned_and_pays_once()
    {
        var crystals = new StandIn<IHardCurrency>();
        using var game = new GameDriver(new GameSetup { Schedule = true }.WithPlainRewards().Replace(crystals));
        var (scene, events) = (EntryPoint.Controllers, game.Get<ICityEvents>());
        var (announced, started, ended) = (new List<CityEventType>(), new List<(CityEventType, DateTime)>(), new List<DateTime>());
        var window = game.Get<CityEventsWindow>();
        window.SetOnOpenCallBack(() => announced.AddRange(window.EventState == Available ? [window.EventType] : []));
        events.SetOnEventStart(it => started.Add((it.Type, game.Host.DeviceTime.Date)));
        events.SetOnEventEnd(_ => ended.Add(game.Host.DeviceTime.Date));
        game.ClearScreen();
        // The announcement of week 0 belongs to the start-up and is dropped. The expected list
        // therefore runs from week 1 to week 52, whose event is announced but has not started.
        announced.Clear();
        int daysWithRewards = 0;

        for (int day = 0; day < 52 * 7; day++)
        {
            game.MoveClock(Day);
            if (game.Window is not null) game.ClearScreen();
            daysWithRewards += events.GetCompletedEvent is null ? 0 : 1;
            // The event that runs is already in started, so a count of 3 means the third one. Once
            // joined, it is skipped on the following days and its goal is credited a single time.
            if (events.GetRunningEvent is not { PlayerParticipated: false } running || started.Count % 3 != 0) continue;
            running.SetParticipationState(true);
            running.SetAccumulateSoft(1000);
            running.IncrementRewardsStage();
        }
        game.ClearScreen();

        var planned = Enumerable.Range(0, 52).Select(static week => (Turns[week % 4], FirstStart.AddDays(7 * week))).ToList();
        Assert.Equal(planned, started);
        Assert.Equal(Enumerable.Range(1, 52).Select(static week => Turns[week % 4]), announced);
        // Ends are expected for the joined events alone: weeks 2, 5 and so on up to 50, three days
        // after each start.
        Assert.Equal(planned.Where(static (_, week) => week % 3 == 2).Select(static it => it.Item2.AddDays(3)), ended);
        Assert.Equal((17, 17),
            (events.FinishedEvents, crystals.Calls(it => it.AddHardCurrency("", "", "", 0, "")).Count(static call => call[1] is "reward")));
        // A joined event is found completed at three daily checks, hence 17 * 3 = 51.
        Assert.Equal(17 * 3, daysWithRewards);
        Assert.Same(scene, EntryPoint.Controllers);
    }

    [Fact]
    public void The_first_event_ends_early_for_somebody_who_stays_away_and_its_city_starts_anew_four_weeks_later()
    {
        using var game = new GameDriver(new GameSetup { Schedule = true });
        Assert.Equal((Available, FirstStart), (game.EventOf(Sky).State, game.EventOf(Sky).GetStartTime!.Value.ToDateTime()));
        // Nobody takes part, so the event still runs after 65 hours and is gone after 67, before
        // the 72 hours that a joined one lasts.
        game.MoveClock((FirstStart.AddHours(65) - game.Host.DeviceTime).TotalSeconds);
        Assert.Equal(Running, game.EventOf(Sky).State);
        game.MoveClock(2 * Hour);
        Assert.Equal(Unavailable, game.EventOf(Sky).State);

        // From one running event straight into the next of the same city.
        int starts = 0;
        game.Get<ICityEvents>().SetOnEventStart(_ => starts++);
        game.MoveClock(5 * Day);
        // 67 hours and 5 days lead 19 hours into week 1, which is Asia's. Another 28 days lead to
        // the same hour of week 5, Asia again, so the counter has to prove that a second start
        // happened.
        game.MoveClock(28 * Day);
        Assert.Equal((Running, 2), (game.EventOf(Asia).State, starts));
    }

    [Fact]
    public void A_remote_schedule_counts_and_a_row_that_collides_spares_an_event_that_runs()
    {
        // The rows are unsorted and differ in case. An event starts on the day after the date in
        // its row: 20.03 gives 21 March for Water, and Space's 10.03 appears as 11.03 in the
        // error.
        var schedule = new EventStartDataCommon
        {
            EventStartDatas =
            [
                new("EventSpace", "10.03.2026"), new("eventsky", "02.03.2026"), new("EventWater", "11.03.2026"), new("EventWater", "20.03.2026"),
                new("EventSky", "01.03.2026"), new("EventSky", "11.03.2026"),
            ],
        };
        using var game = new GameDriver(WithRemote(Pack(schedule))
            .ExpectError("WAS BLOCKED BECAUSE EVENT WITH NAME Space HAS START DATE 11.03.2026"));
        game.EventOf(Sky).SetParticipationState(true);
        game.MoveClock(Day);

        Assert.Equal(new DateTime(2026, 3, 21), game.EventOf(Water).GetStartTime!.Value.ToDateTime());
        Assert.Equal((Running, true), (game.EventOf(Sky).State, game.EventOf(Sky).PlayerParticipated));
        Assert.Null(game.EventOf(Asia).GetStartTime);
    }

    [Fact]
    public void A_remote_schedule_that_cannot_be_read_and_a_season_that_does_not_exist_cost_no_event()
    {
        // The unreadable text must leave the shipped schedule in force, and the unknown type
        // Easter must not stop the row after it. That second season crosses the turn of the year,
        // from 20 December to 2 March.
        using var game = new GameDriver(WithRemote("{\"Data\":\"AAAA\"}")
            .Data(static data =>
                data.SetData(typeof(EnvironmentData), new[] { Season("1/3", "3/3", "Easter"), Season("20/12", "2/3", "NewYearEnvironment") }))
            .ExpectError("remote schedule").ExpectError("Easter"));

        Assert.Equal(Available, game.EventOf(Sky).State);
        Assert.True(game.Get<LocationView>().Object.FindChildRecursive("props for NewYear")!.ActiveSelf);

        static EnvironmentData Season(string start, string end, string name) =>
            new() { EnvironmentID = name, StartDateString = start, EndDateString = end, EnvironmentType = name };
    }

    [Fact]
    public void Below_the_third_tier_no_event_comes()
    {
        using var game = new GameDriver(new GameSetup { Schedule = true, Tier = 2 });
        // Four days are enough to reach a running event in the advert test, so after five the
        // missing start is due to the tier.
        game.MoveClock(5 * Day);
        Assert.Null(game.EventOf(Sky).GetStartTime);
        Assert.False(game.Sees(nameof(ActivateCityEventButton)));
    }

    [Fact]
    public void Adverts_count_only_while_an_event_runs_and_each_event_counts_its_own()
    {
        using var game = new GameDriver(new GameSetup { Schedule = true }.Switch("0.7.2", static row => row.A2 = true));
        var counter = game.Get<ICityEventsAds>();
        int CountAfterAdvert()
        {
            AdWatchResult? result = null;
            game.ClearScreen();
            game.Get<IAdSkipTickets>().ShowRewardedAd(new AdInfo(AdInfo.AdType.Rewarded, "test", "test", "test"), outcome => result = outcome);
            game.SkipUntil(() => result is not null, within: 60);
            game.Skip(2);
            return counter.WatchedRewardedAdsCount;
        }

        // Tuple items are evaluated from left to right, so the advert is over before the range is
        // read.
        Assert.Equal((0, (-1, -1)), (CountAfterAdvert(), counter.GetMinAndMaxRewardedCohortsRange()));
        game.MoveClock(4 * Day);
        Assert.Equal((1, (5, 15)), (CountAfterAdvert(), counter.GetMinAndMaxRewardedCohortsRange()));
        game.MoveClock(7 * Day);
        Assert.Equal(0, counter.WatchedRewardedAdsCount);
    }

    private static GameSetup WithRemote(string schedule) => new GameSetup { Schedule = true }.AtStart(() =>
        Platform.RemoteConfiguration = new LocalRemoteConfiguration { Values = new Dictionary<string, string> { ["experiment_events"] = schedule } });

    private static string Pack(EventStartDataCommon schedule)
    {
        // The GZipStream is closed before ToArray, because the end of the compressed data is
        // written on closing. The serializer then stores the byte array as a Base64 string.
        var packed = new MemoryStream();
        using (var zip = new GZipStream(packed, CompressionMode.Compress)) StoredTypes.Format.Write(zip, schedule);
        return JsonSerializer.Serialize(new { Data = packed.ToArray() });
    }
}
