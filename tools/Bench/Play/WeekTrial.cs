/*
 * Checks that a factory left running for days neither grows nor stops renewing its offers and
 * events. Run plays up to the tier and hands over to Pass, which skips through each day by the
 * hour and takes an Evening as its measure. Look turns what Shown lists into news of comings and
 * goings. After the last day Pass compares the second evening with the last and searches all the
 * news for what had to happen. Each fault becomes a line, and any fault makes the exit code 1.
 */
using Velmora.Driver;
using Velmora.Engine;
using Velmora.Engine.Desktop;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>Leaves a grown factory open and visible for a week, frame by frame: days turn, offers and events come and go, nothing may grow.</summary>
internal sealed class WeekTrial(Career career)
{
    private const double VisitMinutes = 10;

    /// <summary>From the second evening, when pools and caches are full, to the last.</summary>
    private const double MostGrowth = .1;

    /// <summary>
    /// What the latest look found, against which the next one is compared. The set outlives the
    /// day, while the news is emptied after each day's line is printed.
    /// </summary>
    private readonly HashSet<string> _present = [];
    private readonly List<string> _news = [];

    private GameDriver Game => career.Game;

    /// <summary>week [--days N] [--to TIER] [--looks 0|1], and the options of a <see cref="Career"/>. The tier is played up to first.</summary>
    public static int Run(string[] words)
    {
        using var career = new Career(new Arguments(words, [.. Career.Options, "--days", "--to", "--looks"]));
        while (career.Player.Tier < career.Number("--to", 6)) career.PlayTier();
        career.Player.HabitOf<PrestigeHabit>().LastTier = career.Player.Tier;
        career.Player.Play(minutes: 30);
        // Pass is an iterator, so nothing is played until the spread here runs it to its end.
        string[] faults = [.. new WeekTrial(career).Pass(career.Number("--days", 7), isVisited: career.Number("--looks", 1) > 0)];
        Console.WriteLine(faults.Length == 0 ? "Days turned, offers and events came and went, and nothing grew." : string.Join('\n', faults));
        return faults.Length == 0 ? 0 : 1;
    }

    /// <summary>
    /// Needs at least one day, as it picks from the evenings afterwards. With a single day the
    /// first evening is compared with itself, so no growth can be found.
    /// </summary>
    private IEnumerable<string> Pass(int days, bool isVisited)
    {
        career.Player.Manner = career.Player.Manner with { SittingsADay = 0 };
        var evenings = new List<Evening>();
        var all = new List<string>();
        for (int day = 1; day <= days; day++)
        {
            Game.IsLeftAlone = true;
            for (int hour = 0; hour < 24; hour++)
            {
                Game.Skip(3600);
                Game.Host.ForgetLines();
                Look();
            }
            Game.IsLeftAlone = false;
            // Measured before the visit, so that a visit shows only in the evenings that follow
            // it. None is made after the last day, since no evening would be left to measure it.
            evenings.Add(new Evening(Game));
            Console.WriteLine($"Day {day}: {string.Join(", ", evenings[^1].Figures.Select(static figure => $"{figure.Value} {figure.Name}"))}");
            Console.WriteLine($"  {string.Join(", ", _news)}");
            all.AddRange(_news);
            _news.Clear();
            if (isVisited && day < days) Visit(career.Player);
        }

        var (early, last) = (evenings[Math.Min(1, days - 1)], evenings[^1]);
        Console.WriteLine($"Most grown: {string.Join(", ", last.Census.GrowthSince(early.Census).Take(10))}");
        if (last.Census.WayToDestroyed is { } way) Console.WriteLine($"A destroyed object is kept by{way}");
        // Figures are paired by position, so both evenings must list them in the same order. With
        // a tenth allowed, 1000 objects may become 1100, but 1101 are a fault. A figure that was 0
        // may not grow at all.
        foreach (var (before, after) in early.Figures.Zip(last.Figures))
            if (after.Value > before.Value * (1 + MostGrowth)) yield return $"{before.Value} {before.Name} became {after.Value}.";
        // The first look of all already brings a "+daily", because nothing was present before it.
        // Seven days thus need six changes of the date after that one.
        if (all.Count(static line => line.StartsWith("+daily", StringComparison.Ordinal)) < days) yield return "A day did not turn.";
        foreach (string expected in (string[])["+offer", "-offer", "+event", "-event"])
            if (!all.Exists(line => line.StartsWith(expected, StringComparison.Ordinal))) yield return $"There was no \"{expected}\".";
    }

    /// <summary>Ends at the factory, so that all evenings can be compared. What the mouse last met is remembered, so it moves once more.</summary>
    private static void Visit(AutoPlayer visitor)
    {
        visitor.Play(VisitMinutes);
        visitor.PlayUntil(() => visitor.City == CityEventType.None && !visitor.Game.Get<IParkCityState>().IsParkActive, withinMinutes: 60);
        Engine.Pointer.HitAll(Screen.Size / 2);
    }

    /// <summary>
    /// Compares only the texts, so what lasts from one look to the next is no news, and what comes
    /// and goes within the same hour is not noticed.
    /// </summary>
    private void Look()
    {
        string[] now = [.. Shown()];
        _news.AddRange(_present.Except(now).Select(static gone => $"-{gone}").Concat(now.Except(_present).Select(static come => $"+{come}")));
        _present.Clear();
        _present.UnionWith(now);
    }

    /// <summary>
    /// Each line must stay the same while the thing lasts, or it would seem to go and come again.
    /// The date is in the first one on purpose: when it changes, the old line goes and a new one
    /// comes. Pass searches for the beginnings "daily", "offer" and "event", so they have to change
    /// together with it.
    /// </summary>
    private IEnumerable<string> Shown()
    {
        var newTasks = Game.Get<IDataBase>().GetValue<GameTimestamp?>("MG_DailyTasksTimer", null, SaveType.CityIndependent);
        yield return $"daily tasks until {newTasks?.ToDateTime():MM-dd}";
        if (Game.Get<IShop>().Family<WeekOfferFamily>().NextStep is not null) yield return "offer of the week";
        if (Game.Get<IShop>().Family<CascadeOfferFamily>().Running is { } steps) yield return $"offer {steps.ID}";
        if (Game.Get<ICityEvents>() is var events && (events.GetRunningEvent ?? events.GetAvailableEvent) is { } open)
            yield return $"event {open.Type}";
    }

    private sealed class Evening(GameDriver game)
    {
        /// <summary>
        /// Initializers run from top to bottom, so the memory is measured before this evening's
        /// file list and census take up any. The forced collection keeps garbage out of the figure.
        /// </summary>
        private readonly long _memory = GC.GetTotalMemory(forceFullCollection: true);
        private readonly FileInfo[] _files = Written(game);

        public Census Census { get; } = new();

        public (string Name, long Value)[] Figures =>
        [
            ("KB of memory", _memory / 1024), ("objects", Census.Objects), ("scene objects", Census.SceneObjects), ("listeners", Census.Listeners),
            ("files", _files.Length), ("KB in them", _files.Sum(static file => file.Length) / 1024),
        ];

        private static FileInfo[] Written(GameDriver game)
        {
            // Saved first, so that the files counted hold the state of this evening.
            game.Save();
            return new DirectoryInfo(game.Host.DataFolder).GetFiles("*", SearchOption.AllDirectories);
        }
    }
}
