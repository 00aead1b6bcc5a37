/*
 * Brings a game to a chosen hour of a city event, lets the automatic player play until the event
 * can no longer be claimed, and prints a line per visit and a summary. Play builds the game,
 * either new or from a kept save, and hooks WriteVisit to the habit that visits events. IsClaimed
 * serves as the stop condition and also notes the player's totals while at home, from which
 * WriteVisit works out what a visit has added. One ledger hears the reports of the game in both
 * cases.
 */
using Velmora.Driver;
using Velmora.Engine;
using Velmora.Engine.Desktop;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>Lets the automatic player play a city's next event from its first morning to the claim, and prints how each visit ends.</summary>
internal sealed class EventReport
{
    private const double MostMinutes = 6000, Day = 24 * 3600;

    /// <summary>What happens at home does not reach the city, so the player stays only long enough to set out.</summary>
    private const double MinutesAtHome = 1.5;

    private readonly Arguments _given;
    private readonly CityEventType _city;
    private readonly int _hourOfFirstVisit;
    private readonly Ledger _ledger = new();
    /// <summary>
    /// Play sets this once the game stands at the first visit. Game and Hour read it, so nothing
    /// that runs earlier, such as NewPlayer, may use them.
    /// </summary>
    private AutoPlayer _player = null!;
    private GoodsAudit _goods = null!;
    /// <summary>
    /// The totals as they last stood outside the city; Played is in seconds.
    /// </summary>
    private (int Purchases, double Picked, double Played) _atArrival;

    private EventReport(string[] words)
    {
        _given = new Arguments(words, [.. Career.Options, "--city", "--stage", "--hour", "--diary"]);
        _city = _given.Choice("--city", CityEventType.Space, EventRecords.Cities);
        _hourOfFirstVisit = _given.Number("--hour", 8);
    }

    private GameDriver Game => _player.Game;

    /// <summary>
    /// Hours since the event began, running on past 24: a first visit at hour 8 and 1.5 days of
    /// play give 44, which WriteVisit prints as day 2.
    /// </summary>
    private double Hour => _hourOfFirstVisit + _player.Days * 24;

    /// <summary>
    /// event [--city NAME] [--stage 1..4] [--hour N] [--diary all], and the options of a <see cref="Career"/>.
    /// "--hour" is that of the event in which the player first comes.
    /// </summary>
    public static void Write(string[] words) => new EventReport(words).Play();

    private void Play()
    {
        // A Career is made only to load the kept save; its own player is left aside, and disposing
        // of the game is all that its Dispose would do. "--stage" has no effect here, as only
        // NewPlayer reads it.
        using var game = _given["--from"] is null ? new GameDriver(NewPlayer()) : new Career(_given, _ledger).Game;
        while (StartIn(game) < game.Host.DeviceTime) game.Restart(Day);
        // The loop above has skipped whole days until the event's start is no longer past, so with
        // an hour of 0 or more this never steps backwards.
        game.Restart((StartIn(game).AddHours(_hourOfFirstVisit) - game.Host.DeviceTime).TotalSeconds);
        _player = new AutoPlayer(game, Career.MannerOf(_given) with { SittingMinutes = MinutesAtHome });
        _goods = new GoodsAudit(game);
        var habit = _player.HabitOf<EventsHabit>();
        habit.MostVisits = _given.Number("--visits", int.MaxValue);
        habit.VisitMinutes = _given.Number("--minutes", 15);
        habit.Leaving += WriteVisit;
        if (_given["--diary"] == "all") _player.Diary.Noted += WriteEntry;

        _player.PlayUntil(IsClaimed, MostMinutes);
        // The last finish reported to the ledger, with its arguments read by position.
        var end = _ledger.Reports.Calls(it => it.OnEventFinish(default, 0, 0, 0, 0))[^1];
        Console.WriteLine($"The end: {end[2]} goals, {end[4]:g3} earned, rank {end[3]}");
        _ledger.Write();
        Console.WriteLine($"{habit.Visits} visits took {Environment.CpuUsage.TotalTime.TotalSeconds:0} s of the processor.");
    }

