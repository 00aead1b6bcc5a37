using Velmora.Driver;
using Velmora.Engine;
using Velmora.Engine.Desktop;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>Lets the automatic player play one event from its start to the claim, and prints his goals and his rank after every visit.</summary>
internal static class EventReport
{
    private const double MostMinutes = 6000;

    /// <summary>event [--city NAME] [--sittings N] [--visits N] [--minutes N] [--seed N] [--style NoAdverts|Free|Paying] [--diary all]</summary>
    public static void Write(string[] words)
    {
        var given = new Arguments(words, "--city", "--sittings", "--visits", "--minutes", "--seed", "--style", "--diary");
        int Number(string name, int usual) => given[name] is { } text ? int.Parse(text) : usual;
        var city = Enum.Parse<CityEventType>(given["--city"] ?? nameof(CityEventType.Space), ignoreCase: true);
        var analytics = new StandIn<IAnalyticsController>();
        using var game = new GameDriver(new GameSetup { Event = city, Host = new HostOptions { Seed = Number("--seed", 1) } }.Replace(analytics));
        var player = new AutoPlayer(game, new Manner
        {
            Style = Enum.Parse<Style>(given["--style"] ?? nameof(Style.Free), ignoreCase: true),
            SittingsADay = Math.Max(1, Number("--sittings", 4)),
            SittingMinutes = Number("--minutes", 15),
        });
        var habit = player.HabitOf<EventsHabit>();
        habit.MostVisits = Number("--visits", int.MaxValue);
        habit.Leaving += running => WriteVisit(player, running);
        analytics.Instead(it => it.OnEventFinish(default, 0, 0, 0, 0), static end => Console.WriteLine($"The end: {end[2]} goals, {end[4]:g3} earned, rank {end[3]}"));
        if (given["--diary"] == "all") player.Diary.Noted += WriteEntry;

        player.PlayUntil(() => game.Get<ICityEvents>().GetEventByType(city)!.State == CityEventState.Unavailable, MostMinutes);
        Console.WriteLine($"{habit.Visits} visits took {Environment.CpuUsage.TotalTime.TotalSeconds:0} s of the processor.");
    }

    private static void WriteVisit(AutoPlayer player, ICityEvent running)
    {
        int rank = player.Game.Get<ILeaderboard>().PlayerRating(isPastEvent: false, withUpdate: true, running);
        Console.WriteLine($"Day {(int)player.Days + 1}, hour {player.Days * 24,4:0.0}, {player.PlayedInTier / 60,3:0} minutes played: "
            + $"goal {running.CurrentRewardsStage,2} of {running.EventRewards!.Length}, {running.AccumulatedSoft:g3} earned, rank {rank}");
    }

    private static void WriteEntry(Diary.Entry entry)
    {
        if (entry.City != CityEventType.None) Console.WriteLine($"  {entry.Minute,6:0.0}  {entry.What}");
    }
}
