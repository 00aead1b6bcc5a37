using Velmora.Driver;
using Velmora.Engine;
using Velmora.Engine.Desktop;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>Lets the automatic player play a new game, and prints when he bought what beside the figures of the design.</summary>
internal static class PlayReport
{
    /// <summary>Minutes of play in each tier, from the first.</summary>
    private static readonly double[] DesignedMinutes = [27, 38, 54, 76, 105, 150, 210, 300, 420, 588, 852, 1170, 1650, 2310];

    /// <summary>The minute in which a machine is bought, in the tier that opens it.</summary>
    private static readonly Dictionary<(int Tier, string What), double> DesignedPurchases = new()
    {
        [(1, "Furnace1")] = 4,
        [(1, "Furnace2")] = 6,
        [(1, "field 2")] = 10,
        [(1, "trucks: vehicle 2")] = 10,
        [(1, "Slicing1")] = 15,
        [(2, "syrup2")] = 11,
        [(2, "Furnace3")] = 20,
        [(3, "Slicing2")] = 22,
        [(4, "Slicing3")] = 28,
        [(5, "Tempering1")] = 30,
        [(6, "Tempering2")] = 41,
        [(7, "Tempering3")] = 50,
    };

    /// <summary>play [--to TIER] [--from TIER] [--seed N] [--style NoAdverts|Free|Paying] [--sittings N] [--minutes N] [--rate FRAMES] [--diary first|all]</summary>
    public static void Write(string[] words)
    {
        var given = new Arguments(words, "--to", "--from", "--seed", "--style", "--sittings", "--minutes", "--rate", "--diary");
        int Number(string name, int usual) => given[name] is { } text ? int.Parse(text) : usual;
        var manner = new Manner
        {
            Style = Enum.Parse<Style>(given["--style"] ?? nameof(Style.NoAdverts), ignoreCase: true),
            SittingsADay = Number("--sittings", 4),
            SittingMinutes = Number("--minutes", 15),
            Frame = 1d / Number("--rate", 3),
        };
        int firstTier = Number("--from", 1);
        using var game = new GameDriver(new GameSetup { Tier = firstTier, Lessons = firstTier == 1, Offers = true, Host = new HostOptions { Seed = Number("--seed", 1) } });
        var player = new AutoPlayer(game, manner);
        var audit = new GoodsAudit(game);
        double pickedBefore = 0;
        var known = new HashSet<string>();
        player.Diary.Noted += entry =>
        {
            if (entry.What == PrestigeHabit.Move)
            {
                WriteTier(player, entry, audit.Picked - pickedBefore);
                HelpersReport.Write(player);
                pickedBefore = audit.Picked;
            }
            else if (given["--diary"] == "all" || (known.Add(entry.What) && !entry.What.EndsWith('+')))
            {
                WritePurchase(entry);
            }
        };

        int last = Number("--to", 4);
        player.PlayUntil(() => player.Tier >= last, withinMinutes: 4 * DesignedMinutes.Take(last - 1).Sum());
        foreach (var (type, fleet) in player.HabitOf<TransportHabit>().Watches)
            Console.WriteLine($"{type}: a round of {fleet.Round:0} units, {fleet.SecondsPerBox:0.0} s to load and unload a box");
        Console.WriteLine($"{player.Played / 3600:0.0} hours of play on {player.Days:0.0} days took {Environment.CpuUsage.TotalTime.TotalSeconds:0} s of the processor.");
    }

    private static void WritePurchase(Diary.Entry entry)
    {
        string designed = DesignedPurchases.TryGetValue((entry.Tier, entry.What), out double minute) ? $" (designed {minute})" : "";
        Console.WriteLine($"  {entry.Minute,6:0.0}  {entry.What}{designed}");
    }

    private static void WriteTier(AutoPlayer player, Diary.Entry end, double picked)
    {
        double designed = DesignedMinutes[end.Tier - 1];
        var factory = player.Survey();
        Console.WriteLine($"Tier {end.Tier}: {end.Minute:0} minutes, designed {designed} ({end.Minute / designed - 1:+0%;-0%}); left on day {end.Day:0.0}");
        Console.WriteLine($"  {picked / end.Minute:0.0} boxes a minute; at the end the stages could handle: {string.Join(", ", factory.Widths.Select(static stage => $"{stage.Key} {stage.Value:0.0}"))}");
        WriteTasks(player, end);
    }

    /// <summary>A chain that has stuck shows as a long pause, and as tasks that are left beside the move to the next tier.</summary>
    private static void WriteTasks(AutoPlayer player, Diary.Entry end)
    {
        double[] claims = [.. player.Diary.Entries
            .Where(entry => (entry.City, entry.Tier) == (end.City, end.Tier) && entry.What.StartsWith(TasksHabit.Claim, StringComparison.Ordinal))
            .Select(static entry => entry.Minute)];
        double pause = claims.Append(end.Minute).Zip(claims.Prepend(0), static (later, earlier) => later - earlier).Max();
        var left = player.Game.Get<ITaskBehaviour>().GetAllTasks().OfType<TaskEntity>()
            .Select(static task => $"{task.TaskNumber} {task.TaskType} {task.Obj} {task.CurrentValue:g3}/{task.EndValue:g3}");
        Console.WriteLine($"  {claims.Length} tasks claimed, the longest pause {pause:0} minutes; left: {string.Join(", ", left)}");
    }
}