    private GameSetup NewPlayer()
    {
        // The option counts stages from 1, the snapshot from 0. Current and next difficulty are
        // set alike.
        int stage = _given.Number("--stage", 1) - 1;
        return new GameSetup { Schedule = true, Offers = true, Host = new HostOptions { Seed = _given.Number("--seed", 1) } }
            .Saved("leaderboard.snapshot", new LeaderboardSnapshot { CurrentBotsDifficulty = stage, NextBotsDifficulty = stage })
            .Replace(_ledger.Reports);
    }

    /// <summary>
    /// Doubles as a recorder: while the player is in no city the totals are overwritten, and on
    /// entering one they stay as they were on arrival.
    /// </summary>
    private bool IsClaimed()
    {
        if (_player.City == CityEventType.None) _atArrival = (_player.Purchases, _goods.Picked, _player.Played);
        return EventIn(Game).State == CityEventState.Unavailable;
    }

    private void WriteVisit(ICityEvent running)
    {
        int rank = Game.Get<ILeaderboard>().PlayerRating(withUpdate: true, running);
        // Counts the claims of the whole event so far, whereas purchases and boxes are those of
        // this visit.
        int tasks = _player.Diary.Entries.Count(entry => entry.City == _city && entry.What.StartsWith(TasksHabit.Claim, StringComparison.Ordinal));
        // Boxes per second times 60: 300 boxes picked in 600 seconds of play are 30 a minute.
        double flow = (_goods.Picked - _atArrival.Picked) * 60 / (_player.Played - _atArrival.Played);
        var open = Game.Get<ITaskBehaviour>().GetAllTasks().Where(static task => task is { IsOpen: true })
            .Select(static task => $"{task!.Obj} {task.CurrentValue:g3}/{task.EndValue:g3}");
        Console.WriteLine($"Day {(int)(Hour / 24) + 1}, hour {Hour,4:0.0}, {_player.PlayedInTier / 60,3:0} minutes played: "
            + $"goal {running.CurrentRewardsStage,2}, {running.AccumulatedSoft:0.00e0} earned, rank {rank,3} ({RivalsNear(rank)}), "
            + $"{_player.Survey().Machines.Count,2} machines, {_player.Purchases - _atArrival.Purchases,4} purchases, "
            + $"{flow,4:0.0} boxes a minute, stood for {_player.LongestStandstill:0} s, "
            + $"warehouse full for {_player.Jams.Stood:0} s in all, {tasks,3} tasks (open: {string.Join(", ", open)})");
        if (_given["--diary"] != "all") return;
        Console.WriteLine($"  Widths: {string.Join(", ", _player.Survey().Widths.Select(static stage => $"{stage.Key} {stage.Value:0}"))}");
        Console.WriteLine($"  Goods: {string.Join(", ", _goods.Stock().Select(static place => $"{place.Key} {place.Value}"))}");
    }

    /// <summary>
    /// Ranks start at 1 and the list at 0, so the player's own place is rank - 1. For rank 3, index
    /// 1 is the rival above and index 3 the one below; the last rank has nobody below.
    /// </summary>
    private static string RivalsNear(int rank)
    {
        var board = EntryPoint.Controllers.Get<IDataBase>().GetContainer<LeaderboardSnapshot>().GetValue("leaderboard.snapshot").Participants!;
        string above = rank > 1 ? $"{board[rank - 2].Soft:0.0e0} above" : "nobody above";
        return rank < board.Count ? $"{above}, {board[rank].Soft:0.0e0} below" : above;
    }

    /// <summary>
    /// The diary also holds what happens at home; only entries from the chosen city are printed,
    /// each with the event's earnings at that moment.
    /// </summary>
    private void WriteEntry(Diary.Entry entry)
    {
        if (entry.City == _city) Console.WriteLine($"  {entry.Minute,6:0.0}  {EventIn(Game).AccumulatedSoft:0.00e0}  {entry.What}");
    }

    private ICityEvent EventIn(GameDriver game) => game.Get<ICityEvents>().GetEventByType(_city)!;

    private DateTime StartIn(GameDriver game) => EventIn(game).GetStartTime!.Value.ToDateTime();
}
